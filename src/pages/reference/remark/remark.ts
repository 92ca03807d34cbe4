import { Component, inject } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockFrom, PagedList } from '../../../providers/paged-list';
import { asText, fieldOf, listOf, type Read } from '../../../providers/reading';
import { toTitleCase } from '../../../providers/text';
import { ListPage } from '../list-page';

/** One without words is not shown. */
const named: Read<readonly string[]> = (sent) =>
  listOf(fieldOf('key', asText))(sent).filter(Boolean);

/** They stand in a list within a list, of which a server may leave out the outer one. */
const remarks = fieldOf('remarks', (sent) => {
  const rows = named(sent);
  return rows.length ? rows : fieldOf(0, named)(sent);
});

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
      read: blockFrom(remarks),
    }),
  );

  protected detailsremark(remark: string): void {
    void this.stack.push('RemarkDetails', { param1: remark });
  }
}
