/*
 * Shows the judgements of the days that the latest e-citations cover. The two dates come from the
 * loaded reply or, without one, from the page's inputs. Once both are known, a configuration is
 * made and the case list takes over; until then a header and the loading state stand in its place.
 * A new day loads the dates again.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { ECitations } from '../../../providers/e-citations';
import { onNewDay } from '../../../providers/new-day';
import { Notices } from '../../../providers/notices';
import { SearchScope } from '../../../providers/search-scope';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { PictureNote } from '../../../ui/picture-note';
import { IonContent } from '../../../ui/toolkit';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';

const TITLE = 'Tavrel Online Citation';

/** The judgements of the days that the latest e-citations cover. */
@Component({
  selector: 'page-default',
  imports: [AnswerState, CaseList, IonContent, PageHeader, PictureNote],
  template: `
    @for (config of days(); track config) {
      <case-list [config]="config" />
    } @empty {
      <page-header home [title]="title" />
      <ion-content>
        <answer-state animation="assets/citation.json" [of]="latest" />
        @if (latest.reply() && !latest.failure()) {
          <picture-note role="status" text="No cases found." />
        }
      </ion-content>
    }
  `,
})
export class Aajka implements OnInit {
  readonly startd = input('');
  readonly endd = input('');

  private readonly scope = inject(SearchScope);
  private readonly notices = inject(Notices);
  private readonly eCitations = inject(ECitations);

  protected readonly title = TITLE;
  /** Tells the days when the dashboard did not know them, or they are those of yesterday. */
  protected readonly latest = new Answer(() => this.eCitations.load({ session: true }));

  /**
   * A reply outranks the input. `??` passes over only null and undefined, so an empty date in a
   * reply stays empty and `days` then holds no list.
   */
  private readonly start = computed(() => this.latest.reply()?.startdate ?? this.startd());
  private readonly end = computed(() => this.latest.reply()?.enddate ?? this.endd());

  /** The list of the days in force, which begins anew with them; none before they are known. */
  protected readonly days = computed((): readonly CaseListConfig[] => {
    // The template tracks the configuration object itself, so a changed date replaces the
    // `case-list` instead of altering the one on show.
    const [startdate, enddate] = [this.start(), this.end()];
    if (!startdate || !enddate) return [];
    return [
      {
        empty: TITLE,
        feature: 'aaj',
        show: ['home'],
        // A function, so the scope's values are read when the pairs are asked for; only the two
        // dates are fixed along with the configuration.
        pairs: ({ offset }) => [
          ['enddate', enddate],
          ...this.scope.journals,
          ['limit', 10],
          ['offset', offset],
          ['proximity', 5],
          ['searchin', 'citation'],
          ['searchfield', 'headnote'],
          ['searchtype', 'phrase'],
          ['sortby', 'score'],
          ['startdate', startdate],
          ['withfield', 'both'],
          ...this.scope.packages,
          ...this.scope.courtIds,
          ...this.scope.token,
        ],
      },
    ];
  });

  constructor() {
    onNewDay(() => void this.latest.load());
  }

  ngOnInit(): void {
    // Stands here and not in the constructor because Angular has not set the inputs by then. If
    // both dates were passed in, no request is made on opening.
    if (!this.days().length) void this.latest.load();
    void this.notices.presentAlert(
      'Note:',
      'The citation count that you have received may be different or the same according to your subscription',
    );
  }
}
