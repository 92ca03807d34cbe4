import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  Directive,
  effect,
  ElementRef,
  inject,
  input,
  signal,
  TemplateRef,
  untracked,
  viewChild,
} from '@angular/core';
import { arrowUndo, search } from 'ionicons/icons';
import { searchPattern } from '../providers/highlight';
import { madeFrom } from '../providers/made-from';
import { MainServer, type Outcome, type Pair } from '../providers/main-server';
import { PagedList, type Block } from '../providers/paged-list';
import type { Read } from '../providers/reading';
import { Recall } from '../providers/recall';
import { HideFabDirective } from './hide-fab';
import { ListEnd } from './list-end';
import { PageHeader } from './page-header';
import { SearchBox } from './search-box';
import { ShortText } from './server-text/short-text';
import { IonButton, IonContent, IonIcon, IonToolbar } from './toolkit';
import { VoiceButton } from './voice-button';

const SIZE = 20;

/** What a searchable index supplies; a change of it asks for the rows anew. */
export interface IndexConfig<Row> {
  /** The title while nothing is found, and for good when no numbers are shown. */
  readonly title: string;
  /** The title before the numbers; false when they are not shown. */
  readonly found?: string | false;
  readonly path: string;
  /**
   * The request for the rows from `offset` on that match the text, where it differs from the common
   * one. It is no search until the user has typed; an emptied box is one for an empty text.
   */
  readonly pairs?: (text: string, offset: number, isSearch: boolean) => readonly Pair[];
  /** The reply's success code, "success" unless told otherwise. */
  readonly success?: string;
  readonly read: Read<Block<Row>>;
  /**
   * What a row shows: first its name, which may be HTML and in which the words searched for are
   * marked, then lines of plain text. A template of the page can add to it or take its place.
   */
  lines?(row: Row): readonly string[];
  /** What a tap on a row opens; rows without it are no buttons. */
  open?(row: Row): void;
  /** The stored list of earlier searches, through which a button walks. */
  readonly recall?: string;
  readonly placeholder?: string;
  /** How long typing pauses before it is searched for, in milliseconds. */
  readonly pause?: number;
  /** Searches only at the tap of a button, which the page answers, mostly by `search`. */
  submit?(text: string, search: () => void): void;
  /** Shown while further rows load. */
  readonly more?: string;
  /** Whether the way back to the top is felt. */
  readonly vibrates?: boolean;
}

export const commonPairs = (text: string, offset: number): readonly Pair[] => [
  ['court', ''],
  ['journal', ''],
  ['limit', SIZE],
  ['offset', offset],
  ['q', text],
  ['searchIn', 'both'],
];

export const textPairs = (text: string, offset: number): readonly Pair[] => [
  ['q', text],
  ['limit', SIZE],
  ['offset', offset],
];

interface RowContext<Row> {
  readonly $implicit: Row;
  /** Finds the words searched for, for a `short-text` to mark. */
  readonly marks: RegExp | undefined;
}

/** What a page puts into each row of its index; naming the index lets the compiler check the row's fields. */
@Directive({ selector: 'ng-template[rowOf]' })
export class RowOf<Row> {
  readonly rowOf = input.required<IndexConfig<Row>>();
  readonly template = inject<TemplateRef<RowContext<Row>>>(TemplateRef);

  static ngTemplateContextGuard<Row>(_: RowOf<Row>, context: unknown): context is RowContext<Row> {
    return !!context;
  }
}

/**
 * The whole screen of an index: a box to search it, its rows block by block, and what a page puts
 * above them or into a footer.
 */
