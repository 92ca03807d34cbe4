/*
 * Takes the last step of the reset that Forgot begins. Forgot pushes this page with the address
 * and id whose code was verified, and resetform posts both with the password and its repeat.
 * Success leads to the login page.
 */
import { Component, inject, input } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { FieldForm, formOf } from '../../../ui/field-form';
import { newPassword } from '../../../ui/new-password';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { EntrySheet } from '../entry-sheet';

/** Takes the new password, once the code has been verified. */
@Component({
  selector: 'page-forgot-password',
  imports: [EntrySheet, FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Reset Password" />
    <ion-content>
      <entry-sheet heading="Choose a new password">
        <field-form submit="Reset" [fields]="fields" [form]="reset" (submitted)="resetform()" />
      </entry-sheet>
    </ion-content>
  `,
})
export class ForgotPasswordPage {
  readonly email = input('');
  /**
   * The name is the key under which Forgot passes the account's id.
   */
  readonly userid = input('');

  protected readonly fields = newPassword;
  /**
   * Built from the same list that the template draws, so that each field has its control.
   */
  protected readonly reset = formOf(this.fields);

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected async resetform(): Promise<void> {
    const { password, repassword } = this.reset.getRawValue();
    const outcome = await this.server.post('opi/user/reset/confirm', {
      success: 'SUCCESS',
      wait: true,
      form: { id: this.userid(), password, repassword, email: this.email() },
      notices: {
        ERR_USR_500: 'Invalid Process request',
        err_pass_mismatch: 'Password and confirm password must be same',
      },
    });
    // After a refusal the page stays as it is, with the entries in place for another try.
    if (!outcome.ok) return;
    this.notices.presentToast('Your password has been reset', 2000);
    void this.stack.push('LoginPage');
  }
}
