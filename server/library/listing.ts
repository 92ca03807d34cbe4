import { wholeNumber } from './search';

const usualSize = 20;

/** A list's rows from an offset on; an offset past the end gives none. */
export function block<T>(
  rows: readonly T[],
  offset: string | null,
  limit: string | null = null,
): readonly T[] {
  const start = wholeNumber(offset, 0);
  return rows.slice(start, start + wholeNumber(limit, usualSize));
}

export const { compare: alphabetical } = new Intl.Collator('en', { numeric: true });
