import { inject, Injectable } from '@angular/core';
import { AsyncStore } from '../async-store';
import { SILENT, type Failure, type Outcome } from '../main-server';
import { asText, wholeRecord, type Reading } from '../reading';
import { PROCESSING, productFields, segment, Shop, type ShopCall } from '../shop';
import {
  EARLIER_SECONDS,
  KeptPurchases,
  shopAccount,
  type Delivered,
  type Delivery,
  type KeptPurchase,
} from './kept-purchases';

export interface OrderGoods {
  readonly customer_id: string | null;
  readonly products: readonly (string | number)[];
  /** The order as the shop server reads it. */
  readonly record: object;
}

const orderRow = wholeRecord({
  ...productFields,
  currency_code: (sent) => asText(sent) || 'INR',
  payment_method: asText,
  invoice_prefix: asText,
});
export type OrderRow = Reading<typeof orderRow>;

const PLACED = 'Order Placed Successfully';

/** For how many milliseconds an order whose answer was lost may still be on its way to the list. */
const LATEST = 120_000;

/** What is known of the order that was written last: the shop knows none by name. */
interface Trace {
  readonly attempt: string;
  /** The orders that stood before it; nothing when they could not be read. */
  readonly before?: readonly string[];
  /** Until when it may arrive, though nobody hears of it. */
  readonly until: number;
}

/**
 * Writes orders to the shop, each once. When the answer to an earlier try was lost, only rows that were
 * not there before tell that the order was written.
 */
@Injectable({ providedIn: 'root' })
export class OrderDelivery implements Delivery {
  private readonly shop = inject(Shop);
  private readonly kept = inject(KeptPurchases);
  private readonly store = inject(AsyncStore);

  async deliver({ goods, attempt, isDoubtful }: KeptPurchase): Promise<Delivered> {
    const order = goods as OrderGoods;
    const { customer_id } = order;
    const [rows, trace] = await Promise.all([this.look(customer_id), this.trace(customer_id)]);
    if (isDoubtful) {
      if (!rows) return { status: 'open' };
      // Whatever was written since may be another order.
      const before = trace?.attempt === attempt ? trace.before : undefined;
      const found = standing(order, rows, before);
      if (found === 'done') {
        await this.store.remove(traceKey(customer_id));
        return this.placed();
      }
      if (mayArrive(trace)) return { status: 'open' };
      if (found === 'unclear') return { status: found };
    }
    const written = { attempt, before: rows?.map(nameOf) };
    await this.keepTrace(customer_id, { ...written, until: Date.now() + LATEST });
    const seconds = isDoubtful ? EARLIER_SECONDS : undefined;
    const outcome = await this.shop.post('addorder', order.record, { notices: SILENT, seconds });
    if (outcome.ok || isAnswer(outcome.failure)) {
      await this.keepTrace(customer_id, { ...written, until: trace?.until ?? 0 });
    }
    if (!outcome.ok) return { status: 'open' };
    if (outcome.reply !== PLACED) return { status: 'refused', reason: outcome.reply };
    return this.placed();
  }

  /** What the customer has ordered. */
  orders(
    customer_id: string | null,
    call: ShopCall = { wait: PROCESSING },
  ): Promise<Outcome<readonly OrderRow[]>> {
    const path = `order/${segment(customer_id)}`;
    return this.shop.list('MyOrder', { ...call, path, read: orderRow });
  }

  /** The orders of which only the customer can tell whether they stand. */
  async unclear(customer_id: string | null): Promise<readonly KeptPurchase[]> {
    if (mayArrive(await this.trace(customer_id))) return [];
    const underway = await this.kept.of(shopAccount(customer_id));
    return underway.filter(({ state, isDoubtful }) => state === 'confirmed' && isDoubtful);
  }

  /** The order has emptied the cart. */
  private placed(): Delivered {
    void this.shop.loadCart();
    return { status: 'done' };
  }

  private async look(customer_id: string | null): Promise<readonly OrderRow[] | undefined> {
    const outcome = await this.orders(customer_id, { notices: SILENT, seconds: EARLIER_SECONDS });
    return outcome.ok ? outcome.reply : undefined;
  }

  private async trace(customer_id: string | null): Promise<Trace | null> {
    return (await this.store.get(traceKey(customer_id))) as Trace | null;
  }

  private keepTrace(customer_id: string | null, trace: Trace): Promise<void> {
    return this.store.set(traceKey(customer_id), trace);
  }
}

const traceKey = (customer_id: string | null) => `order-trace/${customer_id}`;

/** Of an order's row, what never changes. */
const nameOf = ({ product_id, invoice_prefix, payment_method }: OrderRow) =>
  [product_id, invoice_prefix, payment_method].join('|');

/** A clock that was set back must not keep an order open for long. */
function mayArrive(trace: Trace | null): boolean {
  const left = (trace?.until ?? 0) - Date.now();
  return left > 0 && left <= LATEST;
}

/** Whether the shop has ended the request; a gateway before it may have given up waiting. */
const isAnswer = ({ kind, status }: Failure) =>
  kind !== 'offline' && kind !== 'timeout' && status !== 504;

/** Without the orders from before, an old one cannot be told from this one. */
function standing(
  { products }: OrderGoods,
  rows: readonly OrderRow[],
  before: readonly string[] | undefined,
): 'done' | 'unclear' | 'missing' {
  const fresh = unseen(rows, before ?? []);
  const arrived = new Set(fresh.map(({ product_id }) => String(product_id)));
  const count = products.filter((id) => arrived.has(String(id))).length;
  if (!count) return 'missing';
  return before && count === products.length ? 'done' : 'unclear';
}

/** Equal rows are told apart by how many there are. */
function unseen(rows: readonly OrderRow[], before: readonly string[]): readonly OrderRow[] {
  const known = [...before];
  return rows.filter((row) => {
    const at = known.indexOf(nameOf(row));
    if (at >= 0) known.splice(at, 1);
    return at < 0;
  });
}
