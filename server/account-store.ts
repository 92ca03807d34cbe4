/*
 * Keeps the accounts in one list in memory, which starts from the samples and lasts as long as the
 * process. Lookups scan that list and answer undefined when nothing matches.
 */
import { randomBytes } from 'node:crypto';
import { Account, type UserProfile } from './accounts';
import { sampleAccounts } from './sample-accounts';

let accounts = sampleAccounts();

export function resetAccounts(): void {
  accounts = sampleAccounts();
}

export function accountByEmail(email: string): Account | undefined {
  const wanted = email.trim().toLowerCase();
  return accounts.find((account) => account.email.toLowerCase() === wanted);
}

export function accountByMobile(mobile: string): Account | undefined {
  return accounts.find(({ profile }) => profile.mobile === mobile);
}

export function accountById(id: string): Account | undefined {
  return accounts.find((account) => account.id === id);
}

export function accountByToken(token: string): Account | undefined {
  return accounts.find(({ tokens }) => tokens.has(token));
}

export function addAccount(password: string, profile: UserProfile): Account {
  const account = new Account(randomBytes(6).toString('hex'), password, profile);
  account.confirmed = false;
  // An earlier account with the same address in any letter case drops out, so its tokens no longer
  // lead to an account.
  accounts = [
    ...accounts.filter(({ email }) => email.toLowerCase() !== profile.email.toLowerCase()),
    account,
  ];
  return account;
}
