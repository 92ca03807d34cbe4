/*
 * Checks how journals, courts, years and the recall of earlier searches work together, with the
 * real classes over a stubbed server and session. Before each test `localStorage` is filled with a
 * subscription and the records of queries and alerts are emptied. `setUp` then builds the form, so
 * a test that needs other stored values must write them before calling it. Tests drive the form as
 * the lists on the page would and look at what was asked, told or chosen.
 */
import { TestBed } from '@angular/core/testing';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { MainServer, type Call, type Pair } from '../../providers/main-server';
import type { Read } from '../../providers/reading';
import { Session } from '../../providers/session';
import { CourtYears, courtYearPicks } from './court-years';
import { freeTextRecall } from './free-text-recall';
import { JournalChoice } from './journal-choice';
import { PickForm } from './pick-form';
import { searchParams } from './search-params';

const year = (name: string) => ({ id: name, name });
/**
 * This is the option that the courts look-up makes of the stubbed answer: the server's spelling
 * stays in `getcourname` for sending, and `itemName` is its title-case form for display.
 */
const court = {
  id: 'c1',
  itemName: 'High Court Of Aranpur',
  getcourname: 'HIGH COURT OF ARANPUR',
};

let asked: (readonly Pair[])[];
let told: string[];
let answer: (query: readonly Pair[]) => Promise<object>;

/**
 * `courtYearPicks` calls `inject`, which throws outside an injection context.
 */
function inApp<T>(make: () => T): T {
  return TestBed.runInInjectionContext(make);
}

/**
 * Each helper first puts the option into the form and then reports the change, as `changeTo`
 * compares the values that the form already holds.
 */
function setUp() {
  return inApp(() => {
    const journals = new JournalChoice();
    const form = new PickForm(courtYearPicks(journals, 'phrase'));
    const years = new CourtYears(journals, form);
    const chooseFrom = (name: string) => {
      form.choose('from', [year(name)]);
      years.changeFrom();
    };
    const chooseTo = (name: string) => {
      form.choose('to', [year(name)]);
      years.changeTo();
    };
    const chooseSeveral = (...names: string[]) => {
      form.choose('several', names.map(year));
      years.useSeveral();
    };
    return { journals, form, years, chooseFrom, chooseTo, chooseSeveral };
  });
}

/**
 * An empty result means that the key was not sent at all; [''] means that it was sent without a
 * value.
 */
const valuesOf = (query: readonly Pair[], key: string) =>
  query.filter(([name]) => name === key).map(([, value]) => value);

beforeEach(() => {
  localStorage.clear();
  // Three journals are ticked; 'wub' is unticked and disabled, standing for one outside the
  // subscription.
  const rows = ['sc', 'TavrelOnline', 'kfel', 'wub'].map((id) => {
    const checked = id !== 'wub';
    return { id, court: id, checked, disabled: !checked };
  });
  localStorage.setItem('journal_search', `2030-01-01|Subscription|${JSON.stringify(rows)}`);
  localStorage.setItem('journal_url', 'sc&journal=tavrelonline&journal=kfel');
  // One stored text carries two values, which is why the look-ups below show `subscription` twice.
  localStorage.setItem('journal_name', 'A&subscription=B');
  asked = [];
  told = [];
  // Courts and years share one answer since the stub ignores the path. JavaScript lists
  // whole-number keys first and in rising order, so the years come out as 2022, 2021, 2019
  // although 2019 is written first.
  answer = () =>
    Promise.resolve({
      ci_court: { c1: 'HIGH COURT OF ARANPUR' },
      cd_year: { b: 2019, 1: 2021, 0: 2022 },
    });
  vi.spyOn(window, 'alert').mockImplementation((text: string) => void told.push(text));
  // The query is noted before the first `await`, and the caller's own reader is applied to the
  // answer, so replies arrive in the shape the look-ups expect.
  const get = async (_path: string, { query = [], read }: Call & { read: Read<unknown> }) => {
    asked.push(query);
    return { ok: true, reply: read(await answer(query)) };
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Session, useValue: { token: 'token' } },
    ],
  });
});

