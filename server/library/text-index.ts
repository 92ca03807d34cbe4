export type SearchType = 'all' | 'any' | 'phrase' | 'not' | 'proximity';

export const wordsOf = (text: string): string[] =>
  text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Finds texts by their words; a text is known by the order in which it was added. */
export class TextIndex {
  private readonly numbers = new Map<string, number>();
  private readonly tokens = new Map<string, Uint32Array>();
  /** For each word the texts that hold it, in rising order. */
  private readonly holders: number[][] = [];
  private readonly texts: Uint32Array[] = [];
  /** For each word the text that held it last. */
  private readonly latest: number[] = [];

  /** Takes a text as pieces of HTML that end between words. */
  add(pieces: readonly string[]): void {
    const parts = pieces.map((piece) => this.tokensOf(piece));
    const text = new Uint32Array(parts.reduce((length, part) => length + part.length, 0));
    const own = this.texts.push(text) - 1;
    let length = 0;
    for (const part of parts) {
      text.set(part, length);
      length += part.length;
    }
    for (const word of text) {
      if (this.latest[word] === own) continue;
      this.latest[word] = own;
      this.holders[word].push(own);
    }
  }

  find(words: readonly string[], type: SearchType, distance: number): Set<number> {
    const lists = words.map((word) => this.holders[this.numbers.get(word) ?? -1] ?? []);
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
          ? holdsPhrase(this.texts[text], wanted, rarest)
          : holdsNear(this.texts[text], wanted, rarest, distance),
      ),
    );
  }

  /** How often the words stand in a text; a further different word counts more than a repeated one. */
  weight(text: number, words: readonly string[]): number {
    const all = this.texts[text];
    let weight = 0;
    for (const word of words) {
      const number = this.numbers.get(word) ?? -1;
      let at = all.indexOf(number);
      if (at >= 0) weight += 10;
      for (; at >= 0; at = all.indexOf(number, at + 1)) weight++;
    }
    return weight;
  }

  private tokensOf(piece: string): Uint32Array {
    const known = this.tokens.get(piece);
    if (known) return known;
    const words = wordsOf(piece.replace(/<script[\s\S]*?<\/script>|<[^>]*>|&[a-z]+;/g, ' '));
    const tokens = Uint32Array.from(words, (word) => this.numberOf(word));
    this.tokens.set(piece, tokens);
    return tokens;
  }

  private numberOf(word: string): number {
    const known = this.numbers.get(word);
    if (known !== undefined) return known;
    this.numbers.set(word, this.holders.length);
    this.latest.push(-1);
    return this.holders.push([]) - 1;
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
