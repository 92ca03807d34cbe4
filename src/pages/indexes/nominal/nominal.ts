/*
 * Searches cases by party name, narrowed by the kind of party and by court. Both choices are
 * signals read by a computed configuration, so changing either gives the list a new one whose
 * queries carry the new values. The courts on offer come from a separate lookup that shares the
 * kind signal and runs when the selector reports a search. Rows have a template of their own,
 * because they set two sides against each other.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { Entitlement } from '../../../providers/entitlement';
import { each } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { asText, asTexts, recordOf, type Read, type Reading } from '../../../providers/reading';
import { SearchScope } from '../../../providers/search-scope';
import { IndexList, RowOf, type IndexConfig } from '../../../ui/index-list';
import { RadioRow, type Radio } from '../../../ui/radio-row';
import { SearchableSelect } from '../../../ui/searchable-select';
import { ShortText } from '../../../ui/server-text/short-text';
import { PartyCourts, type Court, type PartyKind } from './party-courts';

/** A side may have many names, and is shown by the first. */
const asSide: Read<string> = (sent) => asTexts(sent).at(0) ?? '';

/**
 * Each side is cut down to its first name while the reply is read, or to an empty text when it has
 * none, so the template always gets a string.
 */
const partyCase = recordOf({
  id: asText,
  citation_orig: asText,
  courts: asText,
  appnominals: asSide,
  resnominals: asSide,
});

/**
 * The values are sent to the server as they stand, so "respondant" must keep its spelling even
 * though the label differs.
 */
const KINDS: readonly Radio<PartyKind>[] = [
  { value: 'petitioner', label: 'Petitioner' },
  { value: 'respondant', label: 'Respondent' },
  { value: 'both', label: 'Both' },
];

/** Cases by the names of their parties, on one side or both, in one court or all. */
@Component({
  selector: 'page-nominal',
  imports: [IndexList, RadioRow, RowOf, SearchableSelect, ShortText],
  template: `
    <index-list [config]="index()">
      <radio-row
        bare
        label="Party"
        [options]="kinds"
        [value]="kind()"
        (chosen)="kind.set($event)"
      />
      <searchable-select
        label="Court:"
        placeholder="Select Court"
        textField="name"
        asks
        emptyText="No courts found."
        [options]="courts.answer.reply() ?? []"
        [loading]="courts.answer.loading()"
        [failure]="courts.answer.failure()"
        [chosen]="court()"
        (searched)="courts.search($event)"
        (chosenChange)="court.set($event)"
      />
      <ng-template [rowOf]="index()" let-row let-marks="marks">
        <b class="citation">{{ row.citation_orig }}</b>
        <small>{{ row.courts }}</small>
        <span [short-text]="row.appnominals" [marks]="marks"></span>
        <b> Vs. </b>
        <span [short-text]="row.resnominals" [marks]="marks"></span>
      </ng-template>
    </index-list>
  `,
  styles: `
    .citation {
      color: var(--accent);
      font-weight: 600;
    }
  `,
})
export class Nominal {
  private readonly stack = ownStack();
  private readonly entitlement = inject(Entitlement);
  private readonly scope = inject(SearchScope);

  protected readonly kinds = KINDS;
  protected readonly kind = signal<PartyKind>('both');
  /**
   * The selector takes and emits a list, but only its first entry is used; with none chosen the
   * query carries an empty court.
   */
  protected readonly court = signal<readonly Court[]>([]);
  /**
   * Receives the signal itself, not its value, so each lookup reads the kind chosen at that
   * moment. It must stay below the kind field, since fields are initialised in order.
   */
  protected readonly courts = new PartyCourts(this.kind);

  protected readonly index = computed((): IndexConfig<Reading<typeof partyCase>> => {
    // Court and kind are read here, outside the closures, to make the configuration depend on
    // them. Read only inside the query function, a change would leave the old configuration in
    // place.
    const court = this.court()[0]?.name ?? '';
    const kind = this.kind();
    return {
      title: 'Nominal Search',
      path: 'api/nominal',
      // Rows come 20 at a time, from the offset that the list passes in. Journals and packages are
      // read when the query is built, not when the configuration is.
      pairs: (text, offset) => [
        ['court', court],
        ...each('journal', this.entitlement.journals),
        ['limit', 20],
        ['offset', offset],
        ['q', text],
        ['searchIn', kind],
        ...this.scope.packages,
      ],
      read: blockOf('cases', partyCase),
      open: ({ id, citation_orig }) =>
        void this.stack.push('ExploreDetails', { param1: id, param2: citation_orig }),
      recall: 'prevnominal',
    };
  });
}
