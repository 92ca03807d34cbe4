import { Component, inject } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockFrom, PagedList } from '../../../providers/paged-list';
import { asText, fieldOf, listOf } from '../../../providers/reading';
import { toTitleCase } from '../../../providers/text';
import { ListPage } from '../list-page';

/** They stand in a list within a list; one without words is not shown. */
const remarks = fieldOf('remarks', fieldOf(0, listOf(fieldOf('key', asText))));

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
  protected readonly list = new PagedList<string>(() =>
    this.server.get('api/remark', {
      query: [['limit', 100]],
      read: blockFrom((sent) => remarks(sent).filter(Boolean)),
    }),
  );

  protected detailsremark(remark: string): void {
    void this.stack.push('RemarkDetails', { param1: remark });
  }
}
