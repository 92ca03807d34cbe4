/*
 * Composes the HTML of a judgement from stock passages. One generator, seeded by the case's index,
 * serves the manuscript, the slots and the section writers alike, so every draw shifts those after
 * it: adding, dropping or moving one changes the rest of the text. An early draw sets the breadth,
 * which decides which optional sections appear and how long most sections grow. The writers append
 * to the same `Manuscript` in the order in which `judgement` calls them.
 */
import { cases, yearOf, type Case } from './cases';
import { actLink, citationLink, sectionLink } from './links';
import { Manuscript } from './manuscript';
import { escapeHtml, type Slots } from './prose';
import { Random } from './random';
import { asideOf, longCase } from './specimens';
import * as authorities from './stock/authorities';
import * as evidence from './stock/evidence';
import { maxims } from './stock/maxims';
import { general, openings, reliefs } from './stock/passages';
import { towns } from './stock/people';

/** How many witnesses the long case hears: enough for a judgement of about one megabyte. */
const witnessesOfLongCase = 2250;

/**
 * The table of papers lists A-1 to A-8 and the slot `exhibit` draws from the same range, so both
 * must use this number.
 */
const exhibits = 8;
const latin = Object.keys(maxims);
/**
 * `listDates` counts back in UTC days, so the dates are printed in UTC too; a local zone west of
 * it would show the day before.
 */
const inWords = new Intl.DateTimeFormat('en-GB', { dateStyle: 'long', timeZone: 'UTC' });
/**
 * As many as the questions that `decidePoints` draws at most; a third question would need a third
 * word.
 */
const ordinals = ['first', 'second'] as const;

/** The judgement as pieces of HTML, the same each time it is asked for. */
export function judgement(found: Case): readonly string[] {
  const random = new Random(found.index + 100_000);
  // `slotsOf` picks the town at once, so that is the first draw, ahead of the breadth.
  const text = new Manuscript(random, slotsOf(found, random));
  // Most judgements are short, and a few fill a volume.
  const breadth = random.next() ** 4;
  // Scales a section's greatest extra length by the breadth. A draw of 0.5 gives a breadth of
  // 0.0625: the evidence then has 2 + 5 = 7 witnesses, since 4.625 rounds to 5, while the dates
  // and the papers are left out.
  const upTo = (most: number) => Math.round(breadth * most);

  text.html.push('<p><b>', escapeHtml(found.judges[0]), ', J.</b></p>');
  text.say(random.pick(openings), text.next(general));
  tellFacts(text, found, random);
  if (breadth > 0.1) listDates(text, found, random, 5 + upTo(7));
  // Compared by identity and not by breadth, so the long case hears its witnesses however short
  // the rest turns out.
  if (found === longCase) hearWitnesses(text);
  if (breadth > 0.05) weighEvidence(text, found, 2 + upTo(74));
  if (breadth > 0.2) readPapers(text, found, upTo(8));
  hearCounsel(text, found, 2 + upTo(12));
  if (breadth > 0.02) quoteStatute(text, found, random);
  decidePoints(text, found, random, upTo(8));
  // The search can come back empty even when the breadth allows for it, so the section depends on
  // what was found; otherwise its heading would stand over an empty list.
  const others = breadth > 0.15 ? otherCases(found, 2 + upTo(26)) : [];
  if (others.length) discussCases(text, others);

  text.heading('Order');
  text.say(random.pick(reliefs[found.outcome]));
  if (found.judges.length > 1 && breadth > 0.3) agree(text, found.judges[1], upTo(8));
  text.html.push('<p><i>', found.result, '.</i></p>');
  return text.html;
}

function tellFacts(text: Manuscript, { matter }: Case, random: Random): void {
  text.heading(random.pick(['The facts', 'How the dispute arose', 'Background']));
  for (const fact of random.some(matter.facts, matter.facts.length - 1)) text.say(fact);
}

