import { Directive, ElementRef, inject } from '@angular/core';

const THRESHOLD = 10;

/** On scrolling content: shows its floating button, hidden at first, on the way up, but not at the top. */
@Directive({ selector: 'ion-content[hide-fab]' })
export class HideFabDirective {
  private readonly content = inject<ElementRef<HTMLIonContentElement>>(ElementRef).nativeElement;
  private storedScroll = 0;
  private size = 0.1;

  constructor() {
    this.content.scrollEvents = true;
    // A listener of the template's kind would check a whole long list at each step.
    this.content.addEventListener('ionScroll', ({ detail }) => this.handleScroll(detail.scrollTop));
  }

  private handleScroll(position: number): void {
    const moved = position - this.storedScroll;
    this.storedScroll = position;
    if (moved > THRESHOLD || position === 0) this.place(60, 0.1);
    else if (moved < 0) this.place(0, 1);
  }

  private place(offset: number, size: number): void {
    if (size === this.size) return;
    const button = this.content.querySelector<HTMLElement>('.fab');
    if (!button) return;
    this.size = size;
    button.style.transition = 'transform 500ms, visibility 500ms';
    button.style.transform = `translateY(${offset}px) scale(${size})`;
    button.style.visibility = size === 1 ? 'visible' : 'hidden';
  }
}
