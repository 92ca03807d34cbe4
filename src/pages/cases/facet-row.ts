/*
 * Draws one facet value as a checkbox with an optional count beside it. The tick comes in from the
 * parent and a toggle goes out as an event, so the parent has to record the change and pass the
 * new state back.
 */
import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { IonNote } from '@ionic/angular/ion-note';

/** A facet value with its tick box and its number of hits; its label is the content. */
@Component({
  selector: 'facet-row',
  imports: [IonCheckbox, IonItem, IonNote],
  template: `
    <ion-item lines="none">
      <ion-checkbox
        labelPlacement="end"
        justify="start"
        [checked]="checked()"
        (ionChange)="ticked.emit($event.detail.checked)"
      >
        <ng-content />
      </ion-checkbox>
      @if (counted()) {
        <ion-note slot="end">({{ count() }})</ion-note>
      }
    </ion-item>
  `,
  styles: `
    ion-checkbox {
      width: 100%;
    }
    ion-note {
      align-self: center;
      padding: 0;
      color: var(--text-soft);
      font-size: 0.875rem;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class FacetRow {
  /**
   * The transform lets a bare checked attribute in a template count as true.
   */
  readonly checked = input(false, { transform: booleanAttribute });
  readonly count = input<number>();
  /**
   * Set to false, this leaves the number out altogether, as the picker does for its own search.
   */
  readonly counted = input(true);
  /** The user's own toggles only. */
  readonly ticked = output<boolean>();
}
