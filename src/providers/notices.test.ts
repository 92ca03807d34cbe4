/*
 * Checks that `plainWords` keeps short sentences, stripped of tags, and answers undefined for bare
 * numbers, codes, JSON, web pages and stack traces.
 */
import { expect, it } from 'vitest';
import { plainWords } from './notices';

// The last row has 319 characters once trimmed, so only the limit of 160 refuses it.
it.each([
  ['Please log in.', 'Please log in.'],
  ['<b>The library</b> is closed until 9 a.m.', 'The library is closed until 9 a.m.'],
  ['', undefined],
  ['-3', undefined],
  ['500', undefined],
  ['err_db_7', undefined],
  ['{"message": "not found here"}', undefined],
  ['<html><title>502 Bad Gateway</title><h1>502 Bad Gateway</h1></html>', undefined],
  ['java.lang.NullPointerException: no user', undefined],
  ['TypeError: x is undefined\n    at load (/srv/app.js:12:7)', undefined],
  ['word after word '.repeat(20), undefined],
])('shows of %j only short plain words', (text, shown) => {
  expect(plainWords(text)).toBe(shown);
});
