/*
 * Checks that the indexes are complete and that what they offer is of use elsewhere. `wholeList`
 * pages through an index until a block is empty, and many tests then feed its rows into `search`,
 * which must find cases for the same account. Other tests cover the sides of the party index, the
 * files opened without a session and the links between statutes and judgements.
 */
import { describe, expect, it } from 'vitest';
import { account, ask } from '../testing';
import { cases } from './cases';

type Fields = Readonly<Record<string, string>>;
type Row = Readonly<Record<string, string>>;
/**
 * Rows come under a name that depends on the path, hence the open record. A total is in `count`
 * or, for the lists of PDF files, in `count_pdf`.
 */
type Reply = Readonly<Record<string, readonly Row[]>> & {
  readonly err_code: string;
  readonly count: number;
  readonly count_pdf: number;
};

const penalCode = 'Integrated Penal Code (45 of 1949)';
/**
 * Needs more than 20 sections, as the test of blocks demands. The ampersand in its name also shows
 * whether such signs survive in queries and in HTML.
 */
const longAct = 'Companies & Partnerships Act (1 of 1949)';

/** A list's path, the name of its rows, and what it is asked beside `q` and `offset`. */
type List = [path: string, rows: string, fields?: Fields];
const lists: readonly List[] = [
  ['api/judge', 'judges'],
  ['api/topical', 'topicals'],
  ['api/advocate', 'advocates'],
  ['api/dictionary', 'words'],
  ['api/maxim', 'maxims'],
  ['api/act', 'acts', { act: 'centralact', searchIn: 'both' }],
  ['api/act', 'acts', { act: 'stateact', searchIn: 'both' }],
  ['api/act/sectionMobile', 'sections', { act: longAct }],
  ['api/act/getAllCentralActPdf', 'pdflist', { id: '2' }],
  ['api/act/getAllStateActPdf', 'pdflist', { id: '5' }],
  ['api/nominal', 'cases', { court: 'High Court Of Lohitpur', searchIn: 'both' }],
  ['api/articles', 'articles'],
];

/**
 * Gathers all rows of a list and the total that goes with them.
 */
async function wholeList(path: string, name: string, fields: Fields = {}, who = account('reader')) {
  const rows: Row[] = [];
  // Only an empty block ends the loop. With 45 rows the offsets are 0, 20, 40 and 45, and the
  // total is taken from that last, empty reply.
  for (;;) {
    const start = String(rows.length);
    // The article index always asks for everything from 0 on and counts in `titleCount`.
    const paging: Fields =
      path === 'api/articles'
        ? { limit: '100000', offset: '0', titleCount: start }
        : { offset: start };
    // The order of the spreads matters: a test's own `q` replaces the blank one, while nothing can
    // replace the offset, without which the loop would not advance.
    const reply = await ask<Reply>(`GET ${path}`, { q: '  ', ...fields, ...paging }, who);
    expect(reply.err_code.toLowerCase()).toBe('success');
    if (!reply[name].length) return { rows, count: reply.count ?? reply.count_pdf };
    // Holds for the articles too, although they are asked for with a limit of 100000.
    expect(reply[name].length).toBeLessThanOrEqual(20);
    rows.push(...reply[name]);
  }
}

const search = async (fields: Fields, who = account('reader')) =>
  (await ask<Reply>('GET api/search', fields, who)).count;

/** Some rows of all parts of a list, its first and last among them. */
const sample = <T>(rows: readonly T[]) =>
  rows.filter((_, index) => index % 17 === 0 || index === rows.length - 1);

describe('an index', () => {
  it.each<List>(lists)(
    '%s gives its %s once each, in several blocks',
    async (path, name, fields) => {
      const { rows, count } = await wholeList(path, name, fields);
      // The total promised must equal the rows really handed out.
      expect(rows.length).toBe(count);
      // More than one block is needed, or the test would say nothing about paging.
      expect(count).toBeGreaterThan(20);
      // Rows are compared as JSON text, since a set would take two equal objects for different
      // ones.
      expect(new Set(rows.map((row) => JSON.stringify(row))).size).toBe(count);
    },
  );

  it.each<List>(lists.filter(([path]) => path !== 'api/act/sectionMobile'))(
    '%s narrows its %s to those that hold what was typed',
    async (path, name, fields) => {
      // Two parts in mixed case: both must occur in a row, whatever their case.
      const typed = 'AN r';
      const all = await wholeList(path, name, fields);
      const found = await wholeList(path, name, { ...fields, q: typed });
      expect(found.count).toBeGreaterThan(0);
      // Fewer than before, which shows that the text typed was not simply ignored.
      expect(found.count).toBeLessThan(all.count);
      // Two lookaheads find "an" and "r" in either order.
      for (const row of found.rows) expect(JSON.stringify(row)).toMatch(/(?=.*an)(?=.*r)/i);
    },
  );
});

