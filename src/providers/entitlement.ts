import { inject, Injectable } from '@angular/core';
import { isoDate } from './day';
import { LocalStore } from './local-store';
import { asJson, asText, listOf, recordOf, wholeRecord, type Reading } from './reading';

const subscription = recordOf({
  type: asText,
  journal: asText,
  sub: asText,
  start: asText,
  end: asText,
  duration: asText,
  unit: asText,
  /** One that does not say that it runs grants nothing. */
  expired: (sent) => asText(sent) !== 'false',
  courtId: asText,
  description: asText,
});
export type SubscriptionRecord = Reading<typeof subscription>;

/** The description of a subscription that nobody has paid for. */
export const FREE_TRIAL = 'Free Trial';

export const userProfile = wholeRecord({
  fname: asText,
  lname: asText,
  mobile: asText,
  address: asText,
  city: asText,
  pincode: asText,
  state: asText,
  email: asText,
  profileimage: asText,
  subscriptions: listOf(subscription),
});
export type UserProfile = Reading<typeof userProfile>;

/** A journal that the search forms offer as a check box. */
export interface JournalChecklistRow {
  readonly id: string;
  readonly court: string;
  readonly checked: boolean;
  readonly disabled: boolean;
}

export interface JournalEntitlement {
  readonly journals: readonly string[];
  readonly packages: readonly string[];
  readonly courtIds: readonly string[];
  readonly checklist: readonly JournalChecklistRow[];
  readonly end?: Date;
}

export const JOURNALS: readonly (readonly [id: string, title: string])[] = [
  ['sc', 'Supreme Court'],
  ['pennex', 'Pennex'],
  ['hc', 'High Courts'],
  ['dorw', 'Dorwick'],
  ['kfel', 'Kefeldt'],
  ['wub', 'Wubrand'],
  ['TavrelOnline', 'Tavrel Online'],
  ['zorlx', 'ZORLX'],
  ['yv', 'YV'],
  ['nevra', 'NEVRA'],
  ['hmt', 'HMT'],
];

const PACKAGES: Readonly<Record<string, readonly string[]>> = {
  Comprehensive: 'sc pennex hc dorw tavrelonline'.split(' '),
  MobileTavrelOnline: 'TavrelOnline'.split(' '),
  ScWithKfel: 'sc dorw kfel'.split(' '),
  ComprehensiveWithKFEL: 'sc hc pennex dorw tavrelonline kfel hmt nevra yv zorlx'.split(' '),
  KFEL: 'sc pennex hc kfel dorw zorlx yv nevra hmt tavrelonline'.split(' '),
  CIVIL: 'sc pennex hc kfel dorw tavrelonline'.split(' '),
};
const SC_PLUS = 'sc dorw hc tavrelonline'.split(' ');

/** One whose end cannot be read runs as long as the server says so. */
export function runs(subscription: SubscriptionRecord, now = new Date()): boolean {
  return !subscription.expired && (endOf(subscription) ?? now) >= now;
}

/** A day without a time of day counts to its end. */
function endOf({ end }: SubscriptionRecord): Date | undefined {
  const date = isoDate(end);
  const isWholeDay = /^\d{4}-\d\d-\d\d$/.test(date);
  return [isWholeDay ? `${date}T23:59:59` : date, end]
    .map((text) => new Date(text))
    .find((moment) => !isNaN(moment.getTime()));
}

/** What the subscriptions that are active at `now` let the user search. */
export function computeJournalEntitlement(
  subscriptions: readonly SubscriptionRecord[],
  now: Date,
): JournalEntitlement {
  const active = subscriptions.filter((subscription) => runs(subscription, now));
  const journals = new Set<string>();
  const packages = new Set<string>();
  const courtIds: string[] = [];
  for (const record of active) {
    const { codes, name } = grantOf(record);
    codes.forEach((code) => journals.add(code));
    if (name) packages.add(name);
    if (record.type === 'JOURNAL' && record.journal.startsWith('SC+')) {
      courtIds.push(...record.courtId.split('+').filter(Boolean));
    }
  }
  const ticked = new Set([...journals].map((code) => code.toLowerCase()));
  return {
    journals: [...journals],
    packages: [...packages],
    courtIds,
    checklist: JOURNALS.map(([id, court]) => {
      const checked = ticked.has(id.toLowerCase());
      return { id, court, checked, disabled: !checked };
    }),
    end: max_date(active.map(endOf).filter((end) => end !== undefined)),
  };
}

