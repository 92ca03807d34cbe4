import type { PaymentResult } from '../../device/payment';
import { environment } from '../../environments/environment';
import { mayArrive, newsIn, type KeptPurchase, type Purchase } from './kept-purchases';

/** A heading and a text. */
export type Words = readonly [heading: string, text: string];

/** Of a purchase that could not be kept, a restart would know nothing, whatever was paid for it. */
export const NO_ROOM =
  'This device has no room to keep your purchase. Free some space, and try again.';

/** What to tell whoever has just tried to buy, and still sees the checkout. */
export function answerOf(purchase: KeptPurchase, result?: PaymentResult): Words | undefined {
  const { kind, state, reason } = purchase;
  if (state === 'nothing') {
    return [result ? 'Payment' : 'Order not placed', reason ?? reasonOf(result)];
  }
  if (state === 'refused') return ['Order not accepted', problemOf(purchase)];
  // It can be downloaded already; only the device has still to remember that.
  if (kind === 'pdf' && state === 'confirmed') return undefined;
  const isOpen = state === 'paying' || state === 'paid' || state === 'confirmed';
  return isOpen ? ['Not complete yet', openText(purchase)] : undefined;
}

/** What to tell of a purchase wherever its buyer is, unless the buyer knows it already. */
export function newsOf(purchase: KeptPurchase): Words | undefined {
  const { state, reason, told } = purchase;
  if (told === newsIn(purchase)) return undefined;
  switch (state) {
    case 'done':
      return ['Purchase complete', `${named(purchase)} has gone through.`];
    case 'sent':
      return ['Has your order arrived?', `${arrivalOf(purchase)} Please look at "My Order".`];
    case 'refused':
      return answerOf(purchase);
    case 'unconfirmed':
      return ['Payment not confirmed', problemOf(purchase)];
    case 'nothing':
      if (reason) return ['Order not placed', `${named(purchase)} was refused.${said(reason)}`];
      // Only whoever was told to wait still thinks of it.
      return told ? ['Nothing was paid', `${named(purchase)} was not taken.`] : undefined;
    default:
      return reason ? ['Not complete yet', openText(purchase)] : undefined;
  }
}

/** Why nobody knows whether an order stands. */
export const arrivalOf = ({ what }: KeptPurchase) =>
  `The shop did not answer to your order of ${what}.`;

/** What has become of the money for a purchase that does not go on, and how to ask for it. */
export function problemOf(purchase: KeptPurchase): string {
  const problem = PROBLEMS[purchase.state] ?? 'has been taken, but nothing was delivered yet';
  return `${named(purchase)} ${problem}.${said(purchase.reason)}${quoted(purchase)}`;
}

export function completedInstead(earlier: KeptPurchase): Words {
  return [
    'Your earlier purchase is complete',
    `${named(earlier)} has gone through. Nothing was bought or paid now.`,
  ];
}

/** Asks whether to buy although an earlier purchase is open. */
export function questionOf(
  purchase: KeptPurchase,
  wanted: Purchase,
): [...Words, readonly [no: string, yes: string]] {
  const heading = 'An earlier purchase is open';
  if (purchase.state === 'sent') {
    const late = mayArrive(purchase) ? ' It may still arrive.' : '';
    const question = `${arrivalOf(purchase)}${late} Look at "My Order" before you order again.`;
    return [heading, question, ['Cancel', 'Order again']];
  }
  const text = problemOf(purchase);
  return wanted.confirmation
    ? [heading, `${text} Do you want to pay once more now?`, ['No', 'Pay again']]
    : [heading, `${text} Do you want to order all the same?`, ['No', 'Order']];
}

const PROBLEMS: Partial<Record<KeptPurchase['state'], string>> = {
  paying: 'may have been taken, which the payment service cannot tell yet',
  paid: 'has been taken, but the server has not answered for it yet',
  unconfirmed: 'has been taken, but the server does not confirm it',
  refused: 'has been taken, but the shop does not accept the order',
};

/** Names a purchase with its sum, as the beginning of a sentence. */
function named({ amount, what, confirmation: isPaid }: Purchase): string {
  return isPaid ? `Your payment of ₹ ${amount} for ${what}` : `Your order of ${what}`;
}

function openText(purchase: KeptPurchase): string {
  const { state, what, reason } = purchase;
  const later = 'It goes on by itself as soon as that is possible';
  if (state === 'paying') {
    return `The payment service cannot tell yet whether you have paid for ${what}. ${later}: do not pay again.`;
  }
  return `Your payment is safe, but ${what} is not complete yet.${said(reason)} ${later}: you need not pay again.${quoted(purchase)}`;
}

function said(reason?: string): string {
  if (!reason) return '';
  return reason === NO_ROOM ? ` ${reason}` : ` The answer was: ${reason}`;
}

const quoted = ({ paymentId }: KeptPurchase) =>
  paymentId
    ? ` If you write to us about it (${environment.office.email}), name the payment ${paymentId}.`
    : '';

function reasonOf(result: PaymentResult | undefined): string {
  const isExplained = result && 'description' in result;
  return isExplained ? `${result.description} (Error ${result.code})` : 'dismissed';
}
