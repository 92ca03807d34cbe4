import { Component, input, output } from '@angular/core';
import { IonButton, IonIcon } from '../../ui/toolkit';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import type { JournalChoice } from './journal-choice';

/** The journals as check boxes; those outside the subscriptions cannot be ticked. */
@Component({
  selector: 'journal-checklist',
  imports: [IonButton, IonCheckbox, IonIcon],
  template: `
    <h2 id="journals">Journals</h2>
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
      <ion-button fill="clear" (click)="journals().selectAll(); allChanged.emit()">
        <ion-icon slot="start" name="checkmark-done" aria-hidden="true" />Select All
      </ion-button>
      <ion-button fill="clear" (click)="journals().deselectAll(); allChanged.emit()">
        <ion-icon slot="start" name="checkmark-done" aria-hidden="true" />DeSelect All
      </ion-button>
    </div>
  `,
  styles: `
    h2 {
      margin: var(--gap-small) 0 0;
      font-size: 1rem;
      font-weight: 700;
      text-align: center;
    }
    .rows {
      display: grid;
      grid-template-columns: 1fr 1fr;
      padding: 0 var(--gap);
    }
    ion-checkbox {
      height: 44px;
    }
    .all {
      display: flex;
      justify-content: center;
    }
  `,
})
export class JournalChecklist {
  readonly journals = input.required<JournalChoice>();
  readonly ticked = output();
  readonly allChanged = output();

  protected tick(id: string, checked: boolean): void {
    if (this.journals().tick(id, checked)) this.ticked.emit();
  }
}
