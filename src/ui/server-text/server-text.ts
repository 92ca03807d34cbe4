import { Component, effect, ElementRef, inject, input, ViewEncapsulation } from '@angular/core';
import { markMatches } from '../../providers/highlight';
import { ownStack } from '../../providers/navigation';
import { safeHtml } from '../../providers/safe-html';
import { insertInSteps } from './insert-in-steps';
import { setNumbers } from './paragraph-numbers';
import { LINKS, takeLinks, type TextLink } from './text-links';

/**
 * A text to read as the server wrote it, of any length: made safe, set for reading, with the words
 * searched for marked. Its links open on the stack of the page.
 */
@Component({
  selector: 'server-text',
  template: '',
  styleUrl: './server-text.css',
  encapsulation: ViewEncapsulation.None,
  host: { '(click)': 'follow($event)', '(keydown.enter)': 'follow($event)' },
})
export class ServerText {
  readonly html = input.required<string>();
  readonly marks = input<RegExp>();

  private readonly stack = ownStack();
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly links = new WeakMap<Element, TextLink>();

  constructor() {
    effect((onCleanup) => {
      const marks = this.marks();
      const text = safeHtml(this.html());
      this.host.replaceChildren();
      this.host.ariaBusy = 'true';
      const prepare = (piece: Element) => {
        takeLinks(piece, this.links);
        setNumbers(piece);
        if (marks) markMatches(piece, marks);
      };
      onCleanup(insertInSteps(text, this.host, prepare, () => (this.host.ariaBusy = 'false')));
    });
  }

  protected follow(event: Event): void {
    const element = (event.target as Element).closest(LINKS);
    const link = element && this.links.get(element);
    if (!link) return;
    // It may stand within a link to the web, which must not open as well.
    event.preventDefault();
    void this.stack.push(link.page, link.params);
  }
}
