/*
 * Describes each condition of the older search form as a row of data and turns the rows into a
 * PickForm whose lists are looked up on demand. A row's beside, after, full and also decide which
 * other choices go into its query. When a list is asked for, pickOf works out the field, query
 * picks the narrowing conditions from what is chosen at that moment, and pairs turns those into
 * key and value pairs. The form and these functions refer to each other, so the lookups can run
 * only once the form exists.
 */
import { inject } from '@angular/core';
import { each, eachOrNone, mapped, type Pair } from '../../../providers/main-server';
import { MONTHS } from '../condition-values';
import type { JournalChoice } from '../journal-choice';
import { PickForm, type Asked, type Option, type Pick } from '../pick-form';
import { Suggest } from '../suggest';

/**
 * A code that is missing here is still offered, shown as the code itself, because optionOf falls
 * back to the value.
 */
const BENCHES: Readonly<Record<string, string>> = {
  db: 'DIVISIONAL BENCH',
  sb: 'SINGLE BENCH',
  fb: 'FULL BENCH',
  spb: 'SPECIAL BENCH',
  cb: 'CONSTITUTIONAL BENCH',
  sdb: 'SPECIAL DIVISIONAL BENCH',
  vb: 'VACATION BENCH',
  ft: 'FULL TEXT',
  noc: 'NOTES OF CASES',
  doc: 'DIGEST OF CASES',
};

/** A condition, and where its list comes from if it has one. */
interface Condition extends Omit<Pick, 'ask'> {
  /** The names of codes. */
  readonly names?: Readonly<Record<string, string>>;
  /**
   * What the server is asked to list. A condition without it gets no lookup at all, as with
   * searchIn, strength and text.
   */
  readonly field?: string;
  /**
   * How many entries to ask for; query uses 20 when this is left out.
   */
  readonly limit?: number;
  /** Conditions that leave the list whole, beside its own. */
  readonly beside?: readonly string[];
  /** Conditions of those that narrow the whole list all the same. */
  readonly after?: readonly string[];
  /** Once all of these are chosen, they alone narrow the list. Nothing narrows a list without them. */
  readonly full?: readonly string[];
  /** What then narrows it too, where it is chosen. */
  readonly also?: readonly string[];
  /** Whether it is then looked up by any word, whatever the form says. */
  readonly any?: true;
}

/**
 * Each list below adds to an earlier one, following the form downwards: RANGE has 3 names, ROW_1
 * 5, ROW_2 7, ROW_3 9 and BENCH 10. Their order is also the order of the pairs in the query, so
 * rearranging them changes what is sent.
 */
const RANGE = ['courts', 'from', 'to'];
const ROW_1 = [...RANGE, 'act1', 'sections1'];
const ROW_2 = [...ROW_1, 'act2', 'sections2'];
const ROW_3 = [...ROW_2, 'act3', 'sections3'];
const BENCH = [...ROW_3, 'benchType'];
const STRENGTH = ['strength', 'comparison'];
const JUDGED = [...BENCH, 'judge', 'decision'];
const DATE = ['day', 'month', 'year'];
const DATED = [...JUDGED, ...DATE];
const PARTIES = ['appellant', 'respondent', 'party', 'result'];
/** A list is no longer whole when one of these is chosen. */
const NARROWING = [...BENCH, 'benchPlace', 'judge', ...DATE, ...PARTIES];

/**
 * With a court and a from year chosen, the to list is narrowed by the court alone; the from year
 * is not sent. Without a court, two chosen years leave both lists whole.
 */
const YEARS = {
  placeholder: 'Select a year',
  field: 'cd_year',
  limit: 100,
  beside: ['from', 'to'],
  full: ['courts'],
} as const;
const ACT = { label: 'Act:', placeholder: 'Select a Act', key: 'acts', field: 'act' } as const;
/**
 * The field here is only an ending: pickOf puts the key of the needed act in front of it, as in
 * portsduesact,1949_prov.
 */
const SECTIONS = {
  label: 'Sections:',
  placeholder: 'Select a Sections',
  nothing: 'Choose an act first.',
  key: 'sections',
  field: '_prov',
  isPart: true,
  any: true,
} as const;

