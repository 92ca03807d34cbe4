/*
 * Shows a case list whose config is a plain object, since the page has no inputs to compute it
 * from. Only pairs is evaluated later, when a block is asked for.
 */
import { Component, inject } from '@angular/core';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import { BY_CHOICE, type CaseListConfig } from '../list-config';

/** Every case of the user's journals. */
@Component({
  selector: 'page-default',
  imports: [CaseList],
  template: `<case-list [config]="config" />`,
})
export class SpeakerListPage {
  private readonly scope = inject(SearchScope);

  protected readonly config: CaseListConfig = {
    empty: 'Explore',
    success: null,
    feature: 'aaj',
    show: ['home', 'iconFilter', 'allMarks', 'result'],
    sort: BY_CHOICE,
    more: 'Loading Cases...',
    // Reads the journals at each call, and asks for ten rows from the given offset.
    pairs: ({ offset }) => [...this.scope.journals, ['limit', 10], ['offset', offset]],
  };
}
