import { Recall } from '../../providers/recall';
import type { Option } from './pick-form';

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

type FreeTextRecallKeys = (typeof KEYS)[number];
export type RecalledSearch = Partial<Record<FreeTextRecallKeys, unknown>>;

/** The earlier searches that the free-text and the any-condition form share. */
export function freeTextRecall(): Recall<FreeTextRecallKeys> {
  // Only the any-condition form keeps all nine; the words are kept with every search.
  return new Recall(KEYS, { tested: ['ftsWord'] });
}

/** The options of a recalled field; one that is empty or not made of options gives none. */
export function recalledItems(element: unknown, field = 'name'): readonly Option[] {
  const items: readonly unknown[] = Array.isArray(element) ? element : [element];
  const isOption = (item: unknown) =>
    typeof item === 'object' &&
    item !== null &&
    typeof (item as Record<string, unknown>)[field] === 'string';
  return items.every(isOption) ? (items as readonly Option[]) : [];
}
