/*
 * Shows the search types as radio buttons and, beside proximity while that type is in force, a
 * list of word distances. Nothing chosen is kept here: the type and the distance in force come in
 * as inputs, and a choice goes out as an event for the parent to act on.
 */
import { Component, input, output } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';

/**
 * The values go out as they stand here, and 'proximity' is also compared in the template to place
 * the distance list, so the two must change together.
 */
const TYPES = [
  { value: 'phrase', label: 'Exact Phrase' },
  { value: 'any', label: 'Any Word' },
  { value: 'all', label: 'All Words' },
  { value: 'not', label: 'Word 1 NOT Word 2' },
  { value: 'proximity', label: 'Proximity' },
] as const;

/** How the words of the search belong together and, for proximity, how far apart they may be. */
@Component({
  selector: 'search-type',
  imports: [IonItem, IonRadio, IonRadioGroup, IonSelect, IonSelectOption],
  template: `
    <ion-radio-group
      aria-label="Search type"
      [value]="type()"
      (ionChange)="chosen.emit($event.detail.value)"
    >
      @for (option of types; track option.value) {
        <ion-item lines="none" [class.whole-row]="$last">
          <!-- The group reports changes only, and the type in force may be chosen again. -->
          <ion-radio
            labelPlacement="end"
            justify="start"
            [value]="option.value"
            (click)="option.value === type() && chosen.emit(option.value)"
            >{{ option.label }}</ion-radio
          >
          @if (option.value === 'proximity' && type() === 'proximity') {
            <ion-select
              slot="end"
              class="ion-padding-end"
              aria-label="Words apart"
              placeholder="number"
              [value]="+distance()"
              interface="action-sheet"
              (ionChange)="distanceChosen.emit($event.detail.value)"
            >
              @for (number of numberList; track number) {
                <ion-select-option [value]="number">{{ number }}</ion-select-option>
              }
            </ion-select>
          }
        </ion-item>
      }
    </ion-radio-group>
  `,
  styles: `
    ion-radio-group {
      display: flex;
      flex-wrap: wrap;
      border-bottom: 1px solid var(--line);
      background: var(--surface);
    }
    /* Two in a row, one when the text is large. */
    ion-item {
      --inner-padding-end: 0;
      flex: 1 0 8rem;
    }
    ion-item:nth-child(odd) {
      flex: 0 0 min(100%, 10rem);
    }
    .whole-row.whole-row {
      flex: 1 0 100%;
    }
  `,
})
export class SearchType {
  /** The list's search type. */
  readonly type = input('');
  /** The word distance in force. */
  readonly distance = input('');
  /**
   * Sent from two places. A tap on the type in force passes the radio's own test against type(); a
   * tap on another type fails that test, since the input has not changed yet, and is sent by the
   * group's change instead.
   */
  readonly chosen = output<string>();
  readonly distanceChosen = output<number>();

  protected readonly types = TYPES;
  /**
   * The numbers 1 to 100. The distance in force arrives as text, so the template turns '5' into 5
   * before it is matched with these options.
   */
  protected readonly numberList = Array.from({ length: 100 }, (_, i) => i + 1);
}
