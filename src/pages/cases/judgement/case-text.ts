/*
 * Puts HTML from an input into the host element and turns a click or Enter on its links into an
 * output. An effect passes the HTML through safeHtml and hands it on for stepwise insertion, where
 * each piece is prepared before it is shown. Preparing also fills the map from link element to
 * target that the event handler reads later.
 */
import {
  Component,
  effect,
  ElementRef,
  inject,
  input,
  output,
  ViewEncapsulation,
} from '@angular/core';
import { markMatches } from '../../../providers/highlight';
import { safeHtml } from '../../../providers/safe-html';
import { LINKS, takeLinks, type CaseLink } from './case-links';
import { insertInSteps } from './insert-in-steps';
import { setNumbers } from './paragraph-numbers';

/** A headnote or judgement as the server wrote it, made safe, its links opened by the app. */
@Component({
  selector: 'case-text',
  template: '',
  styleUrl: './case-text.css',
  encapsulation: ViewEncapsulation.None,
  host: { '(click)': 'follow($event)', '(keydown.enter)': 'follow($event)' },
})
export class CaseText {
  readonly html = input.required<string>();
  readonly marks = input<RegExp>();
  readonly opened = output<CaseLink>();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly links = new WeakMap<Element, CaseLink>();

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
      // A new text or new marks run the effect again. The cleanup runs first and stops the step
      // still waiting, or a piece of the old text would land in the host.
      onCleanup(insertInSteps(text, this.host, prepare, () => (this.host.ariaBusy = 'false')));
    });
  }

  protected follow(event: Event): void {
    const element = (event.target as Element).closest(LINKS);
    const link = element && this.links.get(element);
    if (link) this.opened.emit(link);
  }
}
