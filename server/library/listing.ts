const usualSize = 20;

/** A list's rows from an offset on; an offset past the end gives none. */
export function block<T>(
  rows: readonly T[],
  offset: string | null,
  limit: string | null = null,
): readonly T[] {
  const start = Number(offset) || 0;
  return rows.slice(start, start + (Number(limit) || usualSize));
}

/** Tells which texts hold every word typed, be it only in part. */
export function holding(typed: string | null): (text: string) => boolean {
  const words = (typed ?? '').toLowerCase().split(/\s+/);
  return (text) => words.every((word) => text.toLowerCase().includes(word));
}

export const { compare: alphabetical } = new Intl.Collator('en', { numeric: true });
