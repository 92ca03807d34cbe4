import { inject, Injectable } from '@angular/core';
import { SILENT, type Failure } from '../main-server';
import { namedRows, OrderedCart } from '../ordered-cart';
import { countOf, Orders, type OrderRow } from '../orders';
import { Shop, type CartLine } from '../shop';
import {
  EARLIER_SECONDS,
  KeptPurchases,
  LATEST,
  mayArrive,
  type Delivery,
  type KeptPurchase,
} from './kept-purchases';
import { NO_ROOM } from './payment-words';

export interface OrderGoods {
  readonly customer_id: string | null;
  /** The order as the shop server reads it. */
  readonly record: {
    readonly product_id: readonly CartLine[];
    readonly payment_method: string;
    readonly [field: string]: unknown;
  };
}

const PLACED = 'Order Placed Successfully';

/**
 * Sends orders to the shop, each once. The shop knows none by name: when the answer is lost, only its
 * list may tell that the order stands, and nothing tells that it does not.
 */
@Injectable({ providedIn: 'root' })
export class OrderDelivery implements Delivery {
  private readonly shop = inject(Shop);
  private readonly kept = inject(KeptPurchases);
  private readonly cart = inject(OrderedCart);
  private readonly orders = inject(Orders);

  deliver(purchase: KeptPurchase): Promise<KeptPurchase> {
    return purchase.state === 'confirmed' ? this.send(purchase) : this.lookFor(purchase);
  }

  /** The order stands. */
  placed(purchase: KeptPurchase): KeptPurchase {
    const { customer_id, record } = goodsOf(purchase);
    void this.cart.take(customer_id, record.product_id, purchase.inCart);
    return { ...purchase, state: 'done' };
  }

  private async send(purchase: KeptPurchase): Promise<KeptPurchase> {
    const { customer_id, record } = goodsOf(purchase);
    const [counts, inCart] = await Promise.all([
      this.counts(purchase),
      this.cart.look(customer_id, record.product_id),
    ]);
    const isApart = await this.setApart(purchase);
    const sent: KeptPurchase = {
      ...purchase,
      state: 'sent',
      reason: undefined,
      before: isApart ? counts : undefined,
      until: Date.now() + LATEST,
      inCart,
    };
    if (!(await this.kept.put(sent))) {
      return { ...purchase, state: purchase.paymentId ? 'confirmed' : 'nothing', reason: NO_ROOM };
    }
    const order = { ...record, product_id: namedRows(record.product_id, inCart) };
    const outcome = await this.shop.post('addorder', order, { notices: SILENT });
    if (!outcome.ok) {
      return this.lookFor(isAnswer(outcome.failure) ? { ...sent, until: Date.now() } : sent);
    }
    if (outcome.reply === PLACED) return this.placed(sent);
    const refused = { ...sent, until: Date.now(), reason: outcome.reply };
    if (!purchase.paymentId) return { ...refused, state: 'nothing' };
    // Where money was taken, its words alone are not enough.
    return this.lookFor({ ...refused, state: 'refused' });
  }

  private async lookFor(purchase: KeptPurchase): Promise<KeptPurchase> {
    const { before } = purchase;
    const now = before && (await this.counts(purchase));
    const isThere = now?.every((count, at) => count > before![at]);
    return isThere ? this.placed(purchase) : purchase;
  }

  /** Whether the list will tell this order from others. Those sent before cannot be told from it either. */
  private async setApart({ account, attempt }: KeptPurchase): Promise<boolean> {
    const others = (await this.kept.underway(account)).filter(
      ({ state, attempt: other }) => (state === 'sent' || state === 'refused') && other !== attempt,
    );
    for (const other of others) await this.kept.put({ ...other, before: undefined });
    return !others.some(mayArrive);
  }

  /** How often each product of the order stands in the customer's list. */
  private async counts(purchase: KeptPurchase): Promise<readonly number[] | undefined> {
    const { record, customer_id } = goodsOf(purchase);
    const call = { notices: SILENT, seconds: EARLIER_SECONDS };
    const orders = await this.orders.of(customer_id, call);
    if (!orders.ok) return undefined;
    const rows = likely(orders.reply, purchase);
    return record.product_id.map(({ product_id }) => countOf(product_id, rows));
  }
}

/** Of a customer's list, the rows that may be what came of an order: those paid in the same way. */
const likely = (rows: readonly OrderRow[], purchase: KeptPurchase) =>
  rows.filter(({ payment_method }) => payment_method === goodsOf(purchase).record.payment_method);

const goodsOf = ({ goods }: KeptPurchase) => goods as OrderGoods;

/** Whether one of the rows of that product may be what came of an order that was sent. */
export function mayBeAmong(
  rows: readonly OrderRow[],
  purchase: KeptPurchase,
  product_id: string | number,
): boolean {
  const { record } = goodsOf(purchase);
  const at = record.product_id.findIndex((line) => String(line.product_id) === String(product_id));
  const count = countOf(product_id, likely(rows, purchase));
  return at >= 0 && count > (purchase.before?.[at] ?? 0);
}

/** Whether the shop has ended the request; a gateway before it may only have given up waiting. */
const isAnswer = ({ kind, status = 0 }: Failure) =>
  kind !== 'offline' && kind !== 'timeout' && status !== 408 && status <= 500;
