import { Component, computed, input, output } from '@angular/core';
import { environment } from '../environments/environment';
import type { Failure, FailureKind } from '../providers/main-server';
import { PictureNote } from './picture-note';
import { IonButton } from './toolkit';

const PANES: Partial<Record<FailureKind, { picture: 'internet' | 'timeout'; text: string }>> = {
  offline: { picture: 'internet', text: 'No Internet Connection' },
  timeout: { picture: 'timeout', text: 'Request Timeout' },
  down: { picture: 'timeout', text: environment.solr_title },
};
const OTHERWISE = { picture: 'timeout', text: 'Something went wrong' } as const;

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
  readonly again = output();

  protected readonly pane = computed(() => {
    const failure = this.failure();
    return failure && failure.kind !== 'expired' ? (PANES[failure.kind] ?? OTHERWISE) : undefined;
  });
}