describe('journals', () => {
  it('searches the ticked ones as they are called, and looks up within them in lower case', () => {
    const { journals } = setUp();
    journals.tick('kfel', false);
    expect(journals.codes()).toEqual(['sc', 'TavrelOnline']);
    expect(journals.lookUpCodes()).toEqual(['sc', 'tavrelonline']);
  });

  it('searches none when none is left, but looks up within the last one', () => {
    const { journals } = setUp();
    // The order matters: 'TavrelOnline' goes last, so it is the one that look-ups fall back on,
    // and the alert comes once, with that last tick.
    for (const id of ['kfel', 'sc', 'TavrelOnline']) journals.tick(id, false);
    expect(told).toEqual(['Select at least one journal']);
    expect([journals.codes(), journals.lookUpCodes()]).toEqual([[], ['tavrelonline']]);
  });

  it('leaves what is not subscribed alone when all are selected or deselected', () => {
    const { journals } = setUp();
    journals.deselectAll();
    expect(journals.codes()).toEqual([]);
    journals.selectAll();
    expect(journals.codes()).toEqual(['sc', 'TavrelOnline', 'kfel']);
    expect(journals.rows().map(({ checked }) => checked)).toEqual([true, true, true, false]);
  });
});

describe('look-ups', () => {
  it('ask within the journals, packages and court ids of the subscriptions', async () => {
    localStorage.setItem('courtlist', '7&courtIdList=9');
    const { journals, form } = setUp();
    // Unlike unticking one by one, this leaves no journal to look up within, so `journal` is sent
    // empty.
    journals.deselectAll();
    form.search('courts');
    form.search('from');
    // `search` does not hand back a promise, so the test waits until the years have arrived.
    await vi.waitFor(() => expect(form.options('from').reply()).toHaveLength(3));
    const [courts, ofYears] = asked;
    expect(courts.map(([key]) => key).join(' ')).toBe(
      'field journal limit offset proximity searchin searchfield searchtype sortby sortorder ' +
        'withfield subscription subscription courtIdList courtIdList token',
    );
    expect(valuesOf(courts, 'journal')).toEqual(['']);
    expect(valuesOf(ofYears, 'courtIdList')).toEqual([]);
    expect(form.options('courts').reply()).toEqual([court]);
    expect(
      form
        .options('from')
        .reply()
        ?.map(({ name }) => name),
    ).toEqual(['2022', '2021', '2019']);
  });

  it('narrow the years by the chosen courts, spelled as the server does, but not by years', () => {
    const { form, chooseFrom } = setUp();
    form.choose('courts', [court]);
    chooseFrom('2010');
    form.search('to');
    // Read without waiting: the query has to reach the server stub within the call of `search`
    // itself.
    expect(valuesOf(asked[0], 'courts')).toEqual(['HIGH COURT OF ARANPUR']);
    expect(valuesOf(asked[0], 'startyear')).toEqual([]);
  });

  it('ask for no courts where the one journal has none', () => {
    const { journals, form, years } = setUp();
    form.choose('courts', [court]);
    // Only 'kfel' stays ticked, a journal without courts. `changeJournals` then drops the chosen
    // court, and the courts list answers with nothing without asking the server.
    journals.tick('sc', false);
    journals.tick('TavrelOnline', false);
    years.changeJournals();
    form.search('courts');
    expect([asked, form.chosen('courts')]).toEqual([[], []]);
  });
});

