/*
 * Offers a range of years with two knobs and counts the cases in it before it is applied. The ends
 * come from the dates of the list or, where a wider address is given, from the reply to that
 * search. A move of the knobs is kept in a signal; an effect on it clears the old count and starts
 * a timer, and once that runs out the cases are counted. The range goes to the parent only when
 * the button is pressed.
 */
import {
  Component,
  computed,
  effect,
  inject,
  input,
  output,
  signal,
  untracked,
  type OnInit,
} from '@angular/core';
import type { RangeCustomEvent } from '@ionic/angular';
import { IonRange } from '@ionic/angular/ion-range';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Answer } from '../../../providers/answer';
import { MainServer, SILENT, type Outcome } from '../../../providers/main-server';
import { asNumber, needed, recordOf, type Reading } from '../../../providers/reading';
import { ConnectionPane } from '../../../ui/connection-pane';
import { IonButton } from '../../../ui/toolkit';
import { pairsOfAddress, searchQuery } from '../search-query';
import type { SheetFacets } from '../search-types';
import { widerFacets } from './wider-facets';

/** How long the knobs must have rested before the cases are counted, in milliseconds. */
const PAUSE = 1000;

/**
 * The template tests the object that holds the count, not the number, so a count of 0 is still
 * shown.
 */
const hits = recordOf({ count: needed(asNumber) });

interface Knobs {
  readonly lower: number;
  readonly upper: number;
}

/** A range within the years of the cases that the other filters leave; it tells how many cases the range holds. */
@Component({
  selector: 'year-range',
  imports: [ConnectionPane, IonButton, IonRange, IonSpinner],
  template: `
    @if (bounds(); as bounds) {
      <ion-range
        dualKnobs
        pin
        aria-label="Years"
        [min]="bounds.lower"
        [max]="bounds.upper"
        [value]="knobs()"
        (ionChange)="change($event)"
      >
        <span slot="start">{{ bounds.lower }}</span>
        <span slot="end">{{ bounds.upper }}</span>
      </ion-range>
      <div class="outcome">
        <p aria-live="polite">
          @if (counted.reply(); as count) {
            Selected From {{ knobs().lower }} To {{ knobs().upper }} Year Found Cases
            {{ count.count }}
          } @else if (counted.failure()) {
            The cases could not be counted.
          }
          @if (counted.loading()) {
            <ion-spinner name="bubbles" aria-label="Counting" />
          }
        </p>
        <ion-button fill="outline" (click)="chosen.emit(knobs())">
          Apply {{ knobs().lower }}–{{ knobs().upper }}
        </ion-button>
      </div>
    }
    <connection-pane [failure]="whole.failure()" (again)="whole.load()" />
  `,
  styles: `
    :host {
      display: block;
      border-bottom: 1px solid var(--line);
      background: var(--surface);
      font-variant-numeric: tabular-nums;
    }

    ion-range {
      padding: 0 var(--gap);
    }

    .outcome {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      justify-content: space-between;
      gap: var(--gap);
      padding: 0 var(--gap) var(--gap-small);
    }

    p {
      margin: 0;
      color: var(--text-soft);
      font-size: 0.875rem;
    }

    ion-button {
      flex: none;
    }
  `,
})
export class YearRange implements OnInit {
  readonly dates = input.required<SheetFacets['dates']>();
  /** While a range is in force: the address of the search without it. */
  readonly wider = input<string>();
  /**
   * Sends the range the knobs show, without waiting for a count.
   */
  readonly chosen = output<Knobs>();

  protected readonly whole = widerFacets(() => this.wider() ?? '');
  /**
   * Undefined hides the slider and its button: when a year is missing or 0, or when both are the
   * same. A reply for 1950 to 2020 takes the place of dates that run from 1990 to 1990.
   */
  protected readonly bounds = computed((): Knobs | undefined => {
    const { startdate: lower, enddate: upper } = this.whole.reply()?.dates ?? this.dates();
    return lower && upper && lower < upper ? { lower, upper } : undefined;
  });
  /**
   * The range in force holds until the first move, after that the moved one. A computed runs only
   * when read, so it may name fields that are set further down.
   */
  protected readonly knobs = computed(() => this.moved() ?? this.inForce());
  protected readonly counted = new Answer(() => this.count());

  private readonly moved = signal<Knobs | undefined>(undefined);
  private readonly search = computed(() => pairsOfAddress(this.dates().url ?? ''));
  /** The range by which the list is narrowed now, else the whole one. */
  private readonly inForce = computed((): Knobs => {
    const { lower, upper } = this.bounds() ?? { lower: 0, upper: 0 };
    const years = new Map(this.search());
    // Kept within the bounds: with bounds 1950 to 2020, a startyear of 1940 gives 1950 and an
    // endyear of 2005 stays. A year that the address lacks gives the end of the bounds.
    return {
      lower: Math.max(lower, Number(years.get('startyear') ?? lower)),
      upper: Math.min(upper, Number(years.get('endyear') ?? upper)),
    };
  });
  private readonly server = inject(MainServer);

  constructor() {
    effect((onCleanup) => {
      if (!this.moved()) return;
      // The years in the text change at once, so an old count would stand beside a range it does
      // not belong to. Untracked, so that the effect depends on the moves alone.
      untracked(() => this.counted.clear());
      const timer = setTimeout(() => void this.counted.load(), PAUSE);
      // Runs before the next move is handled and when the component goes, so only the last timer
      // of a quick series fires.
      onCleanup(() => clearTimeout(timer));
    });
  }

  /**
   * Inputs have no value yet in the constructor, so the wider search is started here. Without a
   * wider address the dates passed in serve as bounds.
   */
  ngOnInit(): void {
    if (this.wider()) void this.whole.load();
  }

  protected change({ detail }: RangeCustomEvent): void {
    this.moved.set(detail.value as Knobs);
  }

  /**
   * Reads the knobs when the request is made, not when the timer starts. Their range replaces the
   * years in the list's address; its other filters stay.
   */
  private count(): Promise<Outcome<Reading<typeof hits>>> {
    const { lower: from, upper: to } = this.knobs();
    return this.server.get('api/search', {
      success: null,
      read: hits,
      query: searchQuery(this.search(), [], { from, to }),
      notices: SILENT,
      tellsExpiry: false,
    });
  }
}
