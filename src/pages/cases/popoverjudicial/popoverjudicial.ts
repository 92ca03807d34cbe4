import { Component, input } from '@angular/core';
import { RelatedCases } from '../judgement/related-cases';

interface JudicialHistory {
  readonly citations?: readonly { readonly remark: string; readonly affectedcitation: string }[];
}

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
      [rowsOf]="rowsOf"
    />
  `,
})
export class Popoverjudicial {
  readonly param1 = input('');
  protected readonly rowsOf = ({ citations }: JudicialHistory) =>
    citations?.map(({ remark, affectedcitation }) => ({ remark, citation: affectedcitation }));
}
