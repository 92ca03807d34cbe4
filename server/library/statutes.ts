/*
 * Answers the library's requests about statutes: lists of acts, lists of their sections, full
 * texts, single sections and PDFs. On loading it builds two things that all requests share and
 * none changes: the catalogue of central and State acts, and a map from each section's name to the
 * cases that cite it. A request finds its act by name or by a search of names, and the wording
 * comes from the statute-text module. Where cases are shown or decide what is listed, they are
 * first filtered by what the account may read. Lists pass through block, while their counts cover
 * everything found.
 */
import type { Account } from '../accounts';
import type { SignedInRequest } from '../http';
import { alphabetical, block } from '../listing';
import { readableBy } from './access';
import { cases, type Case } from './cases';
import { citationAnchor, citationSpan } from './links';
import { singleSectionHtml, statuteHtml } from './statute-text';
import { acts, sectionName, type Act } from './stock/acts';
import { furtherActs, stateActs } from './stock/further-acts';
import { holding } from './suggest';

interface Statute {
  /**
   * A "c" or an "s" with the act's place in the stock, as in "c3". It names the PDF, whereas
   * requests for text find an act by its name.
   */
  readonly id: string;
  readonly act: Act;
  /** Some acts of the States are known by their sections only. */
  readonly hasText: boolean;
}

/**
 * These words serve both as keys of the catalogue and as the values that a query sends in "act",
 * so renaming one changes what clients have to ask for.
 */
type Kind = 'centralact' | 'stateact';

/**
 * Asks only for something that holds an act, so it can sort entries of either kind.
 */
const byName = ({ act: one }: { readonly act: Act }, { act: other }: { readonly act: Act }) =>
  alphabetical(one.name, other.name);

/**
 * Ids are given before sorting, so they follow the order of the stock and not the alphabet: the
 * penal code is third in acts and gets "c3" wherever its name sorts. An act put in anywhere but at
 * the end shifts the ids after it, and with them the paths of their PDFs. Among State acts each
 * seventh has no text: index 6 is "s7", index 13 is "s14".
 */
export const statutes: Readonly<Record<Kind, readonly Statute[]>> = {
  centralact: [...Object.values(acts), ...Object.values(furtherActs).flat()]
    .map((act, index) => ({ id: `c${index + 1}`, act, hasText: true }))
    .sort(byName),
  stateact: stateActs
    .map(({ act }, index) => ({ id: `s${index + 1}`, act, hasText: index % 7 !== 6 }))
    .sort(byName),
};

/**
 * Central acts come first, so if a State act had the same name, a search by name would find the
 * central one.
 */
export const allStatutes = Object.values(statutes).flat();

/**
 * Built once, when the module loads. Within an entry the cases keep the order of the cases list,
 * which latestOn relies on.
 */
const citing = new Map<string, Case[]>();
for (const found of cases) {
  for (const { act, sections } of found.acts) {
    for (const section of sections) {
      // The key has to be made by sectionName here and at each lookup. A case that cites "11(2)"
      // is filed under that part only and not under a general "11".
      const name = sectionName(act, section);
      citing.set(name, [...(citing.get(name) ?? []), found]);
    }
  }
}

/**
 * A missing or unknown kind gives an empty list and a count of 0, not an error. Acts without text
 * are still listed, with available set to false.
 */
export function statuteIndex(query: URLSearchParams) {
  const holds = holding(query.get('q') ?? '');
  // Compares with the catalogue's own keys instead of indexing it with the query's word, so an
  // inherited property such as "toString" can't be taken for a kind.
  const ofKind = Object.entries(statutes).find(([kind]) => kind === query.get('act'))?.[1] ?? [];
  const found = ofKind.filter(({ act }) => holds(act.name));
  const rows = block(found, query).map(({ id, act, hasText }) => ({
    id,
    act: act.name,
    available: hasText,
  }));
  // Counts before block is applied, so a client learns how many acts match and not just how many
  // rows it got.
  return { err_code: 'success', count: found.length, acts: rows };
}

/** The sections of an act on which the reader can find cases. */
export function sectionIndex(query: URLSearchParams, account: Account) {
  // The name has to match in full. An unknown act isn't refused; it leads to an empty list of keys
  // and a count of 0.
  const act = statuteByName(query.get('act'))?.act;
  // Matched as the beginning of the key: for the tenancy act "1" can find 14, 19, 11(2) and 11(3),
  // and "11" only the last two.
  const typed = query.get('q')?.trim() ?? '';
  const mayRead = readableBy(account);
  const keys = Object.keys(act?.sections ?? {})
    .filter((key) => key.startsWith(typed))
    .filter((key) => act && citing.get(sectionName(act, key))?.some(mayRead))
    .sort(alphabetical);
  const sections = block(keys, query).map((key) => ({ key }));
  return { err_code: 'success', count: keys.length, sections };
}

