/*
 * Checks the suggestion lists against the real search, so that the two cannot drift apart. A
 * helper asks `suggest` for one list under the conditions chosen so far, and another counts what
 * `search` finds for a set of conditions. The main test walks the whole form downwards, adding a
 * choice at each list, and the tests after it pin single rules of order, matching and the keys of
 * acts. Both calls run as the same reader, since what an account may read shapes the lists and the
 * hits alike.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { accountByEmail } from '../account-store';
import { search } from './search';
import { prepareTexts } from './search-text';
import { actKeys } from './stock/acts';
import { suggest } from './suggest';

const reader = accountByEmail('reader@example.com');

type Pair = readonly [key: string, value: string];

const queryOf = (pairs: readonly Pair[]) => new URLSearchParams(pairs.map((pair) => [...pair]));
const hits = (pairs: readonly Pair[]) => search(queryOf(pairs), reader).count;

/**
 * Takes the last value of the reply, because the list stands there under a name that changes with
 * the field. `Object.values` flattens an array and the object of courts alike, so courts come out
 * as names without their ids.
 */
function offered(field: string, pairs: readonly Pair[]): readonly string[] {
  const reply: object = suggest(queryOf([['field', field], ...pairs]), reader);
  return Object.values((Object.values(reply) as unknown[]).at(-1) as object);
}

/** The lists of a form from top to bottom, with the key under which each sends its choice. */
const form: readonly (readonly [field: string, key: string])[] = [
  ['ci_court', 'courts'],
  ['act', 'acts'],
  ['_prov', 'sections'],
  ['act', 'acts'],
  ['ci_bench_t', 'benches'],
  ['ci_benchplace', 'benchplace'],
  ['judges', 'judges'],
  ['dodday', 'dodday'],
  ['dodmonth', 'dodmonth'],
  ['dodyear', 'dodyear'],
  ['nominal_app', 'appelant'],
  ['nominal_res', 'respondent'],
  ['nominal_all', 'nominal'],
  ['case_result', 'caseresults'],
];

beforeAll(() => void prepareTexts());

describe('whatever a list offers is found', () => {
  it.each<[name: string, scope: readonly Pair[]]>([
    ['in one journal', [['journal', 'sc']]],
    [
      'in several journals of a package',
      [
        ['journal', 'hc'],
        ['journal', 'TavrelOnline'],
        ['packageName', 'CIVIL'],
      ],
    ],
    [
      'together with words',
      [
        ['journals', 'hc'],
        ['journals', 'pennex'],
        ['q', 'compensation'],
        ['searchfield', 'headnote'],
        ['searchtype', 'any'],
      ],
    ],
  ])('%s', (_, scope) => {
    // Each turn takes another value of every list: the first, the second, then the third. The
    // remainder wraps short lists, so with two values turn 2 takes the first again.
    for (const turn of [0, 1, 2]) {
      let chosen = scope;
      for (const [list, key] of form) {
        // Sections are asked for by act, so `_prov` must follow `act` directly in the form: the
        // last choice is then the act's name, and its first key goes before both the field and
        // each value sent.
        const act = list === '_prov' ? actKeys(chosen.at(-1)?.[1] ?? '')[0] : '';
        const pairs = offered(act + list, chosen).map(
          (value) => [key, act ? `${act}:${value}` : value] as const,
        );
        expect(pairs, `${list} after ${queryOf(chosen)}`).not.toEqual([]);
        for (const pair of pairs.slice(0, 4))
          expect(hits([...chosen, pair]), `${pair} after ${queryOf(chosen)}`).toBeGreaterThan(0);
        chosen = [...chosen, pairs[turn % pairs.length]];
      }
    }
  });
});

it('keeps a list open to another choice', () => {
  const scope = [['journals', 'sc']] as const;
  const judges = offered('judges', scope);
  // The choice under `judge` is dropped before the cases are counted, so the list is the same as
  // without it.
  expect(offered('judges', [...scope, ['judge', judges[0]]])).toEqual(judges);
});

it('knows an act by every key that clients make of its name', () => {
  const name = 'Ports, Docks & Harbours (Misc. Dues) Act (15 of 1949)';
  const keys = [
    'ports,docks&harboursmisc.duesact15of1949',
    'portsdocks&harboursmiscduesact15of1949',
  ];
  for (const key of keys) {
    const sections = offered(`${key}_prov`, [['acts', name]]);
    expect(sections).toHaveLength(4);
    expect(hits([['sections', `${key}:${sections[0]}`]])).toBeGreaterThan(0);
  }
});

it('offers courts by id and years newest first, under the conditions chosen', () => {
  const courts = queryOf([
    ['field', 'ci_court'],
    ['journal', 'sc'],
  ]);
  expect(suggest(courts, reader)).toHaveProperty('ci_court', { '1': 'SUPREME COURT' });
  // The years 2004 to 2026 can make 23 values, more than the 20 given without a limit.
  const years = offered('cd_year', [
    ['journal', 'TavrelOnline'],
    ['limit', '100'],
  ]);
  expect([years.at(0), years.at(-1)]).toEqual(['2026', '2004']);
});

it('offers acts by words or short form, and the sections of one', () => {
  const name = 'Integrated Penal Code (45 of 1949)';
  // Typed words match in any order and as parts of words; the short form is compared without
  // regard to capitals.
  for (const typed of ['penal integ', 'IPC.abbrv'])
    expect(offered('act', [['q', typed]])).toEqual([name]);
  const sections = offered(`${actKeys(name)[0]}_prov`, [['acts', name]]);
  // Sorted as numbers: as plain text "120" would come before "34".
  expect(sections).toEqual(['34', '85', '86', '120', '201', '320']);
});
