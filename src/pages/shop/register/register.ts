/*
 * Sends a new customer's entries to the shop and, once the account exists, leads to the sign-in.
 * The form group is built from the same fields that the template shows. A failed request or a
 * refusal leaves the entries in place, so they can be corrected and sent again.
 */
import { Component, inject, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { Shop } from '../../../providers/shop';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { registrationFields } from '../fields';

/** Opens an account with the shop. */
@Component({
  selector: 'page-register',
  imports: [IonContent, PageHeader, FieldForm],
  template: `
    <page-header title="Register" />
    <ion-content>
      <div class="column">
        <img class="logo" src="assets/img/logo.png" alt="" />
        <h1>Register</h1>
        <field-form
          submit="Register"
          [fields]="fields"
          [form]="form"
          (submitted)="register($event)"
        />
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
})
export class RegisterPage {
  /** Whether the page lies above the sign-in, to which the new customer then goes back. */
  readonly isOnWay = input(false);

  protected readonly fields = registrationFields();
  protected readonly form = formOf(this.fields);
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);

  protected async register(entries: object): Promise<void> {
    const outcome = await this.shop.post('register', entries);
    if (!outcome.ok) return;
    // Success is told only by this exact text, spelling included; any other reply is passed on to
    // the customer as it came.
    if (outcome.reply !== 'Registration successfull') return this.shop.tell(outcome.reply);
    this.form.reset();
    // Above the sign-in, going back reveals the one already there, where pushing would stack a
    // second.
    void (this.isOnWay() ? this.stack.pop() : this.stack.push('LoginShopPage'));
  }
}
