import { inject, Injectable } from '@angular/core';
import { environment } from '../environments/environment';
import { MainServer, type Outcome } from './main-server';

export interface BonusPlan {
  readonly referral_plan: string;
  readonly price_including_GST: string | number;
  readonly referral_bonus_price: string | number;
}

/** An offer that nobody asked for is not worth a word when it does not arrive. */
const SILENT = {
  [environment.solr_code]: null,
  '*': null,
  failed: null,
  offline: null,
  timeout: null,
};

/** What a referral can earn. */
@Injectable({ providedIn: 'root' })
export class BonusPlans {
  private readonly server = inject(MainServer);

  load(): Promise<Outcome<{ bonus_plans: readonly BonusPlan[] }>> {
    return this.server.get('opi/o/referral/bonus', {
      success: 'SUCCESS',
      needs: ['bonus_plans'],
      session: true,
      endsSession: false,
      notices: SILENT,
    });
  }
}
