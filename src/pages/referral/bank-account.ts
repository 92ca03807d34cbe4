import { inject, Injectable, signal } from '@angular/core';
import { MainServer, type Outcome } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { asNumber, asText, needed, recordOf } from '../../providers/reading';
import { decrypt, encrypt } from '../../providers/transit-message';

/** The account to which bonuses are paid. */
export interface BankDetails {
  readonly ifsc: string;
  readonly accno: string;
  readonly pan: string;
  /** Empty when none was given. */
  readonly aadhar: string;
}

const bankAccount = recordOf({
  /** Whether details are kept: 1 or 0. */
  aStatus: needed(asNumber),
  ifsc_code: asText,
  account_number: asText,
  pan_number: asText,
  adhar_number: asText,
});

/** Bank details, which travel sealed and open and close as a whole. */
@Injectable({ providedIn: 'root' })
export class BankAccount {
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  /** Counts the changes sent, also those whose answer was lost: what was read before may not hold. */
  readonly changes = signal(0);

  /** The details that the server keeps, if any. */
  async load(): Promise<Outcome<{ readonly kept?: BankDetails }>> {
    const outcome = await this.server.get('api/user/refer/account/details', {
      success: 'SUCCESS',
      read: bankAccount,
    });
    if (!outcome.ok) return { ok: false, failure: outcome.failure };
    const { aStatus, ifsc_code, account_number, pan_number, adhar_number } = outcome.reply;
    if (aStatus === 0) return { ok: true, reply: {} };
    if (aStatus !== 1) return { ok: false, failure: { kind: 'failed' } };
    try {
      const fields = [ifsc_code, account_number, pan_number, adhar_number];
      const [ifsc, accno, pan, aadhar] = await Promise.all(fields.map(decrypt));
      return { ok: true, reply: { kept: { ifsc, accno, pan, aadhar } } };
    } catch {
      return { ok: false, failure: { kind: 'failed' } };
    }
  }

  /** Answers nothing, and tells the user, when the Aadhaar number cannot be right. */
  async sealed({ ifsc, accno, pan, aadhar }: BankDetails): Promise<BankDetails | undefined> {
    if (!/^([0-9]{12})?$/.test(aadhar)) {
      await this.notices.presentAlert(
        'Note:',
        'Invalid Aadhar number, Please type valid Aadhar number else keep it blank.',
      );
      return undefined;
    }
    const fields = await Promise.all([ifsc, accno, pan, aadhar].map(encrypt));
    return { ifsc: fields[0], accno: fields[1], pan: fields[2], aadhar: fields[3] };
  }
}