describe.each(['reader', 'criminal', 'court'])(
  'for the account %s each row leads to cases',
  (name) => {
    const who = account(name);

    it('of judges and advocates', async () => {
      const judges = await wholeList('api/judge', 'judges', {}, who);
      for (const { judge } of sample(judges.rows))
        expect(await search({ judge, feature: 'judge', designation: 'all' }, who)).toBeGreaterThan(
          0,
        );
      const advocates = await wholeList('api/advocate', 'advocates', {}, who);
      // Advocates come as plain strings and not as objects, hence the cast.
      for (const advocate of sample(advocates.rows as unknown as string[]))
        expect(await search({ advocate }, who)).toBeGreaterThan(0);
    });

    it('of sections, alone and together', async () => {
      const acts = await wholeList('api/act', 'acts', { act: 'centralact' }, who);
      for (const { act } of acts.rows) {
        const { rows } = await wholeList('api/act/sectionMobile', 'sections', { act }, who);
        // Rebuilds the key that a search expects before the colon: "Integrated Penal Code (45 of
        // 1949)" becomes "integratedpenalcode45of1949". An ampersand is not in the class and
        // stays.
        const key = act.toLowerCase().replace(/[ .()\-,]/g, '');
        for (const section of sample(rows))
          expect(
            await search({ acts: act, sections: `${key}:${section.key}` }, who),
          ).toBeGreaterThan(0);
      }
    });
  },
);

it('leads from every State act to a judgement', async () => {
  const { rows } = await wholeList('api/act', 'acts', { act: 'stateact' });
  // Each State act is tried, without sampling.
  for (const { act } of rows) expect(await search({ acts: act })).toBeGreaterThan(0);
});

it('finds cases on both of two sections, or on either', async () => {
  // Pairs instead of a record, because the key `sections` occurs twice in the query.
  const sections = ['34', '86'].map((key) => ['sections', `integratedpenalcode45of1949:${key}`]);
  const count = async (join: string) => {
    const query = new URLSearchParams([['acts', penalCode], ['actsecop', join], ...sections]);
    return (await ask<Reply>('GET api/search', query)).count;
  };
  expect(await count('AND')).toBeGreaterThan(0);
  // Cases on both sections also meet the looser condition, so a larger number proves that some
  // apply just one of them.
  expect(await count('OR')).toBeGreaterThan(await count('AND'));
});

it.each([
  ['api/dictionary', 'words'],
  ['api/maxim', 'maxims'],
])('%s explains only what judgements speak of', async (path, name) => {
  const { rows } = await wholeList(path, name);
  for (const { word } of rows) {
    // The word is part of the comparison so that a failure names it.
    expect([word, await search({ q: word, searchtype: 'all' })]).not.toEqual([word, 0]);
  }
});

describe('the party index', () => {
  // A State can stand on either side, so its name gives hits for petitioners as well as
  // respondents.
  const [state] = cases.filter(({ respondents }) => respondents[0].startsWith('State of'));

  it('looks on the side asked for', async () => {
    const count = async (searchIn: string) =>
      (await ask<Reply>('GET api/nominal', { q: state.respondents[0], searchIn })).count;
    // The second side is spelt as the service expects it; see the table of exact values.
    const [petitioners, respondents] = [await count('petitioner'), await count('respondant')];
    expect(petitioners).toBeGreaterThan(0);
    expect(respondents).toBeGreaterThan(petitioners);
    expect(await count('both')).toBeGreaterThanOrEqual(respondents);
  });

  it('offers the courts of the journals asked for, by which it can then be narrowed', async () => {
    const { courts } = await ask<{ courts: Readonly<Record<string, string>> }>(
      'GET api/citation/court',
      { field: 'courts', journal: 'hc', limit: '20', q: 'lohit', searchIn: 'both' },
    );
    // The reply is keyed by position, so its values are taken. Exactly one court may be left,
    // compared without regard to case.
    expect(Object.values(courts).map((court) => court.toLowerCase())).toEqual([
      'high court of lohitpur',
    ]);
  });
});

it('opens the PDF of every statute without a session', async () => {
  const lists = await Promise.all(
    ['Central', 'State'].map((kind) => wholeList(`api/act/getAll${kind}ActPdf`, 'pdflist')),
  );
  for (const { pdf_path } of lists.flatMap(({ rows }) => rows)) {
    // The list gives a full address, while `ask` takes a path without the leading slash.
    const path = new URL(pdf_path).pathname.slice(1);
    // Null in place of an account sends the request without a session.
    const { pdf } = await ask<{ pdf: string }>(`GET ${path}`, {}, null);
    expect(pdf.startsWith('%PDF-')).toBe(true);
    // The space after the name keeps the `/Pages` node of a PDF from being counted as a page.
    expect(pdf.match(/\/Type \/Page /g)?.length).toBeGreaterThan(1);
  }
});

describe('the text of a statute', () => {
  it('leads from its sections to cases on them', async () => {
    const { fulldata } = await ask<{ fulldata: string }>('GET api/act/full', {
      id: longAct,
      act: 'centralact',
    });
    // Takes the first citation linked from the statute; the case behind it must name the act in
    // its headnote.
    const [, citation] = /class="cit-link" data-cit="([^"]+)"/.exec(fulldata) ?? [];
    const { headnote } = await ask<{ headnote: string }>('GET api/case/citation', { citation });
    // The headnote is HTML, so the ampersand of the name appears there in escaped form.
    expect(headnote).toContain('Companies &amp; Partnerships Act');
  });

  it('can be read by the section that a judgement links to', async () => {
    const { headnote } = await ask<{ headnote: string }>('GET api/case', { id: cases[0].id });
    // The value is taken from the link as it stands, so link and look-up must agree on its form.
    const [, q] = /href="indexes\/act\?q=([^"]+)"/.exec(headnote) ?? [];
    const { New_Section_data: text } = await ask<{ New_Section_data: string }>(
      'GET api/act/actSectionData',
      { q },
    );
    expect(text).toContain(`href="cases?citation=`);
  });
});
