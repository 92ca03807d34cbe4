import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { ECitations } from '../../../providers/e-citations';
import { Notices } from '../../../providers/notices';
import { SearchScope } from '../../../providers/search-scope';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { CaseList } from '../case-list';
import type { CaseListConfig } from '../list-config';

const TITLE = 'Tavrel Online Citation';

/** The judgements of the days that the latest e-citations cover. */
@Component({
  selector: 'page-default',
  imports: [AnswerState, CaseList, IonContent, PageHeader],
  template: `
    @if (config(); as config) {
      <case-list [config]="config" />
    } @else {
      <page-header home [title]="title" />
      <ion-content><answer-state animation="assets/citation.json" [of]="latest" /></ion-content>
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
  /** Tells the days when the page was opened before the dashboard knew them. */
  protected readonly latest = new Answer(() => this.eCitations.load({ session: true }));

  protected readonly config = computed<CaseListConfig | undefined>(() => {
    const { startdate, enddate } = this.latest.reply() ?? {
      startdate: this.startd(),
      enddate: this.endd(),
    };
    if (!startdate || !enddate) return undefined;
    return {
      empty: TITLE,
      feature: 'aaj',
      show: ['home'],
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
    };
  });

  ngOnInit(): void {
    if (!this.config()) void this.latest.load();
    void this.notices.presentAlert(
      'Note:',
      'The citation count that you have received may be different or the same according to your subscription',
    );
  }
}
