import type { Pair } from '../../../providers/main-server';

export interface SubscriptionCourt {
  readonly courtId: string;
  readonly courts: string;
  readonly description: string;
  readonly price_inr: string | number;
  readonly id: string | number;
  /** What a search compares, where it is not the name. */
  readonly key?: string;
}

/** What every package begins with. */
const BASE = {
  code: 'SC+DORW',
  price: 900,
  description: 'Supreme Court from 1950 – 2023 continue,',
};

export function packageOf(courts: readonly SubscriptionCourt[]): readonly Pair[] {
  const prices = courts.map(({ price_inr }) => Math.trunc(Number(price_inr)));
  return [
    ['packageName', [BASE.code, ...courts.map(({ courtId }) => courtId)].join('+')],
    ['courtId', courts.map(({ id }) => id).join('+')],
    ['totalPrice', prices.reduce((total, price) => total + price, BASE.price)],
    ['description', BASE.description + courts.map(({ description }) => description).join(',')],
  ];
}
