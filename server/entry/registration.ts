/*
 * Registers accounts and confirms them with a code. Both ways of registering ask `refusalOf` first
 * and add an account only when it finds no reason to refuse. `confirm` then finds the account by
 * id and email together, marks it confirmed, notes the registration for referrals and gives it the
 * trial.
 */
import { accountByEmail, accountById, addAccount } from '../account-store';
import type { Account } from '../accounts';
import { refused } from '../http';
import { placesOf } from '../pincodes';
import { noteRegistration } from '../referral/referrals';
import { subscribe } from '../subscriptions';

export const oneTimeCode = '123456';
export const expiredCode = '000000';

const notReferred = 'you can not register until and unless you are referred by some other user.';

export function register(form: URLSearchParams) {
  const refusal = refusalOf(form);
  return refusal ? { err_code: refusal } : { err_code: 'success', id: newAccount(form).id };
}

/** Who has not confirmed a first registration may send another. */
export function registerMobile(form: URLSearchParams) {
  const refusal = refusalOf(form);
  if (refusal) return { err_code: refusal };
  // Looked up before `newAccount` runs, so it tells whether the address was there beforehand. A
  // confirmed one has already been refused, so a known address here is an unconfirmed one.
  const isKnown = accountByEmail(form.get('email') ?? '') !== undefined;
  return { err_code: isKnown ? 'MOBILE_UPDATED' : 'success', user_id: newAccount(form).id };
}

/** The first confirmation opens a free trial. */
export function confirm(form: URLSearchParams) {
  const account = addressedAccount(form);
  if (!account || form.get('smscode') !== oneTimeCode) return { err_code: 'ERR_USR_005' };
  // Sending the code again still answers SUCCESS, but neither notes the registration twice nor
  // replaces the subscriptions with a new trial.
  if (!account.confirmed) {
    account.confirmed = true;
    noteRegistration(account.email);
    const length = { duration: 7, unit: 'Days', endsIn: 7 } as const;
    account.profile.subscriptions = [
      subscribe({ journal: 'Comprehensive', description: 'Free Trial', ...length }),
    ];
  }
  return { err_code: 'SUCCESS' };
}

/** The account that a form names by both its id and its address. */
export function addressedAccount(form: URLSearchParams): Account | undefined {
  const account = accountById(form.get('id') ?? '');
  // Compares the objects themselves, so the id of one account with the address of another gives
  // undefined.
  return account && account === accountByEmail(form.get('email') ?? '') ? account : undefined;
}

/**
 * Gives the first reason that applies, so the order decides the code: a confirmed address with two
 * different passwords gets ERR_USR_001, not err_pass_mismatch.
 */
function refusalOf(form: URLSearchParams): string | undefined {
  const email = form.get('email')?.trim() ?? '';
  const password = form.get('password');
  if (!email || !password) return refused;
  if (email.startsWith('unreferred')) return notReferred;
  if (accountByEmail(email)?.confirmed) return 'ERR_USR_001';
  if (password !== form.get('repassword')) return 'err_pass_mismatch';
  if (!placesOf(form.get('pincode') ?? '').length) return 'err_invalid_pincode';
  return undefined;
}

/**
 * Expects a form that `refusalOf` has passed. The password is kept exactly as typed, while the
 * other fields are trimmed and become '' when missing.
 */
function newAccount(form: URLSearchParams): Account {
  const field = (name: string) => form.get(name)?.trim() ?? '';
  return addAccount(form.get('password') ?? '', {
    fname: field('firstname'),
    lname: field('lastname'),
    mobile: field('mobile'),
    phone: '',
    address: field('address'),
    city: field('city'),
    country: field('country'),
    pincode: field('pincode'),
    state: field('state'),
    email: field('email'),
    profileimage: 'opi/user/picture',
    subscriptions: [],
  });
}
