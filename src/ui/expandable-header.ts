/*
 * Ties the height of a header to the scroll position of another element. After the first render it
 * sets the full height and listens for `ionScroll`; each event then takes the scrolled distance
 * off that height and hides the rows that no longer fit.
 */
import { afterNextRender, Component, DestroyRef, ElementRef, inject, input } from '@angular/core';

/**
 * A header that shrinks as its content scrolls; its rows fade as they run out of room. It is kept for
 * those that know it by name.
 */
@Component({
  selector: 'expandable-header',
  template: '<ng-content />',
  styles: `
    :host {
      display: block;
      overflow: hidden;
    }
  `,
})
export class ExpandableHeader {
  /**
   * An `ion-content` sends `ionScroll` only while its `scrollEvents` is on.
   */
  readonly scrollArea = input.required<HTMLElement>();
  readonly headerHeight = input.required<number>();
  private readonly header = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    const resize = (event: Event) =>
      this.resizeHeader((event as CustomEvent<{ scrollTop: number }>).detail.scrollTop);
    // Required inputs have no value yet in the constructor, and reading them there would throw.
    afterNextRender(() => {
      this.header.style.height = `${this.headerHeight()}px`;
      this.scrollArea().addEventListener('ionScroll', resize);
    });
    inject(DestroyRef).onDestroy(() => this.scrollArea().removeEventListener('ionScroll', resize));
  }

  private resizeHeader(scrolled: number): void {
    // With a height of 120, scrolling by 50 leaves 70, and a row whose lower edge is at 80 is
    // hidden; from 120 on the height stays 0.
    const height = Math.max(0, this.headerHeight() - scrolled);
    requestAnimationFrame(() => {
      this.header.style.height = `${height}px`;
      for (const row of this.header.children as Iterable<HTMLElement> & HTMLCollection) {
        const hidden = row.offsetTop + row.offsetHeight > height;
        // The attribute remembers the row's state, so styles are written only when it changes.
        if (hidden !== row.hasAttribute('data-hidden')) {
          row.toggleAttribute('data-hidden', hidden);
          row.style.opacity = hidden ? '0' : '0.7';
        }
      }
    });
  }
}
