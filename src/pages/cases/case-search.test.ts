/*
 * Drives `CaseSearch` without a screen, against a server stub that holds each request open until
 * the test answers it. `opened` starts a search, `found` and `failed` make answers, and `track`
 * with `answer` imitate what the filter sheet returns. The tests then compare the query last sent
 * and the state of the search. Requests pile up in `asked`, in the order they were sent, which
 * lets a test answer them late or out of order.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { MainServer, type Call, type Outcome } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { CaseSearch } from './case-search';
import type { CaseListConfig } from './list-config';
import { searchFacets, searchReply, type SearchReply } from './search-reply';
import type { FilterTrack } from './search-types';

type Answer = Outcome<SearchReply>;

/**
 * A timer runs after the promise callbacks already queued, so once this resolves the search has
 * taken in the answer.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Requests wait until the test answers them, in whatever order it likes. */
let asked: { query: string; answer: (answer: Answer) => Promise<unknown> }[];
const presentToast = vi.fn();
const presentError = vi.fn();

/**
 * Joins the pairs without encoding them, so expected queries can be written as plain text.
 */
const server = {
  get: (_path: string, { query = [] }: Call) =>
    new Promise((resolve) => {
      asked.push({
        query: query.map((pair) => pair.join('=')).join('&'),
        // Resolves the request first, then returns the wait, so that `await` on an answer also
        // covers its effects.
        answer: (answer) => (resolve(answer), settled()),
      });
    }),
};
const notices = {
  presentToast,
  presentError,
};

// The notice mocks outlive a test, so their calls are cleared here; otherwise
// `toHaveBeenCalledOnce` would count those of earlier tests.
beforeEach(() => {
  asked = [];
  localStorage.clear();
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: server },
      { provide: Notices, useValue: notices },
    ],
  });
  presentToast.mockClear();
  presentError.mockClear();
});

/**
 * The injection context is needed because `CaseSearch` calls `inject` while it is constructed.
 * `open` sends the first request at once, so `asked[0]` exists when this returns. With 'notice' in
 * `show`, a failure of the unsorted, unfiltered search is reported to the user.
 */
function opened(config: Partial<CaseListConfig> = {}): CaseSearch {
  const search = TestBed.runInInjectionContext(
    () =>
      new CaseSearch({
        empty: 'Cases',
        text: 'rent',
        show: ['notice'],
        pairs: ({ offset, type, proximity }) => [
          ['offset', offset],
          ['searchtype', type],
          ['proximity', proximity],
        ],
        ...config,
      }),
  );
  search.open();
  return search;
}

/**
 * Makes the block of at most 10 cases that a list of `count` hits has at `offset`: `found(25, 20)`
 * holds the 5 cases 20 to 24, and `found(0)` holds none.
 */
function found(count: number, offset = 0, more: object = {}): Answer {
  const cases = Array.from({ length: Math.min(10, Math.max(0, count - offset)) }, (_, i) => ({
    id: offset + i,
    citation_orig: `Case ${offset + i}`,
  }));
  return { ok: true, reply: searchReply({ err_code: 'success', count, cases, ...more }) };
}

const failed: Answer = { ok: false, failure: { kind: 'failed', text: '<b>Broken</b>' } };

/**
 * `name1` is the kind of filter and `name` its value, the reverse of what the property order
 * suggests.
 */
const track = (name1: string, name: string, isChecked = true): FilterTrack => ({
  name,
  name1,
  isChecked,
});
/**
 * An empty `proxyvalue` leaves the distance as it is; no tracks at all means a reset of the
 * filters.
 */
const answer = (...excludedTrackNames: FilterTrack[]) => ({ excludedTrackNames, proxyvalue: '' });
const last = () => asked[asked.length - 1];

