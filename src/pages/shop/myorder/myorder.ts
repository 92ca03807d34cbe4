import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { close } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import type { KeptPurchase } from '../../../providers/purchase/kept-purchases';
import { OrderDelivery, type OrderRow } from '../../../providers/purchase/order-delivery';
import { Payments } from '../../../providers/purchase/payments';
import { Settlement } from '../../../providers/purchase/settlement';
import { pictureAddress, Shop } from '../../../providers/shop';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { asker } from '../asker';
import { NothingHere } from '../nothing-here';

/** What the customer has ordered, and what can still be done about it. */
@Component({
  selector: 'page-myorder',
  imports: [ConnectionPane, CurrencyPipe, IonButton, IonContent, IonIcon, NothingHere, PageHeader],
  template: `
    <page-header title="My Order" />
    <ion-content>
      <connection-pane [failure]="orders.failure()" (again)="orders.load()" />
      @if (rows()?.length === 0) {
        <nothing-here own text="No orders yet" />
      }
      @for (purchase of unclear(); track purchase.id) {
        <section class="sheet">
          <p>
            The shop did not answer to your order of {{ purchase.what }}. Is it in the list below?
          </p>
          <ion-button
            fill="clear"
            [disabled]="payments.isUnderway()"
            (click)="clear(purchase, true)"
          >
            It is there
          </ion-button>
          <ion-button
            fill="clear"
            [disabled]="payments.isUnderway()"
            (click)="clear(purchase, false)"
          >
            It is missing: order now
          </ion-button>
        </section>
      }
      @for (row of rows(); track $index) {
        <article class="sheet">
          <img alt="" [src]="row.image" />
          <div class="told">
            <strong>{{ row.model }}</strong>
            <span>{{ row.price | currency: row.currency_code }}</span>
            <span class="quiet">{{ row.payment_method }}</span>
            <span class="quiet">{{ row.invoice_prefix }}</span>
          </div>
          <ion-button
            class="cancel"
            fill="clear"
            [attr.aria-label]="'Cancel ' + row.model"
            (click)="cancel(row)"
          >
            <ion-icon slot="icon-only" aria-hidden="true" [icon]="closeIcon" />
          </ion-button>
          <div class="ways">
            <ion-button fill="clear" (click)="stack.push('ReturnPage', { pid: row.product_id })">
              Return
            </ion-button>
            <ion-button fill="clear" (click)="stack.push('SinglePage', { product: row })">
              Re-order
            </ion-button>
            <ion-button fill="clear" (click)="stack.push('ReviewPage', { param2: row.product_id })">
              Write Review
            </ion-button>
          </div>
        </article>
      }
    </ion-content>
  `,
  styleUrls: ['../shop.css', './myorder.css'],
})
export class MyOrder {
  protected readonly closeIcon = close;
  protected readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly ask = asker();
  private readonly customerId = this.shop.customer.customer_id;

  protected readonly payments = inject(Payments);
  private readonly settlement = inject(Settlement);
  private readonly delivery = inject(OrderDelivery);
  protected readonly unclear = signal<readonly KeptPurchase[]>([]);

  protected readonly orders = new Answer(async () => {
    await this.settlement.run();
    const outcome = await this.delivery.orders(this.customerId);
    this.unclear.set(outcome.ok ? await this.delivery.unclear(this.customerId) : []);
    return outcome;
  });
  protected readonly rows = computed(() =>
    this.orders.reply()?.map((row) => ({ ...row, image: pictureAddress(row.image, 'full') })),
  );

  constructor() {
    void this.orders.load();
  }

  protected async clear(purchase: KeptPurchase, stands: boolean): Promise<void> {
    await this.payments.clear(purchase, stands);
    await this.orders.load();
  }

  protected async cancel({ product_id }: OrderRow): Promise<void> {
    const fields = { reason: 'Enter Reason' };
    const entries = await this.ask({ header: 'Reason', fields, submit: 'Submit' });
    if (!entries) return;
    const { reason } = entries;
    const body = { customer_id: this.customerId, reason, product_id };
    if (await this.shop.change('deleteorder', body)) await this.orders.load();
  }
}
