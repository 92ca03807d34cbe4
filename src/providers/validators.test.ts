/*
 * Tries the validators on real controls; `equalto` names a sibling field, so its test needs a
 * group.
 */
import { FormGroup } from '@angular/forms';
import { email, equalto, textControl } from './validators';

// A domain passes without a dot, but `ab` is too short where `abc` will do.
it.each([
  ['reader@example.com', true],
  ['a.b+c@x-y.org', true],
  ['reader@abc', true],
  ['reader@ab', false],
  ['reader.example.com', false],
  [' reader@example.com', false],
])('the address "%s" passes: %s', (value, passes) => {
  const control = textControl(email);
  control.setValue(value);
  expect(control.valid).toBe(passes);
});

it('judges the confirmation again when the password changes', () => {
  const form = new FormGroup({
    password: textControl(),
    repassword: textControl(equalto('password')),
  });
  form.setValue({ password: 'long-enough', repassword: 'long-enough' });
  expect(form.valid).toBe(true);
  // Only the password is set; the confirmation, still `long-enough`, must turn invalid without
  // being touched.
  form.controls.password.setValue('long-enough-2');
  expect(form.controls.repassword.errors).toEqual({ equalTo: true });
  expect(form.valid).toBe(false);
  form.controls.password.setValue('long-enough');
  expect(form.valid).toBe(true);
});
