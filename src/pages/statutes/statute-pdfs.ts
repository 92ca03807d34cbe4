/*
 * Shows a paged list of statute PDFs for pages that differ only in title, path and list number.
 * Those inputs feed a computed configuration, from which the index list fetches and draws its
 * rows; a row's button pushes the viewer with the file's address and name.
 */
import { Component, computed, input } from '@angular/core';
import { ownStack } from '../../providers/navigation';
import { blockOf } from '../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../providers/reading';
import { IndexList, RowOf, textPairs, type IndexConfig } from '../../ui/index-list';
import { IonButton } from '../../ui/toolkit';

const statutePdf = recordOf({ pdf_name: asText, pdf_path: asText });
type StatutePdf = Reading<typeof statutePdf>;

/** Statutes as PDFs, opened in the app's viewer. */
@Component({
  selector: 'statute-pdfs',
  imports: [IndexList, IonButton, RowOf],
  template: `
    <index-list [config]="index()">
      <ng-template [rowOf]="index()" let-row>
        @if (isWebAddress(row.pdf_path)) {
          <div class="buttons">
            <ion-button fill="clear" (click)="viewPdf(row)">View Pdf</ion-button>
          </div>
        }
      </ng-template>
    </index-list>
  `,
  host: { style: 'display: contents' },
})
export class StatutePdfs {
  readonly title = input.required<string>();
  readonly path = input.required<string>();
  /** The server's number of the list. */
  readonly number = input.required<number>();

  private readonly stack = ownStack();

  /**
   * Required inputs throw when read before they are set, so they are read inside `computed`, not
   * while the fields are initialised.
   */
  protected readonly index = computed((): IndexConfig<StatutePdf> => ({
    title: this.title(),
    found: 'Found ',
    path: this.path(),
    // The list's number goes with every request, ahead of the search text and offset.
    pairs: (text, offset) => [['id', this.number()], ...textPairs(text, offset)],
    success: 'SUCCESS',
    read: blockOf('pdflist', statutePdf, 'count_pdf'),
    lines: ({ pdf_name }) => [pdf_name],
    more: 'Loading more acts...',
    vibrates: true,
  }));

  protected isWebAddress(address: string): boolean {
    return /^https?:\/\//i.test(address);
  }

  protected viewPdf({ pdf_path, pdf_name }: StatutePdf): void {
    void this.stack.push('CameraPage', { pdfurl: pdf_path, pdfname: pdf_name });
  }
}
