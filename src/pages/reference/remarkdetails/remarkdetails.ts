import { Component, inject, input } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockOf, PagedList } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { ListPage } from '../list-page';

/** Two judgements: what the later one did to the earlier one is the remark. */
const pairing = recordOf({
  citation: asText,
  id: asText,
  affectedcitation: asText,
  affectedcitationid: asText,
});

/** The judgements under one remark, in pairs. */
@Component({
  selector: 'page-remarkdetails',
  imports: [ListPage],
  templateUrl: './remarkdetails.html',
  styleUrl: './remarkdetails.css',
})
export class RemarkDetails {
  /** The remark as the server spells it. */
  readonly param1 = input('');

  private readonly server = inject(MainServer);
  private readonly stack = ownStack();

  protected readonly list = new PagedList<Reading<typeof pairing>>(
    (offset) =>
      this.server.get('api/remark/case', {
        query: [
          ['court', ''],
          ['limit', 20],
          ['offset', offset],
          ['q', ''],
          ['remark', this.param1()],
          ['searchIn', 'both'],
        ],
        read: blockOf('citations', pairing),
      }),
    { size: 20 },
  );

  protected detailsremark(id: string, citation: string): void {
    void this.stack.push('ExploreDetails', { param1: id, param2: citation, param3: '' });
  }
}
