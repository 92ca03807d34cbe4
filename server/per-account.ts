import type { Account } from './accounts';

/** What each account has for itself; the new accounts after a reset begin afresh. */
export function perAccount<T>(make: (account: Account) => T): (account: Account) => T {
  const made = new WeakMap<Account, { readonly value: T }>();
  return (account) => {
    const known = made.get(account) ?? { value: make(account) };
    made.set(account, known);
    return known.value;
  };
}
