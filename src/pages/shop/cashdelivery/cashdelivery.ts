import { Component, inject, input, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Payments } from '../../../providers/purchase/payments';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import type { DeliveryParams } from '../purchase';

/** The second step of the checkout: how the order is paid. */
@Component({
  selector: 'page-cashdelivery',
  imports: [IonButton, IonCheckbox, IonContent, IonRadio, IonRadioGroup, PageHeader],
  template: `
    <page-header title="Cash Delivery" />
    <ion-content>
      <div class="column">
        <ion-radio-group [value]="pay()" (ionChange)="pay.set($event.detail.value)">
          <ion-radio value="VPP" justify="start" labelPlacement="end">
            Value Payable Post(VPP)
          </ion-radio>
          <ion-radio value="RAZORPAY" justify="start" labelPlacement="end" [disabled]="!!obstacle">
            Razor Pay
          </ion-radio>
        </ion-radio-group>
        @if (obstacle) {
          <p class="quiet">{{ obstacle }}</p>
        }
        <div class="terms">
          <ion-checkbox
            labelPlacement="end"
            [checked]="hasAgreed()"
            (ionChange)="hasAgreed.set($event.detail.checked)"
          >
            I Have Read All
          </ion-checkbox>
          <ion-button fill="clear" (click)="terms()">
            <strong>Terms &amp; Conditions</strong>
          </ion-button>
        </div>
        <ion-button expand="block" [disabled]="!hasAgreed()" (click)="next()">
          Countinue
        </ion-button>
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    ion-radio {
      display: flex;
      min-height: 48px;
    }
    .terms {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      margin: var(--gap-small) 0 var(--gap);
    }
    .terms ion-button {
      --padding-start: var(--gap-small);
      --padding-end: var(--gap-small);
    }
  `,
})
export class CashdeliveryPage {
  /** What is bought and where it goes; this step only adds how it is paid. */
  readonly params = input<DeliveryParams>({});

  protected readonly pay = signal<'VPP' | 'RAZORPAY'>('VPP');
  protected readonly hasAgreed = signal(false);
  protected readonly obstacle = inject(Payments).obstacle;
  private readonly stack = ownStack();
  private readonly notices = inject(Notices);

  protected terms(): void {
    void this.notices.presentAlert('Terms And Condition', 'This Is The Terms And Condition', [
      { text: 'Cancel', role: 'cancel' },
      { text: 'OK' },
    ]);
  }

  protected next(): void {
    const { coupon: discoupon, ...order } = this.params();
    const params = { ...order, discoupon, payment: this.pay() };
    void this.stack.push('ConfirmorderPage', params);
  }
}
