/*
 * Fills the desks of a few sample accounts with folders, register entries and past searches. The
 * lists below describe the content; furnish picks matching cases that the account may read and
 * puts them in through the same cabinet and history methods that requests use. Both add at the
 * front, so the last item of a list is shown first. Some searches are deleted at the end, to leave
 * something to restore.
 */
import type { Account } from '../accounts';
import { daysFromToday } from '../calendar';
import { readableBy } from '../library/access';
import { cases, type Case } from '../library/cases';
import { file, type Folder } from './cabinet';
import type { Desk } from './desk';

/**
 * The part of the address before the @; other accounts keep an empty desk.
 */
const furnished = ['reader', 'criminal', 'civil', 'court', 'ending'];

interface Sample extends Partial<Folder> {
  readonly title: string;
  /**
   * Without it, cases of any matter are taken.
   */
  readonly matter?: string;
  /**
   * An upper limit: fewer are filed if the account can read fewer of that matter.
   */
  readonly count: number;
}

/** More folders than a client shows at once, and more cases in one than it asks for. */
const folders: readonly Sample[] = [
  { title: 'Reading list', count: 120 },
  { title: 'Succession: wills and heirs', matter: 'Succession', count: 3 },
  { title: 'Maintenance and custody', matter: 'Matrimonial', count: 5 },
  { title: 'Consumer complaints', matter: 'Consumer', count: 2, dataType: 'offline' },
  { title: 'Setting aside an award', matter: 'Arbitration', count: 6 },
  { title: 'Demurrage', matter: 'Ports', count: 2 },
  { title: 'Reassessment', matter: 'Income tax', count: 4, dataType: 'offline' },
  { title: 'Cheques', matter: 'Dishonour of cheque', count: 7 },
  { title: 'Motor claims: multiplier', matter: 'Motor accident', count: 9 },
  { title: 'To read again', count: 0 },
  { title: 'Bail', matter: 'Bail', count: 8 },
  { title: 'Hearing on Tuesday', matter: 'Rent and eviction', count: 4 },
];

const entries: readonly (Sample & { readonly notes?: readonly string[] })[] = [
  { title: 'Limitation', count: 0 },
  {
    title: 'Compensation for land',
    topic: 'Land acquisition: market value',
    dataType: 'offline',
    description: 'How the value of land is found where few sales are on record.',
    matter: 'Land acquisition',
    count: 3,
  },
  {
    title: 'Grounds for refusing bail',
    description: 'What a court may weigh against release, and what it may not.',
    matter: 'Bail',
    count: 2,
    notes: [
      '<p>The gravity of the charge is <b>not</b> enough by itself.</p><p>Compare the order below.</p>',
    ],
  },
  {
    title: 'Notice to quit',
    description: 'Form and service of the notice; when a defect is waived.',
    matter: 'Rent and eviction',
    count: 4,
    notes: [
      'Arrears for x < 3 months do not end the tenancy; for y > 6 months they do.',
      'Rent taken after the notice waives it only if both sides meant that.',
    ],
  },
];

/**
 * Oldest first, because each one recorded goes to the front of the history whatever its time.
 */
const searches: readonly (readonly [daysAgo: number, query: string])[] = [
  [160, 'feature=default&searchtype=all&q=demurrage'],
  [21, 'feature=fts&searchtype=any&courts=SUPREME COURT&q=saffron lighthouse'],
  [12, 'feature=acts&searchtype=phrase&q=Integrated Penal Code (45 of 1949)'],
  [6, 'feature=acs&searchtype=all&startyear=1990&endyear=2020&q=landlord'],
  [4, 'feature=default&searchtype=all&q= saffron '],
  [2, 'feature=default&searchtype=all&q=rent, notice and tenant&filterstring=arrears'],
  [1, 'feature=fts&searchtype=phrase&journals=sc&q=bona fide need'],
];
/**
 * These are only marked as deleted, so a restore over enough days shows them again: 21 days or
 * fewer don't reach "demurrage", 185 do.
 */
const deleted = ['demurrage', 'saffron lighthouse'];

/** Lays out a desk that has been in use for a while; most accounts begin with an empty one. */
export function furnish({ bookmarks, register, history }: Desk, account: Account): void {
  if (!furnished.some((name) => account.email === `${name}@example.com`)) return;
  // filter makes a new array, so reverse leaves the shared list of cases in its order.
  const readable = cases.filter(readableBy(account)).reverse();
  const chosen = ({ matter, count }: Sample) =>
    readable.filter((found) => !matter || found.matter.name === matter).slice(0, count);

  for (const sample of folders) {
    const { title, dataType = 'online' } = sample;
    const folder = bookmarks.add(title, { dataType });
    // add returns nothing for a title already taken, and that sample is then left out.
    if (folder) file(folder, chosen(sample).map(filed), daysFromToday(-9));
  }
  for (const sample of entries) {
    // Without a topic of its own an entry takes its title, as "Limitation" does.
    const { title, topic = title, description, dataType = 'online', notes = [] } = sample;
    const entry = register.add(title, { topic, description, dataType });
    if (!entry) continue;
    file(entry, chosen(sample).map(filed), daysFromToday(-5));
    // Notes go to the cases in filed order; "Notice to quit" has up to four cases and two notes,
    // so the third and fourth get undefined.
    [...entry.cases.values()].forEach((found, index) => (found.notes = notes[index]));
  }
  for (const [days, query] of searches)
    history.record(new URLSearchParams(query), daysFromToday(-days));
  // Must follow the recording, since delete marks only searches already in the history.
  history.delete(deleted);
}

const filed = ({ id, citation }: Case) => ({ id, citation });
