/*
 * Holds the fixed plans and the shape of an offer, which packages of courts share. Each price of a
 * plan becomes an option with an id of its own, and a purchase finds the option again by that id.
 */
import type { SubscriptionUnit } from '../subscriptions';

/** One length of a plan, at a price before tax. */
export interface Offer {
  readonly type: string;
  readonly journal: string;
  readonly sub: string;
  /**
   * Set for packages of courts only; plans leave it out.
   */
  readonly courtId?: string;
  readonly duration: number;
  readonly unit: SubscriptionUnit;
  readonly price: number;
}

/**
 * A whole number, so that `withTax` can reckon in paise before it rounds: 5800 × 118 = 684400
 * paise, which is 6844 rupees.
 */
export const taxPercent = 18;

/** In whole paise. */
export const withTax = (price: number) => Math.round(price * (100 + taxPercent)) / 100;

interface Plan {
  readonly type: string;
  readonly journal: string;
  readonly sub: string;
  readonly description: string;
  /** Prices by months. */
  readonly prices: Readonly<Record<number, number>>;
}

/**
 * The position of a plan goes into the ids of its options, so inserting or moving one changes the
 * ids of those behind it.
 */
const plans: readonly Plan[] = [
  {
    type: 'JOURNAL',
    journal: 'Comprehensive',
    sub: '',
    description: 'The Supreme Court and High Court journals from 1950, with Tavrel Online.',
    prices: { 1: 1200, 3: 3200, 6: 5800, 12: 10000 },
  },
  {
    type: 'JOURNAL',
    journal: 'ComprehensiveWithKFEL',
    sub: '',
    description: 'Every journal of the library.',
    prices: { 3: 4800, 6: 8600, 12: 15000 },
  },
  {
    type: 'COURT',
    journal: 'SC',
    sub: 'HC',
    description: 'Supreme Court and High Court reports.',
    prices: { 1: 799, 6: 3999 },
  },
  {
    type: 'JOURNAL',
    journal: 'MobileTavrelOnline',
    sub: '',
    description: 'Tavrel Online, for reading on the phone.',
    prices: { 1: 399, 3: 999, 6: 1799, 12: 3000 },
  },
  {
    // Entered by hand long ago; clients must do with the small letters and the empty length.
    type: 'journal',
    journal: 'CIVIL',
    sub: 'KFEL',
    description: 'Civil cases of every court, with Tavrel Kefeldt.',
    prices: { 0: 0, 3: 2400, 6: 4500 },
  },
];

/**
 * The plan's place times 100 plus the months: six months of the first plan is 106, twelve of the
 * fourth 412. Months must stay below 100 or the ids of neighbouring plans would run into each
 * other.
 */
const priced = plans.map(({ prices, ...plan }, index) => ({
  ...plan,
  available: Object.entries(prices).map(([months, price]) => ({
    id: (index + 1) * 100 + Number(months),
    duration: Number(months),
    unit: 'Months' as const,
    price_inr: price,
    description: '',
  })),
}));

export const planList = () => ({ err_code: 'SUCCESS', subscriptions: priced });

/**
 * The empty length stays in the list that clients see, here as id 500, but is not for sale. Ids
 * are compared as text, so "0106" finds nothing.
 */
export function planOffer(id: string): Offer | undefined {
  return priced
    .flatMap(({ type, journal, sub, available }) =>
      available.map((option) => ({ ...option, type, journal, sub, price: option.price_inr })),
    )
    .find((offer) => offer.duration > 0 && String(offer.id) === id);
}
