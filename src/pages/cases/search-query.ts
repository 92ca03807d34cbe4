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
export const YEAR_KEYS: ReadonlySet<string> = new Set([
  'startyear',
  'endyear',
  'multiyear',
  'year',
]);

/** The one request form of all case lists: a list's own pairs, narrowed and sorted. */
export function searchQuery(
  own: SearchQuery,
  choices: readonly Choice[] = [],
  years?: Years,
  sort?: Sort,
): SearchQuery {
  const isReplaced = (key: string) =>
    (ONE_PER_CASE.has(key) && choices.some(({ kind }) => kind === key)) ||
    (!!years && YEAR_KEYS.has(key)) ||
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

/** Reads the pairs of a request from its whole address. */
export function pairsOfAddress(address: string): SearchQuery {
  return pairsOf(address.split('?')[1] ?? '');
}
