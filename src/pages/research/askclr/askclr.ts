/*
 * Collects a question with its acts, court and additional information, checks it, and sends it to
 * the research desk. The text and the other parts live in `OwnQuestion`; the methods here replace
 * parts through `question.change` and do not alter them in place. Submitting runs from `submitt`
 * to `send`, which first consults `isMissing` if an earlier attempt may have arrived. An answer of
 * SUCCESS leads back to the tabs, and other outcomes leave the writer on the page.
 */
import { Component, inject, signal } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { alike } from '../../../providers/draft';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { Session } from '../../../providers/session';
import { AnimatedLoader } from '../../../ui/animated-loader';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { SearchableSelect } from '../../../ui/searchable-select';
import { TextField } from '../../../ui/text-field';
import { TextRow } from '../../../ui/text-row';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { ChoiceList } from '../choice-list';
import { detailsOf } from '../clr-info-modal/entered-info';
import { EMPTY_ROW, OwnQuestion, type ActRow } from '../own-question';
import { ResearchDesk } from '../research-desk';
import { RowButtons } from '../row-buttons';

/** Puts a question of law to the publisher's research desk. */
@Component({
  selector: 'page-askclr',
  imports: [
    AnimatedLoader,
    ChoiceList,
    IonButton,
    IonContent,
    PageActions,
    PageHeader,
    RowButtons,
    SearchableSelect,
    TextField,
    TextRow,
    VoiceButton,
  ],
  templateUrl: './askclr.html',
  styleUrl: './askclr.css',
})
export class AskclrPage {
  private readonly desk = inject(ResearchDesk);
  private readonly notices = inject(Notices);
  private readonly overlays = inject(Overlays);
  private readonly session = inject(Session);
  private readonly stack = ownStack();

  protected readonly question = new OwnQuestion();
  /** Nothing goes with a question unseen that was left and taken up again. */
  protected readonly showfileds = signal(this.question.hasParts());
  protected readonly sending = this.question.query.isSaving;

  /**
   * The loader of `acts` takes no argument, so the search text reaches it through this field,
   * which has to be set before `load`.
   */
  private actname = '';
  protected readonly acts = new Answer(() => this.desk.acts(this.actname));
  protected readonly courts = new Answer(() => this.desk.courts());

  protected searchActs(text: string): void {
    this.actname = text;
    void this.acts.load();
  }

  protected addRow(): void {
    this.question.change({ acts: [...this.question.parts().acts, EMPTY_ROW] });
  }

  protected changeRow(index: number, change: Partial<ActRow>): void {
    const { acts } = this.question.parts();
    // Builds a new array with one new row; `change` holds just the fields that differ, and the
    // other rows are passed on as they are.
    this.question.change({
      acts: acts.map((row, i) => (i === index ? { ...row, ...change } : row)),
    });
  }

  protected removeRow(): void {
    // Takes off the last row. With no rows, `slice` gives an empty array again.
    this.question.change({ acts: this.question.parts().acts.slice(0, -1) });
  }

  protected heard(phrase: string): void {
    const { control } = this.question.query;
    // Adds the phrase to what is already written, so dictation can go on in several pieces.
    control.setValue(`${control.value} ${phrase}`);
  }

  /** What is sent is what stands there: whoever leaves without "Next" says what becomes of the changes. */
  protected async additional(): Promise<void> {
    // Both are taken before the modal opens: `before` to restore the information, the token to
    // notice a change of session while it was open.
    const { info: before } = this.question.parts();
    const { token } = this.session;
    if (await this.overlays.modal('ClrInfoModalPage')) return;
    // A session that ended has closed it; the changes wait for the next one.
    if (token !== this.session.token) return;
    const { info } = this.question.parts();
    // Compares by content, because an edit that was undone by hand may leave a different object
    // with equal values.
    if (JSON.stringify(info) === JSON.stringify(before)) return;
    const question = 'Do you want to drop what you have just changed there?';
    // "Yes" puts the earlier information back; "No" leaves the changes in the question.
    await this.notices.presentAlert('Additional Information', question, [
      { text: 'No', role: 'cancel' },
      { text: 'Yes', handler: () => this.question.change({ info: before }) },
    ]);
  }

  protected async submitt(): Promise<void> {
    const query = this.question.query.text();
    const { acts } = this.question.parts();
    if (!query) return this.refuse('Enter Query first');
    // A section without an act would vanish on sending. With no act and section "12" the row is
    // refused, while a wholly empty row passes and adds nothing to the request.
    const lone = acts.find(({ act, section }) => !act.length && section.trim());
    if (lone) {
      // Unfolds the fields, so that the row complained of can be seen.
      this.showfileds.set(true);
      return this.refuse(`Select the act to which section ${lone.section.trim()} belongs`);
    }
    await this.question.query.once(() => this.send(query));
  }

  private async send(query: string): Promise<void> {
    // A question that may already be with the desk goes out again only if `isMissing` says so.
    if (this.question.query.mayHaveArrived && !(await this.isMissing(query))) return;
    const { acts, jurisdiction, info } = this.question.parts();
    // Called before the request, so the attempt is on record while the answer is open. The
    // function it returns takes the verdict.
    const answered = this.question.sending();
    // Each act of a row becomes an entry of its own with the row's section: two acts with section
    // 5 make two entries.
    const outcome = await this.desk.send({
      // An act may be asked about as a whole, without a section.
      actVos: acts.flatMap(({ act, section }) => act.map(({ name }) => ({ act: name, section }))),
      query,
      juridisction: jurisdiction[0]?.id,
      ...detailsOf(info),
    });
    // `answered` is not called here, since a failed request does not tell whether the desk got the
    // question.
    if (!outcome.ok) {
      // An expired session has been told of, and the question waits for the next one.
      if (outcome.failure.kind !== 'expired') this.notices.presentError(outcome.failure.text);
      return;
    }
    const isTaken = outcome.reply === 'SUCCESS';
    answered(isTaken);
    // A reply other than SUCCESS is itself the text of the refusal.
    if (!isTaken) return this.notices.presentError(outcome.reply);
    void this.notices.presentAlert('', 'Your Query has been Sent Successfully', [
      { text: 'OK', handler: () => void this.stack.setRoot('TabsPage') },
    ]);
  }

  /** After a lost answer, the desk's own list tells; the writer may have asked the same before. */
  private async isMissing(query: string): Promise<boolean> {
    const known = await this.desk.questions();
    if (!known.ok) {
      if (known.failure.kind !== 'expired') this.notices.presentError(known.failure.text);
      // If the list cannot be had, nothing is sent, because a second copy could not be ruled out.
      return false;
    }
    if (!known.reply.some((row) => alike(row.query, query))) return true;
    // Stays false unless "Send again" is chosen, so another way out of the alert sends nothing.
    let sendsAgain = false;
    const found = 'The research desk has a question of these very words.';
    // The return value is read right after this wait, so the alert must not settle before a
    // button's handler has run. "It has arrived" closes the attempt as a success.
    await this.notices.presentAlert('Has your question arrived?', found, [
      { text: 'It has arrived', handler: () => this.question.sending()(true) },
      { text: 'Send again', handler: () => void (sendsAgain = true) },
    ]);
    return sendsAgain;
  }

  private refuse(reason: string): Promise<void> {
    return this.notices.presentAlert('Validation Error', reason, [{ text: 'OK', role: 'cancel' }]);
  }
}