function grantOf({ type, journal, sub }: SubscriptionRecord): {
  codes: readonly string[];
  name?: string;
} {
  if (type === 'COURT') return { codes: [journal, sub].filter(Boolean).map(lowerCase) };
  if (type === 'JOURNALCOMBINED') {
    const members = new Set([journal, sub].filter(Boolean));
    if (journal === 'SC' || sub === 'HC') members.add('TavrelOnline');
    if (journal === 'SC') members.add('dorw');
    const name = [...members].join(',');
    return { codes: [...members, name].map(lowerCase), name };
  }
  if (type !== 'JOURNAL') return { codes: [] };
  const codes = PACKAGES[journal] ?? (journal.startsWith('SC+') ? SC_PLUS : [lowerCase(journal)]);
  return { codes: codes.filter(Boolean), name: journal };
}

const lowerCase = (text: string): string => text.toLowerCase();

/** The latest date; of equal ones the first. */
function max_date(dates: readonly Date[]): Date | undefined {
  return dates.reduce<Date | undefined>(
    (latest, date) => (latest && latest >= date ? latest : date),
    undefined,
  );
}

/**
 * The entitlement as it is kept for the session. Values are stored raw, joined by the key that the
 * server gives them; they are encoded when a query is built.
 */
@Injectable({ providedIn: 'root' })
export class Entitlement {
  private readonly store = inject(LocalStore);

  /** Keeps a profile and what it grants; answers whether that is anything at all. */
  keepProfile(user: UserProfile, now: Date): boolean {
    this.keepReader(user);
    const { subscriptions } = user;
    const { journals, packages, courtIds, checklist, end } = computeJournalEntitlement(
      subscriptions,
      now,
    );
    this.store.set('journal_url', journals.join('&journal='));
    this.store.set('journal_search', [end, 'Subscription', JSON.stringify(checklist)].join('|'));
    this.store.set('journal_name', packages.join('&subscription='));
    this.store.set('savedData', JSON.stringify(packages));
    if (courtIds.length) this.store.set('courtlist', courtIds.join('&courtIdList='));
    else this.store.remove('courtlist');
    this.store.set('userDescription', subscriptions.at(-1)?.description ?? '');
    return journals.length > 0;
  }

  /** Keeps what is new of the reader's name and address. */
  keepReader(changes: Partial<UserProfile>): void {
    const user = { ...this.user, ...changes };
    this.store.set('user_details', JSON.stringify(user));
    this.store.set('na', `${user.fname} ${user.lname}`);
    this.store.set('add', `${user.address} ${user.city}-${user.pincode}`);
  }

  /** Who is signed in; empty when nobody is. */
  get email(): string {
    return this.user.email;
  }

  get journals(): readonly string[] {
    return this.parts('journal_url', '&journal=');
  }

  get packages(): readonly string[] {
    return this.parts('journal_name', '&subscription=');
  }

  get courtIds(): readonly string[] {
    return this.parts('courtlist', '&courtIdList=');
  }

  /** Whether the CIVIL package is the only one; searches then name it. */
  get isCivil(): boolean {
    return this.store.get('savedData') === '["CIVIL"]';
  }

  get checklist(): readonly JournalChecklistRow[] {
    const [, , rows] = this.store.get('journal_search')?.split('|') ?? [];
    return (asJson(rows) as JournalChecklistRow[] | undefined) ?? [];
  }

  /** When the last subscription ends. */
  get end(): Date | undefined {
    const end = new Date(this.store.get('journal_search')?.split('|')[0] ?? '');
    return isNaN(end.getTime()) ? undefined : end;
  }

  private get user(): UserProfile {
    return userProfile(asJson(this.store.get('user_details')));
  }

  private parts(key: string, separator: string): readonly string[] {
    return this.store.get(key)?.split(separator).filter(Boolean) ?? [];
  }
}
