/*
 * Lists the sections of one act, collects those that are ticked and opens the judgements for them.
 * The index list fetches and searches the rows from a configuration computed here, while the ticks
 * are held by the page itself, apart from the rows on show. The button turns the ticks and the
 * chosen AND or OR into pieces of a query and pushes them to the next page.
 */
import { Component, computed, inject, input, signal } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { Vibration } from '../../../device/vibration';
import { actKey } from '../../../providers/act-key';
import type { Pair } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { blockOf } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { plainText } from '../../../providers/safe-html';
import { IndexList, RowOf, type IndexConfig } from '../../../ui/index-list';
import { PageActions } from '../../../ui/page-actions';
import { IonButton } from '../../../ui/toolkit';

/**
 * The key is all there is to a row: it is the label, what a tick is remembered by, and what the
 * judgements are searched with.
 */
const section = recordOf({ key: asText });

/** The sections of an act, to be ticked for the judgements under all or any of them. */
@Component({
  selector: 'page-sections',
  imports: [IndexList, IonButton, IonCheckbox, IonRadio, IonRadioGroup, PageActions, RowOf],
  template: `
    <index-list #sections [config]="index()">
      <ng-template [rowOf]="index()" let-row>
        <ion-checkbox
          labelPlacement="end"
          justify="start"
          [checked]="ticked().includes(row.key)"
          (ionChange)="tick(row.key, $event.detail.checked)"
          >{{ row.key }}</ion-checkbox
        >
      </ng-template>
      <page-actions>
        @let isEmpty = sections.list.total() === 0;
        <!-- A ticked section may be out of sight, or not among those searched for. -->
        <p above>{{ ticked().join(', ') }}</p>
        <ion-radio-group
          above
          aria-label="Sections joined by"
          [value]="join()"
          (ionChange)="join.set($event.detail.value)"
        >
          @for (way of ways; track way) {
            <ion-radio
              labelPlacement="end"
              [value]="way"
              [disabled]="isEmpty"
              (click)="vibration.vibrate(50)"
              >{{ way }}</ion-radio
            >
          }
        </ion-radio-group>
        <ion-button [disabled]="isEmpty" (click)="viewJudgements()">View Judgements</ion-button>
      </page-actions>
    </index-list>
  `,
  styles: `
    /* A row can be tapped at its full height. */
    ion-checkbox {
      width: 100%;
      margin-block: -12px;
      padding-block: 2px;
    }
    ion-radio-group {
      display: flex;
      justify-content: center;
      gap: calc(2 * var(--gap));
    }
    p {
      margin: 0;
      text-align: center;
      overflow-wrap: anywhere;
    }
  `,
})
export class Sections {
  /** As the index of statutes has it, which may be HTML. */
  readonly actname = input('');

  private readonly stack = ownStack();
  private readonly notices = inject(Notices);

  protected readonly vibration = inject(Vibration);
  protected readonly ways = ['AND', 'OR'];

  /** In the order in which they were ticked; they outlive a new search. */
  protected readonly ticked = signal<readonly string[]>([]);
  /**
   * Starts with a value, so the judgements can be viewed without touching the radios.
   */
  protected readonly join = signal<'AND' | 'OR'>('OR');

  /**
   * Only the title is turned into plain text; the request sends the name just as it was handed in.
   */
  protected readonly index = computed((): IndexConfig<Reading<typeof section>> => ({
    title: plainText(this.actname()),
    path: 'api/act/sectionMobile',
    // Without search text, `q` is left out altogether instead of being sent empty. The cast keeps
    // the inner array a pair, which would otherwise widen to an array of any length.
    pairs: (text, offset) => [
      ['act', this.actname()],
      ['offset', offset],
      ...(text ? [['q', text] as Pair] : []),
    ],
    read: blockOf('sections', section),
    recall: 'prevsec',
    placeholder: 'Search sections here',
    more: 'Loading more...',
  }));

  protected tick(key: string, isTicked: boolean): void {
    this.vibration.vibrate(50);
    // Taking the key out first means that a repeated tick cannot list it twice. With A and B
    // ticked, unticking A and ticking it again gives B, A.
    const others = this.ticked().filter((other) => other !== key);
    this.ticked.set(isTicked ? [...others, key] : others);
  }

  protected viewJudgements(): void {
    this.vibration.vibrate(50);
    // Counts the ticks, not the rows on show, so sections hidden by a new search are included.
    if (!this.ticked().length) {
      void this.notices.presentAlert('Section', 'Select atleast one section', [
        { text: 'OK', role: 'cancel' },
      ]);
      return;
    }
    // The key is made first and escaped after, because it can hold signs that matter in a query:
    // `Marriage Act & Rules` becomes `marriageact&rules`, and its `&` would begin a new parameter
    // if it were not written as `%26`.
    const act = encodeURIComponent(actKey(this.actname()));
    // With sections 3 and 4 ticked for an act whose key is `landact`, joined by OR, the pieces are
    // `&actsecop=OR` and `&sections=landact:3&sections=landact:4`. Each brings its own leading
    // `&`, and the colon between act and section stays unescaped.
    void this.stack.push('Sectionjudgement', {
      actname: this.actname(),
      radiovalues: `&actsecop=${this.join()}`,
      concatesection: this.ticked()
        .map((key) => `&sections=${act}:${encodeURIComponent(key)}`)
        .join(''),
    });
  }
}
