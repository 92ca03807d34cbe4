/*
 * Tells the buyer that a payment failed and offers another try. The texts go to the shared result
 * view, whose button event leads back to the page named in `again`, 'Product' unless the opener
 * says otherwise. A payment id adds a line that quotes it; an empty id leaves that line out.
 */
import { Component, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import type { PageName } from '../../../providers/page-names';
import { PaymentResult } from '../payment-result';

@Component({
  selector: 'page-fail',
  imports: [PaymentResult],
  template: `
    <payment-result
      title="ERROR"
      animation="assets/failure.json"
      color="danger"
      text="Something went wrong! Please try again"
      button="Retry Again"
      (gone)="back()"
      [more]="paymentId() && moreOf(paymentId())"
    />
  `,
})
export class FailPage {
  /** Money that was taken; the buyer needs its name to ask for it. */
  readonly paymentId = input('');

  /** Where one can try again. */
  readonly again = input<PageName>('Product');

  private readonly stack = ownStack();

  protected moreOf(payment: string): string {
    return `Your payment ${payment} is not confirmed yet. Please name it if you write to us or call us about it.`;
  }

  protected back(): void {
    void this.stack.returnTo(this.again());
  }
}
