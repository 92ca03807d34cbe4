import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { PaymentResult } from '../payment-result';

/** Thanks for a subscription. */
@Component({
  selector: 'page-success',
  imports: [PaymentResult],
  template: `
    <payment-result
      title="Payment Status"
      animation="assets/success.json"
      color="success"
      text="Thank you. Payment was successful.Your Subscription has been activated. We have mailed you the receipt with the transaction details at your registered email address."
      button="Go to Home"
      (gone)="cart()"
    />
  `,
})
export class SuccessPage {
  private readonly stack = ownStack();

  /** Signing in anew brings all else that the subscription opens. */
  protected cart(): void {
    void this.stack.push('LoginPage');
  }
}
