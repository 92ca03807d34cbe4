import { inject, Injectable } from '@angular/core';
import { each, MainServer, mapped, type Outcome, type Pair } from '../../providers/main-server';
import { SearchScope } from '../../providers/search-scope';
import { optionsOf, type Asked, type Option } from './pick-form';

const PATH = 'api/search/suggest';

type ListReply = Parameters<typeof optionsOf>[0];
type SuggestReply = Readonly<Record<string, ListReply>>;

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
  ): Promise<Outcome<readonly Option[]>> {
    return this.lookUp(field, [
      ['field', field],
      ...journalPairs(journals),
      ...(typed === undefined ? [] : ([['q', typed]] as const)),
      ...narrowing,
      ...this.ending(typed === undefined ? 100 : 20),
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

  /** What the older form asks for: a reply's only list, whatever its name. */
  async only(query: readonly Pair[]): Promise<Outcome<readonly Option[]>> {
    const outcome = await this.server.get<Readonly<Record<string, unknown>>>(PATH, { query });
    return mapped(outcome, (reply) =>
      optionsOf(Object.values(reply).find((value) => typeof value === 'object') as ListReply),
    );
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

  private ending(limit: number): readonly Pair[] {
    return [
      ['limit', limit],
      ['offset', 0],
      ['proximity', 5],
      ['searchfield', 'headnote'],
      ['searchin', 'citation'],
      ['searchtype', 'all'],
      ...SORT,
      ...this.scope.packages,
      ...this.scope.token,
    ];
  }

  private async lookUp(
    replyKey: string,
    query: readonly Pair[],
  ): Promise<Outcome<readonly Option[]>> {
    const outcome = await this.server.get<SuggestReply>(PATH, { query });
    return mapped(outcome, (reply) => optionsOf(reply[replyKey]));
  }
}

const journalPairs = (journals: readonly string[]): readonly Pair[] =>
  each('journal', journals.length ? journals : ['']);
