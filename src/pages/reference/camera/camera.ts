/*
 * Downloads a PDF and shows its pages below each other, with zoom and buttons for the previous and
 * next page. The Answer runs open(), whose document supplies the page count from which the page
 * numbers follow. The current page changes in two ways: scrolling derives it from the positions of
 * the sheets, while the buttons set it and scroll there. The field placed keeps the second from
 * being undone by the first.
 */
import {
  Component,
  computed,
  DestroyRef,
  ElementRef,
  inject,
  input,
  signal,
  viewChild,
  type OnInit,
} from '@angular/core';
import { arrowDown, arrowUp } from 'ionicons/icons';
import { HttpFailure } from '../../../device/transport';
import { JsonHttp } from '../../../device/json-http';
import { Answer } from '../../../providers/answer';
import type { Outcome } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { plainText } from '../../../providers/safe-html';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../../ui/toolkit';
import { PdfDocument } from './pdf-document';
import { PdfSheet } from './pdf-sheet';
import { LARGEST, SMALLEST, ZoomDirective } from './zoom';

/** A statute as it was printed: its PDF, page below page. */
@Component({
  selector: 'page-camera',
  imports: [
    AnswerState,
    IonButton,
    IonContent,
    IonIcon,
    IonToolbar,
    PageHeader,
    PdfSheet,
    ZoomDirective,
  ],
  templateUrl: './camera.html',
  styleUrl: './camera.css',
})
export class CameraPage implements OnInit {
  protected readonly icons = { arrowDown, arrowUp };
  readonly pdfurl = input('');
  /** May be HTML. */
  readonly pdfname = input('');

  protected readonly SMALLEST = SMALLEST;
  protected readonly LARGEST = LARGEST;
  protected readonly title = computed(() => plainText(this.pdfname()));
  protected readonly page = signal(1);
  protected readonly zoom = signal(1);
  protected readonly width = signal(0);
  protected readonly pdf = new Answer(() => this.open());
  protected readonly totalPages = computed(() => this.pdf.reply()?.count);
  /**
   * Three pages give 1, 2, 3; until the document is open the list is empty.
   */
  protected readonly numbers = computed(() =>
    Array.from({ length: this.totalPages() ?? 0 }, (_, index) => index + 1),
  );

  private readonly http = inject(JsonHttp);
  private readonly notices = inject(Notices);
  private readonly scroller = viewChild<ElementRef<HTMLElement>>('scroller');
  /**
   * Kept as a promise so that leaving the page can close a document that finishes opening only
   * afterwards.
   */
  private opened?: Promise<PdfDocument>;
  /** Where a button has brought a page, which need not reach the middle of the screen. */
  private placed?: number;

  constructor() {
    // It may still be on its way when the user has gone.
    inject(DestroyRef).onDestroy(
      () =>
        void this.opened?.then(
          (pdf) => pdf.close(),
          () => undefined,
        ),
    );
  }

  ngOnInit(): void {
    void this.pdf.load();
  }

  protected incrementZoom(change: number): void {
    // Rounding to tenths stops floating-point remainders from piling up: 1.1 + 0.1 is
    // 1.2000000000000002, which becomes 1.2.
    const zoom = Math.round((this.zoom() + change) * 10) / 10;
    this.zoom.set(Math.min(LARGEST, Math.max(SMALLEST, zoom)));
  }

  protected previousPage(): void {
    if (this.page() > 1) this.show(this.page() - 1);
  }

  protected nextPage(): void {
    if (this.page() === this.totalPages())
      this.notices.presentToast('PDF pages is completed', 2000, 'bottom');
    else this.show(this.page() + 1);
  }

  /** The page being read is the one in the middle of the screen, but at either end the outermost. */
  protected notePage(): void {
    const { scrollTop, clientHeight, scrollHeight } = this.scroller()!.nativeElement;
    // A scroll made by show() also ends up here. At the very position it set, the page it chose
    // stands; the first scroll away from there gives the choice back to the calculation.
    if (scrollTop === this.placed) return;
    this.placed = undefined;
    // The pixel of tolerance is for fractional scroll positions, which can stop just short of the
    // end. A document that fits the screen never scrolls, and so stays at page 1.
    const isAtEnd = scrollTop > 0 && scrollTop + clientHeight >= scrollHeight - 1;
    const middle = scrollTop + clientHeight / 2;
    // With sheets starting at 0, 800 and 1600, a scrollTop of 500 and a height of 600, the middle
    // is 800; two sheets have begun, so page 2 is being read.
    const begun = this.sheets().filter(({ offsetTop }) => offsetTop <= middle).length;
    this.page.set(isAtEnd ? this.sheets().length : scrollTop > 0 ? begun : 1);
  }

  private show(page: number): void {
    const scroller = this.scroller()!.nativeElement;
    scroller.scrollTop = this.sheets()[page - 1].offsetTop;
    // Read back because the browser limits the value: asking for 1600 in 2000 pixels of content
    // with a height of 600 yields 1400. Remembering 1600 would let notePage() override the page.
    this.placed = scroller.scrollTop;
    this.page.set(page);
  }

  /**
   * Queried afresh at each call, in document order, so index 0 is page 1.
   */
  private sheets(): readonly HTMLElement[] {
    return [...this.scroller()!.nativeElement.querySelectorAll<HTMLElement>('pdf-sheet')];
  }

  private async open(): Promise<Outcome<PdfDocument>> {
    try {
      // The document's own address gets nothing of the session.
      this.opened = this.http.bytes(this.pdfurl(), {}).then((bytes) => PdfDocument.open(bytes));
      return { ok: true, reply: await this.opened };
    } catch (error) {
      // A negative status counts as offline. Other errors, including bytes that cannot be opened
      // as a PDF, become "failed".
      const isOffline = error instanceof HttpFailure && error.status < 0;
      return { ok: false, failure: { kind: isOffline ? 'offline' : 'failed' } };
    }
  }
}
