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
  /** What a full device refuses is held while the app runs, until another window has stored something newer. */
  private readonly refused = new Map<
    string,
    { readonly text: string; readonly stood: string | null }
  >();

  /** The stored value, or null; so too for one that can no longer be read. */
  async get(key: string): Promise<unknown> {
    const stands = this.store.get(KEPT + key);
    const held = this.refused.get(key);
    return asJson(held?.stood === stands ? held.text : stands) ?? null;
  }

  /** Answers whether it will outlive the app. */
  async set(key: string, value: unknown): Promise<boolean> {
    const text = JSON.stringify(value);
    this.store.set(KEPT + key, text);
    const stood = this.store.get(KEPT + key);
    if (stood === text) this.refused.delete(key);
    else this.refused.set(key, { text, stood });
    return stood === text;
  }

  async remove(key: string): Promise<void> {
    this.refused.delete(key);
    this.store.remove(KEPT + key);
  }

  /** All keys that begin so. */
  keys(start: string): readonly string[] {
    const kept = this.store.keys(KEPT + start);
    const held = [...this.refused.keys()].filter((key) => key.startsWith(start));
    return [...new Set([...kept.map((key) => key.slice(KEPT.length)), ...held])];
  }
}
