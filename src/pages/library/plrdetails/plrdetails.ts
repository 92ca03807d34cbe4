import { Component, effect, inject, input, linkedSignal, untracked } from '@angular/core';
import { Validators } from '@angular/forms';
import { IonList } from '@ionic/angular/ion-list';
import { Answer } from '../../../providers/answer';
import { Draft } from '../../../providers/draft';
import { madeFrom } from '../../../providers/made-from';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { asText, listOf, recordOf, type Reading } from '../../../providers/reading';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { REGISTER } from '../cabinet';
import { NoEntry } from '../no-entry';
import { SwipeRow } from '../swipe-row';
import { UnsavedNote } from '../unsaved-note';

const entryCase = recordOf({ id: asText, citation: asText, updatedate: asText, notes: asText });

const entry = recordOf({
  id: asText,
  title: asText,
  description: asText,
  cases: listOf(entryCase),
});
type Entry = Reading<typeof entry>;

/** One entry of the law register: what it is about, and the cases filed in it. */
@Component({
  selector: 'page-plrdetails',
  imports: [
    AnswerState,
    IonButton,
    IonContent,
    IonList,
    NoEntry,
    PageHeader,
    PictureNote,
    SwipeRow,
    TextField,
    UnsavedNote,
  ],
  template: `
    <page-header home title="PLR" />
    <ion-content>
      @if (entry.reply(); as found) {
        <div class="ion-padding">
          <text-field label="Enter your title" [control]="title().control" />
          <div class="save">
            <unsaved-note [of]="title()" />
            <ion-button aria-label="Save title" (click)="update()">Save</ion-button>
          </div>
          <text-field
            label="Enter your Description"
            [lines]="3"
            [control]="description().control"
            [messages]="{ minlength: 'Minimum 10 characters' }"
          />
          <div class="save">
            <unsaved-note [of]="description()" />
            <ion-button aria-label="Save description" (click)="update()">Save</ion-button>
          </div>
        </div>
        <h2>CASES</h2>
        <ion-list>
          @for (filed of found.cases; track filed.id) {
            <swipe-row (opened)="casedetail(found.id, filed)">{{ filed.citation }}</swipe-row>
          } @empty {
            <picture-note text="No cases yet" />
          }
        </ion-list>
      }
      @if (param1()) {
        <answer-state animation="assets/plr.json" [of]="entry" />
      } @else {
        <no-entry />
      }
    </ion-content>
  `,
  styles: `
    text-field {
      margin-bottom: var(--gap-small);
    }
    .save {
      display: flex;
      align-items: center;
      justify-content: flex-end;
      margin-bottom: var(--gap);
    }
    h2 {
      margin: 0 var(--gap) var(--gap-small);
      font-size: 0.875rem;
      font-weight: 600;
    }
  `,
})
export class PlrDetails {
  readonly param1 = input('');
  /** What the list calls the entry, which may have no title of its own. */
  readonly name = input('');

  protected readonly title = madeFrom(this.param1, (id) => new Draft(`title of plr ${id}`));
  protected readonly description = madeFrom(
    this.param1,
    (id) => new Draft(`description of plr ${id}`, Validators.minLength(10)),
  );
  protected readonly entry = new Answer(() =>
    this.server.get(REGISTER.cases, { query: [['id', this.param1()]], read: entry }),
  );

  /** Stands for a missing title, until the reader has saved another, or none. */
  private readonly called = linkedSignal(() => this.name());
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  constructor() {
    effect(() => {
      const entry = this.entry.reply();
      if (!entry) return;
      untracked(() => this.savedIs({ ...entry, title: entry.title || this.called() }));
    });
  }

  protected ionViewWillEnter(): void {
    if (this.param1()) void this.entry.load();
  }

  /** Both texts go together, whichever is saved. */
  protected async update(): Promise<void> {
    const texts = {
      title: this.title().control.value,
      description: this.description().control.value,
    };
    const outcome = await this.server.put(REGISTER.folders, {
      success: 'SUCCESS',
      form: { id: this.param1(), ...texts },
      wait: true,
      notices: {},
    });
    if (!outcome.ok) return;
    this.savedIs(texts);
    this.called.set(texts.title);
    // An answer still under way may hold the older texts.
    void this.entry.load();
    this.notices.presentToast('Your message has been succesfully saved.');
  }

  protected casedetail(id: string, filed: Entry['cases'][number]): void {
    void this.stack.push('PlrDiary', {
      id,
      caseid: filed.id,
      timedate: filed.updatedate,
      noteany: filed.notes,
      name: filed.citation,
      saved: (notes: string) => this.noteIs(filed.id, notes),
    });
  }

  /** The case would else open with its old note until the entry has loaded again. */
  private noteIs(caseid: string, notes: string): void {
    this.entry.reply.update(
      (entry) =>
        entry && {
          ...entry,
          cases: entry.cases.map((filed) => (filed.id === caseid ? { ...filed, notes } : filed)),
        },
    );
  }

  private savedIs({ title, description }: Pick<Entry, 'title' | 'description'>): void {
    this.title().savedIs(title);
    this.description().savedIs(description);
  }
}
