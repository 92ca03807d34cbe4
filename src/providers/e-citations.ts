import { inject, Injectable } from '@angular/core';
import { MainServer, type Call, type Outcome } from './main-server';
import { asNumber, asText, asTexts, listOf, recordOf, type Reading } from './reading';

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

  /** The user has not asked for this list, so a refusal never ends the session. */
  load(call: Pick<Call, 'session' | 'success' | 'wait'> = {}): Promise<Outcome<ECitationReply>> {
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
