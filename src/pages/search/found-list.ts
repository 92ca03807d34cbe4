import { booleanAttribute, Component, input } from '@angular/core';
import { chevronForward } from 'ionicons/icons';
import type { Answer } from '../../providers/answer';
import type { Outcome } from '../../providers/main-server';
import type { PageName } from '../../providers/page-names';
import type { Block } from '../../providers/paged-list';
import { AnswerState } from '../../ui/answer-state';
import { PageHeader } from '../../ui/page-header';
import { PictureNote } from '../../ui/picture-note';
import { IonContent, IonIcon } from '../../ui/toolkit';
import { NoSearch } from './no-search';

/** A citation, what stands below it, and what a tap on it opens. */
export interface Found {
  readonly citation: string;
  readonly others?: readonly string[];
  open(): void;
}

/** The whole screen of an answer that comes at once: what was found, or that there is nothing. */
@Component({
  selector: 'found-list',
  imports: [AnswerState, IonContent, IonIcon, NoSearch, PageHeader, PictureNote],
  template: `
    <page-header [home]="home()" [title]="title()" />
    <ion-content>
      <answer-state animation="assets/citation.json" [of]="answer()" />
      @if (answer().reply(); as found) {
        @if (found.total) {
          <h2 class="found">Found total {{ found.total }}</h2>
        } @else {
          <picture-note text="Nothing found." />
        }
        @for (row of found.rows; track $index) {
          <div class="list-row">
            <button type="button" (click)="row.open()">
              <span>{{ row.citation }}</span>
              <ion-icon [icon]="icons.chevronForward" aria-hidden="true" />
            </button>
            @for (other of row.others; track other) {
              <small>{{ other }}</small>
            }
          </div>
        }
        @if (found.total > found.rows.length) {
          <p class="quiet">
            These are the first {{ found.rows.length }}. Choose a year or a page to see fewer.
          </p>
        }
      } @else if (!answer().loading() && !answer().failure()) {
        <no-search [form]="form()" />
      }
    </ion-content>
  `,
  styleUrl: './citation-row.css',
  styles: `
    p {
      margin: var(--gap);
      text-align: center;
    }
    small {
      padding-bottom: 4px;
    }
  `,
  host: { style: 'display: contents' },
})
export class FoundList {
  protected readonly icons = { chevronForward };
  readonly title = input.required<string>();
  readonly home = input(false, { transform: booleanAttribute });
  /** Where to search, for a page that was opened without anything to look up. */
  readonly form = input.required<PageName>();
  readonly answer = input.required<Answer<Block<Found>>>();
}

/** The outcome, with a refusal by that code or status read as nothing found. */
export function nothingFor<Row>(
  outcome: Outcome<Block<Row>>,
  refusal: string | number,
): Outcome<Block<Row>> {
  if (outcome.ok) return outcome;
  const { code, status } = outcome.failure;
  return refusal === code || refusal === status
    ? { ok: true, reply: { rows: [], total: 0 } }
    : outcome;
}
