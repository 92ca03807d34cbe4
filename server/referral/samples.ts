import { daysFromToday } from '../calendar';
import { firstNames, surnames } from '../library/stock/people';
import { planOffer } from '../purchase/plans';
import type { Referral } from './referral';

type Standing = 'referred' | 'registered' | 'paid';

/** Four plans, by the ids of their offers. */
const bought = ['112', '212', '306', '412'];

/** More than two blocks of bonuses, and a first block of referrals in which nobody has paid. */
const standings: readonly Standing[] = [
  ...Array.from({ length: 12 }, (_, index) => (index % 3 ? 'referred' : 'registered')),
  ...Array.from({ length: 52 }, (_, index) => (index % 8 ? 'paid' : 'registered')),
] satisfies Standing[];

export function sampleReferrals(): readonly Referral[] {
  return [
    ...standings.map((standing, index) =>
      sample('reader@example.com', {
        standing,
        number: index,
        age: index < 44 ? 3 + index : index * 8,
      }),
    ),
    ...Array.from({ length: 9 }, (_, index) =>
      sample('criminal@example.com', {
        standing: 'paid',
        number: 100 + index,
        age: 150 + index * 30,
      }),
    ),
  ];
}

function sample(
  by: string,
  {
    standing,
    number,
    age,
  }: { readonly standing: Standing; readonly number: number; readonly age: number },
): Referral {
  const fname = firstNames[(number * 7) % firstNames.length];
  const lname = surnames[(number * 11) % surnames.length];
  const person = {
    fname,
    lname,
    email: `${fname}.${lname}@example.org`.toLowerCase(),
    mobile: String(9700000100 + number),
  };
  const referral = { id: String(5000 + number), by, person, referred: daysFromToday(-age) };
  if (standing === 'referred') return referral;
  const registered = daysFromToday(2 - age);
  if (standing === 'registered') return { ...referral, registered };

  const offer = planOffer(bought[number % bought.length]);
  if (!offer) throw new Error('The sample plans have gone.');
  const ends = daysFromToday(4 - age + offer.duration * 30).toISOString();
  return {
    ...referral,
    registered,
    purchase: { journal: offer.journal, price: offer.price, ends, date: daysFromToday(4 - age) },
  };
}
