/** The rows that a list's query asks for with `offset` and `limit`; none past the end. */
export function block<T>(rows: readonly T[], query: URLSearchParams, usualSize = 20): readonly T[] {
  const start = wholeNumber(query.get('offset'), 0);
  return rows.slice(start, start + wholeNumber(query.get('limit'), usualSize));
}

export function wholeNumber(text: string | null, otherwise: number): number {
  return text && /^\d+$/.test(text) ? Number(text) : otherwise;
}

export const { compare: alphabetical } = new Intl.Collator('en', { numeric: true });
