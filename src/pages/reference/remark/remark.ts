import { Component, inject } from '@angular/core';
import { MainServer, mapped } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { PagedList } from '../../../providers/paged-list';
import { toTitleCase } from '../../../providers/text';
import { ListPage } from '../list-page';

interface RemarkReply {
  readonly remarks?: readonly [readonly ({ readonly key?: string } | null)[]];
}

/** What later courts say of earlier judgements; a remark leads to the judgements under it. */
@Component({
  selector: 'page-user',
  imports: [ListPage],
  template: `
    <list-page title="REMARKS" [list]="list">
      @for (remark of list.rows(); track $index) {
        <button class="list-row" type="button" (click)="detailsremark(remark)">
          {{ titleCase(remark) }}
        </button>
      }
    </list-page>
  `,
})
export class Remark {
  private readonly server = inject(MainServer);
  private readonly stack = ownStack();

  protected readonly titleCase = toTitleCase;
  protected readonly list = new PagedList<string>(async () =>
    mapped(
      await this.server.get<RemarkReply>('api/remark', { query: [['limit', 100]] }),
      ({ remarks }) => {
        const rows = remarks?.[0]?.flatMap((remark) => remark?.key || []);
        return rows && { rows, total: rows.length };
      },
    ),
  );

  protected detailsremark(remark: string): void {
    void this.stack.push('RemarkDetails', { param1: remark });
  }
}
