import { Component, computed, inject, input, signal } from '@angular/core';
import { MainServer, mapped } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { PagedList } from '../../../providers/paged-list';
import { plainText } from '../../../providers/safe-html';
import { SearchScope } from '../../../providers/search-scope';
import { holding } from '../../../providers/text';
import { ListPage } from '../list-page';

interface TopicCase {
  readonly id: string;
  readonly citation: string;
}

interface TopicCaseReply {
  readonly count: number;
  readonly topical?: { readonly citations?: readonly TopicCase[] };
}

/** The judgements on one topic. */
@Component({
  selector: 'page-topicaldetails',
  imports: [ListPage],
  template: `
    <list-page [title]="topic()" [list]="list" [(narrow)]="searchTerm">
      @for (row of rows(); track $index) {
        <button class="list-row" type="button" (click)="detailsofdetopic(row)">
          {{ row.citation }}
        </button>
      }
    </list-page>
  `,
})
export class TopicalDetails {
  readonly param1 = input<string | number>('');
  /** The topic as its index shows it, which may be HTML. */
  readonly param2 = input('');

  private readonly server = inject(MainServer);
  private readonly scope = inject(SearchScope);
  private readonly stack = ownStack();

  protected readonly topic = computed(() => plainText(this.param2()));
  protected readonly searchTerm = signal('');
  protected readonly list = new PagedList<TopicCase>(
    async (offset) =>
      mapped(
        await this.server.get<TopicCaseReply>('api/topical/full', {
          query: [
            ['id', this.param1()],
            ...this.scope.journals,
            ...this.scope.packages,
            ['limit', 20],
            ['offset', offset],
          ],
        }),
        ({ topical, count: total }) => topical?.citations && { rows: topical.citations, total },
      ),
    { size: 20 },
  );
  protected readonly rows = computed(() =>
    holding(this.list.rows(), this.searchTerm(), ({ citation }) => citation),
  );

  protected detailsofdetopic({ id, citation }: TopicCase): void {
    void this.stack.push('ExploreDetails', { param1: id, param2: citation, param3: '' });
  }
}
