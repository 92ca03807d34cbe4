import { perAccount } from '../per-account';
import { Cabinet } from './cabinet';
import { furnish } from './samples';
import { SearchHistory } from './search-history';

/** What a reader has made for himself. */
export interface Desk {
  readonly bookmarks: Cabinet;
  readonly register: Cabinet;
  readonly history: SearchHistory;
}

export const deskOf = perAccount((account): Desk => {
  const desk = {
    bookmarks: new Cabinet(),
    register: new Cabinet(),
    history: new SearchHistory(),
  };
  furnish(desk, account);
  return desk;
});
