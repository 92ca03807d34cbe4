import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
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
    />
  `,
})
export class FailPage {
  private readonly stack = ownStack();

  protected back(): void {
    void this.stack.setRoot('Product');
  }
}
