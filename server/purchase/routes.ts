/*
 * Connects the shop's requests to plans, packages of courts and payments. Buying only places an
 * order: the account stays as it is until a confirmation matches a payment to that order, which
 * then runs the delivery kept with it. Delivery adds the subscription and passes the purchase on
 * to the referrals.
 */
import type { Account } from '../accounts';
import { get, open, refused, signedIn, type Route } from '../http';
import { notePurchase } from '../referral/referrals';
import { isActive, subscribeFrom, type SubscriptionRecord } from '../subscriptions';
import { courtList, courtOffer, courtPackage } from './court-packages';
import { confirmPayment, placeOrder } from './payments';
import { planList, planOffer, taxPercent, withTax, type Offer } from './plans';

export const purchaseRoutes: readonly Route[] = [
  open('GET', 'opi/o/subscription', () => ({ json: planList() })),
  get('api/subscription/court_list', () => ({ json: courtList() })),
  signedIn('POST', 'api/subscription/getCourtwisePackageDetails', ({ query }) => ({
    json: courtPackage(query),
  })),
  signedIn('POST', 'api/subscription/buy', ({ account, form }) => {
    const id = form.get('subId') ?? '';
    // At most one of the two can match, as plan ids are numbers and package ids carry a prefix.
    const offer = planOffer(id) ?? courtOffer(id);
    return { json: offer ? order(account, offer) : { err_code: refused } };
  }),
  open('POST', 'opi/transaction/mconfirm', ({ form }) => ({ json: confirmPayment(form) })),
];

function order(account: Account, offer: Offer) {
  const { fname, lname, email, address, pincode, city, country, mobile } = account.profile;
  // The amount shown and the amount ordered must be the same value, since a confirmation demands
  // an exact match with the payment.
  const amount = withTax(offer.price);
  return {
    err_code: 'SUCCESS',
    tax: taxPercent,
    postParams: {
      name: `${fname} ${lname}`,
      email,
      address,
      postal_code: pincode,
      city,
      reference_no: placeOrder(amount, () => deliver(account, offer)),
      country,
      phone: mobile,
      description: `${offer.journal}, ${offer.duration} ${offer.unit}`,
      amount,
    },
  };
}

/** Stands first from now on: an account whose first subscription is a free trial counts as trying. */
function deliver({ profile }: Account, offer: Offer): void {
  // One plan is listed with its type in small letters; the record needs capitals.
  const type = offer.type.toUpperCase() as SubscriptionRecord['type'];
  // The spread also carries `courtId` over, which limits the subscription to the courts bought.
  const bought = subscribeFrom(endOf(profile.subscriptions, offer), { ...offer, type });
  profile.subscriptions = [bought, ...profile.subscriptions];
  notePurchase(profile.email, { journal: offer.journal, price: offer.price, ends: bought.end });
}

/** A renewal begins where what runs of the same plan ends. */
function endOf(owned: readonly SubscriptionRecord[], { journal, sub }: Offer): Date {
  // A free trial is left out, so what is bought during one begins at once. Plans count as the same
  // when both `journal` and `sub` agree.
  const ends = owned
    .filter((record) => isActive(record) && record.description !== 'Free Trial')
    .filter((record) => record.journal === journal && record.sub === sub)
    .map(({ end }) => new Date(end).getTime() + 1000);
  // With nothing to renew the current time stands alone; otherwise the latest end wins, plus the
  // second added above so that the periods do not overlap.
  return new Date(Math.max(Date.now(), ...ends));
}
