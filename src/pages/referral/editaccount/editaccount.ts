/*
 * Loads the stored bank details into a form and puts the corrected ones to the server. The form
 * appears once `answer` has a reply, even an empty one, so the loader decides which failures still
 * allow an entry. After an update the shared `account.changes` count tells other pages to reload,
 * and the modal closes with true.
 */
import { Component, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { Notices } from '../../../providers/notices';
import { ownClose } from '../../../providers/overlays';
import { AnswerState } from '../../../ui/answer-state';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { BankAccount } from '../bank-account';
import { bankFields } from '../bank-fields';
import { updateRefusals } from '../person';

/** Corrects the bank details; it answers true once the server has the change. */
@Component({
  selector: 'page-editaccount',
  imports: [AnswerState, FieldForm, IonContent, PageHeader],
  template: `
    <page-header title="Edit a Bank Detail" />
    <ion-content class="ion-padding">
      @if (answer.reply()) {
        <field-form submit="Update" [fields]="fields" [form]="todo" (submitted)="logForm()" />
      }
      <answer-state [of]="answer" />
    </ion-content>
  `,
})
export class Editaccount {
  protected readonly fields = {
    ...bankFields,
    pan: {
      ...bankFields.pan,
      messages: { ...bankFields.pan.messages, required: 'PAN no is required' },
    },
    aadhar: { ...bankFields.aadhar, label: 'Aadhar  no:' },
  };
  protected readonly todo = formOf(this.fields);

  private readonly server = inject(MainServer);
  private readonly account = inject(BankAccount);
  private readonly notices = inject(Notices);
  private readonly close = ownClose();

  /** Whatever the server answers but stored details leaves the form empty, to be filled in. */
  protected readonly answer = new Answer(async () => {
    const outcome = await this.account.load();
    if (!outcome.ok) {
      // These three kinds say nothing about what is stored, so they stay failures and the form
      // stays hidden. Another failure becomes the reply `{}`, which is truthy and therefore brings
      // up the empty form.
      const isUnanswered = ['offline', 'timeout', 'expired'].includes(outcome.failure.kind);
      return isUnanswered ? outcome : { ok: true, reply: {} };
    }
    // `setValue` wants a value for each control and throws on a missing or surplus key, so the
    // kept details must have exactly the keys of `fields`.
    if (outcome.reply.kept) this.todo.setValue({ ...outcome.reply.kept });
    return outcome;
  });

  constructor() {
    void this.answer.load();
  }

  protected async logForm(): Promise<void> {
    const sealed = await this.account.sealed(this.todo.getRawValue());
    if (!sealed) return;
    const {
      ifsc: ifsc_code,
      accno: account_number,
      aadhar: adhar_number,
      pan: pan_number,
    } = sealed;
    const outcome = await this.server.put('api/user/refer_account/details/update', {
      success: 'SUCCESS',
      form: { ifsc_code, account_number, adhar_number, pan_number, status: 1 },
      wait: true,
      notices: updateRefusals,
    });
    // A failure with a code is a refusal, so nothing changed. After another kind, such as a
    // timeout, the update may still have been stored: the count goes up, say from 0 to 1, and the
    // bank page asks again, while this modal stays open with its entries.
    if (outcome.ok || outcome.failure.kind !== 'code') this.account.changes.update((n) => n + 1);
    if (!outcome.ok) return;
    this.notices.presentToast('Bank Detail updated successfully', 5000);
    await this.close(true);
  }
}
