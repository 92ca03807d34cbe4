/*
 * Gives the shared PDF list the title, path and list number for State acts.
 */
import { Component } from '@angular/core';
import { StatutePdfs } from '../statute-pdfs';

@Component({
  selector: 'page-stateact',
  imports: [StatutePdfs],
  template: `<statute-pdfs title="State Act PDF" path="api/act/getAllStateActPdf" [number]="5" />`,
})
export class StateAct {}
