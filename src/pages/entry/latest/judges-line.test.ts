/*
 * Checks judgesLine for no name, one name and several, including the non-breaking spaces.
 */
import { expect, it } from 'vitest';
import { judgesLine } from './judges-line';

it.each([
  [[], ''],
  [['A. Rao'], 'A. Rao,J.'],
  [['A. Rao', 'B. Sen', 'C. Das'], 'A. Rao,J.,\u00a0B. Sen,J.,\u00a0and C. Das,J.'],
])('writes the bench %j as %j', (judges, line) => {
  expect(judgesLine(judges)).toBe(line);
});
