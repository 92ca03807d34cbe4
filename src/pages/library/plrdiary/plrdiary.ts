/*
 * Shows one case of a register entry together with the reader's note on it, and saves that note.
 * The text arrives through the inputs and is handed to a draft by has(); typing and dictation then
 * change the draft's control. Saving goes through Register.save, which receives two callbacks:
 * look compares the draft with the entry as the server has it now, and send posts the text. A mark
 * in the local store, kept per case and entry, decides whether a text from the server is shown
 * literally or passed through plainNote first.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { Validators } from '@angular/forms';
import { draftOf } from '../../../providers/draft';
import { KEPT, LocalStore } from '../../../providers/local-store';
import { madeFrom } from '../../../providers/made-from';
import { MainServer, type Call, type Outcome } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { fingerprint } from '../../../providers/text';
import { required } from '../../../providers/validators';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { REGISTER } from '../cabinet';
import { DraftField } from '../draft-field';
import { NoEntry } from '../no-entry';
import { Register, type Entry } from '../register';
import { SwipeRow } from '../swipe-row';
import { plainNote } from './plain-note';

/** What the reader notes on one case of a register entry. */
@Component({
  selector: 'page-plrdiary',
  imports: [
    DraftField,
    IonButton,
    IonContent,
    NoEntry,
    PageActions,
    PageHeader,
    SwipeRow,
    VoiceButton,
  ],
  template: `
    <page-header home title="Law Points" />
    <ion-content>
      @if (caseid()) {
        <swipe-row (opened)="detailcitation()">
          {{ name() }}
          <p>{{ timedate() }}</p>
        </swipe-row>
        <div class="ion-padding">
          <draft-field
            label="Law Points"
            [lines]="8"
            [of]="note()"
            [messages]="{
              required: 'Please enter a Law Points',
              minlength: 'Minimum 10 characters',
            }"
          >
            <voice-button before (heard)="append($event)" />
          </draft-field>
        </div>
      } @else {
        <no-entry />
      }
    </ion-content>
    @if (caseid()) {
      <page-actions>
        <ion-button [disabled]="note().control.invalid" (click)="onSubmit()">Save</ion-button>
      </page-actions>
    }
  `,
})
export class PlrDiary implements OnInit {
  readonly id = input('');
  readonly caseid = input('');
  readonly timedate = input('');
  readonly noteany = input('');
  readonly name = input('');
  /** When the server had that note. */
  readonly asOf = input(0);

  /**
   * For case 12 in entry 3 this gives "note on 12 in plr 3". The same words end the key under
   * which the mark is stored, so rewording them would cut existing marks off from their notes.
   */
  private readonly place = computed(() => `note on ${this.caseid()} in plr ${this.id()}`);
  protected readonly note = madeFrom(this.place, (name) =>
    draftOf(name, required, Validators.minLength(10)),
  );

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly register = inject(Register);
  private readonly store = inject(LocalStore);
  private readonly notices = inject(Notices);
  /**
   * Ionic keeps a page alive beneath the one pushed over it, so destruction would not tell that
   * the user has moved on. The two view hooks below keep this flag instead.
   */
  private isOnTop = true;

  ngOnInit(): void {
    // Inputs have no values yet while the class is being constructed, so the draft gets its first
    // text here.
    this.has(this.noteany(), this.asOf());
  }

  protected ionViewWillEnter(): void {
    this.isOnTop = true;
  }

  protected ionViewWillLeave(): void {
    this.isOnTop = false;
  }

  /**
   * Takes the control's value at the moment the phrase arrives, so whatever was typed in the
   * meantime stays in front of it.
   */
  protected append(phrase: string): void {
    const { control } = this.note();
    control.setValue(`${control.value} ${phrase}`);
  }

  protected async onSubmit(): Promise<void> {
    // One draft goes in, so send receives a list with one text and unpacks it.
    const isSaved = await this.register.save([this.note()], {
      id: this.id(),
      look: (entry) => this.look(entry),
      send: ([notes], call) => this.send(notes, call),
    });
    // Register.save has already told the user why nothing was saved, so a second message here
    // would only repeat it.
    if (!isSaved) return;
    // Whoever writes on, or has gone elsewhere since, is not to be interrupted.
    if (this.note().isUnsaved()) {
      return this.notices.presentToast('Saved, but for what you have written since.');
    }
    // The alert's Close button also leaves this page. That makes sense only while the page is on
    // top; otherwise a toast reports the success and leaves the user where they are.
    const done = 'Your Law Points has been saved successfully.';
    if (!this.isOnTop) return this.notices.presentToast(done);
    void this.notices.presentAlert('Mervanto', done, [
      { text: 'Close', handler: () => void this.stack.pop() },
    ]);
  }

  protected detailcitation(): void {
    void this.stack.push('ExploreDetails', { param1: this.caseid(), param2: this.name() });
  }

  /**
   * Called back by Register.save with a freshly read entry. A false answer means the case has been
   * taken out of the entry and there is nothing to save to; the draft is then left as it is and
   * the toast explains it.
   */
  private look({ cases, asOf }: Entry): boolean {
    const filed = cases.find(({ id }) => id === this.caseid());
    if (filed) this.has(filed.notes, asOf);
    else
      this.notices.presentToast('This case is no longer in the entry. This phone keeps your text.');
    return !!filed;
  }

  private send(notes: string, call: Call): Promise<Outcome<unknown>> {
    // Only a text that plainNote would alter needs a mark, since has() yields the same result for
    // the others either way. The mark is set before the post, so it is there even if the answer to
    // the post gets lost.
    if (plainNote(notes) !== notes) this.store.set(this.literal, fingerprint(notes));
    const form = { id: this.id(), caseid: this.caseid(), notes };
    return this.server.post(`${REGISTER.cases}/notes`, { ...call, form });
  }

  /** What was written here is all words, also where it could be markup. */
  private has(notes: string, asOf: number): void {
    const known = this.store.get(this.literal);
    // Earlier releases kept the text itself.
    if (known === notes) this.store.set(this.literal, fingerprint(notes));
    // The value read above may still be the text itself, because the rewrite changes the store and
    // not this variable; hence both comparisons. If the note was changed elsewhere neither
    // matches, and the text goes through plainNote.
    const isLiteral = known === notes || known === fingerprint(notes);
    this.note().savedIs(isLiteral ? notes : plainNote(notes), asOf);
  }

  private get literal(): string {
    return `${KEPT}literal ${this.place()}`;
  }
}
