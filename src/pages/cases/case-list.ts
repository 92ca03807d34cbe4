import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  effect,
  inject,
  input,
  TemplateRef,
  untracked,
} from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { options } from 'ionicons/icons';
import { madeFrom } from '../../providers/made-from';
import { ownStack } from '../../providers/navigation';
import { Overlays } from '../../providers/overlays';
import { HideFabDirective } from '../../ui/hide-fab';
import { ListEnd } from '../../ui/list-end';
import { PageHeader } from '../../ui/page-header';
import { IonButton, IonContent, IonIcon, IonToolbar } from '../../ui/toolkit';
import { CaseRow } from './case-row';
import { CaseSearch } from './case-search';
import { BY_RELEVANCE, type CaseListConfig } from './list-config';
import type { CaseRow as Row } from './search-reply';
import type { CaseListEntry, FilterSheetAnswer, FilterSheetParams } from './search-types';

/** The whole screen of a list of cases: a page gives it a search and says what it shows. */
@Component({
  selector: 'case-list',
  imports: [
    CaseRow,
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonSelect,
    IonSelectOption,
    IonToolbar,
    ListEnd,
    NgTemplateOutlet,
    PageHeader,
  ],
  templateUrl: './case-list.html',
  styleUrl: './case-list.css',
  // Else each letter typed in the filter sheet would have all rows checked.
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CaseList {
  protected readonly icons = { options };
  readonly config = input.required<CaseListConfig>();
  /** What a page shows of a case in place of the common row; given the row and the `pattern` to mark. */
  protected readonly ownRow = contentChild(TemplateRef);

  private readonly stack = ownStack();
  private readonly overlays = inject(Overlays);

  protected readonly search = madeFrom(this.config, (config) => new CaseSearch(config));
  protected readonly sort = computed(() => this.config().sort ?? BY_RELEVANCE);
  /** The order asked for; the sort bar's own as long as none was. */
  protected readonly order = computed(() => {
    const { order, orderHint } = this.sort();
    return this.search().sort()?.order ?? (orderHint ? undefined : order);
  });
  /** Without what it says in brackets, for which only the list of orders has room. */
  protected readonly orderName = computed(
    () =>
      this.sort()
        .orders?.find(({ value }) => value === this.order())
        ?.label.split(' (')[0],
  );
  protected readonly show = computed(() => this.config().show ?? []);

  constructor() {
    effect(() => {
      const search = this.search();
      untracked(() => search.open());
    });
  }

  protected openCase({ id, citation_orig }: Row, index: number): void {
    const { text, highlight } = this.config();
    const search = this.search();
    void this.stack.push('ExploreDetails', {
      param1: id,
      param2: citation_orig,
      param3: search.list
        .rows()
        .map((row): CaseListEntry => ({ name: row.citation_orig, id: row.id })),
      param4: index,
      highlight: highlight && { words: search.words(), text }[highlight],
      isPhrase: search.isPhrase(),
    });
  }

  protected async openFilters(): Promise<void> {
    const search = this.search();
    const facets = search.facets();
    if (!facets) return;
    const params: FilterSheetParams = {
      filter: { ...facets, dates: { ...facets.dates, url: search.address() } },
      wider: search.wider(),
      within: search.within(),
      phrasetype: search.type,
      distance: search.distance,
      feature: this.config().feature,
    };
    const answer = await this.overlays.modal('ScheduleFilter', params);
    search.filter(answer as FilterSheetAnswer | undefined);
  }

  protected openBulkBookmark(): void {
    const params = { url: this.search().address(), data: 'cases' };
    void this.overlays.modal('BookmarkModalPage', params);
  }
}
