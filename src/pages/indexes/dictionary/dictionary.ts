/*
 * Configures the shared index list for dictionary terms. The reply already holds each explanation,
 * so opening a row passes it on with the word.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { IndexList, textPairs, type IndexConfig } from '../../../ui/index-list';
import { term, type Term } from '../term';

/** The terms of the law; a row hands its explanation on. */
@Component({
  selector: 'page-dictionary',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Dictionary {
  private readonly stack = ownStack();

  protected readonly index: IndexConfig<Term> = {
    title: 'Lexicon',
    found: false,
    path: 'api/dictionary',
    pairs: textPairs,
    read: blockOf('words', term),
    lines: ({ word }) => [word],
    // The explanation travels as param1 and the word as param2, the reverse of their order in a
    // term; swapping them would exchange the two texts.
    open: ({ word, desc }) =>
      void this.stack.push('DictionaryDetails', { param1: desc, param2: word }),
    recall: 'prevdictionary',
    more: 'Loading more articles...',
  };
}
