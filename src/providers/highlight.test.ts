/*
 * Checks which parts of a row's HTML are marked for a search, first word by word, then by whole
 * phrases. A helper turns the highlight spans into square brackets to keep the expected results
 * readable.
 */
import { markHtml, searchPattern } from './highlight';

const marked = (html: string, search: string, phrase = false): string => {
  const pattern = searchPattern(search, phrase);
  const result = pattern ? markHtml(html, pattern) : html;
  return result.replaceAll('<span class="highlight">', '[').replaceAll('</span>', ']');
};

it.each([
  ['a murder Case, the murderer', 'murder case', 'a [murder] [Case], the [murder]er'],
  ['not guilty', 'not guilty', 'not [guilty]'],
  ['the land', 'the', 'the land'],
  ['§ 2(a)', 'Section 2(a)', '§ [2][(]a[)]'],
  ['U.P.', 'State of U.P.', '[U][.][P][.]'],
  ['Zürich', 'Zürich', '[Z][ü][rich]'],
  ['anything', '', 'anything'],
  ['<b title="span">span &amp; p</b>', 'span p amp', '<b title="span">[span] &amp; [p]</b>'],
])('marks %s for the words %s', (html, search, expected) => {
  expect(marked(html, search)).toBe(expected);
});

// Phrases are matched literally: with a bare dot "U.P." would also mark "UXPY", and an unescaped
// bracket in "sec (3" would make the RegExp constructor throw.
it.each([
  ['a murder case, a murder', 'murder case', 'a [murder case], a murder'],
  ['secs 3 and sec. 3', 'sec. 3', 'secs 3 and [sec. 3]'],
  ['under Section 13(1), UXPY', 'section 13(1)|U.P.', 'under [Section 13(1)], UXPY'],
  ['two words', ' ', 'two words'],
  ['bail or appeal', 'bail|appeal', '[bail] or [appeal]'],
  ['under sec (3 of', 'sec (3', 'under [sec (3] of'],
])('marks %s for the phrase %s', (html, search, expected) => {
  expect(marked(html, search, true)).toBe(expected);
});
