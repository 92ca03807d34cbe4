/*
 * Makes up the wording of an act from the few sections that cases cite, and gives it out as HTML
 * or as a PDF. sectionsOf numbers the sections from 1 and words each one, through citedText where
 * cases cite it and through furtherText where they don't. chaptersOf then cuts the run into
 * chapters for statuteHtml and statutePdf, while singleSectionHtml searches the run directly.
 * Nothing is stored between calls, so an act is worded again for each request. Cases come in only
 * through the notes callback, which leaves it to the caller to decide which of them a reader may
 * see.
 */
import { writePdf } from './pdf';
import { escapeHtml } from './prose';
import { Random } from './random';
import type { Act } from './stock/acts';
import * as authorities from './stock/authorities';
import { chapters, provisions, things } from './stock/provisions';

/**
 * The wording alone, without number or citations, so that citedText and furtherText can return the
 * same shape and sectionsOf can spread either into a Section.
 */
interface Text {
  readonly heading: string;
  /**
   * The clauses already carry their "(1) ", "(2) " marks. In a cited section the closing proviso
   * is the last entry and has no mark, so a renderer must not number them again.
   */
  readonly clauses: readonly string[];
}

interface Section extends Text {
  /**
   * Runs from 1 without gaps within an act, whether or not a case cites the section.
   */
  readonly number: number;
  /** The names under which cases cite it or a part of it, as in "11(2)". */
  readonly citedAs: readonly string[];
}

interface Chapter {
  readonly title: string;
  readonly sections: readonly Section[];
}

/** Gives the links to cases that stand below a section. */
type Notes = (section: string) => readonly string[];

/**
 * Chapter titles, headings and clauses enter the markup as they stand; only the act's name is
 * escaped, and one name in the stock does contain an ampersand. The strings that notes returns are
 * not escaped either, so they have to be finished HTML.
 */
export function statuteHtml(act: Act, notes: Notes): string {
  const parts = chaptersOf(act).flatMap(({ title, sections }) => [
    `<h3>${title}</h3>`,
    ...sections.map((section) => sectionHtml(section, notes)),
  ]);
  return `<h2>${escapeHtml(act.name)}</h2>${parts.join('')}`;
}

/**
 * The name must be one of the cited forms, not just a number. In the tenancy act "11(3)" finds
 * section 11 and shows the whole of it, with the cases on "11(2)" as well, whereas "11" or an
 * uncited "5" finds nothing and gives an empty string.
 */
export function singleSectionHtml(act: Act, name: string, notes: Notes): string {
  const section = sectionsOf(act).find(({ citedAs }) => citedAs.includes(name));
  return section ? `<h3>${escapeHtml(act.name)}</h3>${sectionHtml(section, notes)}` : '';
}

/**
 * Takes no notes, so the document is the same for every reader and holds no cases. The act's name
 * goes in unescaped, because these paragraphs are plain text and not markup.
 */
export function statutePdf(act: Act): Uint8Array {
  // Flattens chapters, sections and clauses into one list in reading order. Bold is the only thing
  // that sets titles and headings apart from clauses here.
  const paragraphs = chaptersOf(act).flatMap(({ title, sections }) => [
    { text: title, bold: true },
    ...sections.flatMap(({ number, heading, clauses }) => [
      { text: `${number}. ${heading}`, bold: true },
      ...clauses.map((text) => ({ text })),
    ]),
  ]);
  return writePdf([{ text: act.name, bold: true }, ...paragraphs], 1);
}

function sectionHtml({ number, heading, clauses, citedAs }: Section, notes: Notes): string {
  // A case may cite two parts of one section, such as "11(2)" and "11(3)", and would then be
  // listed twice. The Set drops links that are equal as strings and keeps the order in which they
  // first came. An uncited section has an empty citedAs, so notes isn't called and the line of
  // cases is left out.
  const links = [...new Set(citedAs.flatMap(notes))];
  return [
    `<h4>${number}. ${heading}</h4>`,
    ...clauses.map((clause) => `<p>${clause}</p>`),
    links.length ? `<p><i>Decided cases:</i> ${links.join('; ')}</p>` : '',
  ].join('');
}

