import { Component, inject } from '@angular/core';
import { Entitlement } from '../../../providers/entitlement';
import { ownStack } from '../../../providers/navigation';
import { Profile } from '../../../providers/profile';
import { PaymentResult } from '../payment-result';

/** Thanks for a subscription and opens its journals to the searches at once. */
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
  private readonly opened = new Date();
  private readonly stack = ownStack();
  private readonly profile = inject(Profile);
  private readonly entitlement = inject(Entitlement);

  constructor() {
    void this.openJournals();
  }

  /** Signing in anew brings all else that the subscription opens. */
  protected cart(): void {
    void this.stack.push('LoginPage');
  }

  private async openJournals(): Promise<void> {
    const outcome = await this.profile.getSubscription({ endsSession: false });
    if (outcome.ok) this.entitlement.keepJournals(outcome.reply.user.subscriptions, this.opened);
  }
}
