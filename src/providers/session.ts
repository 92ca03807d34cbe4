import { inject, Injectable } from '@angular/core';
import { LocalStore } from './local-store';
import { Navigation } from './navigation';
import { Notices, type Notice } from './notices';
import { Overlays } from './overlays';
import type { PageName } from './page-names';
import { UserData } from './user-data';

const EXPIRY_NOTICE = 'Your session has been expired Please log in again.';

/** The token in force, and what follows when the server no longer accepts it. */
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
    this.userData.logout();
    this.leadTo('LoginPage', isTold ? { text: EXPIRY_NOTICE } : undefined);
  }

  /** Opens it in place of all that is open. The notice waits for the page, so that it hangs below that page's header. */
  leadTo(page: PageName, notice?: Notice): void {
    void this.overlays.dismissAll();
    void this.navigation.root.setRoot(page).then(() => {
      if (notice) this.notices.tell(notice);
    });
  }
}
