import type { FacetValue } from '../search-types';

export interface FacetMatch {
  readonly key: string;
  readonly count?: number;
  readonly isChecked?: boolean;
}

/**
 * The values that share letters with the text, those that have most of them first. A letter of the
 * text counts each time it stands there. Keys come out in lower case, equal ones merged.
 */
export function rankByLetters(values: readonly FacetValue[], text: string): readonly FacetMatch[] {
  // Plain objects list whole numbers first, in ascending order: that decides between equal marks.
  const marks = Object.create(null) as Record<string, number>;
  for (const letter of text.split('')) {
    for (const { key } of values) {
      if (!key.includes(letter.toLowerCase())) continue;
      const name = key.toLowerCase();
      marks[name] = (marks[name] ?? 0) + 1;
    }
  }
  const counts = new Map(values.map(({ key, count }) => [key, count]));
  return Object.entries(marks)
    .sort(([, one], [, other]) => other - one)
    .map(([key]) => ({ key, count: counts.get(key) }));
}

/** Sections in the order of the number with which they begin, the highest first, the rest last. */
export function byLeadingNumber(matches: readonly FacetMatch[]): readonly FacetMatch[] {
  const numberOf = ({ key }: FacetMatch) => Number(/^\s*\d+/.exec(key)?.[0] ?? -1);
  return [...matches].sort((one, other) => numberOf(other) - numberOf(one));
}
