/*
 * Checks that dates sent as ISO text, timestamps or day first read alike, and other text stays as
 * it is.
 */
import { asDay } from './day';

it.each([
  ['2021-03-05', '05-Mar-2021'],
  ['2021-03-05T09:30:00', '05-Mar-2021'],
  [new Date(2021, 2, 5).getTime(), '05-Mar-2021'],
  [String(new Date(2021, 2, 5).getTime()), '05-Mar-2021'],
  ['05/03/2021', '05-Mar-2021'],
  ['next spring', 'next spring'],
  [null, ''],
])('writes the day of %j as %j', (sent, day) => {
  expect(asDay('dd-MMM-y')(sent)).toBe(day);
});
