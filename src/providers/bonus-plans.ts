import { inject, Injectable } from '@angular/core';
import { MainServer, SILENT, type Outcome } from './main-server';
import { asText, listOf, recordOf, type Reading } from './reading';

const bonusPlan = recordOf({
  referral_plan: asText,
  price_including_GST: asText,
  referral_bonus_price: asText,
});
export type BonusPlan = Reading<typeof bonusPlan>;

/** What a referral can earn. */
@Injectable({ providedIn: 'root' })
export class BonusPlans {
  private readonly server = inject(MainServer);

  load(): Promise<Outcome<{ bonus_plans: readonly BonusPlan[] }>> {
    return this.server.get('opi/o/referral/bonus', {
      success: 'SUCCESS',
      read: recordOf({ bonus_plans: listOf(bonusPlan) }),
      session: true,
      endsSession: false,
      // An offer that nobody asked for is not worth a word when it does not arrive.
      notices: SILENT,
    });
  }
}
