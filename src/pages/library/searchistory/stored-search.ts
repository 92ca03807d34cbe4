import type { Params } from '../../../providers/page-table';
import {
  asJson,
  asText,
  asTexts,
  isRecord,
  recordOf,
  type Reading,
} from '../../../providers/reading';

/** What narrowed a search. */
const filters = recordOf({
  journal: asTexts,
  courts: asTexts,
  filterText: asTexts,
  startYear: asText,
  endYear: asText,
});

/** A search as the server remembers it. */
export const storedSearch = recordOf({
  keyword: asText,
  feature: asText,
  SearchType: asText,
  /** The texts searched for within the hits, as a JSON list. */
  filter_string: asText,
  timestamp: asText,
  /** They come as a text; without them the search cannot be run again. */
  filters: (sent) => {
    const held = asJson(sent);
    return isRecord(held) ? filters(held) : undefined;
  },
});
export type SearchHistoryRecord = Reading<typeof storedSearch>;

/** What the list of cases needs to run the search again; nothing when its record lacks that. */
export function replayParams(
  { keyword, feature, SearchType, filters }: SearchHistoryRecord,
  entitled: readonly string[],
): Params | undefined {
  if (!filters) return undefined;
  const { journal, courts, filterText, startYear, endYear } = filters;
  return {
    param1: feature,
    param2: [keyword.trim(), feature, journal.join('&journal=')].join(','),
    param3: SearchType || undefined,
    param4: courts.join('&courts='),
    param5: startYear,
    param6: endYear,
    param7: entitled.join('&journals='),
    param8: filterText.join('&filterstring='),
  };
}

/** The texts searched for within the hits, each in quotes; what is no list stands as it came. */
export function textsWithin({ filter_string: stored }: SearchHistoryRecord): string {
  const texts = asJson(stored);
  return Array.isArray(texts) ? texts.map((text) => `“${text}”`).join(', ') : stored;
}
