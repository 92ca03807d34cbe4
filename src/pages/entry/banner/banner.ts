import { Component, inject, signal } from '@angular/core';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { AsyncStore } from '../../../providers/async-store';
import { MainServer } from '../../../providers/main-server';
import { Overlays } from '../../../providers/overlays';

interface BonusPlan {
  readonly referral_plan: string;
  readonly price_including_GST: string;
}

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
export class Banner {
  private readonly server = inject(MainServer);
  private readonly overlays = inject(Overlays);
  private readonly store = inject(AsyncStore);

  protected readonly data = signal<readonly BonusPlan[]>([]);

  constructor() {
    void this.load();
  }

  protected async dismiss(): Promise<void> {
    await this.overlays.close();
    await this.store.set('seen', 'true');
  }

  /** An offer that does not arrive is not worth a word, a server that is down neither. */
  private async load(): Promise<void> {
    const outcome = await this.server.get<{ bonus_plans: BonusPlan[] }>('opi/o/referral/bonus', {
      success: 'SUCCESS',
      session: true,
      endsSession: false,
    });
    if (outcome.ok) this.data.set(outcome.reply.bonus_plans);
  }
}
