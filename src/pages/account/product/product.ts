/*
 * Loads the subscriptions on offer and lets the buyer open one. The request starts once, when the
 * page is constructed; its reply feeds the list, and the same `Answer` drives the state shown
 * beneath it. A tap hands the whole plan object to the details page, which therefore needs no
 * request of its own.
 */
import { Component, inject } from '@angular/core';
import { arrowForward } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { fieldOf, listOf, needed } from '../../../providers/reading';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent, IonIcon } from '../../../ui/toolkit';
import { planName, subscriptionPlan, type SubscriptionPlan } from '../plans';

/** The subscriptions on offer. */
@Component({
  selector: 'page-product',
  imports: [AnswerState, IonContent, IonIcon, PageHeader],
  template: `
    <page-header title="Products" />
    <ion-content>
      <h2 class="section-title">Subscription Plans</h2>
      @for (plan of plans.reply(); track $index) {
        <button type="button" class="list-row" (click)="detail(plan)">
          <span>{{ nameOf(plan) }}</span>
          <ion-icon aria-hidden="true" [icon]="arrowForward" />
        </button>
      }
      <answer-state animation="assets/product.json" [of]="plans" />
    </ion-content>
  `,
  styles: `
    h2 {
      margin-inline: var(--gap);
    }
    button {
      display: flex;
      align-items: center;
      gap: var(--gap);
      min-height: 56px;
    }
    span {
      flex: 1;
    }
    ion-icon {
      color: var(--text-soft);
    }
  `,
})
export class Product {
  protected readonly arrowForward = arrowForward;
  private readonly stack = ownStack();
  private readonly server = inject(MainServer);

  protected readonly plans = new Answer(() =>
    this.server.get('opi/o/subscription', {
      success: null,
      // Without a code, only the list tells that there is an answer.
      read: fieldOf('subscriptions', needed(listOf(subscriptionPlan))),
      query: [['usertype', 'mobile']],
      session: true,
    }),
  );

  constructor() {
    void this.plans.load();
  }

  /** The list knows a plan of one package in small letters too. */
  protected nameOf(plan: SubscriptionPlan): string {
    // `planName` compares with 'JOURNAL' exactly, so the type is put in capitals on a copy and the
    // plan itself stays as it came. With journal 'A' and sub 'B', the type 'journal' gives 'A' and
    // any type but that one gives 'A + B'.
    return planName({ ...plan, type: plan.type.toUpperCase() }, ' + ');
  }

  /**
   * `param1` is the name of the input that receives the plan on the details page.
   */
  protected detail(plan: SubscriptionPlan): void {
    void this.stack.push('ProductDetails', { param1: plan });
  }
}
