import type { Account } from '../accounts';
import { readableBy } from './access';
import { cases, yearOf, type Case } from './cases';
import { conditionsOf } from './conditions';
import type { Facet } from './facet';
import { further, groups } from './facets';
import { textSearch } from './search-text';
import { acts, actKeys } from './stock/acts';
import { courts } from './stock/courts';

interface List {
  readonly values: Facet;
  /** Keys that carry a choice from this very list. It stays open to another choice. */
  readonly own: readonly string[];
}

const lists: Readonly<Record<string, List>> = {
  ci_bench_t: { values: further.benchCodes, own: ['benches'] },
  ci_benchplace: { values: groups.ci_benchplace, own: ['benchplace'] },
  // A search takes several acts, and each narrows the others.
  act: { values: groups.acts, own: [] },
  judges: { values: groups.judges, own: ['judge', 'judges'] },
  nominal_app: { values: groups.appnominals, own: ['appelant'] },
  nominal_res: { values: groups.resnominals, own: ['respondent'] },
  nominal_all: { values: further.parties, own: ['nominal'] },
  case_result: { values: groups.caseresults, own: ['caseresults'] },
  dodday: { values: further.day, own: ['dodday'] },
  dodmonth: { values: further.month, own: ['dodmonth'] },
  dodyear: { values: further.year, own: ['dodyear'] },
};

/** The values that a condition can still take under the conditions chosen so far. */
export function suggest(query: URLSearchParams, account: Account | undefined) {
  const field = query.get('field') ?? '';
  const actOfList = field.endsWith('_prov') ? field.slice(0, -'_prov'.length) : undefined;
  const chosen = [...query].filter(
    ([key, value]) =>
      key !== 'field' &&
      !lists[field]?.own.includes(key) &&
      !(key === 'sections' && value.split(':')[0] === actOfList),
  );
  const left = casesLeft(new URLSearchParams(chosen), account);
  const limit = Number(query.get('limit')) || 20;
  if (field === 'ci_court') {
    const present = new Set(left.map(({ court }) => court));
    const offered = courts.filter((court) => present.has(court)).slice(0, limit);
    return {
      err_code: 'success',
      ci_court: Object.fromEntries(offered.map(({ id, name }) => [id, name])),
    };
  }
  const typed = sendsSearchWords(query) ? '' : (query.get('q') ?? '');
  const values =
    actOfList === undefined ? valuesOf(field, left, typed) : sectionsOf(actOfList, left, typed);
  // The older form takes the sections from the last key of the reply.
  const name = actOfList === undefined ? field : 'Section_data';
  return { err_code: 'success', [name]: values.slice(0, limit) };
}

function casesLeft(chosen: URLSearchParams, account: Account | undefined): readonly Case[] {
  const mayRead = readableBy(account);
  const meets = conditionsOf(chosen);
  const left = cases.filter((found) => mayRead(found) && meets(found));
  return chosen.get('q') && sendsSearchWords(chosen)
    ? left.filter(textSearch(chosen).matches)
    : left;
}

/** In `q` the older form sends the words of its search, the others what is typed into the list. */
const sendsSearchWords = (query: URLSearchParams) => query.has('journals');

function valuesOf(field: string, left: readonly Case[], typed: string): readonly string[] {
  if (field === 'cd_year') return [...new Set(left.map(yearOf))].reverse().map(String);
  const keys = lists[field]?.values.count(left).map(({ key }) => key) ?? [];
  return field.startsWith('dod')
    ? keys.sort((one, other) => Number(one) - Number(other))
    : keys.filter(holding(typed));
}

function sectionsOf(key: string, left: readonly Case[], typed: string): readonly string[] {
  const applied = left.flatMap((found) =>
    found.acts.filter(({ act }) => actKeys(act.name).includes(key)),
  );
  return [...new Set(applied.flatMap(({ sections }) => sections))]
    .filter((section) => section.startsWith(typed.trim()))
    .sort((one, other) => one.localeCompare(other, 'en', { numeric: true }));
}

/** Clients ask for a known short form of an act as in "IPC.abbrv". */
export function holding(typed: string): (key: string) => boolean {
  const text = typed.trim().toLowerCase();
  if (text.endsWith('.abbrv')) {
    const abbreviation = text.slice(0, -'.abbrv'.length);
    const act = Object.values(acts).find(
      (known) => 'abbreviation' in known && known.abbreviation === abbreviation,
    );
    return (key) => key === act?.name;
  }
  const words = text.split(/\s+/);
  return (key) => words.every((word) => key.toLowerCase().includes(word));
}
