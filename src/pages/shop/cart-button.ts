import { Component, computed, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { cart } from 'ionicons/icons';
import { ownStack } from '../../providers/navigation';
import { Shop } from '../../providers/shop';
import { IonButton, IonIcon } from '../../ui/toolkit';

/** Leads from a page's header to the cart and tells how much lies in it. */
@Component({
  selector: 'cart-button',
  imports: [IonBadge, IonButton, IonIcon],
  template: `
    <ion-button [attr.aria-label]="label()" (click)="stack.push('CartPage')">
      <ion-icon slot="icon-only" aria-hidden="true" [icon]="cart" />
      <ion-badge color="danger" aria-hidden="true">{{ count() }}</ion-badge>
    </ion-button>
  `,
  styles: `
    :host {
      display: flex;
    }
    /* Out of the badge's way. */
    ion-icon {
      translate: -5px 5px;
    }
    ion-badge {
      position: absolute;
      top: 0;
      right: 0;
      min-width: 18px;
      padding: 3px 5px;
      border-radius: 9px;
      font-size: 11px;
    }
  `,
})
export class CartButton {
  protected readonly cart = cart;
  protected readonly stack = ownStack();
  protected readonly count = inject(Shop).cartCount;
  protected readonly label = computed(() => `Cart, ${this.count() ?? 0} products`);
}
