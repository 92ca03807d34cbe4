/*
 * Loads the questions already sent whenever the page is entered, and unfolds at most one of them,
 * fetching its answer at that moment. `open` holds the unfolded row and `answer` reads it when it
 * loads, so the row must be set before the load starts. Folding resets both together, so the
 * answer to one question is not left standing under the next.
 */
import { Component, inject, signal } from '@angular/core';
import { addCircleOutline, removeCircleOutline } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { AnswerState } from '../../../ui/answer-state';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent, IonIcon } from '../../../ui/toolkit';
import { ResearchDesk, type ClrQuestionRow } from '../research-desk';

/** The questions put to the research desk, and the answer to the one that is open. */
@Component({
  selector: 'page-getclr',
  imports: [AnswerState, ConnectionPane, IonContent, IonIcon, PictureNote, PageHeader],
  template: `
    <page-header title="Researched Response" home />
    <ion-content>
      @for (row of questions.reply(); track row.qid) {
        @let isOpen = row === open();
        <button
          type="button"
          class="list-row"
          [attr.aria-expanded]="isOpen"
          (click)="toggleDetails(row)"
        >
          <b>Q.{{ $index + 1 }} {{ row.query }}</b>
          <ion-icon
            aria-hidden="true"
            color="primary"
            [icon]="isOpen ? icons.removeCircleOutline : icons.addCircleOutline"
          />
        </button>
        @if (isOpen) {
          <div class="answer" role="status">
            <b>Ans. </b>
            {{ answer.reply() === '' ? 'AWAITING RESPONSE' : answer.reply() }}
            <connection-pane [failure]="answer.failure()" (again)="answer.load()" />
          </div>
        }
      }
      @if (questions.reply()?.length === 0) {
        <picture-note text="You have not asked a question yet." />
      }
      <answer-state animation="assets/caselawresearch.json" [of]="questions" />
    </ion-content>
  `,
  styles: `
    button {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--gap);
    }
    button > b {
      min-width: 0;
      font-weight: 600;
    }
    ion-icon {
      flex: none;
      font-size: 24px;
    }
    .answer {
      padding: 12px var(--gap);
      border-bottom: 1px solid var(--line);
      font-family: var(--reading-font);
      white-space: pre-line;
      overflow-wrap: anywhere;
    }
  `,
})
export class GetclrPage {
  protected readonly icons = { addCircleOutline, removeCircleOutline };
  private readonly desk = inject(ResearchDesk);
  protected readonly questions = new Answer(() => this.desk.questions());
  protected readonly open = signal<ClrQuestionRow | undefined>(undefined);
  /**
   * The row is certain to be there: `toggleDetails` sets it before loading, and the pane that
   * loads again is shown only inside an open row.
   */
  protected readonly answer = new Answer(() => this.desk.answer(this.open()!));

  /**
   * Ionic calls this on each entry, also on coming back to a page kept in the stack, so the list
   * is fetched anew. The open row is folded first because the template compares rows by identity,
   * and a row of the earlier list need not match one in the new.
   */
  protected ionViewWillEnter(): void {
    this.close();
    void this.questions.load();
  }

  /** The answer is asked for each time, since it may have come meanwhile. */
  protected toggleDetails(row: ClrQuestionRow): void {
    // Must be read before `close`, which empties `open`; afterwards the comparison would be false
    // for every row and a tap could never fold one. With A open, a tap on A only folds it, while a
    // tap on B folds A, then opens B and loads its answer.
    const wasOpen = row === this.open();
    this.close();
    if (wasOpen) return;
    this.open.set(row);
    void this.answer.load();
  }

  private close(): void {
    this.open.set(undefined);
    this.answer.clear();
  }
}