/**
 * The limit holds for each cited name and not for each printed section. Section 11 of the tenancy
 * act is cited under two names and can therefore show up to six cases.
 */
const notesInText = 3;
const notesOfSection = 20;

/** A whole statute, by its name. Under each section stand the latest cases on it. */
export function statuteText(query: URLSearchParams, account: Account) {
  // The query's "id" holds the act's name here, not an id such as "c3".
  const statute = statuteByName(query.get('id'));
  // An unknown act and one without text get the same answer, a count of 0 with no fulldata, so a
  // client has to look at the count before reading the text.
  if (!statute?.hasText) return { err_code: 'success', count: 0 };
  const { act } = statute;
  const mayRead = readableBy(account);
  // The callback gets the bare section, as in "11(2)", and must add the act's name to it, because
  // section numbers repeat from act to act.
  const fulldata = statuteHtml(act, (section) =>
    latestOn(sectionName(act, section), mayRead, notesInText).map(citationSpan),
  );
  return { err_code: 'success', count: 1, fulldata };
}

/** A section, asked for as in "Sample Act s 3". */
export function sectionText(query: URLSearchParams, account: Account) {
  // Undoes what sectionName puts together, so the " s " in both has to stay the same. The first
  // group is greedy and the section can't hold a space, so the split falls at the last " s ": a
  // name that itself contains " s " stays whole. If nothing matches, all parts are undefined and
  // the act isn't found.
  const [, name, section] = /^(.*) s (\S+)$/.exec(query.get('q') ?? '') ?? [];
  // hasText isn't asked for here, since an act without a full text can still be read section by
  // section.
  const act = statuteByName(name)?.act;
  if (!act) return { err_code: 'success', count: 0, New_Section_data: '' };
  const mayRead = readableBy(account);
  const text = singleSectionHtml(act, section, (part) =>
    latestOn(sectionName(act, part), mayRead, notesOfSection).map(citationAnchor),
  );
  return { err_code: 'success', count: 1, New_Section_data: text };
}

/**
 * Filtering has to come before the cut, or cases that the reader may not open would use up the
 * places. Of A, B, C, D and E with D closed to him, a limit of 3 leaves B, C, E and returns E, C,
 * B. That these are the latest rests on the cases running from old to new. The limit must be above
 * 0, because slice(-0) would return all. Reversing touches only the copy and not the shared map.
 */
const latestOn = (section: string, mayRead: (found: Case) => boolean, most: number) =>
  (citing.get(section) ?? []).filter(mayRead).slice(-most).reverse();

/**
 * Leaves out acts without text altogether, whereas statuteIndex lists them as not available.
 */
export function statutePdfs(kind: Kind, { query, headers }: SignedInRequest) {
  const holds = holding(query.get('q') ?? '');
  const found = statutes[kind].filter(({ act, hasText }) => hasText && holds(act.name));
  // The penal code is recognised as an object and not by its name. This works because the
  // catalogue holds the very objects of acts; a copy made on the way would lose the addition. The
  // links are absolute and use the host that the request itself named.
  const pdflist = block(found, query).map(({ id, act }) => ({
    pdf_name: act === acts.penal ? `${act.name} <i>as amended</i>` : act.name,
    pdf_path: `http://${headers.host}/${pdfPath(id)}`,
  }));
  // This answer writes its code in capitals and calls its count count_pdf, unlike the others here,
  // so clients can't read both in the same way.
  return { err_code: 'SUCCESS', count_pdf: found.length, pdflist };
}

/**
 * Kept in one place so that the links in the list and any code that uses these paths agree on
 * them. The id "c3" gives "statutes/c3.pdf".
 */
export const pdfPath = (id: string) => `statutes/${id}.pdf`;

/**
 * Takes null and undefined so that callers can pass on a missing parameter or a failed match
 * directly; neither equals a name, so the result is undefined. Capitals, spaces and the number in
 * brackets all have to match.
 */
function statuteByName(name: string | null | undefined): Statute | undefined {
  return allStatutes.find(({ act }) => act.name === name);
}
