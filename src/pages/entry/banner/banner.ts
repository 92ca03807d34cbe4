/*
 * Lists the referral plans, taken from the input if the opener has them and else from a request of
 * its own. Closing the header stores "seen", the key that LatestPage reads before it offers this
 * banner.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { AsyncStore } from '../../../providers/async-store';
import { BonusPlans, type BonusPlan } from '../../../providers/bonus-plans';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

/** What a referral can earn, shown to a visitor until it was closed once. */
@Component({
  selector: 'page-banner',
  imports: [AnswerState, IonContent, PageHeader],
  template: `
    <page-header title="Referral Bonus" (closed)="store.set('seen', 'true')" />
    <ion-content>
      @for (plan of data(); track plan) {
        <dl>
          <dt>Package Name</dt>
          <dd>{{ plan.referral_plan }}</dd>
          <dt>Package Price</dt>
          <dd>{{ plan.price_including_GST }}</dd>
        </dl>
      }
      <answer-state [of]="answer" />
    </ion-content>
  `,
  styleUrl: './banner.css',
})
export class Banner implements OnInit {
  /** Opened at its address, the page has none and asks for them itself. */
  readonly plans = input<readonly BonusPlan[]>();

  private readonly bonusPlans = inject(BonusPlans);
  protected readonly store = inject(AsyncStore);

  protected readonly answer = new Answer(() => this.bonusPlans.load());
  /**
   * Only a missing input falls through to the reply; an empty list that was handed in stays an
   * empty list, and ngOnInit does not load for it either.
   */
  protected readonly data = computed(() => this.plans() ?? this.answer.reply()?.bonus_plans);

  ngOnInit(): void {
    // Inputs have no values yet in the constructor, so the question has to wait until here.
    if (!this.plans()) void this.answer.load();
  }
}
