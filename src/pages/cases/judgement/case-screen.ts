import {
  afterNextRender,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  Injector,
  input,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../../ui/toolkit';
import { searchPattern } from '../../../providers/highlight';
import { LocalStore } from '../../../providers/local-store';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { AnswerState } from '../../../ui/answer-state';
import { HideFabDirective } from '../../../ui/hide-fab';
import { PageHeader } from '../../../ui/page-header';
import { UpArrow } from '../../../ui/up-arrow';
import type { CaseLink } from './case-links';
import { CaseText } from './case-text';
import type { OpenCase } from './open-case';
import { PdfDownload } from './pdf-download';
import { readingPlace } from './reading-place';

const SMALLEST = 0.4;

/** A judgement to read, with all that can be done with it. */
@Component({
  selector: 'case-screen',
  imports: [
    AnswerState,
    CaseText,
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonToolbar,
    PageHeader,
    UpArrow,
  ],
  templateUrl: './case-screen.html',
  styleUrl: './case-screen.css',
  host: { '(window:resize)': 'keepPlace()' },
})
export class CaseScreen {
  readonly case = input.required<OpenCase>();
  readonly highlight = input('');

  protected readonly fontSize = signal(1);
  protected readonly marks = computed(() =>
    searchPattern(this.highlight(), this.store.get('phrase') === 'phrase'),
  );
  protected readonly found = computed(() => this.case().reply());
  protected readonly parties = computed(() =>
    [this.found()?.appnominals?.[0], this.found()?.resnominals?.[0]]
      .filter(Boolean)
      .join(' Vs.\u00a0'),
  );
  /** A code of the server's own means that there is nothing to show and no use in asking again. */
  protected readonly isMissing = computed(
    () => !this.case().loading() && this.case().failure()?.kind === 'code',
  );

  private readonly content = viewChild.required<IonContent, ElementRef<HTMLIonContentElement>>(
    IonContent,
    { read: ElementRef },
  );
  private readonly store = inject(LocalStore);
  private readonly stack = ownStack();
  private readonly overlays = inject(Overlays);
  private readonly notices = inject(Notices);
  private readonly pdf = inject(PdfDownload);
  private readonly injector = inject(Injector);
  private readonly id = computed(() => this.found()?.id);
  private place = () => {};
  private width = innerWidth;

  constructor() {
    effect(() => {
      // Another case is read from its beginning; the same one, loaded again, from where it was.
      if (this.id()) void this.content().nativeElement.scrollToTop(0);
    });
    effect(() => {
      if (this.case().failure()?.code === 'err_not_subscribed') this.offerSubscription();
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
    this.fontSize.update((size) => Math.max(SMALLEST, Math.round((size + change) * 10) / 10));
    afterNextRender(keepPlace, { injector: this.injector });
  }

  protected open({ page, params }: CaseLink): void {
    void this.stack.push(page, params);
  }

  protected openRelated(page: 'popoverequal' | 'popoverjudicial', event: Event): void {
    void this.overlays.popover(page, { param1: this.found()?.id }, event);
  }

  protected openPopoverbookmark(): void {
    this.file('PopoverContentPage');
  }

  protected openPopoverplr(): void {
    this.file('Popoverplr');
  }

  protected choosePdf(): void {
    void this.pdf.chooseColumns(this.case().citation(), this.found()!.id);
  }

  private file(chooser: 'PopoverContentPage' | 'Popoverplr'): void {
    const params = { param1: this.found()?.id, param2: this.case().citation() };
    void this.overlays.modal(chooser, params);
  }

  private offerSubscription(): void {
    const isActive = this.content().nativeElement.offsetParent !== null;
    if (!isActive) return;
    void this.notices.presentAlert(
      'Subscription Plan',
      'This citation is not subscribed to view this citation you need to buy the subscription',
      [
        { text: 'later', handler: () => void this.stack.pop() },
        { text: 'buy', handler: () => void this.stack.push('Product') },
      ],
    );
  }
}
