import { inject, Injectable, signal } from '@angular/core';
import { PaymentCheckout, type PaymentOptions, type PaymentResult } from '../../device/payment';
import { assumed } from '../../environments/assumptions';
import { MainServer, SILENT } from '../main-server';
import { Notices } from '../notices';
import { asText, recordOf } from '../reading';
import {
  EARLIER_SECONDS,
  KeptPurchases,
  type Delivery,
  type KeptPurchase,
  type Purchase,
  type PurchaseEnd,
} from './kept-purchases';
import { OrderDelivery } from './order-delivery';
import { answerOf, completedInstead, newsOf, questionOf, stateOf } from './payment-words';
import { PdfDelivery } from './pdf-delivery';
import { SubscriptionDelivery } from './subscription-delivery';

/** The shop and the library keep their word for a payment in different places. */
const confirmation = recordOf({ err_code: asText, status: asText });
const CONFIRMED = 'SUCCESS';

/** After how many milliseconds open purchases are taken up again for the first time. */
const FIRST_PAUSE = 60_000;

/**
 * Buying: through the payment gateway or on delivery, once for each checkout, and always for something.
 * What was begun is kept until it has ended. The gateway never opens beside money that may have been
 * taken before, unless the buyer has said so.
 */
@Injectable({ providedIn: 'root' })
export class Payments {
  private readonly checkout = inject(PaymentCheckout);
  private readonly server = inject(MainServer);
  private readonly kept = inject(KeptPurchases);
  private readonly notices = inject(Notices);
  /** At hand from the start: the network may go as soon as the money is taken. */
  private readonly deliveries: Readonly<Record<Purchase['kind'], Delivery>> = {
    subscription: inject(SubscriptionDelivery),
    pdf: inject(PdfDelivery),
    order: inject(OrderDelivery),
  };

  /** What a page says in place of a way to pay where there is none. */
  readonly obstacle = this.checkout.isAvailable
    ? ''
    : 'This version of the app cannot take payments. Please write to us or call us to buy.';
  readonly isUnderway = signal(false);
  /** The checkouts of this run that have ended well; an older page must not sell their goods again. */
  readonly done = this.kept.done.asReadonly();
  private turn: Promise<unknown> = Promise.resolve();
  /** The pages that ask for it wait together. */
  private readonly rounds = new Map<string, Promise<readonly PurchaseEnd[]>>();
  private pause = FIRST_PAUSE;
  private clock?: ReturnType<typeof setTimeout>;

  /**
   * Without options, the goods are paid on delivery. The page only has to tell of the goods' arrival,
   * of a payment that is not confirmed and of an unclear order.
   */
  buy(purchase: Purchase, options?: PaymentOptions): Promise<PurchaseEnd | undefined> {
    return this.alone(() => this.begin(purchase, options));
  }

  /** Goes on from the buyer's word on whether an unclear order stands. */
  clear(purchase: KeptPurchase, stands: boolean): Promise<PurchaseEnd | undefined> {
    return this.alone(async () => {
      // It may have been settled since the buyer was asked.
      const isOpen = (await this.kept.of(purchase.account)).some(({ id }) => id === purchase.id);
      if (!isOpen) return undefined;
      if (stands) return this.end(purchase, 'done');
      return this.told(await this.finish({ ...purchase, isDoubtful: false }));
    });
  }

  /** Takes an account's earlier purchases as far as they go; the buyer reads what is new of them. */
  settle(account: string): Promise<readonly PurchaseEnd[]> {
    const underway = this.rounds.get(account);
    if (underway) return underway;
    const round = this.inTurn(async () => {
      const ends: PurchaseEnd[] = [];
      for (const earlier of await this.kept.of(account)) {
        const end = await this.finish(earlier);
        const news = newsOf(end);
        if (news && this.isThere(earlier)) {
          void this.notices.presentAlert(...news);
          await this.noteTold(end);
        }
        ends.push(end);
      }
      return ends;
    }).finally(() => this.rounds.delete(account));
    this.rounds.set(account, round);
    return round;
  }

  /** Answers nothing to a second tap. */
  private async alone<T>(work: () => Promise<T>): Promise<T | undefined> {
    if (this.isUnderway()) return undefined;
    this.isUnderway.set(true);
    this.pause = FIRST_PAUSE;
    try {
      return await this.inTurn(work);
    } finally {
      this.isUnderway.set(false);
    }
  }

  /** Two at a time could deliver the same goods twice. */
  private inTurn<T>(work: () => Promise<T>): Promise<T> {
    const done = this.turn.then(work);
    this.turn = done.catch(() => undefined).then(() => this.goOnLater());
    return done;
  }

  /** What stays open is taken up again while the app runs, less and less often. */
  private async goOnLater(): Promise<void> {
    clearTimeout(this.clock);
    const accounts = await this.kept.accounts();
    if (!accounts.length) return;
    this.clock = setTimeout(() => {
      this.pause *= 2;
      for (const account of accounts) void this.settle(account);
    }, this.pause);
  }

  private async begin(
    purchase: Purchase,
    options: PaymentOptions | undefined,
  ): Promise<PurchaseEnd | undefined> {
    if (this.done().has(purchase.id)) return undefined;
    if (!this.isThere(purchase)) {
      await this.notices.presentAlert('You are signed out', 'Please sign in again to buy.');
      return undefined;
    }
    for (const earlier of await this.kept.of(purchase.account)) {
      // Whoever changes from paying on delivery to paying now begins another purchase.
      const isOwn = earlier.id === purchase.id && !earlier.confirmation === !purchase.confirmation;
      // What was chosen last counts, such as another address.
      const end = await this.finish(isOwn ? { ...earlier, goods: purchase.goods } : earlier);
      if (!this.isThere(purchase)) return undefined;
      if (end.status === 'done') {
        if (isOwn) return end;
        await this.notices.presentAlert(...completedInstead(earlier));
        return { ...end, status: 'earlier' };
      }
      if (isOwn && !purchase.confirmation && end.status !== 'unclear') return this.told(end);
      if (end.status === 'nothing') {
        const news = newsOf(end);
        if (news) await this.notices.presentAlert(...news);
      } else if (!earlier.isWaived && !(await this.mayGoOn(end))) return undefined;
    }
    return this.start(purchase, options);
  }

