import { CurrencyPipe } from '@angular/common';
import {
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  signal,
  type OnInit,
} from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { heart, heartOutline, personCircleOutline } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { LocalStore } from '../../../providers/local-store';
import { ownStack } from '../../../providers/navigation';
import {
  asFlag,
  asJson,
  asText,
  optional,
  wholeRecord,
  type Reading,
} from '../../../providers/reading';
import { isSignedIn, productFields, Shop, type Product } from '../../../providers/shop';
import { required, textControl } from '../../../providers/validators';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { cartAdder } from '../cart-adder';
import { CartButton } from '../cart-button';
import { clearSent } from '../fields';
import { NothingHere } from '../nothing-here';
import { goToCheckout } from '../purchase';
import { StarRating } from '../star-rating';
import { onOtherCustomer } from '../visits';

/** A product as the lists hand it on; those of wishes and orders say nothing of hearts. */
const shownProduct = wholeRecord({
  ...productFields,
  desc: asText,
  heart: asText,
  wishstatus: optional(asFlag),
});
type ShownProduct = Reading<typeof shownProduct>;

/** One product: what it is and costs, what others say of it, and the ways to have it. */
@Component({
  selector: 'page-single',
  imports: [
    CartButton,
    ConnectionPane,
    CurrencyPipe,
    IonButton,
    IonContent,
    IonIcon,
    NothingHere,
    PictureNote,
    PageActions,
    PageHeader,
    ReactiveFormsModule,
    StarRating,
    TextField,
  ],
  templateUrl: './single.html',
  styleUrls: ['../shop.css', './single.css'],
})
export class SinglePage implements OnInit {
  private readonly store = inject(LocalStore);
  private readonly shop = inject(Shop);
  private readonly stack = ownStack();

  readonly product = input(undefined, {
    transform: (given: Partial<Product> | undefined) => given && shownProduct(given),
  });
  /** Whether it comes from an earlier order, which tells what it cost then. */
  readonly reorder = input(false);
  /** Opened at its address, the page shows the product that was looked at last. */
  protected readonly shown = linkedSignal(() => this.product() ?? this.remembered());
  /** Only a list that has just come from the shop knows what a product costs. */
  private readonly isCurrent = computed(() => !!this.product() && !this.reorder());
  protected readonly today = new Answer(() => this.shop.today(this.shown()!));
  /** The product as it can be bought; nothing until its price of today is known. */
  protected readonly offer = computed((): ShownProduct | undefined => {
    const shown = this.shown();
    if (!shown || this.isCurrent()) return shown;
    const today = this.today.reply();
    return today && { ...shown, ...today, image: shown.image, desc: shown.desc || today.desc };
  });
  protected readonly reviews = new Answer(() => this.shop.reviews(this.shown()?.product_id));

  protected readonly customer = signal(this.shop.customer);
  private readonly isSignedIn = computed(() => isSignedIn(this.customer()));
  protected readonly rate = signal(0);
  /** The first tap on the stars only makes them ready to be set. */
  protected readonly canRate = signal(false);
  protected readonly isWriting = signal(false);
  protected readonly caption = signal('Write Review');
  protected readonly sign = new FormGroup({
    text: textControl(required, Validators.pattern('[A-Za-z0-9*.,@ ]*')),
  });
  protected readonly icons = { heart, heartOutline, personCircleOutline };
  private readonly addProduct = cartAdder();

  constructor() {
    // The way to the checkout leads through the sign-in.
    onOtherCustomer(() => {
      this.customer.set(this.shop.customer);
      void this.lookForWish();
    });
  }

  ngOnInit(): void {
    if (!this.shown()) return;
    this.remember();
    if (!this.isCurrent()) void this.today.load();
    void this.reviews.load();
    void this.shop.loadCart();
  }

  protected async save(product: ShownProduct): Promise<void> {
    const { wishstatus, product_id } = product;
    if (this.isSignedIn() && wishstatus !== undefined) this.showWish(product, !wishstatus);
    const isDone = await this.shop.toggleWish(product_id, wishstatus);
    if (isDone) this.remember();
    else this.shown.set(product);
  }

  protected star(): void {
    if (this.demandSignIn()) this.canRate.set(true);
  }

  protected rating(): void {
    if (!this.demandSignIn()) return;
    this.isWriting.update((writing) => !writing);
    this.caption.set(this.isWriting() ? 'cancel' : 'write review');
  }

  protected async review({ product_id }: Product): Promise<void> {
    if (!this.rate()) return this.shop.tell('Please give ratings');
    const { text } = this.sign.getRawValue();
    if (!(await this.shop.addReview(product_id, text, this.rate()))) return;
    clearSent(this.sign.controls.text, text);
    this.rate.set(0);
    void this.reviews.load();
  }

  protected addToCart({ product_id }: Product): void {
    void this.addProduct(product_id, { customer_idlogout: 'not found' });
  }

  /** What is bought is one piece, whatever number the record holds. */
  protected buy(product: ShownProduct): void {
    const { price: total } = product;
    const cart = [{ ...product, quantity: 1 }];
    goToCheckout(this.stack, this.customer(), { total, discount: 0, code: 0, cart });
  }

  private async lookForWish(): Promise<void> {
    const product = this.shown();
    if (product?.wishstatus === undefined || !this.isSignedIn()) return;
    const wishes = await this.shop.wishes();
    if (!wishes.ok) return;
    const id = String(product.product_id);
    this.showWish(
      product,
      wishes.reply.some((wish) => String(wish.product_id) === id),
    );
    this.remember();
  }

  private showWish(product: ShownProduct, wishstatus: boolean): void {
    this.shown.set({ ...product, wishstatus, heart: wishstatus ? 'heart' : 'heart-outline' });
  }

  private demandSignIn(): boolean {
    if (!this.isSignedIn()) this.shop.tell('Please Login first. ');
    return this.isSignedIn();
  }

  private remembered(): ShownProduct | undefined {
    const kept = asJson(this.store.get('selectedProduct'));
    return kept ? shownProduct(kept) : undefined;
  }

  private remember(): void {
    this.store.set('selectedProduct', JSON.stringify(this.shown()));
  }
}
