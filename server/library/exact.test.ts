/*
 * Pins down that the service compares values exactly. Each row sends two queries to the same path:
 * the first must find something and the second, which differs in letter case or uses another form
 * of the value, must find nothing. `finds` reduces the different shapes of reply to that yes or
 * no.
 */
import { expect, it } from 'vitest';
import { ask } from '../testing';
import { cases } from './cases';

const penalCode = 'Integrated Penal Code (45 of 1949)';
/**
 * The first case's own citation, so that the row for `api/case/citation` depends on no fixed text.
 */
const [{ citation }] = cases;

/** Whether there are rows or values in the reply. */
async function finds(path: string, query: string): Promise<boolean> {
  const reply = await ask<{ err_code: string; count?: number }>(
    `GET ${path}`,
    new URLSearchParams(query),
  );
  // The code is compared in lower case because its spelling may differ between paths. A refusal
  // counts as finding nothing.
  if (reply.err_code.toLowerCase() !== 'success') return false;
  // Compared with undefined because a count of 0 is an answer too and must not lead on to the
  // lists.
  if (reply.count !== undefined) return reply.count > 0;
  // Without a count, one filled array or object is enough. The code itself is a string and drops
  // out by its type; null passes as an object, hence the fallback to an empty one.
  return Object.values(reply).some(
    (list: unknown) => typeof list === 'object' && Object.keys(list ?? {}).length > 0,
  );
}

// The first query of a row is its control: without it, a misspelt path or key would find nothing
// and seem to prove the point. The accepted forms can look odd, as `respondant` does, and must
// stay as they are.
it.each([
  ['api/search', 'journals=sc', 'journals=SC'],
  ['api/search', 'journals=TavrelOnline', 'journals=Tavrelonline'],
  ['api/search', 'journals=tavrelonline', 'journals=TAVRELONLINE'],
  ['api/search', 'courts=SUPREME COURT', 'courts=Supreme Court'],
  ['api/search', `acts=${penalCode}`, `acts=${penalCode.toLowerCase()}`],
  ['api/search', `Section=${penalCode} s 34`, `Section=${penalCode} S 34`],
  ['api/search', 'benches=fb', 'benches=FB'],
  ['api/search', 'sections=integratedpenalcode45of1949:34', `sections=${penalCode}:34`],
  ['api/search', 'q=tenant&searchtype=all', 'q=tenant&searchtype=All'],
  ['api/search', 'q=tenant&field=Judgement', 'q=tenant&field=judgement'],
  ['api/search', 'q=tenant&searchfield=judgement', 'q=tenant&searchfield=Judgement'],
  ['api/search', 'citType=published', 'citType=Published'],
  ['api/search', 'benchstrength=2&bsop=gt', 'benchstrength=2&bsop=GT'],
  ['api/search/suggest', 'field=judges&q=AN', 'field=Judges&q=AN'],
  ['api/search/suggest', 'field=judges&courts=SUPREME COURT', 'field=judges&courts=Supreme Court'],
  ['api/nominal', 'court=Supreme Court&searchIn=both', 'court=SUPREME COURT&searchIn=both'],
  ['api/nominal', 'searchIn=respondant', 'searchIn=respondent'],
  ['api/act', 'act=centralact', 'act=CentralAct'],
  ['api/act/full', `id=${penalCode}`, `id=${penalCode.toUpperCase()}`],
  ['api/citation', 'journal=Tavrel Supreme Court', 'journal=tavrel supreme court'],
  ['api/citation', 'court=Supreme Court', 'court=supreme court'],
  ['api/citation/journalYears', 'journal=tavrel supreme court', 'journal=Tavrel Supreme Court'],
  ['api/citation/journalYears', 'court=SUPREME COURT', 'court=Supreme Court'],
  ['api/citation/page', 'page=88&journal=sc', 'page=88&journal=Tavrel supreme court'],
  ['api/case/citation', `citation=${citation}`, `citation=${citation.toLowerCase()}`],
  ['api/remark/case', 'remark=Followed', 'remark=followed'],
  ['api/user/refer/ledger', 'category=pending', 'category=Pending'],
])('%s finds by "%s", nothing by "%s"', async (path, exact, other) => {
  // Both results are compared together, so a failure shows which of the two queries went wrong.
  expect([await finds(path, exact), await finds(path, other)]).toEqual([true, false]);
});
