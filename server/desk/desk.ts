import type { Cabinet } from './cabinet';
import type { SearchHistory } from './search-history';

/** What a reader has made for himself. */
export interface Desk {
  readonly bookmarks: Cabinet;
  readonly register: Cabinet;
  readonly history: SearchHistory;
}
