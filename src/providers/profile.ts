import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import { Http } from '../device/http';
import { userProfile, type UserProfile } from './entitlement';
import { MainServer, type Call, type Outcome } from './main-server';
import { needed, recordOf } from './reading';

const PROFILE_SECONDS = 100;

const profile = recordOf({ user: needed(userProfile) });

/** The signed-in user's details and subscriptions, as the main server has them. */
@Injectable({ providedIn: 'root' })
export class Profile {
  private readonly http = inject(Http);
  private readonly server = inject(MainServer);

  /** Tells what the user has just changed of it. */
  readonly changed = new Subject<Partial<UserProfile>>();

  /** Fetches the profile; from then on every request may take as long as this one. */
  getSubscription(call: Call = {}): Promise<Outcome<{ user: UserProfile }>> {
    this.http.setRequestTimeout(PROFILE_SECONDS);
    return this.server.get('api/user/profile', { ...call, read: profile });
  }
}
