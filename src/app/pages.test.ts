/*
 * Checks that the page table turns names into addresses and back, and that firstPage picks the
 * right start from its two values. The checks run over the real rows, so a new page is covered by
 * the round trip at once.
 */
import type { PageName } from '../providers/page-names';
import { addressOf, findAddress } from '../providers/page-table';
import { firstPage } from './first-page';
import { pages } from './pages';

describe('the page table', () => {
  const row = (name: PageName) => pages.find((page) => page.name === name);

  it('gives each page an address of its own', () => {
    expect(new Set(pages.map(({ segment }) => segment)).size).toBe(pages.length);
    // Pins the address as it stands, since it is not simply the name in lower case.
    expect(row('ConfirmorderPage')?.segment).toBe('cofirmorder');
  });

  it('leads from each address back to its page, parameters included', () => {
    // The slash and the space in param1 show that a value is escaped and not split into segments.
    for (const page of pages) {
      expect(
        findAddress(pages, addressOf(page, { param1: '7/a b', sessionId: 1, speakerId: 2 }))?.row,
      ).toBe(page);
    }
    const caseView = row('ExploreDetails')!;
    expect(addressOf(caseView, { param1: '7/a', param2: 'never shown' })).toBe(
      'exploredetails/7%2Fa',
    );
    expect(findAddress(pages, 'exploredetails/7%2Fa')?.params).toEqual({ param1: '7/a' });
    // The value centralact adds nothing to the address and so comes back as no parameter at all.
    const statutes = ['centralact', 'stateact'].map((data) => addressOf(row('Act')!, { data }));
    expect(statutes).toEqual(['act', 'act/stateact']);
    expect(statutes.map((address) => findAddress(pages, address)?.params)).toEqual([
      {},
      { data: 'stateact' },
    ]);
    expect(findAddress(pages, 'no-such-page')).toBeUndefined();
  });
});

// Only the string 'false' beside a seen tutorial leads to TabsPage; the boolean false does not.
it.each([
  [null, null, 'Tutorial'],
  ['true', null, 'LatestPage'],
  ['true', 'false', 'TabsPage'],
  ['true', 'true', 'LatestPage'],
  [null, 'false', 'LatestPage'],
  ['true', false, 'LatestPage'],
])('with the tutorial seen %o and signed out %o the app starts at %s', (seen, out, first) => {
  expect(firstPage(seen, out)).toBe(first);
});
