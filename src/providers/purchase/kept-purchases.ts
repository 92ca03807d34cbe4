import { inject, Injectable, signal } from '@angular/core';
import type { FormParams } from '../../device/http';
import { AsyncStore } from '../async-store';
import { Entitlement } from '../entitlement';
import { LocalStore } from '../local-store';

/** What one checkout sells. All of it must survive as JSON. */
export interface Purchase {
  /** The checkout's own name: trying again there goes on with what was begun. */
  readonly id: string;
  /** Who buys. */
  readonly account: string;
  readonly kind: 'subscription' | 'pdf' | 'order';
  /** What is bought, in words for the buyer. */
  readonly what: string;
  /** In rupees. */
  readonly amount: number;
  /** What is needed to deliver it. */
  readonly goods: unknown;
  /** The request by which the server confirms a payment; nothing for what is paid on delivery. */
  readonly confirmation?: { readonly path: string; readonly form?: FormParams };
}

/** A purchase that was begun and is not known to have ended well or come to nothing. */
export interface KeptPurchase extends Purchase {
  /** Whether money may have been taken, was taken, or needs no more asking about. */
  readonly state: 'paying' | 'paid' | 'confirmed';
  /** The gateway's name for the try. */
  readonly attempt: string;
  readonly paymentId?: string;
  /** Whether the step that comes next was begun before, and nobody knows how it ended. */
  readonly isDoubtful?: boolean;
  /** Whether the buyer chose to pay again: what becomes of it is still told, but stops nothing. */
  readonly isWaived?: boolean;
  /** Whether it ended well while the buyer was signed out, who has still to read of it. */
  readonly isDelivered?: boolean;
  /** What the buyer was told last about its being open. */
  readonly told?: string;
}

/** What became of a purchase, as it stands now. */
export interface PurchaseEnd {
  readonly status:
    /** Paid for, confirmed and delivered. */
    | 'done'
    /** Paid for, but the server does not confirm it. */
    | 'unconfirmed'
    /** It may stand already; only the buyer can tell, by looking. */
    | 'unclear'
    /** Another one, begun earlier, was completed in its place; the buyer was told. */
    | 'earlier'
    /** It goes on by itself, later. */
    | 'open'
    /** Nothing was bought. */
    | 'nothing';
  readonly purchase: KeptPurchase;
  /** Why the goods were refused, in the seller's own words. */
  readonly reason?: string;
}

export type Delivered =
  | { readonly status: 'done' | 'open' | 'unclear' }
  | { readonly status: 'refused'; readonly reason: string };

/** How one kind of goods reaches its buyer once nothing more is to be paid. */
export interface Delivery {
  /** A doubtful purchase may have been delivered already. */
  deliver(purchase: KeptPurchase): Promise<Delivered>;
  /** Whether the goods have arrived although the server does not confirm their payment any more. */
  hasArrived?(purchase: KeptPurchase): Promise<boolean>;
}

/** How long one question about an earlier purchase may take: others wait meanwhile. */
export const EARLIER_SECONDS = 20;

const KEY = 'purchases';

export const libraryAccount = (email: string) => `library/${email.trim().toLowerCase()}`;
export const shopAccount = (customer: string | null) => `shop/${customer}`;

/** Purchases that are under way, kept across restarts and sessions until they have ended. */
@Injectable({ providedIn: 'root' })
export class KeptPurchases {
  private readonly store = inject(AsyncStore);
  private readonly session = inject(LocalStore);
  private readonly entitlement = inject(Entitlement);

  /** The checkouts of this run that have ended well. */
  readonly done = signal<ReadonlySet<string>>(new Set());

  /** The accounts that are signed in now. */
  get present(): readonly string[] {
    const { email } = this.entitlement;
    const isCustomer = this.session.get('islogin') === 'yes';
    return [
      ...(email ? [libraryAccount(email)] : []),
      ...(isCustomer ? [shopAccount(this.session.get('customer_id'))] : []),
    ];
  }

  /** All whose purchases have still to end, signed in or not. */
  async accounts(): Promise<readonly string[]> {
    return [...new Set((await this.all()).map(({ account }) => account))];
  }

  async of(account: string): Promise<readonly KeptPurchase[]> {
    return (await this.all()).filter((kept) => kept.account === account);
  }

  /** Puts it in the place of the one of that name. */
  async put(purchase: KeptPurchase): Promise<void> {
    const all = await this.all();
    const isKnown = all.some(({ id }) => id === purchase.id);
    await this.keep(
      isKnown ? all.map((kept) => (kept.id === purchase.id ? purchase : kept)) : [...all, purchase],
    );
  }

  async remove({ id }: Pick<Purchase, 'id'>): Promise<void> {
    await this.keep((await this.all()).filter((kept) => kept.id !== id));
  }

  private async all(): Promise<readonly KeptPurchase[]> {
    const kept = await this.store.get(KEY);
    return Array.isArray(kept) ? (kept as readonly KeptPurchase[]) : [];
  }

  private keep(purchases: readonly KeptPurchase[]): Promise<void> {
    return this.store.set(KEY, purchases);
  }
}
