/*
 * Shows the judicial history of a case by giving RelatedCases its endpoint, texts and field names;
 * loading, rows and taps are handled there.
 */
import { Component, input } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { RelatedCases } from '../judgement/related-cases';

/** What a case did to earlier ones: followed, overruled, distinguished. */
@Component({
  selector: 'page-popoverjudicial',
  imports: [RelatedCases],
  template: `
    <related-cases
      heading="Judicial History"
      none="No judicial history available"
      path="api/remark/judicial"
      [caseId]="param1()"
      [names]="names"
    />
  `,
})
export class Popoverjudicial {
  /**
   * The id of the case, sent along with the request.
   */
  readonly param1 = input('');
  protected readonly names = assumed.judicialHistory;
}
