import { Component, computed, inject, signal } from '@angular/core';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { Entitlement } from '../../../providers/entitlement';
import { each } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { IndexList, RowOf, type IndexConfig } from '../../../ui/index-list';
import { SearchableSelect } from '../../../ui/searchable-select';
import { ShortText } from '../../../ui/server-text/short-text';
import { PartyCourts, type Court, type PartyKind } from './party-courts';

interface PartyCase {
  readonly id: string;
  readonly citation_orig: string;
  readonly courts: string;
  readonly appnominals: readonly (string | undefined)[];
  readonly resnominals: readonly (string | undefined)[];
}

const KINDS: readonly { readonly value: PartyKind; readonly label: string }[] = [
  { value: 'petitioner', label: 'Petitioner' },
  { value: 'respondant', label: 'Respondent' },
  { value: 'both', label: 'Both' },
];

/** Cases by the names of their parties, on one side or both, in one court or all. */
@Component({
  selector: 'page-nominal',
  imports: [IndexList, IonRadio, IonRadioGroup, RowOf, SearchableSelect, ShortText],
  template: `
    <index-list [config]="index()">
      <ion-radio-group
        aria-label="Party"
        [value]="kind()"
        (ionChange)="kind.set($event.detail.value)"
      >
        @for (option of kinds; track option.value) {
          <ion-radio labelPlacement="end" [value]="option.value">{{ option.label }}</ion-radio>
        }
      </ion-radio-group>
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
        <span [short-text]="row.appnominals[0] ?? ''" [marks]="marks"></span>
        <b> Vs. </b>
        <span [short-text]="row.resnominals[0] ?? ''" [marks]="marks"></span>
      </ng-template>
    </index-list>
  `,
  styles: `
    ion-radio-group {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--gap);
      padding: var(--gap-small) var(--gap);
      background: var(--surface);
    }
    ion-radio {
      min-height: 44px;
    }
    .citation {
      color: var(--accent);
      font-weight: 600;
    }
  `,
})
export class Nominal {
  private readonly stack = ownStack();
  private readonly entitlement = inject(Entitlement);

  protected readonly kinds = KINDS;
  protected readonly kind = signal<PartyKind>('both');
  protected readonly court = signal<readonly Court[]>([]);
  protected readonly courts = new PartyCourts(this.kind);

  protected readonly index = computed((): IndexConfig<PartyCase> => {
    const court = this.court()[0]?.name ?? '';
    const kind = this.kind();
    return {
      title: 'Nominal Search',
      path: 'api/nominal',
      pairs: (text, offset) => [
        ['court', court],
        ...each('journal', this.entitlement.journals),
        ['limit', 20],
        ['offset', offset],
        ['q', text],
        ['searchIn', kind],
        ...each('subscription', this.entitlement.packages),
      ],
      rows: 'cases',
      open: ({ id, citation_orig }) =>
        void this.stack.push('ExploreDetails', { param1: id, param2: citation_orig }),
      recall: 'prevnominal',
    };
  });
}
