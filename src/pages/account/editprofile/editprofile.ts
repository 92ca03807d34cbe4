import { Component, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { CONNECTION_AT_FOOT, Notices } from '../../../providers/notices';
import { Profile } from '../../../providers/profile';
import { email, exactly, required } from '../../../providers/validators';
import { AnswerState } from '../../../ui/answer-state';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { pinCode } from '../../../ui/pin-code';
import { IonContent } from '../../../ui/toolkit';

/** Corrects the name and the address that the server keeps. */
@Component({
  selector: 'page-editprofile',
  imports: [AnswerState, FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Edit Profile" />
    <ion-content class="ion-padding">
      @if (profile.reply()) {
        <field-form submit="Update" [fields]="fields" [form]="todo" (submitted)="logForm()" />
      }
      <answer-state [of]="profile" />
    </ion-content>
  `,
})
export class Editprofile {
  /** By the names under which the server keeps and takes them. */
  protected readonly fields = {
    fname: {
      label: 'First name:',
      autocomplete: 'given-name',
      rules: [required],
      messages: { required: 'Firstname required' },
    },
    lname: {
      label: 'Last name:',
      autocomplete: 'family-name',
      rules: [required],
      messages: { required: 'Lastname required' },
    },
    email: { label: 'Email:', type: 'email', rules: [required, email], readonly: true },
    mobile: { label: 'Mobile no:', type: 'tel', rules: [required, ...exactly(10)], readonly: true },
    address: {
      label: 'Address:',
      autocomplete: 'street-address',
      rules: [required],
      messages: { required: 'Address required' },
    },
    city: {
      label: 'City:',
      autocomplete: 'address-level2',
      rules: [required],
      messages: { required: 'City required' },
    },
    state: {
      label: 'State:',
      autocomplete: 'address-level1',
      rules: [required],
      messages: { required: 'State required' },
    },
    pincode: {
      label: 'Pincode:',
      ...pinCode,
    },
  } as const;
  protected readonly todo = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly profiles = inject(Profile);
  protected readonly profile = new Answer(async () => {
    const outcome = await this.profiles.getSubscription();
    if (outcome.ok) {
      const { user } = outcome.reply;
      this.todo.patchValue({ ...user, fname: user.fname.trim(), lname: user.lname.trim() });
    }
    return outcome;
  });

  constructor() {
    void this.profile.load();
  }

  protected async logForm(): Promise<void> {
    const { email, ...entered } = { ...this.todo.getRawValue(), country: 'IND' };
    const outcome = await this.server.post('api/user/profileupd', {
      success: 'SUCCESS',
      query: Object.entries({ ...entered, mobile: '' }),
      form: { ...entered, email, fname: entered.fname.trim() },
      wait: true,
      notices: { ...CONNECTION_AT_FOOT, '*': 'Something went wrong. Please try Again.' },
      manner: { position: 'bottom' },
    });
    if (outcome.ok) this.notices.presentToast('Profile updated successfully', 3000, 'bottom');
  }
}