describe('paging', () => {
  it('asks for a failed block again, doubles none and ends with the last', async () => {
    const search = opened();
    const { list } = search;
    await asked[0].answer(found(25));
    expect(search.title()).toBe('Displaying 10 of 25');
    const completed = vi.fn();
    void list.load(completed);
    // Loads while the first load is still pending, which must not send a third request.
    void list.load();
    expect(asked).toHaveLength(2);
    await asked[1].answer(failed);
    expect(completed).toHaveBeenCalledOnce();
    expect(list.failure()?.kind).toBe('failed');
    // The failed block at offset 10 is asked for again before 20 follows; 10 + 10 + 5 rows then
    // reach the total of 25 and end the scrolling.
    for (const offset of [10, 20]) {
      expect(list.canScroll()).toBe(true);
      void list.load();
      expect(last().query).toContain(`offset=${offset}`);
      await last().answer(found(25, offset));
    }
    expect(list.canScroll()).toBe(false);
    expect(list.failure()).toBeUndefined();
    expect(list.rows().map(({ id }) => id)).toEqual(
      Array.from({ length: 25 }, (_, i) => String(i)),
    );
  });

  // Both blocks of the 15 cases are loaded first, so the sort has to undo the end of the list as
  // well as its rows.
  it('scrolls again after a sort at the end of the list', async () => {
    const search = opened();
    await asked[0].answer(found(15));
    void search.list.load();
    await asked[1].answer(found(15, 10));
    expect(search.list.canScroll()).toBe(false);
    search.sortBy('appeal_dod');
    await last().answer(found(15));
    expect(search.list.canScroll()).toBe(true);
  });

  it('drops the answer of an overtaken request, and waits for its own', async () => {
    const search = opened({ show: [] });
    // Filters before the opening request is answered, so the 99 hits answered next belong to a
    // search no longer in force.
    search.filter(answer(track('courts', 'A')));
    await asked[0].answer(found(99));
    expect(search.list.rows()).toEqual([]);
    await asked[1].answer(found(3));
    expect(search.title()).toBe('Displaying 3 of 3');
  });
});

describe('sorting', () => {
  // Sorting adds its two pairs at the end of the query, and `address` cuts them off again. A
  // second `sortBy` goes back to 'DESC' although 'ASC' was in force, and a filter removes the sort
  // altogether.
  it('starts descending with each field, and tells when a filter has brought relevance back', async () => {
    const search = opened();
    const own = asked[0].query;
    expect(search.sort()).toBeUndefined();
    search.sortBy('ci_court');
    expect(last().query).toBe(`${own}&sortby=ci_court&sortorder=DESC`);
    expect(search.address()).not.toContain('sort');
    search.sortIn('ASC');
    expect(last().query).toBe(`${own}&sortby=ci_court&sortorder=ASC`);
    expect(search.sort()).toEqual({ field: 'ci_court', order: 'ASC' });
    search.sortBy('appeal_dod');
    expect(search.sort()).toEqual({ field: 'appeal_dod', order: 'DESC' });
    search.filter(answer(track('acts', 'X')));
    expect(last().query).toBe(`${own}&acts=X`);
    expect(search.sort()).toBeUndefined();
  });
});

