/*
 * Supplies a case list with the text and first settings of a quick search, and with the function
 * that builds its request. The request joins the page's text with the journals, packages and
 * courts of the search scope.
 */
import { Component, computed, inject, input } from '@angular/core';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';

/** What the quick search finds. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class DefaultResultPage {
  readonly param1 = input('');
  readonly param2 = input('all');
  readonly param3 = input('5');

  private readonly scope = inject(SearchScope);

  /**
   * The inputs read outside pairs make a new config when they change.
   */
  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Cases',
    text: this.param1(),
    type: this.param2(),
    proximity: this.param3(),
    highlight: 'words',
    show: ['marks', 'bulk'],
    // Type and proximity are taken from the arguments, so that a request follows the list's
    // current values and not the ones the page opened with.
    pairs: ({ offset, type, proximity }) => [
      ['defaultSearch', 'true'],
      ['feature', 'default'],
      ...this.scope.journals,
      ['limit', 10],
      ['offset', offset],
      ['proximity', proximity],
      ['q', this.param1()],
      ['searchfield', 'both'],
      ['searchin', 'citation'],
      ['sortby', 'score'],
      ['withfield', 'both'],
      ['searchtype', type],
      ...this.scope.packages,
      ...this.scope.civil,
      ...this.scope.courtIds,
    ],
  }));
}
