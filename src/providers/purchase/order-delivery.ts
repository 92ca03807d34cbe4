import { inject, Injectable } from '@angular/core';
import { SILENT, type Failure, type Outcome } from '../main-server';
import { asText, wholeRecord, type Reading } from '../reading';
import { PROCESSING, productFields, segment, Shop, type CartLine, type ShopCall } from '../shop';
import { EARLIER_SECONDS, KeptPurchases, type Delivery, type KeptPurchase } from './kept-purchases';
import { NO_ROOM } from './payment-words';

export interface OrderGoods {
  readonly customer_id: string | null;
  /** The order as the shop server reads it. */
  readonly record: { readonly product_id: readonly CartLine[]; readonly [field: string]: unknown };
}

const orderRow = wholeRecord({
  ...productFields,
  currency_code: (sent) => asText(sent) || 'INR',
  payment_method: asText,
  invoice_prefix: asText,
});
export type OrderRow = Reading<typeof orderRow>;

const PLACED = 'Order Placed Successfully';

/** For how many milliseconds an order whose answer was lost may still be on its way to the shop. */
const LATEST = 120_000;

/**
 * Sends orders to the shop, each once. The shop knows none by name: when the answer is lost, only its
 * list may tell that the order stands, and nothing tells that it does not.
 */
@Injectable({ providedIn: 'root' })
export class OrderDelivery implements Delivery {
  private readonly shop = inject(Shop);
  private readonly kept = inject(KeptPurchases);

  deliver(purchase: KeptPurchase): Promise<KeptPurchase> {
    return purchase.state === 'sent' ? this.lookFor(purchase) : this.send(purchase);
  }

  /** What the customer has ordered. */
  orders(
    customer_id: string | null,
    call: ShopCall = { wait: PROCESSING },
  ): Promise<Outcome<readonly OrderRow[]>> {
    const path = `order/${segment(customer_id)}`;
    return this.shop.list('MyOrder', { ...call, path, read: orderRow });
  }

  private async send(purchase: KeptPurchase): Promise<KeptPurchase> {
    const { record } = goodsOf(purchase);
    const [counts, cart] = await Promise.all([this.counts(purchase), this.cart(purchase)]);
    const isApart = await this.setApart(purchase);
    const sent: KeptPurchase = {
      ...purchase,
      state: 'sent',
      reason: undefined,
      before: isApart ? counts : undefined,
      until: Date.now() + LATEST,
    };
    if (!(await this.kept.put(sent))) {
      return { ...purchase, state: purchase.paymentId ? 'confirmed' : 'nothing', reason: NO_ROOM };
    }
    // The shop takes whole rows out of the cart; one that holds more than is ordered is left to it.
    const product_id = record.product_id.map((line) =>
      rest(line, cart) ? { ...line, cart_id: undefined } : line,
    );
    const order = { ...record, product_id };
    const outcome = await this.shop.post('addorder', order, { notices: SILENT });
    if (!outcome.ok) {
      return this.lookFor(isAnswer(outcome.failure) ? { ...sent, until: Date.now() } : sent);
    }
    if (outcome.reply === PLACED) return this.placed(sent);
    const refused = { ...sent, until: Date.now(), reason: outcome.reply };
    return purchase.paymentId ? refused : { ...refused, state: 'nothing' };
  }

  private async lookFor(purchase: KeptPurchase): Promise<KeptPurchase> {
    const { before } = purchase;
    const now = before && (await this.counts(purchase));
    const isThere = now?.every((count, at) => count > before![at]);
    return isThere ? this.placed(purchase) : purchase;
  }

  private placed(purchase: KeptPurchase): KeptPurchase {
    void this.leaveRest(purchase);
    return { ...purchase, state: 'done' };
  }

  /** Whether the list will tell this order from others. Those sent before cannot be told from it either. */
  private async setApart({ account, attempt }: KeptPurchase): Promise<boolean> {
    const others = (await this.kept.underway(account)).filter(
      (other) => other.state === 'sent' && other.attempt !== attempt,
    );
    for (const other of others) await this.kept.put({ ...other, before: undefined });
    return !others.some(mayArrive);
  }

  /** How often each product of the order stands in the customer's list. */
  private async counts(purchase: KeptPurchase): Promise<readonly number[] | undefined> {
    const { record, customer_id } = goodsOf(purchase);
    const call = { notices: SILENT, seconds: EARLIER_SECONDS };
    const orders = await this.orders(customer_id, call);
    if (!orders.ok) return undefined;
    return record.product_id.map(({ product_id }) => countOf(product_id, orders.reply));
  }

  private async cart(purchase: KeptPurchase): Promise<readonly CartLine[]> {
    const { customer_id, record } = goodsOf(purchase);
    if (!record.product_id.some((line) => 'cart_id' in line)) return [];
    const customer = { islogin: 'yes', customer_id, customer_name: null };
    const cart = await this.shop.cartOf(customer, { notices: SILENT, seconds: EARLIER_SECONDS });
    return cart.ok ? cart.reply : [];
  }

  /** What lay in the cart and was not ordered stays there. */
  private async leaveRest(purchase: KeptPurchase): Promise<void> {
    const { customer_id, record } = goodsOf(purchase);
    const cart = await this.cart(purchase);
    for (const line of record.product_id) {
      const quantity = rest(line, cart);
      if (!quantity) continue;
      const { product_id } = line;
      const change = { customer_id, product_id, quantity, mobile_id: await this.shop.deviceId() };
      await this.shop.post('updatecart', change, { notices: SILENT });
    }
    void this.shop.loadCart();
  }
}

const goodsOf = ({ goods }: KeptPurchase) => goods as OrderGoods;

/** How many pieces of an ordered line's product are in its row of the cart beyond those ordered. */
function rest(line: CartLine, cart: readonly CartLine[]): number {
  const row = 'cart_id' in line && cart.find((one) => one['cart_id'] === line['cart_id']);
  return row ? Math.max(0, Number(row.quantity) - Number(line.quantity)) : 0;
}

/** How often a product stands in a customer's list. */
export const countOf = (wanted: string | number, rows: readonly OrderRow[]) =>
  rows.filter(({ product_id }) => String(product_id) === String(wanted)).length;

/** Whether one of the rows of that product may be what came of an order that was sent. */
export function mayBeAmong(
  rows: readonly OrderRow[],
  purchase: KeptPurchase,
  product_id: string | number,
): boolean {
  const { record } = goodsOf(purchase);
  const at = record.product_id.findIndex((line) => String(line.product_id) === String(product_id));
  return at >= 0 && countOf(product_id, rows) > (purchase.before?.[at] ?? 0);
}

/** Whether an order that was sent may still be on its way; a clock that was set back must not keep it so. */
export function mayArrive({ until = 0 }: KeptPurchase): boolean {
  const left = until - Date.now();
  return left > 0 && left <= LATEST;
}

/** Whether the shop has ended the request; a gateway before it may have given up waiting. */
const isAnswer = ({ kind, status }: Failure) =>
  kind !== 'offline' && kind !== 'timeout' && status !== 504;
