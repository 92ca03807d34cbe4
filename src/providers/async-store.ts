import { Injectable } from '@angular/core';
import { KEPT } from './local-store';

/**
 * What outlives a session: sign-in flags, remember-me, reminders. Values keep their type.
 * It shares the web view's storage with the `LocalStore`, whose wipe leaves it alone: the first
 * page waits for two of its values, and no other storage answers as soon.
 */
@Injectable({ providedIn: 'root' })
export class AsyncStore {
  /** The stored value, or null. */
  async get(key: string): Promise<unknown> {
    const value = localStorage.getItem(KEPT + key);
    return value === null ? null : (JSON.parse(value) as unknown);
  }

  async set(key: string, value: unknown): Promise<void> {
    localStorage.setItem(KEPT + key, JSON.stringify(value));
  }

  async remove(key: string): Promise<void> {
    localStorage.removeItem(KEPT + key);
  }
}
