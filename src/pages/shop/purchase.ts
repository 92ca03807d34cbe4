import { isSignedIn, type Customer, type Product } from '../../providers/shop';
import type { Stack } from '../../providers/stack';

/** A product that is being bought, with the full address of its picture. */
export interface OrderLine extends Product {
  readonly quantity: string | number;
}

/** Where an order goes, as the shop keeps it. */
export interface ShopAddress {
  readonly address_id?: string | number;
  readonly firstname?: string;
  readonly lastname?: string;
  readonly company?: string;
  readonly address_1?: string;
  readonly address_2?: string;
  readonly city?: string;
  readonly postcode?: string;
  readonly country_id?: string;
  readonly country?: string;
  readonly zone_id?: string;
  readonly zone_name?: string;
}

export interface Coupon {
  readonly product_id: string;
  /** "P" takes a share of one piece, "F" a fixed amount. */
  readonly type: string;
  readonly discount: string;
}

/** What the checkout is opened with. */
type CheckoutParams = {
  readonly total: number | string;
  readonly proid: string | readonly string[];
  readonly discount: number;
  readonly code: string | number;
  readonly cart: readonly OrderLine[];
};

/** Goes on to the checkout; a guest signs in on the way. */
export function goToCheckout(
  stack: Pick<Stack, 'push'>,
  customer: Customer,
  params: CheckoutParams,
): void {
  if (isSignedIn(customer)) {
    void stack.push('CheckoutshopPage', params);
  } else {
    const { total: totall, proid: proidd, discount: discountt, code: codee, cart } = params;
    const record = { param1: 'checkout', totall, proidd, discountt, codee, cart };
    void stack.push('LoginShopPage', record);
  }
}

export const amountOf = ({ price, quantity }: OrderLine) => Number(price) * Number(quantity);

export function sumOf(lines: readonly OrderLine[]): number {
  return lines.reduce((sum, line) => sum + amountOf(line), 0);
}

/** What the last coupon that fits a line takes off the order, at most all of it; nothing when none fits. */
export function discountOf(
  lines: readonly OrderLine[],
  coupons: readonly Coupon[],
): number | undefined {
  const discounts = lines.flatMap((line) =>
    coupons
      .filter(({ product_id, type }) => product_id === line.product_id && /^[PF]$/.test(type))
      .map(({ type, discount }) =>
        type === 'P' ? (Number(line.price) * Number(discount)) / 100 : Number(discount),
      ),
  );
  const last = discounts.at(-1);
  return last === undefined ? undefined : Math.min(last, sumOf(lines));
}
