import { afterNextRender, Directive, ElementRef, inject } from '@angular/core';

const THRESHOLD = 10;

/** On scrolling content: hides its floating button on the way down and at the top. */
@Directive({
  selector: 'ion-content[hide-fab]',
  host: { '(ionScroll)': 'handleScroll($event.detail.scrollTop)' },
})
export class HideFabDirective {
  private readonly content = inject<ElementRef<HTMLIonContentElement>>(ElementRef).nativeElement;
  private storedScroll = 0;

  constructor() {
    this.content.scrollEvents = true;
    afterNextRender(() => this.place(70, 0.1));
  }

  protected handleScroll(position: number): void {
    const moved = position - this.storedScroll;
    this.storedScroll = position;
    if (moved > THRESHOLD || position === 0) this.place(60, 0.1);
    else if (moved < 0) this.place(0, 1);
  }

  private place(offset: number, size: number): void {
    const button = this.content.querySelector<HTMLElement>('.fab');
    if (!button) return;
    button.style.transition = 'transform 500ms, visibility 500ms';
    button.style.transform = `translateY(${offset}px) scale(${size})`;
    button.style.visibility = size === 1 ? 'visible' : 'hidden';
  }
}