@Component({
  selector: 'index-list',
  imports: [
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonToolbar,
    ListEnd,
    NgTemplateOutlet,
    PageHeader,
    SearchBox,
    ShortText,
    VoiceButton,
  ],
  template: `
    @let index = config();
    <page-header home [title]="title()">
      @if (index.recall) {
        <ion-button aria-label="Previous search" (click)="prev()">
          <ion-icon slot="icon-only" [icon]="icons.arrowUndo" aria-hidden="true" />
        </ion-button>
      }
      <ion-toolbar>
        <search-box
          #box
          [(text)]="text"
          [placeholder]="index.placeholder ?? 'Search'"
          [pause]="index.submit ? 0 : (index.pause ?? 700)"
          (settled)="settled()"
          (cleared)="settled()"
          (submitted)="submit()"
        >
          <voice-button (heard)="text.set($event)" />
          @if (index.submit) {
            <ion-button
              fill="clear"
              aria-label="Search"
              [disabled]="!box.canSubmit()"
              (click)="box.submit()"
            >
              <ion-icon slot="icon-only" [icon]="icons.search" aria-hidden="true" />
            </ion-button>
          }
        </search-box>
      </ion-toolbar>
    </page-header>
    <ion-content hide-fab>
      <ng-content />
      <div class="rows" [class.passing]="list.loading()">
        @for (row of list.rows(); track $index) {
          @if (index.open) {
            <button type="button" class="list-row" (click)="index.open(row)">
              <ng-container *ngTemplateOutlet="content; context: { $implicit: row }" />
            </button>
          } @else {
            <div class="list-row">
              <ng-container *ngTemplateOutlet="content; context: { $implicit: row }" />
            </div>
          }
        }
      </div>
      <list-end [list]="list" [more]="index.more" [vibrate]="!!index.vibrates" />
    </ion-content>
    <ng-content select="page-actions" />

    <ng-template #content let-row>
      @for (line of index.lines?.(row); track $index) {
        @if ($first) {
          <span [short-text]="line" [marks]="marks()"></span>
        } @else {
          <small>{{ line }}</small>
        }
      }
      <ng-container
        *ngTemplateOutlet="ownRow()?.template; context: { $implicit: row, marks: marks() }"
      />
    </ng-template>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class IndexList<Row> {
  protected readonly icons = { arrowUndo, search };
  readonly config = input.required<IndexConfig<Row>>();

  readonly list = new PagedList<Row>((offset) => this.ask(offset), { size: SIZE, keepsRows: true });
  protected readonly text = signal('');
  /** What the rows were asked for; further blocks and Retry ask for it too. */
  private readonly searched = signal('');
  /** Whether the user has searched, if only for an empty text. */
  private isSearch = false;
  protected readonly marks = computed(() => searchPattern(this.searched(), false));
  protected readonly title = computed(() => {
    const { title, found = 'Displaying ' } = this.config();
    const total = this.list.total();
    return total && found !== false ? `${found}${this.list.rows().length} of ${total}` : title;
  });
  protected readonly ownRow = contentChild<RowOf<Row>>(RowOf);
  private readonly content = viewChild<IonContent, ElementRef<HTMLIonContentElement>>(IonContent, {
    read: ElementRef,
  });

  private readonly recall = madeFrom(
    computed(() => this.config().recall),
    (key) => (key ? new Recall([key]) : undefined),
  );
  /** The text last kept or brought back: to search for it again is no further search. */
  private recalled = '';
  private readonly server = inject(MainServer);

  constructor() {
    effect(() => {
      this.config();
      untracked(() => this.restart());
    });
  }

  /** Searches for what the box shows. */
  protected readonly search = (): void => {
    this.searched.set(this.text());
    this.isSearch = true;
    this.remember(this.text());
    this.restart();
  };

  /** Enter does not wait for typing to pause, and what it has searched for is not asked for again. */
  protected settled(): void {
    if (this.text() !== this.searched()) this.search();
  }

  protected submit(): void {
    const config = this.config();
    if (config.submit) config.submit(this.text(), this.search);
    else this.search();
  }

  protected prev(): void {
    let text: unknown;
    // A tap that brings what the box shows already would seem to do nothing.
    do [text] = Object.values(this.recall()?.previous() ?? {});
    while (text === this.text());
    if (typeof text !== 'string') return;
    this.recalled = text;
    this.text.set(text);
  }

  private remember(text: string): void {
    const { recall } = this.config();
    // Whoever wants all rows again has not searched for anything to come back to.
    if (!recall || !text || text === this.recalled) return;
    this.recall()?.remember({ [recall]: text });
    this.recalled = text;
  }

  private restart(): void {
    void this.content()?.nativeElement.scrollToTop(0);
    this.list.restart();
  }

  private ask(offset: number): Promise<Outcome<Block<Row>>> {
    const { path, pairs = commonPairs, success, read } = this.config();
    const query = pairs(this.searched(), offset, this.isSearch);
    return this.server.get(path, { query, success, read });
  }
}
