/*
 * Shows one register entry, with its title and description to edit and its cases to open. Entering
 * the page loads the entry by the id in `param1`; each reply then reaches both drafts through
 * `has`, which tells them what the server holds and as of when. Saving hands both drafts to the
 * register service, which calls back into this page to look at an entry and to send the texts. A
 * case opens on its own page with the data already loaded here.
 */
import {
  Component,
  DestroyRef,
  effect,
  inject,
  input,
  linkedSignal,
  untracked,
} from '@angular/core';
import { Validators } from '@angular/forms';
import { IonList } from '@ionic/angular/ion-list';
import { Answer } from '../../../providers/answer';
import { draftOf } from '../../../providers/draft';
import { madeFrom } from '../../../providers/made-from';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { REGISTER } from '../cabinet';
import { DraftField } from '../draft-field';
import { NoEntry } from '../no-entry';
import { Register, type Entry, type EntryCase } from '../register';
import { SwipeRow } from '../swipe-row';

/** One entry of the law register: what it is about, and the cases filed in it. */
@Component({
  selector: 'page-plrdetails',
  imports: [
    AnswerState,
    DraftField,
    IonButton,
    IonContent,
    IonList,
    NoEntry,
    PageHeader,
    PictureNote,
    SwipeRow,
  ],
  template: `
    <page-header home title="PLR" />
    <ion-content>
      @if (entry.reply(); as found) {
        <div class="ion-padding">
          <draft-field label="Enter your title" [of]="title()">
            <ion-button aria-label="Save title" (click)="update()">Save</ion-button>
          </draft-field>
          <draft-field
            label="Enter your Description"
            [lines]="3"
            [of]="description()"
            [messages]="{ minlength: 'Minimum 10 characters' }"
          >
            <ion-button aria-label="Save description" (click)="update()">Save</ion-button>
          </draft-field>
        </div>
        <h2>CASES</h2>
        <ion-list>
          @for (filed of found.cases; track filed.id) {
            <swipe-row (opened)="casedetail(found, filed)">{{ filed.citation }}</swipe-row>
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
    draft-field {
      margin-bottom: var(--gap);
    }
    h2 {
      margin: 0 var(--gap) var(--gap-small);
      font-size: 0.875rem;
      font-weight: 600;
    }
    ion-list {
      padding: 0;
    }
  `,
})
export class PlrDetails {
  /**
   * Id of the entry. When it is empty, nothing is loaded and the page shows a note in place of the
   * answer's state.
   */
  readonly param1 = input('');
  /** What the list calls the entry, which may have no title of its own. */
  readonly name = input('');

  /**
   * The id is part of the draft's name, so that texts written for one entry are kept apart from
   * those of another.
   */
  protected readonly title = madeFrom(this.param1, (id) => draftOf(`title of plr ${id}`));
  protected readonly description = madeFrom(this.param1, (id) =>
    draftOf(`description of plr ${id}`, Validators.minLength(10)),
  );
  /**
   * The arrow function reads `register` only when a load starts, which is why that field may be
   * declared further down.
   */
  protected readonly entry = new Answer(() => this.register.entry(this.param1()));

  /** Stands for a missing title, until the reader has saved another, or none. */
  private readonly called = linkedSignal(() => this.name());
  private readonly life = inject(DestroyRef);
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly register = inject(Register);
  private readonly notices = inject(Notices);

  constructor() {
    effect(() => {
      const entry = this.entry.reply();
      // `has` reads the drafts and `called`. Were they tracked, setting `called` after a save
      // would run this effect again and report the older entry once more.
      if (entry) untracked(() => this.has(entry));
    });
  }

  protected ionViewWillEnter(): void {
    if (this.param1()) void this.entry.load();
  }

  /** Both texts go together, whichever is saved. */
  protected async update(): Promise<void> {
    // Fixed before the request, so that the texts go to the entry from which they were taken.
    const id = this.param1();
    const isSaved = await this.register.save([this.title(), this.description()], {
      id,
      // Lets the save report an entry it has looked at to the drafts, in the same way as a normal
      // load.
      look: (entry) => this.has(entry),
      send: async ([title, description], call) => {
        // The title and description are those handed in by the save, not read from the fields
        // again.
        const form = { id, title, description };
        const outcome = await this.server.put(REGISTER.folders, { ...call, form });
        if (outcome.ok) this.called.set(title);
        // Whoever has gone back meanwhile sees the list as it was before.
        if (this.life.destroyed) REGISTER.changed.next('renamed');
        // The save needs the outcome to judge whether the texts were stored.
        return outcome;
      },
    });
    if (isSaved) this.notices.presentToast('Your message has been succesfully saved.');
  }

  /**
   * `id` is the entry and `caseid` the case within it. `asOf` is the entry's, because the notes
   * passed along were read with it and are just as old.
   */
  protected casedetail({ id, asOf }: Entry, filed: EntryCase): void {
    void this.stack.push('PlrDiary', {
      id,
      caseid: filed.id,
      timedate: filed.updatedate,
      noteany: filed.notes,
      asOf,
      name: filed.citation,
    });
  }

  private has({ title, description, asOf }: Entry): true {
    // An empty title from the server falls back to the name from the list; the description has no
    // such fallback and may be empty.
    this.title().savedIs(title || this.called(), asOf);
    this.description().savedIs(description, asOf);
    return true;
  }
}
