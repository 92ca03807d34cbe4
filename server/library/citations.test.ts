/*
 * Follows the citation look-ups as a reader would: a value that one list offers becomes a field of
 * the next query, until the chain ends in reports that must exist. The look-ups are called
 * directly as functions, with a parsed query and an account, so no server or session takes part.
 * Later tests fix the paging, one known group of equivalents and the codes given on refusal.
 */
import { describe, expect, it } from 'vitest';
import { accountByEmail } from '../account-store';
import { caseByCitation, caseById, equalCitations } from './case-view';
import { cases } from './cases';
import { citationLookUps } from './citations';

interface Reply {
  readonly err_code: string;
  readonly count: number;
  readonly cases: readonly { readonly id: string; readonly citation: string }[];
  readonly citation: readonly {
    readonly id: string;
    readonly citation_orig: string;
    readonly citation_type: string;
    readonly eqcitation: readonly string[];
  }[];
}

const reader = accountByEmail('reader@example.com');
/**
 * The path is appended to `api/citation`, so an empty one asks for the reports themselves. The
 * cast is unchecked: `Reply` joins the fields of several look-ups, and a single answer has just
 * some of them.
 */
const ask = (path: string, fields: Record<string, string>, account = reader) =>
  citationLookUps[`api/citation${path}`](new URLSearchParams(fields), account) as Reply;

/** The values of the list that a look-up answers besides its code. */
function offered(path: string, fields: Record<string, string>, account = reader) {
  // Once the code is taken off, the first remaining field is the list. `Object.values` reads an
  // array and an object keyed by index alike.
  const { err_code, ...lists } = ask(path, fields, account);
  expect(err_code).toBe('success');
  return Object.values(Object.values(lists)[0]) as unknown as readonly string[];
}

/** Few enough to be quick, from both ends and the middle. */
const sample = (values: readonly string[]) => [
  ...new Set([values[0], values[Math.floor(values.length / 2)], values[values.length - 1]]),
];

describe('whatever a list offers leads to a report', () => {
  it.each(['reader', 'criminal', 'court'])('for %s', (name) => {
    const account = accountByEmail(`${name}@example.com`);
    for (const journal of offered('/journal', {}, account))
      for (const court of sample(offered('/court', { journal }, account)))
        for (const year of sample(offered('/year', { journal, court }, account)))
          expect(ask('', { journal, court, year }, account).count).toBeGreaterThan(0);
    // Volumes are followed for the first journal alone.
    const [journal] = offered('/journal', {}, account);
    for (const volume of offered('/volume', { journal }, account))
      expect(ask('', { journal, volume }, account).count).toBeGreaterThan(0);
  });

  it('with its equivalents in other journals', () => {
    for (const title of offered('/journalDropdown', {})) {
      // The look-ups of equivalents compare titles in lower case, while the dropdown offers them
      // as written.
      const journal = title.toLowerCase();
      for (const court of sample(offered('/journalCourt', { journal })))
        for (const year of sample(offered('/journalYears', { journal, court })))
          for (const page of sample(offered('/journalPage', { journal, court, year }))) {
            // `page` does the narrowing here; this look-up does not read `q`.
            const { citation } = ask('/journalEquallist', { journal, court, year, q: page, page });
            expect(citation.length).toBeGreaterThan(0);
            for (const { citation_orig, eqcitation } of citation) {
              // Whichever text of a case is the starting point, it and its equivalents must make
              // up the same set. Both sides are sorted because their order depends on that
              // starting point.
              const found = caseByCitation(citation_orig);
              expect([citation_orig, ...eqcitation].sort()).toEqual(
                [found?.citation, ...equalCitations(found).citation].sort(),
              );
            }
          }
    }
  });
});

it('pages through the reports of a journal', () => {
  const fields = { journal: 'Dorwick', limit: '20' };
  const { count } = ask('', fields);
  // One block more than needed is asked for: 45 reports would give offsets 0, 20, 40 and 60, the
  // last of them empty.
  const ids = Array.from({ length: Math.ceil(count / 20) + 1 }, (_, block) =>
    ask('', { ...fields, offset: String(block * 20) }).citation.map(({ id }) => id),
  );
  expect(ids.at(-1)).toEqual([]);
  // Equal sizes show that no report is repeated or left out between blocks.
  expect(new Set(ids.flat()).size).toBe(count);
  expect(new Set(ids.flat().map((id) => caseById(id)?.journal.code))).toEqual(new Set(['dorw']));
});

it('finds the documented page and its equivalents', () => {
  const fields = { journal: 'tavrel supreme court', year: '2018' };
  expect(offered('/journalPage', { ...fields, limit: '20' })).toContain('88');
  const [group] = ask('/journalEquallist', { ...fields, page: '88' }).citation;
  expect(group.eqcitation).toHaveLength(3);
  expect(
    ask('/journalEqualListDetail', { citation_type: group.citation_type, q: group.citation_orig }),
  ).toEqual({ err_code: 'success', count: 1, citation: [group] });
  // The asterisk for the volume narrows nothing, and the journal is given by its code instead of
  // its title.
  expect(ask('/page', { journal: 'sc', year: '2018', page: '88', volume: '*' }).cases).toEqual([
    { id: caseByCitation(group.citation_orig)?.id, citation: group.citation_orig },
  ]);
});

it('refuses what it cannot answer', () => {
  expect(ask('/page', { page: '' }).err_code).toBe('invalid_params');
  // A well-formed number passes the check of the page, so this fails only for want of a report.
  expect(ask('/page', { page: '99999' }).err_code).toBe('err_not_found');
  const closed = cases.find(({ journal }) => journal.code === 'wub')?.citation ?? '';
  expect(ask('/journalEqualListDetail', { citation_type: 'published', q: closed }).err_code).toBe(
    'err_not_subscribed',
  );
});
