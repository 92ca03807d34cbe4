/*
 * Shows one fixed message after a registration; the page for choosing a known account sets it as
 * the root of the stack, which leaves no earlier page to go back to.
 */
import { Component } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { EntrySheet } from '../entry-sheet';

@Component({
  selector: 'page-successfullpage',
  imports: [EntrySheet, IonContent, PageHeader],
  template: `
    <page-header title="Signup" />
    <ion-content>
      <entry-sheet>
        <p>{{ successfull }}</p>
      </entry-sheet>
    </ion-content>
  `,
})
export class SuccessfullpagePage {
  protected readonly successfull =
    'Your Account has been registered. You will receive an Email and a sms with mobile verification code Please follow the instructions in the email to activate your account.';
}
