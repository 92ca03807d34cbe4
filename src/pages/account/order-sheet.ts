import { Component, computed, inject, input, output } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { environment } from '../../environments/environment';
import { Payments } from '../../providers/purchase/payments';
import { asNumber } from '../../providers/reading';
import { DetailsTable, type Detail } from '../../ui/details-table';
import { IonButton } from '../../ui/toolkit';
import { OfficeLines } from './office-lines';

export type Amount = string | number;
/** Not known yet; a template's `?.` makes null of what is missing. */
type Unknown = null | undefined;

/** What is about to be paid, by whom and for what, with the button that opens the payment. */
@Component({
  selector: 'order-sheet',
  imports: [DetailsTable, IonButton, IonSpinner, OfficeLines],
  template: `
    <h2 class="section-title">YOUR DETAILS</h2>
    <details-table [rows]="buyer()" />
    <h2 class="section-title">ORDER SUMMARY</h2>
    <ng-content />
    <details-table sums [rows]="amounts()" />
    @if (payments.obstacle) {
      <p role="note">{{ payments.obstacle }}</p>
    }
    <ion-button
      expand="block"
      [disabled]="!checkout() || isDone() || isUnderway() || !!payments.obstacle"
      (click)="paid.emit()"
    >
      @if (isUnderway()) {
        <ion-spinner aria-label="Your payment is being confirmed" />
      } @else {
        {{ isDone() ? 'Paid' : 'Checkout' }}
      }
    </ion-button>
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
    [role='note'] {
      margin-bottom: var(--gap);
    }
  `,
})
export class OrderSheet {
  readonly buyer = input.required<readonly Detail[]>();
  readonly price = input.required<Amount>();
  /** The server's own figure, which is what is charged. */
  readonly total = input.required<Amount | Unknown>();
  /** The checkout's name, once it can be paid; what is paid cannot be paid again from here. */
  readonly checkout = input.required<string | undefined>();
  readonly paid = output();

  protected readonly hours = environment.office.hours;
  protected readonly payments = inject(Payments);
  protected readonly isUnderway = computed(() =>
    this.payments.awaited().has(this.checkout() ?? ''),
  );
  protected readonly isDone = computed(() => this.payments.done().has(this.checkout() ?? ''));
  protected readonly amounts = computed((): readonly Detail[] => [
    ['Price', rupees(this.price())],
    ['GST 18%', rupees(taxWithin(this.total(), this.price()))],
    ['Total', rupees(this.total())],
  ]);
}

/** The tax that is part of a total. */
export function taxWithin(total: Amount | Unknown, price: Amount): number | undefined {
  return total == null ? undefined : Number((asNumber(total) - asNumber(price)).toFixed(2));
}

const rupees = (amount: Amount | Unknown) => (amount == null ? '' : `₹ ${amount}`);
