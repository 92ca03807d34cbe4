import {
  asNumber,
  asSent,
  asText,
  recordOf,
  wholeRecord,
  type Reading,
} from '../../providers/reading';
import { isSignedIn, type CartLine, type Customer } from '../../providers/shop';
import type { Stack } from '../../providers/stack';

/** A product that is being bought, with the full address of its picture. */
export type OrderLine = CartLine;

export const shopAddress = wholeRecord({
  address_id: asSent,
  firstname: asText,
  lastname: asText,
  address_2: asText,
  city: asText,
});
/** Where an order goes, as the shop keeps it; one entered just now has no id. */
export type ShopAddress = Partial<Reading<typeof shopAddress>>;

export const coupon = recordOf({
  product_id: asText,
  /** "P" takes a share of one piece, "F" a fixed amount. */
  type: asText,
  discount: asNumber,
});
export type Coupon = Reading<typeof coupon>;

/** What the checkout is opened with. */
export type CheckoutParams = {
  readonly total: number | string;
  readonly discount: number;
  readonly code: string | number;
  readonly cart: readonly OrderLine[];
  /** A name of its own, by which the checkout's steps know one purchase from the next. */
  readonly checkout: string;
};

/** The same as the sign-in on the way is given it. */
export type SignInParams = {
  readonly param1?: 'checkout';
  readonly totall?: CheckoutParams['total'];
  readonly discountt?: number;
  readonly codee?: CheckoutParams['code'];
  readonly cart?: readonly OrderLine[];
  readonly checkout?: string;
};

/** What the steps behind the address hand on. */
export type DeliveryParams = {
  readonly all?: ShopAddress;
  /** The id of the address, when it was chosen from the stored ones or entered anew. */
  readonly add?: string | number;
  readonly addd?: string | number;
  readonly coupon?: number;
  readonly code?: CheckoutParams['code'];
  readonly cartt?: readonly OrderLine[];
  readonly checkout?: string;
};

/** Goes on to the checkout; a guest signs in on the way. */
export function goToCheckout(
  stack: Pick<Stack, 'push'>,
  customer: Customer,
  order: Omit<CheckoutParams, 'checkout'>,
): void {
  const params: CheckoutParams = { ...order, checkout: crypto.randomUUID() };
  if (isSignedIn(customer)) {
    void stack.push('CheckoutshopPage', params);
  } else {
    const { total: totall, discount: discountt, code: codee, ...rest } = params;
    const record: SignInParams = { param1: 'checkout', totall, discountt, codee, ...rest };
    void stack.push('LoginShopPage', record);
  }
}

/**
 * The lines of a guest's cart as the customer's cart has them now: an order takes its lines out of the
 * cart by their own ids. What was never in a cart stays as it is.
 */
export function linesWithin(
  cart: readonly CartLine[] = [],
  lines: readonly OrderLine[] = [],
): readonly OrderLine[] {
  return lines.map((line) => {
    const joined = cart.find(({ product_id }) => String(product_id) === String(line.product_id));
    return 'cart_id' in line && joined ? { ...line, cart_id: joined['cart_id'] } : line;
  });
}

/** Not a number where price or quantity is unknown: nothing must be sold for nothing. */
export const amountOf = ({ price, quantity }: OrderLine) =>
  price === '' || quantity === '' ? NaN : Number(price) * Number(quantity);

export function sumOf(lines: readonly OrderLine[]): number {
  return lines.reduce((sum, line) => sum + amountOf(line), 0);
}

/** In whole paise, as it is shown and charged. */
export const totalOf = (lines: readonly OrderLine[], discount: number) =>
  toPaisa(sumOf(lines) - discount);

const toPaisa = (rupees: number) => Math.round(rupees * 100) / 100;

/** What the last coupon that fits a line takes off the order, at most all of it; nothing when none fits. */
export function discountOf(
  lines: readonly OrderLine[],
  coupons: readonly Coupon[],
): number | undefined {
  const discounts = lines.flatMap((line) =>
    coupons
      .filter(
        ({ product_id, type }) => product_id === String(line.product_id) && /^[PF]$/.test(type),
      )
      .map(({ type, discount }) =>
        type === 'P' ? (Number(line.price) * discount) / 100 : discount,
      ),
  );
  const last = discounts.at(-1);
  return last === undefined ? undefined : Math.min(toPaisa(last), sumOf(lines));
}
