/*
 * Compares the search with a second, simpler reading of the same cases. Each case is turned into
 * plain text once, a test function picks the cases expected, and their ids must equal those that
 * the search finds. Facets are checked by choosing each value and counting again, and order and
 * paging by reading the rows. The calls go straight to search, without the routes.
 */
import { describe, expect, it } from 'vitest';
import { accountByEmail } from '../account-store';
import { caseView } from './case-view';
import { cases, yearOf, type Case } from './cases';
import { groups, type Group } from './facets';
import { plainText } from './prose';
import { search } from './search';

const reader = accountByEmail('reader@example.com');

/**
 * Reads as the full reader unless a test names another account.
 */
function ask(query: string, account = reader) {
  return search(new URLSearchParams(query), account);
}

/** What a reader of the case has before him, as plain lower-case text. */
const texts = new Map(
  cases.map((found) => {
    const view = caseView(found, reader);
    // The same fields that stand before the headnote in the index, so a word found in a name or a
    // court counts here too.
    const lines = [
      view.citation_orig,
      view.court,
      ...(view.appnominals ?? []),
      ...(view.resnominals ?? []),
      ...(view.judges ?? []),
    ];
    return [
      found,
      `${lines.join('\n')}\n${plainText(`${view.headnote}\n${view.judgement}`)}`.toLowerCase(),
    ];
  }),
);
/**
 * The reader's subscriptions leave out the journal "wub", so no expected list may contain its
 * cases.
 */
const readable = cases.filter(({ journal }) => journal.code !== 'wub');
/**
 * The ids come in the order of the cases, while idsOf sorts its own as strings. The two lists can
 * be equal only as long as ids rise along with the cases.
 */
const idsWhere = (test: (text: string, found: Case) => boolean) =>
  readable.filter((found) => test(texts.get(found) ?? '', found)).map(({ id }) => id);
/**
 * The limit is far above the usual ten so that one page holds every hit.
 */
const idsOf = (query: string) =>
  ask(`${query}&limit=5000`)
    .cases.map(({ id }) => id)
    .sort();

describe('words', () => {
  // The lookarounds take letters and digits of any script as part of a word, which \b does not.
  // The word goes into the pattern as it stands, so it must contain no special characters.
  const holds = (text: string, word: string) =>
    new RegExp(`(?<![\\p{L}\\p{N}])${word}(?![\\p{L}\\p{N}])`, 'u').test(text);
  // The row for proximity 8 allows up to seven words in between, so "quarrel" is at most the
  // eighth word after "watchman". In the first row "and" is a stop word and is not tested for.
  it.each<[query: string, test: (text: string) => boolean]>([
    [
      'q=Tenant and landlord&searchtype=all',
      (text) => holds(text, 'tenant') && holds(text, 'landlord'),
    ],
    [
      'q=sickle demurrage&searchtype=any',
      (text) => holds(text, 'sickle') || holds(text, 'demurrage'),
    ],
    ['q=bona fide need&searchtype=phrase', (text) => holds(text, 'bona fide need')],
    [
      'q=landlord compensation&searchtype=not',
      (text) => !holds(text, 'landlord') && !holds(text, 'compensation'),
    ],
    [
      'q=watchman quarrel&searchtype=proximity&proximity=8',
      (text) => /watchman(?:\W+\w+){0,7}\W+quarrel\b/.test(text),
    ],
    [
      'q=tenant&filterstring=printer&filterstring=brick',
      (text) => ['tenant', 'printer', 'brick'].every((word) => holds(text, word)),
    ],
  ])('%s finds exactly the cases that say so', (query, test) => {
    const expected = idsWhere(test);
    // Two empty lists would be equal and prove nothing.
    expect(expected.length).toBeGreaterThan(0);
    expect(idsOf(query)).toEqual(expected);
  });

  it('searches the headnote or the judgement alone when asked to', () => {
    // Needs a word that some case has only in its judgement and another only before it; with the
    // same cases everywhere, neither count would be smaller.
    const everywhere = ask('q=customs&field=both').count;
    expect(ask('q=customs&field=headnote').count).toBeLessThan(everywhere);
    expect(ask('q=customs&field=Judgement').count).toBeLessThan(everywhere);
  });

  it('reports how it read the query', () => {
    // "of" is a stop word and is missing from the reading.
    expect(ask('q=rent of premises&filterstring=notice').searchValue).toBe(
      'rent AND premises AND notice',
    );
    // A phrase is read back as it was typed, signs included; %26 is the escaped "&".
    expect(ask('q=bona fide&searchtype=phrase&filterstring=a%26b|c').searchValue).toBe(
      'bona fide AND a&b|c',
    );
  });

  it.each([
    ['lighthouse', 25],
    ['saffron', 20],
    ['zeppelin', 0],
    ['causeway', 1],
    ['tamarind', 1],
  ])('keeps the documented answer: %s in %i cases', (word, count) => {
    // The counts are the same for all three because the marked cases are in the journal "sc",
    // which every subscription includes. 25 and 20 are the sizes of the two spreads in the
    // specimens, and the last two words belong to one case each.
    for (const name of ['reader', 'criminal', 'court']) {
      expect(ask(`q=${word}`, accountByEmail(`${name}@example.com`)).count).toBe(count);
    }
  });
});

