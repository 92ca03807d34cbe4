/*
 * Draws the frame of the app and runs its start. The constructor hooks up listeners and page-wide
 * helpers, then starts several chains that run side by side: the first page after the first
 * render, the work that waits for the platform, and the settlement. The promise of the first page
 * ties them together, since the notices, the other pages and the message about a failed request
 * wait for it. Later, login events and the page shown in the address decide which side menu is
 * enabled.
 */
import { NgComponentOutlet } from '@angular/common';
import {
  afterNextRender,
  Component,
  effect,
  inject,
  signal,
  untracked,
  type Type,
} from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonNav } from '@ionic/angular/ion-nav';
import { IonSplitPane } from '@ionic/angular/ion-split-pane';
import { Analytics } from '../device/analytics';
import { HardwareBack } from '../device/hardware-back';
import { painted } from '../device/painted';
import { Platform } from '../device/platform';
import { Splash } from '../device/splash';
import { StatusBar } from '../device/status-bar';
import { environment } from '../environments/environment';
import { AsyncStore } from '../providers/async-store';
import { ECitations } from '../providers/e-citations';
import { EventBus } from '../providers/event-bus';
import { Menus } from '../providers/menus';
import { Navigation } from '../providers/navigation';
import { Notices } from '../providers/notices';
import { Overlays } from '../providers/overlays';
import type { PageName } from '../providers/page-names';
import { Settlement } from '../providers/purchase/settlement';
import { UserData } from '../providers/user-data';
import { Address } from './address';
import { BackButton } from './back-button';
import { closeUnderNotices, hidePagesBehind, nameDialogs } from './dialogs';
import { chooseFirstPage, pageWithin } from './first-page';
import { makeRoomForKeyboard } from './keyboard';
import { guideFocus } from './page-focus';
import { fetchAllPages, isOfShop } from './pages';

/** The root screen: the side menu and the root stack. It starts the app and chooses its first page. */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonNav, IonSplitPane, NgComponentOutlet],
  template: `
    <ion-app [class.shop]="menus.enabled().endsWith('Shop')">
      <ion-split-pane when="xl" contentId="app">
        <ng-container *ngComponentOutlet="menu()" />
        <ion-nav id="app" swipeGesture="false" />
      </ion-split-pane>
    </ion-app>
  `,
})
export class ConferenceApp {
  protected readonly menus = inject(Menus);
  /**
   * Null until the side menu's code has arrived; the outlet draws nothing for null, so the first
   * page can show without it.
   */
  protected readonly menu = signal<Type<unknown> | null>(null);
  private readonly firstPageShown: Promise<void>;
  private readonly userData = inject(UserData);
  private readonly navigation = inject(Navigation);
  private readonly eCitations = inject(ECitations);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly address = inject(Address);
  private readonly analytics = inject(Analytics);
  private readonly splash = inject(Splash);
  private readonly statusBar = inject(StatusBar);
  private readonly hardwareBack = inject(HardwareBack);
  private readonly backButton = inject(BackButton);

  /**
   * Every inject() call, also those inside the helpers called here, must run synchronously in the
   * constructor; after an await or in a later callback there is no injection context.
   */
  constructor() {
    this.listenToLoginEvents();
    this.followPage();
    guideFocus();
    nameDialogs();
    afterNextRender(hidePagesBehind);
    closeUnderNotices();
    makeRoomForKeyboard();
    const first = chooseFirstPage(inject(AsyncStore));
    void this.userData.hasLoggedIn().then((loggedIn) => this.menus.enableMenu(loggedIn));
    // The root stack's element exists only after the template has rendered, hence the wait.
    // Resolving with the promise of openFirstPage makes this one settle when that method is
    // through, not at the render.
    this.firstPageShown = new Promise((shown) =>
      afterNextRender(() => shown(first.then((page) => this.openFirstPage(page)))),
    );
    void this.firstPageShown.then(() => this.notices.fetch()).then(fetchAllPages);
    void inject(Settlement).run();
    const platform = inject(Platform);
    // Runs again when the ready signal changes, and ends itself at the first true value, so
    // platformReady is called once.
    const ready = effect(() => {
      if (!platform.ready()) return;
      ready.destroy();
      void this.platformReady();
    });
  }

  /** An address that the app was opened at opens above the first page, so that Back leads home. */
  private async openFirstPage(first: PageName): Promise<void> {
    // Must come before setPages: it reads the address the app was opened at, and starts the
    // listener that writes each newly shown page into the address.
    const asked = this.address.follow();
    // With 'TabsPage' first, an address of 'Act' gives the stack TabsPage, Act. An address of
    // 'Schedule' adds nothing, because the tabs already begin with that page.
    const above =
      asked && ![first, pageWithin(first)].includes(asked.row.name)
        ? [{ page: asked.row.name, params: asked.params }]
        : [];
    await this.navigation.root.setPages([{ page: first }, ...above]);
    await this.navigation.settled();
    // What the first page does not need waits until that page is on screen.
    await painted();
    // Not awaited, so whoever waits for the first page does not wait for the menu too.
    void this.fetchMenu();
  }

  /** Hardly anything can be reached without it, so a request lost on the way is made again. */
  private async fetchMenu(): Promise<void> {
    try {
      this.menu.set((await import('./side-menu')).SideMenu);
    } catch {
      // Tries again every 3 seconds, without a limit, until the import succeeds.
      setTimeout(() => void this.fetchMenu(), 3000);
    }
  }

  private async platformReady(): Promise<void> {
    // Left to run by itself, as it may wait for the first page and would hold up the steps below.
    void this.getcitation();
    this.overlays.dismissTop();
    this.analytics.start(environment.analyticsId);
    setTimeout(() => void this.splash.hide(), 100);
    // The same press() also serves the browser's Back, through Address, so both follow one set of
    // rules.
    this.hardwareBack.install(() => void this.backButton.press());
    await this.statusBar.useDefaultStyle();
  }

  /** Tells at once when the server is down or out of reach. */
  private async getcitation(): Promise<void> {
    const outcome = await this.eCitations.load({ session: true });
    if (outcome.ok || outcome.failure.kind === 'code' || outcome.failure.kind === 'down') return;
    // The notice hangs below the page's header, so that header must be there.
    await this.firstPageShown;
    this.notices.presentError(outcome.failure.text);
  }

  /** The contacts stand in the menus of both. */
  private followPage(): void {
    effect(() => {
      // The only signal this effect should follow; untracked keeps those read inside enableFor
      // from running it again. On 'Contact' the menu stays as it was.
      const page = this.address.shown();
      if (page && page !== 'Contact') untracked(() => this.menus.enableFor(isOfShop(page)));
    });
  }

  private listenToLoginEvents(): void {
    const events = inject(EventBus);
    events.subscribe('user:login', () => this.menus.enableMenu(true));
    events.subscribe('user:signup', () => this.menus.enableMenu(true));
    events.subscribe('user:logout', () => this.menus.enableMenu(false));
    // Unlike signing up for the shop, signing in also replaces the root stack with 'LatestPage'.
    events.subscribe('usershop:loginshop', () => {
      void this.navigation.root.setRoot('LatestPage');
      this.menus.enableMenushop(true);
    });
    events.subscribe('usershop:signupshop', () => this.menus.enableMenushop(true));
    events.subscribe('usershop:logoutshop', () => this.menus.enableMenushop(false));
  }
}
