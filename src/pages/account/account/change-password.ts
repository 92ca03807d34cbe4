/*
 * Changes the password on the server and then ends the session, so that the user signs in with the
 * new one. The form checks that nothing is blank and that the new password was typed twice alike.
 * A refusal by the server leaves everything as it was. Success closes the modal, logs out and
 * makes another page the root, in that order.
 */
import { Component, inject } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { Navigation } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { UserData } from '../../../providers/user-data';
import { equalto, required } from '../../../providers/validators';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

/**
 * Shared by the three fields; the last one spreads it and adds its own message for a mismatch.
 */
const NOT_BLANK = { required: 'Field should not be Blank' };

/** Takes a new password; with it the user signs in again. */
@Component({
  selector: 'change-password',
  imports: [FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Change Password" />
    <ion-content class="ion-padding">
      <field-form tells submit="Update" [fields]="fields" [form]="form" (submitted)="change()" />
    </ion-content>
  `,
})
export class ChangePassword {
  /**
   * The names of these fields are also the keys sent to the server, and equalto refers to one of
   * them by name. Renaming a field changes both.
   */
  protected readonly fields = {
    currentPassword: {
      label: 'Current Password',
      type: 'password',
      autocomplete: 'current-password',
      rules: [required],
      messages: NOT_BLANK,
    },
    newPassword: {
      label: 'New Password',
      type: 'password',
      autocomplete: 'new-password',
      rules: [required],
      messages: NOT_BLANK,
    },
    newPasswordRe: {
      label: 'Retype Password',
      type: 'password',
      autocomplete: 'new-password',
      rules: [required, equalto('newPassword')],
      messages: { ...NOT_BLANK, equalTo: 'Password Missmatch' },
    },
  } as const;
  protected readonly form = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly userData = inject(UserData);
  private readonly navigation = inject(Navigation);

  protected async change(): Promise<void> {
    const outcome = await this.server.post('api/user/changepass', {
      success: 'SUCCESS',
      form: this.form.getRawValue(),
      wait: true,
      notices: {
        err_usr_605: 'Current Password is not correct',
        err_short_pass: 'Paswword length should be minimum 5',
      },
      manner: { position: 'middle' },
      quotes: true,
    });
    // The modal stays open with what was typed, so a wrong current password can be corrected, and
    // the session goes on.
    if (!outcome.ok) return;
    // The modal is closed before the root page is replaced, as it lies above the pages.
    await this.overlays.close();
    this.notices.presentToast('Password Changed Successfully', 3000, 'middle');
    this.userData.logout();
    await this.navigation.root.setRoot('LatestPage');
    this.notices.presentToast('Logout successfully', 5000, 'bottom');
    this.notices.presentToast('Password Login again');
  }
}