function listDates(text: Manuscript, found: Case, random: Random, count: number): void {
  const course =
    found.matter.branch === 'criminal' ? evidence.criminalCourse : evidence.civilCourse;
  const events = random.some(course, count);
  // Walks backwards from the day of the judgement: the one `day` is moved on in each round, so the
  // first date made is the latest.
  const day = new Date(found.date);
  const dates = events.map(() => {
    day.setUTCDate(day.getUTCDate() - random.between(20, 300));
    return inWords.format(day);
  });
  text.say('The dates are not in dispute, and it is convenient to set them out.');
  // The dates run from late to early and are therefore read from the end: of three events, the
  // first gets `dates[2]`, the earliest, and the last gets `dates[0]`.
  text.table(
    ['Date', 'Event'],
    events.map((event, index) => [dates[events.length - 1 - index], event]),
  );
}

function hearWitnesses(text: Manuscript): void {
  for (let witness = 1; witness <= witnessesOfLongCase; witness++) {
    text.say(
      `Witness ${witness}, a [mason|ferryman|toll clerk|diver|grain carrier] of $town, crossed the causeway [at dawn|in the rain|behind a cart|on foot] on the day before it fell.`,
      'He saw [a crack as wide as a hand|water rising through the paving|a pier that leaned towards the river|nothing that gave him alarm] and [told the overseer|told nobody|marked the place with chalk].',
      'Asked who had charge of the causeway, he named [the contractor|the district engineer|the toll farmer], and in cross-examination he [held to it|was less sure|added that others had said the same].',
      'We accept his evidence [as far as it goes|on the state of the piers|except on the hour], since [the diary of works|the account of the next witness|the level of the river that week] bears it out, and we count it among the proofs that the causeway was [badly founded|never inspected|overladen].',
    );
  }
}

function weighEvidence(text: Manuscript, found: Case, count: number): void {
  text.heading('The evidence');
  for (let witness = 1; witness <= count; witness++) {
    if (count > 10 && witness === 1) text.subheading('Witnesses of the appellant');
    // Splits the witnesses between the sides once there are more than ten. With 11, the second
    // heading comes before witness 6, so five stand on the first side and six on the other.
    if (count > 10 && witness === Math.ceil(count / 2))
      text.subheading('Witnesses on the other side');
    // The first piece is only the beginning of a sentence, so the entries of `evidence.witnesses`
    // must read on from "was".
    text.say(
      `Witness ${witness} was`,
      text.next(evidence.witnesses),
      text.next(evidence.statements),
      text.next(evidence.crossExamination),
      text.next(evidence.assessments),
    );
  }
}

function readPapers(text: Manuscript, { advocates }: Case, remarks: number): void {
  text.subheading('Documents');
  text.say(`${advocates[0]} took us through the papers, of which these were pressed upon us.`);
  // Cells go into the table as they stand, not through `write`, so slots in the names of papers
  // would not be filled.
  text.table(
    ['Exhibit', 'Paper'],
    Array.from({ length: exhibits }, (_, index) => [`A-${index + 1}`, text.next(evidence.papers)]),
  );
  for (let remark = 0; remark < remarks; remark++) text.say(text.next(evidence.paperRemarks));
}

function hearCounsel(text: Manuscript, { advocates, index, matter }: Case, replies: number): void {
  text.heading('What was argued');
  // Pushed straight to `html`, so this paragraph gets no number, and the names must be escaped
  // here.
  text.html.push('<p>', escapeHtml(`Appearing: ${advocates.join(', ')}.`), '</p>');
  text.say(...matter.appellantSays);
  text.say(...matter.respondentSays);
  for (let reply = 0; reply < replies; reply++) text.say(text.next(general));
  // Every third case quotes a maxim, taken in turn and starting over at the end of the stock:
  // index 12 gives place 4, less whole rounds of the list. No draw is used.
  if (index % 3 === 0) {
    text.say(
      `Counsel also reminded us of the maxim <i>${latin[(index / 3) % latin.length]}</i>.`,
      'It states a principle and not a result, and we have kept it in mind.',
    );
  }
}

function quoteStatute(text: Manuscript, { acts }: Case, random: Random): void {
  const { act, sections } = acts[0];
  const [section] = sections;
  text.heading('The provision');
  text.html.push('<p>', sectionLink(act, section, `Section ${section}`), ' of the ');
  text.html.push(actLink(act), ' is headed “', act.sections[section], '” and reads:</p>');
  // The clauses are numbered afresh from (1), whatever their place in the stock; the proviso
  // closes the quotation without a number.
  const clauses = random.some(authorities.provisions, random.between(2, 4));
  text.quote(
    ...clauses.map((clause, index) => `(${index + 1}) ${clause}`),
    random.pick(authorities.provisos),
  );
}

