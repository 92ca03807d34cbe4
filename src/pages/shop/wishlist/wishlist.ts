/*
 * Shows the customer's wishes as cards that can be opened, removed or put into the cart. Each
 * visit loads the list anew, and the cards appear without waiting for their phone descriptions,
 * which are fetched one by one and take the place of the wish's own text as they arrive. Wishes
 * and descriptions are held in signals, so either can redraw the page by itself.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { close } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { pictureAddress, Shop, type Product } from '../../../providers/shop';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { cartAdder } from '../cart-adder';
import { CartButton } from '../cart-button';
import { NothingHere } from '../nothing-here';
import { loadOnVisits, onVisit } from '../visits';

/** What the customer wishes for, each a tap away from the cart. */
@Component({
  selector: 'page-wishlist',
  imports: [
    AnswerState,
    CartButton,
    CurrencyPipe,
    IonButton,
    IonContent,
    IonIcon,
    NothingHere,
    PageHeader,
  ],
  template: `
    <page-header title="wishlist"><cart-button /></page-header>
    <ion-content>
      <answer-state [of]="wishes" />
      @if (wishes.reply()?.length === 0) {
        <nothing-here own text="No wishes yet" />
      }
      @for (wish of wishes.reply(); track wish.product_id) {
        <article class="sheet">
          <header>
            <h2>{{ wish.model }}</h2>
            <ion-button
              fill="clear"
              [attr.aria-label]="'Remove ' + wish.model"
              (click)="remove(wish)"
            >
              <ion-icon slot="icon-only" aria-hidden="true" [icon]="closeIcon" />
            </ion-button>
          </header>
          <img alt="" loading="lazy" [src]="pictureOf(wish)" />
          <button type="button" (click)="open(wish)">{{ descriptionOf(wish) }}</button>
          <strong>{{ wish.price | currency: 'INR' }}</strong>
          <ion-button expand="block" (click)="addToCart(wish.product_id)">ADD TO CART</ion-button>
        </article>
      }
    </ion-content>
  `,
  styleUrls: ['../shop.css', './wishlist.css'],
})
export class WishlistPage {
  protected readonly closeIcon = close;
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  /** The descriptions for phones, by product, as they arrive. */
  private readonly descriptions = signal<Readonly<Record<string, string>>>({});
  protected readonly addToCart = cartAdder();

  /**
   * `Answer` injects a `DestroyRef`, so it has to be built while the page is being created, as a
   * field or in the constructor.
   */
  protected readonly wishes = new Answer(async () => {
    const wishes = await this.shop.wishes();
    // Not awaited, so that the list need not wait for its descriptions. A failed reply has no
    // products to ask about.
    for (const { product_id } of wishes.ok ? wishes.reply : []) void this.describe(product_id);
    return wishes;
  });

  constructor() {
    // The helper registers its clearing ahead of its loading. When the customer has changed, the
    // old wishes go first and the new load starts after; in the reverse order, `clear` would
    // overtake that load and its reply would be dropped.
    loadOnVisits(this.wishes);
    onVisit(() => void this.shop.loadCart());
  }

  protected readonly pictureOf = ({ image }: Product) => pictureAddress(image, 'full');

  protected descriptionOf({ product_id, desc }: Product): string {
    return this.descriptions()[product_id] ?? desc;
  }

  /**
   * `SinglePage` keeps the picture and any non-empty description it is given, even once the price
   * of today has come, so both are settled here.
   */
  protected open(wish: Product): void {
    const product = { ...wish, image: this.pictureOf(wish), desc: this.descriptionOf(wish) };
    void this.stack.push('SinglePage', { product });
  }

  protected async remove({ product_id }: Product): Promise<void> {
    // Only the answer `delete` reloads the list; after any other the cards stay as they are.
    if ((await this.shop.toggleWish(product_id, 'true')) === 'delete') await this.wishes.load();
  }

  private async describe(id: Product['product_id']): Promise<void> {
    // Descriptions are kept by product, not by customer, so they survive a reload and are not
    // fetched twice. An empty one is never stored and is asked for again.
    if (this.descriptions()[id]) return;
    const text = await this.shop.description(id);
    // Replies come in any order. Building on the newest map keeps the entries of the others, which
    // a copy taken before the wait would lose.
    if (text.ok && text.reply) this.descriptions.update((all) => ({ ...all, [id]: text.reply }));
  }
}
