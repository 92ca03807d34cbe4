import { Component, inject, input, signal } from '@angular/core';
import { PROCESSING, Shop } from '../../providers/shop';
import { required } from '../../providers/validators';
import { FieldForm, formOf } from '../../ui/field-form';
import { PageHeader } from '../../ui/page-header';
import { IonContent } from '../../ui/toolkit';
import { clearSent } from './fields';

/** Tells the shop why an ordered product is given back or no longer wanted. */
@Component({
  selector: 'reason-form',
  imports: [IonContent, PageHeader, FieldForm],
  template: `
    <page-header [title]="title()" />
    <ion-content>
      <field-form
        class="column"
        [takesAll]="!isSent()"
        submit="Submit"
        [fields]="fields"
        [form]="form"
        (submitted)="submit($event)"
      />
    </ion-content>
  `,
  styleUrl: './shop.css',
})
export class ReasonForm {
  readonly title = input.required<string>();
  /** The shop's script that takes the reason. */
  readonly script = input.required<string>();
  readonly product = input<string | number>();
  /** What is sent as the reason when nothing was typed. */
  readonly untouched = input<string | null>('');

  protected readonly fields = {
    reason: {
      label: 'Enter Reason',
      rules: [required],
      messages: { required: 'Reason Required.' },
    },
  };
  protected readonly form = formOf(this.fields);
  /** The next request, if there is one, has a reason of its own. */
  protected readonly isSent = signal(false);
  private readonly shop = inject(Shop);

  protected async submit(entries: { reason: string }): Promise<void> {
    const reason = entries.reason || this.untouched();
    const { customer_id: id } = this.shop.customer;
    const body = { reason, id, pid: this.product() };
    // The shop may answer anything, or nothing.
    const call = { read: () => true, wait: PROCESSING, notices: {} };
    const outcome = await this.shop.post(this.script(), body, call);
    if (!outcome.ok) return;
    this.isSent.set(true);
    clearSent(this.form.controls.reason, entries.reason);
    this.shop.tell('Your request has been sent.');
  }
}
