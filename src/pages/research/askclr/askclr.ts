import { Component, inject, signal } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { Draft } from '../../../providers/draft';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Overlays } from '../../../providers/overlays';
import { AnimatedLoader } from '../../../ui/animated-loader';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { SearchableSelect } from '../../../ui/searchable-select';
import { TextField } from '../../../ui/text-field';
import { TextRow } from '../../../ui/text-row';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { ChoiceList } from '../choice-list';
import { NOTHING_ENTERED } from '../clr-info-modal/entered-info';
import { questionPart } from '../question-part';
import { ResearchDesk, type Choice, type ClrQuestionDetails } from '../research-desk';
import { RowButtons } from '../row-buttons';

interface ActRow {
  /** One act at most. */
  readonly act: readonly Choice[];
  readonly section: string;
}

const EMPTY_ROW: ActRow = { act: [], section: '' };
const NO_ACTS: readonly ActRow[] = [EMPTY_ROW];
const NO_COURT: readonly Choice[] = [];

const NO_DETAILS: ClrQuestionDetails = {
  courts: '',
  subject: [],
  factVos: [],
  issueVos: [],
  pleaVos: [],
};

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
  private readonly stack = ownStack();

  protected readonly question = new Draft('question');
  protected readonly rows = questionPart('acts', NO_ACTS);
  protected readonly jurisdiction = questionPart('jurisdiction', NO_COURT);
  /** What stands on the details page, also when that was left without handing it back. */
  private readonly entered = questionPart('info', NOTHING_ENTERED);
  protected readonly addinfo = questionPart<ClrQuestionDetails | undefined>('details', undefined);
  /** Nothing goes with a question unseen that was left and taken up again. */
  protected readonly showfileds = signal(
    this.rows() !== NO_ACTS || this.jurisdiction() !== NO_COURT || !!this.addinfo(),
  );
  protected readonly sending = signal(false);

  private actname = '';
  protected readonly acts = new Answer(() => this.desk.acts(this.actname));
  protected readonly courts = new Answer(() => this.desk.courts());

  protected searchActs(text: string): void {
    this.actname = text;
    void this.acts.load();
  }

  protected addRow(): void {
    this.rows.update((rows) => [...rows, EMPTY_ROW]);
  }

  protected changeRow(index: number, change: Partial<ActRow>): void {
    this.rows.update((rows) => rows.map((row, i) => (i === index ? { ...row, ...change } : row)));
  }

  protected removeRow(): void {
    this.rows.update((rows) => rows.slice(0, -1));
  }

  protected heard(phrase: string): void {
    const { control } = this.question;
    control.setValue(`${control.value} ${phrase}`);
  }

  /** Leaving the details without "Next" drops those given before. */
  protected async additional(): Promise<void> {
    const { entered } = this;
    this.addinfo.set(await this.overlays.modal('ClrInfoModalPage', { entered }));
  }

  protected async submitt(): Promise<void> {
    if (this.sending()) return;
    const query = this.question.control.value;
    if (!query) {
      const ok = { text: 'OK', role: 'cancel' } as const;
      return this.notices.presentAlert('Validation Error', 'Enter Query first', [ok]);
    }
    this.sending.set(true);
    const outcome = await this.desk.send({
      actVos: this.actVos(),
      query,
      juridisction: this.jurisdiction()[0]?.id,
      ...(this.addinfo() ?? NO_DETAILS),
    });
    this.sending.set(false);
    if (!outcome.ok) {
      // An expired session has been told of, and the question waits for the next one.
      if (outcome.failure.kind !== 'expired') this.notices.presentError(outcome.failure.text);
      return;
    }
    if (outcome.reply !== 'SUCCESS') return this.notices.presentError(outcome.reply);
    this.question.sent(query);
    this.rows.set(NO_ACTS);
    this.jurisdiction.set(NO_COURT);
    this.entered.set(NOTHING_ENTERED);
    this.addinfo.set(undefined);
    const leave = { text: 'OK', handler: () => void this.stack.setRoot('TabsPage') };
    await this.notices.presentAlert('', 'Your Query has been Sent Successfully', [leave]);
  }

  /** An act may be asked about as a whole, without a section. */
  private actVos() {
    return this.rows().flatMap(({ act, section }) =>
      act.map(({ name }) => ({ act: name, section })),
    );
  }
}
