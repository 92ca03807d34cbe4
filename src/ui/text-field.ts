import { booleanAttribute, Component, computed, input, viewChild } from '@angular/core';
import { ReactiveFormsModule, type FormControl } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { eye, eyeOff } from 'ionicons/icons';

/**
 * A form field under its label. Once it was touched, it names below itself what is wrong with it; the
 * room for that is always there, so that nothing moves while one types.
 */
@Component({
  selector: 'text-field',
  imports: [IonInput, IonInputPasswordToggle, IonLabel, IonTextarea, ReactiveFormsModule],
  template: `
    <ion-label aria-hidden="true" [class.required]="required()" (click)="focus()">{{
      label().trim()
    }}</ion-label>
    @if (lines()) {
      <ion-textarea
        #field
        fill="outline"
        errorAnnouncement="polite"
        autoGrow
        autocapitalize="sentences"
        [attr.aria-label]="label().trim()"
        [rows]="lines()"
        [readonly]="readonly()"
        [formControl]="control()"
        [errorText]="message()"
      />
    } @else {
      <ion-input
        #field
        fill="outline"
        errorAnnouncement="polite"
        [attr.aria-label]="label().trim()"
        [placeholder]="placeholder()"
        [type]="type()"
        [inputmode]="inputmode()"
        [autocomplete]="autocomplete()"
        [autocapitalize]="capitalized()"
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
    <div class="room">
      @for (text of longest(); track $index) {
        <span [attr.data-text]="text"></span>
      }
    </div>
  `,
  styleUrl: './text-field.css',
  host: { '[class.told]': 'longest().some((text) => !!text)' },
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
  /** An example, shown while the field is empty. */
  readonly placeholder = input<string>();
  /** What the keyboard begins with a capital, where that does not follow from the other inputs. */
  readonly capitals = input<'words' | 'characters'>();
  readonly readonly = input(false, { transform: booleanAttribute });

  /** Whether a star says that the field must be filled. */
  readonly required = input(false, { transform: booleanAttribute });

  private readonly field = viewChild.required<IonInput | IonTextarea>('field');
  /** What the device can fill in are names of people and places; all other texts are sentences. */
  protected readonly capitalized = computed(() => {
    if (this.type() !== 'text') return 'off';
    return this.capitals() ?? (this.autocomplete() === 'off' ? 'sentences' : 'words');
  });
  /** All that can be wrong at once, for each way of that. */
  protected readonly longest = computed(() => {
    const { required, equalTo, minlength, maxlength, ...others } = this.messages();
    const wrong = [
      [required, equalTo],
      [minlength, ...Object.values(others)],
      [maxlength, ...Object.values(others)],
    ];
    return wrong.map((lines) => lines.filter(Boolean).join('\n'));
  });

  protected focus(): void {
    void this.field().setFocus();
  }

  protected message(): string {
    const control = this.control();
    const lines = Object.entries(this.messages()).filter(([error]) => control.hasError(error));
    return lines.map(([, line]) => line).join('\n');
  }
}
