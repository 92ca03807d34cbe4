import { Component, input, type Signal } from '@angular/core';
import type { Failure } from '../providers/main-server';
import { AnimatedLoader } from './animated-loader';
import { ConnectionPane } from './connection-pane';

/**
 * Stands where a page's answer will show, or below an earlier one: an animation while the first is on
 * its way, Retry when it failed.
 */
@Component({
  selector: 'answer-state',
  imports: [AnimatedLoader, ConnectionPane],
  template: `
    @let answer = of();
    <connection-pane [failure]="answer.failure()" [missing]="missing()" (again)="answer.load()" />
    @if (answer.loading() && !answer.reply()) {
      <animated-loader [src]="animation()" />
    }
  `,
  host: { style: 'display: contents' },
})
export class AnswerState {
  readonly of = input.required<{
    readonly reply: Signal<unknown>;
    readonly failure: Signal<Failure | undefined>;
    readonly loading: Signal<boolean>;
    load(): Promise<unknown>;
  }>();
  readonly animation = input('assets/loaddata.json');
  /** Says that the server has no such answer. */
  readonly missing = input<string>();
}
