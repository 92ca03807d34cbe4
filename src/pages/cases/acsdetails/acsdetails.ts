/*
 * Turns the record of a search form into the configuration of a case list. The two tables map
 * request keys to record fields, and their order is the order in which the conditions enter the
 * query. `config` depends on `params`, so a new record gives a new configuration. Its `pairs`
 * function runs later, whenever the list's search builds a query, with the offset, type and
 * distance in force at that moment.
 */
import { Component, computed, input } from '@angular/core';
import { businessOutline, document as documentIcon, hammer } from 'ionicons/icons';
import { each, eachOrNone } from '../../../providers/main-server';
import { ShortText } from '../../../ui/server-text/short-text';
import { IonIcon } from '../../../ui/toolkit';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';
import { parts } from '../search-query';
import type { CaseRow } from '../search-reply';

/** The keys of a request and where the record holds their values. */
const CONDITIONS = [
  ['courts', 'court'],
  ['acts', 'act1'],
  ['bsop', 'radiobsop'],
  ['benchstrength', 'benchstrength'],
  ['acts', 'act2'],
  ['acts', 'act3'],
  ['journals', 'journalschecked'],
  ['judge', 'tojudge'],
  ['decision', 'desvalue'],
  ['benchplace', 'tobplace'],
  ['appelant', 'toappellanto'],
  ['respondent', 'torespondentto'],
  ['nominal', 'toanynominalto'],
  ['caseresults', 'tocaseresultsto'],
  ['dodday', 'todosssbday'],
  ['dodmonth', 'todobmonth'],
  ['dodyear', 'todobyear'],
  ['q', 'searchtext'],
  ['benches', 'tobench'],
  ['searchfield', 'radiosearch'],
  ['endyear', 'ty'],
  ['startyear', 'fy'],
] as const;

/** An act's short form, which ends with a colon, and its section. */
const SECTIONS = [
  ['newreplaceactt2mit12', 'ts2'],
  ['newreplaceact2mit11', 'ts1'],
  ['newreplacemit1', 'ts'],
] as const;

/**
 * Derived from the tables, so a row with a new field name widens the record type by itself;
 * `radiovalue` is added by hand because `config` reads it directly.
 */
type Field = (typeof CONDITIONS)[number][1] | (typeof SECTIONS)[number][0 | 1] | 'radiovalue';
/** The form's record: a value of several items has its key between them. */
type AcsListParams = Readonly<Partial<Record<Field, string>>>;

/** What the older any-condition form finds. */
@Component({
  selector: 'page-speaker-list',
  imports: [CaseList, IonIcon, ShortText],
  templateUrl: './acsdetails.html',
  styleUrl: './acsdetails.css',
})
export class AcsDetails {
  protected readonly icons = { businessOutline, documentIcon, hammer };
  readonly params = input<AcsListParams>({});

  /**
   * With `success: null` the search takes any reply code, and itself turns a reply without rows
   * into a failure if its code is other than 'success'. A missing `radiovalue` leaves `type`
   * undefined, for which the search takes 'all'. The distance starts at 15 in place of the
   * search's own 5.
   */
  protected readonly config = computed<CaseListConfig>(() => {
    const params = this.params();
    return {
      empty: 'Any Condition',
      success: null,
      found: 'Found total ',
      more: 'Loading Cases...',
      type: params.radiovalue,
      proximity: '15',
      show: ['iconFilter'],
      sort: {
        hint: '',
        field: 'score',
        fields: [
          { value: '', label: 'Select a Filter', disabled: true },
          { value: 'score', label: 'Relevanve' },
          { value: 'appeal_dod', label: 'Date of Judgement' },
          { value: 'ci_court', label: 'Courts' },
        ],
        order: 'desc',
      },
      // A section without a value adds no pair. With 'X:' in `newreplaceact2mit11` and '12' in
      // `ts1`, the value becomes 'X:12', act and section in one text.
      pairs: ({ offset, type, proximity }) => [
        ['feature', 'acs'],
        ['limit', 10],
        ['offset', offset],
        ['proximity', proximity],
        ['searchtype', type],
        ...CONDITIONS.flatMap(([key, field]) => eachOrNone(key, parts(params[field], key))),
        ...SECTIONS.flatMap(([act, section]) =>
          each('sections', params[section] ? [`${params[act]}${params[section]}`] : []),
        ),
      ],
    };
  });

  /** Gives the list's row its type, which a template cannot. */
  protected readonly rowOf = (row: CaseRow): CaseRow => row;
}
