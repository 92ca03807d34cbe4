import { Directive, output } from '@angular/core';

const SHORTEST = 40;

/** Touches that have turned something; what lies around it stays. */
const used = new WeakSet<TouchEvent>();

/** Tells a sideways swipe: 1 towards what comes next, -1 towards what came before. */
@Directive({
  selector: '[swiped]',
  host: {
    style: 'touch-action: pan-y',
    '(touchstart)': 'start($event)',
    '(touchend)': 'end($event)',
    '(touchcancel)': 'from = undefined',
  },
})
export class Swipe {
  readonly swiped = output<1 | -1>();
  protected from?: Touch;

  protected start({ touches }: TouchEvent): void {
    this.from = touches.length === 1 ? touches[0] : undefined;
  }

  protected end(event: TouchEvent): void {
    if (!this.from || used.has(event)) return;
    const [to] = event.changedTouches;
    const across = to.clientX - this.from.clientX;
    const down = to.clientY - this.from.clientY;
    this.from = undefined;
    if (Math.abs(across) < SHORTEST || Math.abs(across) < 2 * Math.abs(down)) return;
    used.add(event);
    this.swiped.emit(across < 0 ? 1 : -1);
  }
}
