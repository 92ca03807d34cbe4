import { Directive, effect, ElementRef, inject, model, output, signal } from '@angular/core';

export const SMALLEST = 0.5;
export const LARGEST = 4;

/** Wider, a page would be large rather than legible. */
const WIDEST = 800;
/** How long the size must have rested before the pages are drawn anew. */
const REST_MS = 200;

type Point = readonly [x: number, y: number];

/**
 * On an element that scrolls in both directions: makes its one child fit the screen's width times
 * `zoom`, which two fingers change. The point between them, or the middle, stays where it is.
 */
@Directive({
  selector: '[zoom]',
  host: {
    style: 'touch-action: pan-x pan-y',
    '(touchstart)': 'begin($event)',
    '(touchmove)': 'pinch($event)',
  },
})
export class ZoomDirective {
  readonly zoom = model(1);
  /** The width that the child has come to rest at. */
  readonly settled = output<number>();

  private readonly scroller = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly screenWidth = signal(0);
  private from = { distance: 1, zoom: 1 };
  private still: Point | undefined;
  /** The first size is there to stay. */
  private wait = 0;

  constructor() {
    effect((onCleanup) => {
      const size = new ResizeObserver(() => this.screenWidth.set(this.scroller.clientWidth));
      size.observe(this.scroller);
      onCleanup(() => size.disconnect());
    });
    effect((onCleanup) => {
      if (!this.screenWidth()) return;
      const width = Math.round(Math.min(this.screenWidth(), WIDEST) * this.zoom());
      this.setWidth(width);
      const rest = setTimeout(() => this.settled.emit(width), this.wait);
      this.wait = REST_MS;
      onCleanup(() => clearTimeout(rest));
    });
  }

  protected begin({ touches }: TouchEvent): void {
    if (touches.length === 2) this.from = { distance: distanceOf(touches), zoom: this.zoom() };
  }

  protected pinch(event: TouchEvent): void {
    const { touches } = event;
    if (touches.length !== 2) return;
    event.preventDefault();
    const { left, top } = this.scroller.getBoundingClientRect();
    this.still = [
      (touches[0].clientX + touches[1].clientX) / 2 - left,
      (touches[0].clientY + touches[1].clientY) / 2 - top,
    ];
    const zoom = (this.from.zoom * distanceOf(touches)) / this.from.distance;
    this.zoom.set(Math.min(LARGEST, Math.max(SMALLEST, zoom)));
  }

  private setWidth(width: number): void {
    const { scroller } = this;
    const child = scroller.firstElementChild as HTMLElement | null;
    if (!child) return;
    const [x, y] = this.still ?? [scroller.clientWidth / 2, scroller.clientHeight / 2];
    this.still = undefined;
    const growth = width / child.offsetWidth;
    const [left, top] = [scroller.scrollLeft, scroller.scrollTop];
    child.style.width = `${width}px`;
    scroller.scrollTo((left + x) * growth - x, (top + y) * growth - y);
  }
}

function distanceOf([one, other]: TouchList): number {
  return Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
}
