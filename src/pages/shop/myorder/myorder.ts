/*
 * Lists the customer's orders, and above them the purchases kept on the way that still need an
 * answer: paid ones that the shop refused, and sent ones of which it is unknown whether they
 * arrived. `orders` is the hub: a load runs the settlement, fetches the list and then sorts the
 * kept purchases into the signals that the template reads. Deciding, putting away and cancelling
 * change something first and load again afterwards. A single timer also loads again when the
 * waiting time of a sent purchase ends.
 */
import { CurrencyPipe } from '@angular/common';
import { Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { close } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { countOf, Orders, type OrderRow } from '../../../providers/orders';
import {
  KeptPurchases,
  mayArrive,
  shopAccount,
  type KeptPurchase,
} from '../../../providers/purchase/kept-purchases';
import { mayBeAmong } from '../../../providers/purchase/order-delivery';
import { arrivalOf, problemOf } from '../../../providers/purchase/payment-words';
import { Payments } from '../../../providers/purchase/payments';
import { Settlement } from '../../../providers/purchase/settlement';
import { pictureAddress, PROCESSING, Shop } from '../../../providers/shop';
import { ConnectionPane } from '../../../ui/connection-pane';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { asker } from '../asker';
import { NothingHere } from '../nothing-here';
import { loadOnVisits } from '../visits';

/** What the customer has ordered, and what can still be done about it. */
@Component({
  selector: 'page-myorder',
  imports: [ConnectionPane, CurrencyPipe, IonButton, IonContent, IonIcon, NothingHere, PageHeader],
  template: `
    <page-header title="My Order" />
    <ion-content>
      <connection-pane [failure]="orders.failure()" (again)="orders.load()" />
      @for (purchase of refused(); track purchase.attempt) {
        <section class="sheet">
          <p>{{ problemOf(purchase) }}</p>
          <ion-button
            fill="clear"
            [disabled]="payments.awaited().has(purchase.id)"
            (click)="decide(purchase, false)"
          >
            Send the order again
          </ion-button>
          <ion-button
            fill="clear"
            [disabled]="payments.awaited().has(purchase.id)"
            (click)="putAway(purchase)"
          >
            It is settled
          </ion-button>
        </section>
      }
      @for (purchase of questions(); track purchase.attempt) {
        <section class="sheet">
          <p>{{ arrivalOf(purchase) }} Is it in the list below?</p>
          @if (rows() && !orders.failure()) {
            <ion-button
              fill="clear"
              [disabled]="payments.awaited().has(purchase.id)"
              (click)="decide(purchase, true)"
            >
              It is there
            </ion-button>
            @if (late().has(purchase)) {
              <p class="quiet">It may still arrive. In two minutes you can order it again here.</p>
            } @else {
              <ion-button
                fill="clear"
                [disabled]="payments.awaited().has(purchase.id)"
                (click)="decide(purchase, false)"
              >
                It is missing: order now
              </ion-button>
            }
          }
        </section>
      }
      @if (rows()?.length === 0) {
        <nothing-here own text="No orders yet" />
      }
      @for (row of rows(); track $index) {
        <article class="sheet">
          <img alt="" [src]="row.image" />
          <div class="told">
            <strong>{{ row.model }}</strong>
            <span>{{ row.price | currency: row.currency_code }}</span>
            <span class="quiet">{{ row.payment_method }}</span>
            <span class="quiet">{{ row.invoice_prefix }}</span>
          </div>
          <ion-button
            class="cancel"
            fill="clear"
            [disabled]="orders.loading() || !!orders.failure()"
            [attr.aria-label]="'Cancel ' + row.model"
            (click)="cancel(row)"
          >
            <ion-icon slot="icon-only" aria-hidden="true" [icon]="closeIcon" />
          </ion-button>
          <div class="ways">
            <ion-button fill="clear" (click)="stack.push('ReturnPage', { pid: row.product_id })">
              Return
            </ion-button>
            <ion-button
              fill="clear"
              (click)="stack.push('SinglePage', { product: row, reorder: true })"
            >
              Re-order
            </ion-button>
            <ion-button fill="clear" (click)="stack.push('ReviewPage', { param2: row.product_id })">
              Write Review
            </ion-button>
          </div>
        </article>
      }
    </ion-content>
  `,
  styleUrls: ['../shop.css', './myorder.css'],
})
export class MyOrder {
  protected readonly closeIcon = close;
  protected readonly stack = ownStack();
  private readonly shop = inject(Shop);
  private readonly ask = asker();

  protected readonly payments = inject(Payments);
  private readonly settlement = inject(Settlement);
  private readonly list = inject(Orders);
  private readonly kept = inject(KeptPurchases);
  private readonly notices = inject(Notices);

  /** The orders that are paid and that the shop does not accept. */
  protected readonly refused = signal<readonly KeptPurchase[]>([]);
  protected readonly problemOf = problemOf;
  /** The orders that were sent and of which nobody knows whether they stand. */
  protected readonly questions = signal<readonly KeptPurchase[]>([]);
  /** Those that may still arrive. */
  protected readonly late = signal<ReadonlySet<KeptPurchase>>(new Set());
  protected readonly arrivalOf = arrivalOf;
  private readonly life = inject(DestroyRef);
  /**
   * Holds the one pending reload, so that it can be cleared when a new one is set or the page is
   * destroyed.
   */
  private clock?: ReturnType<typeof setTimeout>;

  /**
   * The kept purchases are read last, after the settlement and the list request, so the questions
   * shown reflect what both have left behind. They are read even if the list could not be fetched,
   * since the outcome is only passed on and not examined here.
   */
  protected readonly orders = new Answer(async () => {
    await this.settlement.run();
    // Only a load without an earlier reply passes the waiting text; later ones, including those of
    // the timer, leave the list on screen without it.
    const call = this.orders.reply() ? {} : { wait: PROCESSING };
    const outcome = await this.list.of(this.customerId, call);
    await this.lookForQuestions();
    return outcome;
  });
  /**
   * Stays undefined until there is a reply, which keeps "No orders yet" away while the first load
   * runs; only an empty list brings it up. The rows are copies with the full picture address, and
   * such a copy is also what "Re-order" passes on.
   */
  protected readonly rows = computed(() =>
    this.orders.reply()?.map((row) => ({ ...row, image: pictureAddress(row.image, 'full') })),
  );

  constructor() {
    // Without this the timer would outlive the page and load orders for a view that is gone.
    this.life.onDestroy(() => clearTimeout(this.clock));
    loadOnVisits(this.orders);
  }

  /**
   * Read afresh at each use, so a load after a change of customer asks for the present one.
   */
  private get customerId(): string | null {
    return this.shop.customer.customer_id;
  }

  /**
   * `stands` is true when the customer found the order in the list and false when it is to be sent
   * again. The reload then brings the list and the questions up to date.
   */
  protected async decide(purchase: KeptPurchase, stands: boolean): Promise<void> {
    await this.payments.decide(purchase, stands);
    await this.orders.load();
  }

  protected async putAway(purchase: KeptPurchase): Promise<void> {
    const question = `If you have your money back, or your order, this notice of the payment ${purchase.paymentId} can go.`;
    // Nothing is touched unless the customer confirms, because the notice is about money that was
    // paid.
    if (!(await this.notices.confirm('Is it settled?', question))) return;
    await this.payments.putAway(purchase);
    await this.orders.load();
  }

  protected async cancel({ product_id }: OrderRow): Promise<void> {
    const fields = { reason: 'Enter Reason' };
    const entries = await this.ask({ header: 'Reason', fields, submit: 'Submit' });
    // A dismissed prompt yields no entries and cancels nothing.
    if (!entries) return;
    const { reason } = entries;
    const body = { customer_id: this.customerId, reason, product_id };
    // Taken before the request, because the reload below replaces the reply and the comparison
    // needs the old list.
    const before = this.orders.reply() ?? [];
    if (!(await this.shop.change('deleteorder', body))) return;
    const now = (await this.orders.load())?.reply;
    // An unchanged count, say 2 before and 2 after, means that no order of this product has gone,
    // so nothing can be concluded about the open questions. With 2 before and 1 after the loop
    // goes on. If the reload brought no list, the comparison is skipped and the loop runs as well.
    if (now && countOf(product_id, now) === countOf(product_id, before)) return;
    // Whoever cancels an order knows that it had arrived.
    for (const asked of this.questions()) {
      // Only a purchase that could have been in the old list under this product can be the
      // cancelled one; the others keep their question.
      if (!mayBeAmong(before, asked, product_id)) continue;
      // Where money was taken, an older order of the same must not be taken for it.
      const isSure = !asked.paymentId || asked.before || (await this.isMeant(asked));
      // An unpaid purchase, or a paid one with `before` set, is settled without asking. For other
      // paid ones the customer has to confirm, and a "no" leaves the question open.
      if (isSure) await this.payments.decide(asked, true);
    }
    // The decisions above came after the reload, so the questions are read once more; the order
    // list itself needs no second request.
    await this.lookForQuestions();
  }

  private isMeant(asked: KeptPurchase): Promise<boolean> {
    const question = `${arrivalOf(asked)} Was it the one that you have just cancelled?`;
    return this.notices.confirm('Has your order arrived?', question);
  }

  /**
   * Sorts the kept purchases of this account by state and sets the timer for the next reload.
   * Purchases that are neither "sent" nor "refused" are not shown on this page.
   */
  private async lookForQuestions(): Promise<void> {
    const underway = await this.kept.underway(shopAccount(this.customerId));
    const questions = underway.filter(({ state }) => state === 'sent');
    this.questions.set(questions);
    this.refused.set(underway.filter(({ state }) => state === 'refused'));
    // What may still arrive is looked for once more before it can be ordered again.
    const late = questions.filter(mayArrive);
    // The set holds the same objects as `questions`. The template looks them up by identity, so
    // copies would not be found and the button to order again would appear too early.
    this.late.set(new Set(late));
    // The earliest end decides: with `until` at 60000 and 90000, `next` is 60000, and at the time
    // 45000 the timer waits 15000 ms. With nothing late, `Math.min` gets no arguments and gives
    // Infinity, which the check below turns into no timer.
    const next = Math.min(...late.map(({ until = 0 }) => until));
    // The old timer goes before the check, so at most one is pending and none remains when nothing
    // is late.
    clearTimeout(this.clock);
    // The page may have been destroyed during the wait for `underway`; its cleanup has then
    // already run and would not clear a timer set now.
    if (this.life.destroyed || !isFinite(next)) return;
    // The reload comes back to this method, which sets the timer for the next purchase still
    // waiting.
    this.clock = setTimeout(() => void this.orders.load(), next - Date.now());
  }
}
