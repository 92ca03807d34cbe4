import { FormControl, Validators, type ValidatorFn } from '@angular/forms';

/** A domain without a dot is an address too. */
const EMAIL = '^[a-zA-Z0-9_.+-]+@[a-zA-Z0-9-]+.[a-zA-Z0-9-.]+$';

export const required: ValidatorFn = (control) => Validators.required(control);
/** Blanks alone are no text. */
export const notBlank: ValidatorFn = ({ value }) =>
  String(value ?? '').trim() ? null : { required: true };
export const email = Validators.pattern(EMAIL);
export const letters = Validators.pattern('[a-zA-Z ]*');
export const digits = Validators.pattern('[0-9]*');

/** Exactly so many characters. */
export const exactly = (length: number): ValidatorFn[] => [
  Validators.minLength(length),
  Validators.maxLength(length),
];

/** Holds while the control has the value of the named control of the same form. */
export function equalto(name: string): ValidatorFn {
  return (control) =>
    !control.parent || control.value === control.parent.get(name)?.value ? null : { equalTo: true };
}

export function textControl(...validators: ValidatorFn[]): FormControl<string> {
  return new FormControl('', { nonNullable: true, validators });
}

export interface PasswordPair {
  readonly password: FormControl<string>;
  readonly repassword: FormControl<string>;
}

/** A new password and its confirmation, which is judged again when either changes. */
export function passwordPair(): PasswordPair {
  const long = Validators.minLength(8);
  const password = textControl(required, long);
  const repassword = textControl(required, equalto('password'), long);
  password.valueChanges.subscribe(() => repassword.updateValueAndValidity());
  return { password, repassword };
}
