/*
 * Feeds hand-made replies to searchReply and checks the rows, total and filters that come out. The
 * replies mix types and leave gaps, which the reader has to even out instead of failing.
 */
import { expect, it } from 'vitest';
import { searchFacets, searchReply } from './search-reply';

it('reads a case whose lists are texts, whose texts are numbers and whose rest is missing', () => {
  const acts = { act: 'Harbour Act', prov: 'S.3' };
  const cases = [
    { id: 7, citation_orig: 1999, judges: 'Verel, J.', acts, judhistory: true, eqcit: 'false' },
    { id: 'b', appnominals: ['A', 'B'], resnominals: null, acts: ['odd'], multiSNote: '<i>x</i>' },
  ];
  // The count is sent as text and comes out as the number 12. No filters are sent, so they must
  // equal what searchFacets makes of an empty record.
  const { rows, total, filters } = searchReply({ err_code: 'success', count: '12', cases });
  expect([total, filters]).toEqual([12, searchFacets({})]);
  expect(rows).toMatchObject([
    {
      id: '7',
      citation_orig: '1999',
      judges: ['Verel, J.'],
      appnominals: [],
      acts: [{ act: 'Harbour Act', prov: ['S.3'] }],
      judhistory: true,
      eqcit: false,
    },
    { id: 'b', citation_orig: '', appnominals: ['A', 'B'], resnominals: [], acts: [] },
  ]);
  // A lone text becomes a list of one, with its markup untouched.
  expect(rows[1].multiSNote).toEqual(['<i>x</i>']);
});

it('takes a success without cases for an empty list', () => {
  expect(searchReply({ err_code: 'success', count: 0 })).toMatchObject({ rows: [], total: 0 });
});
