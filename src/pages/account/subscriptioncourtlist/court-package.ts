/*
 * Describes a court as the server lists it and turns the ticked courts into the pairs of one
 * package request.
 */
import type { Pair } from '../../../providers/main-server';
import { asNumber, asText, recordOf, type Reading } from '../../../providers/reading';

export const subscriptionCourt = recordOf({
  courtId: asText,
  courts: asText,
  description: asText,
  price_inr: asNumber,
  id: asText,
  /** What a search compares, where it is not the name. */
  key: asText,
});
export type SubscriptionCourt = Reading<typeof subscriptionCourt>;

/** What every package begins with. */
const BASE = {
  code: 'SC+DORW',
  price: 900,
  description: 'Supreme Court from 1950 – 2023 continue,',
};

/**
 * Codes, ids and descriptions keep the order of the input, so they stay aligned with each other.
 */
export function packageOf(courts: readonly SubscriptionCourt[]): readonly Pair[] {
  // Each price is cut to whole rupees before the sum: twice 250.50 adds 500, not 501.
  const prices = courts.map(({ price_inr }) => Math.trunc(price_inr));
  return [
    ['packageName', [BASE.code, ...courts.map(({ courtId }) => courtId)].join('+')],
    ['courtId', courts.map(({ id }) => id).join('+')],
    ['totalPrice', prices.reduce((total, price) => total + price, BASE.price)],
    ['description', BASE.description + courts.map(({ description }) => description).join(',')],
  ];
}
