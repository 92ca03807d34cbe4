import { Component, input } from '@angular/core';
import type { PasswordPair } from '../providers/validators';
import { TextField } from './text-field';

/** A new password, typed twice. */
@Component({
  selector: 'new-password',
  imports: [TextField],
  template: `
    <text-field
      required
      label="Password"
      type="password"
      autocomplete="new-password"
      [control]="pair().password"
      [messages]="{
        required: 'Password length should be 6 to 15 characters',
        minlength: 'Minimum 8 digits is required',
      }"
    />
    <text-field
      required
      label="Confirm Password"
      type="password"
      autocomplete="new-password"
      [control]="pair().repassword"
      [messages]="{
        required: 'Confirm password is required',
        equalTo: 'Password and confirm password must be same',
      }"
    />
  `,
})
export class NewPassword {
  readonly pair = input.required<PasswordPair>();
}
