import { computed, inject, Injectable, signal } from '@angular/core';
import type { FormParams } from '../../device/http';
import { Locks } from '../../device/locks';
import { AsyncStore } from '../async-store';
import { Entitlement } from '../entitlement';
import { EventBus } from '../event-bus';
import { KEPT, LocalStore } from '../local-store';
import type { Pieces } from '../ordered-cart';
import { asJson } from '../reading';

/** What one checkout sells. All of it must survive as JSON. */
export interface Purchase {
  /** The same for the same goods of one checkout: trying again there goes on with what was begun. */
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

/** A purchase that was begun, as far as it has come. */
export interface KeptPurchase extends Purchase {
  readonly state:
    /** Money may have been taken; the gateway can tell. */
    | 'paying'
    /** Money was taken, and the server has still to answer for it. */
    | 'paid'
    /** Money was taken, but the server does not know of it. */
    | 'unconfirmed'
    /** Nothing more is to be paid, and the goods were not asked for yet. */
    | 'confirmed'
    /** An order may have arrived at the shop; unless its list tells, only the buyer can. */
    | 'sent'
    /** The shop does not take an order that is paid; only the buyer can have it sent again. */
    | 'refused'
    | 'done'
    /** Nothing was bought. */
    | 'nothing';
  /** The gateway's name for the try. */
  readonly attempt: string;
  readonly paymentId?: string;
  /** Why the goods did not come, in words for the buyer. */
  readonly reason?: string;
  /** How often each product stood in the customer's orders before this one was sent, if that is known. */
  readonly before?: readonly number[];
  /** What lay in the cart when the order was sent. */
  readonly inCart?: Pieces;
  /** Until when an order that was sent may still arrive. */
  readonly until?: number;
  /** The purchase that the buyer chose to make beside it, by its name. */
  readonly waivedFor?: string;
  /** What the buyer was told last of it. */
  readonly told?: string;
  /** When it was bought. */
  readonly boughtAt?: number;
}

/** How one kind of goods reaches its buyer once nothing more is to be paid. */
export interface Delivery {
  /** Answers how far it came. */
  deliver(purchase: KeptPurchase): Promise<KeptPurchase>;
  /**
   * Whether the goods have arrived although the server does not confirm their payment; nothing when that
   * cannot be learned now.
   */
  hasArrived?(purchase: KeptPurchase): Promise<boolean | undefined>;
}

/** How long one question about an earlier purchase may take: its buyer may be waiting. */
export const EARLIER_SECONDS = 20;

/** For how many milliseconds an order whose answer was lost may still be on its way to the shop. */
export const LATEST = 120_000;

const KEY = 'purchases/';

export const libraryAccount = (email: string) => `library/${email.trim().toLowerCase()}`;
export const shopAccount = (customer: string | null) => `shop/${customer}`;

/** Each account's purchases, kept across restarts and sessions. Whoever changes them holds its lock. */
@Injectable({ providedIn: 'root' })
export class KeptPurchases {
  private readonly store = inject(AsyncStore);
  private readonly localStore = inject(LocalStore);
  private readonly entitlement = inject(Entitlement);
  private readonly locks = inject(Locks);

  /** What was bought while this window was open, in whichever window. */
  private readonly bought = signal<readonly KeptPurchase[]>([]);
  readonly done = computed(() => new Set(this.bought().map(({ id }) => id)));

  constructor() {
    inject(EventBus).subscribe('user:logout', () => this.forget());
    addEventListener('storage', ({ key, newValue }) => {
      if (key?.startsWith(KEPT + KEY)) this.remember(purchasesIn(asJson(newValue)));
    });
  }

  /** The accounts that are signed in now. */
  get present(): readonly string[] {
    const { email } = this.entitlement;
    const isCustomer = this.localStore.get('islogin') === 'yes';
    return [
      ...(email ? [libraryAccount(email)] : []),
      ...(isCustomer ? [shopAccount(this.localStore.get('customer_id'))] : []),
    ];
  }

  /** All who have purchases under way, signed in or not. */
  async accounts(): Promise<readonly string[]> {
    const accounts = this.known();
    const underway = await Promise.all(accounts.map((account) => this.underway(account)));
    return accounts.filter((_, at) => underway[at].length);
  }

  /** What has still to end, or has ended without its buyer's knowledge. */
  async underway(account: string): Promise<readonly KeptPurchase[]> {
    return (await this.all(account)).filter((kept) => !isOver(kept));
  }

  /** What was bought since then; a clock that was set back makes nothing new. */
  async boughtSince(account: string, time: number): Promise<readonly KeptPurchase[]> {
    this.remember(await this.all(account));
    return this.bought().filter(
      ({ account: buyer, boughtAt = 0 }) =>
        buyer === account && boughtAt >= time && boughtAt <= Date.now(),
    );
  }

  /** Answers whether it will also be there after a restart; a full device refuses it. */
  async put(purchase: KeptPurchase): Promise<boolean> {
    const { account, attempt, state, boughtAt = Date.now() } = purchase;
    const kept = state === 'done' ? { ...purchase, boughtAt } : purchase;
    this.remember([kept]);
    const others = (await this.all(account)).filter((other) => other.attempt !== attempt);
    return this.write(account, [...others, kept]);
  }

  /** Nobody who has signed out is told of by what was bought. */
  private forget(): void {
    for (const account of this.known()) {
      void this.locks.hold(account, async () => this.write(account, await this.underway(account)));
    }
  }

  private async write(account: string, purchases: readonly KeptPurchase[]): Promise<boolean> {
    const kept = purchases
      .filter((one) => one.state !== 'nothing' || !isOver(one))
      .map((one) => (isOver(one) ? { ...one, goods: null } : one));
    if (kept.length) return this.store.set(KEY + account, kept);
    await this.store.remove(KEY + account);
    return true;
  }

  private known(): readonly string[] {
    return this.store.keys(KEY).map((key) => key.slice(KEY.length));
  }

  private async all(account: string): Promise<readonly KeptPurchase[]> {
    return purchasesIn(await this.store.get(KEY + account));
  }

  private remember(purchases: readonly KeptPurchase[]): void {
    const known = this.done();
    const news = purchases.filter(({ id, state }) => state === 'done' && !known.has(id));
    if (news.length) this.bought.update((bought) => [...bought, ...news]);
  }
}

const purchasesIn = (kept: unknown) =>
  Array.isArray(kept) ? (kept as readonly KeptPurchase[]) : [];

/** Whether an order that was sent may still be on its way; a clock that was set back must not keep it so. */
export function mayArrive({ until = 0 }: KeptPurchase): boolean {
  const left = until - Date.now();
  return left > 0 && left <= LATEST;
}

/** What there is to tell of a purchase; a buyer who has heard it need not hear it again. */
export const newsIn = ({ state, reason }: KeptPurchase) => reason ?? state;

const isOver = (kept: KeptPurchase) =>
  (kept.state === 'done' || kept.state === 'nothing') && kept.told === newsIn(kept);
