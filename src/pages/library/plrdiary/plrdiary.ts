import { Component, computed, DestroyRef, inject, input, type OnInit } from '@angular/core';
import { Validators } from '@angular/forms';
import { Draft } from '../../../providers/draft';
import { madeFrom } from '../../../providers/made-from';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { required } from '../../../providers/validators';
import { PageActions } from '../../../ui/page-actions';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { VoiceButton } from '../../../ui/voice-button';
import { REGISTER } from '../cabinet';
import { NoEntry } from '../no-entry';
import { SwipeRow } from '../swipe-row';
import { UnsavedNote } from '../unsaved-note';
import { plainNote } from './plain-note';

/** What the reader notes on one case of a register entry. */
@Component({
  selector: 'page-plrdiary',
  imports: [
    IonButton,
    IonContent,
    NoEntry,
    PageActions,
    PageHeader,
    SwipeRow,
    TextField,
    UnsavedNote,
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
          <text-field
            label="Law Points"
            [lines]="8"
            [control]="note().control"
            [messages]="{
              required: 'Please enter a Law Points',
              minlength: 'Minimum 10 characters',
            }"
          />
          <div class="row">
            <voice-button (heard)="append($event)" />
            <unsaved-note [of]="note()" />
          </div>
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
  styles: `
    .row {
      display: flex;
      align-items: center;
    }
  `,
})
export class PlrDiary implements OnInit {
  readonly id = input('');
  readonly caseid = input('');
  readonly timedate = input('');
  readonly noteany = input('');
  readonly name = input('');
  /** Told of each saved note, by which the page beneath opens this one again. */
  readonly saved = input<(notes: string) => void>();

  protected readonly note = madeFrom(
    computed(() => `note on ${this.caseid()} in plr ${this.id()}`),
    (name) => new Draft(name, required, Validators.minLength(10)),
  );

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly life = inject(DestroyRef);

  ngOnInit(): void {
    this.note().savedIs(plainNote(this.noteany()));
  }

  protected append(phrase: string): void {
    const { control } = this.note();
    control.setValue(`${control.value} ${phrase}`);
  }

  protected async onSubmit(): Promise<void> {
    const notes = this.note().control.value;
    const outcome = await this.server.post(`${REGISTER.cases}/notes`, {
      success: 'SUCCESS',
      form: { id: this.id(), caseid: this.caseid(), notes },
      wait: true,
      notices: {},
    });
    if (!outcome.ok) return;
    this.note().savedIs(notes);
    this.saved()?.(notes);
    void this.notices.presentAlert('Mervanto', 'Your Law Points has been saved successfully.', [
      { text: 'Close', handler: () => void (this.life.destroyed || this.stack.pop()) },
    ]);
  }

  protected detailcitation(): void {
    void this.stack.push('ExploreDetails', { param1: this.caseid(), param2: this.name() });
  }
}