function decidePoints(text: Manuscript, found: Case, random: Random, depth: number): void {
  const { matter, precedents } = found;
  const questions = random.some(matter.questions, random.between(1, 2));
  text.heading('Points for decision');
  for (const question of questions) text.say(question);

  // A copy, because `splice` below removes what it takes, and the matter is shared with other
  // cases.
  const reasons = [...matter.reasons];
  questions.forEach((_, index) => {
    text.heading(questions.length > 1 ? `On the ${ordinals[index]} point` : 'Discussion');
    // Divides what is left by the points still to come, rounded up: five reasons on two points
    // give 3 and then 2. The last point takes the whole remainder, so no reason is lost.
    const share = reasons.splice(0, Math.ceil(reasons.length / (questions.length - index)));
    for (const reason of share) {
      text.say(reason, text.next(general), text.next(general));
      for (let further = 0; further < depth; further++)
        text.say(text.next(general), text.next(general));
    }
    // The first point cites the first precedent and the second point the next; a point without one
    // goes uncited.
    const cited = precedents.at(index);
    if (cited) {
      text.cite(citationLink(cited.earlier), text.next(authorities.quoting));
      text.quote(text.next(authorities.quoted));
    }
    const aside = index === 0 && asideOf(found);
    if (aside) text.say(aside);
  });
}

/** Cases on the same matter that counsel spoke of, beside those that the headnote names. */
function otherCases(found: Case, count: number): readonly Case[] {
  // `decidePoints` draws its citations from these precedents, so they are kept out of the further
  // authorities.
  const named = new Set(found.precedents.map(({ earlier }) => earlier));
  const others: Case[] = [];
  // Goes back from the case's own index, so a judgement can only rely on cases before it, the
  // nearest first. This needs each case's `index` to be its place in `cases`. Fewer than `count`
  // come back when the list runs out.
  for (let index = found.index - 1; index >= 0 && others.length < count; index--) {
    const earlier = cases[index];
    if (earlier.matter === found.matter && !named.has(earlier)) others.push(earlier);
  }
  return others;
}

function discussCases(text: Manuscript, others: readonly Case[]): void {
  text.heading('The authorities');
  text.html.push('<p>Counsel relied on the following decisions:</p>');
  text.list(others.map(citationLink));
  for (const other of others) {
    text.cite(
      citationLink(other),
      text.next(authorities.discussing),
      text.next(authorities.distinguishing),
    );
    if (other.index % 3 === 0) text.quote(text.next(authorities.quoted));
  }
}

/**
 * The paragraphs go on with the numbering of the main judgement, as they are added to the same
 * manuscript.
 */
function agree(text: Manuscript, judge: string, count: number): void {
  text.html.push('<h3>', escapeHtml(judge), ', J. (agreeing)</h3>');
  for (let reason = 0; reason < count; reason++) text.say(text.next(authorities.concurring));
}

function slotsOf(found: Case, random: Random): Slots {
  const year = yearOf(found);
  const town = random.pick(towns);
  // The town and the year are settled once for the judgement, while the other slots draw anew each
  // time they are named.
  return (name) => {
    switch (name) {
      case 'town':
        return town;
      case 'earlier':
        return String(year - random.between(2, 9));
      case 'months':
        return String(random.between(2, 18));
      case 'small':
        return `${random.between(2, 48)},${random.between(1, 9)}00`;
      case 'amount':
        // Groups the digits in the Indian way: 7 and 45 give 7,45,000. The middle number starts at
        // 10 so that it has two digits without padding.
        return `${random.between(1, 38)},${random.between(10, 99)},000`;
      case 'exhibit':
        return `A-${random.between(1, exhibits)}`;
      case 'section': {
        const { act, sections } = random.pick(found.acts);
        const section = random.pick(sections);
        return `${sectionLink(act, section, `section ${section}`)} of the ${actLink(act)}`;
      }
      default:
        // A misspelt slot stops the judgement instead of leaving a gap in it. `cited` also ends
        // here when a sentence that names it is not written through `cite`.
        throw new Error(`No words for the slot "${name}"`);
    }
  };
}
