import { TestBed } from '@angular/core/testing';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { MainServer, type Call, type Pair } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { Session } from '../../providers/session';
import { CourtYears, type CourtItem } from './court-years';
import { freeTextSearchParams } from './freetext/free-text-search-params';
import { freeTextRecall } from './free-text-recall';
import { JournalChoice } from './journal-choice';

const year = (name: number) => ({ id: String(name), name });
const court: CourtItem = {
  id: 'c1',
  itemName: 'High Court Of Aranpur',
  getcourname: 'HIGH COURT OF ARANPUR',
};

let asked: (readonly Pair[])[];
let told: string[];
let answer: (query: readonly Pair[]) => Promise<object>;

function inApp<T>(make: () => T): T {
  return TestBed.runInInjectionContext(make);
}

function setUp(): { journals: JournalChoice; years: CourtYears } {
  return inApp(() => {
    const journals = new JournalChoice();
    return { journals, years: new CourtYears(journals) };
  });
}

const valuesOf = (query: readonly Pair[], key: string) =>
  query.filter(([name]) => name === key).map(([, value]) => value);

beforeEach(() => {
  localStorage.clear();
  const rows = ['sc', 'TavrelOnline', 'kfel', 'wub'].map((id) => {
    const checked = id !== 'wub';
    return { id, court: id, checked, disabled: !checked };
  });
  localStorage.setItem('journal_search', `2030-01-01|Subscription|${JSON.stringify(rows)}`);
  localStorage.setItem('journal_url', 'sc&journal=tavrelonline&journal=kfel');
  localStorage.setItem('journal_name', 'A&subscription=B');
  asked = [];
  told = [];
  answer = () =>
    Promise.resolve({
      ci_court: { c1: 'HIGH COURT OF ARANPUR' },
      cd_year: { b: 2019, 1: 2021, 0: 2022 },
    });
  vi.spyOn(window, 'alert').mockImplementation((text: string) => void told.push(text));
  const get = async (_path: string, { query = [] }: Call) => {
    asked.push(query);
    return { ok: true, reply: await answer(query) };
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: MainServer, useValue: { get } },
      { provide: Session, useValue: { token: 'token' } },
      { provide: Notices, useValue: {} },
    ],
  });
});

describe('journals', () => {
  it('searches the ticked ones, and goes on with the last when none is left', () => {
    const { journals } = setUp();
    journals.tick('kfel', false);
    expect(journals.codes()).toEqual(['sc', 'tavrelonline']);
    journals.tick('sc', false);
    expect(journals.tick('TavrelOnline', false)).toBe(false);
    expect(told).toEqual(['Select at least one journal']);
    expect(journals.codes()).toEqual(['tavrelonline']);
  });

  it('leaves what is not subscribed alone when all are selected or deselected', () => {
    const { journals } = setUp();
    journals.deselectAll();
    expect([journals.codes(), journals.lastCodes().length]).toEqual([[], 3]);
    journals.selectAll();
    expect(journals.codes()).toEqual(['sc', 'TavrelOnline', 'kfel']);
    expect(journals.rows().map(({ checked }) => checked)).toEqual([true, true, true, false]);
  });
});

describe('look-ups', () => {
  it('ask within the journals, packages and court ids of the subscriptions', async () => {
    localStorage.setItem('courtlist', '7&courtIdList=9');
    const { journals, years } = setUp();
    journals.deselectAll();
    years.searchCourts();
    await vi.waitFor(() => expect(years.yearList.reply()).toHaveLength(3));
    const [courts, ofYears] = asked;
    expect(courts.map(([key]) => key).join(' ')).toBe(
      'field journal limit offset proximity searchin searchfield searchtype sortby sortorder ' +
        'withfield subscription subscription courtIdList courtIdList token',
    );
    expect(valuesOf(courts, 'journal')).toEqual(['']);
    expect(valuesOf(ofYears, 'courtIdList')).toEqual([]);
    expect(years.courtList.reply()).toEqual([court]);
    expect(years.yearList.reply()?.map(({ name }) => name)).toEqual([2022, 2021, 2019]);
  });

  it('narrow the years by the chosen courts, spelled as the server does', () => {
    const { years } = setUp();
    years.chooseCourts([court]);
    expect(asked.map((query) => valuesOf(query, 'courts'))).toEqual([['HIGH COURT OF ARANPUR']]);
  });

  it('ask for no courts where the one journal has none', () => {
    const { journals, years } = setUp();
    years.chooseCourts([court]);
    journals.tick('sc', false);
    journals.tick('TavrelOnline', false);
    years.loadCourts();
    expect(asked).toHaveLength(1);
    expect(years.courts()).toEqual([]);
  });

  it('let a late answer change nothing', async () => {
    const answers: ((reply: object) => void)[] = [];
    answer = () => new Promise((resolve) => answers.push(resolve));
    const { years } = setUp();
    years.loadYears();
    years.loadYears();
    answers[1]({ cd_year: { 0: 2020 } });
    await vi.waitFor(() => expect(years.yearList.reply()).toHaveLength(1));
    answers[0]({ cd_year: { 0: 1999 } });
    await new Promise((resolve) => setTimeout(resolve));
    expect(years.yearList.reply()?.[0].name).toBe(2020);
  });
});

