import type { Pair } from '../../providers/main-server';
import type { SearchQuery } from './search';

const YEAR_KEYS: readonly string[] = ['startyear', 'endyear', 'multiyear', 'year'];

/** The pairs of an address that was asked for before, their values decoded. */
export function pairsOfAddress(url: string): SearchQuery {
  return [...new URLSearchParams(url.split('?')[1])];
}

/** The same search within a range of years, which takes the place of the years it had. */
export function withinYears(query: SearchQuery, from: number, to: number): SearchQuery {
  const others = query.filter(([key]) => !YEAR_KEYS.includes(key));
  return [...others, ['endyear', to], ['startyear', from]];
}

/** The same search with a page of 100 where it had one of 10. */
export function withLongPage(query: SearchQuery): SearchQuery {
  return query.map(([key, value]): Pair =>
    key === 'limit' && value === '10' ? [key, 100] : [key, value],
  );
}
