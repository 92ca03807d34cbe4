import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { FormGroup, ReactiveFormsModule, type FormControl, type ValidatorFn } from '@angular/forms';
import { required, textControl } from '../providers/validators';
import { TextField } from './text-field';
import { IonButton } from './toolkit';

/** A field of a form. Its value is text, a number's too: no digit of it may change. */
export interface Field {
  readonly label: string;
  readonly rules?: readonly ValidatorFn[];
  /** What to say for each rule that fails, in this order. */
  readonly messages?: Readonly<Record<string, string>>;
  readonly placeholder?: string;
  readonly type?: 'text' | 'email' | 'password' | 'tel';
  readonly inputmode?: 'email' | 'numeric';
  readonly autocomplete?: HTMLIonInputElement['autocomplete'];
  /** What the keyboard begins with a capital, such as each word of another person's name. */
  readonly capitals?: 'words' | 'characters';
  readonly lines?: number;
  readonly readonly?: boolean;
  /** Called when the user leaves the field after changing it. */
  readonly changed?: () => void;
}

export type Fields<Name extends string> = Readonly<Record<Name, Field>>;

type Controls<Name extends string> = Record<Name, FormControl<string>>;

export function formOf<Name extends string>(fields: Fields<Name>): FormGroup<Controls<Name>> {
  const controls = Object.entries<Field>(fields).map(([name, { rules = [] }]) => [
    name,
    textControl(...rules),
  ]);
  return new FormGroup(Object.fromEntries(controls) as Controls<Name>);
}

/** The text fields of a form, one below the other. */
@Component({
  selector: 'form-fields',
  imports: [TextField],
  template: `
    @for (name of names(); track name) {
      @let field = fields()[name];
      <text-field
        class="told"
        [class.fixed]="field.readonly"
        [label]="field.label"
        [control]="controls()[name]"
        [messages]="field.messages ?? {}"
        [placeholder]="field.placeholder"
        [type]="field.type ?? 'text'"
        [inputmode]="field.inputmode"
        [autocomplete]="field.autocomplete ?? 'off'"
        [capitals]="field.capitals"
        [lines]="field.lines"
        [readonly]="!!field.readonly"
        [required]="!!field.rules?.includes(required) && !field.readonly"
        [enterkeyhint]="$last ? 'send' : 'next'"
        (ionChange)="field.changed?.()"
      />
    }
  `,
  styles: `
    .fixed {
      color: var(--text-soft);
    }
  `,
})
export class FormFields<Name extends string> {
  readonly fields = input.required<Fields<Name>>();
  readonly controls = input.required<Controls<NoInfer<Name>>>();

  protected readonly required = required;
  protected readonly names = computed(() => Object.keys(this.fields()) as Name[]);
}

/**
 * A whole form: its text fields, what the page itself puts in, and the button that sends it. A page
 * that changes the values, or adds others, hands in the form that it made from the fields.
 */
@Component({
  selector: 'field-form',
  imports: [FormFields, IonButton, ReactiveFormsModule],
  template: `
    <form [formGroup]="group()" (ngSubmit)="send()">
      <form-fields [fields]="fields()" [controls]="controls()" />
      <ng-content />
      <ion-button
        type="submit"
        expand="block"
        [disabled]="busy() || (group().invalid && !tells() && !takesAll())"
      >
        {{ submit() }}
      </ion-button>
    </form>
  `,
  styles: `
    :host {
      display: block;
      max-width: 560px;
      margin: 0 auto;
    }
    ion-button {
      margin-top: 12px;
    }
  `,
})
export class FieldForm<Name extends string> {
  /** By the names under which the values are submitted. */
  readonly fields = input.required<Fields<Name>>();
  readonly form = input<FormGroup & { readonly controls: Controls<NoInfer<Name>> }>();
  readonly submit = input('Submit');
  /** The button is never disabled, but tells what is missing. */
  readonly tells = input(false, { transform: booleanAttribute });
  /** Whether it can be sent whatever its fields hold. */
  readonly takesAll = input(false, { transform: booleanAttribute });
  /** Whether what it holds is on its way already. */
  readonly busy = input(false);
  readonly submitted = output<Record<Name, string>>();

  protected readonly group = computed(() => this.form() ?? formOf(this.fields()));
  protected readonly controls = computed(() => this.group().controls as Controls<Name>);

  protected send(): void {
    const form = this.group();
    if (form.valid || this.takesAll())
      this.submitted.emit(form.getRawValue() as Record<Name, string>);
    else form.markAllAsTouched();
  }
}
