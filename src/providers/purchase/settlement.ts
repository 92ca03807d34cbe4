import { inject, Injectable, Injector } from '@angular/core';
import { Entitlement } from '../entitlement';
import type { Notice } from '../notices';
import { Session } from '../session';
import { UserData } from '../user-data';
import { KeptPurchases, libraryAccount } from './kept-purchases';

const SUBSCRIPTIONS_EXPIRED: Notice = {
  text: 'All Subscriptions has been expired',
  position: 'bottom',
};

/** How long a page waits for it, in milliseconds; what takes longer goes on beside the page. */
const PATIENCE = 4000;
/** The same for whoever would be signed out otherwise. */
const LONG_PATIENCE = 30_000;

/**
 * Ends purchases that were interrupted, before anybody reads that they have nothing. It costs nothing
 * where none is kept: the code that pays is fetched only for one that is.
 */
@Injectable({ providedIn: 'root' })
export class Settlement {
  private readonly kept = inject(KeptPurchases);
  private readonly session = inject(Session);
  private readonly userData = inject(UserData);
  private readonly entitlement = inject(Entitlement);
  private readonly injector = inject(Injector);
  /** When it was asked last whether anything was completed. */
  private asked = Date.now();
  /** One for all pages that are opened while something hangs. */
  private patience?: Promise<void>;

  constructor() {
    addEventListener('online', () => void this.run());
  }

  /** Whoever is signed in now reads what was completed; all others do at their next sign-in. */
  async run(): Promise<void> {
    this.patience ??= new Promise((resolve) => setTimeout(resolve, PATIENCE));
    const settled = this.settle()
      .catch(console.error)
      .finally(() => (this.patience = undefined));
    await Promise.race([this.patience, settled]);
  }

  /** Runs, and answers whether anything was completed since this was asked last, in whichever window. */
  async hasCompleted(): Promise<boolean> {
    await this.run();
    return this.hasNews();
  }

  /**
   * What is paid for may only have been waiting for the network; else the reader can still buy. Nobody is
   * signed out while a payment is open.
   */
  async handleSubscriptionsExpired(): Promise<void> {
    const { token } = this.session;
    const patience = new Promise((resolve) => setTimeout(resolve, LONG_PATIENCE));
    await Promise.race([patience, this.settle().catch(console.error)]);
    const hasNews = await this.hasNews();
    const underway = await this.kept.underway(this.reader);
    // Whoever has signed out meanwhile is no longer concerned.
    if (token !== this.session.token) return;
    if (hasNews) return this.session.leadTo('TabsPage');
    const isOpen = underway.some(({ state }) => state !== 'unconfirmed');
    if (isOpen) return this.session.leadTo('Verifyuser');
    this.userData.leave();
    this.session.leadTo('Verifyuser', SUBSCRIPTIONS_EXPIRED);
  }

  private async hasNews(): Promise<boolean> {
    const { asked } = this;
    this.asked = Date.now();
    return (await this.kept.boughtSince(this.reader, asked)).length > 0;
  }

  private get reader(): string {
    return libraryAccount(this.entitlement.email);
  }

  private async settle(): Promise<void> {
    const accounts = await this.kept.accounts();
    if (!accounts.length) return;
    const { Payments } = await import('./payments');
    const payments = this.injector.get(Payments);
    const { present } = this.kept;
    for (const account of accounts.filter((one) => present.includes(one))) {
      await payments.settle(account);
    }
    // No page waits for the purchases of somebody else.
    for (const account of accounts.filter((one) => !present.includes(one))) {
      payments.settle(account).catch(console.error);
    }
  }
}
