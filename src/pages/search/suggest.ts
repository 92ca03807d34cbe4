import { inject, Injectable } from '@angular/core';
import { eachOrNone, MainServer, type Outcome, type Pair } from '../../providers/main-server';
import { asChoices, fieldOf, isRecord, type Read } from '../../providers/reading';
import { SearchScope } from '../../providers/search-scope';
import type { Asked, Option } from './pick-form';

const PATH = 'api/search/suggest';

const SORT: readonly Pair[] = [
  ['sortby', 'appeal_dod'],
  ['sortorder', 'desc'],
  ['withfield', 'both'],
];

/** The values that a condition can still take under the conditions chosen so far. */
@Injectable({ providedIn: 'root' })
export class Suggest {
  private readonly server = inject(MainServer);
  private readonly scope = inject(SearchScope);

  courts(
    journals: readonly string[],
    conditions: readonly Pair[],
    type: string,
  ): Promise<Outcome<readonly Option[]>> {
    return this.courtsOrYears('ci_court', journals, [...conditions, ...this.scope.courtIds], type);
  }

  years(
    journals: readonly string[],
    conditions: readonly Pair[],
    type: string,
  ): Promise<Outcome<readonly Option[]>> {
    return this.courtsOrYears('cd_year', journals, conditions, type);
  }

  /** The values of any other condition; a list that is not narrowed by typing is asked for whole. */
  values(
    field: string,
    journals: readonly string[],
    { narrowing }: Asked,
    typed?: string,
    type?: 'all' | 'phrase',
  ): Promise<Outcome<readonly Option[]>> {
    return this.lookUp(field, [
      ['field', field],
      ...journalPairs(journals),
      ...(typed === undefined ? [] : ([['q', typed]] as const)),
      ...narrowing,
      ...this.ending(typed === undefined ? 100 : 20, type),
    ]);
  }

  /** The sections of an act; its key names the field. */
  sections(
    actKey: string,
    journals: readonly string[],
    { narrowing, needed, typed }: Asked,
  ): Promise<Outcome<readonly Option[]>> {
    return this.lookUp('Section_data', [
      ['acts', needed],
      ...(typed ? ([['q', typed]] as const) : []),
      ['field', `${actKey}_prov`],
      ...journalPairs(journals),
      ...narrowing,
      ['isMobile', 1],
      ...this.ending(20),
    ]);
  }

  /** What the older form asks for: it takes the list whatever the result code. */
  ofOlderForm(field: string, query: readonly Pair[]): Promise<Outcome<readonly Option[]>> {
    const read = field.endsWith('_prov') ? lastChoices : fieldOf(field, asChoices);
    return this.server.get(PATH, { query, success: null, read });
  }

  private courtsOrYears(
    field: string,
    journals: readonly string[],
    conditions: readonly Pair[],
    type: string,
  ): Promise<Outcome<readonly Option[]>> {
    return this.lookUp(field, [
      ['field', field],
      ...journalPairs(journals),
      ['limit', 100],
      ['offset', 0],
      ['proximity', 5],
      ['searchin', 'citation'],
      ['searchfield', 'headnote'],
      ['searchtype', type],
      ...SORT,
      ...this.scope.packages,
      ...conditions,
      ...this.scope.token,
    ]);
  }

  private ending(limit: number, type = 'all'): readonly Pair[] {
    return [
      ['limit', limit],
      ['offset', 0],
      ['proximity', 5],
      ['searchfield', 'headnote'],
      ['searchin', 'citation'],
      ['searchtype', type],
      ...SORT,
      ...this.scope.packages,
      ...this.scope.token,
    ];
  }

  private lookUp(replyKey: string, query: readonly Pair[]): Promise<Outcome<readonly Option[]>> {
    return this.server.get(PATH, { query, read: fieldOf(replyKey, asChoices) });
  }
}

const CODES = ['error', 'err_code'];

/** The sections of an act have no name of their own in the reply: they stand last, codes aside. */
const lastChoices: Read<readonly Option[]> = (sent) => {
  const held = Object.entries(isRecord(sent) ? sent : {});
  return asChoices(held.filter(([name]) => !CODES.includes(name)).at(-1)?.[1]);
};

/** Without a journal the key goes along empty. */
export const journalPairs = (journals: readonly string[]): readonly Pair[] =>
  eachOrNone('journal', journals);
