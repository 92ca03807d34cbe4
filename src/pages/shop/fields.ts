/*
 * Describes the fields of the shop's forms as plain data: label, rules, messages and input hints.
 * The registration set is put together from the smaller builders, which the login page also uses
 * for its own two fields. Each message is keyed by the name of the error it answers, so a changed
 * rule may need a changed key.
 */
import type { FormControl } from '@angular/forms';
import { email, exactly, letters, required } from '../../providers/validators';
import type { Field, Fields } from '../../ui/field-form';

/** What was sent leaves its field, but not what was written there since. */
export function clearSent(field: FormControl<string>, sent: string): void {
  // The whole text is compared, so one character typed while the request ran is enough to keep the
  // entry.
  if (field.value === sent) field.reset();
}

export function emailField(label: string): Field {
  return {
    label,
    rules: [required, email],
    messages: { required: 'Email required', pattern: 'Email address invalid' },
    type: 'email',
    autocomplete: 'email',
  };
}

export function passwordField(
  label: string,
  autocomplete: 'current-password' | 'new-password',
): Field {
  return {
    label,
    rules: [required],
    messages: { required: 'Password required' },
    type: 'password',
    autocomplete,
  };
}

/**
 * `label` heads the field and `name` only goes into the message, so "First Name" is shown beside
 * "Firstname required".
 */
function nameField(label: string, name: string, autocomplete: 'given-name' | 'family-name') {
  return {
    label,
    rules: [required, letters],
    messages: { required: `${name} required`, pattern: 'Just use alphabet character' },
    autocomplete,
  } satisfies Field;
}

/** What a new customer tells of themselves. */
export function registrationFields() {
  // `exactly(10)` yields several rules, hence the spread; too short and too long have messages of
  // their own.
  return {
    firstname: nameField('First Name', 'Firstname', 'given-name'),
    lastname: nameField('Last Name', 'Lastname', 'family-name'),
    telephone: {
      label: 'Phone',
      rules: [required, ...exactly(10)],
      messages: {
        required: 'Mobile no. required',
        minlength: 'Minimum 10 digits',
        maxlength: 'Maximum 10 digits',
      },
      inputmode: 'numeric',
      autocomplete: 'tel-national',
    },
    email: emailField('Email Address'),
    password: passwordField('Password', 'new-password'),
  } satisfies Fields<string>;
}
