import { FormControl, Validators, type AbstractControl, type ValidatorFn } from '@angular/forms';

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

/** Holds while the control has the value of the named control of its form, whichever of the two changes. */
export function equalto(name: string): ValidatorFn {
  const following = new WeakSet<AbstractControl>();
  return (control) => {
    const other = control.parent?.get(name);
    if (!other) return null;
    if (!following.has(control)) {
      following.add(control);
      other.valueChanges.subscribe(() => control.updateValueAndValidity());
    }
    return control.value === other.value ? null : { equalTo: true };
  };
}

export function textControl(...validators: ValidatorFn[]): FormControl<string> {
  return new FormControl('', { nonNullable: true, validators });
}
