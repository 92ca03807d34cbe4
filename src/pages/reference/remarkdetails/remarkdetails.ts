import { Component, inject, input } from '@angular/core';
import { MainServer, mapped } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { PagedList } from '../../../providers/paged-list';
import { ListPage } from '../list-page';

/** Two judgements: what the later one did to the earlier one is the remark. */
interface Pairing {
  readonly citation: string;
  readonly id: string;
  readonly affectedcitation: string;
  readonly affectedcitationid: string;
}

interface RemarkCaseReply {
  readonly count: number;
  readonly citations?: readonly Pairing[];
}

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

  protected readonly list = new PagedList<Pairing>(
    async (offset) =>
      mapped(
        await this.server.get<RemarkCaseReply>('api/remark/case', {
          query: [
            ['court', ''],
            ['limit', 20],
            ['offset', offset],
            ['q', ''],
            ['remark', this.param1()],
            ['searchIn', 'both'],
          ],
        }),
        ({ citations: rows, count: total }) => rows && { rows, total },
      ),
    { size: 20 },
  );

  protected detailsremark(id: string, citation: string): void {
    void this.stack.push('ExploreDetails', { param1: id, param2: citation, param3: '' });
  }
}
