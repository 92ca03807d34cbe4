import { Component, input } from '@angular/core';
import { RelatedCases } from '../judgement/related-cases';

interface EqualCitations {
  readonly citation?: readonly string[];
}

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
      [rowsOf]="rowsOf"
    />
  `,
})
export class Popoverequal {
  readonly param1 = input('');
  protected readonly rowsOf = ({ citation }: EqualCitations) =>
    citation?.map((citation) => ({ citation }));
}
