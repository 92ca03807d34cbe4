import type { Account } from '../accounts';
import { readableBy } from './access';
import { cases, yearOf, type Case } from './cases';
import { conditionsOf } from './conditions';
import type { Facet } from './facet';
import { further, groups } from './facets';
import { acts, actKey } from './stock/acts';
import { courts } from './stock/courts';

const lists: Readonly<Record<string, Facet>> = {
  ci_bench_t: further.benchCodes,
  ci_benchplace: groups.ci_benchplace,
  act: groups.acts,
  judges: groups.judges,
  topics: groups.topics,
  advocate: further.advocates,
  nominal_app: groups.appnominals,
  nominal_res: groups.resnominals,
  nominal_all: further.parties,
  case_result: groups.caseresults,
  dodday: further.day,
  dodmonth: further.month,
  dodyear: further.year,
};

/** The values that a condition can still take under the conditions chosen so far. */
export function suggest(query: URLSearchParams, account: Account | undefined) {
  const field = query.get('field') ?? '';
  const mayRead = readableBy(account);
  const meets = conditionsOf(query);
  const left = cases.filter((found) => mayRead(found) && meets(found));
  const limit = Number(query.get('limit')) || 20;
  const values = valuesOf(field, left, query.get('q') ?? '');
  const name = field.endsWith('_prov') ? 'Section_data' : field;
  return { err_code: 'success', [name]: Object.fromEntries(values.slice(0, limit)) };
}

function valuesOf(
  field: string,
  left: readonly Case[],
  typed: string,
): readonly (readonly [key: string, value: string | number])[] {
  if (field === 'ci_court') {
    const present = new Set(left.map(({ court }) => court));
    return courts.filter((court) => present.has(court)).map(({ id, name }) => [id, name]);
  }
  if (field === 'cd_year') {
    const years = new Set(left.map(yearOf));
    return numbered([...years].reverse());
  }
  if (field.endsWith('_prov'))
    return numbered(sectionsOf(field.slice(0, -'_prov'.length), left, typed));
  const isDate = field.startsWith('dod');
  const keys = lists[field]?.count(left).map(({ key }) => key) ?? [];
  return numbered(
    isDate ? keys.sort((one, other) => Number(one) - Number(other)) : keys.filter(holding(typed)),
  );
}

const numbered = <T extends string | number>(values: readonly T[]) =>
  values.map((value, index) => [String(index), value] as const);

function sectionsOf(key: string, left: readonly Case[], typed: string): readonly string[] {
  const applied = left.flatMap((found) => found.acts.filter(({ act }) => actKey(act.name) === key));
  return [...new Set(applied.flatMap(({ sections }) => sections))]
    .filter((section) => section.startsWith(typed.trim()))
    .sort((one, other) => one.localeCompare(other, 'en', { numeric: true }));
}

/** Clients ask for a known short form of an act as in "IPC.abbrv". */
function holding(typed: string): (key: string) => boolean {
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
