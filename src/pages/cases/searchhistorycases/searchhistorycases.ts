/*
 * Rebuilds the request of a stored search from the page's inputs and hands it to the case list as
 * a config. The second input is first split around the feature into keyword and journals; pairs
 * then joins these with the other inputs, the user's scope and the offset, type and proximity its
 * caller gives.
 */
import { Component, computed, inject, input } from '@angular/core';
import { each } from '../../../providers/main-server';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';
import { parts } from '../search-query';

/** What a stored search finds now. A value that holds several items has its key between them. */
@Component({
  selector: 'page-pages-searchhistorycases',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class PagesSearchhistorycasesPage {
  readonly param1 = input('');
  /** Keyword, feature and journals; all but the feature may hold commas of their own. */
  readonly param2 = input('');
  readonly param3 = input('all');
  readonly param4 = input('');
  readonly param5 = input<string | number>('');
  readonly param6 = input<string | number>('');
  /**
   * Journals sent as "journals", apart from those within param2, which go out as "journal".
   */
  readonly param7 = input('');
  readonly param8 = input('');

  private readonly scope = inject(SearchScope);

  protected readonly config = computed<CaseListConfig>(() => {
    const [feature, stored] = [this.param1(), this.param2()];
    // The last match counts, so a keyword may contain the separator itself. With the feature
    // "fts", "tax, duty,fts,X&journal=Y" is cut at 9: the keyword is "tax, duty", and the journals
    // start at 9 + 3 + 2 = 14, the 2 being the commas around the feature.
    const end = stored.lastIndexOf(`,${feature},`);
    const keyword = stored.slice(0, end);
    const journals = stored.slice(end + feature.length + 2);
    // Courts and years narrow the search for these two features alone.
    const isNarrowed = ['fts', 'acs'].includes(feature);
    return {
      empty: 'Cases',
      text: keyword,
      type: this.param3(),
      highlight: 'words',
      isRead: true,
      show: ['marks'],
      pairs: ({ offset, type, proximity }) => [
        ['bsop', 'eq'],
        ['defaultSearch', 'false'],
        ['proximity', proximity],
        ['searchfield', 'headnote'],
        ['searchin', 'citation'],
        ['sortby', 'score'],
        ['withfield', 'both'],
        ['searchtype', type],
        ...(isNarrowed ? each('courts', parts(this.param4(), 'courts')) : []),
        ['endyear', isNarrowed ? this.param6() : ''],
        ['feature', feature],
        ...each('journal', parts(journals, 'journal')),
        ['startyear', isNarrowed ? this.param5() : ''],
        ['limit', 10],
        ['offset', offset],
        ...each('journals', parts(this.param7(), 'journals')),
        ...each('filterstring', parts(this.param8(), 'filterstring')),
        ['q', keyword],
        ...this.scope.courtIds,
        ...this.scope.token,
      ],
    };
  });
}
