import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { IonButton } from './toolkit';
import { environment } from '../environments/environment';
import type { Failure, FailureKind } from '../providers/main-server';

const PANES: Partial<Record<FailureKind, { picture: string; heading: string }>> = {
  offline: { picture: 'assets/img/internet.png', heading: 'No Internet Connection' },
  timeout: { picture: 'assets/img/timeout.png', heading: 'Request Timeout' },
  down: { picture: 'assets/img/timeout.png', heading: environment.solr_title },
};
const OTHERWISE = { picture: 'assets/img/timeout.png', heading: 'Something went wrong' };

/** Stands where a screen's content would, when its load has failed. */
@Component({
  selector: 'connection-pane',
  imports: [IonButton],
  template: `
    @if (pane(); as pane) {
      <img [src]="pane.picture" alt="" height="100" />
      <h2>{{ pane.heading }}</h2>
      @if (retry()) {
        <ion-button shape="round" (click)="again.emit()"> Retry</ion-button>
      }
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-direction: column;
      align-items: center;
      gap: var(--gap);
      text-align: center;
    }
    :host:has(h2) {
      padding: 48px var(--gap);
    }
    h2 {
      margin: 0;
      font-size: 1.125rem;
    }
  `,
})
export class ConnectionPane {
  readonly failure = input.required<Failure | undefined>();
  readonly retry = input(true, { transform: booleanAttribute });
  readonly again = output();

  protected readonly pane = computed(() => {
    const failure = this.failure();
    return failure && failure.kind !== 'expired' ? (PANES[failure.kind] ?? OTHERWISE) : undefined;
  });
}
