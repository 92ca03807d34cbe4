import { inject, Injectable, signal } from '@angular/core';
import { Locks } from '../../device/locks';
import { PaymentCheckout, type PaymentOptions, type PaymentResult } from '../../device/payment';
import { assumed } from '../../environments/assumptions';
import { MainServer, SILENT } from '../main-server';
import { Notices } from '../notices';
import { asText, recordOf } from '../reading';
import {
  EARLIER_SECONDS,
  KeptPurchases,
  newsIn,
  type Delivery,
  type KeptPurchase,
  type Purchase,
} from './kept-purchases';
import { OrderDelivery } from './order-delivery';
import {
  answerOf,
  completedInstead,
  newsOf,
  NO_ROOM,
  questionOf,
  type Words,
} from './payment-words';
import { PdfDelivery } from './pdf-delivery';
import { SubscriptionDelivery } from './subscription-delivery';

/** The shop and the library keep their word for a payment in different places. */
const confirmation = recordOf({ err_code: asText, status: asText });
const CONFIRMED = 'SUCCESS';

/** After how many milliseconds open purchases are taken up again for the first time. */
const FIRST_PAUSE = 60_000;

/** After how many milliseconds a buyer reads why nothing happens. */
const PATIENCE = 5000;

/** What is being bought, and what the page that sells it knows. */
export interface Sale {
  readonly purchase: Purchase;
  /** Nothing where the goods are paid on delivery. */
  readonly options?: PaymentOptions;
  /** Whether the buyer still sees the checkout. */
  readonly isSeen: () => Promise<boolean>;
  /** Since when the checkout has shown what it shows: whatever was bought later is news to its buyer. */
  readonly asOf: number;
}

/** What has come of a sale. Another purchase, begun earlier, may have been completed in its place. */
export type Bought = Pick<KeptPurchase, 'paymentId'> & {
  readonly state: KeptPurchase['state'] | 'earlier';
};

/** How a purchase ended for now. */
interface End {
  /** What its buyer is to read at the checkout, and what that page then gets. */
  readonly words?: Words;
  readonly bought?: Bought;
  /** What a buyer reads who has left it. */
  readonly news?: Words;
}

/**
 * Buying: through the payment gateway or on delivery. What can be repeated without harm is repeated by
 * itself: asking the gateway, confirming a payment, reading a list. An order that may have been sent is
 * never sent again without the buyer's word, and no money is asked for beside money that may have been
 * taken. Whoever holds an account's lock reads its purchases anew before acting on them.
 */
@Injectable({ providedIn: 'root' })
export class Payments {
  private readonly checkout = inject(PaymentCheckout);
  private readonly server = inject(MainServer);
  private readonly kept = inject(KeptPurchases);
  private readonly notices = inject(Notices);
  private readonly locks = inject(Locks);
  private readonly orders = inject(OrderDelivery);
  /** At hand from the start: the network may go as soon as the money is taken. */
  private readonly deliveries: Readonly<Record<Purchase['kind'], Delivery>> = {
    subscription: inject(SubscriptionDelivery),
    pdf: inject(PdfDelivery),
    order: this.orders,
  };

  /** What a page says in place of a way to pay where there is none. */
  readonly obstacle = this.checkout.isAvailable
    ? ''
    : 'This version of the app cannot take payments. Please write to us or call us to buy.';
  /** The purchases that their buyers are waiting for. */
  readonly awaited = signal<ReadonlySet<string>>(new Set());
  /** What was bought; an older page must not sell it again. */
  readonly done = this.kept.done;
  /** The pages that ask for it wait together. */
  private readonly rounds = new Map<string, Promise<readonly KeptPurchase[]>>();
  /** When the buyer has read of a purchase last. */
  private readAt = 0;
  private pause = FIRST_PAUSE;
  private clock?: ReturnType<typeof setTimeout>;

  /** Answers only a page that is still seen, which then says what has come of it; others need not. */
  async buy(sale: Sale): Promise<Bought | undefined> {
    // What was read of before the tap is no news.
    const asOf = Math.max(sale.asOf, this.readAt);
    const end = await this.alone(sale.purchase, () => this.begin({ ...sale, asOf }));
    // Asked last of all: nobody may go back between this answer and what the page makes of it.
    const isSeen = await sale.isSeen();
    await this.say(isSeen ? end?.words : end?.news);
    return isSeen ? end?.bought : undefined;
  }

