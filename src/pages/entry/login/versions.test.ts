/*
 * Pins down that parts compare as numbers, missing parts count as 0 and text is never older.
 */
import { isOlder } from './versions';

it.each([
  ['1.2.0', '1.10.0', true],
  ['1.10.0', '1.2.0', false],
  ['1.2', '1.2.0', false],
  ['1.2', '1.2.1', true],
  ['2.0.0', '1.9', false],
  ['beta', '1.0', false],
])('%s is older than %s: %s', (installed, newest, older) => {
  expect(isOlder(installed, newest)).toBe(older);
});
