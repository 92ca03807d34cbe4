import { booleanAttribute, Component, input, output } from '@angular/core';
import { PageActions } from '../../ui/page-actions';
import { IonButton } from '../../ui/toolkit';

/** The foot of every search form, always in reach; a search box can stand above its buttons. */
@Component({
  selector: 'form-actions',
  imports: [IonButton, PageActions],
  template: `
    <page-actions>
      <ng-content ngProjectAs="search-box" />
      @if (hasPrevious()) {
        <ion-button fill="outline" (click)="previous.emit()">{{ previousText() }}</ion-button>
      }
      <ion-button fill="outline" (click)="cleared.emit()">Reset</ion-button>
      <ion-button [disabled]="disabled()" (click)="searched.emit()">Search</ion-button>
    </page-actions>
  `,
  host: { style: 'display: contents' },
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
