import { inject, Injectable } from '@angular/core';
import { LocalStore } from './local-store';
import { Navigation } from './navigation';
import { Notices } from './notices';
import { Overlays } from './overlays';
import type { PageName } from './page-names';
import { UserData } from './user-data';

const EXPIRY_NOTICE = 'Your session has been expired Please log in again.';

/** The token in force, and the two ways in which the server ends a session. */
@Injectable({ providedIn: 'root' })
export class Session {
  private readonly store = inject(LocalStore);
  private readonly userData = inject(UserData);
  private readonly navigation = inject(Navigation);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);

  get token(): string | null {
    return this.store.get('auth_token');
  }

  /** The server expects the token in double quotes. */
  get header(): Record<string, string> {
    return { Authorization: `Bearer "${this.token}"` };
  }

  /** The server no longer accepts the session: signing in again is all that is left to do. */
  handleSessionExpiry(isTold = true): void {
    this.end('LoginPage', isTold ? EXPIRY_NOTICE : undefined);
  }

  handleSubscriptionsExpired(): void {
    this.end('Verifyuser', 'All Subscriptions has been expired');
  }

  /** The notice waits for the page, so that it hangs below that page's header. */
  private end(page: PageName, notice: string | undefined): void {
    void this.overlays.dismissAll();
    this.userData.logout();
    void this.navigation.root.setRoot(page).then(() => {
      if (notice) this.notices.presentToast(notice);
    });
  }
}
