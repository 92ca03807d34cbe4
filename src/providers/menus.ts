import { inject, Injectable, signal } from '@angular/core';
import { LocalStore } from './local-store';

export type MenuId = 'loggedOutMenu' | 'loggedInMenu' | 'loggedOutMenuShop' | 'loggedInMenuShop';

/** How the menu names whoever is signed in. */
interface Reader {
  readonly name: string | null;
  readonly address: string | null;
}

/** Which of the four side menus is in effect; one is at a time. */
@Injectable({ providedIn: 'root' })
export class Menus {
  readonly enabled = signal<MenuId>('loggedOutMenu');
  /** No menu opens while this holds. */
  readonly isOff = signal(false);
  /** Whoever is signed in to the library; a token alone, as of an expired subscriber, is not enough. */
  readonly reader = signal<Reader | undefined>(undefined);
  private readonly store = inject(LocalStore);

  enableMenu(loggedIn: boolean): void {
    this.reader.set(loggedIn ? this.named() : undefined);
    this.enabled.set(loggedIn ? 'loggedInMenu' : 'loggedOutMenu');
  }

  enableMenushop(loggedInshop: boolean): void {
    this.enabled.set(loggedInshop ? 'loggedInMenuShop' : 'loggedOutMenuShop');
  }

  /** The shop and the library have menus of their own, which follow the page that shows. */
  enableFor(isShop: boolean): void {
    if (isShop) this.enableMenushop(this.store.get('islogin') === 'yes');
    else this.enabled.set(this.isReader ? 'loggedInMenu' : 'loggedOutMenu');
  }

  /** Shows the name and address that are kept now. */
  rename(): void {
    if (this.isReader) this.reader.set(this.named());
  }

  /** Whether someone is signed in to the library. */
  get isReader(): boolean {
    return this.reader() !== undefined;
  }

  private named(): Reader {
    return { name: this.store.get('na'), address: this.store.get('add') };
  }
}
