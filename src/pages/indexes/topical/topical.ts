import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

interface Topic {
  readonly id: string;
  readonly word: string;
}

/** All topics; a topic leads to the cases filed under it. */
@Component({
  selector: 'page-topical',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Topical {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<Topic> = {
    title: 'Topical Index Search',
    path: 'api/topical',
    rows: 'topicals',
    lines: ({ word }) => [word],
    open: ({ id, word }) => void this.stack.push('TopicalDetails', { param1: id, param2: word }),
    recall: 'prevtopical',
  };
}
