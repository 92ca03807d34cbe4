import { inject, Injectable } from '@angular/core';
import { AsyncStore } from './async-store';
import { EventBus } from './event-bus';
import { LocalStore } from './local-store';

/**
 * Whether the user is signed in, and as whom. `signup`, `loginshop`, `signupshop`, `hasLoggedInshop`,
 * `checkHasSeenTutorial`, `addFavorite`, `removeFavorite`, `filterItems` and `sort_by` are kept for those
 * that know them by name.
 */
@Injectable({ providedIn: 'root' })
export class UserData {
  private readonly store = inject(AsyncStore);
  private readonly localStore = inject(LocalStore);
  private readonly events = inject(EventBus);
  private readonly favorites: string[] = [];
  private readonly items = ['one', 'two', 'three', 'four', 'five', 'six'].map((title) => ({
    title,
  }));

  login(username: string): void {
    void this.store.set('hasLoggedIn', true);
    this.setUsername(username);
    this.events.publish('user:login');
  }

  logout(): void {
    this.leave();
    this.localStore.wipe();
  }

  /** Takes the reader for a visitor from now on, whose session can still be used to buy. */
  leave(): void {
    void this.store.remove('hasLoggedIn');
    void this.store.remove('username');
    this.events.publish('user:logout');
    void this.store.set('hasLoggedOut', 'true');
    void this.store.set('hasLoggedIn', 'false');
  }

  /** Signing out of the shop ends the main session too. */
  logoutshop(): void {
    this.logout();
  }

  setUsername(username: string): void {
    void this.store.set('username', username);
  }

  async getUsername(): Promise<string | null> {
    return (await this.store.get('username')) as string | null;
  }

  async hasLoggedIn(): Promise<boolean> {
    return (await this.store.get('hasLoggedIn')) === true;
  }

  async hasLoggedInshop(): Promise<boolean> {
    return (await this.store.get('hasLoggedInshop')) === true;
  }

  signup(username: string): void {
    void this.store.set('hasLoggedIn', true);
    this.setUsername(username);
    this.events.publish('user1:signup');
  }

  loginshop(username: string): void {
    this.setUsername(username);
    this.events.publish('usershop:loginshop');
  }

  signupshop(username: string): void {
    this.setUsername(username);
    this.events.publish('usershop:signupshop');
  }

  checkHasSeenTutorial(): Promise<unknown> {
    return this.store.get('hasSeenTutorial');
  }

  hasFavorite(sessionName: string): boolean {
    return this.favorites.includes(sessionName);
  }

  addFavorite(sessionName: string): void {
    this.favorites.push(sessionName);
  }

  removeFavorite(sessionName: string): void {
    const index = this.favorites.indexOf(sessionName);
    if (index >= 0) this.favorites.splice(index, 1);
  }

  filterItems(searchTerm: string): { title: string }[] {
    return this.items.filter(({ title }) => title.includes(searchTerm.toLowerCase()));
  }

  /** Compares two records by one of their fields. */
  sort_by<Key extends string, Value>(
    field: Key,
    reverse: boolean,
    primer: (value: Value) => Value = (value) => value,
  ): (a: Record<Key, Value>, b: Record<Key, Value>) => number {
    const sign = reverse ? -1 : 1;
    return (a, b) => {
      const [one, other] = [primer(a[field]), primer(b[field])];
      return one > other ? sign : one < other ? -sign : 0;
    };
  }
}
