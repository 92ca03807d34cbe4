/*
 * Sends the name, email and mobile number of a person to the server as a referral. One description
 * of the fields yields both what the form shows and the controls behind it, and submitting reads
 * those controls, posts them and clears the form on success.
 */
import { Component, inject } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { personFields, refusals } from '../person';

/** Refers a person to the library. */
@Component({
  selector: 'page-pages-addreferral',
  imports: [FieldForm, IonContent, PageHeader],
  template: `
    <page-header home title="ADD Referrals" />
    <ion-content class="ion-padding">
      <p class="note">
        Note: Please ensure that Email and Mobile number entered should match with the Registered
        Email or Mobile number of the subscriber.
      </p>
      <field-form [fields]="fields" [form]="user" (submitted)="onSubmit()" />
    </ion-content>
  `,
  styleUrl: '../note.css',
})
export class PagesAddreferralPage {
  /**
   * The keys become the names of the form's controls. Shared settings are spread first, so that
   * the wording given here wins over theirs.
   */
  protected readonly fields = {
    name: { ...personFields.name, placeholder: 'Enter first name of the subscriber' },
    lname: { ...personFields.lname, placeholder: 'Enter last name of the subscriber' },
    email: { ...personFields.email, placeholder: 'Enter email id of the subscriber' },
    mob: {
      ...personFields.mobile,
      placeholder: 'Enter mobile number of the subscriber',
      messages: {
        ...personFields.mobile.messages,
        required: 'mobile no is required',
        minlength: 'Please enter valid mobile number',
        maxlength: 'Please enter valid mobile number',
      },
    },
  };
  /**
   * Must stand below `fields`, since initialisers run from top to bottom.
   */
  protected readonly user = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected async onSubmit(): Promise<void> {
    // The server's names differ from the form's: `mob` goes out as `mobile` and `name` as `fname`,
    // so “ Asha ” is sent as `fname` “Asha”.
    const { name, lname, email, mob: mobile } = this.user.getRawValue();
    const outcome = await this.server.post('api/user/refer', {
      success: 'SUCCESS',
      form: { fname: name.trim(), lname: lname.trim(), email, mobile, mobileUser: true },
      wait: true,
      notices: refusals,
    });
    // Leaving here keeps what was typed, so the user can correct it and submit again.
    if (!outcome.ok) return;
    this.notices.presentToast('Subscriber added successfully', 5000);
    this.user.reset();
  }
}