describe('years', () => {
  it('refuse a reversed range wherever it shows, and then want a from-year', () => {
    const { form, years, chooseFrom, chooseTo } = setUp();
    // 2010 to 2005 is refused at once and the to-year is emptied. Changing the from-year to 2011
    // against 2010 passes unnoticed until `check`, which empties the from-year; the second `check`
    // therefore finds no reversed range but still asks for a from-year.
    chooseFrom('2010');
    chooseTo('2005');
    expect(form.chosen('to')).toEqual([]);
    chooseTo('2010');
    chooseFrom('2011');
    expect([years.check(), years.check()]).toEqual([false, false]);
    expect(told).toEqual([
      'ToYear:2005 should be greater than FromYear:2010',
      'FromYear:2011 should be less than ToYear:2010',
      'please provide proper FromYear',
    ]);
  });

  it('offer one way after its first use, also when it is emptied, and both after a reset', () => {
    const { years, chooseTo } = setUp();
    chooseTo('2010');
    expect([years.offersRange(), years.offersSeveral(), years.check()]).toEqual([
      true,
      false,
      true,
    ]);
    // `clear` empties the lists but keeps the range as the way taken, and a range without years
    // passes the check; only `reset` opens both ways again.
    years.clear();
    expect([years.offersSeveral(), years.check()]).toEqual([false, true]);
    years.reset();
    expect([years.offersRange(), years.offersSeveral(), years.check()]).toEqual([true, true, true]);
    years.useSeveral();
    years.clear();
    expect([years.offersRange(), years.check()]).toEqual([false, true]);
    expect(told).toEqual([]);
  });
});

describe('recall', () => {
  it('restores courts and years as they were sent, newest search first', () => {
    const { journals, form, years, chooseSeveral } = setUp();
    const recall = inApp(freeTextRecall);
    const sentNow = () => searchParams('bail', journals, form);
    chooseSeveral('2001');
    recall.remember({ ...years.recorded(), ftsWord: 'bail' });
    years.reset();
    form.choose('courts', [court]);
    chooseSeveral('2019', '2021');
    const sent = sentNow();
    // Several years travel as one value with the key written between them, and the court goes out
    // in the server's spelling.
    expect(sent).toMatchObject({
      ac: 'HIGH COURT OF ARANPUR',
      my: '2019&multiyear=2021',
      jour: 'sc&journal=tavrelonline&journal=kfel',
    });
    recall.remember({ ...years.recorded(), ftsWord: 'bail' });
    expect(localStorage.getItem('ftsjournal')).toBeNull();
    years.reset();

    // Each call of `previous` goes one search further back: first 2019 and 2021 with the court,
    // then 2001 without one. The third finds none, tells the user and leaves the form as it was.
    years.restore(recall.previous());
    expect(sentNow()).toEqual(sent);
    years.restore(recall.previous());
    expect([form.chosen('courts'), form.chosen('several')]).toEqual([[], [year('2001')]]);
    expect(told).toEqual([]);
    years.restore(recall.previous());
    expect(told).toEqual(['No more previous history']);
    expect(form.chosen('several')).toEqual([year('2001')]);
  });

  it('shows each search in its own way of taking years', () => {
    const { form, years } = setUp();
    // An empty text and null both count as not chosen, so the from-year alone makes this a range.
    years.restore({ ftsFromYr: year('2001'), ftsToYr: '', ftsmy: null });
    expect([form.value('from'), years.offersSeveral(), years.check()]).toEqual([
      '2001',
      false,
      true,
    ]);
    years.restore({ ftsFromYr: '', ftsToYr: null, ftsmy: [year('1999')] });
    expect([form.value('from'), form.value('several'), years.offersRange()]).toEqual([
      '',
      '1999',
      false,
    ]);
  });

  it('offers both ways again after the recalled search', () => {
    const { years } = setUp();
    // Even a search without years counts as having taken several ones, but that way was recalled
    // and not chosen by the user, so `clear` drops it.
    for (const ftsmy of ['', [year('1999')]]) {
      years.restore({ ftsFromYr: '', ftsToYr: '', ftsmy });
      years.clear();
      expect([years.offersRange(), years.offersSeveral()]).toEqual([true, true]);
    }
  });

  it('takes what cannot be read as not chosen', () => {
    const { form, years } = setUp();
    form.choose('courts', [court]);
    // The court lacks the `getcourname` that would be sent for it, and the year is null; both are
    // left out instead of failing.
    years.restore({ ftscourts: [{ id: 'c1' }], ftsmy: [null] });
    expect([form.chosen('courts'), form.chosen('several')]).toEqual([[], []]);
  });
});
