/*
 * Builds the short notes and the headnote of a case as HTML. The headnote opens with the short
 * notes, then lists the sections applied and the earlier cases. Both come out the same on each
 * call.
 */
import type { Case } from './cases';
import { actLink, citationLink, sectionLink } from './links';
import { escapeHtml } from './prose';
import { Random } from './random';
import { asideOf, hostileCase, hostileMarkup } from './specimens';

/** The points that a case is reported for, as HTML. */
export function shortNotes(found: Case): readonly string[] {
  // Seeded with the case's own index, so the notes in a list, in the headnote and in the search
  // index agree.
  const random = new Random(found.index);
  const notes = random
    .some(found.matter.holdings, random.between(1, 2))
    .map((holding) => `<b>${escapeHtml(found.topics.join(' – '))}</b> – ${escapeHtml(holding)}`);
  const aside = asideOf(found);
  if (aside) notes.unshift(escapeHtml(aside));
  // The aside, if there is one, was put first and so receives the markup, which is added after
  // escaping and stays markup.
  if (found === hostileCase) notes[0] += hostileMarkup;
  return notes;
}

/** The headnote as pieces of HTML. */
export function headnote(found: Case): string[] {
  const sections = found.acts.flatMap(({ act, sections }) =>
    sections.map((section) => [
      '<p>',
      actLink(act),
      ', ',
      sectionLink(act, section, `S.\u00a0${section}`),
      ` – ${act.sections[section]}.</p>`,
    ]),
  );
  // A precedent without a remark is shown as "Cited".
  const earlier = found.precedents.map(({ earlier, remark }) => [
    `<p><i>${escapeHtml(remark ?? 'Cited')}:</i> `,
    citationLink(earlier),
    '</p>',
  ]);
  return [
    ...shortNotes(found).flatMap((note) => ['<p>', note, '</p>']),
    ...sections.flat(),
    ...earlier.flat(),
  ];
}