// 'High Court' stands under both courts and acts on purpose: a tick on one must not show on the
// other.
describe('filters', () => {
  const facets = searchFacets({
    courts: [
      { key: 'High Court', count: 9 },
      { key: 'Supreme Court', count: 2 },
    ],
    acts: [{ key: 'High Court', count: 1 }],
    dates: { startdate: 1950, enddate: 2020 },
  });

  it('come and go one value at a time', async () => {
    const search = opened();
    const own = asked[0].query;
    await asked[0].answer(found(25, 0, { filters: facets }));
    // Each step builds on the filters left by the steps before it. A value such as 'X&acts=Y'
    // holds two items, so unticking X later leaves Y. The years come after the other choices,
    // whenever they were set.
    for (const [change, expected] of [
      [track('courts', 'High Court'), '&courts=High Court'],
      [track('acts', 'X&acts=Y'), '&courts=High Court&acts=X&acts=Y'],
      [
        track('filteryear', '1990 2005'),
        '&courts=High Court&acts=X&acts=Y&endyear=2005&startyear=1990',
      ],
      [track('courts', 'High Court', false), '&acts=X&acts=Y&endyear=2005&startyear=1990'],
      [
        track('filterstring', 'a&courts=b|c'),
        '&acts=X&acts=Y&filterstring=a&courts=b|c&endyear=2005&startyear=1990',
      ],
      [track('acts', 'X', false), '&acts=Y&filterstring=a&courts=b|c&endyear=2005&startyear=1990'],
    ] as const) {
      search.filter(answer(change));
      expect(last().query).toBe(own + expected);
    }
    // `undefined` stands for a sheet closed without an answer and sends nothing, so the count
    // stays at 7: the opening request and six changes. The empty answer after it does send one,
    // without filters.
    search.filter(undefined);
    expect(asked).toHaveLength(7);
    search.filter(answer());
    expect(last().query).toBe(own);
  });

  // The second radio choice replaces the first, so `radiofilter` appears once. A reset drops that
  // pair, yet type 'phrase' and distance 9 stay, as they are kept apart from the choices.
  it('change the search type and the distance, which outlast a reset', () => {
    const search = opened();
    search.filter(answer(track('radiofilter', 'any')));
    search.filter(answer(track('radiofilter', 'phrase')));
    expect(last().query).toBe('offset=0&searchtype=phrase&proximity=5&radiofilter=phrase');
    search.filter({ excludedTrackNames: [track('', '')], proxyvalue: 9 });
    search.filter(answer());
    expect(last().query).toBe('offset=0&searchtype=phrase&proximity=9');
  });

  // The answer without hits brings no facets, so the ticked court is put back with a count of 0 to
  // let the user untick it. Once it is unticked and there are still no hits, nothing is left to
  // undo and `canFilter` turns false.
  it('can be undone when they leave no hits', async () => {
    const search = opened();
    await asked[0].answer(found(25, 0, { filters: facets }));
    search.filter(answer(track('courts', 'High Court')));
    await last().answer(found(0));
    expect(search.title()).toBe('Cases');
    expect(search.canFilter()).toBe(true);
    expect(search.facets()).toEqual({
      ...searchFacets({}),
      courts: [{ key: 'High Court', count: 0, isChecked: true }],
    });
    search.filter(answer(track('courts', 'High Court', false)));
    await last().answer(found(0));
    expect(search.canFilter()).toBe(false);
  });

  it('are ticked in their own group, first', async () => {
    const search = opened();
    await asked[0].answer(found(25, 0, { filters: facets }));
    search.filter(answer(track('courts', 'Supreme Court')));
    await last().answer(found(2, 0, { filters: facets }));
    expect(search.facets()).toEqual({
      ...searchFacets({}),
      courts: [
        { key: 'Supreme Court', count: 2, isChecked: true },
        { key: 'High Court', count: 9, isChecked: false },
      ],
      acts: [{ key: 'High Court', count: 1, isChecked: false }],
      dates: facets.dates,
    });
  });

  // Courts and years get an address that leaves out their own choice and keeps the rest; acts and
  // the inner text get none.
  it('tell how to search without each choice that hides the others of its kind', () => {
    const search = opened();
    expect(search.wider()).toEqual({});
    search.filter(
      answer(
        track('courts', 'A&courts=B'),
        track('acts', 'X'),
        track('filterstring', 'lease'),
        track('filteryear', '1990 1991'),
      ),
    );
    expect(search.within()).toEqual(['lease']);
    const own = '/api/search?offset=0&searchtype=all&proximity=5';
    // The expected text is read as a regular expression, so its '?' is escaped and '$' ties it to
    // the end; the origin before the path is left open.
    expect(search.wider()).toEqual({
      courts: expect.stringMatching(
        `${own}&acts=X&filterstring=lease&endyear=1991&startyear=1990`.replace('?', '\\?') + '$',
      ),
      years: expect.stringMatching(
        `${own}&courts=A&courts=B&acts=X&filterstring=lease`.replace('?', '\\?') + '$',
      ),
    });
    search.filter(answer(track('filterstring', 'lease', false)));
    expect(search.within()).toEqual([]);
  });
});

