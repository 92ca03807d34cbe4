/*
 * Lets the user tick the folders in which a set of cases is filed, and make a new folder by its
 * title. The title draft and the folder answer are both made from the config; an effect loads that
 * answer, and loads it again when the cabinet reports a change. The rows shown come from the
 * answer, except that a row whose request is still on its way keeps its local state. A tick marks
 * its row, sends a post or a delete, and then writes the result back into the row. Where a failed
 * request may have been carried out all the same, the folders are loaded again to find out.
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
import { ReactiveFormsModule } from '@angular/forms';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { madeFrom } from '../../providers/made-from';
import { each, MainServer, type Call, type Outcome, type Pair } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { AnswerState } from '../../ui/answer-state';
import { PageHeader } from '../../ui/page-header';
import { PictureNote } from '../../ui/picture-note';
import { TextField } from '../../ui/text-field';
import { IonButton, IonContent } from '../../ui/toolkit';
import { folderMaker, foldersOf, mayBeDone, newTitle, type Cabinet, type Folder } from './cabinet';

export interface FolderChooserConfig {
  readonly cabinet: Cabinet;
  /**
   * Page heading, and also a word inside the messages: with "Bookmark" the toast reads "Your
   * Bookmark has been saved successfully".
   */
  readonly title: string;
  readonly add: string;
  readonly choose: string;
  /**
   * When there is no first id, the page shows a note instead of the rows, and no folders are
   * loaded.
   */
  readonly caseIds: readonly string[];
  /** Which part of the folders is shown; all unless told otherwise. */
  readonly part?: readonly Pair[];
  /** The request that files the cases in the folder of that id. */
  file(id: string): Call;
  /** What is lost when the cases are taken out of a folder; the user is asked first. */
  readonly loss?: string;
}

/**
 * A folder with the local mark that its tick is being stored; the mark is set here and not by the
 * server.
 */
interface Row extends Folder {
  readonly isSending?: boolean;
}

/** Files cases in folders: each tick is stored at once, and a folder can be made on the spot. */
@Component({
  selector: 'folder-chooser',
  imports: [
    AnswerState,
    IonButton,
    IonCheckbox,
    IonContent,
    IonItem,
    IonList,
    PageHeader,
    PictureNote,
    ReactiveFormsModule,
    TextField,
  ],
  template: `
    <page-header [title]="config().title" />
    <ion-content>
      <form class="ion-padding" (submit)="$event.preventDefault(); onSubmit()">
        <h2>{{ config().add }}</h2>
        <div class="new">
          <text-field label="Title" enterkeyhint="done" [control]="title().control" />
          <ion-button type="submit" [disabled]="title().isSaving()">Add</ion-button>
        </div>
      </form>
      @if (!config().caseIds[0]) {
        <picture-note text="No case has been chosen yet." />
      } @else if (rows().length) {
        <h2 class="ion-padding-horizontal">{{ config().choose }}</h2>
        <ion-list>
          @for (row of rows(); track row.id) {
            <ion-item>
              <ion-checkbox
                #box
                labelPlacement="end"
                justify="start"
                [checked]="row.casestatus"
                [attr.aria-busy]="!!row.isSending"
                (ionChange)="datachanged(row, box)"
              >
                {{ row.name || '(no title)' }}
              </ion-checkbox>
            </ion-item>
          }
        </ion-list>
      } @else if (folders().reply()) {
        <picture-note text="Nothing here yet" />
      }
      <answer-state [of]="folders()" />
    </ion-content>
  `,
  styles: `
    h2 {
      margin: 0 0 var(--gap-small);
      font-size: 1rem;
      font-weight: 600;
    }
    .new {
      display: flex;
      flex-wrap: wrap;
      align-items: flex-end;
      gap: var(--gap-small);
    }
    text-field {
      flex: 1 1 8rem;
      margin: 0;
    }
    ion-button {
      height: max(48px, 2.5rem);
      margin: 0;
    }
    ion-list {
      padding: 0;
    }
    ion-checkbox {
      width: 100%;
    }
    ion-checkbox[aria-busy='true'] {
      opacity: 0.5;
    }
  `,
})
export class FolderChooser {
  readonly config = input.required<FolderChooserConfig>();

  protected readonly title = madeFrom(this.config, ({ cabinet }) => newTitle(cabinet));
  protected readonly folders = madeFrom(this.config, ({ cabinet, caseIds, part = [] }) =>
    foldersOf(cabinet, [...each('caseid', caseIds), ...part]),
  );
  /** What is being changed here is newer than any answer. */
  protected readonly rows = linkedSignal<readonly Folder[], readonly Row[]>({
    // Until there is a reply the list is empty, and the template tells that apart from a reply
    // without folders.
    source: () => this.folders().reply() ?? [],
    computation: (folders, before) => {
      // Rows being sent win over the same folders in a new answer, which may have been asked for
      // before the change. Order and membership still follow the answer: with A sending and an
      // answer of B, A, the rows are the new B and the old A.
      const sending = before?.value.filter(({ isSending }) => isSending) ?? [];
      return folders.map((folder) => sending.find(({ id }) => id === folder.id) ?? folder);
    },
  });

