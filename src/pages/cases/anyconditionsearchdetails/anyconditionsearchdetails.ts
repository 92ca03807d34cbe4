/*
 * Builds the search behind the any-condition form and hands it to the shared case list. `config`
 * takes the form's values from the record, while offset, type and distance are passed in for each
 * query because paging and the filter sheet change them. The query starts with single values and
 * fixed pairs, goes on with the table's fields and ends with the pairs of the search scope.
 */
import { Component, computed, inject, input } from '@angular/core';
import { each } from '../../../providers/main-server';
import { SearchScope } from '../../../providers/search-scope';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';
import { parts } from '../search-query';

/** The keys of a request, in order, and where the record holds their values. */
const CONDITIONS = [
  ['startyear', 'fy'],
  ['multiyear', 'my'],
  ['actName', 'act'],
  ['acts', 'act1'],
  ['acts', 'act2'],
  ['acts', 'act3'],
  ['sections', 'sections1'],
  ['sections', 'sections2'],
  ['sections', 'sections3'],
  ['benches', 'bench'],
  ['benchplace', 'benchplace'],
  ['appelant', 'appellant'],
  ['respondent', 'respondant'],
  ['nominal', 'anynominal'],
  ['caseresults', 'caseresult'],
  ['judges', 'judges'],
  ['decision', 'decision'],
  ['dodday', 'day'],
  ['dodmonth', 'month'],
  ['dodyear', 'decisionyear'],
  ['field', 'setSearchinvalue'],
  ['citType', 'setwithcitationvalue'],
  ['bsop', 'setbenchvalue'],
  ['benchstrength', 'benchstrengthtext'],
] as const;

/**
 * The names listed after the table's are those that `config` reads directly, since they need a
 * default, a fixed place in the query or a use outside it.
 */
type Field =
  | (typeof CONDITIONS)[number][1]
  | 'searchtext'
  | 'radiovalue'
  | 'num'
  | 'ac'
  | 'ty'
  | 'journalschecked';
/** The form's record: a value of several items has its key between them. */
type AcsResultParams = Readonly<Partial<Record<Field, string>>>;

/** What the any-condition form finds. */
@Component({
  selector: 'page-anyconditionsearchdetails',
  imports: [CaseList],
  template: `<case-list [config]="config()" />`,
})
export class AnyconditionsearchdetailsPage {
  readonly params = input<AcsResultParams>({});

  private readonly scope = inject(SearchScope);

  /**
   * `highlight: 'text'` opens a case with the text as the form gave it, not with the words the
   * search marks. Without `radiovalue` or `num` the search falls back to type 'all' and distance
   * 5.
   */
  protected readonly config = computed<CaseListConfig>(() => {
    const params = this.params();
    const { searchtext: text = '', radiovalue, num, ac, ty = '', journalschecked } = params;
    return {
      empty: 'ACS Details',
      text,
      type: radiovalue,
      proximity: num,
      highlight: 'text',
      show: ['notice', 'home', 'marks', 'result'],
      // `q` and `endyear` fall back to an empty text, so their pairs stay in the query even when
      // the record lacks them.
      pairs: ({ offset, type, proximity }) => [
        ...each('courts', parts(ac, 'courts')),
        ['endyear', ty],
        ['feature', 'acs'],
        ...each('journals', parts(journalschecked, 'journal')),
        ['limit', 10],
        ['offset', offset],
        ['proximity', proximity],
        ['q', text],
        ['searchfield', 'headnote'],
        ['searchin', 'citation'],
        ['sortby', 'score'],
        ['withfield', 'both'],
        ['searchin', 'citation'],
        ['searchtype', type],
        ...CONDITIONS.flatMap(([key, field]) => each(key, parts(params[field], key))),
        ...this.scope.packages,
        ...this.scope.courtIds,
        ...this.scope.token,
      ],
    };
  });
}
