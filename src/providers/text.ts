/** "(madras high court)" as "(Madras High Court)". */
export function toTitleCase(text: string): string {
  return text.replace(/\w\S*/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase());
}

/** A plain text where HTML is asked for: "a &not b" stays so. */
export function textAsHtml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
}

/** Tells a text again without keeping it. */
export function fingerprint(text: string): string {
  let hash = 0;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 31) + text.charCodeAt(at)) | 0;
  return `${text.length} ${hash}`;
}

/** The list without the items deeply equal to an earlier one; kept for those that know it by name. */
export function arrUnique<T>(list: readonly T[]): T[] {
  const kept: T[] = [];
  for (const item of list) {
    if (!kept.some((other) => deeplyEqual(item, other))) kept.push(item);
  }
  return kept;
}

function deeplyEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  const [one, other] = [a as Record<string, unknown>, b as Record<string, unknown>];
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && deeplyEqual(one[key], other[key]))
  );
}

/** The rows whose text holds what was typed, in any letter case. */
export function holding<Row>(
  rows: readonly Row[],
  typed: string,
  textOf: (row: Row) => string,
): readonly Row[] {
  const wanted = typed.toLowerCase();
  return wanted ? rows.filter((row) => textOf(row).toLowerCase().includes(wanted)) : rows;
}

/** What there is of the parts, with the separator only between two. */
export const joined = (separator: string, ...parts: readonly string[]): string =>
  parts.filter(Boolean).join(separator);
