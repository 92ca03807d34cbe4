/*
 * Checks the masks and the order: a short number keeps its stars, an address with three characters
 * before the "@" shows whole, and only addresses get a new choice.
 */
import { choicesOf } from './choices';

it('masks what is on record and offers the new address last', () => {
  const shown = (...choices: Parameters<typeof choicesOf>) =>
    choicesOf(...choices).map(({ fromresult, displaydata }) => `${fromresult} ${displaydata}`);
  expect(shown('mobile', ['9812345678', '981234'], 'new@example.com')).toEqual([
    'Old 98******78',
    'Old 98******',
  ]);
  expect(shown('email', ['reader@example.com', 'ann@example.com'], 'al@example.com')).toEqual([
    'Old rea***@example.com',
    'Old ann@example.com',
    'New al@example.com',
  ]);
});
