import { inject, Injectable } from '@angular/core';
import { MainServer } from './main-server';

/** The current free-trial offer, in the server's words; nothing when there is none to be had. */
@Injectable({ providedIn: 'root' })
export class TrialMessage {
  private readonly server = inject(MainServer);

  async load(): Promise<string | undefined> {
    const outcome = await this.server.get<{ trail_MSG: string }>('opi/user/FreeTrailMSG', {
      success: 'SUCCESS',
    });
    return outcome.ok ? outcome.reply.trail_MSG : undefined;
  }
}
