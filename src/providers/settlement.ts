import { inject, Injectable, Injector } from '@angular/core';
import { KeptPurchases } from './kept-purchases';
import { Notices } from './notices';

/** How long a page waits for it, in milliseconds; what takes longer goes on beside the page. */
const PATIENCE = 4000;

/**
 * Ends purchases that were interrupted, before anybody reads that they have nothing. It costs nothing
 * where none is kept: the code that pays is fetched only for one that is.
 */
@Injectable({ providedIn: 'root' })
export class Settlement {
  private readonly kept = inject(KeptPurchases);
  private readonly notices = inject(Notices);
  private readonly injector = inject(Injector);
  private hasNews = false;
  /** The orders of which the buyer was told, in this run, that only a look can tell. */
  private readonly asked = new Set<string>();

  constructor() {
    addEventListener('online', () => void this.run());
  }

  /** For those accounts, or for whoever is signed in now; the buyer reads what was completed. */
  async run(accounts: readonly string[] = this.kept.present): Promise<void> {
    const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));
    await Promise.race([patience, this.settle(accounts).catch(console.error)]);
  }

  /** Runs, and answers whether anything was completed since this was asked last. */
  async hasCompleted(accounts?: readonly string[]): Promise<boolean> {
    await this.run(accounts);
    const { hasNews } = this;
    this.hasNews = false;
    return hasNews;
  }

  private async settle(accounts: readonly string[]): Promise<void> {
    for (const account of accounts) {
      if (!(await this.kept.of(account)).length) continue;
      const { Payments, named } = await import('./payments');
      for (const { status, purchase } of await this.injector.get(Payments).settle(account)) {
        if (status === 'unclear' && !this.asked.has(purchase.id)) {
          this.asked.add(purchase.id);
          void this.notices.presentAlert(
            'Has your order arrived?',
            `The shop did not answer to your order of ${purchase.what}. Please look at "My Order".`,
          );
        }
        if (status !== 'done') continue;
        this.hasNews = true;
        void this.notices.presentAlert('Purchase complete', `${named(purchase)} has gone through.`);
      }
    }
  }
}