  private readonly makeFolder = folderMaker();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly life = inject(DestroyRef);

  constructor() {
    effect((onCleanup) => {
      const folders = this.folders();
      const { caseIds, cabinet } = this.config();
      // Without a case there is nothing to ask about, so neither the load nor the subscription is
      // started.
      if (!caseIds[0]) return;
      // Untracked, so that signals read while loading do not become reasons to run this effect
      // again.
      untracked(() => void folders.load());
      // What was asked for here before, and has come about only now, is not in that answer.
      const changes = cabinet.changed.subscribe(() => void folders.load());
      // A new config brings its own subscription; the one to the former cabinet has to end first,
      // as it has to when the page goes.
      onCleanup(() => changes.unsubscribe());
    });
  }

  protected async onSubmit(): Promise<void> {
    const { cabinet, title: name } = this.config();
    const title = this.title().control.value;
    if (!title) return this.notices.presentToast('Please enter a valid Title.', 3000, 'bottom');
    const taken = `Your ${name} category ${title} Folder Already Exist`;
    const make = () => this.makeFolder(cabinet, { form: { title } }, taken);
    // The draft runs the request and may answer nothing, in which case there is no outcome to act
    // on.
    const outcome = await this.title().once(make);
    if (!outcome) return;
    // Hands over the text as it was when sent, since the field may have been edited while the
    // request ran.
    if (outcome.ok) this.title().sent(title);
    else if (mayBeDone(outcome.failure)) void this.check();
  }

  protected async datachanged(row: Row, box: IonCheckbox): Promise<void> {
    // To turn the box off meanwhile would take the focus from it.
    if (row.isSending) {
      // The box has already flipped itself on the click, so it is set back to what the row says
      // while the first request is out.
      box.checked = row.casestatus;
      return;
    }
    // Read before anything is awaited: this is the state the user asked for, and the rest of the
    // method measures the outcome against it.
    const isTicked = box.checked;
    this.change(row, { casestatus: isTicked, isSending: true });
    const outcome = isTicked ? await this.file(row) : await this.unfile(row);
    // The row ends ticked if a tick succeeded or an untick did not. Ticked and ok gives true,
    // ticked and failed gives false, unticked and ok gives false, and unticked and failed or
    // called off gives true, so the box returns to its former state.
    this.change(row, { casestatus: !!outcome?.ok === isTicked, isSending: false });
    // What was asked for before the change does not know of it.
    if (this.life.destroyed) this.config().cabinet.changed.next('filed');
    else if (this.folders().loading()) void this.folders().load();
    // The user declined the question in `unfile`; the row is already back as it was, and no
    // message is due.
    if (!outcome) return;
    if (!outcome.ok) return mayBeDone(outcome.failure) ? this.check() : undefined;
    const done = isTicked ? 'saved' : 'removed';
    const { title } = this.config();
    this.notices.presentToast(`Your ${title} has been ${done} successfully`, 3000, 'bottom');
  }

  private file({ id }: Row): Promise<Outcome<unknown>> {
    const config = this.config();
    // The config's own call is spread last, so whatever it sets takes the place of these defaults.
    const call = { success: 'SUCCESS', notices: {}, ...config.file(id) };
    return this.server.post(config.cabinet.cases, call);
  }

  /** Answers nothing when the user thought better of it. */
  private async unfile(row: Row): Promise<Outcome<unknown> | undefined> {
    const { cabinet, caseIds, loss } = this.config();
    // The question comes before the request, and only if the config names a loss; otherwise the
    // cases are taken out at once.
    if (loss && !(await this.notices.confirm(row.name, loss))) return undefined;
    return this.server.delete(cabinet.cases, {
      success: 'SUCCESS',
      query: [...each('caseid', caseIds), ['id', row.id]],
      notices: {},
    });
  }

  /** Sees what became of a request whose answer was lost; until that succeeds, the rows stay. */
  private async check(): Promise<void> {
    await this.folders().load();
    // Cleared only after the load has settled, so that no failure from before or during it remains
    // on the answer.
    this.folders().failure.set(undefined);
  }

  private change({ id }: Row, change: Partial<Row>): void {
    // Works on the rows as they are now and finds the row by id, because an answer may have
    // replaced the list during the request. If the folder is no longer in it, nothing changes.
    this.rows.update((rows) => rows.map((row) => (row.id === id ? { ...row, ...change } : row)));
  }
}
