/*
 * Lists the reviews of the product whose id arrives as param1 and leads on to the page that writes
 * one. Without an id nothing is requested, and the template shows a notice in place of the list
 * and the button. With one, the reviews load on init, and the connection pane can call the same
 * load again.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { Shop } from '../../../providers/shop';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { NothingHere } from '../nothing-here';
import { StarRating } from '../star-rating';

/** The reviews of one product, and the way to add one. */
@Component({
  selector: 'page-rating',
  imports: [ConnectionPane, IonButton, IonContent, NothingHere, PageHeader, StarRating],
  template: `
    <page-header title="rating" />
    <ion-content>
      @if (param1()) {
        <connection-pane [failure]="reviews.failure()" (again)="reviews.load()" />
        @for (review of reviews.reply(); track $index) {
          <div class="sheet">
            <p>{{ review.text }}</p>
            <strong>{{ review.author }}</strong>
            <div>{{ review.rating }}</div>
          </div>
        }
        <div class="sheet"><star-rating /></div>
        <ion-button class="ion-margin" expand="block" (click)="revieew()">Review</ion-button>
      } @else {
        <nothing-here text="No product has been chosen yet." />
      }
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    p {
      margin: 0 0 4px;
    }
  `,
})
export class RatingPage implements OnInit {
  /** The product's id. */
  readonly param1 = input<string | number>();

  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  /**
   * The id is read when load runs, since inputs are not yet set while the fields are built.
   */
  protected readonly reviews = new Answer(() => this.shop.reviews(this.param1()));

  ngOnInit(): void {
    if (this.param1()) void this.reviews.load();
  }

  /**
   * The id changes its name on the way, as ReviewPage takes it as param2.
   */
  protected revieew(): void {
    void this.stack.push('ReviewPage', { param2: this.param1() });
  }
}
