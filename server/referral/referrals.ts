import { accountByEmail, accountByMobile } from '../account-store';
import { refused } from '../http';
import type { Person, Purchase, Referral } from './referral';
import { sampleReferrals } from './samples';

/** The newest first. */
let referrals: readonly Referral[] = sampleReferrals();
let lastId = 9000;

export function resetReferrals(): void {
  referrals = sampleReferrals();
}

export const referralsBy = (email: string) => referrals.filter(({ by }) => by === email);

export function refer(by: string, person: Person): string {
  const refusal = refusalOf(person);
  if (refusal) return refusal;
  referrals = [{ id: String(++lastId), by, person, referred: new Date() }, ...referrals];
  return 'SUCCESS';
}

export function correct(by: string, id: string | null, person: Person): string {
  const referral = referralsBy(by).find((one) => one.id === id);
  if (!referral || referral.registered) return 'ERR_UPDATE';
  const refusal = refusalOf(person, referral);
  if (refusal) return refusal;
  referral.person = person;
  return 'SUCCESS';
}

export function noteRegistration(email: string): void {
  const referral = referralOf(email);
  if (referral) referral.registered ??= new Date();
}

/** Only the first purchase earns a bonus. */
export function notePurchase(email: string, purchase: Purchase): void {
  const referral = referralOf(email);
  if (referral) referral.purchase ??= { ...purchase, date: new Date() };
}

const sameAddress = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const referralOf = (email: string) =>
  referrals.find(({ person }) => sameAddress(person.email, email));

function refusalOf({ fname, lname, email, mobile }: Person, itself?: Referral): string | undefined {
  if (!fname || !lname || !email || !mobile) return refused;
  if (accountByEmail(email)?.confirmed) return 'EMAIL_EXIST';
  if (accountByMobile(mobile)?.confirmed) return 'MOBILE_EXIST';
  const others = referrals.filter((referral) => referral !== itself);
  const emailTaken = others.some(({ person }) => sameAddress(person.email, email));
  const mobileTaken = others.some(({ person }) => person.mobile === mobile);
  if (emailTaken && mobileTaken) return 'ALLREADY_REFERRED';
  if (emailTaken) return 'ALLREADY_REFERRED_EMAIL';
  return mobileTaken ? 'ALLREADY_REFERRED_MOBILE' : undefined;
}
