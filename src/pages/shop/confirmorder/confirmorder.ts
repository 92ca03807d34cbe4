import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, input } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import type { PaymentOptions } from '../../../device/payment';
import { environment } from '../../../environments/environment';
import { ownSight, ownStack } from '../../../providers/navigation';
import { shopAccount } from '../../../providers/purchase/kept-purchases';
import type { OrderGoods } from '../../../providers/purchase/order-delivery';
import { Payments } from '../../../providers/purchase/payments';
import { asText } from '../../../providers/reading';
import { pictureAddress, Shop } from '../../../providers/shop';
import { fingerprint, joined } from '../../../providers/text';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { orderRecord } from '../order-record';
import { OrderSums } from '../order-sums';
import { amountOf, sumOf, totalOf, type OrderLine, type ShopAddress } from '../purchase';

/** The last step of the checkout: the order as a whole, written at once or paid first. */
@Component({
  selector: 'page-confirmorder',
  imports: [CurrencyPipe, IonButton, IonContent, IonSpinner, OrderSums, PageActions, PageHeader],
  template: `
    <page-header title="Confirm Order" />
    <ion-content>
      @for (line of cartt(); track line.product_id) {
        <div class="sheet line">
          <img alt="" [src]="line.image" />
          <dl>
            <dt>Product Name:</dt>
            <dd>{{ line.model }}</dd>
            <dt>Unit Price:</dt>
            <dd>{{ line.price | currency: 'INR' }}</dd>
            <dt>Quantity:</dt>
            <dd>{{ line.quantity }}</dd>
            <dt>Total:</dt>
            <dd>{{ amountOf(line) | currency: 'INR' }}</dd>
          </dl>
        </div>
      }
      <p>
        <strong>Your Payment Mode Is {{ payment() }}</strong>
      </p>
      <order-sums
        class="sheet"
        [subtotal]="subtotal()"
        [discount]="discoupon()"
        [code]="+code() === 0 ? 0 : code()"
      />
    </ion-content>
    <page-actions>
      <ion-button [disabled]="!canOrder()" (click)="confirm()">
        @if (payments.awaited().has(id())) {
          <ion-spinner aria-label="Your order is being confirmed" />
        } @else {
          Confirm
        }
      </ion-button>
    </page-actions>
  `,
  styleUrls: ['../shop.css', './confirmorder.css'],
})
export class ConfirmorderPage {
  readonly cartt = input<readonly OrderLine[]>([]);
  readonly discoupon = input(0);
  readonly code = input<string | number>(0);
  readonly payment = input('VPP');
  readonly all = input<ShopAddress>({});
  readonly add = input<string | number>();
  readonly addd = input<string | number>();
  readonly checkout = input('');

  protected readonly amountOf = amountOf;
  protected readonly subtotal = computed(() => sumOf(this.cartt()));
  private readonly total = computed(() => totalOf(this.cartt(), this.discoupon()));
  protected readonly payments = inject(Payments);
  protected readonly canOrder = computed(
    () =>
      this.subtotal() >= 0 &&
      !this.payments.awaited().has(this.id()) &&
      !this.payments.done().has(this.id()),
  );
  private readonly destination = computed(() => {
    const { firstname = '', lastname = '', address_1, address_2, city = '' } = this.all();
    const name = joined(' ', firstname, lastname);
    return joined(', ', name, asText(address_1), asText(address_2), city);
  });
  /** Sent elsewhere, or paid for in another way, it is another order. */
  protected readonly id = computed(() =>
    [this.checkout(), this.payment(), fingerprint(JSON.stringify(this.all()))].join('/'),
  );
  private readonly isSeen = ownSight();
  private readonly asOf = Date.now();
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  /** Somebody else may sign in while this page stands. */
  private readonly customerId = this.shop.customer.customer_id;

  protected async confirm(): Promise<void> {
    const customer_id = this.customerId;
    const lines = this.cartt();
    const payment = this.payment();
    const goods: OrderGoods = {
      customer_id,
      record: orderRecord(
        {
          lines,
          discount: this.discoupon(),
          payment,
          address: this.all(),
          add: this.add(),
          addd: this.addd(),
        },
        customer_id,
      ),
    };
    const isPaidNow = payment !== 'VPP';
    const titles = lines.map(({ model }) => model).join(', ');
    const bought = await this.payments.buy({
      purchase: {
        id: this.id(),
        account: shopAccount(customer_id),
        kind: 'order',
        what: `${titles} (to ${this.destination()})`,
        amount: this.total(),
        goods,
        confirmation: isPaidNow ? { path: 'opi/transaction/mconfirm' } : undefined,
      },
      options: isPaidNow ? this.paymentOptions() : undefined,
      isSeen: this.isSeen,
      asOf: this.asOf,
    });
    if (!bought) return;
    const { state, paymentId } = bought;
    if (state === 'done') {
      if (paymentId) this.shop.tell(`Payment ${paymentId}`);
      // Nothing that was ordered is to be confirmed again on the way back.
      await this.stack.setPages([{ page: 'ShoppingpagePage' }, { page: 'CompleteorderPage' }]);
    }
    if (state === 'unconfirmed') {
      void this.stack.push('FailPage', { paymentId, again: 'ShoppingpagePage' });
    }
    if (state === 'sent' || state === 'refused') void this.stack.push('MyOrder');
  }

  private paymentOptions(): PaymentOptions {
    const { firstname = '', lastname = '' } = this.all();
    const name = `${firstname} ${lastname}`;
    return {
      description: 'Yes',
      image: pictureAddress('catalog/logo(1).png'),
      currency: 'INR',
      key: environment.paymentKeys.shop,
      amount: Math.round(this.total() * 100),
      securehash: environment.secureHash,
      name,
      prefill: { email: '', contact: '', name },
      theme: { color: '#00695C' },
    };
  }
}
