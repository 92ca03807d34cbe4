import { cases, type Case } from './cases';

/**
 * Cases that stand out so that a search can be tried against a known answer.
 * All are in the journal "sc", which every subscription includes.
 */
const reported = cases.filter(({ journal }) => journal.code === 'sc');

/** Evenly spread over the years; groups with different starts share no case. */
const spread = (count: number, start: number): readonly Case[] =>
  Array.from(
    { length: count },
    (_, index) => reported[start + index * Math.floor((reported.length - 10) / 25)],
  );

/** Its judgement runs to about one megabyte. */
export const longCase = reported[reported.length - 3];

/** Markup that a client must not run. */
export const hostileMarkup =
  '<img src="missing" onerror="document.title=\'Note ran\'"><script>document.title="Note ran"</script>';

/** Its short note carries that markup. */
export const hostileCase = reported[reported.length - 5];

const asides = new Map<Case, string>([
  ...spread(25, 0).map(
    (found) =>
      [
        found,
        'The strip of land on which the lighthouse stands is left out of this order.',
      ] as const,
  ),
  ...spread(20, 3).map(
    (found) =>
      [found, 'Costs were once paid in saffron; they are to be paid in money now.'] as const,
  ),
  [
    longCase,
    'Inquiry into the fall of the Rangmahal causeway: the builders of the causeway are answerable for its piers.',
  ],
  [hostileCase, 'The tamarind tree on the boundary belongs to both neighbours.'],
]);

export const asideOf = (found: Case): string | undefined => asides.get(found);
