import type { Account } from '../accounts';
import { refused } from '../http';
import { withTax } from '../purchase/plans';
import type { Referral } from './referral';
import { referralsBy } from './referrals';

/** Paid out after a month, when the purchase can no longer be returned. */
const billingCycle = 30 * 24 * 60 * 60 * 1000;

interface Bonus {
  readonly referral: Referral;
  readonly journal: string;
  readonly price: number;
  readonly bought: Date;
  readonly amount: number;
  readonly due: Date;
  readonly paid: boolean;
}

function bonusesOf({ email }: Account): readonly Bonus[] {
  return referralsBy(email).flatMap((referral) => {
    const { purchase } = referral;
    if (!purchase) return [];
    const { journal, price, date } = purchase;
    const due = new Date(date.getTime() + billingCycle);
    const amount = Math.round(price / 10);
    return [{ referral, journal, price, bought: date, amount, due, paid: due <= new Date() }];
  });
}

const sum = (bonuses: readonly Bonus[]) => bonuses.reduce((total, { amount }) => total + amount, 0);

export function bonusTotals(account: Account) {
  const bonuses = bonusesOf(account);
  const paid = sum(bonuses.filter((bonus) => bonus.paid));
  const total = sum(bonuses);
  return {
    err_code: 'SUCCESS',
    total_bonus_price: total,
    paid_bonus_price: paid,
    pending_bonus_price: total - paid,
  };
}

export function ledgerRows(account: Account, category: string | null) {
  return bonusesOf(account)
    .filter(({ paid }) => category === 'total' || category === (paid ? 'paid' : 'pending'))
    .map(({ referral: { id, person }, amount, paid }) => ({
      user_id: id,
      fname: person.fname,
      lname: person.lname,
      bonusAmount: amount,
      bonusPaymentStatus: paid,
    }));
}

export function ledgerDetails(account: Account, id: string | null) {
  const bonus = bonusesOf(account).find(({ referral }) => referral.id === id);
  if (!bonus) return { err_code: refused };
  const { journal, price, amount, paid, due, bought } = bonus;
  return {
    err_code: 'SUCCESS',
    journal,
    amount: withTax(price),
    bonusAmount: amount,
    bonusPaymentStatus: paid,
    dateOfBonusPayment: paid ? due.toISOString() : null,
    dateOfPayment: bought.toISOString(),
  };
}
