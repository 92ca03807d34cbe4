import { minuteText } from '../calendar';
import { wholeNumber } from '../listing';

interface StoredSearch {
  readonly keyword: string;
  readonly feature: string;
  readonly SearchType: string;
  readonly filter_string: string;
  readonly filters: string;
}

interface Entry {
  readonly search: StoredSearch;
  readonly time: Date;
  isDeleted: boolean;
}

const day = 24 * 60 * 60 * 1000;

/**
 * The keys that may end a search worth keeping: its own words, or what the account may read.
 * Clients append whatever else only narrows, sorts or counts the hits of a search kept before.
 */
const lastKeys = ['q', 'filterstring', 'subscription', 'packageName', 'courtIdList', 'token'];

export class SearchHistory {
  private entries: readonly Entry[] = [];

  /** The newest first. */
  get searches() {
    return this.entries
      .filter(({ isDeleted }) => !isDeleted)
      .map(({ search, time }) => ({ ...search, timestamp: minuteText(time) }));
  }

  /** A search made again moves to the front. */
  record(query: URLSearchParams, time = new Date()): void {
    const search = storedSearch(query);
    if (!search) return;
    const text = JSON.stringify(search);
    const others = this.entries.filter((entry) => JSON.stringify(entry.search) !== text);
    this.entries = [{ search, time, isDeleted: false }, ...others];
  }

  delete(keywords: readonly string[]): void {
    for (const entry of this.entries)
      if (keywords.includes(entry.search.keyword)) entry.isDeleted = true;
  }

  restore(days: number): void {
    const since = Date.now() - days * day;
    for (const entry of this.entries) if (entry.time.getTime() >= since) entry.isDeleted = false;
  }
}

function storedSearch(query: URLSearchParams): StoredSearch | undefined {
  const feature = query.get('feature') || 'default';
  // Searches by act have no words of their own.
  const keyword = query.get('q') || (feature === 'acts' && query.get('acts')) || '';
  const isFirst =
    wholeNumber(query.get('offset'), 0) === 0 &&
    !query.has('facetfield') &&
    lastKeys.includes([...query.keys()].at(-1) ?? '');
  if (!keyword.trim() || !isFirst) return undefined;
  const all = (key: string) => query.getAll(key).filter(Boolean);
  const journal = all('journal');
  const filterText = all('filterstring');
  return {
    keyword,
    feature,
    SearchType: query.get('searchtype') || 'all',
    filter_string: JSON.stringify(filterText),
    filters: JSON.stringify({
      // A search run again names all journals of the account beside its own.
      journal: journal.length ? journal : all('journals'),
      courts: all('courts'),
      filterText,
      startYear: query.get('startyear') || undefined,
      endYear: query.get('endyear') || undefined,
      searchString: keyword,
    }),
  };
}
