/*
 * Shows pictures in a row that is shifted by whole widths, so current decides which one is in the
 * window. The timer and the swipes both go through move, which alone changes current. A change
 * reruns the effect, which sets the next timer, so a picture reached by swiping also gets its full
 * time.
 */
import { Component, effect, input, signal } from '@angular/core';
import { Swipe } from '../../../ui/swipe';

const SHOWN_MS = 2000;

/**
 * Pictures that pass by one at a time, without end; they rest for who wants no motion. Until they come,
 * their room is kept.
 */
@Component({
  selector: 'banner-slider',
  imports: [Swipe],
  template: `
    <div class="window" (swiped)="move($event)">
      <div class="track" [style.transform]="'translateX(' + current() * -100 + '%)'">
        @for (picture of pictures(); track picture) {
          <img alt="" [src]="picture" />
        }
      </div>
    </div>
    <div class="dots" aria-hidden="true">
      @for (picture of pictures(); track picture) {
        <span [class.current]="$index === current()"></span>
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
      margin: var(--gap-small);
    }
    .window {
      aspect-ratio: 8 / 3;
      overflow: hidden;
      border-radius: var(--radius);
    }
    .track {
      display: flex;
      height: 100%;
      transition: transform 400ms;
    }
    img {
      flex: 0 0 100%;
      width: 100%;
      object-fit: cover;
    }
    .dots {
      display: flex;
      justify-content: center;
      gap: 6px;
      height: 7px;
      margin-top: 6px;
    }
    .dots span {
      width: 7px;
      border-radius: 50%;
      background: var(--line);
    }
    .dots .current {
      background: var(--accent);
    }
  `,
})
export class BannerSlider {
  readonly pictures = input.required<readonly string[]>();
  protected readonly current = signal(0);

  constructor() {
    effect((onCleanup) => {
      // Read only to make the effect depend on it: without this the timer would fire once and the
      // pictures would stop.
      this.current();
      if (this.pictures().length < 2 || matchMedia('(prefers-reduced-motion)').matches) return;
      const timer = setTimeout(() => this.move(1), SHOWN_MS);
      // Runs before each rerun and on destruction, so two timers are never pending together.
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected move(step: 1 | -1): void {
    const count = this.pictures().length;
    // Without pictures the remainder below would be NaN.
    if (!count) return;
    // Adding count keeps the left side from going negative: with three pictures, a step back from
    // 0 gives (0 - 1 + 3) % 3 = 2.
    this.current.update((index) => (index + step + count) % count);
  }
}
