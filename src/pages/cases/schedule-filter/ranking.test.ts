/*
 * Fixes the order that the two ranking functions return, with small lists whose letters can be
 * counted by hand. Each value carries its place in the input as its count, so an expected 'high
 * court:2' tells which input came out as well as where.
 */
import { expect, it } from 'vitest';
import { byLeadingNumber, rankByLetters } from './ranking';

/**
 * Counts start at 1; of 'Abc', 'abc' and 'ABC' the result 'ABC:3' thus shows that the last
 * spelling stays.
 */
const valuesOf = (...keys: readonly string[]) => keys.map((key, i) => ({ key, count: i + 1 }));

it.each([
  [
    'more letters first',
    'hc',
    ['Supreme Court', 'high court', 'Delhi High Court'],
    ['high court:2', 'Delhi High Court:3', 'Supreme Court:1'],
  ],
  ['a letter typed twice counts twice', 'aab', ['xa', 'b', 'ab'], ['ab:3', 'xa:1', 'b:2']],
  [
    'whole numbers before other equals',
    '531 ',
    ['5', 'b c', '12', '3'],
    ['3:4', '5:1', '12:3', 'b c:2'],
  ],
  ['keys that differ in case are one', 'BC', ['Abc', 'abc', 'ABC', 'b'], ['ABC:3', 'b:4']],
  ['the first letter typed decides between equals', 'ba', ['a', 'b'], ['b:2', 'a:1']],
])('ranks by letters: %s', (_, text, keys, expected) => {
  // For 'aab', 'ab' scores 3, 'xa' 2 and 'b' 1.
  const matches = rankByLetters(valuesOf(...keys), text);
  expect(matches.map(({ key, count }) => `${key}:${count}`)).toEqual(expected);
});

// Compared as text, '9 a' would come before '100'.
it('puts sections with the highest number first and those without one last', () => {
  const sections = byLeadingNumber(valuesOf('9 a', 'of things', '100', '34b'));
  expect(sections.map(({ key }) => key)).toEqual(['100', '34b', '9 a', 'of things']);
});
