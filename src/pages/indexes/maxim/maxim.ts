/*
 * Configures the shared index list for maxims, using the same term reader as the dictionary but a
 * path, reply field and recall key of its own.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { IndexList, textPairs, type IndexConfig } from '../../../ui/index-list';
import { term, type Term } from '../term';

/** Legal maxims; a row hands its explanation on. */
@Component({
  selector: 'page-maxim',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Maxim {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<Term> = {
    title: 'Maxims',
    found: false,
    path: 'api/maxim',
    pairs: textPairs,
    read: blockOf('maxims', term),
    lines: ({ word }) => [word],
    // As with dictionary terms, the explanation goes first and the word second, so both pages hand
    // over their parameters alike.
    open: ({ word, desc }) => void this.stack.push('MaximDetails', { param1: desc, param2: word }),
    recall: 'prevmaxim',
    more: 'Loading more articles...',
  };
}
