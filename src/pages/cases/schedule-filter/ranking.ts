import type { FacetValue } from '../search-reply';

/**
 * The values that share letters with the text, those that have most of them first. A letter of the
 * text counts each time it stands there. Letter case tells nothing apart, here or between values.
 */
export function rankByLetters(values: readonly FacetValue[], text: string): readonly FacetValue[] {
  const named = new Map(values.map((value) => [value.key.toLowerCase(), value]));
  // Plain objects list whole numbers first, in ascending order: that decides between equal marks.
  const marks = Object.create(null) as Record<string, number>;
  for (const letter of text.toLowerCase()) {
    for (const name of named.keys()) {
      if (name.includes(letter)) marks[name] = (marks[name] ?? 0) + 1;
    }
  }
  return Object.entries(marks)
    .sort(([, one], [, other]) => other - one)
    .flatMap(([name]) => named.get(name) ?? []);
}

/** Sections in the order of the number with which they begin, the highest first, the rest last. */
export function byLeadingNumber(matches: readonly FacetValue[]): readonly FacetValue[] {
  const numberOf = ({ key }: FacetValue) => Number(/^\s*\d+/.exec(key)?.[0] ?? -1);
  return [...matches].sort((one, other) => numberOf(other) - numberOf(one));
}
