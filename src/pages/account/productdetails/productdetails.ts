/*
 * Lets the buyer choose one option of a plan and carries it to the checkout. The plan arrives as
 * an input and may be absent; the choice lives in a signal that also decides whether buying is
 * allowed.
 */
import { Component, computed, input, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { ownStack } from '../../../providers/navigation';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { NoPlan } from '../no-plan';
import { planKey, planName, type PlanOption, type SubscriptionPlan } from '../plans';

/** One plan, and the choice of how long it is to run. */
@Component({
  selector: 'page-prodetails',
  imports: [IonButton, IonContent, IonItem, IonRadio, IonRadioGroup, NoPlan, PageHeader],
  templateUrl: './productdetails.html',
  styleUrl: './productdetails.css',
})
export class ProductDetails {
  readonly param1 = input<SubscriptionPlan>();

  protected readonly planName = planName;
  protected readonly chosen = signal<PlanOption | undefined>(undefined);
  /** An option of no length is none. */
  protected readonly canBuy = computed(() => Number(this.chosen()?.duration ?? 0) !== 0);
  private readonly stack = ownStack();

  protected onSubmit(plan: SubscriptionPlan): void {
    // Needs a choice to have been made; `canBuy` is false without one, since no choice counts as
    // length 0.
    const { id, price_inr, duration, unit } = this.chosen()!;
    // With duration '1', unit 'YEAR', journal 'A' and sub 'B', `param5` is '1 YEAR A+B', or '1
    // YEAR A' for the type 'JOURNAL'; `param6` is 'a+b' in both cases.
    void this.stack.push('Checkout', {
      param1: id,
      param2: price_inr,
      param4: plan.description,
      param5: `${duration} ${unit} ${planName(plan, '+')}`,
      param6: planKey(plan),
    });
  }
}
