/*
 * Turns the fields of the free-text form into the settings and request of a case list. The text,
 * type and proximity open the list, while courts, journals and years go only into the request,
 * together with the packages, courts and token of the search scope.
 */
import { Component, computed, inject, input } from '@angular/core';
import { each } from '../../../providers/main-server';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';
import { parts } from '../search-query';

/** What the free-text form finds. A value that holds several items has its key between them. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class FreetextDetails {
  readonly searchtext = input('');
  readonly radiovalue = input('');
  /**
   * The number may arrive as a number or as text, and becomes text in the config.
   */
  readonly num = input<string | number>('5');
  readonly ac = input<string | null>('');
  readonly fy = input<string | number>('');
  readonly ty = input<string | number>('');
  readonly my = input('');
  readonly act = input('');
  readonly package = input('');
  readonly jour = input('');
  readonly journalschecked = input('');

  private readonly scope = inject(SearchScope);

  /**
   * Only the search text, type and proximity are read here, so a change to them makes a new
   * config. The other fields are read when pairs runs.
   */
  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Free Text Details',
    text: this.searchtext(),
    type: this.radiovalue(),
    proximity: String(this.num()),
    highlight: 'text',
    show: ['notice', 'home', 'marks', 'result'],
    // A filled jour takes precedence over journalschecked, which counts only when jour is empty.
    // The scope's journals are not used here, unlike in the quick search.
    pairs: ({ offset, type, proximity }) => [
      ...each('courts', parts(this.ac(), 'courts')),
      ['endyear', this.ty()],
      ['feature', 'fts'],
      ...each('journals', parts(this.jour() || this.journalschecked(), 'journal')),
      ['limit', 10],
      ['offset', offset],
      ['proximity', proximity],
      ['q', this.searchtext()],
      ['searchfield', 'headnote'],
      ['searchin', 'citation'],
      ['sortby', 'score'],
      ['withfield', 'both'],
      ['searchin', 'citation'],
      ['searchtype', type],
      ['startyear', this.fy()],
      ...each('multiyear', parts(this.my(), 'multiyear')),
      ['packageName', this.package()],
      ['actName', this.act()],
      ...this.scope.packages,
      ...this.scope.courtIds,
      ...this.scope.token,
    ],
  }));
}
