import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';

/** A drawn page: its picture, and over it its text, to be selected and read out. */
export interface DrawnPage {
  readonly canvas: HTMLCanvasElement;
  readonly text: HTMLElement;
}

/** Phones refuse larger pictures, or show them empty. */
const MOST_PIXELS = 16_000_000;

/** An open PDF. Its library is fetched with the first one, and its work is done by a worker. */
export class PdfDocument {
  static async open(data: Uint8Array): Promise<PdfDocument> {
    const library = await import('pdfjs-dist/legacy/build/pdf.mjs');
    const port = new Worker(new URL('./pdf-worker', import.meta.url), { type: 'module' });
    const worker = library.PDFWorker.create({ port });
    // Scanned statutes come in picture formats that need decoders of their own.
    const wasmUrl = new URL('assets/pdf/', document.baseURI).href;
    try {
      const opened = await library.getDocument({ data, worker, wasmUrl }).promise;
      const { width, height } = (await opened.getPage(1)).getViewport({ scale: 1 });
      return new PdfDocument(library, port, opened, width / height);
    } catch (error) {
      port.terminate();
      throw error;
    }
  }

  private constructor(
    private readonly library: typeof import('pdfjs-dist'),
    private readonly port: Worker,
    private readonly opened: PDFDocumentProxy,
    /** Width by height of the first page, which most others share. */
    readonly shape: number,
  ) {}

  get count(): number {
    return this.opened.numPages;
  }

  async shapeOf(number: number): Promise<number> {
    const { width, height } = (await this.opened.getPage(number)).getViewport({ scale: 1 });
    return width / height;
  }

  /** Draws a page for a width on the screen, as sharp as the screen is; nothing when stopped. */
  async draw(number: number, width: number, stop: AbortSignal): Promise<DrawnPage | undefined> {
    const page = await this.opened.getPage(number);
    if (stop.aborted) return undefined;
    const onPaper = page.getViewport({ scale: 1 });
    const onScreen = page.getViewport({ scale: width / onPaper.width });
    const sharpness = Math.min(
      devicePixelRatio,
      Math.sqrt(MOST_PIXELS / (onScreen.width * onScreen.height)),
    );
    const viewport = page.getViewport({ scale: onScreen.scale * sharpness });
    const canvas = document.createElement('canvas');
    canvas.width = Math.floor(viewport.width);
    canvas.height = Math.floor(viewport.height);
    const drawing = page.render({ canvas, viewport });
    stop.addEventListener('abort', () => drawing.cancel());
    try {
      await drawing.promise;
      return { canvas, text: await this.textOf(page, onScreen) };
    } catch (error) {
      if (stop.aborted) return undefined;
      throw error;
    }
  }

  close(): void {
    void this.opened.loadingTask.destroy().finally(() => this.port.terminate());
  }

  private async textOf(
    page: PDFPageProxy,
    viewport: ReturnType<PDFPageProxy['getViewport']>,
  ): Promise<HTMLElement> {
    const container = document.createElement('div');
    container.className = 'text';
    container.style.setProperty('--total-scale-factor', String(viewport.scale));
    const textContentSource = await page.getTextContent();
    await new this.library.TextLayer({ textContentSource, container, viewport }).render();
    return container;
  }
}
