import { Component, input } from '@angular/core';
import { ReactiveFormsModule, type FormControl } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';

/** The field for a one-time code; the device may fill it from the message that brought it. */
@Component({
  selector: 'code-field',
  imports: [IonInput, ReactiveFormsModule],
  template: `
    <ion-input
      fill="outline"
      type="tel"
      inputmode="numeric"
      autocomplete="one-time-code"
      enterkeyhint="go"
      aria-label="Verification Code"
      [maxlength]="6"
      [placeholder]="placeholder()"
      [formControl]="control()"
    />
  `,
  styles: `
    :host {
      display: block;
      margin-bottom: var(--gap);
      font-size: 1.25rem;
      text-align: center;
    }
  `,
})
export class CodeField {
  readonly control = input.required<FormControl<string>>();
  readonly placeholder = input('');
}
