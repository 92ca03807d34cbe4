import { Component } from '@angular/core';
import { checkmarkCircleOutline } from 'ionicons/icons';
import { ownStack } from '../../../providers/navigation';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';

@Component({
  selector: 'page-completeorder',
  imports: [IonButton, IonContent, IonIcon, PageHeader],
  template: `
    <page-header title="Complete Order" />
    <ion-content>
      <div class="column">
        <ion-icon aria-hidden="true" [icon]="icon" />
        <h1>Your Order Has Been Placed !</h1>
        <ion-button expand="block" (click)="stack.setRoot('ShoppingpagePage')">
          Back to Home
        </ion-button>
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    ion-icon {
      display: block;
      margin: 48px auto 0;
      color: light-dark(#1d6b3a, #86d3a0);
      font-size: 96px;
    }
  `,
})
export class CompleteorderPage {
  protected readonly icon = checkmarkCircleOutline;
  protected readonly stack = ownStack();
}
