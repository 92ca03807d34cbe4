/*
 * Runs a password reset up to the verified code. logForm posts the address and keeps it in account
 * with the id that the server returns; verifyOTP and resendOTP work on that account, so logForm
 * must have succeeded before them. A verified code opens ForgotPasswordPage with the same address
 * and id. The countdown starts again whenever a code has been sent.
 */
import { Component, DestroyRef, inject, signal } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Vibration } from '../../../device/vibration';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { asText, fieldOf, needed } from '../../../providers/reading';
import { email, required, textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { CodeField } from '../code-field';
import { EntrySheet } from '../entry-sheet';
import { codeRefusals, VERIFYING } from '../replies';
import { Countdown } from './countdown';

/**
 * Shown by the countdown as "01:00" at the start.
 */
const CODE_SECONDS = 60;

const REFUSALS: Readonly<Record<string, string>> = {
  ERR_USR_404: 'This Email Id is not registered with us.',
};

/** Starts a password reset: first the address, then the code that the server sends. */
@Component({
  selector: 'page-forgot',
  imports: [
    CodeField,
    EntrySheet,
    IonButton,
    IonContent,
    PageHeader,
    ReactiveFormsModule,
    TextField,
  ],
  templateUrl: './forgot.html',
  styleUrl: './forgot.css',
})
export class Forgot {
  protected readonly todo = new FormGroup({ email: textControl(required, email) });
  /**
   * The code has no validators here; an empty one is left undefined in the form that verifyOTP
   * posts.
   */
  protected readonly code = new FormGroup({ OTP: textControl() });
  /** The account whose code is asked for; nothing while the address is. */
  protected readonly account = signal<{ email: string; id: string } | undefined>(undefined);
  protected readonly success = signal('');
  protected readonly error = signal('');
  /**
   * Must be made while the page is being constructed, because Countdown injects its DestroyRef.
   */
  protected readonly countdown = new Countdown();

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly vibration = inject(Vibration);
  private readonly life = inject(DestroyRef);

  protected async logForm(): Promise<void> {
    this.vibration.vibrate(50);
    // Trimmed once, so that the request, the account and the message all carry the same address.
    const email = this.todo.controls.email.value.trim();
    const outcome = await this.server.post('opi/user/reset', {
      read: fieldOf('id', needed(asText)),
      wait: true,
      form: { email, mobile: undefined, domainName: environment.origin },
      notices: { '*': null, offline: 'No Intetrnet Connection' },
      manner: { position: 'bottom' },
    });
    if (outcome.ok) {
      this.account.set({ email, id: outcome.reply });
      this.countdown.start(CODE_SECONDS);
      this.error.set('');
      this.success.set(
        `Instructions to reset your password has been sent to your email id ${email}`,
      );
    } else if (outcome.failure.kind === 'code') {
      const { code = '' } = outcome.failure;
      // ERR_USR_404 gives the text above; an unlisted or missing code gives the general one.
      this.error.set(REFUSALS[code] ?? 'Something went wrong Please try again');
      // Only a refusal with a code empties the form. A failure of another kind leaves the address
      // standing, to be sent again without typing.
      this.todo.reset();
    }
  }

  protected async verifyOTP(): Promise<void> {
    // The account is set by then, as a code can be asked for only after logForm has succeeded.
    // Both values are taken before the wait, so the next page gets exactly the account that was
    // verified.
    const { email, id } = this.account()!;
    const outcome = await this.server.post('opi/user/web/verifyotp', {
      success: 'SUCCESS',
      wait: VERIFYING,
      // Turns true once the page is destroyed, so that an answer arriving later can be told from
      // one that still has a page to act for.
      isOvertaken: () => this.life.destroyed,
      form: { email, id, smscode: this.code.controls.OTP.value || undefined },
      notices: {
        ...codeRefusals,
        ERR_USR_005: 'The Otp that you have entered is incorrect..',
        'OTP expired': 'The Otp that you have entered is expired..',
      },
    });
    if (!outcome.ok) return;
    // The id changes its name to match the input of the next page. The toast waits for the push
    // and so belongs to the page that follows.
    await this.stack.push('ForgotPasswordPage', { email, userid: id });
    this.notices.presentToast('OTP Verified Successfully.');
  }

  protected async resendOTP(): Promise<void> {
    const outcome = await this.server.post('opi/user/web/resendotp', {
      success: 'SUCCESS',
      wait: { content: 'Sending OTP Please wait..' },
      form: this.account(),
      notices: { ...codeRefusals, ERR_DB: 'Something went wrong please retry again..' },
    });
    // A refused resend leaves the countdown running as it was; a successful one sets it back to
    // the full time.
    if (!outcome.ok) return;
    this.countdown.start(CODE_SECONDS);
    this.notices.presentToast('OTP has been sent to your registered Mobile Number.');
  }
}
