/*
 * Lets fingers move and scale an element through its CSS transform. The pointers that are down are
 * kept by id, and whenever one lands or lifts, the present state becomes the new starting point.
 * Each move is then reckoned from that start, not from the move before, and everything passes
 * through one method that keeps scale and offset within bounds.
 */
import { Directive, ElementRef, inject, signal } from '@angular/core';

interface Point {
  readonly x: number;
  readonly y: number;
}

const START: Point = { x: 0, y: 0 };
const SMALLEST = 0.999;
const LARGEST = 4;
const DOUBLE_TAP_MS = 300;

/** On a picture: pinch to zoom, drag within the zoomed picture, tap twice to zoom in and out. */
@Directive({
  selector: '[zoom-pan]',
  host: {
    style: 'touch-action: none',
    '[attr.zoomed]': 'isZoomed()',
    '(pointerdown)': 'begin($event)',
    '(pointermove)': 'move($event)',
    '(pointerup)': 'end($event)',
    '(pointercancel)': 'end($event)',
  },
})
export class ZoomPanDirective {
  readonly isZoomed = signal(false);
  private readonly picture = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly fingers = new Map<number, Point>();
  private scale = 1;
  private offset = START;
  /** Where the gesture began, and how the picture lay then. */
  private from = { center: START, distance: 0, scale: 1, offset: START };
  /**
   * At -Infinity no earlier tap counts, so the very first one can't be taken for a second.
   */
  private lastTap = -Infinity;

  protected begin(event: PointerEvent): void {
    // Moves keep arriving here even when the finger slides off the picture.
    this.picture.setPointerCapture(event.pointerId);
    this.fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const isDoubleTap = event.timeStamp - this.lastTap < DOUBLE_TAP_MS;
    if (this.fingers.size === 1) {
      if (isDoubleTap) this.show(this.scale === 1 ? 2 : 1, START);
      // Forgetting the time after a double tap makes a quick third tap begin a new pair.
      this.lastTap = isDoubleTap ? -Infinity : event.timeStamp;
    }
    // A finger that trembles drags the picture from where it lies now.
    this.restart();
  }

  protected move(event: PointerEvent): void {
    if (!this.fingers.has(event.pointerId)) return;
    this.fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
    const { center, distance } = this.gesture();
    const { from } = this;
    // Fingers 100px apart at scale 1 that spread to 250px give 2.5. One finger has distance 0,
    // which keeps the scale and avoids dividing by zero.
    this.show(from.distance ? (from.scale * distance) / from.distance : from.scale, {
      x: from.offset.x + center.x - from.center.x,
      y: from.offset.y + center.y - from.center.y,
    });
  }

  protected end(event: PointerEvent): void {
    this.fingers.delete(event.pointerId);
    this.restart();
  }

  private restart(): void {
    this.from = { ...this.gesture(), scale: this.scale, offset: this.offset };
  }

  private gesture(): { center: Point; distance: number } {
    // With one finger down, b equals a, so the centre is that finger.
    const [a = START, b = a] = this.fingers.values();
    return {
      center: { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 },
      distance: Math.hypot(a.x - b.x, a.y - b.y),
    };
  }

  private show(scale: number, offset: Point): void {
    this.scale = Math.min(LARGEST, Math.max(SMALLEST, scale));
    const within = (value: number, size: number): number => {
      // Uses the scale just limited above: 300px wide at scale 2 may shift 150px either way, and
      // at scale 1 not at all.
      const bound = Math.max(0, Math.ceil(((this.scale - 1) * size) / 2));
      return Math.max(-bound, Math.min(bound, value));
    };
    this.offset = {
      x: within(offset.x, this.picture.clientWidth),
      y: within(offset.y, this.picture.clientHeight),
    };
    this.picture.style.transform = `translate(${this.offset.x}px, ${this.offset.y}px) scale(${this.scale})`;
    this.isZoomed.set(this.scale > 1);
  }
}