  /** Goes on from the buyer's word on whether an order that was sent stands. */
  async decide(asked: KeptPurchase, stands: boolean): Promise<void> {
    const end = await this.alone(asked, async (): Promise<End | undefined> => {
      let now = await this.unchanged(asked);
      if (!now) return undefined;
      // It may have come to the list while the buyer looked.
      now = stands ? this.orders.placed(now) : await this.finish(now);
      if (now.state !== 'done') now = await this.finish({ ...now, state: 'confirmed' });
      await this.note(now);
      return { words: answerOf(now) };
    });
    await this.say(end?.words);
  }

  /** Forgets an order that the shop refused, once its buyer has settled the payment with the office. */
  async putAway(asked: KeptPurchase): Promise<void> {
    await this.alone(asked, async () => {
      const now = await this.unchanged(asked);
      if (now) await this.note({ ...now, state: 'nothing' });
    });
  }

  /** Answers nothing where it was settled, or sent again, since the buyer was asked about it. */
  private async unchanged(asked: KeptPurchase): Promise<KeptPurchase | undefined> {
    const underway = await this.kept.underway(asked.account);
    return underway.find(
      ({ attempt, state, until }) =>
        attempt === asked.attempt && state === asked.state && until === asked.until,
    );
  }

  /** Takes an account's earlier purchases as far as they go; the buyer reads what is new of them. */
  settle(account: string): Promise<readonly KeptPurchase[]> {
    const running = this.rounds.get(account);
    if (running) return running;
    const round = this.hold(account, async () => {
      const settled: KeptPurchase[] = [];
      for (const earlier of await this.kept.underway(account)) {
        const now = await this.finish(earlier);
        const news = newsOf(now);
        if (news || now.state === 'nothing') await this.note(now);
        if (this.isThere(now)) void this.say(news);
        settled.push(now);
      }
      return settled;
    }).finally(() => this.rounds.delete(account));
    this.rounds.set(account, round);
    return round;
  }

  /** Answers nothing to a second tap. */
  private async alone<T>(
    { id, account }: Purchase,
    work: () => Promise<T>,
  ): Promise<T | undefined> {
    if (this.awaited().has(id)) return undefined;
    this.awaited.update((ids) => new Set([...ids, id]));
    this.pause = FIRST_PAUSE;
    const reason = 'Another purchase of yours is still open, perhaps in another window.';
    const clock = setTimeout(() => this.notices.presentToast(reason), PATIENCE);
    try {
      return await this.hold(account, () => {
        clearTimeout(clock);
        return work();
      });
    } finally {
      this.awaited.update((ids) => new Set([...ids].filter((other) => other !== id)));
    }
  }

  private hold<T>(account: string, work: () => Promise<T>): Promise<T> {
    return this.locks.hold(account, work).finally(() => this.goOnLater());
  }

  /** What stays open is taken up again while the app runs, less and less often. */
  private async goOnLater(): Promise<void> {
    clearTimeout(this.clock);
    const accounts = await this.kept.accounts();
    if (!accounts.length) return;
    clearTimeout(this.clock);
    this.clock = setTimeout(() => {
      this.pause *= 2;
      for (const account of accounts) void this.settle(account);
    }, this.pause);
  }

  private async begin({ purchase, options, isSeen, asOf }: Sale): Promise<End> {
    if (!this.isThere(purchase)) {
      return { words: ['You are signed out', 'Please sign in again to buy.'] };
    }
    for (const earlier of await this.kept.underway(purchase.account)) {
      if (earlier.waivedFor === purchase.id) continue;
      const isOwn = earlier.id === purchase.id;
      const now = await this.finish(earlier);
      if (!this.isThere(purchase)) return {};
      if (now.state === 'done') continue;
      if (now.state === 'nothing') {
        const news = newsOf(now);
        await this.note(now);
        await this.say(news);
      } else if (isOwn && now.state !== 'unconfirmed') return this.answer(now);
      else if (!(await this.mayGoOn(now, purchase))) return {};
    }
    // Whoever has left meanwhile wants nothing more.
    if (!(await isSeen())) return {};
    const bought = await this.kept.boughtSince(purchase.account, asOf);
    const other = bought.at(-1);
    if (!other) return this.start(purchase, options);
    const own = bought.find(({ id }) => id === purchase.id);
    if (own) return this.answer(own);
    await this.note(other);
    const words = completedInstead(other);
    return { words, news: words, bought: { state: 'earlier' } };
  }

