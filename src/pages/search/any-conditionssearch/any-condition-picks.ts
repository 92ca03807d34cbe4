/*
 * Describes every list of the any-condition form as a `Pick`, which the form then runs. Lists that
 * the server fills ask through `Suggest`, and the journal codes are read inside each `ask`, so a
 * request goes by the journals in force at that moment. An act and the sections of the same number
 * form a pair, the second needing the first. Entries without an `ask`, such as the bench strength,
 * only hold a value set from outside.
 */
import { inject } from '@angular/core';
import { actKey } from '../../../providers/act-key';
import { mapped } from '../../../providers/main-server';
import { MONTHS } from '../condition-values';
import { courtYearPicks } from '../court-years';
import type { JournalChoice } from '../journal-choice';
import type { Pick } from '../pick-form';
import { Suggest } from '../suggest';

/**
 * Codes are matched exactly as written here, and a code without an entry is not offered in the
 * bench list.
 */
const BENCHES: Readonly<Record<string, string>> = {
  ft: 'Full Text',
  noc: 'Notes of Cases',
  doc: 'Digest of Cases',
  fb: 'Full Bench',
  db: 'Division Bench',
  sb: 'Single Bench',
  spb: 'Special Bench',
  cb: 'Constitutional Bench',
  sdb: 'Special Devisional Bench',
  vb: 'Vacation Bench',
};

/** Short forms that the server knows an act by. */
const ABBREVIATIONS: ReadonlySet<string> = new Set(
  (
    'trai ncte brt rti h.m sc&st pota pfa mcoca uti pocso tada fera i.d misa sfc sica dv bsf rddb ' +
    'pcpndt rbi cofeposa nfs esi m.m ndps nsa t.p r.p sarfaesi lic nia aids nrega it ugc cvc fema ' +
    'cpc mva aicte epf ipc crpc sebi'
  ).split(' '),
);

/** What differs from list to list of the common kind. */
interface Condition extends Omit<Pick, 'ask' | 'asks'> {
  readonly field: string;
  /** The names of codes; others are not offered. Without them the server's texts are shown. */
  readonly names?: Readonly<Record<string, string>>;
  /** Whether the server's texts come with blanks around them, which it does not want back. */
  readonly isPadded?: true;
}

