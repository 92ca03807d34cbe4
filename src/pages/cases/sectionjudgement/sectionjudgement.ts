import { Component, computed, inject, input } from '@angular/core';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import { BY_CHOICE, type CaseListConfig } from '../list-config';
import { pairsOf } from '../search-query';

/** What was decided under sections of an act. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class Sectionjudgement {
  readonly actname = input('');
  /** How the sections are joined, and the sections, each as a ready piece of a query. */
  readonly radiovalues = input('');
  readonly concatesection = input('');
  /** Words to mark. */
  readonly high = input('');

  private readonly scope = inject(SearchScope);

  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Cases',
    feature: 'acts',
    text: this.high(),
    highlight: 'words',
    show: ['home', 'marks', 'parties', 'date', 'result'],
    sort: BY_CHOICE,
    pairs: ({ offset }) => [
      ['acts', this.actname()],
      ...pairsOf(this.radiovalues()),
      ['feature', 'acts'],
      ...this.scope.journals,
      ...pairsOf(this.concatesection()),
      ['searchfield', 'headnote'],
      ['searchtype', 'phrase'],
      ['withfield', 'both'],
      ['limit', 10],
      ['offset', offset],
      ...this.scope.packages,
      ...this.scope.courtIds,
      ...this.scope.token,
    ],
  }));
}
