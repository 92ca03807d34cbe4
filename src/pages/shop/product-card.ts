/*
 * Shows one product as a card with a picture, a wish button and a tap area that pushes SinglePage.
 * It fetches description and reviews itself on init; the reviews become the star rating, and the
 * description is kept for opening. The wish belongs to the parent: the card displays wished and
 * emits toggled, changing nothing itself.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, input, output, type OnInit } from '@angular/core';
import { heart, heartOutline } from 'ionicons/icons';
import { Answer } from '../../providers/answer';
import { ownStack } from '../../providers/navigation';
import { pictureAddress, Shop, type Product, type Review } from '../../providers/shop';
import { IonButton, IonIcon } from '../../ui/toolkit';
import { StarRating } from './star-rating';

/** A product in the shop's grid. Its description and its ratings come after it, by themselves. */
@Component({
  selector: 'product-card',
  imports: [CurrencyPipe, IonButton, IonIcon, StarRating],
  template: `
    <div class="picture">
      <img alt="" loading="lazy" [src]="image()" />
      <ion-button
        fill="clear"
        [attr.aria-label]="'Wish for ' + product().model"
        [attr.aria-pressed]="wished()"
        (click)="toggled.emit()"
      >
        <ion-icon slot="icon-only" aria-hidden="true" [icon]="wished() ? heart : heartOutline" />
      </ion-button>
    </div>
    <button type="button" (click)="open()">
      <span class="name">{{ product().model }}</span>
      <strong>{{ product().price | currency: 'INR' }}</strong>
      @if (rate(); as rate) {
        <star-rating fixed [rating]="rate" />
      }
    </button>
  `,
  styleUrl: './product-card.css',
})
export class ProductCard implements OnInit {
  readonly product = input.required<Product>();
  readonly wished = input(false);
  readonly toggled = output();

  protected readonly heart = heart;
  protected readonly heartOutline = heartOutline;
  protected readonly image = computed(() => pictureAddress(this.product().image));
  protected readonly rate = computed(() => meanRating(this.reviews.reply() ?? []));

  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly reviews = new Answer(() => this.shop.reviews(this.product().product_id));
  private readonly description = new Answer(() => this.shop.description(this.product().product_id));

  /**
   * Waits for init because both requests read the required product input, which has no value yet
   * while the fields are built.
   */
  ngOnInit(): void {
    void this.description.load();
    void this.reviews.load();
  }

  /**
   * Hands over what the card has by now: an unanswered or empty description falls back to the
   * product's own desc, and overallrate may still be 0.
   */
  protected open(): void {
    const { desc, ...product } = this.product();
    void this.stack.push('SinglePage', {
      product: {
        ...product,
        image: this.image(),
        desc: this.description.reply() || desc,
        wishstatus: this.wished(),
        heart: this.wished() ? 'heart' : 'heart-outline',
        overallrate: this.rate(),
      },
    });
  }
}

/** Whole stars, halves upward; 0 while nobody has rated. */
function meanRating(reviews: readonly Pick<Review, 'rating'>[]): number {
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  // The length check yields 0 for an empty list instead of 0 / 0, which is NaN. Ratings 4 and 5
  // give 9 / 2 = 4.5, hence 5.
  return reviews.length && Math.round(sum / reviews.length);
}
