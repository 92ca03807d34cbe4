/*
 * Finds cases by id or citation and shapes them for the client. The lookups give undefined for
 * what they do not know, and the views accept that, so a route can pass the one straight into the
 * other. Both maps are built once, when the module loads.
 */
import type { Account } from '../accounts';
import { dayFirst } from '../calendar';
import { refused } from '../http';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { judgement } from './judgement';
import { headnote } from './report';

const byId = new Map(cases.map((found) => [found.id, found]));
/**
 * Each citation of a case, its own and the equivalent ones, leads to the same object.
 */
const byCitation = new Map(
  cases.flatMap((found) =>
    [found.citation, ...found.equivalent].map((citation) => [citation, found]),
  ),
);

export const caseById = (id: string | null) => byId.get(id ?? '');
export const caseByCitation = (citation: string | null) => byCitation.get(citation ?? '');

export function caseView(found: Case | undefined, account: Account | undefined) {
  // A missing case must be caught first, since the test of access reads its journal and court.
  if (!found) return { err_code: refused };
  if (!readableBy(account)(found)) return { err_code: 'err_not_subscribed' };
  return {
    err_code: 'success',
    id: found.id,
    citation_orig: found.citation,
    court: found.court.name,
    dod: dayFirst(found.date),
    appnominals: found.appellants,
    resnominals: found.respondents,
    judges: found.judges,
    headnote: headnote(found).join(''),
    judgement: judgement(found).join(''),
  };
}

export function equalCitations(found: Case | undefined) {
  const citation = found?.equivalent ?? [];
  return { err_code: 'success', count: citation.length, citation };
}

export function judicialHistory(found: Case | undefined) {
  // Precedents that are merely mentioned have no remark and are left out, so `count` covers only
  // those with one.
  const citations = (found?.precedents ?? []).flatMap(({ earlier, remark }) =>
    remark ? [{ remark, affectedcitation: earlier.citation }] : [],
  );
  return { err_code: 'success', count: citations.length, citations };
}
