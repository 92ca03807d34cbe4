/*
 * Offers two price orders in a popover select and leaves the sorting itself to the parent. The
 * order in force comes in as an input and a pick goes out as an event; nothing is stored here, so
 * the parent has to feed the pick back in.
 */
import { Component, input, output } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { Order } from './shelf';

/** Orders products by price; the server's own order comes back only with a new visit. */
@Component({
  selector: 'sort-by',
  imports: [IonItem, IonSelect, IonSelectOption],
  template: `
    <ion-item lines="none">
      <ion-select
        label="Sort By :"
        placeholder="Default"
        interface="popover"
        [disabled]="disabled()"
        [value]="order()"
        (ionChange)="chosen.emit($event.detail.value)"
      >
        <ion-select-option value="ASC">{{ rising() }}</ion-select-option>
        <ion-select-option value="DESC">{{ falling() }}</ion-select-option>
      </ion-select>
    </ion-item>
  `,
})
export class SortBy {
  /** The one in force. */
  readonly order = input.required<Order | undefined>();
  /**
   * Wording alone: whatever the label says, this option emits `ASC` and the next one `DESC`.
   */
  readonly rising = input('Price(Low to High)');
  readonly falling = input('Price(High to Low)');
  readonly disabled = input(false);
  readonly chosen = output<Order>();
}
