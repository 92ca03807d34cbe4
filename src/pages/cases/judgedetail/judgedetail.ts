/*
 * Lists the cases found for the judge named in param1, within the journals, packages and courts of
 * the search scope.
 */
import { Component, computed, inject, input } from '@angular/core';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import { BY_CHOICE, type CaseListConfig } from '../list-config';

/** The cases that a judge decided, alone or with others. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class Judgedetail {
  readonly param1 = input('');

  private readonly scope = inject(SearchScope);

  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Judges',
    feature: 'judge',
    show: ['home', 'marks', 'result'],
    sort: BY_CHOICE,
    more: 'Loading Cases...',
    // Only the offset is taken from the list, as this request has no type or proximity. The judge
    // is read at each call, so the config itself does not depend on the input.
    pairs: ({ offset }) => [
      ['designation', 'all'],
      ['feature', 'judge'],
      ...this.scope.journals,
      ['judge', this.param1()],
      ['limit', 10],
      ['offset', offset],
      ...this.scope.packages,
      ...this.scope.courtIds,
      ...this.scope.token,
    ],
  }));
}