/** All that the form asks, from top to bottom. */
const CONDITIONS = {
  searchIn: {
    label: 'Search in:',
    key: 'searchfield',
    handedOn: 'radiosearch',
  },
  courts: {
    label: 'Court:',
    placeholder: 'Select Court',
    multiple: true,
    key: 'courts',
    handedOn: 'court',
    field: 'ci_court',
    limit: 100,
  },
  from: { ...YEARS, label: 'From year:', key: 'startyear', handedOn: 'fy' },
  to: { ...YEARS, label: 'To year:', key: 'endyear', handedOn: 'ty' },
  act1: { ...ACT, handedOn: 'act1', full: RANGE },
  sections1: {
    ...SECTIONS,
    needs: 'act1',
    handedOn: 'ts',
    full: [...RANGE, 'act1'],
  },
  act2: { ...ACT, handedOn: 'act2', full: ROW_1 },
  sections2: {
    ...SECTIONS,
    needs: 'act2',
    handedOn: 'ts1',
    full: [...ROW_1, 'act2'],
  },
  act3: { ...ACT, handedOn: 'act3', full: ROW_2, any: true },
  sections3: {
    ...SECTIONS,
    needs: 'act3',
    handedOn: 'ts2',
    full: [...ROW_2, 'act3'],
  },
  benchType: {
    label: 'Bench type:',
    placeholder: 'Select a benchtype',
    key: 'benches',
    handedOn: 'tobench',
    field: 'ci_bench_t',
    names: BENCHES,
    full: ROW_3,
    any: true,
  },
  benchPlace: {
    label: 'Bench place:',
    placeholder: 'Select a benchplace',
    key: 'benchplace',
    handedOn: 'tobplace',
    field: 'ci_benchplace',
    full: BENCH,
    any: true,
  },
  strength: {
    label: 'Bench strength:',
    key: 'benchstrength',
    handedOn: 'benchstrength',
  },
  comparison: {
    label: 'Bench strength',
    key: 'bsop',
    handedOn: 'radiobsop',
  },
  judge: {
    label: 'Judge:',
    placeholder: 'Select a Judge',
    key: 'judge',
    handedOn: 'tojudge',
    field: 'judges',
    full: BENCH,
    also: ['benchPlace', ...STRENGTH],
    any: true,
  },
  decision: { label: 'Decision', key: 'decision', handedOn: 'desvalue' },
  day: {
    label: 'Day:',
    placeholder: 'Select a Day',
    key: 'dodday',
    handedOn: 'todosssbday',
    field: 'dodday',
    limit: 100,
    beside: DATE,
    full: JUDGED,
    also: STRENGTH,
  },
  month: {
    label: 'Month:',
    placeholder: 'Select a Month',
    key: 'dodmonth',
    handedOn: 'todobmonth',
    field: 'dodmonth',
    names: MONTHS,
    beside: DATE,
    after: ['day'],
    full: [...JUDGED, 'day'],
    also: STRENGTH,
    any: true,
  },
  year: {
    label: 'Year:',
    placeholder: 'Select a Year',
    key: 'dodyear',
    handedOn: 'todobyear',
    field: 'dodyear',
    limit: 100,
    beside: DATE,
    after: ['day', 'month'],
    full: [...JUDGED, 'day', 'month'],
    also: STRENGTH,
    any: true,
  },
  appellant: {
    label: 'Appellant:',
    placeholder: 'Select a appellant',
    key: 'appelant',
    handedOn: 'toappellanto',
    field: 'nominal_app',
    full: [...BENCH, 'benchPlace', 'judge', ...DATE],
    also: ['decision', ...STRENGTH],
  },
  respondent: {
    label: 'Respondent:',
    placeholder: 'Select a respondent',
    key: 'respondent',
    handedOn: 'torespondentto',
    field: 'nominal_res',
    full: [...DATED, 'appellant'],
    also: STRENGTH,
    any: true,
  },
  party: {
    label: 'Any nominal:',
    placeholder: 'Select a Nominal',
    key: 'nominal',
    handedOn: 'toanynominalto',
    field: 'nominal_all',
    full: [...DATED, 'appellant', 'respondent'],
    also: STRENGTH,
    any: true,
  },
  result: {
    label: 'Case Result:',
    placeholder: 'Select a CaseResult',
    key: 'caseresults',
    handedOn: 'tocaseresultsto',
    field: 'case_result',
    full: [...DATED, 'appellant', 'respondent', 'party'],
    also: STRENGTH,
  },
  text: {
    label: 'Search text:',
    placeholder: 'Enter text to search',
    key: 'q',
    handedOn: 'searchtext',
  },
  match: { label: 'Search for', key: 'searchtype', handedOn: 'radiovalue' },
} satisfies Readonly<Record<string, Condition>>;

