import type { Params } from '../../../providers/page-table';

/** A search as the server remembers it. */
export interface SearchHistoryRecord {
  readonly keyword: string;
  readonly feature: string;
  readonly SearchType: string;
  /** The texts searched for within the hits, as a JSON list. */
  readonly filter_string: string;
  readonly timestamp: string;
  /** What narrowed the search, as a JSON object. */
  readonly filters: string;
}

interface Filters {
  readonly journal?: readonly string[] | null;
  readonly courts?: readonly string[] | null;
  readonly filterText?: readonly string[] | null;
  readonly startYear?: string | number;
  readonly endYear?: string | number;
}

/** What the list of cases needs to run the search again; nothing when the record cannot be read. */
export function replayParams(
  { keyword, feature, SearchType, filters }: SearchHistoryRecord,
  entitled: readonly string[],
): Params | undefined {
  const read = filtersOf(filters);
  if (!read) return undefined;
  const { journal, courts, filterText, startYear, endYear } = read;
  return {
    param1: feature,
    param2: [keyword.trim(), feature, journal?.join('&journal=')].join(','),
    param3: SearchType,
    param4: courts?.join('&courts='),
    param5: startYear,
    param6: endYear,
    param7: entitled.join('&journals='),
    param8: filterText?.join('&filterstring='),
  };
}

function filtersOf(text: string): Filters | null {
  try {
    return JSON.parse(text) as Filters | null;
  } catch {
    return null;
  }
}
