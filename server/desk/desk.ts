import type { Account } from '../accounts';
import { Cabinet } from './cabinet';
import { furnish } from './samples';
import { SearchHistory } from './search-history';

/** What a reader has made for himself. */
export interface Desk {
  readonly bookmarks: Cabinet;
  readonly register: Cabinet;
  readonly history: SearchHistory;
}

// New accounts after a reset bring new desks with them.
const desks = new WeakMap<Account, Desk>();

export function deskOf(account: Account): Desk {
  const known = desks.get(account);
  if (known) return known;
  const desk = {
    bookmarks: new Cabinet(),
    register: new Cabinet(),
    history: new SearchHistory(),
  };
  furnish(desk, account);
  desks.set(account, desk);
  return desk;
}