export type ConditionName = keyof typeof CONDITIONS;

/** An act's name as the older form spells it in keys. */
export const olderActKey = (act: string): string => act.replace(/[\s()]/g, '').toLowerCase();

/** A value as a choice of that condition, which shows it by its name. */
export function optionOf(name: ConditionName, value: string): Option {
  // The annotation widens the row to Condition, since most rows have no names property and it
  // could not be read from their exact types.
  const { names }: Condition = CONDITIONS[name];
  return { id: value, name: names?.[value] ?? value };
}

/** The lists of the older form. Each is looked up whole, by what its row names, or by all that is chosen. */
export function olderForm(journals: JournalChoice): PickForm<ConditionName> {
  const suggest = inject(Suggest);

  // Uses form, a constant declared further down, so it must not be called before the form has been
  // built.
  const pairs = (names: readonly string[]): readonly Pair[] =>
    names.flatMap((name) => {
      const { key, needs } = form.pick(name);
      // A section travels with its act: section 7 of 'Ports (Dues) Act, 1949' is sent as
      // portsduesact,1949:7. Conditions that need no other get no prefix.
      const act = needs ? `${olderActKey(form.sent(needs)[0] ?? '')}:` : '';
      return each(
        key,
        form.sent(name).map((value) => act + value),
      );
    });

  const query = (name: string, list: Condition, field: string): readonly Pair[] => {
    // By default a list stands beside itself, so choosing judge A does not shrink the list of
    // judges when it is opened again.
    const { limit = 20, beside = [name], after = [], full, also = [], any } = list;
    const codes = journals.codes();
    const isChosen = (other: string) => form.sent(other).length > 0;
    const ask = (narrowing: readonly string[], type = form.value('match')): readonly Pair[] => [
      ...pairs(narrowing),
      ['field', field],
      ...eachOrNone('journals', codes),
      ['limit', limit],
      ['offset', 0],
      ['proximity', 15],
      ['searchfield', form.value('searchIn')],
      ['searchtype', type],
      ['sortby', 'appeal_dod'],
      ['sortorder', 'desc'],
    ];
    // Of the lists that are looked up, only courts has no full, so it is never narrowed by other
    // conditions.
    if (!full) return ask([]);
    // Only the names in NARROWING count here. A chosen decision, bench strength or search text
    // leaves the list whole.
    const isWhole = !NARROWING.some((other) => !beside.includes(other) && isChosen(other));
    // For month with day 25 and year 1999 chosen, this sends dodday=25 and not the year. Most
    // lists have no after and send no condition.
    if (codes.length && isWhole) return ask(after);
    // Without any, the second argument is undefined, so the default applies and the form's own
    // match is used. The conditions in also are sent where chosen, but are not required.
    if (codes.length && full.every(isChosen)) return ask([...full, ...also], any && 'any');
    // Reached when no journal is ticked, or when the list is narrowed but something in full is
    // still open. Conditions with no choice add no pair, and the form's match is used even for
    // rows marked any.
    return ask([...NARROWING, 'decision', 'text']);
  };

  const pickOf = (name: ConditionName): Pick => {
    const list: Condition = CONDITIONS[name];
    const { field } = list;
    // Sending the id keeps codes in the query while the user reads names: March is shown and 3 is
    // sent.
    const pick = { ...list, sends: 'id' };
    if (!field) return pick;
    const ask = async ({ needed }: Asked) => {
      const asked = field === '_prov' ? olderActKey(needed) + field : field;
      return mapped(await suggest.ofOlderForm(asked, query(name, list, asked)), (values) =>
        values.map((value) => optionOf(name, value.name)),
      );
    };
    return { ...pick, ask };
  };

  const names = Object.keys(CONDITIONS) as ConditionName[];
  // Object.fromEntries loses the exact keys, hence the cast; names holds every key of CONDITIONS,
  // so no condition is left out.
  const form = new PickForm(
    Object.fromEntries(names.map((name) => [name, pickOf(name)])) as Record<ConditionName, Pick>,
  );
  return form;
}
