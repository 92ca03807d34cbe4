import { Injectable } from '@angular/core';

const RECORDS = 'values';

/**
 * What outlives a session: sign-in flags, remember-me, reminders. Values keep their type.
 * Operations take effect in the order in which they were asked for.
 */
@Injectable({ providedIn: 'root' })
export class AsyncStore {
  private readonly database = new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open('app', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(RECORDS);
    opening.onsuccess = () => resolve(opening.result);
    opening.onerror = () => reject(opening.error ?? new Error('The store does not open.'));
  });

  async get(key: string): Promise<unknown> {
    const value: unknown = await this.run('readonly', (values) => values.get(key));
    return value ?? null;
  }

  async set(key: string, value: unknown): Promise<void> {
    await this.run('readwrite', (values) => values.put(value, key));
  }

  async remove(key: string): Promise<void> {
    await this.run('readwrite', (values) => values.delete(key));
  }

  private async run<T>(
    mode: IDBTransactionMode,
    operation: (values: IDBObjectStore) => IDBRequest<T>,
  ): Promise<T> {
    const database = await this.database;
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(RECORDS, mode);
      const request = operation(transaction.objectStore(RECORDS));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error ?? new Error('The store refused.'));
    });
  }
}