function chaptersOf(act: Act): readonly Chapter[] {
  const sections = sectionsOf(act);
  // Aims at about four sections to a chapter, but can't use more chapters than there are titles.
  // The 23 sections of the tenancy act ask for ceil(23 / 4) = 6 chapters; with fewer titles in
  // stock, each chapter grows longer instead.
  const count = Math.min(chapters.length, Math.ceil(sections.length / 4));
  // Rounding up makes count slices of this size reach the last section; rounding down would lose
  // the end of the act. With 23 sections in 6 chapters the size is 4, and the sixth chapter holds
  // the remaining 3. Without any sections this is 0 / 0, which does no harm because the slice of
  // chapters below is then empty.
  const size = Math.ceil(sections.length / count);
  return chapters.slice(0, count).map((title, index) => ({
    title: `Chapter ${index + 1}. ${title}`,
    sections: sections.slice(index * size, (index + 1) * size),
  }));
}

/** Every section up to a few beyond the last that cases know. */
function sectionsOf({ name, sections }: Act): readonly Section[] {
  // JavaScript lists whole-number keys first, in rising order, and other keys after them as
  // written. The tenancy act therefore gives 4, 14, 19, 11(2), 11(3), and nothing below may rely
  // on the names being in order of section.
  const names = Object.keys(sections);
  // Reads the leading digits only, so "11(2)" and "11(3)" both count as 11. Each key has to begin
  // with a digit: a single NaN would make the maximum below NaN, and the act would come out with
  // no sections at all.
  const numberOf = (cited: string) => Number.parseInt(cited, 10);
  // For the tenancy act the highest number is 19, which gives 23 sections. An act without keys
  // gives -Infinity here, which Array.from treats as length 0.
  const count = Math.max(...names.map(numberOf)) + 4;
  return Array.from({ length: count }, (_, index) => {
    const number = index + 1;
    // Can hold several names, since the parts of a section are cited separately but printed as one
    // section.
    const citedAs = names.filter((cited) => numberOf(cited) === number);
    const headings = citedAs.map((cited) => sections[cited]);
    // Depends on nothing but the act and the number, so the request and the reader have no part in
    // it. Section 11 of the tenancy act, whose name has 42 characters, gets turn 53. Changing an
    // act's name to one of another length changes the turn of all its sections.
    const turn = name.length + number;
    // A cited section must keep the subject under which cases know it. The others are free to take
    // any wording from the stock.
    const text = headings.length ? citedText(headings, turn) : furtherText(turn);
    return { number, citedAs, ...text };
  });
}

/**
 * Needs at least one heading that isn't empty, because the first letter is read from the joined
 * string. sectionsOf calls it only when a cited name was found.
 */
function citedText(headings: readonly string[], seed: number): Text {
  // Parts share one heading: section 11 of the tenancy act becomes "Eviction for arrears; bona
  // fide need of the landlord". Only the first letter of the whole is raised, as the stock keeps
  // subjects in lower case for use within the sentence below.
  const heading = headings.join('; ');
  // The three further clauses and the proviso are both drawn from this one generator, seeded with
  // the section's turn.
  const random = new Random(seed);
  return {
    heading: heading[0].toUpperCase() + heading.slice(1),
    clauses: [
      ...numbered([
        ...headings.map((subject) => `The provisions that follow apply to ${subject}.`),
        ...random.some(authorities.provisions, 3),
      ]),
      random.pick(authorities.provisos),
    ],
  };
}

/** Goes through all pairs of a provision and a thing before one comes again. */
function furtherText(turn: number): Text {
  // The stride reaches every pair only if it shares no factor with the number of pairs. As 37 is
  // prime, that number must not be a multiple of 37; keep this in mind when adding to the
  // provisions or the things. A stride above 1 also keeps neighbouring sections from simply taking
  // neighbouring provisions with the same thing.
  const stride = 37;
  // One number stands for a pair: the remainder by the number of provisions picks the provision,
  // and the quotient picks the thing. If there were 10 provisions and 6 things, turn 6 would give
  // 222 % 60 = 42, which is provision 2 with thing 4, and turn 7 would give 259 % 60 = 19,
  // provision 9 with thing 1.
  const pair = (turn * stride) % (provisions.length * things.length);
  const { heading, clauses } = provisions[pair % provisions.length];
  const thing = things[Math.floor(pair / provisions.length)];
  // The same thing goes into the heading and the clauses, so that the section speaks of one
  // subject. Since replace is given a string, it fills only the first $thing in each heading or
  // clause.
  return {
    heading: heading.replace('$thing', thing),
    clauses: numbered(clauses.map((clause) => clause.replace('$thing', thing))),
  };
}

/**
 * A constant isn't available until the module has run down to this line. The functions above may
 * use it because they are called only later.
 */
const numbered = (clauses: readonly string[]) =>
  clauses.map((clause, index) => `(${index + 1}) ${clause}`);
