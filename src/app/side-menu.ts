/*
 * Draws the side menu that Menus has enabled and carries out what its rows ask for. Rows, header
 * and subscriber state are computed from the same enabled menu, so they change together. Each
 * action closes the menu first and then navigates or opens the office map; a row that logs out
 * does so after its page has been asked for.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonMenu } from '@ionic/angular/ion-menu';
import { MenuController } from '@ionic/angular/menu-controller';
import { call } from 'ionicons/icons';
import { AppVersion } from '../device/app-version';
import { environment } from '../environments/environment';
import { Drafts } from '../providers/draft';
import { Menus } from '../providers/menus';
import { Navigation } from '../providers/navigation';
import { Notices } from '../providers/notices';
import { OfficeMap } from '../providers/office-map';
import { ShopSignOut } from '../providers/shop-sign-out';
import { UserData } from '../providers/user-data';
import { MenuRows } from '../ui/menu-rows';
import { IonContent, IonHeader, IonIcon } from '../ui/toolkit';
import { Address } from './address';
import { menuRows, type PageInterface } from './menu-rows';

/** The side menu in effect, row by row. */
@Component({
  selector: 'side-menu',
  imports: [IonContent, IonHeader, IonIcon, IonMenu, MenuRows],
  templateUrl: './side-menu.html',
  styleUrl: './side-menu.css',
})
export class SideMenu {
  protected readonly icons = { call };
  protected readonly menus = inject(Menus);
  private readonly menu = inject(MenuController);
  private readonly userData = inject(UserData);
  private readonly drafts = inject(Drafts);
  private readonly shopSignOut = inject(ShopSignOut);
  private readonly navigation = inject(Navigation);
  private readonly notices = inject(Notices);
  private readonly officeMap = inject(OfficeMap);
  protected readonly shown = inject(Address).shown;

  protected readonly office = environment.office;
  protected readonly isSubscriber = computed(() => this.menus.enabled() === 'loggedInMenu');
  protected readonly rows = computed(() => menuRows[this.menus.enabled()]);
  /**
   * The reader's name and address appear only under loggedInMenu and only while there is a reader;
   * otherwise the office fills the header.
   */
  protected readonly header = computed(() => {
    const reader = this.isSubscriber() && this.menus.reader();
    return reader
      ? { title: reader.name, line: reader.address }
      : { title: this.office.name, line: this.office.locality };
  });
  /**
   * Stays empty until the version arrives. A failure is only logged, and the menu works without
   * it.
   */
  protected readonly version = signal('');

  constructor() {
    inject(AppVersion)
      .number()
      .then((version) => this.version.set(version))
      .catch(console.warn);
  }

  protected openPage(row: PageInterface): void {
    // Read before the other steps, because they may put another menu into effect, and the choice
    // of sign-out below depends on the menu in which the row was chosen.
    const signsOutOfShop = row.logsOut && this.menus.enabled() === 'loggedInMenuShop';
    this.close();
    // Not awaited, so a sign-out below may begin while the page is still changing. The row must
    // have a name here, as the ! only silences the compiler.
    void this.navigation.root.setRoot(row.name!, row.params);
    if (!row.logsOut) return;
    // Whoever chooses to go gives up what was changed of the profile; other texts wait.
    this.drafts.drop(' of profile');
    if (signsOutOfShop) this.shopSignOut.run();
    else this.userData.logout();
    this.notices.presentToast('Logged out successfully', 3000, 'bottom');
  }

  protected movetoaccount(): void {
    this.close();
    void this.navigation.root.push('AccountPage');
  }

  protected navigate(): void {
    this.close();
    this.officeMap.open();
  }

  private close(): void {
    void this.menu.close();
  }
}
