import { Component } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { PictureNote } from '../../ui/picture-note';
import { IonButton } from '../../ui/toolkit';

/** Stands on a page of the purchase that was opened at its address, without a plan. */
@Component({
  selector: 'no-plan',
  imports: [IonButton, PictureNote],
  template: `
    <picture-note text="No plan has been chosen yet.">
      <ion-button (click)="stack.push('Product')">Subscription Plans</ion-button>
    </picture-note>
  `,
})
export class NoPlan {
  protected readonly stack = ownStack();
}
