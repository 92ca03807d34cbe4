/*
 * Shows one block after another of reports for a place chosen beforehand, which arrives as seven
 * text inputs. On start the list asks for its first block if a journal is given; `ask` then turns
 * the inputs and the search scope into a query for the offset that the list hands it. The title
 * follows the list's total and loaded rows. From a row the user goes on to the judgement, or to a
 * popover with its equal citations or its judicial history.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { chevronForward } from 'ionicons/icons';
import { MainServer, type Outcome, type Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Overlays } from '../../../providers/overlays';
import { blockOf, PagedList, type Block } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { isSaid, SearchScope } from '../../../providers/search-scope';
import { HideFabDirective } from '../../../ui/hide-fab';
import { ListEnd } from '../../../ui/list-end';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { NoSearch } from '../no-search';

/**
 * The two flags are kept as text because the template compares them with the word 'false'; a
 * button is disabled by that exact text and by nothing else.
 */
const citationIndexRow = recordOf({
  id: asText,
  citation_orig: asText,
  /** "false" where the case has none; else it may have some. */
  eqcit: asText,
  judhistory: asText,
});
type CitationIndexRow = Reading<typeof citationIndexRow>;

/**
 * Both the block size of the list and the `limit` sent to the server, so the two cannot drift
 * apart.
 */
const SIZE = 20;

/** The reports that stand where the citation index was asked to look. */
@Component({
  selector: 'page-citationindexdetail',
  imports: [HideFabDirective, IonButton, IonContent, IonIcon, ListEnd, NoSearch, PageHeader],
  template: `
    <page-header home [title]="title()" />
    <ion-content hide-fab>
      @if (list.total(); as total) {
        <h2 class="found">Found total {{ total }}</h2>
      }
      @for (row of list.rows(); track row.id) {
        <div class="list-row">
          <button type="button" (click)="detailcitation(row, $index)">
            {{ row.citation_orig }}<ion-icon [icon]="icons.chevronForward" aria-hidden="true" />
          </button>
          <ion-button
            fill="clear"
            [disabled]="row.eqcit === 'false'"
            (click)="openPopover('popoverequal', row, $event)"
          >
            Equal Citation
          </ion-button>
          <ion-button
            fill="clear"
            [disabled]="row.judhistory === 'false'"
            (click)="openPopover('popoverjudicial', row, $event)"
          >
            Judicial History
          </ion-button>
        </div>
      }
      @if (!param4()) {
        <no-search form="CitationIndex" />
      }
      <list-end animation="assets/citation.json" [list]="list" />
    </ion-content>
  `,
  styleUrl: '../citation-row.css',
  styles: `
    ion-button {
      --padding-start: 0;
      margin: 0 var(--gap) 0 0;
      font-size: 0.875rem;
    }
  `,
})
export class Citationindexdetail implements OnInit {
  protected readonly icons = { chevronForward };
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input('');
  readonly param4 = input('');
  readonly param5 = input('');
  readonly param6 = input('');
  readonly param7 = input('');

  private readonly server = inject(MainServer);
  private readonly scope = inject(SearchScope);
  private readonly overlays = inject(Overlays);
  private readonly stack = ownStack();

  /**
   * The arrow function puts off reading the inputs until a block is asked for; they are not bound
   * yet while the fields are being set up.
   */
  protected readonly list = new PagedList<CitationIndexRow>((offset) => this.ask(offset), {
    size: SIZE,
  });
  /**
   * With 20 rows loaded of 57 this reads "Displaying 20 of 57"; a total of zero, or none yet,
   * falls back to the plain title.
   */
  protected readonly title = computed(() => {
    const total = this.list.total();
    return total ? `Displaying ${this.list.rows().length} of ${total}` : 'Citation Index Search';
  });

  ngOnInit(): void {
    // Inputs can be read from here on, but not in the constructor. Without a journal no request is
    // made, and the template offers `no-search` instead.
    if (this.param4()) this.list.restart();
  }

  /**
   * `index` is the row's place among the loaded rows, counted from 0.
   */
  protected detailcitation({ id, citation_orig }: CitationIndexRow, index: number): void {
    void this.stack.push('ExploreDetails', {
      param1: id,
      param2: citation_orig,
      param3: '',
      param4: index,
    });
  }

  protected openPopover(
    page: 'popoverequal' | 'popoverjudicial',
    { id }: CitationIndexRow,
    event: Event,
  ): void {
    void this.overlays.popover(page, { param1: id }, event);
  }

  /**
   * The inputs do not go out in the order of their numbers: `param4` is the journal, `param2` the
   * court, `param3` the year, `param5` the volume and `param1` the page.
   */
  private ask(offset: number): Promise<Outcome<Block<CitationIndexRow>>> {
    const query: readonly Pair[] = [
      ['searchIn', 'both'],
      ['court', this.param2()],
      ['journal', this.param4()],
      ['limit', SIZE],
      ['offset', offset],
      ['searchIn', 'both'],
      ['volume', this.param5()],
      ['year', this.param3()],
      ['packageName', this.param6()],
      ['actName', this.param7()],
      ...this.scope.packages,
      ['page', this.param1()],
      ...this.scope.courtIds,
      ...this.scope.token,
    ];
    // The filter runs over the finished list, so the pairs from the scope pass through `isSaid`
    // just like those from the inputs.
    return this.server.get('api/citation', {
      query: query.filter(isSaid),
      read: blockOf('citation', citationIndexRow),
    });
  }
}
