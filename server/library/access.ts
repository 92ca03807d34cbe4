/*
 * Turns an account's active subscriptions into a test for cases, worked out once so that it can be
 * run over many.
 */
import type { Account } from '../accounts';
import { journalCodes } from '../subscriptions';
import type { Case } from './cases';

/** Tells which cases an account's subscriptions open. */
export function readableBy(account: Account | undefined): (found: Case) => boolean {
  // No account means no scopes, so nothing is readable. A `courtId` of "a+b" opens courts a and b,
  // and cases of supreme rank stay open despite it.
  const scopes = (account?.activeSubscriptions ?? []).map((subscription) => ({
    journals: journalCodes(subscription),
    courtIds: subscription.courtId ? subscription.courtId.split('+') : undefined,
  }));
  return ({ journal, court }) =>
    scopes.some(
      ({ journals, courtIds }) =>
        journals.includes(journal.code) &&
        (!courtIds || court.rank === 'supreme' || courtIds.includes(court.id)),
    );
}
