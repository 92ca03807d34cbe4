/*
 * Builds the desk of an account, with two cabinets and a history, and furnishes it before
 * perAccount gets it.
 */
import { perAccount } from '../per-account';
import { Cabinet } from './cabinet';
import type { Desk } from './desk';
import { furnish } from './samples';
import { SearchHistory } from './search-history';

export const deskOf = perAccount((account): Desk => {
  const desk = {
    bookmarks: new Cabinet(),
    register: new Cabinet(),
    history: new SearchHistory(),
  };
  furnish(desk, account);
  return desk;
});