describe('conditions', () => {
  const [act, otherAct] = ['Integrated Penal Code (45 of 1949)', 'Proof in Courts Act (3 of 1948)'];
  // Taken from the data, so the condition has at least one hit. Four letters of each name are
  // enough for the search, while the test compares the full name.
  const [firstName, surname] = cases[0].advocates[0].split(' ');
  const applies = ({ acts }: Case, name: string) =>
    acts.some((applied) => applied.act.name === name);
  // Shows how repeated keys combine. Several courts, journals, benches or years mean any of them,
  // several acts mean all of them, and two ranges of years leave their overlap: 1980 to 2000 with
  // 1990 to 2020 gives 1990 to 2000. Sections of one act are alternatives unless actsecop is AND,
  // but without actsecop each act named must still be met. Empty and unknown keys set no
  // condition.
  it.each<[query: string, test: (found: Case) => boolean]>([
    [
      'courts=SUPREME COURT&courts=High Court of Lohitpur',
      ({ court }) => ['1', '12'].includes(court.id),
    ],
    [`acts=${act}&acts=${otherAct}`, (found) => applies(found, act) && applies(found, otherAct)],
    ['journals=sc&journals=pennex', ({ journal }) => ['sc', 'pennex'].includes(journal.code)],
    [
      'startyear=1980&endyear=2000&startyear=1990&endyear=2020',
      (found) => yearOf(found) >= 1990 && yearOf(found) <= 2000,
    ],
    ['filteryear=1990 2000', (found) => yearOf(found) >= 1990 && yearOf(found) <= 2000],
    [
      `advocate=${firstName.slice(0, 4)} ${surname.slice(0, 4)}`,
      ({ advocates }) => advocates.includes(`${firstName} ${surname}`),
    ],
    ['multiyear=1971&multiyear=2003', (found) => [1971, 2003].includes(yearOf(found))],
    ['benches=fb&benches=Single Bench', ({ bench }) => ['fb', 'sb'].includes(bench.code)],
    ['benchstrength=2&bsop=gt', ({ judges }) => judges.length > 2],
    ['topics=Port %26 dock dues', ({ topics }) => topics.includes('Port & dock dues')],
    [
      'sections=integratedpenalcode45of1949:34&sections=integratedpenalcode45of1949:86&actsecop=OR',
      ({ acts }) =>
        acts.some(
          (applied) =>
            applied.act.name === act &&
            ['34', '86'].some((section) => applied.sections.includes(section)),
        ),
    ],
    [
      'sections=integratedpenalcode45of1949:34&sections=integratedpenalcode45of1949:86&sections=proofincourtsact3of1948:27',
      ({ acts }) =>
        acts.some(
          ({ act: { name }, sections }) =>
            name === act && (sections.includes('34') || sections.includes('86')),
        ) &&
        acts.some(({ act: { name }, sections }) => name === otherAct && sections.includes('27')),
    ],
    [
      'sections=integratedpenalcode45of1949:34&sections=integratedpenalcode45of1949:86&actsecop=AND',
      ({ acts }) =>
        acts.some(
          ({ act: { name }, sections }) =>
            name === act && sections.includes('34') && sections.includes('86'),
        ),
    ],
    ['&&=&courts=&filteryear=&unknown=x&acts=', () => true],
  ])('%s', (query, test) => {
    const expected = idsWhere((_, found) => test(found));
    expect(expected.length).toBeGreaterThan(0);
    expect(idsOf(query)).toEqual(expected);
  });

  it('opens only what the account has subscribed to', () => {
    const court = ask('limit=5000', accountByEmail('court@example.com'));
    // The limit does not widen this group, which holds ten values at most unless facetfield names
    // it.
    expect(new Set(court.filters.courts?.map(({ key }) => key))).toEqual(
      new Set([
        'SUPREME COURT',
        ...cases.flatMap(({ court }) => (['12', '14'].includes(court.id) ? court.name : [])),
      ]),
    );
    expect(ask('journals=wub').count).toBe(0);
    expect(ask('', accountByEmail('expired@example.com')).err_code).toBe('err_sub_100');
  });
});

