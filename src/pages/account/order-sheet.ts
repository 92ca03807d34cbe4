import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { environment } from '../../environments/environment';
import { asNumber } from '../../providers/reading';
import { DetailsTable, type Detail } from '../../ui/details-table';
import { IonButton } from '../../ui/toolkit';
import { OfficeLines } from './office-lines';

export type Amount = string | number;

/** Whole rupees of tax on a price. */
export const taxOn = (price: Amount, percent: Amount): number =>
  Math.floor((asNumber(price) * asNumber(percent)) / 100);

/** What is about to be paid, by whom and for what, with the button that opens the payment. */
@Component({
  selector: 'order-sheet',
  imports: [DetailsTable, IonButton, OfficeLines],
  template: `
    <h2 class="section-title">YOUR DETAILS</h2>
    <details-table [rows]="buyer()" />
    <h2 class="section-title">ORDER SUMMARY</h2>
    <ng-content />
    <details-table sums [rows]="amounts()" />
    <ion-button expand="block" [disabled]="!ready()" (click)="paid.emit()">Checkout</ion-button>
    <h2 class="section-title">CUSTOMER SUPPPORT</h2>
    <office-lines>
      @for (line of hours; track line) {
        <p>{{ line }}</p>
      }
    </office-lines>
  `,
  styles: `
    :host {
      display: block;
      max-width: 560px;
      margin: 0 auto;
    }
    details-table[sums] {
      margin-bottom: -12px;
    }
    ion-button {
      margin-bottom: 28px;
    }
    p {
      margin: 0;
    }
  `,
})
export class OrderSheet {
  readonly buyer = input.required<readonly Detail[]>();
  readonly price = input.required<Amount>();
  readonly taxPercent = input.required<Amount | undefined>();
  /** The server's own figure, which is what is charged. */
  readonly total = input.required<Amount | undefined>();
  readonly ready = input(false, { transform: booleanAttribute });
  readonly paid = output();

  protected readonly hours = environment.office.hours;
  protected readonly amounts = computed((): readonly Detail[] => {
    const percent = this.taxPercent();
    return [
      ['Price', rupees(this.price())],
      ['GST 18%', rupees(percent && taxOn(this.price(), percent))],
      ['Total', rupees(this.total())],
    ];
  });
}

/** A template's `?.` makes null of what is missing. */
const rupees = (amount: Amount | null | undefined) => (amount == null ? '' : `₹ ${amount}`);