/** All lists of the any-condition form, in the order of the screen. */
export function anyConditionPicks(journals: JournalChoice) {
  // Makes this callable only in an injection context, such as a field initializer of a component.
  const suggest = inject(Suggest);

  /** A list that the server narrows by what is typed. */
  const typed = ({ field, isPadded, ...list }: Condition): Pick => ({
    ...list,
    asks: true,
    // Only the shown name is trimmed; the id stays as the server gave it.
    ask: async (asked) =>
      mapped(await suggest.values(field, journals.lookUpCodes(), asked, asked.typed), (values) =>
        isPadded ? values.map(({ id, name }) => ({ id, name: name.trim() })) : values,
      ),
  });

  /** A short list that comes whole. */
  const whole = ({ field, names, ...list }: Condition): Pick => ({
    ...list,
    sends: 'code',
    // Keeps the server's text as `code`, which is what gets sent, and shows the name for it: 'fb'
    // appears as 'Full Bench' but goes out as 'fb'. A code missing from `names` gets an undefined
    // name and is filtered out, as is an empty text in a list without names.
    ask: async (asked) =>
      mapped(await suggest.values(field, journals.lookUpCodes(), asked), (values) =>
        values
          .map(({ id, name: code }) => ({ id, code, name: names ? names[code] : code }))
          .filter(({ name }) => name),
      ),
  });

  // The number decides under which name the act is handed on, and how the typed text is matched.
  const act = (number: 1 | 2 | 3): Pick => ({
    label: 'Act Name:',
    placeholder: 'Select Act',
    key: 'acts',
    handedOn: `act${number}`,
    asks: true,
    ask: (asked) => {
      // The whole typed text must be a short form, in whatever case. 'CrPC' is found as 'crpc' and
      // asked for as 'CrPC.abbrv', with the typed case kept; 'penal' goes unchanged.
      const isShort = ABBREVIATIONS.has(asked.typed.toLowerCase());
      const text = isShort ? `${asked.typed}.abbrv` : asked.typed;
      // The first act is looked up as a phrase, the second and third by all words.
      const type = number === 1 ? 'phrase' : 'all';
      return suggest.values('act', journals.lookUpCodes(), asked, text, type);
    },
  });

  // Depends on the act of the same number: `sections2` needs `act2`, and until that is chosen the
  // list shows its `nothing` text.
  const sections = (number: 1 | 2 | 3): Pick => ({
    label: 'Section(s):',
    placeholder: 'Select Section',
    multiple: true,
    key: 'sections',
    sends: 'section',
    handedOn: `sections${number}`,
    needs: `act${number}`,
    isPart: true,
    nothing: 'Choose an act first.',
    asks: true,
    // Builds the act's key once, then uses it both to look up the sections and to mark each one
    // found. A section named 302 under an act with key K is sent as 'K:302', so it still tells its
    // act once it is separated from the list; the user sees just 302.
    ask: async (asked) => {
      const act = actKey(asked.needed);
      return mapped(await suggest.sections(act, journals.lookUpCodes(), asked), (found) =>
        found.map(({ id, name }) => ({ id, name, section: `${act}:${name}` })),
      );
    },
  });

  // The court and year lists are spread in first, so an entry below with the same name would
  // replace one of them. `satisfies` checks each entry against `Pick` yet keeps the exact names in
  // the type, which a plain annotation as a record would widen to any string.
  return {
    ...courtYearPicks(journals, 'all'),
    act1: act(1),
    sections1: sections(1),
    act2: act(2),
    sections2: sections(2),
    act3: act(3),
    sections3: sections(3),
    benchType: whole({
      label: 'Bench type:',
      placeholder: 'Bench type',
      field: 'ci_bench_t',
      names: BENCHES,
      key: 'benches',
      handedOn: 'bench',
    }),
    benchPlace: typed({
      label: 'Bench place:',
      placeholder: 'Bench place',
      field: 'ci_benchplace',
      key: 'benchplace',
      handedOn: 'benchplace',
    }),
    strength: {
      label: 'Bench Strength:',
      key: 'benchstrength',
      handedOn: 'benchstrengthtext',
    },
    comparison: {
      label: 'Bench strength',
      key: 'bsop',
      handedOn: 'setbenchvalue',
    },
    citationKind: {
      label: 'With:',
      key: 'citType',
      handedOn: 'setwithcitationvalue',
    },
    judge: typed({
      label: 'Judge:',
      placeholder: 'Select Judge',
      field: 'judges',
      key: 'judges',
      handedOn: 'judges',
    }),
    decision: { label: 'Decision', key: 'decision', handedOn: 'decision' },
    day: whole({
      label: 'Day:',
      placeholder: 'Select day',
      field: 'dodday',
      key: 'dodday',
      handedOn: 'day',
    }),
    month: whole({
      label: 'Month:',
      placeholder: 'Select month',
      field: 'dodmonth',
      names: MONTHS,
      key: 'dodmonth',
      handedOn: 'month',
    }),
    year: whole({
      label: 'Year:',
      placeholder: 'Select Year',
      field: 'dodyear',
      key: 'dodyear',
      handedOn: 'decisionyear',
    }),
    appellant: typed({
      label: 'Appelant:',
      placeholder: 'Appelant type',
      field: 'nominal_app',
      isPadded: true,
      key: 'appelant',
      handedOn: 'appellant',
    }),
    respondent: typed({
      label: 'Respondent:',
      placeholder: 'Select respondent',
      field: 'nominal_res',
      key: 'respondent',
      handedOn: 'respondant',
    }),
    party: typed({
      label: 'Any nominal:',
      placeholder: 'Select nominal',
      field: 'nominal_all',
      key: 'nominal',
      handedOn: 'anynominal',
    }),
    result: typed({
      label: 'Case Result:',
      placeholder: 'Select case',
      field: 'case_result',
      key: 'caseresults',
      handedOn: 'caseresult',
    }),
  } satisfies Readonly<Record<string, Pick>>;
}
