/*
 * Checks how stored searches become page parameters and how their inner texts are worded.
 */
import { expect, it } from 'vitest';
import { replayParams, storedSearch, textsWithin } from './stored-search';

/**
 * Has no filters, so each replay case adds its own.
 */
const record = {
  keyword: ' rent, notice ',
  feature: 'fts',
  SearchType: 'all',
  filter_string: '[]',
  timestamp: '',
};

it('hands on a stored search, whatever its record lacks', () => {
  const filters = JSON.stringify({
    journal: ['sc', 'hc'],
    courts: ['A', 'B'],
    filterText: null,
    startYear: 1990,
  });
  // The keyword loses its outer spaces but keeps its comma. The null filterText and the absent
  // endYear both end as empty texts.
  expect(replayParams(storedSearch({ ...record, filters }), ['sc', 'dorw'])).toEqual({
    param1: 'fts',
    param2: 'rent, notice,fts,sc&journal=hc',
    param3: 'all',
    param4: 'A&courts=B',
    param5: '1990',
    param6: '',
    param7: 'sc&journals=dorw',
    param8: '',
  });
  // The text "none" is not a JSON record, so there is nothing to replay.
  expect(replayParams(storedSearch({ ...record, filters: 'none' }), [])).toBeUndefined();
});

it.each([
  ['[]', ''],
  ['["arrears", "notice"]', '“arrears”, “notice”'],
  ['arrears', 'arrears'],
])('names the texts in %s', (filter_string, words) => {
  expect(textsWithin(storedSearch({ ...record, filter_string }))).toBe(words);
});
