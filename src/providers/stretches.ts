import { computed, signal } from '@angular/core';

/** Whoever stops for so long begins a new stretch; in milliseconds. */
const PAUSE = 1000;
const MOST = 200;

/**
 * The stretches in which a text was written, to be taken back one by one: letters typed in a row, or
 * erased in a row, or a phrase that came at once. What was taken back waits until something new is written.
 */
export class Stretches {
  private readonly past = signal<readonly string[]>([]);
  private readonly future = signal<readonly string[]>([]);
  readonly canUndo = computed(() => this.past().length > 0);
  readonly canRedo = computed(() => this.future().length > 0);

  private last = { step: 0, time: 0 };

  /** The text `before` became `after` by the writer's hand. */
  written(before: string, after: string): void {
    const step = after.length - before.length;
    const time = Date.now();
    const goesOn = Math.abs(step) === 1 && step === this.last.step && time - this.last.time < PAUSE;
    if (!goesOn) this.past.update((past) => [...past, before].slice(-MOST));
    this.future.set([]);
    this.last = { step, time };
  }

  /** Answers the text as it was before the last stretch. */
  undo(text: string): string {
    return this.move(this.past, this.future, text);
  }

  redo(text: string): string {
    return this.move(this.future, this.past, text);
  }

  clear(): void {
    this.past.set([]);
    this.future.set([]);
  }

  private move(from: typeof this.past, to: typeof this.past, text: string): string {
    const next = from().at(-1);
    if (next === undefined) return text;
    from.update((texts) => texts.slice(0, -1));
    to.update((texts) => [...texts, text]);
    this.last = { step: 0, time: 0 };
    return next;
  }
}
