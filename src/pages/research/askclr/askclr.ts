import { Component, inject, signal, type WritableSignal } from '@angular/core';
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
import { ResearchDesk, type Choice, type ClrQuestionDetails } from '../research-desk';
import { RowButtons } from '../row-buttons';

interface ActRow {
  readonly act: WritableSignal<readonly Choice[]>;
  readonly section: WritableSignal<string>;
}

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
  protected readonly showfileds = signal(false);
  protected readonly rows = signal<readonly ActRow[]>([newRow()]);
  protected readonly jurisdiction = signal<readonly Choice[]>([]);
  protected readonly addinfo = signal<ClrQuestionDetails | undefined>(undefined);
  protected readonly sending = signal(false);

  private actname = '';
  protected readonly acts = new Answer(() => this.desk.acts(this.actname));
  protected readonly courts = new Answer(() => this.desk.courts());

  protected searchActs(text: string): void {
    this.actname = text;
    void this.acts.load();
  }

  protected addRow(): void {
    this.rows.update((rows) => [...rows, newRow()]);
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
    this.addinfo.set(await this.overlays.modal<ClrQuestionDetails>('ClrInfoModalPage'));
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
    if (!outcome.ok) return this.notices.presentError(outcome.failure.text);
    const { error } = outcome.reply;
    if (error !== 'SUCCESS') return this.notices.presentError(error ?? '');
    this.question.sent(query);
    const leave = { text: 'OK', handler: () => void this.stack.setRoot('TabsPage') };
    await this.notices.presentAlert('', 'Your Query has been Sent Successfully', [leave]);
  }

  /** An act may be asked about as a whole, without a section. */
  private actVos() {
    return this.rows().flatMap(({ act, section }) =>
      act().map(({ name }) => ({ act: name, section: section() })),
    );
  }
}

const newRow = (): ActRow => ({ act: signal([]), section: signal('') });
