/*
 * Lists the cases found for the advocate in `param1`, through a configuration from which the
 * shared list builds its requests.
 */
import { Component, computed, inject, input } from '@angular/core';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import { BY_CHOICE, type CaseListConfig } from '../list-config';

/** The cases in which an advocate appeared. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class Advocatecases {
  readonly param1 = input('');

  private readonly scope = inject(SearchScope);

  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Advocate',
    feature: 'advocate',
    show: ['home', 'marks', 'result'],
    sort: BY_CHOICE,
    // Type and distance are left out of the query. The scope is read as a query is built, not when
    // `config` is computed, so a change of scope alone makes no new configuration.
    pairs: ({ offset }) => [
      ['advocate', this.param1()],
      ...this.scope.journals,
      ['limit', 10],
      ['offset', offset],
      ...this.scope.packages,
      ...this.scope.courtIds,
      ...this.scope.token,
    ],
  }));
}
