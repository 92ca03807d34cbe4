import { Injectable } from '@angular/core';

/** Work that must not run twice at a time, in whichever windows the app is open. */
@Injectable({ providedIn: 'root' })
export class Locks {
  /** Where the web view has no locks, such as at an insecure address, each window keeps its own order. */
  private readonly turns = new Map<string, Promise<unknown>>();

  /** Begins once nobody else holds the lock of that name. */
  async hold<T>(name: string, work: () => Promise<T>): Promise<T> {
    const { locks } = navigator as Partial<Navigator>;
    if (locks) return locks.request(name, work);
    const done = (this.turns.get(name) ?? Promise.resolve()).then(work);
    const turn = done.catch(() => undefined);
    this.turns.set(name, turn);
    return done;
  }
}
