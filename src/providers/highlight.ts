import { safeLine } from './safe-html';

const STOP_WORDS = new Set(
  (
    'Of of OF TO to To the The THE a A AN an on ON On as AS As ' +
    'not Not NOT and AND is IS was WAS in'
  ).split(' '),
);

/**
 * What to mark for a search text: in phrase mode the text as it stands, in which "|" separates
 * alternatives; otherwise each word, without the stop words.
 */
export function searchPattern(
  search: string | null | undefined,
  phrase: boolean,
): RegExp | undefined {
  if (!search) return undefined;
  const texts = phrase ? phrasesOf(search) : wordsOf(search);
  return texts.length ? new RegExp(texts.map(literal).join('|'), 'gi') : undefined;
}

/** Wraps each match in a span of class "highlight"; only text is searched, never tags. */
export function markMatches(root: Node, pattern: RegExp): void {
  const document = root.ownerDocument ?? (root as Document);
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  for (const text of texts) markText(text, pattern);
}

/** A server's HTML for a row, made safe and free of links, with what matches marked. */
export function markHtml(html: string, pattern?: RegExp): string {
  const line = safeLine(html);
  if (pattern) markMatches(line, pattern);
  return line.innerHTML;
}

function phrasesOf(search: string): readonly string[] {
  return search
    .split('|')
    .map((phrase) => phrase.trim())
    .filter(Boolean);
}

function wordsOf(search: string): readonly string[] {
  return (search.match(/\w+|[^\w ]+/g) ?? []).filter((word) => !STOP_WORDS.has(word));
}

function literal(text: string): string {
  return text.replace(/[-[\]/{}()*+?.\\^$|]/g, '\\$&');
}

function markText(node: Text, pattern: RegExp): void {
  const text = node.data;
  const pieces: (string | Node)[] = [];
  let end = 0;
  for (const match of text.matchAll(pattern)) {
    if (!match[0]) continue;
    const mark = node.ownerDocument.createElement('span');
    mark.className = 'highlight';
    mark.textContent = match[0];
    pieces.push(text.slice(end, match.index), mark);
    end = match.index + match[0].length;
  }
  if (pieces.length) node.replaceWith(...pieces, text.slice(end));
}
