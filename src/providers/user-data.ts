import { inject, Injectable } from '@angular/core';
import { AsyncStore } from './async-store';
import { EventBus } from './event-bus';
import { LocalStore } from './local-store';

/** Whether the user is signed in, and as whom. */
@Injectable({ providedIn: 'root' })
export class UserData {
  private readonly store = inject(AsyncStore);
  private readonly localStore = inject(LocalStore);
  private readonly events = inject(EventBus);
  private readonly favorites: string[] = [];

  login(username: string): void {
    void this.store.set('hasLoggedIn', true);
    this.setUsername(username);
    this.events.publish('user:login');
  }

  logout(): void {
    void this.store.remove('hasLoggedIn');
    void this.store.remove('username');
    this.events.publish('user:logout');
    void this.store.set('hasLoggedOut', 'true');
    void this.store.set('hasLoggedIn', 'false');
    this.localStore.wipe();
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
}
