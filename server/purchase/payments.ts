import { randomBytes, randomUUID } from 'node:crypto';
import { refused } from '../http';

interface Order {
  /** In rupees, tax included. */
  readonly amount: number;
  readonly deliver: () => void;
  paid: boolean;
}

interface Payment {
  readonly amount: number;
  order?: Order;
}

const orders = new Map<string, Order>();
/** What the gateway has taken. */
const payments = new Map<string, Payment>();
/** What became of each attempt to pay that a client has named: a payment's id, or "" once it is closed. */
const attempts = new Map<string, string>();

export function resetPayments(): void {
  orders.clear();
  payments.clear();
  attempts.clear();
}

/** Answers the reference under which the order is to be paid; it is delivered once. */
export function placeOrder(amount: number, deliver: () => void): string {
  const reference = randomUUID();
  orders.set(reference, { amount, deliver, paid: false });
  return reference;
}

/** Takes money as the gateway does, at most once for an attempt, and answers the payment's id. */
export function takePayment(amount: number, attempt = randomUUID() as string): string {
  const known = attempts.get(attempt);
  if (known !== undefined) return known;
  const id = `pay_${randomBytes(7).toString('hex')}`;
  payments.set(id, { amount });
  attempts.set(attempt, id);
  return id;
}

/** Answers the payment that came of an attempt; one that is asked for and has none takes no money any more. */
export function findPayment(attempt: string): string {
  const id = attempts.get(attempt) ?? '';
  attempts.set(attempt, id);
  return id;
}

/** Clients repeat a confirmation whose answer they missed, and pay anew only after "error". */
export function confirmPayment(form: URLSearchParams) {
  const payment = payments.get(form.get('paymentId') ?? '');
  const order = orders.get(form.get('reference_no') ?? '');
  if (!payment) return { err_code: 'error' };
  // The shop keeps its orders by itself and asks only whether the money came.
  if (!form.has('reference_no')) return { status: 'SUCCESS' };
  if (!order || payment.order !== order) {
    if (!order || order.paid || payment.order || payment.amount !== order.amount)
      return { err_code: refused };
    payment.order = order;
    order.paid = true;
    order.deliver();
  }
  return { err_code: 'SUCCESS' };
}
