import { inject, Injectable } from '@angular/core';
import { LocalStore } from './local-store';
import { Navigation } from './navigation';
import { Notices, type Notice } from './notices';
import { Overlays } from './overlays';
import type { PageName } from './page-names';
import { Settlement } from './settlement';
import { UserData } from './user-data';

const EXPIRY_NOTICE = 'Your session has been expired Please log in again.';
const SUBSCRIPTIONS_EXPIRED: Notice = {
  text: 'All Subscriptions has been expired',
  position: 'bottom',
};

/** The token in force, and the two ways in which the server ends a session. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly store = inject(LocalStore);
  private readonly userData = inject(UserData);
  private readonly navigation = inject(Navigation);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly settlement = inject(Settlement);

  get token(): string | null {
    return this.store.get('auth_token');
  }

  /** The server expects the token in double quotes. */
  get header(): Record<string, string> {
    return { Authorization: `Bearer "${this.token}"` };
  }

  /** The server no longer accepts the session: signing in again is all that is left to do. */
  handleSessionExpiry(isTold = true): void {
    this.userData.logout();
    this.leadTo('LoginPage', isTold ? { text: EXPIRY_NOTICE } : undefined);
  }

  /** What is paid for may only have been waiting for the network; else the reader can still buy. */
  async handleSubscriptionsExpired(): Promise<void> {
    const { token } = this;
    const hasCompleted = await this.settlement.hasCompleted();
    // Whoever has signed out meanwhile is no longer concerned.
    if (token !== this.token) return;
    if (hasCompleted) return this.leadTo('TabsPage');
    this.userData.leave();
    this.leadTo('Verifyuser', SUBSCRIPTIONS_EXPIRED);
  }

  /** The notice waits for the page, so that it hangs below that page's header. */
  private leadTo(page: PageName, notice?: Notice): void {
    void this.overlays.dismissAll();
    void this.navigation.root.setRoot(page).then(() => {
      if (notice) this.notices.tell(notice);
    });
  }
}
