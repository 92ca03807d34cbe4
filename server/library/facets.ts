/*
 * Sets up the facets by which cases are compared and counted, each from a function that gives a
 * case's values as strings. The constructor of `Facet` runs that function over all cases at once,
 * so the work is done when this module loads. Conditions of a search use facets of both objects
 * through `having`.
 */
import type { Case } from './cases';
import { Facet } from './facet';
import { actKeys, sectionName, type Act } from './stock/acts';

/**
 * A callback may give one name or several for a section. With two keys for an act and two sections
 * applied, a case gets four values.
 */
const sectionsOf =
  (names: (act: Act, section: string) => string | readonly string[]) => (found: Case) =>
    found.acts.flatMap(({ act, sections }) => sections.flatMap((section) => names(act, section)));

/**
 * Cuts a part out of the date and drops leading zeros: '03' becomes '3', so a query for the month
 * must say 3. Without an end, the cut runs to the end of the text.
 */
const dayPart = (start: number, end?: number) => (found: Case) => [
  String(Number(found.date.slice(start, end))),
];

/** The groups of a search reply's `filters`. */
export const groups = {
  courts: new Facet(({ court }) => [court.name]),
  acts: new Facet(({ acts }) => acts.map(({ act }) => act.name)),
  Section: new Facet(sectionsOf(sectionName)),
  topics: new Facet(({ topics }) => topics),
  appnominals: new Facet(({ appellants }) => appellants),
  resnominals: new Facet(({ respondents }) => respondents),
  journals: new Facet(({ journal }) => [journal.code]),
  judges: new Facet(({ judges }) => judges),
  rmkdisplay: new Facet(({ precedents }) => precedents.flatMap(({ remark }) => remark ?? [])),
  benches: new Facet(({ bench }) => [bench.name]),
  caseresults: new Facet(({ result }) => [result]),
  ci_benchplace: new Facet(({ seat }) => [seat]),
  citation_orig: new Facet(({ citation }) => [citation]),
} as const;

/**
 * Follows the object above, so a facet added there is a valid group at once.
 */
export type Group = keyof typeof groups;

/** What can be asked for and compared besides the groups. */
export const further = {
  benchCodes: new Facet(({ bench }) => [bench.code]),
  parties: new Facet(({ appellants, respondents }) => [...appellants, ...respondents]),
  actSections: new Facet(
    sectionsOf((act, section) => actKeys(act.name).map((key) => `${key}:${section}`)),
  ),
  year: new Facet(dayPart(0, 4)),
  month: new Facet(dayPart(5, 7)),
  day: new Facet(dayPart(8)),
} as const;
