import { yearOf, type Case } from './cases';
import type { Facet } from './facet';
import { further, groups } from './facets';
import { citationType, codesOf } from './stock/journals';
import { wordsOf } from './text-index';

type Test = (found: Case) => boolean;
interface Condition {
  readonly test: (value: string) => Test;
  /** Whether a case must meet one of several values of the key, or each. */
  readonly join: 'any' | 'every';
}

const once = (...facets: readonly Facet[]): Condition => ({
  join: 'any',
  test: (value) => either(facets, value),
});
const several = (...facets: readonly Facet[]): Condition => ({
  join: 'every',
  test: (value) => either(facets, value),
});

function either(facets: readonly Facet[], value: string): Test {
  const tests = facets.map((facet) => facet.having(value));
  return (found) => tests.some((test) => test(found));
}

const journal: Condition = {
  join: 'any',
  // A combined package names its journals in one code, as in "sc,hc".
  test: (value) => {
    const codes = value.split(',');
    return (found) => codesOf(found.journal).some((code) => codes.includes(code));
  },
};

/** What each key of a search asks of a case. Keys that are not here ask nothing. */
const conditions: Readonly<Record<string, Condition>> = {
  // A search run again sends its own journals as `journal`, all of the account as `journals`.
  journal,
  journals: journal,
  courts: once(groups.courts),
  benches: once(groups.benches, further.benchCodes),
  caseresults: once(groups.caseresults),
  ci_benchplace: once(groups.ci_benchplace),
  benchplace: once(groups.ci_benchplace),
  citation_orig: once(groups.citation_orig),

  acts: several(groups.acts),
  actName: several(groups.acts),
  Section: several(groups.Section),
  topics: several(groups.topics),
  judges: several(groups.judges),
  judge: several(groups.judges),
  rmkdisplay: several(groups.rmkdisplay),
  appnominals: several(groups.appnominals),
  appelant: several(groups.appnominals),
  resnominals: several(groups.resnominals),
  respondent: several(groups.resnominals),
  nominal: several(further.parties),
  // Readers may type a part of the name.
  advocate: {
    join: 'every',
    test: (value) => {
      const wanted = wordsOf(value);
      return ({ advocates }) =>
        advocates.some((name) => {
          const words = wordsOf(name);
          return wanted.every((word) => words.some((own) => own.startsWith(word)));
        });
    },
  },

  year: once(further.year),
  years: once(further.year),
  multiyear: once(further.year),
  dodyear: once(further.year),
  dodmonth: once(further.month),
  dodday: once(further.day),
  startyear: { join: 'every', test: (value) => (found) => yearOf(found) >= Number(value) },
  endyear: { join: 'every', test: (value) => (found) => yearOf(found) <= Number(value) },
  filteryear: {
    join: 'every',
    test: (value) => {
      const [first, last = first] = value.split(' ').map(Number);
      return (found) => yearOf(found) >= first && yearOf(found) <= last;
    },
  },
  startdate: { join: 'every', test: (value) => (found) => found.date >= value },
  enddate: { join: 'every', test: (value) => (found) => found.date <= value },

  packageName: {
    join: 'any',
    test: (value) => (found) => value === 'CIVIL' && found.matter.branch === 'civil',
  },
  citType: {
    join: 'any',
    test: (value) => (found) => value === 'both' || value === citationType(found.journal),
  },
  decision: {
    join: 'any',
    test: (value) => (found) => value === 'Y' && found.outcome !== 'remanded',
  },
  referred: {
    join: 'every',
    test: (value) => {
      const wanted = value.toLowerCase();
      return ({ precedents }) =>
        precedents.some(({ earlier }) =>
          [
            earlier.citation,
            ...earlier.equivalent,
            ...earlier.appellants,
            ...earlier.respondents,
          ].some((text) => text.toLowerCase().includes(wanted)),
        );
    },
  },
};

/** Tells whether a case meets all conditions of a query. Pairs without a value ask nothing. */
export function conditionsOf(query: URLSearchParams): Test {
  const asked = new Map<string, Set<string>>();
  for (const [key, value] of query) {
    if (value !== '' && Object.hasOwn(conditions, key))
      asked.set(key, (asked.get(key) ?? new Set()).add(value));
  }
  const tests = [...asked].map(([key, values]) => {
    const { join, test } = conditions[key];
    const wanted = [...values].map(test);
    const every = join === 'every';
    return (found: Case) =>
      every ? wanted.every((one) => one(found)) : wanted.some((one) => one(found));
  });
  tests.push(sections(query), benchStrength(query), packageCourts(query));
  return (found) => tests.every((test) => test(found));
}

/**
 * Sections come as "act key:section". Unless the query says how to join them, a case must apply one
 * of those chosen of each act.
 */
function sections(query: URLSearchParams): Test {
  const ofActs = new Map<string, Test[]>();
  for (const value of query.getAll('sections')) {
    const [act, section] = value.split(':');
    if (!act || !section) continue;
    ofActs.set(act, [...(ofActs.get(act) ?? []), further.actSections.having(value)]);
  }
  const chosen = [...ofActs.values()];
  const join = query.get('actsecop');
  if (join === 'AND') return (found) => chosen.flat().every((test) => test(found));
  if (join === 'OR' && chosen.length) return (found) => chosen.flat().some((test) => test(found));
  return (found) => chosen.every((tests) => tests.some((test) => test(found)));
}

function benchStrength(query: URLSearchParams): Test {
  const strength = Number(query.get('benchstrength'));
  if (!strength) return () => true;
  const operator = query.get('bsop') || 'eq';
  return ({ judges: { length } }) =>
    (operator === 'eq' && length === strength) ||
    (operator === 'gt' && length > strength) ||
    (operator === 'lt' && length < strength);
}

/** The courts of an "SC+" package narrow a search only when no other package opens the rest. */
function packageCourts(query: URLSearchParams): Test {
  const ids = query.getAll('courtIdList').flatMap((value) => value.match(/\d+/g) ?? []);
  const packages = query.getAll('subscription').filter((name) => name !== '');
  if (!ids.length || packages.some((name) => !name.startsWith('SC+'))) return () => true;
  return ({ court }) => court.rank === 'supreme' || ids.includes(court.id);
}
