/*
 * Draws five stars from one number, either as a single labelled image or as five buttons. Both
 * forms ask the same method for their icons, so equal ratings look alike. A tap writes the star's
 * place into the two-way model, which tells the parent and redraws the row.
 */
import { booleanAttribute, Component, input, model } from '@angular/core';
import { star, starOutline } from 'ionicons/icons';
import { IonIcon } from '../../ui/toolkit';

const ALL = [1, 2, 3, 4, 5];

/** Five stars: a rating to look at, or one to give. What was given can be changed, not taken back. */
@Component({
  selector: 'star-rating',
  imports: [IonIcon],
  template: `
    @if (fixed()) {
      <span role="img" [attr.aria-label]="rating() + ' of 5 stars'">
        @for (place of all; track place) {
          <ion-icon aria-hidden="true" [icon]="iconAt(place)" />
        }
      </span>
    } @else {
      @for (place of all; track place) {
        <button
          type="button"
          [attr.aria-label]="place === 1 ? '1 star' : place + ' stars'"
          [attr.aria-pressed]="place === rating()"
          (click)="rating.set(place)"
        >
          <ion-icon aria-hidden="true" [icon]="iconAt(place)" />
        </button>
      }
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      color: var(--brass);
    }
    span {
      display: inline-flex;
      gap: var(--star-gap, 0);
    }
    button {
      width: 44px;
      height: 44px;
      padding: 8px;
      background: none;
      color: inherit;
      font-size: 28px;
      line-height: 1;
    }
  `,
})
export class StarRating {
  /**
   * Taps set 1 to 5, so 0, with no star filled, comes only from the start or from the parent.
   */
  readonly rating = model(0);
  /**
   * The transform lets a bare `fixed` attribute count as true.
   */
  readonly fixed = input(false, { transform: booleanAttribute });
  protected readonly all = ALL;

  /**
   * A rating of 3 fills places 1 to 3; 3.5 does the same, since 4 is more than 3.5.
   */
  protected iconAt(place: number): string {
    return place <= this.rating() ? star : starOutline;
  }
}
