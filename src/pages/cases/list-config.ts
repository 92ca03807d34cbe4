import type { SearchQuery } from './search-types';

/** What a list of cases supplies; the rest is the same for all of them. */
export interface CaseListConfig {
  /** The title while there is nothing to count. */
  readonly empty: string;
  /** The whole first request in order, and the base of every other one. */
  pairs(now: SearchNow): SearchQuery;
  /** Null where the answer counts whatever its code. */
  readonly success?: null;
  /** The search text, search type and word distance with which the list opens. */
  readonly text?: string;
  readonly type?: string;
  readonly proximity?: string;
  readonly show?: readonly Show[];
  /** For a filter sheet without search type and word distance. */
  readonly feature?: 'acts' | 'advocate' | 'judge' | 'aaj';
  /** What the case view marks: the words marked here, the opening text, or nothing. */
  readonly highlight?: 'words' | 'text';
  /** Whether the words to mark are always the server's reading, not only once the list is narrowed. */
  readonly isRead?: boolean;
  readonly sort?: SortBar;
  /** The title before the numbers. */
  readonly found?: string;
  /** Shown while further rows load. */
  readonly more?: string;
}

export interface SearchNow {
  readonly offset: number;
  readonly type: string;
  readonly proximity: string;
}

export type Show =
  /** Around the rows. */
  | 'notice'
  | 'home'
  | 'iconFilter'
  | 'bulk'
  /** In a row: history and equal citations where there are any, or always. */
  | 'marks'
  | 'allMarks'
  | 'parties'
  | 'date'
  | 'result';

export interface SortOption {
  readonly value: string;
  readonly label: string;
  /** Listed, but not to be chosen. */
  readonly disabled?: boolean;
}

export interface SortBar {
  readonly hint: string;
  readonly fields: readonly SortOption[];
  /** The field shown from the start. */
  readonly field?: string;
  readonly orderHint?: string;
  readonly orders?: readonly SortOption[];
  /** The order in which a newly chosen field sorts; also the one shown at first. */
  readonly order: 'DESC' | 'desc';
}

export const BY_RELEVANCE: SortBar = {
  hint: 'Relevance',
  fields: [
    { value: 'Sort By', label: 'Sort By' },
    { value: 'appeal_dod', label: 'Judgement Date' },
    { value: 'ci_court', label: 'Courts' },
  ],
  orders: [
    { value: 'DESC', label: 'Descending (Z|100 to A|1)' },
    { value: 'ASC', label: 'Ascending (A|1 to Z|100)' },
  ],
  order: 'DESC',
};

/** For lists whose search has no words that could be more or less relevant. */
export const BY_CHOICE: SortBar = { ...BY_RELEVANCE, hint: 'Sort By' };
