/*
 * Shows the folders of one cabinet with an optional search, and lets the user open, create and
 * delete them. The parent hands in both the config and the folder answer and is expected to start
 * the first load; this component loads again after a change in the cabinet or a deletion. Typed
 * text goes first into one signal and, once the search box calls it settled, into a second one,
 * from which the visible folders are computed. A new folder is made in a modal, whose result
 * arrives here through the cabinet's change stream and not through the modal itself.
 */
import { Component, computed, DestroyRef, inject, input, signal, type OnInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonFab } from '@ionic/angular/ion-fab';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonList } from '@ionic/angular/ion-list';
import { add, cloudOfflineOutline, cloudOutline } from 'ionicons/icons';
import type { Answer } from '../../providers/answer';
import { MainServer } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { Overlays } from '../../providers/overlays';
import { holding } from '../../providers/text';
import { AnswerState } from '../../ui/answer-state';
import { PageHeader } from '../../ui/page-header';
import { PictureNote } from '../../ui/picture-note';
import { SearchBox } from '../../ui/search-box';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../ui/toolkit';
import { VoiceButton } from '../../ui/voice-button';
import { mayBeDone, type Cabinet, type Folder } from './cabinet';
import { SwipeRow } from './swipe-row';

/**
 * What differs between the screens that share this list: texts, the form to open, and what opening
 * and deleting a folder mean.
 */
export interface FolderListConfig {
  readonly cabinet: Cabinet;
  /** The form for a new folder. */
  readonly form: 'BookmarkAdd' | 'PlrAdd';
  readonly title: string;
  /** Stands above the list. */
  readonly heading?: string;
  readonly tip: string;
  /**
   * Shown when the reply holds no folders at all; a search that finds none of the existing ones
   * says "Nothing matches." instead.
   */
  readonly none: string;
  readonly animation: string;
  /** Whether a text narrows the list. */
  readonly searchable?: boolean;
  open(folder: Folder): void;
  /** Heading and question before a folder goes. */
  question(folder: Folder): readonly [header: string, message: string];
  readonly deleted: string;
}

/**
 * Looked up by a folder's `dataType`. The template tests the result first, so a folder of a type
 * that is not listed here simply has no icon.
 */
const MARKS: Readonly<Record<string, { icon: string; label: string }>> = {
  online: { icon: cloudOutline, label: 'Online' },
  offline: { icon: cloudOfflineOutline, label: 'Offline' },
};

/** The whole screen of a cabinet: its folders, to be opened, made and deleted. */
@Component({
  selector: 'folder-list',
  imports: [
    AnswerState,
    IonButton,
    IonContent,
    IonFab,
    IonFabButton,
    IonIcon,
    IonList,
    IonToolbar,
    PageHeader,
    PictureNote,
    SearchBox,
    SwipeRow,
    VoiceButton,
  ],
  template: `
    @let screen = config();
    <page-header home [title]="screen.title">
      @if (screen.searchable) {
        <ion-toolbar>
          <search-box [(text)]="text" (settled)="searched.set($event)">
            <voice-button (heard)="text.set($event)" />
          </search-box>
        </ion-toolbar>
      }
    </page-header>
    <ion-content>
      @if (screen.heading) {
        <h2 class="section-title">{{ screen.heading }}</h2>
      }
      <p class="quiet tip">{{ screen.tip }}</p>
      <ion-list>
        <ng-content />
        @for (folder of shown(); track folder.id) {
          <swipe-row deletable (opened)="screen.open(folder)" (deleted)="remove(folder)">
            {{ folder.name || '(no title)' }}
            @if (marks[folder.dataType]; as mark) {
              <ion-icon
                ngProjectAs="ion-icon"
                slot="end"
                [icon]="mark.icon"
                [attr.aria-label]="mark.label"
              />
            }
          </swipe-row>
        }
      </ion-list>
      <div role="status">
        @if (folders().reply()?.length === 0) {
          <picture-note [text]="screen.none">
            <ion-button (click)="presentFilter()">Create new</ion-button>
          </picture-note>
        } @else if (folders().reply() && !shown().length) {
          <picture-note text="Nothing matches." />
        }
      </div>
      <answer-state [of]="folders()" [animation]="screen.animation" />
      <ion-fab slot="fixed" vertical="bottom" horizontal="end">
        <ion-fab-button aria-label="Create new" (click)="presentFilter()">
          <ion-icon aria-hidden="true" [icon]="add" />
        </ion-fab-button>
      </ion-fab>
    </ion-content>
  `,
  styles: `
    ion-content {
      --padding-bottom: 88px;
    }
    h2 {
      margin-inline: var(--gap);
    }
    .tip {
      margin: var(--gap-small) var(--gap);
      font-size: 0.875rem;
    }
    ion-list {
      padding: 0;
    }
    /* Large letters need the room more than the mark beside them does. */
    ion-icon[slot='end'] {
      font-size: 18px;
      margin-inline: 4px 0;
    }
  `,
})
export class FolderList implements OnInit {
  readonly config = input.required<FolderListConfig>();
  readonly folders = input.required<Answer<readonly Folder[]>>();

