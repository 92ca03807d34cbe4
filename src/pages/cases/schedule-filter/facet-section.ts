import {
  Component,
  computed,
  effect,
  input,
  model,
  output,
  signal,
  untracked,
} from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { chevronDown, chevronForward } from 'ionicons/icons';
import { textAsHtml } from '../../../providers/text';
import { ConnectionPane } from '../../../ui/connection-pane';
import { GroupHeading } from '../../../ui/group-heading';
import { HighlightPipe } from '../../../ui/highlight.pipe';
import { SearchBox } from '../../../ui/search-box';
import { IonButton, IonIcon } from '../../../ui/toolkit';
import { ticked } from '../conditions';
import { FacetRow } from '../facet-row';
import type { FacetValue } from '../search-reply';
import { byLeadingNumber, rankByLetters } from './ranking';
import type { Section } from './sections';
import { widerFacets } from './wider-facets';

const FIRST_ROWS = 5;

interface Tick {
  readonly key: string;
  readonly isChecked: boolean;
}

/** One facet of the sheet: a heading that opens its values. */
@Component({
  selector: 'facet-section',
  imports: [
    ConnectionPane,
    FacetRow,
    GroupHeading,
    HighlightPipe,
    IonBadge,
    IonButton,
    IonIcon,
    IonItem,
    IonLabel,
    IonSpinner,
    SearchBox,
  ],
  template: `
    <ion-item
      button
      detail="false"
      [class]="isOpen() ? 'section-active' : 'section'"
      [disabled]="!values().length"
      [expanded]="isOpen()"
      (click)="toggle()"
    >
      <ion-icon
        slot="start"
        aria-hidden="true"
        [icon]="isOpen() ? icons.chevronDown : icons.chevronForward"
      />
      <ion-label>{{ section().heading }}</ion-label>
      @if (inForce()) {
        <ion-badge slot="end" [attr.aria-label]="inForce() + ' chosen'">{{ inForce() }}</ion-badge>
      }
    </ion-item>
    @if (isOpen()) {
      <div class="values">
        <search-box [(text)]="typed" (settled)="searched.set($event)" />
        @for (row of rows(); track $index) {
          <facet-row
            [checked]="!!row.isChecked"
            [count]="row.count"
            [counted]="section().kind !== 'Section'"
            (ticked)="ticked.emit({ key: row.key, isChecked: $event })"
          >
            <span [innerHTML]="labelOf(row.key) | highlight: searched()"></span>
          </facet-row>
        }
        @if (isWholeWanted()) {
          @if (whole.loading()) {
            <ion-spinner name="bubbles" aria-label="Loading" />
          }
          <connection-pane [failure]="whole.failure()" (again)="whole.load()" />
        }
        @if (hasMore()) {
          <ion-button fill="clear" expand="block" (click)="more.emit()">View More</ion-button>
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
    }

    ion-icon {
      margin-inline-end: var(--gap);
      font-size: 1.125rem;
      color: var(--accent);
    }

    .section-active {
      font-weight: 600;
    }

    ion-spinner {
      display: block;
      margin: 0 auto;
    }

    .values {
      border-bottom: 1px solid var(--line);
      background: var(--surface);
    }
  `,
})
export class FacetSection {
  protected readonly icons = { chevronDown, chevronForward };
  readonly section = input.required<Section>();
  readonly values = input<readonly FacetValue[]>([]);
  /** The address of the list's search. */
  readonly address = input('');
  /** Where the values in force hide the others: the address of the search without them. */
  readonly wider = input<string>();
  /** Titles by key in lower case, for keys that are mere codes. */
  readonly titles = input<ReadonlyMap<string, string>>();
  /** What stands in the search boxes of all sections. */
  readonly typed = model('');
  /** What the sections are searched for: the text typed, once typing has paused. */
  readonly searched = model('');
  readonly ticked = output<Tick>();
  readonly more = output();

  protected readonly isOpen = signal(false);
  protected readonly inForce = computed(
    () => this.values().filter(({ isChecked }) => isChecked).length,
  );
  /** All values: those in force or searched for may not be among the few that came with the list. */
  protected readonly whole = widerFacets(
    () => this.from(),
    () => this.section().picker,
  );
  private readonly from = computed(() => this.wider() ?? this.address());
  protected readonly isWholeWanted = computed(() => {
    const isSearched = !!this.section().picker && !!(this.typed() || this.searched()).trim();
    return !!this.from() && (isSearched || this.inForce() > 0);
  });
  private readonly offered = computed(() => {
    const chosen = this.values().filter(({ isChecked }) => isChecked);
    const keys = chosen.map(({ key }) => key);
    const whole = this.whole.reply();
    return whole ? ticked(whole[this.section().kind], keys) : this.values();
  });
  protected readonly rows = computed(() => {
    const { kind, picker } = this.section();
    const text = this.searched().trim();
    // All that is in force can be taken back, and one row more leads on to the rest.
    if (!text) return this.offered().slice(0, picker && Math.max(FIRST_ROWS, this.inForce() + 1));
    // The nearest of a few values would pass for the nearest of all.
    if (this.isWholeWanted() && !this.whole.reply()) return [];
    const matches = rankByLetters(this.offered(), text);
    return kind === 'Section' ? byLeadingNumber(matches) : matches.slice(0, picker && FIRST_ROWS);
  });
  protected readonly hasMore = computed(() => {
    const last = this.rows().at(-1);
    return !!this.section().picker && !!last && !last.isChecked;
  });

  constructor() {
    // From the first letter on, so that the values are mostly there once typing has paused.
    effect(() => {
      if (this.isOpen() && this.isWholeWanted()) untracked(() => this.loadWhole());
    });
  }

  protected toggle(): void {
    this.isOpen.update((isOpen) => !isOpen);
    // A search box that goes before typing has paused does not report its text.
    this.searched.set(this.typed());
  }

  private loadWhole(): void {
    if (!this.whole.reply() && !this.whole.loading()) void this.whole.load();
  }

  protected labelOf(key: string): string {
    return textAsHtml(this.titles()?.get(key.toLowerCase()) ?? key);
  }
}
