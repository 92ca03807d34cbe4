import { computed, inject, signal } from '@angular/core';
import { Answer } from '../../providers/answer';
import { each, mapped, type Outcome, type Pair } from '../../providers/main-server';
import { toTitleCase } from '../../providers/text';
import { recalledItems, type RecalledSearch } from './free-text-recall';
import type { JournalChoice } from './journal-choice';
import { Suggest, type Suggestion } from './suggest';

/** A court as the lists show it, and as the server spells it. */
export interface CourtItem {
  readonly id: string;
  readonly itemName: string;
  readonly getcourname: string;
}

/** A search takes a range of years or several single ones; the first use of one way withdraws the other. */
type YearWay = 'either' | 'range' | 'several';

/** The courts and years of a search form, and the lists to choose them from. */
export class CourtYears {
  private readonly suggest = inject(Suggest);

  readonly courtList = new Answer(() => this.askForCourts());
  readonly yearList = new Answer(() => this.askForYears());

  readonly courts = signal<readonly CourtItem[]>([]);
  readonly from = signal<readonly Suggestion[]>([]);
  readonly to = signal<readonly Suggestion[]>([]);
  readonly several = signal<readonly Suggestion[]>([]);

  private readonly way = signal<YearWay>('either');
  /** A way that came with an earlier search goes with it. */
  private isWayRecalled = false;
  readonly offersRange = computed(() => this.way() !== 'several');
  readonly offersSeveral = computed(() => this.way() !== 'range');
  /** Fields emptied since they were last filled; the way in use asks for them again. */
  private readonly missing = { from: false, several: false };

  constructor(
    readonly journals: JournalChoice,
    /** What else narrows the lists. */
    private readonly narrowing: () => readonly Pair[] = () => [],
  ) {}

  loadCourts(): void {
    if (this.journals.hasCourts()) {
      void this.courtList.load();
    } else {
      this.courtList.clear();
      this.courts.set([]);
    }
  }

  loadYears(): void {
    void this.yearList.load();
  }

  searchCourts(): void {
    this.loadCourts();
    this.loadYears();
  }

  searchSeveral(): void {
    this.take('several');
    this.loadYears();
  }

  chooseCourts(courts: readonly CourtItem[]): void {
    this.courts.set(courts);
    this.loadYears();
  }

  chooseFrom(years: readonly Suggestion[]): void {
    this.take('range');
    this.from.set(years);
    this.missing.from = !years.length;
  }

  chooseTo(years: readonly Suggestion[]): void {
    this.take('range');
    this.to.set(years);
    if (!this.isReversed()) return;
    window.alert(
      `ToYear:${this.to()[0].name} should be greater than FromYear:${this.from()[0].name}`,
    );
    this.to.set([]);
  }

  chooseSeveral(years: readonly Suggestion[]): void {
    this.take('several');
    this.several.set(years);
    this.missing.several = false;
  }

  /** Whether one of the two ways is in use, so that the other is withdrawn. */
  get isWayChosen(): boolean {
    return this.way() !== 'either';
  }

  /** Answers whether the years can be searched for; tells the user when not. */
  check(): boolean {
    const way = this.way();
    if (way === 'range' && this.isReversed()) {
      window.alert(
        `FromYear:${this.from()[0].name} should be less than ToYear:${this.to()[0].name}`,
      );
      this.chooseFrom([]);
      return false;
    }
    const isMissing = way !== 'either' && this.missing[way === 'range' ? 'from' : 'several'];
    if (isMissing) {
      window.alert(`please provide proper ${way === 'range' ? 'FromYear' : 'multiyear'}`);
    }
    return !isMissing;
  }

  /** After a search the way that the user took stays and asks for its years again. */
  clear(): void {
    if (this.isWayRecalled) return this.reset();
    this.empty();
    this.missing.from = this.missing.several = true;
  }

  reset(): void {
    this.empty();
    this.missing.from = this.missing.several = false;
    this.take('either');
  }

  /** What the recall keeps of this block. */
  recorded(): RecalledSearch {
    const [from = '', to = ''] = [this.from()[0], this.to()[0]];
    const listed = <T>(items: readonly T[]) => (items.length ? items : '');
    return {
      ftscourts: listed(this.courts()),
      ftsmy: listed(this.several()),
      ftsFromYr: from,
      ftsToYr: to,
    };
  }

  /** Shows the years in the way in which that search took them. */
  restore(search: RecalledSearch): void {
    if ('ftscourts' in search) this.courts.set(recalledItems(search.ftscourts, 'getcourname'));
    if ('ftsFromYr' in search) this.from.set(recalledItems(search.ftsFromYr, 'name'));
    if ('ftsToYr' in search) this.to.set(recalledItems(search.ftsToYr, 'name'));
    if ('ftsmy' in search) this.several.set(recalledItems(search.ftsmy, 'name'));
    if ('ftsFromYr' in search) this.missing.from = false;
    if ('ftsmy' in search) this.missing.several = false;
    this.isWayRecalled = true;
    const hasRange = this.from().length + this.to().length > 0;
    if (this.several().length) this.way.set('several');
    else if (hasRange) this.way.set('range');
    else if (!this.isWayChosen) this.way.set('several');
  }

  private take(way: YearWay): void {
    this.way.set(way);
    this.isWayRecalled = false;
  }

  private empty(): void {
    for (const field of [this.courts, this.from, this.to, this.several]) field.set([]);
  }

  private isReversed(): boolean {
    const [from, to] = [this.from()[0], this.to()[0]];
    return !!from && !!to && Number(from.name) > Number(to.name);
  }

  private async askForCourts(): Promise<Outcome<readonly CourtItem[]>> {
    const found = await this.suggest.courts(this.journals.codes(), this.narrowing());
    return mapped(found, (courts) =>
      courts.map(({ id, name }) => {
        const getcourname = String(name);
        return { id, getcourname, itemName: toTitleCase(getcourname) };
      }),
    );
  }

  private askForYears(): Promise<Outcome<readonly Suggestion[]>> {
    const courts = this.courts().map(({ getcourname }) => getcourname);
    const conditions = [...each('courts', courts), ...this.narrowing()];
    return this.suggest.years(this.journals.codes(), conditions);
  }
}
