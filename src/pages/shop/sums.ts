/*
 * Lists subtotal, coupon and total as amounts in rupees. The total is worked out in the template
 * on each change of the inputs: a subtotal of 500 with a discount of 50 shows 450.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, input } from '@angular/core';

/** What an order comes to. */
@Component({
  selector: 'order-sums',
  imports: [CurrencyPipe],
  template: `
    <dl>
      <dt>Subtotal</dt>
      <dd>{{ subtotal() | currency: 'INR' }}</dd>
      @if (code()) {
        <dt>Coupon({{ code() }}):</dt>
        <dd>-{{ discount() | currency: 'INR' }}</dd>
      }
      <dt class="total">Total:</dt>
      <dd class="total">{{ subtotal() - discount() | currency: 'INR' }}</dd>
    </dl>
  `,
  styles: `
    dl {
      display: grid;
      grid-template-columns: 1fr auto;
      gap: 6px var(--gap);
      margin: 0;
    }
    dd {
      margin: 0;
      text-align: end;
    }
    .total {
      font-size: 1.125rem;
      font-weight: 600;
    }
  `,
})
export class OrderSums {
  readonly subtotal = input.required<number>();
  /**
   * Subtracted whether or not there is a code; only the coupon row depends on the code.
   */
  readonly discount = input(0);
  /** The coupon that was applied. */
  readonly code = input<string | number>(0);
}
