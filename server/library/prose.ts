import type { Random } from './random';

/** Gives the words that stand for a slot such as "$town". */
export type Slots = (name: string) => string;

type Piece = string | readonly string[] | { readonly slot: string };

const compiled = new Map<string, readonly Piece[]>();

/**
 * Writes a sentence of the stock: "[lorry|bus]" is one of the two, "$town" is a slot.
 * It comes with a blank after it, in pieces that end between words, since few different pieces are
 * quick to index.
 */
export function write(sentence: string, random: Random, slots: Slots): string[] {
  return piecesOf(sentence).map((piece) => {
    if (typeof piece === 'string') return piece;
    return 'slot' in piece ? slots(piece.slot) : random.pick(piece);
  });
}

function piecesOf(sentence: string): readonly Piece[] {
  const known = compiled.get(sentence);
  if (known) return known;
  const pieces = `${sentence} `
    .split(/(\$[a-z]+|\[[^\]]*\])/)
    .filter((text) => text !== '')
    .map((text): Piece => {
      if (text.startsWith('$')) return { slot: text.slice(1) };
      return text.startsWith('[') ? text.slice(1, -1).split('|') : text;
    });
  compiled.set(sentence, pieces);
  return pieces;
}

const entities: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
};

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"]/g, (character) => entities[character]);

/** The words of an HTML text, one line a paragraph. */
export const plainText = (html: string) =>
  html
    .replace(/<script[\s\S]*?<\/script>/g, '')
    .replace(/<\/t[dh]>(?=<t)/g, ' – ')
    .replace(/<\/(?:p|h\d|li|tr)>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .replace(
      /&(amp|lt|gt|quot);/g,
      (entity) => Object.keys(entities).find((key) => entities[key] === entity) ?? '',
    );
