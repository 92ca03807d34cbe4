import { Injectable } from '@angular/core';
import { asJson } from './reading';

/** Begins the keys that a wipe leaves alone. */
export const KEPT = 'kept:';

export const STORAGE_REFUSED =
  'The app must store your session on this device, and the device refuses it. Allow this site to store data, or free some space, and try again.';

/** The web view's storage; undefined where the user has forbidden it. */
export const storage = openStorage();

function openStorage(): Storage | undefined {
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

/**
 * Texts that belong to the session and to its searches. It is wiped whole at every sign-in and
 * sign-out. A full store refuses a write; that never stops what the user is doing.
 */
@Injectable({ providedIn: 'root' })
export class LocalStore {
  get(key: string): string | null {
    return storage?.getItem(key) ?? null;
  }

  set(key: string, value: string): void {
    try {
      storage?.setItem(key, value);
    } catch {
      console.warn(`The store is full; "${key}" was not kept.`);
    }
  }

  /** Whether the device keeps anything at all for the app; without that, nobody stays signed in. */
  canKeep(): boolean {
    this.set('probe', 'kept');
    const isKept = this.get('probe') === 'kept';
    this.remove('probe');
    return isKept;
  }

  remove(key: string): void {
    storage?.removeItem(key);
  }

  keys(start = ''): readonly string[] {
    return Object.keys(storage ?? {}).filter((key) => key.startsWith(start));
  }

  wipe(): void {
    for (const key of this.keys()) {
      if (!key.startsWith(KEPT)) this.remove(key);
    }
  }

  /** The stored JSON list, or an empty one when there is none that can be read. */
  list(key: string): unknown[] {
    const value = asJson(this.get(key));
    return Array.isArray(value) ? value : [];
  }
}
