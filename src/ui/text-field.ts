import { booleanAttribute, Component, computed, input } from '@angular/core';
import { ReactiveFormsModule, type FormControl } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { eye, eyeOff } from 'ionicons/icons';

/** A labelled form field. Once it was touched, it names what is wrong with it. */
@Component({
  selector: 'text-field',
  imports: [IonInput, IonInputPasswordToggle, IonTextarea, ReactiveFormsModule],
  template: `
    @if (lines()) {
      <ion-textarea
        fill="outline"
        labelPlacement="floating"
        errorAnnouncement="polite"
        autoGrow
        autocapitalize="sentences"
        [label]="label()"
        [rows]="lines()"
        [readonly]="readonly()"
        [formControl]="control()"
        [errorText]="message()"
      />
    } @else {
      <ion-input
        fill="outline"
        labelPlacement="floating"
        errorAnnouncement="polite"
        [label]="label()"
        [placeholder]="placeholder()"
        [type]="type()"
        [inputmode]="inputmode()"
        [autocomplete]="autocomplete()"
        [autocapitalize]="capitals() ? 'characters' : type() === 'text' ? 'words' : 'off'"
        [enterkeyhint]="enterkeyhint()"
        [readonly]="readonly()"
        [formControl]="control()"
        [errorText]="message()"
      >
        @if (type() === 'password') {
          <ion-input-password-toggle slot="end" [showIcon]="icons.eyeOff" [hideIcon]="icons.eye" />
        }
      </ion-input>
    }
  `,
  styles: `
    :host {
      display: block;
      margin-bottom: 12px;
      white-space: pre-line;
    }
    /* Room for a message, so that nothing moves while one types. */
    :host(.told) {
      min-height: calc(56px + 1.5rem);
      margin-bottom: 0;
    }
  `,
  host: { '[class.told]': 'hasMessages()' },
})
export class TextField {
  protected readonly icons = { eye, eyeOff };
  readonly label = input.required<string>();
  readonly control = input.required<FormControl<string>>();
  /** What to say for each kind of error; all that apply are shown. */
  readonly messages = input<Readonly<Record<string, string>>>({});
  /** For a text of several lines: how many show at first. */
  readonly lines = input<number>();
  readonly type = input<'text' | 'email' | 'password' | 'tel'>('text');
  readonly inputmode = input<'text' | 'email' | 'numeric' | 'tel'>();
  readonly autocomplete = input<HTMLIonInputElement['autocomplete']>('off');
  readonly enterkeyhint = input<'next' | 'done' | 'go' | 'search' | 'send'>('next');
  /** An example, shown while the field is empty and in use. */
  readonly placeholder = input<string>();
  /** For codes in capital letters. */
  readonly capitals = input(false, { transform: booleanAttribute });
  readonly readonly = input(false, { transform: booleanAttribute });

  protected readonly hasMessages = computed(() => Object.keys(this.messages()).length > 0);

  protected message(): string {
    const control = this.control();
    const lines = Object.entries(this.messages()).filter(([error]) => control.hasError(error));
    return lines.map(([, line]) => line).join('\n');
  }
}
