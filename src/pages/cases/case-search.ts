import { computed, inject, signal } from '@angular/core';
import { environment } from '../../environments/environment';
import { searchPattern } from '../../providers/highlight';
import { MainServer, queryText, type Outcome } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { PagedList } from '../../providers/paged-list';
import { tickedFacets, withAnswer, type Conditions } from './conditions';
import { BY_RELEVANCE, type CaseListConfig } from './list-config';
import { ONE_PER_CASE, searchQuery, type Sort } from './search-query';
import { searchReply, type CaseRow, type SearchFacets, type SearchReply } from './search-reply';
import type { FilterSheetAnswer, SearchQuery, WiderSearches } from './search-types';

const PATH = 'api/search';
const SIZE = 10;
const LAPSED = 'err_sub_100';
const LAPSED_NOTICE = 'Your Subscriptions is expired subscribe now';

const addressOf = (query: SearchQuery): string => environment.origin + PATH + queryText(query);

/** One search for cases: its rows, and how the user narrows and sorts them. */
export class CaseSearch {
  readonly list = new PagedList<CaseRow, SearchReply>((offset) => this.ask(offset), {
    size: SIZE,
    settled: (outcome) => this.settle(outcome),
  });
  /** The order asked for; none is that of relevance, which a filter brings back. */
  readonly sort = signal<Sort | undefined>(undefined);

  private readonly opening: Conditions;
  private readonly conditions;
  private readonly filters = signal<SearchFacets | undefined>(undefined);
  /** The server's reading of a search, where that is what is marked. */
  private readonly reading = signal<string | undefined>(undefined);
  /** Whether the request in force is the first one, unsorted and unfiltered. */
  private isPlain = true;

  readonly title = computed(() => {
    const total = this.list.total();
    if (!total) return this.config.empty;
    return `${this.config.found ?? 'Displaying '}${this.list.rows().length} of ${total}`;
  });

  /** The words to mark; in phrase mode a "|" stands between alternatives. */
  readonly words = computed(() => this.reading() ?? this.ownWords());
  readonly isPhrase = computed(() => this.conditions().type === 'phrase');
  readonly pattern = computed(() => searchPattern(this.words(), this.isPhrase()));

  /** Without an answer or hits there is nothing to filter, unless a filter is to be undone. */
  readonly canFilter = computed(() => {
    const { choices, years, type, proximity } = this.conditions();
    const isNarrowed =
      choices.length > 0 ||
      !!years ||
      type !== this.opening.type ||
      proximity !== this.opening.proximity;
    return !!this.filters() && (this.list.total() !== 0 || isNarrowed);
  });

  /** What the filter sheet shows; nothing before the first answer. */
  readonly facets = computed(() => {
    const filters = this.filters();
    return filters && tickedFacets(filters, this.conditions().choices);
  });

  /** The texts searched for within the results. */
  readonly within = computed(
    () => this.conditions().choices.find(({ kind }) => kind === 'filterstring')?.values ?? [],
  );

  private readonly ownWords = computed(() =>
    this.joined([this.config.text ?? '', ...this.within()].filter(Boolean)),
  );

  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  constructor(private readonly config: CaseListConfig) {
    const { type = 'all', proximity = '5' } = config;
    this.opening = { type, proximity, choices: [] };
    this.conditions = signal(this.opening);
  }

  get type(): string {
    return this.conditions().type;
  }

  get distance(): string {
    return this.conditions().proximity;
  }

  open(): void {
    this.restart(true);
  }

  /** Takes the filter sheet's answer; none changes nothing. */
  filter(answer: FilterSheetAnswer | undefined): void {
    if (!answer) return;
    const { excludedTrackNames: tracks } = answer;
    this.conditions.update((now) => withAnswer(now, answer));
    this.sort.set(undefined);
    this.restart(!tracks.length);
  }

  sortBy(field: string): void {
    this.sort.set({ field, order: (this.config.sort ?? BY_RELEVANCE).order });
    this.restart(false);
  }

  sortIn(order: string): void {
    this.sort.update((sort) => sort && { ...sort, order });
    this.restart(false);
  }

  /** The address of the search in force, unsorted and from its start. It may hold the token. */
  address(): string {
    const query = this.query(0, this.conditions(), this.sort());
    return addressOf(this.sort() ? query.slice(0, -2) : query);
  }

  /** By what the sheet learns the other courts, say, beside the one in force. */
  wider(): WiderSearches {
    const now = this.conditions();
    const { choices, years } = now;
    const addressWith = (conditions: Conditions) => addressOf(this.query(0, conditions));
    const hiding = choices.filter(({ kind }) => ONE_PER_CASE.has(kind));
    return {
      ...Object.fromEntries(
        hiding.map((choice) => [
          choice.kind,
          addressWith({ ...now, choices: choices.filter((other) => other !== choice) }),
        ]),
      ),
      ...(years && { years: addressWith({ ...now, years: undefined }) }),
    };
  }

  private restart(isPlain: boolean): void {
    this.isPlain = isPlain;
    this.list.restart();
  }

  private query(
    offset: number,
    { type, proximity, choices, years }: Conditions,
    sort?: Sort,
  ): SearchQuery {
    return searchQuery(this.config.pairs({ offset, type, proximity }), choices, years, sort);
  }

  private async ask(offset: number): Promise<Outcome<SearchReply>> {
    const outcome = await this.server.get(PATH, {
      query: this.query(offset, this.conditions(), this.sort()),
      success: this.config.success,
      read: searchReply,
    });
    const { reply } = outcome;
    if (!reply) return outcome;
    const code = reply.err_code;
    // A list that takes any code must not show a refusal as nothing found.
    if (outcome.ok && !reply.rows.length && code && code !== 'success') {
      return { ok: false, failure: { kind: 'code', code } };
    }
    // Rows that come with a lapsed subscription are shown all the same.
    return code === LAPSED && reply.rows.length ? { ok: true, reply } : outcome;
  }

  private settle(outcome: Outcome<SearchReply>): void {
    const code = outcome.ok ? outcome.reply.err_code : outcome.failure.code;
    if (code === LAPSED) this.notices.presentToast(LAPSED_NOTICE, 5000, 'bottom');
    if (outcome.ok) return this.take(outcome.reply);
    const { kind, text } = outcome.failure;
    if (this.isPlain && kind !== 'expired' && this.config.show?.includes('notice')) {
      this.notices.presentError(text, 6000, 'bottom');
    }
  }

  private take({ filters, searchValue }: SearchReply): void {
    this.filters.set(filters);
    const isNarrowed = this.conditions().choices.length > 0;
    const isRead = this.config.isRead || isNarrowed;
    this.reading.set(
      isRead && searchValue && this.ownWords()
        ? this.joined(searchValue.split(' AND '))
        : undefined,
    );
  }

  private joined(words: readonly string[]): string {
    return words.join(this.isPhrase() ? '|' : ' ');
  }
}
