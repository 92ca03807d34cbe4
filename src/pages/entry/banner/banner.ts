import { Component, inject, input, signal, type OnInit } from '@angular/core';
import { IonContent } from '../../../ui/toolkit';
import { AsyncStore } from '../../../providers/async-store';
import { BonusPlans, type BonusPlan } from '../../../providers/bonus-plans';
import { PageHeader } from '../../../ui/page-header';

/** What a referral can earn, shown to a visitor until it was closed once. */
@Component({
  selector: 'page-banner',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="Referral Bonus" (closed)="store.set('seen', 'true')" />
    <ion-content>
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
  protected readonly store = inject(AsyncStore);

  protected readonly data = signal<readonly BonusPlan[]>([]);

  ngOnInit(): void {
    void this.show();
  }

  private async show(): Promise<void> {
    this.data.set(this.plans() ?? (await this.bonusPlans.load()));
  }
}
