/*
 * Checks, with pairs of note and expected words, that markup is removed while comparisons,
 * unclosed tags and entities stay as written.
 */
import { expect, it } from 'vitest';
import { plainNote } from './plain-note';

// The quoted ">" in the link must not end its tag early.
it.each([
  [
    '<p>The charge is <b>not</b> enough.</p><p>Compare R &amp; S.</p>',
    'The charge is not enough.\nCompare R &amp; S.',
  ],
  ['One<br>two <a href="x>y" class=z>three</a>', 'One\ntwo three'],
  ['if x < 5 and y > 3', 'if x < 5 and y > 3'],
  ['a <b and c> d, <see below>, x<y>z', 'a <b and c> d, <see below>, x<y>z'],
  ['sub-clause <i> of s.3, not <a> or <b>', 'sub-clause <i> of s.3, not <a> or <b>'],
  ['<p>sub-clause <i> of <b>s.3</b></p>', 'sub-clause <i> of s.3'],
  [' first\n\nlast\n', ' first\n\nlast\n'],
])('takes nothing but markup from %j', (note, words) => {
  expect(plainNote(note)).toBe(words);
});