describe('marked words', () => {
  // The same reading, 'rent AND house AND notice', is joined with spaces or, in phrase mode, with
  // '|'.
  it.each([
    ['all', 'rent house notice'],
    ['phrase', 'rent|house|notice'],
  ])('follow the server’s reading of a narrowed search for "%s"', async (type, expected) => {
    const search = opened({ type });
    // No filter is set and `isRead` is absent, so the server's reading is passed over for the
    // page's own text.
    await asked[0].answer(found(5, 0, { searchValue: 'ignored' }));
    expect(search.words()).toBe('rent');
    search.filter(answer(track('filterstring', 'notice')));
    await last().answer(found(5, 0, { searchValue: 'rent AND house AND notice' }));
    expect(search.words()).toBe(expected);
    search.filter(answer());
    await last().answer(found(5, 0, { searchValue: 'ignored' }));
    expect(search.words()).toBe('rent');
  });

  it('are those of the server’s reading from the start where a search is run again', async () => {
    const search = opened({ text: 'rent, house', isRead: true });
    await asked[0].answer(found(5, 0, { searchValue: 'rent AND house AND notice' }));
    expect(search.words()).toBe('rent house notice');
  });

  // A court filter narrows the search but adds no words, so the reading 'court' must not be
  // marked.
  it('are none when the list opens without a text', async () => {
    const search = opened({ text: undefined });
    search.filter(answer(track('courts', 'A')));
    await last().answer(found(5, 0, { searchValue: 'court' }));
    expect(search.pattern()).toBeUndefined();
  });
});

describe('failures', () => {
  it('leave nothing to count, and tell the plain search’s reason', async () => {
    const search = opened();
    await asked[0].answer(failed);
    expect(presentError).toHaveBeenCalledWith('<b>Broken</b>', 6000, 'bottom');
    expect(search.title()).toBe('Cases');
    // From the first sort on the search no longer counts as plain, so the later failure is not
    // reported and `presentError` stays at one call. It still clears the total, which brings back
    // the empty title.
    search.sortBy('ci_court');
    await last().answer(found(12));
    search.sortIn('ASC');
    await last().answer(failed);
    expect(search.title()).toBe('Cases');
    expect(presentError).toHaveBeenCalledOnce();
  });

  // The outcome is a failure that carries a reply with 4 rows; `ask` turns it into a success,
  // while the toast follows from the code alone.
  it('show the rows that come with a lapsed subscription', async () => {
    const search = opened();
    const { reply } = found(4, 0, { err_code: 'err_sub_100' });
    await asked[0].answer({ ok: false, failure: { kind: 'code', code: 'err_sub_100' }, reply });
    expect(presentToast).toHaveBeenCalledWith(
      'Your Subscriptions is expired subscribe now',
      5000,
      'bottom',
    );
    expect(search.list.rows()).toHaveLength(4);
  });

  it('are no empty list where any code counts, but no code at all is none', async () => {
    const refused = opened({ success: null });
    await asked[0].answer(found(0, 0, { err_code: 'err_other' }));
    expect([refused.list.total(), refused.list.failure()?.code]).toEqual([undefined, 'err_other']);
    // A second search in the same test shares `asked`, so its opening request is `asked[1]`.
    // Without a code the empty reply counts as a real result, with total 0 and not undefined.
    const empty = opened({ success: null });
    await asked[1].answer(found(0, 0, { err_code: undefined }));
    expect([empty.list.total(), empty.list.failure()]).toEqual([0, undefined]);
  });
});
