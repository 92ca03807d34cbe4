import { Component, computed, input, output } from '@angular/core';
import { environment } from '../environments/environment';
import type { Failure } from '../providers/main-server';
import { PictureNote } from './picture-note';
import { IonButton } from './toolkit';

interface Pane {
  readonly picture: 'internet' | 'timeout' | 'nodatafound';
  readonly text: string;
}

/** By the kind of a failure, or by a result code that means the same everywhere. */
const PANES: Partial<Record<string, Pane>> = {
  offline: { picture: 'internet', text: 'No Internet Connection' },
  timeout: { picture: 'timeout', text: 'Request Timeout' },
  down: { picture: 'timeout', text: environment.solr_title },
  err_too_many: { picture: 'nodatafound', text: 'There are too many to list.' },
};
const OTHERWISE: Pane = { picture: 'timeout', text: 'Something went wrong' };

/** Stands where a screen's content would, when its load has failed. */
@Component({
  selector: 'connection-pane',
  imports: [IonButton, PictureNote],
  template: `
    @if (pane(); as pane) {
      <picture-note [picture]="pane.picture" [text]="pane.text">
        <ion-button (click)="again.emit()">Retry</ion-button>
      </picture-note>
    }
  `,
  host: { role: 'status', style: 'display: block' },
})
export class ConnectionPane {
  readonly failure = input.required<Failure | undefined>();
  /** Says that the server has no such thing, where a result code of its own means that. */
  readonly missing = input<string>();
  readonly again = output();

  protected readonly pane = computed((): Pane | undefined => {
    const failure = this.failure();
    if (!failure || failure.kind === 'expired') return undefined;
    const missing = this.missing();
    if (failure.kind === 'code' && missing) return { picture: 'nodatafound', text: missing };
    return PANES[failure.kind] ?? PANES[failure.code ?? ''] ?? OTHERWISE;
  });
}
