/*
 * Sends the code that the user types, with the address and id of the new account, and moves on to
 * the login page once the server confirms it. A wrong code is answered in the page itself, while
 * other refusals are left to the notices of the request.
 */
import { Component, inject, input, signal } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { CodeField } from '../code-field';
import { EntrySheet } from '../entry-sheet';
import { codeRefusals, VERIFYING } from '../replies';

/** Confirms a new account by the code that the server has sent. */
@Component({
  selector: 'page-otp-verify',
  imports: [CodeField, EntrySheet, IonButton, IonContent, PageHeader, ReactiveFormsModule],
  template: `
    <page-header title="OTP Verification" />
    <ion-content>
      <entry-sheet heading="Verification Code">
        <form [formGroup]="form" (ngSubmit)="verifyOTP()">
          <code-field placeholder="please enter OTP here" [control]="form.controls.OTP" />
          <ion-button type="submit" expand="block">Verify</ion-button>
          <p class="field-message ion-text-center" role="status">{{ responsetext() }}</p>
        </form>
      </entry-sheet>
    </ion-content>
  `,
})
export class OtpVerifyPage {
  /**
   * The signup page passes both along when it opens this one: the address it registered and the id
   * it got in reply. They go back to the server beside the code.
   */
  readonly email = input('');
  readonly userid = input('');

  protected readonly form = new FormGroup({ OTP: textControl() });
  /**
   * Stays blank until a code is refused. Its paragraph has the status role, so screen readers
   * announce the change.
   */
  protected readonly responsetext = signal('');

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected async verifyOTP(): Promise<void> {
    // The null stands after the spread, so it wins over an entry of the same name there. This code
    // gets no notice text because the branch below writes the message.
    const outcome = await this.server.post('opi/user/confirm', {
      success: 'SUCCESS',
      wait: VERIFYING,
      form: { email: this.email(), id: this.userid(), smscode: this.form.controls.OTP.value },
      notices: { ...codeRefusals, ERR_USR_005: null },
    });
    if (outcome.ok) {
      // Waiting for the push lets the toast appear once the login page has been opened.
      await this.stack.push('LoginPage');
      this.notices.presentToast('Registered Successfully. Please login.');
    } else if (outcome.failure.code === 'ERR_USR_005') {
      this.responsetext.set('The Otp that you have entered is incorrect.');
    }
  }
}
