import { each, type Pair } from '../../providers/main-server';
import { isSaid } from '../../providers/search-scope';
import type { FacetKind } from './search-reply';
import type { SearchQuery } from './search-types';

/** The values of one kind by which a list is narrowed; there is always at least one. */
export interface Choice {
  readonly kind: FacetKind | 'filterstring' | 'radiofilter';
  readonly values: readonly string[];
}

export interface Years {
  readonly from: number;
  readonly to: number;
}

export interface Sort {
  readonly field: string;
  readonly order: string;
}

/** A case has one of these, and the server joins equal keys with "or": a choice must stand alone. */
export const ONE_PER_CASE: ReadonlySet<string> = new Set([
  'journals',
  'courts',
  'benches',
  'caseresults',
]);
/** A range chosen later lies within the search's own, and takes its place; single years stay beside it. */
const RANGE_KEYS: ReadonlySet<string> = new Set(['startyear', 'endyear']);

/** The one request form of all case lists: a list's own pairs, narrowed and sorted. */
export function searchQuery(
  own: SearchQuery,
  choices: readonly Choice[] = [],
  years?: Years,
  sort?: Sort,
): SearchQuery {
  const isReplaced = (key: string) =>
    (ONE_PER_CASE.has(key) && choices.some(({ kind }) => kind === key)) ||
    (!!years && RANGE_KEYS.has(key)) ||
    (!!sort && key === 'sortby');
  const query: readonly Pair[] = [
    ...own.filter(([key]) => !isReplaced(key)),
    ...choices.flatMap(({ kind, values }) => each(kind, values)),
    ...(years
      ? ([
          ['endyear', years.to],
          ['startyear', years.from],
        ] as const)
      : []),
    ...(sort
      ? ([
          ['sortby', sort.field],
          ['sortorder', sort.order],
        ] as const)
      : []),
  ];
  return query.filter(isSaid);
}

/** The values of a text in which "&key=", in any letter case, stands between them. */
export function parts(joined: string | null | undefined, key: string): readonly string[] {
  return (joined ?? '').split(new RegExp(`&${key}=`, 'i')).filter(Boolean);
}

/** Reads a ready piece of a query, whose values are encoded already. */
export function pairsOf(fragment: string): SearchQuery {
  return [...new URLSearchParams(fragment)];
}

/** The search at an address, asked for a whole facet, or for no more of it than a page has rows. */
export function facetQuery(
  address: string,
  { field, keepsLimit }: { readonly field: string; readonly keepsLimit?: boolean },
): SearchQuery {
  const isShort = ([key, value]: Pair) => key === 'limit' && value === '10' && !keepsLimit;
  const search = pairsOfAddress(address);
  return [
    ...search.map((pair): Pair => (isShort(pair) ? ['limit', 100] : pair)),
    ['facetfield', field],
  ];
}

/** Reads the pairs of a request from its whole address. */
export function pairsOfAddress(address: string): SearchQuery {
  return pairsOf(address.split('?')[1] ?? '');
}
