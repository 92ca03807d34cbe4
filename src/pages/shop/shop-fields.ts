/*
 * Builds the fields of shop forms and draws them in a column. Each field carries its own form
 * control, and formOf gathers those same controls into a group, so what is typed into a text field
 * is at once part of the group's value, with nothing copied between them. The keys of the field
 * record become the keys of that value.
 */
import { Component, input } from '@angular/core';
import { FormGroup, type FormControl } from '@angular/forms';
import { email, exactly, letters, required, textControl } from '../../providers/validators';
import { TextField } from '../../ui/text-field';

/**
 * Labels should differ within one form, as the template tracks its rows by them.
 */
export interface ShopField {
  readonly label: string;
  readonly control: FormControl<string>;
  /** What to say for each kind of error. */
  readonly messages: Readonly<Record<string, string>>;
  readonly type?: 'text' | 'email' | 'password';
  readonly inputmode?: 'numeric' | 'tel';
  readonly autocomplete?: HTMLIonInputElement['autocomplete'];
}

/** The fields of a shop form, one below the other. */
@Component({
  selector: 'shop-fields',
  imports: [TextField],
  template: `
    @for (field of fields(); track field.label) {
      <text-field
        [label]="field.label"
        [control]="field.control"
        [messages]="field.messages"
        [type]="field.type ?? 'text'"
        [inputmode]="field.inputmode"
        [autocomplete]="field.autocomplete ?? 'off'"
        [enterkeyhint]="$last ? 'go' : 'next'"
      />
    }
  `,
})
export class ShopFields {
  readonly fields = input.required<readonly ShopField[]>();
}

/**
 * The keys of messages must match the error names that the control's validators give, so a rule
 * and its message change together.
 */
export function emailField(label: string): ShopField {
  return {
    label,
    control: textControl(required, email),
    messages: { required: 'Email required', pattern: 'Email address invalid' },
    type: 'email',
    autocomplete: 'email',
  };
}

/**
 * The autocomplete hint tells password managers whether to fill in a stored password or offer a
 * new one.
 */
export function passwordField(
  label: string,
  autocomplete: 'current-password' | 'new-password',
): ShopField {
  return {
    label,
    control: textControl(required),
    messages: { required: 'Password required' },
    type: 'password',
    autocomplete,
  };
}

/**
 * The label stands at the field, the name only in its message: "First Name" goes with "Firstname
 * required".
 */
function nameField(label: string, name: string, autocomplete: 'given-name' | 'family-name') {
  return {
    label,
    control: textControl(required, letters),
    messages: { required: `${name} required`, pattern: 'Just use alphabet character' },
    autocomplete,
  } satisfies ShopField;
}

/** What a new customer tells of themselves, under the names that the shop server knows. */
export function registrationFields() {
  // The satisfies at the end checks each field but keeps the exact keys, from which formOf infers
  // Name. The spread of exactly(10) adds several validators, hence separate messages for too short
  // and too long.
  return {
    firstname: nameField('First Name', 'Firstname', 'given-name'),
    lastname: nameField('Last Name', 'Lastname', 'family-name'),
    telephone: {
      label: 'Phone',
      control: textControl(required, ...exactly(10)),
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
  } satisfies Record<string, ShopField>;
}

/** The form of these fields; its value is what the shop server is sent. */
export function formOf<Name extends string>(
  fields: Readonly<Record<Name, ShopField>>,
): FormGroup<Record<Name, FormControl<string>>> {
  // Only the control is kept of each field: { email: { label, control } } becomes the pair of
  // "email" and its control.
  const controls = Object.entries<ShopField>(fields).map(([name, { control }]) => [name, control]);
  // Object.fromEntries loses the key names from the type, so the cast restores them.
  return new FormGroup(Object.fromEntries(controls) as Record<Name, FormControl<string>>);
}
