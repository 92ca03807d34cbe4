/*
 * Configures the shared index list for articles: how to ask for them, how to read the reply, what
 * a row shows and which page it opens.
 */
import { Component } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { IndexList, type IndexConfig } from '../../../ui/index-list';

/**
 * The row type is derived from this reader, so a field must be named here before a row can use it.
 */
const article = recordOf({ id: asText, title: asText, category: asText, author: asText });

/** The publisher’s articles. */
@Component({
  selector: 'page-article',
  imports: [IndexList],
  template: `<index-list [config]="index" />`,
})
export class Articles {
  private readonly stack = ownStack();

  /**
   * The offset sent is a constant 0: with 40 rows present, the query carries offset 0 and
   * titleCount 40.
   */
  protected readonly index: IndexConfig<Reading<typeof article>> = {
    title: 'Articles',
    path: 'api/articles',
    // The server counts the rows that are there already in a key of its own.
    pairs: (text, offset) => [
      ['q', text],
      ['limit', 100000],
      ['offset', 0],
      ['titleCount', offset],
    ],
    read: blockOf('articles', article),
    lines: ({ title, category, author }) => [title, category, author],
    open: ({ id, title }) => void this.stack.push('ArticlesDetails', { param1: id, param2: title }),
    recall: 'prevarticle',
    pause: 3000,
    more: 'Loading more articles...',
  };
}
