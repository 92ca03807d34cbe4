import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { isSignedIn, Shop } from '../../providers/shop';
import { PictureNote } from '../../ui/picture-note';
import { IonButton } from '../../ui/toolkit';

/** Stands where a page of the shop has nothing to show, and leads on. */
@Component({
  selector: 'nothing-here',
  imports: [IonButton, PictureNote],
  template: `
    @if (wantsSignIn()) {
      <picture-note text="Sign in to the shop to see this.">
        <ion-button (click)="stack.push('LoginShopPage')">Sign In</ion-button>
      </picture-note>
    } @else {
      <picture-note [text]="text()">
        <ion-button (click)="stack.push('ShoppingpagePage')">Go to the shop</ion-button>
      </picture-note>
    }
  `,
})
export class NothingHere {
  readonly text = input.required<string>();
  /** Whether only a customer has such things; a guest is asked to sign in. */
  readonly own = input(false, { transform: booleanAttribute });

  protected readonly stack = ownStack();
  private readonly isGuest = !isSignedIn(inject(Shop).customer);
  protected readonly wantsSignIn = computed(() => this.own() && this.isGuest);
}
