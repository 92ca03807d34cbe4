import { Component, inject, input, signal, type OnInit } from '@angular/core';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { AsyncStore } from '../../../providers/async-store';
import { Overlays } from '../../../providers/overlays';
import { BonusPlans, type BonusPlan } from './bonus-plans';

/** What a referral can earn, shown to a visitor until it was closed once. */
@Component({
  selector: 'page-banner',
  imports: [IonButton, IonContent],
  template: `
    <ion-content>
      <ion-button class="close" fill="clear" (click)="dismiss()">Close X</ion-button>
      @for (plan of data(); track plan) {
        <dl>
          <dt>Package Name</dt>
          <dd>{{ plan.referral_plan }}</dd>
          <dt>Package Price</dt>
          <dd>{{ plan.price_including_GST }}</dd>
        </dl>
      }
    </ion-content>
  `,
  styleUrl: './banner.css',
})
export class Banner implements OnInit {
  /** Opened at its address, the page has none and asks for them itself. */
  readonly plans = input<readonly BonusPlan[]>();

  private readonly bonusPlans = inject(BonusPlans);
  private readonly overlays = inject(Overlays);
  private readonly store = inject(AsyncStore);

  protected readonly data = signal<readonly BonusPlan[]>([]);

  ngOnInit(): void {
    void this.show();
  }

  protected async dismiss(): Promise<void> {
    await this.overlays.close();
    await this.store.set('seen', 'true');
  }

  private async show(): Promise<void> {
    this.data.set(this.plans() ?? (await this.bonusPlans.load()));
  }
}
