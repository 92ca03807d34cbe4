import { inject, Injectable } from '@angular/core';
import { MainServer, type Call, type Outcome } from './main-server';

export interface ECitationRecord {
  readonly citation: string;
  readonly court: string;
  readonly dod: string;
  readonly judges?: readonly string[];
  readonly snote: string;
}

/** The latest judgements of the online journal; `count` tells of all in the window of dates. */
export interface ECitationReply {
  readonly citation: readonly ECitationRecord[];
  readonly startdate: string;
  readonly enddate: string;
  readonly count: number;
}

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
      needs: ['citation'],
      ...call,
    });
  }
}
