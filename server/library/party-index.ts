import type { Account } from '../accounts';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { conditionsOf } from './conditions';
import { block, holding } from './listing';
import { courts } from './stock/courts';

/** Cases by the names of their parties, the newest first. */
export function partyIndex(query: URLSearchParams, account: Account) {
  const court = query.get('court')?.toLowerCase();
  const holds = holding(query.get('q'));
  const hits = readable(query, account)
    .filter((found) => !court || found.court.name.toLowerCase() === court)
    .filter((found) => partiesOf(found, query.get('searchIn')).some(holds))
    .reverse();
  return {
    err_code: 'success',
    count: hits.length,
    cases: block(hits, query.get('offset')).map((found) => ({
      id: found.id,
      citation_orig: found.citation,
      courts: found.court.name,
      appnominals: found.appellants,
      resnominals: found.respondents,
    })),
  };
}

/** The courts by which the party index can be narrowed. */
export function partyCourts(query: URLSearchParams, account: Account) {
  const present = new Set(readable(query, account).map(({ court }) => court));
  const holds = holding(query.get('q'));
  const left = courts.filter((court) => present.has(court) && holds(court.name));
  const shown = block(left, query.get('offset'), query.get('limit'));
  return {
    err_code: 'success',
    courts: Object.fromEntries(shown.map(({ id, name }) => [id, name])),
  };
}

function readable(query: URLSearchParams, account: Account): Case[] {
  const mayRead = readableBy(account);
  const meets = conditionsOf(query);
  return cases.filter((found) => mayRead(found) && meets(found));
}

function partiesOf({ appellants, respondents }: Case, side: string | null): readonly string[] {
  if (side === 'petitioner') return appellants;
  // Spelled as clients send it.
  return side === 'respondant' ? respondents : [...appellants, ...respondents];
}
