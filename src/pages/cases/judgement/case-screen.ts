/*
 * Presents the judgement held by the OpenCase that the surrounding page passes in, and starts the
 * actions on it. What it shows is derived from the reply or failure of that object, so the page
 * can load another case into it without replacing the screen. Popovers, modals and the PDF choice
 * use the id or citation of the current case. A refusal for lack of a subscription leads to an
 * offer instead.
 */
import { Component, computed, effect, inject, input, signal } from '@angular/core';
import { book, bookmark, document as documentIcon } from 'ionicons/icons';
import { searchPattern } from '../../../providers/highlight';
import { ownSight, ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { ServerText } from '../../../ui/server-text/server-text';
import { TextScreen } from '../../../ui/server-text/text-screen';
import { IonButton, IonIcon } from '../../../ui/toolkit';
import type { OpenCase } from './open-case';
import { PdfDownload } from './pdf-download';

/** A judgement to read, with all that can be done with it. */
@Component({
  selector: 'case-screen',
  imports: [IonButton, IonIcon, ServerText, TextScreen],
  templateUrl: './case-screen.html',
  styleUrl: './case-screen.css',
})
export class CaseScreen {
  /**
   * The icon called document is renamed on import so that it does not hide the browser's global of
   * that name.
   */
  protected readonly icons = { book, bookmark, documentIcon };
  readonly case = input.required<OpenCase>();
  readonly highlight = input('');
  /** Whether that is one phrase, or several with "|" between them. */
  readonly isPhrase = input(false);

  protected readonly marks = computed(() => searchPattern(this.highlight(), this.isPhrase()));
  protected readonly found = computed(() => this.case().reply());
  /**
   * Only the first party of each side is named, as in "A Vs. B". If one is lacking the other
   * stands alone without "Vs.", and before the reply the text is empty.
   */
  protected readonly parties = computed(() =>
    [this.found()?.appellants[0], this.found()?.respondents[0]].filter(Boolean).join(' Vs.\u00a0'),
  );
  protected readonly isRefused = computed(
    () => this.case().failure()?.code === 'err_not_subscribed',
  );

  protected readonly isChoosingPdf = signal(false);

  private readonly stack = ownStack();
  private readonly isSeen = ownSight();
  private readonly overlays = inject(Overlays);
  private readonly notices = inject(Notices);
  private readonly pdf = inject(PdfDownload);

  constructor() {
    // The effect depends on a yes or no, so the offer comes once for each change to refused and
    // not again while that state lasts.
    effect(() => {
      if (this.isRefused()) void this.offerSubscription();
    });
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

  protected async choosePdf(): Promise<void> {
    // A second tap may come before the button shows that it is disabled.
    if (this.isChoosingPdf()) return;
    // This is set before the wait, so that a second call finds it. It is cleared when the choice
    // ends, even by an error, or the button would stay disabled.
    this.isChoosingPdf.set(true);
    await this.pdf
      .chooseColumns(this.case().citation(), this.found()!.id, this.isSeen)
      .finally(() => this.isChoosingPdf.set(false));
  }

  private file(chooser: 'PopoverContentPage' | 'Popoverplr'): void {
    // Both choosers get the same two parameters, taken at the moment of the tap.
    const params = { param1: this.found()?.id, param2: this.case().citation() };
    void this.overlays.modal(chooser, params);
  }

  private async offerSubscription(): Promise<void> {
    // The user may be on the way back already.
    if (!(await this.isSeen())) return;
    // Choosing "later" leaves this page, as there is no judgement to read, while "buy" opens the
    // product page on top of it.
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