describe('years', () => {
  it('refuse a reversed range wherever it shows, and then want a from-year', () => {
    const { years } = setUp();
    years.chooseFrom([year(2010)]);
    years.chooseTo([year(2005)]);
    expect(years.to()).toEqual([]);
    years.chooseTo([year(2010)]);
    years.chooseFrom([year(2011)]);
    expect([years.check(), years.check()]).toEqual([false, false]);
    expect(told).toEqual([
      'ToYear:2005 should be greater than FromYear:2010',
      'FromYear:2011 should be less than ToYear:2010',
      'please provide proper FromYear',
    ]);
  });

  it('offer one way after its first use, ask for it again after a search, and both after a reset', () => {
    const { years } = setUp();
    years.chooseTo([year(2010)]);
    expect([years.offersRange(), years.offersSeveral(), years.check()]).toEqual([
      true,
      false,
      true,
    ]);
    years.clear();
    expect(years.check()).toBe(false);
    years.reset();
    expect([years.offersRange(), years.offersSeveral(), years.check()]).toEqual([true, true, true]);
    years.searchSeveral();
    expect([years.offersRange(), years.check()]).toEqual([false, true]);
    years.clear();
    expect(years.check()).toBe(false);
    expect(told).toEqual(['please provide proper FromYear', 'please provide proper multiyear']);
  });
});

describe('recall', () => {
  it('restores courts and years as they were sent, newest search first', () => {
    const { journals, years } = setUp();
    const recall = inApp(freeTextRecall);
    years.chooseSeveral([year(2001)]);
    recall.remember(years.recorded());
    years.reset();
    years.chooseCourts([court]);
    years.chooseSeveral([year(2019), year(2021)]);
    const sent = freeTextSearchParams('bail', journals, years, undefined);
    expect(sent).toMatchObject({
      courtype: '&courts=',
      ac: 'HIGH COURT OF ARANPUR',
      multiyear: '&multiyear=',
      my: '2019&multiyear=2021',
      fromtype: '',
      jour: 'sc&journal=tavrelonline&journal=kfel',
    });
    recall.remember(years.recorded());
    expect(localStorage.getItem('ftsjournal')).toBeNull();
    years.reset();

    years.restore(recall.previous());
    expect(freeTextSearchParams('bail', journals, years, undefined)).toEqual(sent);
    years.restore(recall.previous());
    expect([years.courts(), years.several()]).toEqual([[], [year(2001)]]);
    expect(told).toEqual([]);
    years.restore(recall.previous());
    expect(told).toEqual(['No more previous history']);
    expect(years.several()).toEqual([year(2001)]);
  });

  it('shows each search in its own way of taking years', () => {
    const { years } = setUp();
    years.restore({ ftsFromYr: year(2001), ftsToYr: '', ftsmy: null });
    expect([years.from(), years.offersSeveral(), years.check()]).toEqual([
      [year(2001)],
      false,
      true,
    ]);
    years.restore({ ftsFromYr: '', ftsToYr: null, ftsmy: [year(1999)] });
    expect([years.from(), years.several(), years.offersRange()]).toEqual([[], [year(1999)], false]);
  });

  it('leaves the search after the recalled one free of years', () => {
    const { years } = setUp();
    for (const ftsmy of ['', [year(1999)]]) {
      years.restore({ ftsFromYr: '', ftsToYr: '', ftsmy });
      years.clear();
      expect([years.offersRange(), years.offersSeveral(), years.check()]).toEqual([
        true,
        true,
        true,
      ]);
    }
    years.chooseSeveral([year(1999)]);
    years.clear();
    expect(years.check()).toBe(false);
  });

  it('takes what cannot be read as not chosen', () => {
    const { years } = setUp();
    years.chooseCourts([court]);
    years.restore({ ftscourts: [{ id: 'c1' }], ftsmy: [null] });
    expect([years.courts(), years.several()]).toEqual([[], []]);
  });
});
