/*
 * Shows an input with its label and keeps what is typed in a two-way model. Typing writes to
 * `text`, and a value the parent sets there flows back into the input. Releasing Enter is told
 * apart from that and carries no value, so the parent reads `text` when it hears of it.
 */
import { booleanAttribute, Component, input, model, output } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';

/** A field to type into, among the lists of a form. */
@Component({
  selector: 'text-row',
  imports: [IonInput, IonItem, IonLabel],
  template: `
    <ion-item lines="full">
      <div class="named">
        <ion-label class="name" aria-hidden="true">{{ label() }}</ion-label>
        <ion-input
          [enterkeyhint]="enterkeyhint()"
          [attr.aria-label]="label()"
          [placeholder]="placeholder()"
          [inputmode]="digits() ? 'numeric' : 'text'"
          [value]="text()"
          (ionInput)="text.set($event.detail.value ?? '')"
          (keyup.enter)="entered.emit()"
        />
      </div>
    </ion-item>
  `,
  styleUrl: './named-row.css',
  styles: `
    :host {
      display: block;
    }
    :host:has(input:focus) {
      outline: 2px solid var(--focus);
      outline-offset: -2px;
    }
    ion-input {
      --placeholder-color: var(--text-soft);
      --placeholder-opacity: 1;
    }
  `,
})
export class TextRow {
  readonly label = input.required<string>();
  readonly placeholder = input.required<string>();
  /** Whether only digits are asked for. */
  readonly digits = input(false, { transform: booleanAttribute });
  readonly enterkeyhint = input<'search' | 'next'>('search');
  /**
   * A null or undefined value from the input is stored as '', so whoever binds this gets a string.
   */
  readonly text = model('');
  readonly entered = output();
}
