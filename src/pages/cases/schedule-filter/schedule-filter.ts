/*
 * Lays out the filter sheet and turns whatever is chosen in it into one answer, with which the
 * sheet closes. The parts on the sheet only emit their choices; the handlers here put them into
 * the common shape, and they all end in dismiss. The two search texts are signals held here and
 * bound both ways to the facet sections, so the sections share them. A section's own picker opens
 * on top of the sheet, and its answer goes the same way as a tick.
 */
import { Component, inject, input, signal } from '@angular/core';
import { Entitlement } from '../../../providers/entitlement';
import { Overlays } from '../../../providers/overlays';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { searchFacets } from '../search-reply';
import type { FilterSheetAnswer, SheetFacets, WiderSearches } from '../search-types';
import { FacetSection } from './facet-section';
import { SearchType } from './search-type';
import { SearchWithin } from './search-within';
import { SECTIONS, type Section } from './sections';
import { YearRange } from './year-range';

/** Lists whose search has no words that a search type could join. */
const WITHOUT_SEARCH_TYPE: readonly string[] = ['judge', 'acts', 'advocate', 'aaj'];

/** Narrows a list of cases. The first choice closes the sheet and is handed to the list. */
@Component({
  selector: 'page-schedule-filter',
  imports: [FacetSection, IonButton, IonContent, PageHeader, SearchType, SearchWithin, YearRange],
  template: `
    <page-header title="Filters"><ion-button (click)="reset()">Reset</ion-button></page-header>
    <ion-content>
      <search-within
        [inForce]="within()"
        (submitted)="choose('filterstring', $event)"
        (takenBack)="choose('filterstring', $event, false)"
      />
      @if (!withoutSearchType.includes(feature())) {
        <search-type
          [type]="phrasetype()"
          [distance]="distance()"
          (chosen)="choose('radiofilter', $event)"
          (distanceChosen)="chooseDistance($event)"
        />
      }
      @for (section of sections; track section.kind) {
        @let values = filter()[section.kind];
        @if (section.kind !== 'Section' || values.length) {
          <facet-section
            [section]="section"
            [values]="values"
            [address]="filter().dates.url ?? ''"
            [wider]="wider()[section.kind]"
            [titles]="section.kind === 'journals' ? journalTitles : undefined"
            [(typed)]="typed"
            [(searched)]="searched"
            (ticked)="choose(section.kind, $event.key, $event.isChecked)"
            (more)="showMore(section)"
          />
        }
        @if ($first) {
          <year-range
            [dates]="filter().dates"
            [wider]="wider().years"
            (chosen)="choose('filteryear', $event.lower + ' ' + $event.upper)"
          />
        }
      }
    </ion-content>
  `,
})
export class ScheduleFilterPage {
  /**
   * The default is what an empty reply reads as, so the template can look up dates and facets
   * before a list has passed any.
   */
  readonly filter = input<SheetFacets>(searchFacets({}));
  /**
   * Looked up by facet kind, and under years for the range. A kind without an entry falls back to
   * the address in the dates.
   */
  readonly wider = input<WiderSearches>({});
  readonly within = input<readonly string[]>([]);
  /** The list's search type. */
  readonly phrasetype = input('');
  /** How far apart its words may be. */
  readonly distance = input('');
  /** The kind of list. */
  readonly feature = input('');

  protected readonly sections = SECTIONS;
  protected readonly withoutSearchType = WITHOUT_SEARCH_TYPE;
  protected readonly typed = signal('');
  protected readonly searched = signal('');
  /**
   * The ids are put in lower case because the section looks a key up in lower case; an id kept as
   * 'SC' would not be found.
   */
  protected readonly journalTitles = new Map(
    inject(Entitlement).checklist.map(({ id, court }) => [id.toLowerCase(), court]),
  );
  private readonly overlays = inject(Overlays);

  /**
   * The picker gets the values already at hand and the address to search: the wider one of this
   * kind if there is one, else that of the list.
   */
  protected async showMore({ kind, picker }: Section): Promise<void> {
    if (!picker) return;
    const answer = await this.overlays.modal(picker, {
      data: this.filter()[kind],
      url: this.wider()[kind] ?? this.filter().dates.url ?? '',
    });
    // An answer that is not a string chooses nothing, and the sheet stays open.
    if (typeof answer === 'string') this.choose(kind, answer);
  }

  /**
   * name1 says what is narrowed and name by which value: the years 1990 to 2005 arrive as
   * 'filteryear' and '1990 2005'. A value taken back comes with isChecked false.
   */
  protected choose(name1: string, name: string, isChecked = true): void {
    this.dismiss({ excludedTrackNames: [{ name, isChecked, name1 }], proxyvalue: '' });
  }

  /**
   * The distance travels as a number in proxyvalue, not as the name of a choice.
   */
  protected chooseDistance(proxyvalue: number): void {
    this.dismiss({ excludedTrackNames: [{ name: '', isChecked: true, name1: '' }], proxyvalue });
  }

  /**
   * An empty list of choices is what tells a reset from a choice.
   */
  protected reset(): void {
    this.dismiss({ excludedTrackNames: [], proxyvalue: '' });
  }

  private dismiss(answer: FilterSheetAnswer): void {
    void this.overlays.close(answer);
  }
}
