/*
 * Draws a labelled group of radio buttons from a list of options and reports the user's pick. The
 * page passes the current value in and hears of a change through the output; the row keeps no copy
 * of its own, so the page has to store what it is told.
 */
import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';

/**
 * Values must differ within one row, since the template tracks the options by them and the group
 * finds the ticked one by them.
 */
export interface Radio<Value extends string = string> {
  readonly value: Value;
  readonly label: string;
}

/** One choice out of a few, side by side. */
@Component({
  selector: 'radio-row',
  imports: [IonRadio, IonRadioGroup],
  template: `
    @if (!bare()) {
      <span class="quiet" aria-hidden="true">{{ label() }}</span>
    }
    <ion-radio-group
      [attr.aria-label]="label()"
      [value]="value()"
      (ionChange)="chosen.emit($event.detail.value)"
    >
      @for (option of options(); track option.value) {
        <ion-radio labelPlacement="end" justify="start" [value]="option.value">
          {{ option.label }}
        </ion-radio>
      }
    </ion-radio-group>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--gap-small) var(--gap);
      border-bottom: 1px solid var(--line);
      background: var(--surface);
    }
    ion-radio-group {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--gap);
    }
    ion-radio {
      min-height: 44px;
    }
  `,
})
export class RadioRow<Value extends string = string> {
  /**
   * Names the group for screen readers even when `bare` hides the visible text, which is itself
   * kept from them so that it isn't read twice.
   */
  readonly label = input.required<string>();
  /** Whether what stands above the row says what it is about. */
  readonly bare = input(false, { transform: booleanAttribute });
  readonly options = input.required<readonly Radio<Value>[]>();
  readonly value = input.required<Value>();
  readonly chosen = output<Value>();
}
