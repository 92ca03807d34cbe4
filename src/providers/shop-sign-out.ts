import { inject, Injectable } from '@angular/core';
import { AsyncStore } from './async-store';
import { LocalStore } from './local-store';
import { Navigation } from './navigation';
import { UserData } from './user-data';

/** Signing out of the shop, which leaves the visitor's page beside the shop on the screen. */
@Injectable({ providedIn: 'root' })
export class ShopSignOut {
  private readonly userData = inject(UserData);
  private readonly navigation = inject(Navigation);
  private readonly store = inject(LocalStore);
  private readonly asyncStore = inject(AsyncStore);

  run(): void {
    this.userData.logoutshop();
    void this.navigation.root.insert(0, 'Home');
    this.store.set('islogin', 'no');
    void this.navigation.root.popToRoot();
    void this.asyncStore.set('hasLoggedOutShop', 'true');
  }
}
