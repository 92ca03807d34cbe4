/*
 * Answers a search for cases by party name. A case counts if the account may read it, it meets the
 * query's conditions and any court given, and at least one name on the chosen side holds the words
 * searched.
 */
import type { Account } from '../accounts';
import { block } from '../listing';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { conditionsOf } from './conditions';
import { titleCased } from './stock/courts';
import { holding } from './suggest';

/** Cases by the names of their parties, the newest first. */
export function partyIndex(query: URLSearchParams, account: Account) {
  const court = query.get('court');
  const holds = holding(query.get('q') ?? '');
  const mayRead = readableBy(account);
  const meets = conditionsOf(query);
  // The filters make new arrays, so `reverse` leaves the shared `cases` in their order.
  const hits = cases
    .filter((found) => mayRead(found) && meets(found))
    .filter((found) => !court || titleCased(found.court) === court)
    .filter((found) => partiesOf(found, query.get('searchIn')).some(holds))
    .reverse();
  return {
    err_code: 'success',
    count: hits.length,
    cases: block(hits, query).map((found) => ({
      id: found.id,
      citation_orig: found.citation,
      courts: found.court.name,
      appnominals: found.appellants,
      resnominals: found.respondents,
    })),
  };
}

/**
 * A side left out means both, while an unknown one gives no names, so such a search finds nothing.
 */
function partiesOf({ appellants, respondents }: Case, side: string | null): readonly string[] {
  switch (side) {
    case 'petitioner':
      return appellants;
    // Spelled as clients send it.
    case 'respondant':
      return respondents;
    case 'both':
    case null:
      return [...appellants, ...respondents];
    default:
      return [];
  }
}
