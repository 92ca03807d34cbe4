/*
 * Registers an order for the chosen plan as soon as the page opens, shows buyer and total from the
 * server's reply, and takes the payment when the order sheet asks for it. The loaded order also
 * carries what the account owned at that time, which serves both to warn of a second purchase and
 * to accompany the payment. The outcome leads to a success page, a failure page or a newly
 * registered order. Without a chosen option nothing is registered and the template says so.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { Vibration } from '../../../device/vibration';
import { Answer } from '../../../providers/answer';
import { FREE_TRIAL, runs, type SubscriptionRecord } from '../../../providers/entitlement';
import { MainServer, mapped, type Outcome } from '../../../providers/main-server';
import { ownSight, ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Profile } from '../../../providers/profile';
import { libraryAccount } from '../../../providers/purchase/kept-purchases';
import { Payments } from '../../../providers/purchase/payments';
import { Settlement } from '../../../providers/purchase/settlement';
import type { SubscriptionGoods } from '../../../providers/purchase/subscription-delivery';
import { asPrice, asText, needed, recordOf, type Reading } from '../../../providers/reading';
import { joined } from '../../../providers/text';
import { AnswerState } from '../../../ui/answer-state';
import type { Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { paymentOptions } from '../gateway';
import { NoPlan } from '../no-plan';
import { OrderSheet } from '../order-sheet';
import { planKey } from '../plans';

/**
 * The reference number is marked as needed because payment and confirmation both identify the
 * order by it.
 */
const orderReply = recordOf({
  postParams: recordOf({
    name: asText,
    email: asText,
    phone: asText,
    address: asText,
    postal_code: asText,
    city: asText,
    country: asText,
    reference_no: needed(asText),
    description: asText,
    amount: asPrice,
  }),
});

/**
 * The server's reply joined with the buyer's profile, so that payment works from one consistent
 * set.
 */
interface Order extends Reading<typeof orderReply> {
  /** The account that buys; the buyer's own address may differ. */
  readonly account: string;
  /** What it had already when the order was registered. */
  readonly subscriptions: readonly SubscriptionRecord[];
  /**
   * Milliseconds since 1970, taken before the profile was requested; the subscriptions are
   * therefore no older than this.
   */
  readonly asOf: number;
}

/** The length of older trials, which have no description. */
const TRIAL_LENGTH = '15';

/** Orders the chosen plan and has it paid. */
@Component({
  selector: 'page-checkout',
  imports: [AnswerState, IonContent, NoPlan, OrderSheet, PageHeader],
  template: `
    <page-header title="Checkout" />
    <ion-content class="ion-padding">
      @if (param1()) {
        <answer-state animation="assets/product.json" [of]="order" />
        <order-sheet
          [buyer]="buyer()"
          [price]="param2()"
          [total]="order.reply()?.postParams?.amount"
          [checkout]="order.reply()?.postParams?.reference_no"
          (paid)="checkfurther()"
        >
          <p>
            {{ param5() }}
            <small>{{ param4() }}</small>
          </p>
        </order-sheet>
      } @else {
        <no-plan />
      }
    </ion-content>
  `,
  styles: `
    p {
      margin: 0 0 var(--gap);
      font-weight: 600;
      text-align: center;
    }
    small {
      display: block;
      font-weight: 400;
    }
  `,
})
export class Checkout implements OnInit {
  /** The id of the chosen option. */
  readonly param1 = input('');
  /** Its price before tax. */
  readonly param2 = input('');
  /** What the plan covers. */
  readonly param4 = input('');
  /** The option and its plan in words. */
  readonly param5 = input('');
  /** The plan's name, to tell whether the buyer has it already. */
  readonly param6 = input('');

  protected readonly order = new Answer(() => this.register());
  /**
   * The rows exist before the order does, with undefined values; the address is put together only
   * once there is a buyer.
   */
  protected readonly buyer = computed((): readonly Detail[] => {
    const buyer = this.order.reply()?.postParams;
    return [
      ['Name', buyer?.name],
      [
        'Address',
        buyer &&
          joined('\n', buyer.address, joined(' - ', buyer.postal_code, buyer.city), buyer.country),
      ],
      ['Phone', buyer?.phone],
      ['Email', buyer?.email],
    ];
  });

