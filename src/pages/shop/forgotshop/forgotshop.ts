/*
 * Sets a new password in two steps on one page. The first form looks up the customer by address;
 * once an id is found, the `customer` signal makes the template swap that form for the second,
 * which posts the id with the new password. The order is therefore fixed: without the lookup there
 * is neither a password form nor an id to send. The `error` signal belongs to the lookup alone.
 */
import { Component, inject, signal } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { asSent, listOf, recordOf } from '../../../providers/reading';
import { PROCESSING, segment, Shop } from '../../../providers/shop';
import { equalto, required, textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';

/** A new password for a customer who forgot the old one; the server wants proof of the address first. */
@Component({
  selector: 'page-forgotshop',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, TextField],
  template: `
    <page-header title="forgotshop" />
    <ion-content>
      <div class="column">
        @if (customer()) {
          <form [formGroup]="passwords" (ngSubmit)="push()">
            <text-field
              label="Enter new Password"
              type="password"
              autocomplete="new-password"
              [control]="passwords.controls.password"
              [messages]="{ required: 'Password required' }"
            />
            <text-field
              label=" Re-Enter new  Password"
              type="password"
              autocomplete="new-password"
              enterkeyhint="send"
              [control]="passwords.controls.repassword"
              [messages]="{
                required: 'Password required',
                equalTo: 'Password and confirm password must be same',
              }"
            />
            <ion-button type="submit" expand="block">Submit</ion-button>
          </form>
        } @else {
          <form (ngSubmit)="logForm()" [formGroup]="forgot">
            <text-field
              label="Enter Email"
              type="email"
              autocomplete="email"
              enterkeyhint="go"
              [control]="forgot.controls.emaill"
            />
            <ion-button type="submit" shape="round">Verify</ion-button>
          </form>
        }
        <div role="alert">
          @if (error()) {
            <h2>Plese Enter Correct Email Id.</h2>
          }
        </div>
      </div>
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    ion-button[shape='round'] {
      display: flex;
      width: fit-content;
      margin-inline-start: auto;
    }
    h2 {
      color: var(--ion-color-danger);
      font-size: 1.125rem;
    }
  `,
})
export class ForgotshopPage {
  protected readonly forgot = new FormGroup({ emaill: textControl() });
  /**
   * `equalto` is given the name of the other control, so both have to stay in this group and
   * `password` has to keep its key.
   */
  protected readonly passwords = new FormGroup({
    password: textControl(required),
    repassword: textControl(required, equalto('password')),
  });
  /** The id of the customer whose address it is; nothing while the address is asked for. */
  protected readonly customer = signal<string | number | undefined>(undefined);
  /**
   * True only after a lookup that was answered with the id 0, not after a request that failed.
   */
  protected readonly error = signal(false);
  private readonly shop = inject(Shop);

  protected async logForm(): Promise<void> {
    // The address becomes part of the path here, which is why it goes through `segment` first.
    const path = `email/${segment(this.forgot.controls.emaill.value)}`;
    const read = listOf(recordOf({ customer_id: asSent }));
    const found = await this.shop.get(path, { read, wait: PROCESSING, notices: {} });
    // A failed request or an empty list leaves the form, and an error text from an earlier try, as
    // they were. Past this line the list has a first entry to take apart.
    if (!found.ok || !found.reply.length) return;
    const [{ customer_id }] = found.reply;
    // The id may come as a number or as text, so it is converted before the comparison: 0 and "0"
    // both mean that no customer was found, while "57" becomes 57 and passes.
    this.error.set(Number(customer_id) === 0);
    if (!this.error()) this.customer.set(customer_id);
  }

  /** An empty password, or one mistyped the second time, would lock the customer out. */
  protected async push(): Promise<void> {
    // Angular does not mark controls as touched on submit, so messages that wait for that state
    // would not appear for a field that was never visited.
    this.passwords.markAllAsTouched();
    if (this.passwords.invalid) return;
    const { password } = this.passwords.controls;
    // The repeated password serves the comparison only and is not sent.
    const body = { customer_id: this.customer(), password: password.value };
    const outcome = await this.shop.post('forgetpassword', body);
    if (outcome.ok) this.shop.tell(outcome.reply, 4000);
  }
}
