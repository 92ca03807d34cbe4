import { Component, computed, inject, input, output, signal } from '@angular/core';
import { MainServer, type Call, type Outcome, type Pair } from '../../providers/main-server';
import { blockFrom, PagedList, type Block } from '../../providers/paged-list';
import { asTexts, fieldOf } from '../../providers/reading';
import { holding } from '../../providers/text';
import { ListPage } from './list-page';

/** The lists of choices, and where each reply holds its own. */
const LISTS = {
  years: 'years',
  yearJournals: 'journal',
  yearCourts: 'courts',
  yearCitations: 'citation_orig',
} as const;

type ListName = keyof typeof LISTS;

/** Asks for a list of choices; it comes whole, and without a result code. */
export function choicesOf(
  server: MainServer,
  name: ListName,
  call: Call,
): Promise<Outcome<Block<string>>> {
  const read = blockFrom(fieldOf(LISTS[name], asTexts));
  return server.get(`api/casesBrowse/${name}`, { ...call, success: null, read });
}

/** One choice on the way from a year to a judgement. */
@Component({
  selector: 'browse-step',
  imports: [ListPage],
  template: `
    <list-page [title]="title()" [list]="list" [(narrow)]="searchTerm">
      @for (choice of choices(); track $index) {
        <button class="list-row" type="button" (click)="chosen.emit(choice)">{{ choice }}</button>
      }
    </list-page>
  `,
  host: { style: 'display: contents' },
})
export class BrowseStep {
  readonly title = input.required<string>();
  readonly from = input.required<ListName>();
  readonly query = input<readonly Pair[]>([]);
  readonly chosen = output<string>();

  private readonly server = inject(MainServer);

  protected readonly searchTerm = signal('');
  protected readonly list = new PagedList<string>(() =>
    choicesOf(this.server, this.from(), { query: this.query() }),
  );
  protected readonly choices = computed(() =>
    holding(this.list.rows(), this.searchTerm(), (choice) => choice),
  );
}
