import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { add, cartOutline, remove, trashOutline } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { Settlement } from '../../../providers/purchase/settlement';
import { isSignedIn, pictureAddress, PROCESSING, segment, Shop } from '../../../providers/shop';
import { digits, required, textControl } from '../../../providers/validators';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { OrderSums } from '../order-sums';
import { amountOf, coupon, discountOf, goToCheckout, sumOf, type OrderLine } from '../purchase';
import { onOtherCustomer } from '../visits';

/** The cart of whoever shops on this phone. */
@Component({
  selector: 'page-cart',
  imports: [
    ConnectionPane,
    CurrencyPipe,
    IonButton,
    IonContent,
    IonIcon,
    OrderSums,
    PageActions,
    PageHeader,
    ReactiveFormsModule,
    TextField,
  ],
  templateUrl: './cart.html',
  styleUrls: ['../shop.css', './cart.css'],
})
export class CartPage {
  protected readonly icons = { add, cartOutline, remove, trashOutline };
  protected readonly amountOf = amountOf;
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly settlement = inject(Settlement);

  protected readonly cart = new Answer(async () => {
    await this.shop.cartsJoined();
    await this.settlement.run();
    return this.shop.loadCart(this.shop.customer, { wait: PROCESSING });
  });
  protected readonly lines = computed(() =>
    this.cart.reply()?.map((line) => ({ ...line, image: pictureAddress(line.image, 'full') })),
  );
  protected readonly subtotal = computed(() => sumOf(this.lines() ?? []));

  protected readonly form = new FormGroup({ code: textControl(required, digits) });
  protected readonly showcode = signal(false);
  /** The coupon tried last, and what it takes off; nothing when it does not fit. */
  protected readonly coupon = signal<{ code: string; discount?: number } | undefined>(undefined);
  protected readonly applied = computed(() => {
    const { code, discount } = this.coupon() ?? {};
    return discount === undefined ? { discount: 0, code: 0 } : { discount, code: code ?? 0 };
  });

  constructor() {
    void this.load();
    // Ordered by the lines of a guest, the goods would stay in the customer's cart.
    onOtherCustomer(() => {
      this.cart.clear();
      void this.load();
    });
  }

  /** An order may have emptied the cart since, or a product been added. */
  protected ionViewWillEnter(): void {
    const shown = this.cart.reply();
    if (shown && JSON.stringify(shown) !== JSON.stringify(this.shop.cart())) void this.load();
  }

  protected async load(): Promise<void> {
    const cart = await this.cart.load();
    if (!cart?.ok) return;
    // A coupon was judged by what lay in the cart then.
    this.coupon.set(undefined);
    this.showcode.set(false);
  }

  protected changeCount({ product_id, quantity }: OrderLine, step: 1 | -1): Promise<void> {
    return this.change('updatecart', '0', { product_id, quantity: Number(quantity) + step });
  }

  protected removeItem({ product_id }: OrderLine): Promise<void> {
    return this.change('deletecart', 'not found', { product_id });
  }

  protected async submit(): Promise<void> {
    const { code } = this.form.getRawValue();
    this.form.reset();
    const path = `coupon/${segment(code)}`;
    const call = { path, read: coupon, wait: PROCESSING, notices: {} };
    const coupons = await this.shop.list('coupons', call);
    if (!coupons.ok) return;
    this.coupon.set({ code, discount: discountOf(this.lines() ?? [], coupons.reply) });
  }

  protected checkOut(cart: readonly OrderLine[]): void {
    const params = { total: this.subtotal(), ...this.applied(), cart };
    goToCheckout(this.stack, this.shop.customer, params);
  }

  /** The server names a guest differently from script to script. */
  private async change(script: string, guest: string, change: object): Promise<void> {
    const isChanged = await this.shop.change(script, {
      customer_id: isSignedIn(this.shop.customer) ? this.shop.customer.customer_id : guest,
      ...change,
      mobile_id: await this.shop.deviceId(),
    });
    if (isChanged) await this.load();
  }
}
