import { inject, Injectable } from '@angular/core';
import { AsyncStore } from '../async-store';

/** The cases whose PDF a reader on trial has paid for; they outlive the session. */
@Injectable({ providedIn: 'root' })
export class PaidPdfs {
  private readonly store = inject(AsyncStore);

  async has(email: string, id: string): Promise<boolean> {
    return (await this.store.get(keyOf(email, id))) === true;
  }

  /** Answers whether it will also be known after a restart. */
  add(email: string, id: string): Promise<boolean> {
    return this.store.set(keyOf(email, id), true);
  }
}

const keyOf = (email: string, id: string) => `paid-pdf/${email}/${id}`;
