import { inject, Injectable } from '@angular/core';
import { AsyncStore } from './async-store';
import { KeptPurchases, shopAccount, type KeptPurchase } from './kept-purchases';
import { SILENT, type Outcome } from './main-server';
import type { Delivered, Delivery } from './payments';
import { asText, wholeRecord, type Reading } from './reading';
import { PROCESSING, productFields, segment, Shop } from './shop';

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

/**
 * Writes orders to the shop, each once. The shop knows no order by name: when the answer to an earlier
 * try was lost, only rows that were not there before tell that it was written.
 */
@Injectable({ providedIn: 'root' })
export class OrderDelivery implements Delivery {
  private readonly shop = inject(Shop);
  private readonly kept = inject(KeptPurchases);
  private readonly store = inject(AsyncStore);

  async deliver({ goods, isDoubtful }: KeptPurchase): Promise<Delivered> {
    const order = goods as OrderGoods;
    const found = isDoubtful ? await this.find(order) : 'missing';
    if (found !== 'missing') return { status: found };
    const outcome = await this.shop.post('addorder', order.record, { notices: SILENT });
    if (!outcome.ok) return { status: 'open' };
    if (outcome.reply !== PLACED) return { status: 'refused', reason: outcome.reply };
    await this.store.remove(seenKey(order.customer_id));
    void this.shop.loadCart();
    return { status: 'done' };
  }

  /** What the customer has ordered. */
  async orders(customer_id: string | null): Promise<Outcome<readonly OrderRow[]>> {
    const outcome = await this.list(customer_id, { wait: PROCESSING });
    // What came of an order under way must still be new when it is looked for.
    if (outcome.ok && !(await this.kept.of(shopAccount(customer_id))).length) {
      await this.store.set(seenKey(customer_id), outcome.reply);
    }
    return outcome;
  }

  /** The orders of which only the customer can tell whether they stand. */
  async unclear(customer_id: string | null): Promise<readonly KeptPurchase[]> {
    const underway = await this.kept.of(shopAccount(customer_id));
    return underway.filter(({ state, isDoubtful }) => state === 'confirmed' && isDoubtful);
  }

  private list(
    customer_id: string | null,
    call: Pick<Parameters<Shop['list']>[1], 'wait' | 'notices'>,
  ): Promise<Outcome<readonly OrderRow[]>> {
    const path = `order/${segment(customer_id)}`;
    return this.shop.list('MyOrder', { ...call, path, read: orderRow });
  }

  private async find(order: OrderGoods): Promise<'done' | 'open' | 'unclear' | 'missing'> {
    const outcome = await this.list(order.customer_id, { notices: SILENT });
    if (!outcome.ok) return 'open';
    const seen = (await this.store.get(seenKey(order.customer_id))) as readonly OrderRow[] | null;
    const fresh = unseen(outcome.reply, seen ?? []);
    const arrived = new Set(fresh.map(({ product_id }) => String(product_id)));
    const count = order.products.filter((id) => arrived.has(String(id))).length;
    if (!count) return 'missing';
    // Without an earlier look at the list, an old order cannot be told from this one.
    return seen && count === order.products.length ? 'done' : 'unclear';
  }
}

const seenKey = (customer_id: string | null) => `orders-seen/${customer_id}`;

/** Equal rows are told apart by how many there are. */
function unseen(rows: readonly OrderRow[], seen: readonly OrderRow[]): readonly OrderRow[] {
  const known = seen.map((row) => JSON.stringify(row));
  return rows.filter((row) => {
    const at = known.indexOf(JSON.stringify(row));
    if (at >= 0) known.splice(at, 1);
    return at < 0;
  });
}
