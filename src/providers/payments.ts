import { inject, Injectable } from '@angular/core';
import type { FormParams } from '../device/http';
import { PaymentCheckout, type PaymentOptions, type PaymentResult } from '../device/payment';
import { AsyncStore } from './async-store';
import { MainServer } from './main-server';
import { Notices } from './notices';

export interface Sale<Order> {
  /**
   * Whose payment for what this is, such as "shop/57". At most one payment is kept under it, and
   * nothing new is paid before that one is settled.
   */
  readonly account: string;
  readonly options: PaymentOptions;
  /** The request that has the server confirm the payment; the payment's id is added to its fields. */
  readonly path: string;
  readonly form?: FormParams;
  /** What is bought. It is kept with the payment, so it must survive as JSON. */
  readonly order: Order;
  /** What remains to be done for a confirmed order; asked for again until it answers true. */
  readonly deliver?: (order: Order) => Promise<boolean>;
}

/** Money that was taken and that the server has not settled yet. */
interface Payment<Order> {
  readonly paymentId: string;
  readonly path: string;
  readonly form?: FormParams;
  readonly order: Order;
  readonly confirmed?: boolean;
}

export type PaymentEnd<Order> =
  /** Paid, confirmed and delivered. The order is the one paid for, which may be an earlier one. */
  | { readonly status: 'settled'; readonly paymentId: string; readonly order: Order }
  /** The server does not know the payment, so nothing is kept. */
  | { readonly status: 'refused' }
  /** Paid, but not settled: the next try goes on with this payment. The user was told. */
  | { readonly status: 'unsettled' }
  /** Nothing was paid. The user was told. */
  | { readonly status: 'unpaid' };

/** The server's word for a payment that it does not know. */
const UNKNOWN = 'error';

/**
 * Paying through the gateway, never twice. A payment is kept, across a restart too, until the server
 * has answered for it; until then the next try repeats the confirmation instead of paying anew.
 */
@Injectable({ providedIn: 'root' })
export class Payments {
  private readonly checkout = inject(PaymentCheckout);
  private readonly server = inject(MainServer);
  private readonly store = inject(AsyncStore);
  private readonly notices = inject(Notices);
  private readonly underway = new Set<string>();
  /** The payments of this run of the app, which a full store may refuse. */
  private readonly held = new Map<string, unknown>();

  /** Answers nothing to a second tap while the first is dealt with. */
  async pay<Order>(sale: Sale<Order>): Promise<PaymentEnd<Order> | undefined> {
    if (this.underway.has(sale.account)) return undefined;
    this.underway.add(sale.account);
    try {
      const kept = (this.held.get(keyOf(sale)) ??
        (await this.store.get(keyOf(sale)))) as Payment<Order> | null;
      const earlier = kept && (await this.settle(sale, kept));
      return earlier && earlier.status !== 'refused' ? earlier : await this.payAnew(sale);
    } finally {
      this.underway.delete(sale.account);
    }
  }

  private async payAnew<Order>(sale: Sale<Order>): Promise<PaymentEnd<Order>> {
    const { path, form, order } = sale;
    const result = await this.checkout.open(sale.options);
    if (result.status !== 'success') {
      await this.notices.presentAlert('Payment', reasonOf(result));
      return { status: 'unpaid' };
    }
    const payment = { paymentId: result.paymentId, path, form, order };
    await this.keep(sale, payment);
    return this.settle(sale, payment);
  }

  private async settle<Order>(
    sale: Sale<Order>,
    payment: Payment<Order>,
  ): Promise<PaymentEnd<Order>> {
    const { paymentId, path, form, order } = payment;
    if (!payment.confirmed) {
      const outcome = await this.server.post(path, {
        success: 'SUCCESS',
        form: { paymentId, ...form },
        wait: true,
      });
      if (!outcome.ok && outcome.failure.code === UNKNOWN) {
        await this.forget(sale);
        return { status: 'refused' };
      }
      if (!outcome.ok) return this.leaveUnsettled(paymentId);
      await this.keep(sale, { ...payment, confirmed: true });
    }
    if (sale.deliver && !(await sale.deliver(order))) return this.leaveUnsettled(paymentId);
    await this.forget(sale);
    return { status: 'settled', paymentId, order };
  }

  /** The money is taken: a full store must not keep it from being confirmed. */
  private async keep<Order>(sale: Sale<Order>, payment: Payment<Order>): Promise<void> {
    this.held.set(keyOf(sale), payment);
    await this.store.set(keyOf(sale), payment).catch(console.error);
  }

  private async forget<Order>(sale: Sale<Order>): Promise<void> {
    this.held.delete(keyOf(sale));
    await this.store.remove(keyOf(sale));
  }

  private async leaveUnsettled(paymentId: string): Promise<{ status: 'unsettled' }> {
    await this.notices.presentAlert(
      'Your payment is safe',
      `It has been taken, but the order could not be completed yet. Please try again: you will not be charged a second time. If this goes on, contact us and name the payment ${paymentId}.`,
    );
    return { status: 'unsettled' };
  }
}

const keyOf = ({ account }: { readonly account: string }) => `payment/${account}`;

function reasonOf(result: Exclude<PaymentResult, { status: 'success' }>): string {
  return result.status === 'dismissed'
    ? 'dismissed'
    : `${result.description} (Error ${result.code})`;
}
