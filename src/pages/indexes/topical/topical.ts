/*
 * Supplies the settings with which a shared list shows topics: the address to ask, how a reply is
 * read, what a row says and what opening it does.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

const topic = recordOf({ id: asText, word: asText });

/** All topics; a topic leads to the cases filed under it. */
@Component({
  selector: 'page-topical',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Topical {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<Reading<typeof topic>> = {
    title: 'Topical Index Search',
    path: 'api/topical',
    read: blockOf('topicals', topic),
    lines: ({ word }) => [word],
    // The row's id and word travel as param1 and param2. Nothing waits for the push, hence the
    // void.
    open: ({ id, word }) => void this.stack.push('TopicalDetails', { param1: id, param2: word }),
    recall: 'prevtopical',
  };
}
