import { inject, Injectable, Injector } from '@angular/core';
import { KeptPurchases } from './kept-purchases';

/** How long a page waits for it, in milliseconds; what takes longer goes on beside the page. */
const PATIENCE = 4000;

/**
 * Ends purchases that were interrupted, before anybody reads that they have nothing. It costs nothing
 * where none is kept: the code that pays is fetched only for one that is.
 */
@Injectable({ providedIn: 'root' })
export class Settlement {
  private readonly kept = inject(KeptPurchases);
  private readonly injector = inject(Injector);
  private hasNews = false;

  constructor() {
    addEventListener('online', () => void this.run());
  }

  /** For whoever is signed in now, who reads what was completed. */
  async run(): Promise<void> {
    const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));
    await Promise.race([patience, this.settle().catch(console.error)]);
  }

  /** Runs, and answers whether anything was completed since this was asked last. */
  async hasCompleted(): Promise<boolean> {
    await this.run();
    const { hasNews } = this;
    this.hasNews = false;
    return hasNews;
  }

  private async settle(): Promise<void> {
    for (const account of this.kept.present) {
      if (!(await this.kept.of(account)).length) continue;
      const { Payments } = await import('./payments');
      const ends = await this.injector.get(Payments).settle(account);
      if (ends.some(({ status }) => status === 'done')) this.hasNews = true;
    }
  }
}
