/*
 * Hands the shared case list its wording, sort choices and request for a search with the feature
 * "referred". The list calls pairs with its current offset, type and proximity, and the four
 * inputs supply the rest of the request.
 */
import { Component, computed, input } from '@angular/core';
import { eachOrNone } from '../../../providers/main-server';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';
import { parts } from '../search-query';

/** The cases that refer to a report or to a party. */
@Component({
  selector: 'page-caseref',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class CaserefDetails {
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input('');
  readonly param4 = input('');

  /**
   * Nothing here reads an input until pairs runs, so this object stays the same when an input
   * changes, and the next call of pairs picks up the new value.
   */
  protected readonly config = computed<CaseListConfig>(() => ({
    empty: 'Case Referred',
    success: null,
    found: 'Found total ',
    more: 'Loading Cases...',
    type: 'any',
    proximity: '15',
    show: ['iconFilter', 'parties', 'result'],
    sort: {
      hint: 'Sort By',
      fields: [
        { value: 'appeal_dod', label: 'Judgement Date' },
        { value: 'ci_court', label: 'Courts' },
      ],
      orderHint: 'Order',
      orders: [
        { value: 'ASC', label: 'ASC' },
        { value: 'DESC', label: 'DESC' },
      ],
      order: 'DESC',
    },
    // The type and proximity come from the list and not from the constants above.
    pairs: ({ offset, type, proximity }) => [
      ['courts', this.param2()],
      ['year', this.param3()],
      ['feature', 'referred'],
      ...eachOrNone('journals', parts(this.param4(), 'journal')),
      ['limit', 10],
      ['offset', offset],
      ['proximity', proximity],
      ['referred', this.param1()],
      ['searchfield', 'both'],
      ['searchtype', type],
    ],
  }));
}
