import { Injectable, signal } from '@angular/core';

export type MenuId = 'loggedOutMenu' | 'loggedInMenu' | 'loggedOutMenuShop' | 'loggedInMenuShop';

/** Which of the four side menus is in effect; one is at a time. */
@Injectable({ providedIn: 'root' })
export class Menus {
  readonly enabled = signal<MenuId>('loggedOutMenu');
  /** No menu opens while this holds. */
  readonly isOff = signal(false);

  enableMenu(loggedIn: boolean): void {
    this.enabled.set(loggedIn ? 'loggedInMenu' : 'loggedOutMenu');
  }

  enableMenushop(loggedInshop: boolean): void {
    this.enabled.set(loggedInshop ? 'loggedInMenuShop' : 'loggedOutMenuShop');
  }
}
