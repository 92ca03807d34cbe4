import { inject, Injectable } from '@angular/core';
import { Entitlement } from '../../providers/entitlement';
import { each, MainServer, mapped, type Outcome, type Pair } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { Session } from '../../providers/session';

export interface Suggestion {
  readonly id: string;
  readonly name: string | number;
}

type SuggestReply = Readonly<Record<string, Readonly<Record<string, string | number>>>>;

/** The values that a condition can still take under the conditions chosen so far. */
@Injectable({ providedIn: 'root' })
export class Suggest {
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);

  courts(
    journals: readonly string[],
    conditions: readonly Pair[],
  ): Promise<Outcome<readonly Suggestion[]>> {
    const scope = each('courtIdList', this.entitlement.courtIds);
    return this.lookUp('ci_court', journals, [...conditions, ...scope]);
  }

  years(
    journals: readonly string[],
    conditions: readonly Pair[],
  ): Promise<Outcome<readonly Suggestion[]>> {
    return this.lookUp('cd_year', journals, conditions);
  }

  /** Tells the user of a look-up that failed. */
  private async lookUp(
    field: string,
    journals: readonly string[],
    conditions: readonly Pair[],
  ): Promise<Outcome<readonly Suggestion[]>> {
    const outcome = await this.server.get<SuggestReply>('api/search/suggest', {
      query: [
        ['field', field],
        ...each('journal', journals.length ? journals : ['']),
        ['limit', 100],
        ['offset', 0],
        ['proximity', 5],
        ['searchin', 'citation'],
        ['searchfield', 'headnote'],
        ['searchtype', 'phrase'],
        ['sortby', 'appeal_dod'],
        ['sortorder', 'desc'],
        ['withfield', 'both'],
        ...each('subscription', this.entitlement.packages),
        ...conditions,
        ['token', this.session.token ?? ''],
      ],
    });
    if (!outcome.ok) this.notices.presentError(outcome.failure.text);
    return mapped(outcome, (reply) =>
      Object.entries(reply[field] ?? {}).map(([id, name]) => ({ id, name })),
    );
  }
}
