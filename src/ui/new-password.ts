/*
 * Describes the two password fields as data for a form: labels, rules run on each value, and the
 * message to show for each rule's error name.
 */
import { Validators } from '@angular/forms';
import { equalto, required } from '../providers/validators';
import type { Fields } from './field-form';

/**
 * `minLength` lets an empty value pass, so `required` has to stand beside it in both fields.
 */
const long = Validators.minLength(8);

/** A new password, typed twice. */
export const newPassword: Fields<'password' | 'repassword'> = {
  password: {
    label: 'Password',
    type: 'password',
    autocomplete: 'new-password',
    rules: [required, long],
    messages: {
      required: 'Password length should be 6 to 15 characters',
      minlength: 'Minimum 8 digits is required',
    },
  },
  repassword: {
    label: 'Confirm Password',
    type: 'password',
    autocomplete: 'new-password',
    rules: [required, equalto('password'), long],
    messages: {
      required: 'Confirm password is required',
      equalTo: 'Password and confirm password must be same',
    },
  },
};
