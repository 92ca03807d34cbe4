/*
 * Checks which journals, packages, courts and end date follow from subscription records, and what
 * is kept of them in local storage. Records pass through `userProfile` first, so the cases start
 * from raw values as sent, such as numbers or null. The time is fixed, so that end dates lie
 * before or after it by design.
 */
import { TestBed } from '@angular/core/testing';
import {
  computeJournalEntitlement,
  Entitlement,
  userProfile,
  type SubscriptionRecord,
} from './entitlement';

const now = new Date('2026-05-04T10:00:00Z');
const read = (sent: object) => userProfile({ subscriptions: sent }).subscriptions[0];
/**
 * By default the record ends later on the day of `now`, so it is still valid; `more` replaces
 * single fields.
 */
const journal = (name: string, more: object = {}): SubscriptionRecord =>
  read({ type: 'JOURNAL', journal: name, end: '2026-05-04T23:00:00Z', expired: false, ...more });
/**
 * The ids of boxes that are ticked and can be changed.
 */
const ticked = (records: SubscriptionRecord[]) =>
  computeJournalEntitlement(records, now)
    .checklist.filter(({ checked, disabled }) => checked && !disabled)
    .map(({ id }) => id);

describe('the journal entitlement', () => {
  // Each case gives a record, its journals and its package name. Journals are written with blanks
  // between them, or as an array where an id itself holds a blank. Ends in numbers are read day
  // first: "04/05/2026" is 4 May, which still grants on that day, and "12-03-2026" is 12 March and
  // past, not 3 December. An end that is no date does not refuse, but `expired` as null does.
  it.each([
    [journal('Comprehensive'), 'sc pennex hc dorw tavrelonline', 'Comprehensive'],
    [journal('comprehensive'), 'comprehensive', 'comprehensive'],
    [journal('SC+Belmara', { courtId: '12+14' }), 'sc dorw hc tavrelonline', 'SC+Belmara'],
    [journal('SC+Belmara', { courtId: 12 }), 'sc dorw hc tavrelonline', 'SC+Belmara'],
    [journal('WUB'), 'wub', 'WUB'],
    [journal('Labour Cases', { expired: 'false' }), ['labour cases'], 'Labour Cases'],
    [read({ type: null, journal: 7, expired: false }), '', undefined],
    [journal('SC', { type: 'COURT', sub: 'HC' }), 'sc hc', undefined],
    [
      journal('SC', { type: 'JOURNALCOMBINED', sub: 'HC' }),
      'sc hc tavrelonline dorw sc,hc,tavrelonline,dorw',
      'SC,HC,TavrelOnline,dorw',
    ],
    [journal('Comprehensive', { type: 'BOOK' }), '', undefined],
    [journal('Comprehensive', { expired: true }), '', undefined],
    [journal('Comprehensive', { expired: null }), '', undefined],
    [journal('Comprehensive', { end: '2026-05-03T23:00:00Z' }), '', undefined],
    [journal('SC', { end: '2026-05-31 23:59:59' }), 'sc', 'SC'],
    [journal('SC', { end: '04/05/2026' }), 'sc', 'SC'],
    [journal('SC', { end: '30-04-2026' }), '', undefined],
    [journal('SC', { end: '12-03-2026' }), '', undefined],
    [journal('SC', { end: 'for life' }), 'sc', 'SC'],
  ])('grants by record: %o', (record, journals, name) => {
    const entitlement = computeJournalEntitlement([record], now);
    expect(entitlement.journals).toEqual(
      typeof journals === 'string' ? journals.split(' ').filter(Boolean) : journals,
    );
    expect(entitlement.packages).toEqual(name ? [name] : []);
  });

  it('merges records, ticks each entitled journal once and ends with the last', () => {
    // The second record ends in 2026, so the end has to come from the first. Both bring the same
    // journal in different spelling: `journals` lists the two, while the checklist ticks one.
    const records = [
      journal('Comprehensive', { end: '2027-01-01T00:00:00Z' }),
      journal('MobileTavrelOnline'),
    ];
    const { journals, end } = computeJournalEntitlement(records, now);
    expect(journals).toEqual(['sc', 'pennex', 'hc', 'dorw', 'tavrelonline', 'TavrelOnline']);
    expect(ticked(records)).toEqual(['sc', 'pennex', 'hc', 'dorw', 'TavrelOnline']);
    expect(end).toEqual(new Date('2027-01-01T00:00:00Z'));
  });

  it('is read back from the session as it was kept', () => {
    const entitlement = TestBed.inject(Entitlement);
    const subscriptions = [
      journal('SC+Belmara', { courtId: '12+14' }),
      journal('SC+Norvale', { courtId: '12', description: 'Free Trial' }),
    ];
    const user = userProfile({ fname: 'Ann', lname: null, subscriptions });
    expect(entitlement.keepProfile(user, now)).toBe(true);
    // Court 12 comes from both records and is kept twice.
    expect(entitlement.courtIds).toEqual(['12', '14', '12']);
    expect(entitlement.packages).toEqual(['SC+Belmara', 'SC+Norvale']);
    expect(entitlement.end).toEqual(new Date(subscriptions[0].end));
    // The ids are joined so that the text can follow a first "courtIdList=" in a query.
    expect(localStorage.getItem('courtlist')).toBe('12&courtIdList=14&courtIdList=12');
    expect(localStorage.getItem('userDescription')).toBe('Free Trial');
    // Emptied first, so the null below shows that a profile without subscriptions writes no court
    // list.
    localStorage.clear();
    expect(entitlement.keepProfile({ ...user, subscriptions: [] }, now)).toBe(false);
    expect(localStorage.getItem('courtlist')).toBeNull();
  });
});
