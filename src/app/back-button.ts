import { inject, Injectable } from '@angular/core';
import { AppExit } from '../device/app-exit';
import { Menus } from '../providers/menus';
import { Navigation } from '../providers/navigation';
import { Notices } from '../providers/notices';
import { Overlays } from '../providers/overlays';
import type { PageName } from '../providers/page-names';

/** Pages where going back from the root of a stack means leaving the app. */
const EXIT_PAGES = new Set<PageName | undefined>([
  'Schedule',
  'LatestPage',
  'Terms',
  'AboutusPage',
  'Contact',
  'Privacy',
  'Tutorial',
  'Disclaimer',
  'SignupPage',
  'LoginPage',
]);

/** The device's back button. It acts on what the user sees; an open side menu stays. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly navigation = inject(Navigation);
  private readonly overlays = inject(Overlays);
  private readonly notices = inject(Notices);
  private readonly menus = inject(Menus);
  private readonly appExit = inject(AppExit);

  async press(): Promise<void> {
    if (this.overlays.dismissTop()) return;
    const stack = await this.navigation.active();
    const top = await stack.top();
    if (!top) return;
    if (await stack.canGoBack()) await stack.back();
    else if (EXIT_PAGES.has(top.row?.name)) this.askToExit();
    else await this.navigation.root.setRoot(this.homeOf(top.row?.name));
  }

  /** Whoever is not signed in to the library has no dashboard there, but may be in the shop. */
  private homeOf(page: PageName | undefined): PageName {
    if (this.menus.isReader) return 'TabsPage';
    const isBesideShop = !this.menus.enabled().endsWith('Shop') || page === 'ShoppingpagePage';
    return isBesideShop ? 'LatestPage' : 'ShoppingpagePage';
  }

  private askToExit(): void {
    void this.notices.presentAlert('Are you sure you want to exit?', undefined, [
      { text: 'NO', role: 'cancel' },
      { text: 'YES', handler: () => void this.appExit.exit() },
    ]);
  }
}
