/*
 * Builds a fixed set of accounts that differ in their subscriptions and in whether they may sign
 * in. A short table holds what sets them apart, and sampleAccounts fills in the rest from the
 * position in that table. Each call makes new Account objects, so changes to one set do not reach
 * the next.
 */
import { Account } from './accounts';
import { placesOf } from './pincodes';
import { subscribe, type Plan } from './subscriptions';

export const samplePassword = 'library-2026';
const samplePincode = '411001';

interface Sample {
  readonly name: string;
  readonly first: string;
  readonly last: string;
  /**
   * A negative endsIn makes a plan that is already over. An empty list leaves the account without
   * subscriptions.
   */
  readonly plans: readonly Plan[];
  readonly confirmed?: boolean;
  readonly mobileAllowed?: boolean;
}

const samples: readonly Sample[] = [
  {
    name: 'reader',
    first: 'Asha',
    last: 'Venkat',
    plans: [{ journal: 'ComprehensiveWithKFEL', endsIn: 240 }],
  },
  {
    name: 'criminal',
    first: 'Rohan',
    last: 'Dhillon',
    plans: [{ journal: 'ScWithKfel', endsIn: 150 }],
  },
  { name: 'civil', first: 'Leela', last: 'Thomas', plans: [{ journal: 'CIVIL', endsIn: 90 }] },
  {
    name: 'court',
    first: 'Meher',
    last: 'Contractor',
    plans: [{ journal: 'SC+HC', courtId: '12+14', endsIn: 200 }],
  },
  {
    name: 'ending',
    first: 'Imran',
    last: 'Sheikh',
    plans: [
      { type: 'JOURNALCOMBINED', journal: 'SC', sub: 'HC', endsIn: 2 },
      { journal: 'Comprehensive', endsIn: -200 },
    ],
  },
  {
    name: 'expired',
    first: 'Kavita',
    last: 'Rao',
    plans: [
      { journal: 'Comprehensive', endsIn: -30 },
      { type: 'COURT', journal: 'SC', sub: 'HC', endsIn: -400 },
    ],
  },
  {
    name: 'trial',
    first: 'Nikhil',
    last: 'Bose',
    plans: [
      { journal: 'Comprehensive', description: 'Free Trial', duration: 7, unit: 'Days', endsIn: 5 },
    ],
  },
  { name: 'new', first: 'Tara', last: 'Menon', plans: [], confirmed: false },
  { name: 'staff', first: 'Vikram', last: 'Iyer', plans: [], mobileAllowed: false },
];

export function sampleAccounts(): readonly Account[] {
  return samples.map(
    ({ name, first, last, plans, confirmed = true, mobileAllowed = true }, index) => {
      // Position decides the numbers: index 0 gets id 1001 and mobile 9800000011, index 2 gets
      // 1003 and 9800000013. A sample put in the middle therefore shifts all those after it.
      const account = new Account(String(1001 + index), samplePassword, {
        fname: first,
        lname: last,
        mobile: `98000000${11 + index}`,
        phone: '',
        address: `${12 + index}, Court Road`,
        country: 'IND',
        pincode: samplePincode,
        ...placesOf(samplePincode)[0],
        email: `${name}@example.com`,
        profileimage: 'opi/user/picture',
        subscriptions: plans.map(subscribe),
      });
      // Both flags default to true. Sign-in refuses 'new' for the first with err_usr_005 and
      // 'staff' for the second with err_portal_not_allowed.
      account.confirmed = confirmed;
      account.mobileAllowed = mobileAllowed;
      return account;
    },
  );
}
