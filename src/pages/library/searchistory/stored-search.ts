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
  const read = parsed(filters) as Filters | null;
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

/** The texts searched for within the hits, each in quotes; what is no list stands as it came. */
export function textsWithin({ filter_string: stored }: SearchHistoryRecord): string {
  const texts = parsed(stored);
  return Array.isArray(texts) ? texts.map((text) => `“${text}”`).join(', ') : stored;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
