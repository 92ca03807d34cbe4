import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonButton, IonFooter, IonIcon } from '../../ui/toolkit';

/** The foot of every search form, always in reach; a search box can stand above its buttons. */
@Component({
  selector: 'form-actions',
  imports: [IonButton, IonFooter, IonIcon],
  template: `
    <ion-footer>
      <ng-content />
      <div class="actions">
        @if (hasPrevious()) {
          <ion-button fill="outline" (click)="previous.emit()">
            <ion-icon slot="start" name="arrow-undo" aria-hidden="true" />{{ previousText() }}
          </ion-button>
        }
        <ion-button fill="outline" (click)="cleared.emit()">
          <ion-icon slot="start" name="arrow-undo" aria-hidden="true" />Reset
        </ion-button>
        <ion-button [disabled]="disabled()" (click)="searched.emit()">
          <ion-icon slot="start" name="search" aria-hidden="true" />Search
        </ion-button>
      </div>
    </ion-footer>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-footer {
      background: var(--page);
    }
    .actions {
      display: grid;
      grid-auto-flow: column;
      grid-auto-columns: auto;
      gap: var(--gap-small);
      padding: var(--gap-small);
    }
    ion-button {
      --padding-start: 4px;
      --padding-end: 4px;
      margin: 0;
      font-size: 0.875rem;
    }
  `,
})
export class FormActions {
  readonly hasPrevious = input(true, { transform: booleanAttribute });
  /** Whether there is nothing to search for yet. */
  readonly disabled = input(false);
  readonly previousText = input('PREVIOUS');
  readonly previous = output();
  readonly cleared = output();
  readonly searched = output();
}
