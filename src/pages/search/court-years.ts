import { computed, inject, signal } from '@angular/core';
import { mapped, type Pair } from '../../providers/main-server';
import { toTitleCase } from '../../providers/text';
import { recalledItems, type RecalledSearch } from './free-text-recall';
import type { JournalChoice } from './journal-choice';
import type { Option, Pick, PickForm } from './pick-form';
import { Suggest } from './suggest';

type CourtYearName = 'courts' | 'from' | 'to' | 'several';

/** A search takes a range of years or several single ones; the first use of one way withdraws the other. */
type YearWay = 'either' | 'range' | 'several';

const YEAR_KEYS: readonly string[] = ['startyear', 'endyear', 'multiyear'];

/** The lists of courts and years of a search form; `type` is the search type of their look-ups. */
export function courtYearPicks(
  journals: JournalChoice,
  type: 'all' | 'phrase',
  /** What narrows the lists beside the other lists. */
  further: () => readonly Pair[] = () => [],
): Readonly<Record<CourtYearName, Pick>> {
  const suggest = inject(Suggest);
  const years = {
    placeholder: 'Select Year',
    /** Years do not narrow each other, so that each can be changed without the others. */
    ask: ({ narrowing }) => {
      const others = narrowing.filter(([key]) => !YEAR_KEYS.includes(key));
      return suggest.years(journals.lookUpCodes(), [...others, ...further()], type);
    },
  } satisfies Partial<Pick>;
  return {
    courts: {
      label: 'Court:',
      placeholder: 'Select Court',
      multiple: true,
      key: 'courts',
      handedOn: 'ac',
      shows: 'itemName',
      sends: 'getcourname',
      nothing: 'No courts to choose under the other choices.',
      ask: async ({ narrowing }) => {
        if (!journals.hasCourts()) return { ok: true, reply: [] };
        const found = await suggest.courts(
          journals.lookUpCodes(),
          [...narrowing, ...further()],
          type,
        );
        return mapped(found, (courts) =>
          courts.map(({ id, name }) => ({ id, getcourname: name, itemName: toTitleCase(name) })),
        );
      },
    },
    from: { ...years, label: 'From Year:', key: 'startyear', handedOn: 'fy' },
    to: { ...years, label: 'To Year:', key: 'endyear', handedOn: 'ty' },
    several: {
      ...years,
      label: 'Multi Year',
      multiple: true,
      key: 'multiyear',
      handedOn: 'my',
    },
  };
}

/** How a search form takes its years, and what an earlier search brings back of courts and years. */
export class CourtYears {
  private readonly way = signal<YearWay>('either');
  /** A way that came with an earlier search goes with it. */
  private isWayRecalled = false;
  readonly offersRange = computed(() => this.way() !== 'several');
  readonly offersSeveral = computed(() => this.way() !== 'range');
  /** Whether the from-year was taken away since it came after the to-year; it is then asked for again. */
  private lacksFrom = false;

  constructor(
    private readonly journals: JournalChoice,
    readonly form: PickForm<CourtYearName>,
  ) {}

  changeJournals(): void {
    this.form.forget();
    if (!this.journals.hasCourts()) this.form.choose('courts', []);
  }

  changeFrom(): void {
    this.take('range');
  }

  changeTo(): void {
    this.take('range');
    if (!this.isReversed()) return;
    window.alert(
      `ToYear:${this.form.value('to')} should be greater than FromYear:${this.form.value('from')}`,
    );
    this.form.choose('to', []);
  }

  useSeveral(): void {
    this.take('several');
  }

  /** Answers whether the years can be searched for; tells the user when not. */
  check(): boolean {
    if (this.way() === 'range' && this.isReversed()) {
      window.alert(
        `FromYear:${this.form.value('from')} should be less than ToYear:${this.form.value('to')}`,
      );
      this.form.choose('from', []);
      this.lacksFrom = true;
      return false;
    }
    if (this.lacksFrom) window.alert('please provide proper FromYear');
    return !this.lacksFrom;
  }

  /** Empties the form after a search; the way that the user took stays. */
  clear(): void {
    if (this.isWayRecalled) this.reset();
    else this.form.clear();
  }

  reset(): void {
    this.form.clear();
    this.take('either');
  }

  /** What the recall keeps of courts and years. */
  recorded(): RecalledSearch {
    const { form } = this;
    const listed = (options: readonly Option[]) => (options.length ? options : '');
    return {
      ftscourts: listed(form.chosen('courts')),
      ftsmy: listed(form.chosen('several')),
      ftsFromYr: form.chosen('from')[0] ?? '',
      ftsToYr: form.chosen('to')[0] ?? '',
    };
  }

  /** Shows the years in the way in which that search took them. */
  restore(search: RecalledSearch): void {
    const { form } = this;
    if ('ftscourts' in search) {
      form.choose('courts', recalledItems(search.ftscourts, 'getcourname'));
    }
    if ('ftsFromYr' in search) form.choose('from', recalledItems(search.ftsFromYr));
    if ('ftsToYr' in search) form.choose('to', recalledItems(search.ftsToYr));
    if ('ftsmy' in search) form.choose('several', recalledItems(search.ftsmy));
    this.lacksFrom = false;
    this.isWayRecalled = true;
    if (form.value('several')) this.way.set('several');
    else if (form.value('from') || form.value('to')) this.way.set('range');
    else if (this.way() === 'either') this.way.set('several');
  }

  private take(way: YearWay): void {
    this.way.set(way);
    this.isWayRecalled = false;
    this.lacksFrom = false;
  }

  private isReversed(): boolean {
    const [from, to] = [this.form.value('from'), this.form.value('to')];
    return !!from && !!to && Number(from) > Number(to);
  }
}
