import { inject, Injectable } from '@angular/core';
import { MainServer } from './main-server';
import { asText, fieldOf } from './reading';

/** The current free-trial offer, in the server's words; nothing when there is none to be had. */
@Injectable({ providedIn: 'root' })
export class TrialMessage {
  private readonly server = inject(MainServer);

  async load(): Promise<string | undefined> {
    const outcome = await this.server.get('opi/user/FreeTrailMSG', {
      success: 'SUCCESS',
      read: fieldOf('trail_MSG', asText),
    });
    return outcome.ok ? outcome.reply : undefined;
  }
}
