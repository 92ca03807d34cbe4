/*
 * Gives the shared PDF list the title, path and list number for central acts.
 */
import { Component } from '@angular/core';
import { StatutePdfs } from '../statute-pdfs';

@Component({
  selector: 'page-centralactpdf',
  imports: [StatutePdfs],
  template: `<statute-pdfs
    title="Central Act PDF"
    path="api/act/getAllCentralActPdf"
    [number]="2"
  />`,
})
export class CentralActPdf {}