  private readonly stack = ownStack();
  private readonly isSeen = ownSight();
  private readonly server = inject(MainServer);
  private readonly profile = inject(Profile);
  private readonly settlement = inject(Settlement);
  private readonly payments = inject(Payments);
  private readonly notices = inject(Notices);
  private readonly vibration = inject(Vibration);

  ngOnInit(): void {
    // The inputs are set by the time this hook runs, but not yet in the constructor, so the order
    // cannot be loaded earlier.
    if (this.param1()) void this.order.load();
  }

  protected async checkfurther(): Promise<void> {
    // Needs a loaded order: if the sheet reported payment before the reply was there, taking it
    // apart would throw.
    const { account, subscriptions, asOf, postParams } = this.order.reply()!;
    const { reference_no, amount, description } = postParams;
    this.vibration.vibrate(50);
    // The question is put only if a running subscription matches, and declining it returns before
    // any payment starts. The registered order stays on the page.
    if (subscriptions.some((owned) => this.isSamePlan(owned)) && !(await this.wantsMore())) return;
    // The annotation lets the compiler check that the records fit what a subscription purchase
    // carries along.
    const goods: SubscriptionGoods = subscriptions;
    const bought = await this.payments.buy({
      purchase: {
        id: reference_no,
        account: libraryAccount(account),
        kind: 'subscription',
        what: this.param5(),
        amount,
        goods,
        confirmation: {
          path: 'opi/transaction/mconfirm',
          form: { reference_no, isMobileUser: 1 },
        },
      },
      options: paymentOptions(postParams, amount, description),
      isSeen: this.isSeen,
      asOf,
    });
    // Without a result there is no page to go to; the order stays loaded, so the buyer can try
    // again.
    if (!bought) return;
    const { state, paymentId } = bought;
    if (state === 'done') void this.stack.push('SuccessPage');
    if (state === 'unconfirmed') void this.stack.push('FailPage', { paymentId });
    // Both other outcomes have been dealt with above; what follows is for an earlier purchase that
    // stood in the way.
    if (state !== 'earlier') return;
    // What the buyer has now may be what this order is for, which cannot be paid until that is known.
    this.order.clear();
    // Loading again runs the settlement first and then registers a new order with the
    // subscriptions known by then.
    void this.order.load();
  }

  private isSamePlan(owned: SubscriptionRecord): boolean {
    // Either sign is enough. A running record with duration "15" counts as a trial even if its
    // plan key matches, so buying after a trial raises no question.
    const isTrial = owned.description === FREE_TRIAL || owned.duration === TRIAL_LENGTH;
    return runs(owned) && !isTrial && planKey(owned) === this.param6();
  }

  /**
   * True lets the purchase go on.
   */
  private wantsMore(): Promise<boolean> {
    const question = 'You already buy this subscription';
    return this.notices.confirm('Subscription', question, ['Cancel', 'Buy again']);
  }

  /**
   * Settlement must end before the other steps, so that the profile and the time are taken after
   * it. The two requests then run together, since neither needs the other's reply.
   */
  private async register(): Promise<Outcome<Order>> {
    await this.settlement.run();
    const asOf = Date.now();
    const [profile, order] = await Promise.all([
      this.profile.getSubscription(),
      this.server.post('api/subscription/buy', {
        success: 'SUCCESS',
        read: orderReply,
        form: {
          subId: this.param1(),
          amount: this.param2(),
          currency: 'INR',
          deviceName: 'Mervanto_App',
          duration: '1 YEAR',
        },
      }),
    ]);
    // An order without its account and subscriptions is of no use here, so a failed profile fails
    // the whole load, even if the order itself was registered.
    if (!profile.ok) return { ok: false, failure: profile.failure };
    const { email: account, subscriptions } = profile.reply.user;
    // The account is the email of the profile, not the one in the order's own buyer details.
    return mapped(order, (reply) => ({ ...reply, account, subscriptions, asOf }));
  }
}
