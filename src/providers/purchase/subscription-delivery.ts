import { inject, Injectable } from '@angular/core';
import { Entitlement, runs, type SubscriptionRecord } from '../entitlement';
import { Profile } from '../profile';
import { Session } from '../session';
import { EARLIER_SECONDS, type Delivery, type KeptPurchase } from './kept-purchases';

/** What a subscription's purchase keeps: the subscriptions that its buyer had before. */
export type SubscriptionGoods = readonly SubscriptionRecord[];

/** The server begins a subscription as it confirms the payment; its journals open to the searches at once. */
@Injectable({ providedIn: 'root' })
export class SubscriptionDelivery implements Delivery {
  private readonly profile = inject(Profile);
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  async deliver(purchase: KeptPurchase): Promise<KeptPurchase> {
    if (this.session.token) void this.subscriptions();
    return { ...purchase, state: 'done' };
  }

  async hasArrived({ goods }: KeptPurchase): Promise<boolean | undefined> {
    const before = new Set((goods as SubscriptionGoods).map(nameOf));
    const now = await this.subscriptions(EARLIER_SECONDS);
    return now?.some((subscription) => runs(subscription) && !before.has(nameOf(subscription)));
  }

  private async subscriptions(
    seconds?: number,
  ): Promise<readonly SubscriptionRecord[] | undefined> {
    const outcome = await this.profile.getSubscription({ endsSession: false, seconds });
    if (!outcome.ok) return undefined;
    const { subscriptions } = outcome.reply.user;
    this.entitlement.keepJournals(subscriptions, new Date());
    return subscriptions;
  }
}

const nameOf = ({ type, journal, sub, courtId, start, end }: SubscriptionRecord) =>
  [type, journal, sub, courtId, start, end].join('|');
