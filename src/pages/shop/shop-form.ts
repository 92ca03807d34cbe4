/*
 * Renders a record of fields as one form with a submit button and emits the values when it is
 * sent. The fields input drives it all: controls picks out each field's control, form wraps these
 * in a group, and the template binds both. The controls come from the caller, who can therefore
 * read or reset them from outside. The functions after the component build fields for such a
 * record, with their rules and messages.
 */
import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { FormGroup, ReactiveFormsModule, type FormControl } from '@angular/forms';
import { email, exactly, letters, required, textControl } from '../../providers/validators';
import { FormFields, type Field } from '../../ui/field-form';
import { IonButton } from '../../ui/toolkit';

/**
 * Carries its control along with the description, so the group is assembled in the component and
 * not by the page.
 */
export interface ShopField extends Field {
  readonly control: FormControl<string>;
}

/** A shop form: its fields one below the other, what the page puts after them, and its button. */
@Component({
  selector: 'shop-form',
  imports: [FormFields, IonButton, ReactiveFormsModule],
  template: `
    <form [formGroup]="form()" (ngSubmit)="sent.emit(form().getRawValue())">
      <form-fields [fields]="fields()" [controls]="controls()" />
      <ng-content />
      <ion-button type="submit" expand="block" [disabled]="!open() && form().invalid">
        {{ submit() }}
      </ion-button>
    </form>
  `,
})
export class ShopForm<Name extends string> {
  /** By the names under which the shop server knows them. */
  readonly fields = input.required<Readonly<Record<Name, ShopField>>>();
  /**
   * The button's text; the event is called sent.
   */
  readonly submit = input.required<string>();
  /** Whether it can be sent whatever its fields hold. */
  readonly open = input(false, { transform: booleanAttribute });
  /**
   * Filled from getRawValue, which unlike value also includes disabled controls.
   */
  readonly sent = output<Record<Name, string>>();

  /**
   * Turns { email: { label, control } } into { email: control }, with a cast for the key names
   * that Object.fromEntries loses.
   */
  protected readonly controls = computed(() => {
    const entries = Object.entries<ShopField>(this.fields());
    const controls = entries.map(([name, { control }]) => [name, control]);
    return Object.fromEntries(controls) as Record<Name, FormControl<string>>;
  });
  /**
   * Made anew only when fields changes. It wraps the controls it is given, so a control that stays
   * in the record keeps its text.
   */
  protected readonly form = computed(() => new FormGroup(this.controls()));
}

export function emailField(label: string): ShopField {
  return {
    label,
    control: textControl(required, email),
    messages: { required: 'Email required', pattern: 'Email address invalid' },
    type: 'email',
    autocomplete: 'email',
  };
}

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
 * The name goes into the message only, which lets "First Name" be paired with "Firstname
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

/** What a new customer tells of themselves. */
export function registrationFields() {
  // Keeps its exact keys through satisfies, so that ShopForm can infer Name from them and type
  // what it emits.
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
