import { Component } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { PictureNote } from '../../ui/picture-note';
import { IonButton } from '../../ui/toolkit';

/** Stands on a page of one register entry that was opened at its address, without the entry. */
@Component({
  selector: 'no-entry',
  imports: [IonButton, PictureNote],
  template: `
    <picture-note text="No entry has been chosen yet.">
      <ion-button (click)="stack.setRoot('Plr')">Personal Law Register</ion-button>
    </picture-note>
  `,
})
export class NoEntry {
  protected readonly stack = ownStack();
}
