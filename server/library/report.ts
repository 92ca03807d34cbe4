import { yearOf, type Case } from './cases';
import { escapeHtml, write, type Slots } from './prose';
import { Random } from './random';
import { asideOf, hostileCase, longCase } from './specimens';
import { sectionName, type Act } from './stock/acts';
import { general, openings, quoted, quoting, reliefs } from './stock/passages';
import { towns } from './stock/people';

/** How many witnesses the long case hears: enough for a judgement of about one megabyte. */
const witnesses = 2250;

/** The points that a case is reported for, as HTML. */
export function shortNotes(found: Case): readonly string[] {
  const random = new Random(found.index);
  const notes = random
    .some(found.matter.holdings, random.between(1, 2))
    .map((holding) => `<b>${escapeHtml(found.topics.join(' – '))}</b> – ${escapeHtml(holding)}`);
  const aside = asideOf(found);
  if (aside) notes.unshift(escapeHtml(aside));
  if (found === hostileCase)
    notes[0] +=
      '<img src="missing" onerror="document.title=\'Note ran\'"><script>document.title="Note ran"</script>';
  return notes;
}

/** The headnote as pieces of HTML. */
export function headnote(found: Case): string[] {
  const sections = found.acts.flatMap(({ act, sections }) =>
    sections.map((section) => [
      '<p>',
      actLink(act),
      ', ',
      sectionLink(act, section, `S. ${section}`),
      ` – ${act.sections[section]}.</p>`,
    ]),
  );
  const earlier = found.precedents.map(({ earlier, remark }) => [
    `<p><i>${remark ?? 'Cited'}:</i> `,
    citationLink(earlier),
    '</p>',
  ]);
  return [
    ...shortNotes(found).flatMap((note) => ['<p>', note, '</p>']),
    ...sections.flat(),
    ...earlier.flat(),
  ];
}

/** The judgement as pieces of HTML, the same each time it is asked for. */
export function judgement(found: Case): string[] {
  const random = new Random(found.index + 100_000);
  const { matter } = found;
  const slots = slotsOf(found, random);
  const text: string[] = [];
  let paragraph = 0;

  const heading = (title: string) => text.push(`<h3>${title}</h3>`);
  const say = (...sentences: readonly string[]) => {
    text.push('<p>', `${++paragraph}. `);
    for (const sentence of sentences) text.push(...write(sentence, random, slots), ' ');
    text.push('</p>');
  };
  const unused = [...general];
  const remark = () =>
    unused.splice(random.between(0, unused.length - 1), 1)[0] ?? random.pick(general);

  text.push('<p><b>', escapeHtml(found.judges[0]), ', J.</b></p>');
  say(random.pick(openings), remark());

  heading('The facts');
  for (const fact of random.some(matter.facts, matter.facts.length - 1)) say(fact);
  if (found === longCase) hearWitnesses(say);

  heading('What was argued');
  text.push('<p>', escapeHtml(`Appearing: ${found.advocates.join(', ')}.`), '</p>');
  say(...matter.appellantSays);
  say(...matter.respondentSays);

  say(remark());

  const questions = random.some(matter.questions, random.between(1, 2));
  heading('Points for decision');
  for (const question of questions) say(question);

  const reasons = [...matter.reasons];
  questions.forEach((_, index) => {
    heading(questions.length > 1 ? `On the ${['first', 'second'][index]} point` : 'Discussion');
    const share = reasons.splice(0, Math.ceil(reasons.length / (questions.length - index)));
    for (const reason of share) {
      say(reason, remark());
      say(remark(), remark());
      say(remark(), remark());
    }
    const cited = found.precedents.at(index);
    if (cited) {
      text.push('<p>', `${++paragraph}. `);
      text.push(
        ...write(random.pick(quoting), random, (name) =>
          name === 'cited' ? citationLink(cited.earlier) : slots(name),
        ),
      );
      text.push('</p><blockquote><p>', random.pick(quoted), '</p></blockquote>');
    }
    const aside = index === 0 && asideOf(found);
    if (aside) say(aside);
  });

  heading('Order');
  say(random.pick(reliefs[found.outcome]));
  text.push('<p><i>', found.result, '.</i></p>');
  return text;
}

function hearWitnesses(say: (...sentences: readonly string[]) => void): void {
  for (let witness = 1; witness <= witnesses; witness++) {
    say(
      `Witness ${witness}, a [mason|ferryman|toll clerk|diver|grain carrier] of $town, crossed the causeway [at dawn|in the rain|behind a cart|on foot] on the day before it fell.`,
      'He saw [a crack as wide as a hand|water rising through the paving|a pier that leaned towards the river|nothing that gave him alarm] and [told the overseer|told nobody|marked the place with chalk].',
      'Asked who had charge of the causeway, he named [the contractor|the district engineer|the toll farmer], and in cross-examination he [held to it|was less sure|added that others had said the same].',
      'We accept his evidence [as far as it goes|on the state of the piers|except on the hour], since [the diary of works|the account of the next witness|the level of the river that week] bears it out, and we count it among the proofs that the causeway was [badly founded|never inspected|overladen].',
    );
  }
}

function slotsOf(found: Case, random: Random): Slots {
  const year = yearOf(found);
  const town = random.pick(towns);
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
        return `${random.between(1, 38)},${random.between(10, 99)},000`;
      case 'section': {
        const { act, sections } = random.pick(found.acts);
        const section = random.pick(sections);
        return `${sectionLink(act, section, `section ${section}`)} of the ${actLink(act)}`;
      }
      default:
        throw new Error(`No words for the slot "${name}"`);
    }
  };
}

const actLink = (act: Act) => `<span class="act-link">${escapeHtml(act.name)}</span>`;

// Clients hand these targets on as they stand, so they are written without percent-encoding.
const sectionLink = (act: Act, section: string, label: string) =>
  `<a href="indexes/act?q=${escapeHtml(sectionName(act, section))}">${label}</a>`;

const citationLink = ({ citation, index }: Case) =>
  index % 2
    ? `<a href="cases?citation=${citation}">${citation}</a>`
    : `<span class="cit-link" data-cit="${citation}">${citation}</span>`;
