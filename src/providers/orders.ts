/*
 * Reads a customer's orders from the shop through `orderRow` and counts how often a product occurs
 * among such rows.
 */
import { inject, Injectable } from '@angular/core';
import type { Outcome } from './main-server';
import { asText, wholeRecord, type Reading } from './reading';
import { PROCESSING, productFields, segment, Shop, type ShopCall } from './shop';

const orderRow = wholeRecord({
  ...productFields,
  currency_code: (sent) => asText(sent) || 'INR',
  payment_method: asText,
  invoice_prefix: asText,
});
export type OrderRow = Reading<typeof orderRow>;

/** What customers have ordered, product by product. */
@Injectable({ providedIn: 'root' })
export class Orders {
  private readonly shop = inject(Shop);

  /**
   * A `call` that is passed in replaces the default whole, so the wait indicator shows only if it
   * is named there again.
   */
  of(
    customer_id: string | null,
    call: ShopCall = { wait: PROCESSING },
  ): Promise<Outcome<readonly OrderRow[]>> {
    const path = `order/${segment(customer_id)}`;
    // `path` and `read` come after the spread, so that `call` cannot override them.
    return this.shop.list('MyOrder', { ...call, path, read: orderRow });
  }
}

/** How often a product was ordered. */
export const countOf = (wanted: string | number, rows: readonly OrderRow[]) =>
  rows.filter(({ product_id }) => String(product_id) === String(wanted)).length;
