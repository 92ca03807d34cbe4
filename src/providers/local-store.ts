import { Injectable } from '@angular/core';

/** Begins the keys that a wipe leaves alone. */
export const KEPT = 'kept:';

/**
 * Texts that belong to the session and to its searches. It is wiped whole at every sign-in and
 * sign-out. A full store refuses a write; that never stops what the user is doing.
 */
@Injectable({ providedIn: 'root' })
export class LocalStore {
  get(key: string): string | null {
    return localStorage.getItem(key);
  }

  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
    } catch {
      console.warn(`The store is full; "${key}" was not kept.`);
    }
  }

  remove(key: string): void {
    localStorage.removeItem(key);
  }

  wipe(): void {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith(KEPT)) localStorage.removeItem(key);
    }
  }

  /** The stored JSON list, or an empty one when there is none that can be read. */
  list(key: string): unknown[] {
    try {
      const value: unknown = JSON.parse(this.get(key) ?? '[]');
      return Array.isArray(value) ? value : [];
    } catch {
      return [];
    }
  }
}
