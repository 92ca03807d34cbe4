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
  private scrolled = 0;

  protected start(event: TouchEvent): void {
    this.from = event.touches.length === 1 ? event.touches[0] : undefined;
    this.scrolled = scrolledSideways(event);
  }

  protected end(event: TouchEvent): void {
    if (!this.from || used.has(event)) return;
    const [to] = event.changedTouches;
    const across = to.clientX - this.from.clientX;
    const down = to.clientY - this.from.clientY;
    this.from = undefined;
    if (Math.abs(across) < SHORTEST || Math.abs(across) < 2 * Math.abs(down)) return;
    if (scrolledSideways(event) !== this.scrolled) return;
    used.add(event);
    this.swiped.emit(across < 0 ? 1 : -1);
  }
}

/** How far what was touched is scrolled; a touch that moves it, such as a strip of buttons, is no swipe. */
function scrolledSideways({ target }: Event): number {
  let sum = 0;
  for (let at = target as Element | null; at; at = at.parentElement) sum += at.scrollLeft;
  return sum;
}
