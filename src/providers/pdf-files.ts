import { inject, Injectable } from '@angular/core';
import { Files } from '../device/files';
import { long, Notices, SOMETHING_WRONG } from './notices';

/** PDFs that the user takes along, opened by the phone's own viewer. */
@Injectable({ providedIn: 'root' })
export class PdfFiles {
  private readonly files = inject(Files);
  private readonly notices = inject(Notices);

  /** Tells the user when the file does not open, and why where that can be known. */
  async open(name: string, pdf: Uint8Array<ArrayBuffer>): Promise<void> {
    try {
      if (await this.files.open(name, pdf)) return;
      this.notices.tell(long('There is no app on this phone that opens PDF files.'));
    } catch {
      this.notices.presentToast(SOMETHING_WRONG);
    }
  }
}
