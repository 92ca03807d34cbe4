export type SearchType = 'all' | 'any' | 'phrase' | 'not' | 'proximity';

export const wordsOf = (text: string): string[] =>
  text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/**
 * Finds texts by their words; a text is known by the order in which it was added. Since the texts
 * share most of their pieces, each piece is read once and a text is kept as a row of pieces.
 */
export class TextIndex {
  private readonly numbers = new Map<string, number>();
  private readonly pieceNumbers = new Map<string, number>();
  /** The words of each piece. */
  private readonly pieces: (readonly number[])[] = [];
  /** For each word the pieces that hold it. */
  private readonly piecesWith: number[][] = [];
  /** For each piece the texts that hold it, in rising order. */
  private readonly textsWith: number[][] = [];
  private readonly texts: (readonly number[])[] = [];
  /** The words of the texts that a search has had to read. */
  private readonly read: Uint32Array[] = [];

  /** Takes a text as pieces of HTML that end between words. */
  add(pieces: readonly string[]): void {
    const text = pieces.map((piece) => this.pieceNumber(piece));
    const own = this.texts.push(text) - 1;
    for (const piece of text) {
      const holders = this.textsWith[piece];
      if (holders[holders.length - 1] !== own) holders.push(own);
    }
  }

  find(words: readonly string[], type: SearchType, distance: number): Set<number> {
    const lists = words.map((word) => this.textsHolding(word));
    if (type === 'any') return new Set(lists.flat());
    if (type === 'not') {
      const holders = new Set(lists.flat());
      return new Set([...this.texts.keys()].filter((text) => !holders.has(text)));
    }
    const candidates = inAll(lists);
    if (type === 'all' || !candidates.length) return new Set(candidates);
    const wanted = words.map((word) => this.numbers.get(word) ?? -1);
    const rarest = lists.indexOf(
      lists.reduce((least, list) => (list.length < least.length ? list : least)),
    );
    return new Set(
      candidates.filter((text) =>
        type === 'phrase'
          ? holdsPhrase(this.wordsIn(text), wanted, rarest)
          : holdsNear(this.wordsIn(text), wanted, rarest, distance),
      ),
    );
  }

  /** How often the words stand in a text; a further different word counts more than a repeated one. */
  weight(text: number, words: readonly string[]): number {
    const all = this.wordsIn(text);
    let weight = 0;
    for (const word of words) {
      const number = this.numbers.get(word) ?? -1;
      let at = all.indexOf(number);
      if (at >= 0) weight += 10;
      for (; at >= 0; at = all.indexOf(number, at + 1)) weight++;
    }
    return weight;
  }

  private textsHolding(word: string): number[] {
    const holds = new Uint8Array(this.texts.length);
    for (const piece of this.piecesWith[this.numbers.get(word) ?? -1] ?? [])
      for (const text of this.textsWith[piece]) holds[text] = 1;
    return [...this.texts.keys()].filter((text) => holds[text]);
  }

  private wordsIn(text: number): Uint32Array {
    return (this.read[text] ??= this.readText(text));
  }

  private readText(text: number): Uint32Array {
    const pieces = this.texts[text].map((piece) => this.pieces[piece]);
    const words = new Uint32Array(pieces.reduce((length, piece) => length + piece.length, 0));
    let length = 0;
    for (const piece of pieces) for (const word of piece) words[length++] = word;
    return words;
  }

  private pieceNumber(piece: string): number {
    const known = this.pieceNumbers.get(piece);
    if (known !== undefined) return known;
    const own = this.pieceNumbers.size;
    this.pieceNumbers.set(piece, own);
    this.textsWith.push([]);
    const words = wordsOf(piece.replace(/<script[\s\S]*?<\/script>|<[^>]*>|&[a-z]+;/g, ' '));
    this.pieces.push(words.map((word) => this.numberOf(word)));
    for (const word of new Set(this.pieces[own])) this.piecesWith[word].push(own);
    return own;
  }

  private numberOf(word: string): number {
    const known = this.numbers.get(word);
    if (known !== undefined) return known;
    this.numbers.set(word, this.piecesWith.length);
    return this.piecesWith.push([]) - 1;
  }
}

function inAll(lists: readonly (readonly number[])[]): number[] {
  const [shortest = [], ...others] = [...lists].sort((one, other) => one.length - other.length);
  const sets = others.map((list) => new Set(list));
  return shortest.filter((text) => sets.every((set) => set.has(text)));
}

function holdsPhrase(text: Uint32Array, phrase: readonly number[], rarest: number): boolean {
  for (let at = text.indexOf(phrase[rarest]); at >= 0; at = text.indexOf(phrase[rarest], at + 1)) {
    if (phrase.every((word, offset) => text[at - rarest + offset] === word)) return true;
  }
  return false;
}

/** Whether all words stand so close that the first and the last are at most `distance` words apart. */
function holdsNear(
  text: Uint32Array,
  words: readonly number[],
  rarest: number,
  distance: number,
): boolean {
  for (let at = text.indexOf(words[rarest]); at >= 0; at = text.indexOf(words[rarest], at + 1)) {
    const around = text.subarray(Math.max(0, at - distance), at + distance + 1);
    if (
      words.every((word) => around.includes(word)) &&
      fitsWithin(around, new Set(words), distance)
    )
      return true;
  }
  return false;
}

function fitsWithin(text: Uint32Array, words: ReadonlySet<number>, distance: number): boolean {
  // Kept in the order in which the words were last seen.
  const last = new Map<number, number>();
  for (let at = 0; at < text.length; at++) {
    if (!words.has(text[at])) continue;
    last.delete(text[at]);
    last.set(text[at], at);
    const [earliest] = last.values();
    if (last.size === words.size && at - earliest <= distance) return true;
  }
  return false;
}