  /**
   * What stands in the search box at this moment, typed or heard by the voice button; it does not
   * narrow the list by itself.
   */
  protected readonly text = signal('');
  /**
   * The text by which the list is narrowed. It follows `text` only when the search box emits
   * `settled`.
   */
  protected readonly searched = signal('');
  /**
   * Recomputed from the reply and the settled text, so a reload keeps the current search. Before
   * the first reply it works on an empty list.
   */
  protected readonly shown = computed(() =>
    holding(this.folders().reply() ?? [], this.searched(), ({ name }) => name),
  );
  protected readonly marks = MARKS;
  protected readonly add = add;

  private readonly overlays = inject(Overlays);
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);
  private readonly life = inject(DestroyRef);

  /** However a form was left, what came of it shows as soon as it is there. */
  ngOnInit(): void {
    // Read here and not in the constructor, because a required input has no value until the
    // component is initialised. The cabinet is taken once; a later config with another cabinet
    // would not be followed.
    const { changed } = this.config().cabinet;
    // The `DestroyRef` is passed explicitly, since this hook runs outside an injection context,
    // where the operator could not find it on its own.
    changed.pipe(takeUntilDestroyed(this.life)).subscribe((change) => {
      // A folder just made could be hidden by the search, so the search is dropped. Other changes,
      // such as "renamed", only refresh the list and leave the search as it is.
      if (change === 'made') this.showAll();
      else void this.folders().load();
    });
  }

  protected presentFilter(): void {
    void this.overlays.modal(this.config().form);
  }

  protected async remove(folder: Folder): Promise<void> {
    const config = this.config();
    // The config's pair is spread into heading and message; nothing is sent unless the user
    // agrees.
    if (!(await this.notices.confirm(...config.question(folder)))) return;
    const outcome = await this.server.delete(config.cabinet.folders, {
      success: 'SUCCESS',
      query: [['id', folder.id]],
      wait: true,
      notices: {},
    });
    if (!outcome.ok) {
      // The folder may be gone although the request failed, so the list is fetched again to show
      // which it is. The search stays, and there is no message of success.
      if (mayBeDone(outcome.failure)) void this.folders().load();
      return;
    }
    this.notices.presentToast(config.deleted);
    // The reply at hand still contains the deleted folder, so it is dropped before the new one is
    // asked for.
    this.folders().clear();
    this.showAll();
  }

  /** Shows all folders as they are now; the reader may have gone on to another page meanwhile. */
  private showAll(): void {
    // Both signals are reset together: with only the box emptied, the list would stay narrowed
    // until the next `settled`.
    this.text.set('');
    this.searched.set('');
    void this.folders().load();
  }
}
