import { inject, Injectable } from '@angular/core';
import { Entitlement, runs, type SubscriptionRecord } from '../entitlement';
import { Profile } from '../profile';
import { EARLIER_SECONDS, KeptPurchases, type Delivery, type KeptPurchase } from './kept-purchases';

/** What a subscription's purchase keeps: the subscriptions that its buyer had before. */
export type SubscriptionGoods = readonly SubscriptionRecord[];

/** The server begins a subscription as it confirms the payment; the searches have to learn what it opens. */
@Injectable({ providedIn: 'root' })
export class SubscriptionDelivery implements Delivery {
  private readonly profile = inject(Profile);
  private readonly entitlement = inject(Entitlement);
  private readonly kept = inject(KeptPurchases);

  /** Whoever has signed out since learns it at the next sign-in. */
  async deliver(purchase: KeptPurchase): Promise<KeptPurchase> {
    const isThere = this.kept.present.includes(purchase.account);
    const isKnown = !isThere || (await this.subscriptions());
    return isKnown ? { ...purchase, state: 'done' } : purchase;
  }

  async hasArrived({ goods }: KeptPurchase): Promise<boolean | undefined> {
    const before = new Set((goods as SubscriptionGoods).map(nameOf));
    const now = await this.subscriptions();
    return now?.some((subscription) => runs(subscription) && !before.has(nameOf(subscription)));
  }

  private async subscriptions(): Promise<readonly SubscriptionRecord[] | undefined> {
    const call = { endsSession: false, seconds: EARLIER_SECONDS };
    const outcome = await this.profile.getSubscription(call);
    if (!outcome.ok) return undefined;
    const { user } = outcome.reply;
    this.entitlement.keepProfile(user, new Date());
    return user.subscriptions;
  }
}

const nameOf = ({ type, journal, sub, courtId, start, end }: SubscriptionRecord) =>
  [type, journal, sub, courtId, start, end].join('|');
