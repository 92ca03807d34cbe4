import { inject, Injectable, Injector } from '@angular/core';
import type { Notice } from '../notices';
import { Session } from '../session';
import { UserData } from '../user-data';
import { KeptPurchases } from './kept-purchases';

const SUBSCRIPTIONS_EXPIRED: Notice = {
  text: 'All Subscriptions has been expired',
  position: 'bottom',
};

/** How long a page waits for it, in milliseconds; what takes longer goes on beside the page. */
const PATIENCE = 4000;

/**
 * Ends purchases that were interrupted, before anybody reads that they have nothing. It costs nothing
 * where none is kept: the code that pays is fetched only for one that is.
 */
@Injectable({ providedIn: 'root' })
export class Settlement {
  private readonly kept = inject(KeptPurchases);
  private readonly session = inject(Session);
  private readonly userData = inject(UserData);
  private readonly injector = inject(Injector);
  private hasNews = false;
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

  /** Runs, and answers whether anything was completed since this was asked last. */
  async hasCompleted(): Promise<boolean> {
    await this.run();
    const { hasNews } = this;
    this.hasNews = false;
    return hasNews;
  }

  /** What is paid for may only have been waiting for the network; else the reader can still buy. */
  async handleSubscriptionsExpired(): Promise<void> {
    const { token } = this.session;
    const hasCompleted = await this.hasCompleted();
    // Whoever has signed out meanwhile is no longer concerned.
    if (token !== this.session.token) return;
    if (hasCompleted) return this.session.leadTo('TabsPage');
    this.userData.leave();
    this.session.leadTo('Verifyuser', SUBSCRIPTIONS_EXPIRED);
  }

  private async settle(): Promise<void> {
    const accounts = await this.kept.accounts();
    if (!accounts.length) return;
    const { Payments } = await import('./payments');
    const payments = this.injector.get(Payments);
    const { present } = this.kept;
    for (const account of accounts.filter((one) => present.includes(one))) {
      const settled = await payments.settle(account);
      if (settled.some(({ state }) => state === 'done')) this.hasNews = true;
    }
    // No page waits for the purchases of somebody else.
    for (const account of accounts.filter((one) => !present.includes(one))) {
      payments.settle(account).catch(console.error);
    }
  }
}
