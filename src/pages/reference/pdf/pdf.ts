/*
 * Turns three typed fields into a PDF on the device and keeps its bytes in a signal. Creating
 * comes first: it checks the letters, builds the file and fills the signal, which in turn enables
 * the download button. Downloading hands those same bytes on without building them again.
 */
import { Component, inject, signal } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { Notices, SOMETHING_WRONG } from '../../../providers/notices';
import { PdfFiles } from '../../../providers/pdf-files';
import { textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { makeLetter, unwritable } from './letter';

const FILE = 'letter.pdf';

/** Makes a short letter into a PDF, without the server. */
@Component({
  selector: 'page-pdf',
  imports: [IonButton, IonContent, PageHeader, TextField],
  template: `
    <page-header title="PDF letter" />
    <ion-content class="ion-padding">
      <text-field label="From" capitals="words" [control]="letterObj.controls.from" />
      <text-field label="To" capitals="words" [control]="letterObj.controls.to" />
      <text-field label="Text" [lines]="10" [control]="letterObj.controls.text" />
      <ion-button expand="block" (click)="createPdf()">Create PDF</ion-button>
      <ion-button expand="block" color="secondary" [disabled]="!pdfObj()" (click)="downloadPdf()">
        Download PDF
      </ion-button>
    </ion-content>
  `,
})
export class PdfPage {
  protected readonly letterObj = new FormGroup({
    from: textControl(),
    to: textControl(),
    text: textControl(),
  });
  /**
   * Undefined until a letter has been made, and again after one is turned down for its letters.
   */
  protected readonly pdfObj = signal<Uint8Array<ArrayBuffer> | undefined>(undefined);

  private readonly files = inject(PdfFiles);
  private readonly notices = inject(Notices);

  protected async createPdf(): Promise<void> {
    const letter = this.letterObj.getRawValue();
    // The fields are searched in the order from, to, text, and the first hit is named in the
    // message: “Asha”, “Ravi” and “नमस्ते” give “न”.
    const foreign = unwritable(letter);
    if (foreign) {
      this.pdfObj.set(undefined);
      this.notices.presentToast(
        `The PDF cannot hold “${foreign}”: it has Latin, Greek and Cyrillic letters only.`,
        5000,
      );
      return;
    }
    const endWait = this.notices.presentLoading();
    try {
      this.pdfObj.set(await makeLetter(letter));
    } catch {
      this.notices.presentToast(SOMETHING_WRONG);
    }
    // Reached after success and failure alike, because the catch above lets no error out of the
    // making.
    endWait();
  }

  protected async downloadPdf(): Promise<void> {
    // The assertion holds because the button is disabled while there are no bytes.
    await this.files.open(FILE, this.pdfObj()!);
  }
}
