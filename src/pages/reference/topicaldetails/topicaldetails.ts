/*
 * Lists the judgements under one topic, fetched in blocks of twenty and limited by the journals
 * and packages of the search scope. ListPage starts the list and writes what is typed in its box
 * to the search term, from which the shown rows are computed. A tap on a row opens that judgement.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockFrom, PagedList } from '../../../providers/paged-list';
import { asText, fieldOf, listOf, recordOf, type Reading } from '../../../providers/reading';
import { plainText } from '../../../providers/safe-html';
import { SearchScope } from '../../../providers/search-scope';
import { holding } from '../../../providers/text';
import { ListPage } from '../list-page';

const topicCase = recordOf({ id: asText, citation: asText });
type TopicCase = Reading<typeof topicCase>;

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
  readonly param1 = input('');
  /** The topic as its index shows it, which may be HTML. */
  readonly param2 = input('');

  private readonly server = inject(MainServer);
  private readonly scope = inject(SearchScope);
  private readonly stack = ownStack();

  /**
   * The heading is set as text, so markup in the topic has to be taken out first.
   */
  protected readonly topic = computed(() => plainText(this.param2()));
  /**
   * Starts as an empty string, not undefined, because ListPage leaves out its search box when
   * `narrow` is undefined.
   */
  protected readonly searchTerm = signal('');
  protected readonly list = new PagedList<TopicCase>(
    (offset) =>
      this.server.get('api/topical/full', {
        query: [
          ['id', this.param1()],
          ...this.scope.journals,
          ...this.scope.packages,
          ['limit', 20],
          ['offset', offset],
        ],
        read: blockFrom(fieldOf('topical', fieldOf('citations', listOf(topicCase)))),
      }),
    { size: 20 },
  );
  /**
   * Narrows only the rows fetched so far, by citation and without a request; a match in a later
   * block appears once that block has come.
   */
  protected readonly rows = computed(() =>
    holding(this.list.rows(), this.searchTerm(), ({ citation }) => citation),
  );

  protected detailsofdetopic({ id, citation }: TopicCase): void {
    void this.stack.push('ExploreDetails', { param1: id, param2: citation, param3: '' });
  }
}
