import { signal } from '@angular/core';

/** The options of one list, filled by look-ups; the newest look-up wins, a failed one changes nothing. */
export class PickList<T> {
  readonly options = signal<readonly T[]>([]);
  readonly isLoading = signal(false);
  private newest?: Promise<unknown>;

  async fill(lookUp: Promise<readonly T[] | undefined>): Promise<void> {
    this.newest = lookUp;
    this.isLoading.set(true);
    const found = await lookUp;
    if (this.newest !== lookUp) return;
    this.isLoading.set(false);
    if (found) this.options.set(found);
  }

  empty(): void {
    this.newest = undefined;
    this.isLoading.set(false);
    this.options.set([]);
  }
}
