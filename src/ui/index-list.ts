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
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { madeFrom } from '../providers/made-from';
import { MainServer, mapped, type Outcome, type Pair } from '../providers/main-server';
import { PagedList, type Block } from '../providers/paged-list';
import { Recall } from '../providers/recall';
import { HideFabDirective } from './hide-fab';
import { ListEnd } from './list-end';
import { PageHeader } from './page-header';
import { SearchBox } from './search-box';
import { IonButton, IonContent, IonIcon, IonToolbar } from './toolkit';
import { VoiceButton } from './voice-button';

const SIZE = 20;

/** What a searchable index supplies; a change of it starts the list anew. */
export interface IndexConfig<Row, Reply = never> {
  /** The title while nothing is found, and for good when the list is not `counted`. */
  readonly title: string;
  /** The title before the numbers; false when they are not shown. */
  readonly found?: string | false;
  readonly path: string;
  /** The request for the rows from `offset` on that match the text, where it differs from the common one. */
  pairs?(text: string, offset: number): readonly Pair[];
  /** The reply's success code, "success" unless told otherwise. */
  readonly success?: string;
  read(reply: Reply): Block<Row>;
  /** What a tap on a row opens; rows without it are no buttons. */
  open?(row: Row): void;
  /** The stored list of earlier searches, and whether a button walks through it. */
  readonly recall?: string;
  readonly hasPrevious?: boolean;
  readonly placeholder?: string;
  /** How long typing pauses before it is searched for, in milliseconds. */
  readonly pause?: number;
  /** Searches only at the tap of a button, which the page answers, mostly by `search`. */
  submit?(text: string, search: () => void): void;
  readonly nothing?: string;
  readonly more?: string;
}

const commonPairs = (text: string, offset: number): readonly Pair[] => [
  ['court', ''],
  ['journal', ''],
  ['limit', SIZE],
  ['offset', offset],
  ['q', text],
  ['searchIn', 'both'],
];

interface RowContext<Row> {
  readonly $implicit: Row;
  /** The text that was searched for, to be marked. */
  readonly text: string;
}

/** How a page shows a row of its index; naming the index lets the compiler check the row's fields. */
@Directive({ selector: 'ng-template[rowOf]' })
export class RowOf<Row, Reply> {
  readonly rowOf = input.required<IndexConfig<Row, Reply>>();
  readonly template = inject<TemplateRef<RowContext<Row>>>(TemplateRef);

  static ngTemplateContextGuard<Row, Reply>(
    _: RowOf<Row, Reply>,
    context: unknown,
  ): context is RowContext<Row> {
    return !!context;
  }
}

/**
 * The whole screen of an index: a box to search it, its rows block by block, and what a page puts
 * above the rows. The page says in a template how a row looks.
 */
@Component({
  selector: 'index-list',
  imports: [
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonSpinner,
    IonToolbar,
    ListEnd,
    NgTemplateOutlet,
    PageHeader,
    SearchBox,
    VoiceButton,
  ],
  template: `
    @let index = config();
    @let all = list();
    <page-header home [title]="title()">
      @if (index.hasPrevious) {
        <ion-button aria-label="Previous search" (click)="prev()">
          <ion-icon slot="icon-only" name="arrow-undo" aria-hidden="true" />
        </ion-button>
      }
      <ion-toolbar>
        <search-box
          #box
          [(text)]="text"
          [placeholder]="index.placeholder ?? 'Search'"
          [pause]="index.pause ?? 700"
          (settled)="settled()"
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
              <ion-icon slot="icon-only" name="search" aria-hidden="true" />
            </ion-button>
          }
        </search-box>
      </ion-toolbar>
    </page-header>
    <ion-content hide-fab>
      <ng-content />
      <div class="rows" [class.passing]="all.loading()">
        @for (row of all.rows(); track $index) {
          @if (index.open) {
            <button type="button" class="list-row" (click)="index.open(row)">
              <ng-container *ngTemplateOutlet="rowTemplate().template; context: contextOf(row)" />
            </button>
          } @else {
            <div class="list-row">
              <ng-container *ngTemplateOutlet="rowTemplate().template; context: contextOf(row)" />
            </div>
          }
        }
      </div>
      @if (all.loading() && !all.rows().length) {
        <ion-spinner name="bubbles" aria-label="Loading" />
      }
      <list-end [list]="all" [nothing]="index.nothing ?? 'Nothing found.'" [more]="index.more" />
    </ion-content>
    <ng-content select="ion-footer" />
  `,
  styles: `
    .passing {
      opacity: 0.5;
      transition: opacity 200ms 200ms;
    }
    ion-spinner {
      display: block;
      margin: 48px auto;
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class IndexList<Row, Reply> {
  readonly config = input.required<IndexConfig<Row, Reply>>();

  protected readonly text = signal('');
  /** What the rows were asked for; further blocks and Retry ask for it too. */
  private readonly searched = signal('');
  protected readonly list = madeFrom(
    this.config,
    (config) =>
      new PagedList<Row>((offset) => this.ask(config, offset), { size: SIZE, keepsRows: true }),
  );
  protected readonly title = computed(() => {
    const { title, found = 'Displaying ' } = this.config();
    const total = this.list().total();
    return total && found !== false ? `${found}${this.list().rows().length} of ${total}` : title;
  });
  protected readonly rowTemplate = contentChild.required<RowOf<Row, Reply>>(RowOf);
  private readonly content = viewChild.required<IonContent, ElementRef<HTMLIonContentElement>>(
    IonContent,
    { read: ElementRef },
  );

  private readonly recall = madeFrom(
    computed(() => this.config().recall),
    (key) => (key ? new Recall([key]) : undefined),
  );
  private readonly server = inject(MainServer);

  constructor() {
    effect(() => {
      const list = this.list();
      untracked(() => list.restart());
    });
  }

  /** Searches for what the box shows. */
  protected readonly search = (): void => {
    const { recall } = this.config();
    this.searched.set(this.text());
    if (recall) this.recall()?.remember({ [recall]: this.text() });
    void this.content().nativeElement.scrollToTop(0);
    this.list().restart();
  };

  /** Enter does not wait for typing to pause, and what it has searched for is not asked for again. */
  protected settled(): void {
    if (!this.config().submit && this.text() !== this.searched()) this.search();
  }

  protected submit(): void {
    const config = this.config();
    if (config.submit) config.submit(this.text(), this.search);
    else this.search();
  }

  protected prev(): void {
    const [text] = Object.values(this.recall()?.previous() ?? {});
    if (typeof text === 'string') this.text.set(text);
  }

  protected contextOf(row: Row): RowContext<Row> {
    return { $implicit: row, text: this.searched() };
  }

  private async ask(config: IndexConfig<Row, Reply>, offset: number): Promise<Outcome<Block<Row>>> {
    const outcome = await this.server.get<Reply>(config.path, {
      query: (config.pairs ?? commonPairs)(this.searched(), offset),
      success: config.success,
    });
    return mapped(outcome, (reply) => config.read(reply));
  }
}
