import {
  afterNextRender,
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import type { PdfDocument } from './pdf-document';

/** One page of a PDF. It is drawn when it comes near the screen, and given up when it is far away. */
@Component({
  selector: 'pdf-sheet',
  template: '',
  styleUrl: './pdf-sheet.css',
  encapsulation: ViewEncapsulation.None,
  host: { '[style.aspect-ratio]': 'shape() ?? pdf().shape' },
})
export class PdfSheet {
  readonly pdf = input.required<PdfDocument>();
  readonly number = input.required<number>();
  /** The width on the screen for which it is drawn; 0 until that is known. */
  readonly width = input.required<number>();

  protected readonly shape = signal<number | undefined>(undefined);
  private readonly isNear = signal(false);

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const near = new IntersectionObserver(
      // A busy phone tells of several changes at once, the newest last.
      (changes) => this.isNear.set(changes.at(-1)!.isIntersecting),
      {
        root: host.closest('.scroller'),
        rootMargin: '100%',
      },
    );
    afterNextRender(() => near.observe(host));
    inject(DestroyRef).onDestroy(() => near.disconnect());

    effect((onCleanup) => {
      const [pdf, number, width] = [this.pdf(), this.number(), this.width()];
      if (!this.isNear() || !width) return host.replaceChildren();
      const stop = new AbortController();
      onCleanup(() => stop.abort());
      void pdf.shapeOf(number).then((shape) => this.shape.set(shape));
      // What was drawn for another width stands until the new picture is there.
      void pdf.draw(number, width, stop.signal).then((drawn) => {
        if (drawn && !stop.signal.aborted) host.replaceChildren(drawn.canvas, drawn.text);
      });
    });
  }
}
