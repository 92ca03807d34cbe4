import { Component, input, output } from '@angular/core';
import { add, trash } from 'ionicons/icons';
import { IonButton, IonIcon } from '../../ui/toolkit';

/** Below rows that the user adds to: one more, or the last one away; the first stays. */
@Component({
  selector: 'row-buttons',
  imports: [IonButton, IonIcon],
  template: `
    <ion-button fill="clear" [attr.aria-label]="'Add ' + what()" (click)="added.emit()">
      <ion-icon slot="icon-only" [icon]="icons.add" aria-hidden="true" />
    </ion-button>
    <ion-button
      fill="clear"
      [attr.aria-label]="'Remove last ' + what()"
      [disabled]="count() === 1"
      (click)="removed.emit()"
    >
      <ion-icon slot="icon-only" [icon]="icons.trash" aria-hidden="true" />
    </ion-button>
  `,
  styles: `
    :host {
      display: flex;
      justify-content: end;
    }
  `,
})
export class RowButtons {
  protected readonly icons = { add, trash };
  /** What a row holds, for those who hear the buttons. */
  readonly what = input.required<string>();
  readonly count = input.required<number>();
  readonly added = output();
  readonly removed = output();
}
