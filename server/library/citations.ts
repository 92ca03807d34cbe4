/*
 * Answers look-ups from two arrays of citations that are built once, when the module loads, and
 * not changed afterwards. `own` has one entry for each case and is filtered by what the account
 * may read; `everywhere` adds the equivalents in other journals and is searched without that
 * filter. A query first narrows one of the arrays by its coordinates. The table of lists then
 * reduces what is left to distinct values, while the other look-ups turn it into rows.
 */
import type { Account } from '../accounts';
import { block, wholeNumber } from '../listing';
import { readableBy } from './access';
import { caseByCitation } from './case-view';
import { cases, type Case } from './cases';
import { citationRow } from './search';
import { courts, titleCased } from './stock/courts';
import { citationType, codesOf, journals, type Journal } from './stock/journals';
import { holding } from './suggest';

/** One place where a case is reported. */
interface Citation {
  readonly found: Case;
  readonly text: string;
  readonly journal: Journal;
  readonly year: string;
  readonly volume: string;
  readonly page: string;
}

type Answer = (query: URLSearchParams, account: Account | undefined) => unknown;

/**
 * Must be set up before `own`, because `citationOf` reads it while the module is still loading.
 */
const byMark = new Map(journals.map((journal) => [journal.mark, journal]));

/** The citations under which the library itself lists its cases, the newest first. */
const own = cases.map((found) => citationOf(found, found.citation)).reverse();
/**
 * A case with three equivalents stands here four times, each time with another text, journal and
 * page but the same `found`.
 */
const everywhere = [
  ...own,
  ...cases.flatMap((found) => found.equivalent.map((text) => citationOf(found, text))),
];

/** The texts by which each key of a query finds a citation. */
type Coordinates = Readonly<Record<string, (citation: Citation) => readonly string[]>>;

const coordinates: Coordinates = {
  // One match among these texts is enough, so a journal is found by its codes or by its exact
  // title.
  journal: ({ journal }) => [...codesOf(journal), journal.title],
  // A court that a reader has chosen before comes back as he saw it.
  court: ({ found: { court } }) => [court.name, titleCased(court)],
  // The year printed in the citation, not that of the decision's date.
  year: ({ year }) => [year],
  volume: ({ volume }) => [volume],
  page: ({ page }) => [page],
};

/** The search for equivalents writes the titles of journals in lower case. */
const ofEquivalents: Coordinates = {
  ...coordinates,
  // Replaces the texts above instead of adding to them, so codes of journals find nothing here.
  journal: ({ journal }) => [journal.title.toLowerCase()],
  court: ({ found }) => [found.court.name],
};

interface List {
  /**
   * The name of the field that carries the values in the reply.
   */
  readonly reply: string;
  readonly values: (citations: readonly Citation[]) => readonly string[];
  /** Other journals count too, also those that the account cannot read. */
  readonly everywhere?: boolean;
  /**
   * Sends the values as an object keyed by position: two years become `{0: '2019', 1: '2018'}`
   * instead of an array.
   */
  readonly keyed?: boolean;
}

const lists: Readonly<Record<string, List>> = {
  'api/citation/journal': { reply: 'journal', values: titles },
  'api/citation/court': { reply: 'courts', values: courtNames, keyed: true },
  'api/citation/year': { reply: 'years', values: years },
  'api/citation/volume': { reply: 'volumes', values: rising('volume') },
  'api/citation/journalDropdown': { reply: 'journal', values: titles, everywhere: true },
  'api/citation/journalCourt': { reply: 'courts', values: courtNames, everywhere: true },
  'api/citation/journalYears': { reply: 'years', values: years, everywhere: true, keyed: true },
  'api/citation/journalVolume': { reply: 'volume', values: rising('volume'), everywhere: true },
  'api/citation/journalPage': { reply: 'pageNos', values: rising('page'), everywhere: true },
};

