import { NgTemplateOutlet } from '@angular/common';
import { Component, input, output, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { chevronDown, chevronForward } from 'ionicons/icons';
import type { PageName } from '../providers/page-names';
import type { Params } from '../providers/page-table';
import { GroupHeading } from './group-heading';
import { IonIcon } from './toolkit';

/** A row of a menu: it opens the page of that name, or the rows that it groups. */
export interface MenuRow {
  readonly title: string;
  readonly icon?: string;
  readonly name?: PageName;
  readonly params?: Params;
  /** It signs out first, so it is never the row of the page that shows. */
  readonly logsOut?: boolean;
  /** A rule parts it from the rows above. */
  readonly apart?: boolean;
  readonly rows?: readonly this[];
}

/** The rows of a menu, whose groups open and close. */
@Component({
  selector: 'menu-rows',
  imports: [GroupHeading, IonIcon, IonItem, IonLabel, IonList, NgTemplateOutlet],
  template: `
    <ion-list lines="none">
      @for (row of rows(); track row) {
        @if (row.rows; as rows) {
          <ion-item
            button
            [class.apart]="row.apart"
            [detail]="false"
            [expanded]="open().includes(row)"
            (click)="toggle(row)"
          >
            <ion-icon
              slot="start"
              aria-hidden="true"
              [icon]="open().includes(row) ? icons.chevronDown : icons.chevronForward"
            />
            <ion-label>{{ row.title }}</ion-label>
          </ion-item>
          @if (open().includes(row)) {
            @for (sub of rows; track sub) {
              <ion-item button class="sub" [detail]="false" (click)="toggle(row); chosen.emit(sub)">
                <ion-label>{{ sub.title }}</ion-label>
                <ng-container *ngTemplateOutlet="icon; context: { row: sub, slot: 'end' }" />
              </ion-item>
            }
          }
        } @else {
          <ion-item button [detail]="false" (click)="chosen.emit(row)">
            <ng-container *ngTemplateOutlet="icon; context: { row, slot: 'start' }" />
            <ion-label>{{ row.title }}</ion-label>
          </ion-item>
        }
      }
    </ion-list>

    <ng-template #icon let-row="row" let-slot="slot">
      <ion-icon
        aria-hidden="true"
        [slot]="slot"
        [icon]="row.icon"
        [color]="row.name === current() && !row.logsOut ? 'primary' : undefined"
      />
    </ng-template>
  `,
  styles: `
    /* All titles begin at one edge, whatever stands before them. */
    ion-icon[slot='start'] {
      width: 24px;
      margin-inline: 0 var(--gap);
    }
    .sub {
      --padding-start: calc(2 * var(--gap) + 24px);
      font-size: 0.9375rem;
    }
    .apart {
      border-top: 1px solid var(--line);
    }
  `,
})
export class MenuRows<Row extends MenuRow> {
  protected readonly icons = { chevronDown, chevronForward };
  readonly rows = input.required<readonly Row[]>();
  /** The page that shows now; its row is marked. */
  readonly current = input<PageName>();
  readonly chosen = output<Row>();

  /** The groups whose rows show. */
  protected readonly open = signal<readonly Row[]>([]);

  protected toggle(group: Row): void {
    this.open.update((open) =>
      open.includes(group) ? open.filter((other) => other !== group) : [...open, group],
    );
  }
}
