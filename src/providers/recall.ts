import { inject } from '@angular/core';
import { LocalStore } from './local-store';

const NO_MORE = 'No more previous history';

interface RecallOptions<Key extends string> {
  readonly nothing?: string;
  readonly exhausted?: string;
  /** The arrays whose end counts as the end of the history; all of them unless told otherwise. */
  readonly tested?: readonly Key[];
  readonly oldestFirst?: boolean;
}

/** The earlier inputs of a screen: one stored list per field, newest last, kept in step. */
export class Recall<Key extends string> {
  private readonly store = inject(LocalStore);
  private taps = 0;
  /** How many searches there were at the last tap; after a further one the way back begins anew. */
  private known = 0;

  constructor(
    private readonly keys: readonly Key[],
    private readonly options: RecallOptions<Key> = {},
  ) {}

  /** Keeps a search; a screen that lacks some of the fields leaves their lists alone. */
  remember(values: Readonly<Partial<Record<Key, unknown>>>): void {
    for (const key of this.keys) {
      if (!(key in values)) continue;
      this.store.set(key, JSON.stringify([...this.store.list(key), values[key]]));
    }
  }

  /** Goes one search back and answers the fields that it has; tells the user when there is none. */
  previous(): Partial<Record<Key, unknown>> {
    const {
      nothing = NO_MORE,
      exhausted = NO_MORE,
      tested = this.keys,
      oldestFirst,
    } = this.options;
    const lists = this.keys.map((key) => [key, this.store.list(key)] as const);
    const known = Math.max(...lists.map(([, entries]) => entries.length));
    if (known !== this.known) this.taps = 0;
    this.known = known;
    const tap = this.taps++;
    const stored = lists.filter(([, entries]) => entries.length);
    if (!stored.length) {
      window.alert(nothing);
      return {};
    }
    if (stored.some(([key, entries]) => tested.includes(key) && entries.length <= tap)) {
      window.alert(exhausted);
    }
    const found = stored.filter(([, entries]) => entries.length > tap);
    return Object.fromEntries(
      found.map(([key, entries]) => [key, entries.at(oldestFirst ? tap : -1 - tap)]),
    ) as Partial<Record<Key, unknown>>;
  }
}
