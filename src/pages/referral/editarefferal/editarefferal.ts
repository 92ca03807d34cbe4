/*
 * Edits the name, email and mobile number of one referred person, handed in as inputs by whoever
 * opens the modal. The inputs are copied into the form once, and the update is sent with the
 * unchanged `userId`. The opener learns from the closing value true that its list is out of date.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { ownClose } from '../../../providers/overlays';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { personFields, updateRefusals } from '../person';

/** Corrects a person who was referred; it answers true once the server has the change. */
@Component({
  selector: 'page-editarefferal',
  imports: [FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Edit a Subscriber Detail" />
    <ion-content class="ion-padding">
      <field-form submit="Update" [fields]="fields" [form]="todo" (submitted)="logForm()" />
    </ion-content>
  `,
})
export class Editarefferal implements OnInit {
  readonly userId = input('');
  readonly firstname = input('');
  readonly lastname = input('');
  readonly emailid = input('');
  readonly mobileno = input('');

  /**
   * The inner spread keeps the digits message of `personFields.mobile`; the three added here cover
   * its required and length rules.
   */
  protected readonly fields = {
    ...personFields,
    mobile: {
      ...personFields.mobile,
      messages: {
        ...personFields.mobile.messages,
        minlength: 'Minimum 10 digits is required',
        maxlength: 'Maximum 10 digits is required',
        required: 'Mobile no is required',
      },
    },
  };
  protected readonly todo = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly close = ownClose();

  /**
   * Inputs have no bound values yet in the constructor, so the form is filled here. `setValue`
   * needs all four controls.
   */
  ngOnInit(): void {
    this.todo.setValue({
      name: this.firstname(),
      lname: this.lastname(),
      email: this.emailid(),
      mobile: this.mobileno(),
    });
  }

  protected async logForm(): Promise<void> {
    const { name, lname, email, mobile } = this.todo.getRawValue();
    // The names lose their outer blanks, while email and mobile go out as they stand in the form.
    const outcome = await this.server.put('api/user/refer/update', {
      success: 'SUCCESS',
      form: { id: this.userId(), fname: name.trim(), lname: lname.trim(), email, mobile },
      wait: true,
      notices: updateRefusals,
    });
    // After a failure the modal stays open and keeps the entries.
    if (!outcome.ok) return;
    this.notices.presentToast('Subscriber Detail updated successfully', 5000);
    await this.close(true);
  }
}