  private async start(purchase: Purchase, options: PaymentOptions | undefined): Promise<End> {
    const attempt = crypto.randomUUID();
    if (!options) {
      return this.answer(await this.finish({ ...purchase, attempt, state: 'confirmed' }));
    }
    const begun: KeptPurchase = { ...purchase, attempt, state: 'paying' };
    if (!(await this.kept.put(begun))) {
      await this.note({ ...begun, state: 'nothing' });
      return { words: ['Nothing was paid', NO_ROOM] };
    }
    const result = await this.checkout.open(options, attempt);
    return this.answer(await this.finish(begun, result), result);
  }

  /** Whoever is there in the buyer's place has no part in it; the buyer reads it at the next sign-in. */
  private async answer(now: KeptPurchase, result?: PaymentResult): Promise<End> {
    if (!this.isThere(now)) return {};
    const end = { words: answerOf(now, result), news: newsOf(now), bought: now };
    await this.note(now);
    return end;
  }

  private async say(words: Words | undefined): Promise<void> {
    if (!words) return;
    await this.notices.presentAlert(...words);
    this.readAt = Date.now();
  }

  /** Of a purchase that stays as it is, the buyer hears once. */
  private async note(now: KeptPurchase): Promise<void> {
    if (this.isThere(now)) await this.kept.put({ ...now, told: newsIn(now) });
  }

  private isThere({ account }: Purchase): boolean {
    return this.kept.present.includes(account);
  }

  /** Takes a purchase as far as it goes now: found, confirmed, delivered. */
  private async finish(purchase: KeptPurchase, result?: PaymentResult): Promise<KeptPurchase> {
    let now = purchase;
    if (now.state === 'paying') {
      const isKnown = result && result.status !== 'unknown';
      now = await this.keep(foundBy(isKnown ? result : await this.checkout.find(now.attempt), now));
    }
    if (now.state === 'paid' || now.state === 'unconfirmed') {
      now = await this.keep({ ...now, state: await this.confirm(now, !!result) });
    }
    if (now.state === 'confirmed' || now.state === 'sent' || now.state === 'refused') {
      now = await this.keep(await this.deliveries[now.kind].deliver(now));
    }
    return now;
  }

  private async confirm(
    purchase: KeptPurchase,
    isFirst: boolean,
  ): Promise<'confirmed' | 'unconfirmed' | 'paid'> {
    const { paymentId, confirmation: request } = purchase;
    const outcome = await this.server.post(request!.path, {
      success: null,
      form: { paymentId, ...request!.form },
      read: confirmation,
      notices: SILENT,
      seconds: isFirst ? undefined : EARLIER_SECONDS,
    });
    if (!outcome.ok) return 'paid';
    const { err_code, status } = outcome.reply;
    if (err_code ? err_code === CONFIRMED : status === assumed.shop.paid) return 'confirmed';
    if (isFirst) return 'unconfirmed';
    // A payment that is settled already may be answered for like one that never was.
    const hasArrived = await this.hasArrived(purchase);
    if (hasArrived === undefined) return 'paid';
    return hasArrived ? 'confirmed' : 'unconfirmed';
  }

  /** Answers nothing when that cannot be learned now; only the buyer's own session can tell. */
  private async hasArrived(purchase: KeptPurchase): Promise<boolean | undefined> {
    const delivery = this.deliveries[purchase.kind];
    if (!delivery.hasArrived) return false;
    // Once the buyer has paid again, nobody knows for which payment the goods came.
    const underway = await this.kept.underway(purchase.account);
    if (underway.some(({ waivedFor }) => waivedFor)) return false;
    return this.isThere(purchase) ? delivery.hasArrived(purchase) : undefined;
  }

  private async keep(purchase: KeptPurchase): Promise<KeptPurchase> {
    await this.kept.put(purchase);
    return purchase;
  }

  /** Asks whether to buy although an earlier purchase is open; the answer holds for this purchase alone. */
  private async mayGoOn(earlier: KeptPurchase, wanted: Purchase): Promise<boolean> {
    await this.note(earlier);
    if (!(await this.notices.confirm(...questionOf(earlier, wanted)))) return false;
    await this.kept.put({ ...earlier, told: newsIn(earlier), waivedFor: wanted.id });
    return true;
  }
}

function foundBy(known: PaymentResult, purchase: KeptPurchase): KeptPurchase {
  if (known.status === 'unknown') return purchase;
  if (known.status !== 'success') return { ...purchase, state: 'nothing' };
  return { ...purchase, state: 'paid', paymentId: known.paymentId };
}
