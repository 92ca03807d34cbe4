import { Component } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { NothingFound } from '../../ui/nothing-found';
import { IonButton } from '../../ui/toolkit';

/** Stands on a page of the purchase that was opened at its address, without a plan. */
@Component({
  selector: 'no-plan',
  imports: [IonButton, NothingFound],
  template: `
    <nothing-found text="No plan has been chosen yet." />
    <ion-button class="ion-margin" expand="block" (click)="stack.push('Product')">
      Subscription Plans
    </ion-button>
  `,
})
export class NoPlan {
  protected readonly stack = ownStack();
}