/** The citation look-ups by their paths. */
export const citationLookUps: Readonly<Record<string, Answer>> = {
  ...Object.fromEntries(Object.entries(lists).map(([path, list]) => [path, answerOf(list)])),

  'api/citation': (query, account) => {
    // `count` is taken from all hits and not from the block shown, so that a caller can tell how
    // many blocks there are.
    const hits = readable(query, account);
    const shown = block(hits, query);
    return {
      err_code: 'success',
      count: hits.length,
      citation: shown.map(({ found }) => citationRow(found)),
    };
  },

  'api/citation/page': (query, account) => {
    // A missing page is refused like a malformed one. This also stops `*`, which `narrowed` would
    // otherwise take as no condition at all.
    if (!/^\d+$/.test(query.get('page') ?? '')) return { err_code: 'invalid_params' };
    const hits = readable(query, account).map(({ found, text }) => ({
      id: found.id,
      citation: text,
    }));
    return hits.length ? { err_code: 'success', cases: hits } : { err_code: 'err_not_found' };
  },

  'api/citation/journalEquallist': (query) => {
    // The account plays no part here: equivalents are listed even for cases it cannot open.
    const hits = narrowed(everywhere, query, ofEquivalents);
    const shown = hits.slice(0, wholeNumber(query.get('limit'), 100));
    return { err_code: 'success', count: hits.length, citation: shown.map(withEquivalents) };
  },

  'api/citation/journalEqualListDetail': (query, account) => {
    const found = caseByCitation(query.get('q'));
    // Only a known case can be refused. A text that matches no citation goes on and gives success
    // with a count of 0.
    if (found && !readableBy(account)(found)) return { err_code: 'err_not_subscribed' };
    const citation = everywhere
      .filter(({ text }) => text === query.get('q'))
      .map(withEquivalents)
      .filter(({ citation_type }) => citation_type === query.get('citation_type'));
    return { err_code: 'success', count: citation.length, citation };
  },
};

/**
 * The order matters: `q` filters before `limit` cuts, so the limit counts matching values, and the
 * keys are given last, so they run from 0 without gaps.
 */
function answerOf({ reply, values, everywhere: isOpen, keyed }: List): Answer {
  return (query, account) => {
    const left = isOpen ? narrowed(everywhere, query, ofEquivalents) : readable(query, account);
    const offered = values(left)
      .filter(holding(query.get('q') ?? ''))
      .slice(0, wholeNumber(query.get('limit'), 100));
    return { err_code: 'success', [reply]: keyed ? { ...offered } : offered };
  };
}

function readable(query: URLSearchParams, account: Account | undefined): readonly Citation[] {
  const mayRead = readableBy(account);
  // Access is judged by the case, after the coordinates have narrowed the citations.
  return narrowed(own, query, coordinates).filter(({ found }) => mayRead(found));
}

function narrowed(
  citations: readonly Citation[],
  query: URLSearchParams,
  by: Coordinates,
): readonly Citation[] {
  // Values of the same key are alternatives, while different keys must all be met:
  // `journal=sc&journal=hc&year=2018` keeps reports of 2018 in either journal. Only the keys of
  // `by` are looked at, so others, such as `limit`, do no harm.
  return Object.entries(by).reduce((left, [key, textsOf]) => {
    // Empty values and `*` are dropped; a key with nothing else left does not narrow.
    const wanted = query.getAll(key).filter((value) => value !== '' && value !== '*');
    return wanted.length
      ? left.filter((citation) => textsOf(citation).some((text) => wanted.includes(text)))
      : left;
  }, citations);
}

/**
 * The list leaves out the text asked about but includes the case's own citation where that is
 * another one. For a case cited as A with equivalents B and C, the entry for B gives A and C.
 */
function withEquivalents({ found, text, journal }: Citation) {
  return {
    citation_orig: text,
    citation_type: citationType(journal),
    eqcitation: [found.citation, ...found.equivalent].filter((other) => other !== text),
  };
}

/**
 * Filtering the stock list, instead of collecting titles, gives its fixed order and no duplicates.
 * The set compares by identity, so citations must hold the very objects of `journals`.
 */
function titles(citations: readonly Citation[]): readonly string[] {
  const present = new Set(citations.map(({ journal }) => journal));
  return journals.filter((journal) => present.has(journal)).map(({ title }) => title);
}

/**
 * Works like `titles`, and likewise needs each case to refer to the court objects of the stock
 * list.
 */
function courtNames(citations: readonly Citation[]): readonly string[] {
  const present = new Set(citations.map(({ found }) => found.court));
  return courts.filter((court) => present.has(court)).map(({ name }) => name);
}

function years(citations: readonly Citation[]): readonly string[] {
  // Copied first, because `reverse` changes an array in place and the list is typed as read-only.
  return [...rising('year')(citations)].reverse();
}

/**
 * Compares as numbers, since as text '10' would come before '9'. The values themselves stay
 * strings, as queries are matched against strings.
 */
function rising(part: 'year' | 'volume' | 'page'): List['values'] {
  return (citations) =>
    [...new Set(citations.map((citation) => citation[part]))].sort(
      (one, other) => Number(one) - Number(other),
    );
}

function citationOf(found: Case, text: string): Citation {
  // In "2018 (3) XY 88" the year is 2018, the volume 3, the mark XY and the page 88. A text of
  // another form leaves them all undefined, so no journal is found and the error below stops the
  // module from loading.
  const [, year, volume, mark, page] = /^(\d+) \((\d+)\) (\S+) (\d+)$/.exec(text) ?? [];
  const journal = byMark.get(mark);
  if (!journal) throw new Error(`No journal has the citation ${text}`);
  return { found, text, journal, year, volume, page };
}
