import { booleanAttribute, Component, input } from '@angular/core';
import { chevronForward } from 'ionicons/icons';
import type { Answer } from '../../providers/answer';
import type { Outcome } from '../../providers/main-server';
import { AnswerState } from '../../ui/answer-state';
import { PageHeader } from '../../ui/page-header';
import { PictureNote } from '../../ui/picture-note';
import { IonContent, IonIcon } from '../../ui/toolkit';

/** A citation, what stands below it, and what a tap on it opens. */
export interface Found {
  readonly citation: string;
  readonly others?: readonly string[];
  open(): void;
}

/** The whole screen of an answer that comes at once: what was found, or that there is nothing. */
@Component({
  selector: 'found-list',
  imports: [AnswerState, IonContent, IonIcon, PageHeader, PictureNote],
  template: `
    <page-header [home]="home()" [title]="title()" />
    <ion-content>
      <answer-state animation="assets/citation.json" [of]="answer()" />
      @if (answer().reply(); as found) {
        @if (found.length) {
          <h2 class="found">Found total {{ found.length }}</h2>
        } @else {
          <picture-note text="Nothing found." />
        }
        @for (row of found; track $index) {
          <button type="button" class="list-row" (click)="row.open()">
            <span
              >{{ row.citation }}<ion-icon [icon]="icons.chevronForward" aria-hidden="true"
            /></span>
            @for (other of row.others; track other) {
              <small>{{ other }}</small>
            }
          </button>
        }
      }
    </ion-content>
  `,
  styles: `
    span {
      display: flex;
      align-items: center;
      justify-content: space-between;
      min-height: 28px;
      color: var(--accent);
      font-weight: 600;
    }
    small {
      display: block;
      padding-top: 4px;
      font-size: 0.875rem;
    }
  `,
  host: { style: 'display: contents' },
})
export class FoundList {
  protected readonly icons = { chevronForward };
  readonly title = input.required<string>();
  readonly home = input(false, { transform: booleanAttribute });
  readonly answer = input.required<Answer<readonly Found[]>>();
}

/** The outcome, with a refusal by one of these codes read as nothing found. */
export function nothingFor<Reply>(
  outcome: Outcome<Reply>,
  codes: readonly string[],
  nothing: Reply,
): Outcome<Reply> {
  const isNothing = !outcome.ok && codes.includes(outcome.failure.code ?? '');
  return isNothing ? { ok: true, reply: nothing } : outcome;
}
