import { Component, computed, inject, input, output, signal } from '@angular/core';
import {
  MainServer,
  mapped,
  type Call,
  type Outcome,
  type Pair,
} from '../../providers/main-server';
import { PagedList } from '../../providers/paged-list';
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
export async function choicesOf(
  server: MainServer,
  name: ListName,
  call: Call,
): Promise<Outcome<readonly string[]>> {
  const outcome = await server.get<Readonly<Record<string, readonly (string | number)[]>>>(
    `api/casesBrowse/${name}`,
    { ...call, success: null },
  );
  return mapped(outcome, (reply) => reply[LISTS[name]]?.map(String));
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
  protected readonly list = new PagedList<string>(async () =>
    mapped(await choicesOf(this.server, this.from(), { query: this.query() }), (rows) => ({
      rows,
      total: rows.length,
    })),
  );
  protected readonly choices = computed(() =>
    holding(this.list.rows(), this.searchTerm(), (choice) => choice),
  );
}
