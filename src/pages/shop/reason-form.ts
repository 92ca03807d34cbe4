import { Component, inject, input } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Shop } from '../../providers/shop';
import { required } from '../../providers/validators';
import { PageHeader } from '../../ui/page-header';
import { TextField } from '../../ui/text-field';
import { IonButton, IonContent } from '../../ui/toolkit';

/** Tells the shop why an ordered product is given back or no longer wanted. */
@Component({
  selector: 'reason-form',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, TextField],
  template: `
    <page-header [title]="title()" />
    <ion-content>
      <form class="column" [formGroup]="form" (ngSubmit)="submit()">
        <text-field
          label="Enter Reason"
          enterkeyhint="send"
          [control]="form.controls.reason"
          [messages]="{ required: 'Reason Required.' }"
        />
        <ion-button type="submit" expand="block">Submit</ion-button>
      </form>
    </ion-content>
  `,
  styleUrl: './shop.css',
})
export class ReasonForm {
  readonly title = input.required<string>();
  /** The shop's script that takes the reason. */
  readonly script = input.required<string>();
  readonly product = input<string>();
  /** What is sent as the reason when nothing was typed. */
  readonly untouched = input<string | null>('');

  protected readonly form = new FormGroup({
    reason: new FormControl('', { nonNullable: true, validators: required }),
  });
  private readonly shop = inject(Shop);

  protected async submit(): Promise<void> {
    const reason = this.form.dirty ? this.form.getRawValue().reason : this.untouched();
    const { customer_id: id } = this.shop.customer;
    const outcome = await this.shop.post(this.script(), { reason, id, pid: this.product() });
    if (outcome.ok) this.shop.tell('Your request has been sent.');
  }
}
