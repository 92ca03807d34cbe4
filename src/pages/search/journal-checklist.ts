/*
 * Draws the rows of a JournalChoice as check boxes and passes each tick back to it, keeping no
 * state of its own. Whatever alters the choice is followed by changed, so that a form can drop
 * lists that were looked up within the former journals.
 */
import { Component, input, output } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonButton } from '../../ui/toolkit';
import type { JournalChoice } from './journal-choice';

/** The journals as check boxes; those outside the subscriptions cannot be ticked. */
@Component({
  selector: 'journal-checklist',
  imports: [IonButton, IonCheckbox],
  template: `
    <h2 id="journals" class="section-title">Journals</h2>
    <div class="rows" role="group" aria-labelledby="journals">
      @for (row of journals().rows(); track row.id) {
        <ion-checkbox
          labelPlacement="end"
          justify="start"
          [checked]="row.checked"
          [disabled]="row.disabled"
          (ionChange)="tick(row.id, $event.detail.checked)"
        >
          {{ row.court }}
        </ion-checkbox>
      }
    </div>
    <div class="all">
      <ion-button fill="clear" (click)="journals().selectAll(); changed.emit()">
        Select All
      </ion-button>
      @if (deselectText()) {
        <ion-button fill="clear" (click)="journals().deselectAll(); changed.emit()">
          {{ deselectText() }}
        </ion-button>
      }
    </div>
  `,
  styles: `
    h2 {
      margin: var(--gap) var(--gap) 0;
    }
    .rows {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(min(100%, 8.5rem), 1fr));
      column-gap: var(--gap-small);
      padding: var(--gap-small) var(--gap) 0;
    }
    .all {
      display: flex;
      flex-wrap: wrap;
      justify-content: center;
    }
  `,
})
export class JournalChecklist {
  /**
   * The parent shares this object and reads its codes from it. It is altered in place: the boxes
   * follow its rows signal, not a new input.
   */
  readonly journals = input.required<JournalChoice>();
  /** Empty for a form that cannot untick all at once. */
  readonly deselectText = input('DeSelect All');
  /**
   * Carries no value; a listener reads the choice, which is already up to date by then.
   */
  readonly changed = output();

  /**
   * The choice is updated before the event goes out. Unticking the last box also emits, but only
   * after the alert that the choice may show has been closed.
   */
  protected tick(id: string, checked: boolean): void {
    this.journals().tick(id, checked);
    this.changed.emit();
  }
}
