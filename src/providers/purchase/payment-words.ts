import type { PaymentResult } from '../../device/payment';
import type { KeptPurchase, Purchase, PurchaseEnd } from './kept-purchases';

/** A heading and a text. */
type Words = readonly [heading: string, text: string];

/** What a buyer who has heard it need not hear again. */
export const stateOf = ({ status, reason }: PurchaseEnd) => reason ?? status;

/** What to tell whoever has just tried to buy. */
export function answerOf(end: PurchaseEnd, result?: PaymentResult): Words | undefined {
  if (end.status === 'open') return ['Not complete yet', openText(end)];
  if (end.status !== 'nothing') return undefined;
  return [result ? 'Payment' : 'Order not placed', end.reason ?? reasonOf(result)];
}

/** What to tell of a purchase that went on by itself, unless its buyer knows it already. */
export function newsOf(end: PurchaseEnd): Words | undefined {
  const { status, purchase, reason } = end;
  if (purchase.told === stateOf(end)) return undefined;
  switch (status) {
    case 'done':
      return ['Purchase complete', `${named(purchase)} has gone through.`];
    case 'unclear': {
      const question = `The shop did not answer to your order of ${purchase.what}. Please look at "My Order".`;
      return ['Has your order arrived?', question];
    }
    case 'unconfirmed': {
      const problem = `${named(purchase)} has been taken, but the server does not confirm it.`;
      return ['Payment not confirmed', problem + quoted(purchase)];
    }
    case 'open':
      return reason ? ['Not complete yet', openText(end)] : undefined;
    case 'nothing':
      if (reason) {
        return ['Order not placed', `${named(purchase)} was refused. The answer was: ${reason}`];
      }
      // Only whoever was told to wait still thinks of it.
      return purchase.told ? ['Nothing was paid', `${named(purchase)} was not taken.`] : undefined;
    default:
      return undefined;
  }
}

export function completedInstead(earlier: KeptPurchase): Words {
  return [
    'Your earlier purchase is complete',
    `${named(earlier)} has gone through. Nothing was bought or paid now.`,
  ];
}

/** Asks whether to buy although an earlier purchase is open. */
export function questionOf(end: PurchaseEnd): [...Words, readonly [no: string, yes: string]] {
  const { purchase, status } = end;
  const heading = 'An earlier purchase is open';
  if (purchase.confirmation) return [heading, paidQuestion(end), ['No', 'Pay again']];
  if (status === 'open') {
    const question = `The shop has not answered to your order of ${purchase.what} yet; it goes on by itself. Do you want to place another order beside it?`;
    return [heading, question, ['No', 'Yes']];
  }
  const question = `${named(purchase)} may have arrived at the shop already. Look at "My Order" before you order again.`;
  return [heading, question, ['Cancel', 'Order again']];
}

/** Names a purchase with its sum, as the beginning of a sentence. */
function named({ amount, what, confirmation: isPaid }: Purchase): string {
  return isPaid ? `Your payment of ₹ ${amount} for ${what}` : `Your order of ${what}`;
}

function paidQuestion({ status, purchase, reason }: PurchaseEnd): string {
  const problem = {
    paying: 'may have been taken, which the payment service cannot tell yet',
    paid:
      status === 'unconfirmed'
        ? 'has been taken, but the server does not confirm it'
        : 'has been taken, but the server has not answered for it yet',
    confirmed:
      status === 'unclear'
        ? 'has been taken, and what you ordered may stand already under "My Order"'
        : 'has been taken, but what you bought has not been delivered yet',
  }[purchase.state];
  return `${named(purchase)} ${problem}.${said(reason)}${quoted(purchase)} Do you want to pay once more now?`;
}

function openText({ purchase, reason }: PurchaseEnd): string {
  const later = 'It goes on by itself as soon as that is possible';
  if (!purchase.confirmation) return `The shop has not answered to your order yet. ${later}.`;
  if (purchase.state === 'paying') {
    return `The payment service cannot tell yet whether you have paid for ${purchase.what}. ${later}: do not pay again.`;
  }
  return `Your payment is safe, but ${purchase.what} is not complete yet.${said(reason)} ${later}: you need not pay again.${quoted(purchase)}`;
}

const said = (reason?: string) => (reason ? ` The answer was: ${reason}` : '');

const quoted = ({ paymentId }: KeptPurchase) =>
  paymentId ? ` If you write to us about it, name the payment ${paymentId}.` : '';

function reasonOf(result: PaymentResult | undefined): string {
  const isExplained = result && 'description' in result;
  return isExplained ? `${result.description} (Error ${result.code})` : 'dismissed';
}
