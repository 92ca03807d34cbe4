import { Component, effect, input, linkedSignal, output, signal } from '@angular/core';
import { Swipe } from '../../../ui/swipe';

const SHOWN_MS = 5000;

/** One citation at a time, moving on by itself, without end. */
@Component({
  selector: 'citation-slider',
  imports: [Swipe],
  template: `
    <div [class.back]="isBack()" (swiped)="move($event)">
      @for (citation of citations(); track $index) {
        @if ($index === current()) {
          <button
            type="button"
            animate.enter="enter"
            animate.leave="leave"
            (click)="chosen.emit(citation)"
          >
            {{ citation }}
          </button>
        }
      }
    </div>
  `,
  styleUrl: './citation-slider.css',
})
export class CitationSlider {
  readonly citations = input.required<readonly string[]>();
  readonly chosen = output<string>();

  protected readonly current = linkedSignal({ source: this.citations, computation: () => 0 });
  protected readonly isBack = signal(false);

  constructor() {
    effect((onCleanup) => {
      this.current();
      if (this.citations().length < 2) return;
      const timer = setTimeout(() => this.move(1), SHOWN_MS);
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected move(step: 1 | -1): void {
    const count = this.citations().length;
    this.isBack.set(step < 0);
    this.current.update((index) => (index + step + count) % count);
  }
}
