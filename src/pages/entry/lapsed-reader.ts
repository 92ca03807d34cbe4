import { inject, Injectable } from '@angular/core';
import { Entitlement } from '../../providers/entitlement';
import { Notices } from '../../providers/notices';
import { KeptPurchases, libraryAccount } from '../../providers/purchase/kept-purchases';
import { UserData } from '../../providers/user-data';

/** Whoever has signed in without a subscription left, and has no "Logout". */
@Injectable({ providedIn: 'root' })
export class LapsedReader {
  private readonly entitlement = inject(Entitlement);
  private readonly userData = inject(UserData);
  private readonly kept = inject(KeptPurchases);
  private readonly notices = inject(Notices);

  /** Signs out on the way home; only an open payment still needs the session. */
  async forget(): Promise<void> {
    const { email } = this.entitlement;
    // A sign-in under way has a session, but no name yet.
    if (!email || (await this.userData.hasLoggedIn())) return;
    if ((await this.kept.underway(libraryAccount(email))).length) return;
    this.userData.logout();
    this.notices.presentToast('Logged out successfully', 3000, 'bottom');
  }
}
