import { randomBytes } from 'node:crypto';
import { isActive, type SubscriptionRecord } from './subscriptions';

export interface UserProfile {
  fname: string;
  lname: string;
  mobile: string;
  phone: string;
  address: string;
  city: string;
  country: string;
  pincode: string;
  state: string;
  readonly email: string;
  /** A path under the server's address. */
  profileimage: string;
  subscriptions: readonly SubscriptionRecord[];
}

export class Account {
  readonly tokens = new Set<string>();
  confirmed = true;
  /** False for staff, who have no access from the phone. */
  mobileAllowed = true;
  /** Set between a verified reset code and the new password. */
  mayResetPassword = false;
  /** A photo of the reader, as JPEG. */
  picture?: Uint8Array;

  constructor(
    readonly id: string,
    public password: string,
    readonly profile: UserProfile,
  ) {}

  get email(): string {
    return this.profile.email;
  }

  get activeSubscriptions(): readonly SubscriptionRecord[] {
    return this.profile.subscriptions.filter(isActive);
  }

  get isFreeTrial(): boolean {
    return this.profile.subscriptions[0]?.description === 'Free Trial';
  }

  openSession(): string {
    const token = randomBytes(24).toString('hex');
    this.tokens.add(token);
    return token;
  }
}
