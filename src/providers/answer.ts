import { DestroyRef, inject, signal } from '@angular/core';
import type { Failure, Outcome } from './main-server';

/**
 * One answer that a page shows: the reply, or why there is none, or that it is on its way. Asking
 * again overtakes what is under way, and so does leaving the page: a late answer changes nothing.
 */
export class Answer<Reply> {
  /** What came last; it stays while it is asked for again, and when that fails. */
  readonly reply = signal<Reply | undefined>(undefined);
  readonly failure = signal<Failure | undefined>(undefined);
  readonly loading = signal(false);
  private run = 0;

  constructor(private readonly ask: () => Promise<Outcome<Reply>>) {
    inject(DestroyRef).onDestroy(() => this.run++);
  }

  /** Answers nothing when it was overtaken. */
  async load(): Promise<Outcome<Reply> | undefined> {
    const run = ++this.run;
    this.loading.set(true);
    this.failure.set(undefined);
    const outcome = await this.ask();
    if (run !== this.run) return undefined;
    this.loading.set(false);
    if (outcome.ok) this.reply.set(outcome.reply);
    else this.failure.set(outcome.failure);
    return outcome;
  }

  /** Forgets the reply and drops what is under way. */
  clear(): void {
    this.run++;
    this.loading.set(false);
    this.reply.set(undefined);
    this.failure.set(undefined);
  }
}
