import { inject, Injectable } from '@angular/core';
import { MainServer, type Call, type Outcome } from './main-server';
import { asNumber, asText, asTexts, listOf, recordOf, type Reading } from './reading';
import { Session } from './session';

/** The latest judgements of the online journal; `count` tells of all in the window of dates. */
const latest = recordOf({
  citation: listOf(
    recordOf({ citation: asText, court: asText, dod: asText, judges: asTexts, snote: asText }),
  ),
  startdate: asText,
  enddate: asText,
  count: asNumber,
});
export type ECitationReply = Reading<typeof latest>;

@Injectable({ providedIn: 'root' })
export class ECitations {
  private readonly server = inject(MainServer);
  private readonly session = inject(Session);
  /** What is under way, by the session's token: the start and the dashboard ask at once. */
  private readonly underway = new Map<string | null, Promise<Outcome<ECitationReply>>>();

  /** The list as a visitor sees it, or as the session does; then one answer serves all who wait for it. */
  load(call: Pick<Call, 'session' | 'wait'> = {}): Promise<Outcome<ECitationReply>> {
    if (!call.session) return this.ask(call);
    const { token } = this.session;
    const known = this.underway.get(token);
    if (known) return known;
    const answer = this.ask(call).finally(() => this.underway.delete(token));
    this.underway.set(token, answer);
    return answer;
  }

  /** The user has not asked for this list, so a refusal never ends the session. */
  private ask(call: Pick<Call, 'session' | 'wait'>): Promise<Outcome<ECitationReply>> {
    return this.server.get('opi/ecitation', {
      query: [
        ['limit', 10],
        ['offset', 0],
      ],
      endsSession: false,
      ...call,
      read: latest,
    });
  }
}
