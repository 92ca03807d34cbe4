import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { IonButton, IonRange, IonSpinner, type RangeCustomEvent } from '@ionic/angular';
import { MainServer } from '../../../providers/main-server';
import type { SearchFacets, SearchReply } from '../search';
import { pairsOfAddress, searchQuery } from '../search-query';

interface Knobs {
  readonly lower: number;
  readonly upper: number;
}

/** A range within the years of the cases found; it tells how many cases the range holds. */
@Component({
  selector: 'year-range',
  imports: [IonButton, IonRange, IonSpinner],
  template: `
    @if (bounds(); as bounds) {
      @let knobs = knobValues() ?? bounds;
      @if (bounds.lower < bounds.upper) {
        <ion-range
          dualKnobs
          pin
          aria-label="Years"
          [debounce]="1000"
          [min]="bounds.lower"
          [max]="bounds.upper"
          [value]="knobs"
          (ionChange)="knobValues.set(knobsOf($event))"
          (ionInput)="change(knobsOf($event))"
        >
          <span slot="start">{{ bounds.lower }}</span>
          <span slot="end">{{ bounds.upper }}</span>
        </ion-range>
      }
      <div class="outcome">
        <p aria-live="polite">
          @if (counted(); as counted) {
            Selected From {{ counted.years.lower }} To {{ counted.years.upper }} Year Found Cases
            {{ counted.count }}
          }
          @if (counting()) {
            <ion-spinner name="bubbles" aria-label="Counting" />
          }
        </p>
        <ion-button fill="outline" (click)="chosen.emit(knobs)">
          Apply {{ knobs.lower }}–{{ knobs.upper }}
        </ion-button>
      </div>
    }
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
export class YearRange {
  readonly dates = input.required<NonNullable<SearchFacets['dates']>>();
  readonly chosen = output<Knobs>();

  protected readonly bounds = computed((): Knobs | undefined => {
    const { startdate: lower, enddate: upper } = this.dates();
    return lower && upper && lower <= upper ? { lower, upper } : undefined;
  });
  protected readonly knobValues = linkedSignal(() => this.inForce());
  protected readonly counting = signal(false);
  protected readonly counted = signal<{ years: Knobs; count?: number } | undefined>(undefined);

  private readonly search = computed(() => pairsOfAddress(this.dates().url ?? ''));
  /** The range by which the list is narrowed now, else the whole one. */
  private readonly inForce = computed(() => {
    const bounds = this.bounds();
    if (!bounds) return undefined;
    const years = new Map(this.search());
    return {
      lower: Math.max(Number(years.get('startyear') ?? 0), bounds.lower),
      upper: Math.min(Number(years.get('endyear') ?? Infinity), bounds.upper),
    };
  });
  private readonly server = inject(MainServer);
  private latest?: Knobs;

  protected knobsOf({ detail }: RangeCustomEvent): Knobs {
    return detail.value as Knobs;
  }

  /** Only the answer for the years chosen last counts. */
  protected async change(years: Knobs): Promise<void> {
    this.latest = years;
    this.counting.set(true);
    this.counted.update((shown) => shown && { ...shown, years });
    const { reply } = await this.server.get<SearchReply>('api/search', {
      query: searchQuery(this.search(), [], { from: years.lower, to: years.upper }),
      success: null,
      expiryNotice: false,
    });
    if (years !== this.latest) return;
    this.counting.set(false);
    this.counted.set(reply && { years, count: reply.count });
  }
}
