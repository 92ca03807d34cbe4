import { computed, DestroyRef, inject, signal } from '@angular/core';
import type { Failure, Outcome } from './main-server';
import { asNumber, fieldOf, listOf, type Read } from './reading';

export interface Block<Row> {
  readonly rows: readonly Row[];
  readonly total: number;
}

/** Reads a reply whose rows stand under that name, and under another the number of all that there are. */
export function blockOf<Row>(name: string, row: Read<Row>, count = 'count'): Read<Block<Row>> {
  return blockFrom(fieldOf(name, listOf(row)), count);
}

/** The same for rows that are no records, or do not stand right in the reply. */
export function blockFrom<Row>(rowsOf: Read<readonly Row[]>, count = 'count'): Read<Block<Row>> {
  return (sent) => {
    const rows = rowsOf(sent);
    return { rows, total: Math.max(rows.length, fieldOf(count, asNumber)(sent)) };
  };
}

interface PagedListOptions<Reply> {
  /** Rows of a block; left out where the server sends all rows at once. */
  readonly size?: number;
  /** Whether a restart leaves the rows in place until it is answered; else it empties the list. */
  readonly keepsRows?: boolean;
  /** Told of every outcome that counts, before the rows change; never of an overtaken one. */
  settled?(outcome: Outcome<Reply>): void;
}

/**
 * A list that is asked for block by block. A restart overtakes whatever is under way: a late
 * answer changes nothing. The next block moves on only with success, so a failed one can be
 * asked for again and none is added twice.
 */
export class PagedList<Row, Reply extends Block<Row> = Block<Row>> {
  readonly rows = signal<readonly Row[]>([]);
  /** All rows that the server has; undefined until it has answered. */
  readonly total = signal<number | undefined>(undefined);
  /** Why the block asked for last did not come. */
  readonly failure = signal<Failure | undefined>(undefined);
  /** Whether the first block is on its way. */
  readonly loading = signal(false);
  /** Whether there is a further block; past the last, a server may call a request a failure. */
  readonly canScroll = computed(() => {
    const { size = Infinity } = this.options;
    return this.next() > 0 && this.next() * size < (this.total() ?? 0);
  });

  private readonly next = signal(0);
  private run = 0;
  /** Told when the request under way has ended; without one it is empty. */
  private readonly waiting: (() => void)[] = [];

  constructor(
    private readonly source: (offset: number) => Promise<Outcome<Reply>>,
    private readonly options: PagedListOptions<Reply> = {},
  ) {
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  get isWhole(): boolean {
    return !this.options.size;
  }

  /** Asks for the first block anew. */
  restart(): void {
    this.stop();
    this.next.set(0);
    if (!this.options.keepsRows) this.empty();
    this.failure.set(undefined);
    void this.load();
  }

  private stop(): void {
    this.run++;
    this.end();
  }

  private end(): void {
    this.loading.set(false);
    for (const done of this.waiting.splice(0)) done();
  }

  private empty(): void {
    this.rows.set([]);
    this.total.set(undefined);
  }

  /** Asks for the next block; `done` runs when that has ended or was overtaken. */
  async load(done: () => void = () => {}): Promise<void> {
    this.waiting.push(done);
    if (this.waiting.length > 1) return;
    const run = this.run;
    const block = this.next();
    this.loading.set(block === 0);
    const outcome = await this.source(block * (this.options.size ?? 0));
    if (run !== this.run) return;
    this.options.settled?.(outcome);
    if (block === 0) this.empty();
    if (outcome.ok) {
      this.next.set(block + 1);
      this.total.set(outcome.reply.total);
      this.rows.update((rows) => [...rows, ...outcome.reply.rows]);
    } else if (outcome.reply?.total) {
      // Also a server that refuses the rows may say how many there are.
      this.total.set(outcome.reply.total);
    }
    this.failure.set(outcome.ok ? undefined : outcome.failure);
    this.end();
  }
}
