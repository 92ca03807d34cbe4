import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, input, signal } from '@angular/core';
import type { PaymentOptions } from '../../../device/payment';
import { environment } from '../../../environments/environment';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Payments } from '../../../providers/payments';
import { pictureAddress, Shop } from '../../../providers/shop';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { NothingHere } from '../nothing-here';
import { OrderDesk, type ShopOrder } from '../order-desk';
import { OrderSums } from '../order-sums';
import { amountOf, sumOf, type OrderLine, type ShopAddress } from '../purchase';

/** The last step of the checkout: the order as a whole, written at once or paid first. */
@Component({
  selector: 'page-confirmorder',
  imports: [CurrencyPipe, IonButton, IonContent, NothingHere, OrderSums, PageActions, PageHeader],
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
      @if (!cartt().length) {
        <nothing-here text="There is nothing to order yet." />
      } @else {
        <p>
          <strong>Your Payment Mode Is {{ payment() }}</strong>
        </p>
        <order-sums
          class="sheet"
          [subtotal]="subtotal()"
          [discount]="discoupon()"
          [code]="+code() === 0 ? 0 : code()"
        />
      }
    </ion-content>
    <page-actions>
      <ion-button
        [disabled]="isUnderway() || !cartt().length || !(subtotal() >= 0)"
        (click)="confirm()"
      >
        Confirm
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

  protected readonly amountOf = amountOf;
  protected readonly subtotal = computed(() => sumOf(this.cartt()));
  protected readonly isUnderway = signal(false);
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly desk = inject(OrderDesk);
  private readonly payments = inject(Payments);
  private readonly notices = inject(Notices);
  /** An order that could not be written yet; the next tap goes on with it. */
  private order?: ShopOrder;

  protected async confirm(): Promise<void> {
    this.isUnderway.set(true);
    this.order ??= await this.desk.prepare({
      lines: this.cartt(),
      discount: this.discoupon(),
      payment: this.payment(),
      address: this.all(),
      add: this.add(),
      addd: this.addd(),
    });
    if (this.order && (await this.settle(this.order))) {
      this.order = undefined;
      void this.shop.loadCart();
      await this.stack.push('CompleteorderPage');
    }
    this.isUnderway.set(false);
  }

  private async settle(order: ShopOrder): Promise<boolean> {
    if (this.payment() === 'VPP') return this.desk.place(order);
    const end = await this.payments.pay({
      account: `shop/${this.shop.customer.customer_id}`,
      options: this.paymentOptions(),
      path: 'opi/transaction/mconfirm',
      order,
      deliver: (paid) => this.desk.place(paid),
    });
    if (end?.status === 'refused') this.shop.tell('Your payment could not be confirmed.');
    if (end?.status !== 'settled') return false;
    if (end.order.goods === order.goods) {
      this.shop.tell(`Payment ${end.paymentId}`);
      return true;
    }
    this.order = undefined;
    await this.notices.presentAlert(
      'Your earlier order has been placed',
      'It had been paid before. This order is still open: confirm it again to pay for it.',
    );
    return false;
  }

  private paymentOptions(): PaymentOptions {
    const { firstname = '', lastname = '' } = this.all();
    const name = `${firstname} ${lastname}`;
    return {
      description: 'Yes',
      image: pictureAddress('catalog/logo(1).png'),
      currency: 'INR',
      key: environment.paymentKeys.shop,
      amount: Math.round((this.subtotal() - this.discoupon()) * 100),
      securehash: environment.secureHash,
      name,
      prefill: { email: '', contact: '', name },
      theme: { color: '#00695C' },
    };
  }
}
