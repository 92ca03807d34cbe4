import {
  afterNextRender,
  booleanAttribute,
  Component,
  effect,
  ElementRef,
  inject,
  Injector,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { AnswerState } from '../answer-state';
import { HideFabDirective } from '../hide-fab';
import { PageHeader } from '../page-header';
import { IonButton, IonContent, IonToolbar } from '../toolkit';
import { UpArrow } from '../up-arrow';
import { readingPlace } from './reading-place';

/**
 * The whole screen of a text to read. Its content is the text; further buttons for its toolbar bear
 * the attribute `tool`, and what steps to neighbouring texts bears `steps`.
 */
@Component({
  selector: 'text-screen',
  imports: [AnswerState, HideFabDirective, IonButton, IonContent, IonToolbar, PageHeader, UpArrow],
  templateUrl: './text-screen.html',
  styleUrl: './text-screen.css',
  host: { '(window:resize)': 'keepPlace()' },
})
export class TextScreen {
  readonly title = input('');
  /** The answer that brings the text; a text that is there already needs none. */
  readonly of = input<ReturnType<AnswerState['of']>>();
  readonly animation = input('assets/loaddata.json');
  /** Says that the server has no such text. */
  readonly missing = input('There is no text to show.');

  /** Whether Back first leads to the top of the text. */
  readonly topFirst = input(false, { transform: booleanAttribute });

  protected readonly SMALLEST = 0.6;
  protected readonly LARGEST = 2.6;
  protected readonly STEP = 0.2;
  protected readonly fontSize = signal(1);

  private readonly content = viewChild.required<IonContent, ElementRef<HTMLIonContentElement>>(
    IonContent,
    { read: ElementRef },
  );
  private readonly injector = inject(Injector);
  private readonly stack = ownStack();
  private place = () => {};
  private width = innerWidth;

  constructor() {
    effect(() => {
      // Another text is read from its beginning; the same one, loaded again, from where it was.
      this.title();
      void this.content().nativeElement.scrollToTop(0);
    });
    afterNextRender(() => {
      const content = this.content().nativeElement;
      const page = content.closest<HTMLElement>('.ion-page');
      if (!this.topFirst() || !page) return;
      let isGoingUp = false;
      this.stack.beforeBack(page, async () => {
        const { scrollTop } = await content.getScrollElement();
        // Whoever cannot wait for the top wants to leave.
        if (scrollTop <= 0 || isGoingUp) return false;
        isGoingUp = true;
        void content.scrollToTop(400).finally(() => (isGoingUp = false));
        return true;
      });
    });
  }

  protected notePlace(): void {
    this.place = readingPlace(this.content().nativeElement);
  }

  /** A turned phone breaks the lines anew. */
  protected keepPlace(): void {
    if (innerWidth === this.width) return;
    this.width = innerWidth;
    this.place();
  }

  /** Makes the text larger or smaller around the line being read. */
  protected fontSizeChange(change: number): void {
    const keepPlace = readingPlace(this.content().nativeElement);
    this.fontSize.update((size) => Math.round((size + change) * 10) / 10);
    afterNextRender(keepPlace, { injector: this.injector });
  }
}