describe('facets', () => {
  it('count what choosing the value then finds', () => {
    const { filters, count } = ask('q=compensation');
    // The name of a group is also the key that chooses its values, which lets one loop try them
    // all.
    for (const name of Object.keys(groups) as Group[]) {
      for (const { key, count: promised } of filters[name] ?? []) {
        // Keys may hold signs such as "&" that would otherwise split the query.
        const chosen = ask(`q=compensation&${name}=${encodeURIComponent(key)}`);
        expect([name, key, chosen.count]).toEqual([name, key, promised]);
      }
    }
    // The two years span all hits, so asking for exactly that range loses none, and starting a
    // year later must lose those of the first.
    const { startdate, enddate } = filters.dates ?? { startdate: 0, enddate: 0 };
    expect(ask(`q=compensation&startyear=${startdate}&endyear=${enddate}`).count).toBe(count);
    expect(ask(`q=compensation&startyear=${startdate + 1}`).count).toBeLessThan(count);
  });

  // The first two fields have other names than their groups; the last two are the names
  // themselves.
  it.each<[field: string, group: Group]>([
    ['ci_court', 'courts'],
    ['act', 'acts'],
    ['judges', 'judges'],
    ['citation_orig', 'citation_orig'],
  ])('%s asks for up to a hundred values of %s', (field, group) => {
    // The group citation_orig is absent unless asked for and counts as 0 here. The offset of 30
    // belongs to the rows and must not shift the values.
    const plain = ask('limit=10').filters[group]?.length ?? 0;
    const asked = ask(`limit=100&offset=30&facetfield=${field}`).filters[group]?.length;
    expect(asked).toBeGreaterThan(plain);
    expect(asked).toBeLessThanOrEqual(100);
  });
});

describe('order and paging', () => {
  it('pages through every hit once and ends with an empty page', () => {
    // With 25 hits the third page holds five and the fourth none, but the count stays 25 on all.
    const pages = [0, 10, 20, 30].map((offset) => ask(`q=lighthouse&limit=10&offset=${offset}`));
    expect(pages.map((page) => [page.count, page.cases.length])).toEqual([
      [25, 10],
      [25, 10],
      [25, 5],
      [25, 0],
    ]);
    // No id on two pages, which requires the same order on each call.
    expect(new Set(pages.flatMap((page) => page.cases.map(({ id }) => id))).size).toBe(25);
    for (const { citationlist } of pages) expect(citationlist).toHaveLength(25);
  });

  it('follows the last sort field and order', () => {
    // The day comes first in a row, so "03-05-1990" is turned into "1990-05-03", which sorts
    // correctly as text.
    const days = (query: string) =>
      ask(`q=lighthouse&limit=25&${query}`).cases.map((row) =>
        row.dod.split('-').reverse().join('-'),
      );
    // Each key is given twice below and the last one must win.
    const newestFirst = days('sortby=score&sortby=appeal_dod&sortorder=DESC');
    expect(newestFirst).toEqual([...newestFirst].sort().reverse());
    expect(days('sortby=appeal_dod&sortorder=DESC&sortorder=ASC')).toEqual(
      [...newestFirst].reverse(),
    );
    // Compared in capitals, as the search itself orders courts.
    const courts = ask('limit=5000&sortby=ci_court&sortorder=ASC').cases.map(({ court }) =>
      court.toUpperCase(),
    );
    expect(courts).toEqual([...courts].sort());
  });

  it('puts cases whose headnote has the words first', () => {
    // "Sort By" is no known field, so the order falls back to relevance.
    const rows = ask('q=maintenance&sortby=Sort By').cases;
    for (const { multiSNote, acts } of rows)
      expect(JSON.stringify([multiSNote, acts])).toMatch(/maintenance/i);
  });
});
