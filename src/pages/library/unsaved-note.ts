import { Component, input } from '@angular/core';
import type { Draft } from '../../providers/draft';
import { IonButton } from '../../ui/toolkit';

/** Below a text: that it is not saved yet, and the way to the saved one and back. */
@Component({
  selector: 'unsaved-note',
  imports: [IonButton],
  template: `
    @if (of().isUnsaved()) {
      Not saved yet
      <ion-button fill="clear" (click)="of().undo()">Undo</ion-button>
    } @else if (of().undone()) {
      <ion-button fill="clear" (click)="of().redo()">Redo</ion-button>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex: 1;
      align-items: center;
      color: var(--text-soft);
      font-size: 0.875rem;
    }
  `,
})
export class UnsavedNote {
  readonly of = input.required<Draft>();
}
