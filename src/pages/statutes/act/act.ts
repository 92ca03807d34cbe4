import { Component, computed, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import { blockOf } from '../../../providers/paged-list';
import { asFlag, asText, recordOf, type Reading } from '../../../providers/reading';
import { commonPairs, IndexList, RowOf, type IndexConfig } from '../../../ui/index-list';
import { IonButton } from '../../../ui/toolkit';

const statute = recordOf({
  id: asText,
  act: asText,
  /** Whether the library has its text. */
  available: asFlag,
});
type Statute = Reading<typeof statute>;

/** The statutes of the centre or of the States, each with its sections and mostly its text. */
@Component({
  selector: 'page-act',
  imports: [IndexList, IonButton, RowOf],
  template: `
    <index-list [config]="index()">
      <ng-template [rowOf]="index()" let-row>
        <div class="buttons">
          <ion-button fill="clear" (click)="openSections(row)">SECTIONS</ion-button>
          @if (row.available) {
            <ion-button fill="clear" (click)="openText(row)">STATUTES</ion-button>
          }
        </div>
      </ng-template>
    </index-list>
  `,
})
export class Act {
  readonly data = input('centralact');

  private readonly stack = ownStack();

  protected readonly index = computed((): IndexConfig<Statute> => ({
    title: 'Statues Index Search',
    path: 'api/act',
    // Before any search the server wants two plus signs as written, and only a key is sent so.
    pairs: (text, offset, isSearch) => [
      ...commonPairs(text, offset).filter(([key]) => isSearch || key !== 'q'),
      [isSearch ? 'act' : 'q=++&act', this.data()],
    ],
    read: blockOf('acts', statute),
    lines: ({ act }) => [act],
    recall: 'prevact',
    placeholder: 'Search statutes here',
    more: 'Loading more Statues...',
    vibrates: true,
  }));

  protected openSections({ act }: Statute): void {
    void this.stack.push('Sections', { actname: act });
  }

  protected openText({ act }: Statute): void {
    void this.stack.push('ActDetails', {
      param1: 'act',
      param2: act,
      param3: this.data(),
    });
  }
}
