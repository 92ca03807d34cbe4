import { Injectable } from '@angular/core';
import { KEPT, LocalStore } from './local-store';
import { asJson } from './reading';

/**
 * What outlives a session: sign-in flags, remember-me, reminders. Values keep their type.
 * It shares the web view's storage with the `LocalStore`, whose wipe leaves it alone: the first
 * page waits for two of its values, and no other storage answers as soon.
 */
@Injectable({ providedIn: 'root' })
export class AsyncStore {
  private readonly store = new LocalStore();

  /** The stored value, or null; so too for one that can no longer be read. */
  async get(key: string): Promise<unknown> {
    return asJson(this.store.get(KEPT + key)) ?? null;
  }

  async set(key: string, value: unknown): Promise<void> {
    this.store.set(KEPT + key, JSON.stringify(value));
  }

  async remove(key: string): Promise<void> {
    this.store.remove(KEPT + key);
  }
}
