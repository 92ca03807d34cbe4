/*
 * Confirms a paid subscription and sends the buyer on to sign in again. The shared result view
 * draws the fixed texts, and its button event starts the navigation.
 */
import { Component, inject } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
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
  private readonly notices = inject(Notices);

  protected async cart(): Promise<void> {
    // The hint is meant for the sign-in page, so it waits for the push and is left out if that did
    // not succeed.
    if (!(await this.stack.push('LoginPage'))) return;
    this.notices.presentToast('Sign in once more to open what you have bought.', 6000);
  }
}
