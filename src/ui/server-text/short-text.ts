import { Directive, effect, ElementRef, inject, input } from '@angular/core';
import { markMatches } from '../../providers/highlight';
import { safeLine } from '../../providers/safe-html';

/**
 * A server's HTML within a row, such as a short note: one run of text without links or pictures,
 * since a tap belongs to the row.
 */
@Directive({ selector: '[short-text]' })
export class ShortText {
  readonly html = input.required<string>({ alias: 'short-text' });
  readonly marks = input<RegExp>();

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    effect(() => {
      const line = safeLine(this.html());
      const marks = this.marks();
      if (marks) markMatches(line, marks);
      host.replaceChildren(...line.childNodes);
    });
  }
}
