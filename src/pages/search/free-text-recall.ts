import { Recall } from '../../providers/recall';

const KEYS = [
  'ftscourts',
  'ftsmy',
  'ftsWord',
  'ftsact',
  'ftsFromYr',
  'ftsToYr',
  'ftsType',
  'ftsjournal',
  'ftspackage',
] as const;

export type FreeTextRecallKeys = (typeof KEYS)[number];
export type RecalledSearch = Partial<Record<FreeTextRecallKeys, unknown>>;

/** The earlier searches that the free-text and the any-condition form share. */
export function freeTextRecall(): Recall<FreeTextRecallKeys> {
  return new Recall(KEYS, {
    tested: KEYS.filter((key) => key !== 'ftsToYr' && key !== 'ftsmy'),
  });
}

/** The items of a recalled field; one that is empty or not made of such items gives none. */
export function recalledItems<T>(element: unknown, field: keyof T & string): readonly T[] {
  const items: readonly unknown[] = Array.isArray(element) ? element : [element];
  const isItem = (item: unknown) =>
    typeof item === 'object' &&
    item !== null &&
    ['string', 'number'].includes(typeof (item as Record<string, unknown>)[field]);
  return items.every(isItem) ? (items as readonly T[]) : [];
}
