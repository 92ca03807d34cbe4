/*
 * Rotates through a list of citations and emits the one on show when it is clicked. The timer and
 * the swipes both go through the same move, which changes the index, and the changed index in turn
 * restarts the timer.
 */
import { Component, effect, input, linkedSignal, output, signal } from '@angular/core';
import { Swipe } from '../../../ui/swipe';

const SHOWN_MS = 5000;

/** One citation at a time, moving on by itself, without end; it waits while touched or focused. */
@Component({
  selector: 'citation-slider',
  imports: [Swipe],
  template: `
    <button
      type="button"
      [class.back]="isBack()"
      (swiped)="move($event)"
      (click)="chosen.emit(citations()[current()])"
      (focus)="isHeld.set($any($event.target).matches(':focus-visible'))"
      (blur)="isHeld.set(false)"
      (pointerenter)="isHeld.set(true)"
      (pointerleave)="isHeld.set(false)"
    >
      @for (citation of citations(); track $index) {
        @if ($index === current()) {
          <span animate.enter="enter" animate.leave="leave">{{ citation }}</span>
        }
      }
    </button>
  `,
  styleUrl: './citation-slider.css',
})
export class CitationSlider {
  readonly citations = input.required<readonly string[]>();
  readonly chosen = output<string>();

  /**
   * A new list starts again at its first entry, so an index from a longer list is not carried
   * over.
   */
  protected readonly current = linkedSignal({ source: this.citations, computation: () => 0 });
  protected readonly isBack = signal(false);
  protected readonly isHeld = signal(false);

  constructor() {
    effect((onCleanup) => {
      // Read for the dependency alone: a move by hand also reruns the effect, which clears the old
      // timer and grants the new citation its full five seconds.
      this.current();
      if (this.isHeld() || this.citations().length < 2) return;
      const timer = setTimeout(() => this.move(1), SHOWN_MS);
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected move(step: 1 | -1): void {
    const count = this.citations().length;
    this.isBack.set(step < 0);
    // Adding the count keeps a step back from going negative: with 5 citations, index 0 and step
    // -1 give (0 - 1 + 5) % 5 = 4, the last one.
    this.current.update((index) => (index + step + count) % count);
  }
}
