/*
 * Shows the equal citations of a case by giving RelatedCases their endpoint, texts and field
 * names; loading, rows and taps are handled there.
 */
import { Component, input } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { RelatedCases } from '../judgement/related-cases';

/** The other reports in which a case appeared. */
@Component({
  selector: 'page-popoverequal',
  imports: [RelatedCases],
  template: `
    <related-cases
      heading="Equal Citations"
      none="No equal citations available"
      path="api/citation/equal"
      [caseId]="param1()"
      [names]="names"
    />
  `,
})
export class Popoverequal {
  /**
   * The id of the case, sent along with the request.
   */
  readonly param1 = input('');
  protected readonly names = assumed.equalCitations;
}
