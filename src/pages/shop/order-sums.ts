/*
 * Shows the subtotal, the coupon and the total of an order, all in INR. The figures come in as
 * inputs and the total is worked out in the template: 500 with a discount of 50 gives 450.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, input } from '@angular/core';

/** What an order comes to. */
@Component({
  selector: 'order-sums',
  imports: [CurrencyPipe],
  template: `
    <dl>
      <div>
        <dt>Subtotal</dt>
        <dd>{{ subtotal() | currency: 'INR' }}</dd>
      </div>
      @if (code()) {
        <div>
          <dt>Coupon({{ code() }}):</dt>
          <dd>-{{ discount() | currency: 'INR' }}</dd>
        </div>
      }
      <div class="total">
        <dt>Total:</dt>
        <dd>{{ subtotal() - discount() | currency: 'INR' }}</dd>
      </div>
    </dl>
  `,
  styles: `
    dl {
      display: grid;
      gap: 6px;
      margin: 0;
    }
    div {
      display: flex;
      flex-wrap: wrap;
      justify-content: space-between;
      column-gap: var(--gap);
    }
    dd {
      margin: 0;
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
   * This is subtracted even when no coupon is shown, because the coupon row depends on `code`
   * alone; the default of 0 leaves the total at the subtotal.
   */
  readonly discount = input(0);
  /** The coupon that was applied. */
  readonly code = input<string | number>(0);
}