  private async start(
    purchase: Purchase,
    options: PaymentOptions | undefined,
  ): Promise<PurchaseEnd | undefined> {
    const attempt = crypto.randomUUID();
    const begun = await this.keep({
      ...purchase,
      attempt,
      state: options ? 'paying' : 'confirmed',
    });
    const result = options && (await this.checkout.open(options, attempt));
    return this.told(await this.finish(begun, result), result);
  }

  /** Answers nothing once the buyer has signed out: whoever is there now has no part in it. */
  private async told(end: PurchaseEnd, result?: PaymentResult): Promise<PurchaseEnd | undefined> {
    if (!this.isThere(end.purchase)) return undefined;
    await this.noteTold(end);
    const answer = answerOf(end, result);
    if (answer) await this.notices.presentAlert(...answer);
    return end;
  }

  private isThere({ account }: Purchase): boolean {
    return this.kept.present.includes(account);
  }

  /** Of a purchase that stays as it is, the buyer hears once. */
  private async noteTold(end: PurchaseEnd): Promise<void> {
    const hasEnded = end.status === 'done' || end.status === 'nothing';
    if (!hasEnded) await this.keep({ ...end.purchase, told: stateOf(end) });
  }

  /** Takes a purchase as far as it goes now: found, confirmed, delivered. */
  private async finish(purchase: KeptPurchase, result?: PaymentResult): Promise<PurchaseEnd> {
    if (purchase.isDelivered) return this.end(purchase, 'done');
    let now = purchase;
    if (now.state === 'paying') {
      const known =
        result && result.status !== 'unknown' ? result : await this.checkout.find(now.attempt);
      if (known.status === 'unknown') return { status: 'open', purchase: now };
      if (known.status !== 'success') return this.end(now, 'nothing');
      now = await this.keep({ ...now, state: 'paid', paymentId: known.paymentId });
    }
    const delivery = this.deliveries[now.kind];
    if (now.state === 'paid') {
      const tried = await this.keep({ ...now, isDoubtful: true });
      const isConfirmed = await this.confirm(now, result ? undefined : EARLIER_SECONDS);
      if (isConfirmed === undefined) return { status: 'open', purchase: tried };
      // A payment that is settled already may be answered for like one that never was.
      if (!isConfirmed && !(now.isDoubtful && (await this.hasArrived(now)))) {
        return { status: 'unconfirmed', purchase: tried };
      }
      now = await this.keep({ ...now, state: 'confirmed', isDoubtful: false });
    }
    const tried = await this.keep({ ...now, isDoubtful: true });
    const delivered = await delivery.deliver(now);
    if (delivered.status === 'done') return this.end(now, 'done');
    if (delivered.status !== 'refused') return { status: delivered.status, purchase: tried };
    const { reason } = delivered;
    if (!now.paymentId) return { ...(await this.end(now, 'nothing')), reason };
    return { status: 'open', purchase: await this.keep({ ...now, isDoubtful: false }), reason };
  }

  /**
   * Only the buyer's own session can tell; and once the buyer has paid again, nobody knows for which
   * payment the goods came.
   */
  private async hasArrived(purchase: KeptPurchase): Promise<boolean | undefined> {
    const underway = await this.kept.of(purchase.account);
    if (!this.isThere(purchase) || underway.some(({ isWaived }) => isWaived)) return false;
    return this.deliveries[purchase.kind].hasArrived?.(purchase);
  }

  /** Answers nothing when nobody knows whether the server took notice. */
  private async confirm(purchase: KeptPurchase, seconds?: number): Promise<boolean | undefined> {
    const { paymentId, confirmation: request } = purchase;
    if (!request) return true;
    const outcome = await this.server.post(request.path, {
      success: null,
      form: { paymentId, ...request.form },
      read: confirmation,
      notices: SILENT,
      seconds,
    });
    if (!outcome.ok) return undefined;
    const { err_code, status } = outcome.reply;
    return err_code ? err_code === CONFIRMED : status === assumed.shop.paid;
  }

  private async end(purchase: KeptPurchase, status: 'done' | 'nothing'): Promise<PurchaseEnd> {
    if (this.isThere(purchase)) await this.kept.remove(purchase);
    // Whoever has signed out is to read of it at the next sign-in, when a refusal shows once more.
    else await this.keep({ ...purchase, isDelivered: status === 'done' });
    if (status === 'done') this.kept.done.update((done) => new Set([...done, purchase.id]));
    return { status, purchase };
  }

  private async keep(purchase: KeptPurchase): Promise<KeptPurchase> {
    await this.kept.put(purchase);
    return purchase;
  }

  /** Asks whether to buy although an earlier purchase is open; that one then stops nothing any more. */
  private async mayGoOn(end: PurchaseEnd): Promise<boolean> {
    const { purchase } = end;
    await this.noteTold(end);
    if (!(await this.notices.confirm(...questionOf(end)))) return false;
    await this.kept.remove(purchase);
    if (purchase.confirmation || end.status === 'open') {
      await this.keep({ ...purchase, id: purchase.attempt, isWaived: true });
    }
    return true;
  }
}
