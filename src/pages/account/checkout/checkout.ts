import { Component, computed, inject, input, signal, type OnInit } from '@angular/core';
import { Vibration } from '../../../device/vibration';
import { Answer } from '../../../providers/answer';
import { MainServer, mapped, type Outcome } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { Payments } from '../../../providers/payments';
import { Profile } from '../../../providers/profile';
import {
  asNumber,
  asText,
  Lacking,
  needed,
  optional,
  recordOf,
  type Read,
  type Reading,
} from '../../../providers/reading';
import { AnswerState } from '../../../ui/answer-state';
import type { Detail } from '../../../ui/details-table';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { paymentOptions } from '../gateway';
import { NoPlan } from '../no-plan';
import { OrderSheet } from '../order-sheet';

/** One that cannot be read must not be charged as nothing. */
const amount: Read<number> = (sent) => {
  const rupees = asNumber(sent);
  if (!rupees) throw new Lacking();
  return rupees;
};

const orderReply = recordOf({
  tax: optional(asNumber),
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
    amount,
  }),
});

interface Order extends Reading<typeof orderReply> {
  /** The address of the account that buys; a buyer's own may differ. */
  readonly account: string;
}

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
          [taxPercent]="order.reply()?.tax"
          [total]="order.reply()?.postParams?.amount"
          [ready]="!!order.reply() && !isSettled()"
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

  protected readonly order = new Answer(() => this.register());
  /** What is paid cannot be paid again from here. */
  protected readonly isSettled = signal(false);
  protected readonly buyer = computed((): readonly Detail[] => {
    const buyer = this.order.reply()?.postParams;
    return [
      ['Name', buyer?.name],
      [
        'Address',
        buyer && `${buyer.address}\n${buyer.postal_code} - ${buyer.city}\n${buyer.country}`,
      ],
      ['Phone', buyer?.phone],
      ['Email', buyer?.email],
    ];
  });

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly profile = inject(Profile);
  private readonly payments = inject(Payments);
  private readonly notices = inject(Notices);
  private readonly vibration = inject(Vibration);

  ngOnInit(): void {
    if (this.param1()) void this.order.load();
  }

  protected async checkfurther(): Promise<void> {
    const { account, postParams } = this.order.reply()!;
    this.vibration.vibrate(50);
    const end = await this.payments.pay({
      account: `subscription/${account}`,
      options: paymentOptions(postParams, postParams.amount, postParams.description),
      path: 'opi/transaction/mconfirm',
      form: { reference_no: postParams.reference_no, isMobileUser: 1 },
      order: this.param5(),
    });
    if (end?.status === 'refused') void this.stack.push('FailPage');
    if (end?.status !== 'settled') return;
    this.isSettled.set(end.order === this.param5());
    if (!this.isSettled()) {
      await this.notices.presentAlert(
        'Your earlier payment',
        `It has now been completed, for ${end.order}. Nothing was charged for ${this.param5()}.`,
      );
    }
    void this.stack.push('SuccessPage');
  }

  private async register(): Promise<Outcome<Order>> {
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
    if (!profile.ok) return { ok: false, failure: profile.failure };
    return mapped(order, (reply) => ({ ...reply, account: profile.reply.user.email }));
  }
}
