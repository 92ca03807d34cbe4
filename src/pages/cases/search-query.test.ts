/*
 * Checks how a search query is put together from the list's own pairs and the changes made to
 * them, and how it is written as text. It also covers the two readers that take joined form values
 * apart.
 */
import { describe, expect, it } from 'vitest';
import { queryText } from '../../providers/main-server';
import { pairsOf, parts, searchQuery } from './search-query';

describe('a search query', () => {
  // Holds a repeated key, years of both sorts and two empty values, of which only the subscription
  // is kept.
  const own = [
    ['courts', 'A'],
    ['courts', 'B'],
    ['journals', 'sc'],
    ['acts', 'Old Act'],
    ['offset', 0],
    ['endyear', 1999],
    ['multiyear', 1990],
    ['sortby', 'score'],
    ['packageName', ''],
    ['subscription', ''],
  ] as const;
  // The type drops the first parameter, which is own here. Decoding keeps the expected texts
  // readable.
  const text = (
    ...changes: Parameters<typeof searchQuery> extends [unknown, ...infer C] ? C : []
  ) => decodeURIComponent(queryText(searchQuery(own, ...changes)));

  it('is the list’s own at first, less what has no value but for the packages', () => {
    expect(text()).toBe(
      '?courts=A&courts=B&journals=sc&acts=Old Act&offset=0&endyear=1999&multiyear=1990&sortby=score&subscription=',
    );
  });

  it('narrows: what a case has once is replaced, what it can have several times is added', () => {
    // The one court replaces A and B, while the two new acts join 'Old Act'.
    const choices = [
      { kind: 'courts', values: ['A'] },
      { kind: 'acts', values: ['New Act', 'Third Act'] },
    ] as const;
    expect(text(choices)).toBe(
      '?journals=sc&acts=Old Act&offset=0&endyear=1999&multiyear=1990&sortby=score&subscription=' +
        '&courts=A&acts=New Act&acts=Third Act',
    );
  });

  it('has one range of years, within the single ones, and one sort field', () => {
    const sort = { field: 'appeal_dod', order: 'ASC' };
    expect(text([], { from: 1980, to: 1985 }, sort)).toBe(
      '?courts=A&courts=B&journals=sc&acts=Old Act&offset=0&multiyear=1990&subscription=' +
        '&endyear=1985&startyear=1980&sortby=appeal_dod&sortorder=ASC',
    );
  });

  // Compared without decoding, as a value encoded twice has to show.
  it('encodes a value once, whatever it holds', () => {
    const within = [{ kind: 'filterstring', values: ['a&courts=b|c 100%'] }] as const;
    expect(queryText(searchQuery([], within))).toBe('?filterstring=a%26courts%3Db%7Cc%20100%25');
  });
});

it('reads the joined values and ready pieces that forms hand over', () => {
  // The key matches in either letter case, and the empty last piece is dropped.
  expect(parts('sc&Journal=hc&journal=', 'journal')).toEqual(['sc', 'hc']);
  expect(parts(null, 'courts')).toEqual([]);
  expect(pairsOf('&sections=a%26b&sections=c%20d')).toEqual([
    ['sections', 'a&b'],
    ['sections', 'c d'],
  ]);
});
