import { inject } from '@angular/core';
import {
  MainServer,
  mapped,
  type Call,
  type Outcome,
  type Pair,
} from '../../providers/main-server';
import { asChoices, fieldOf } from '../../providers/reading';
import { toTitleCase } from '../../providers/text';
import type { JournalChoice } from './journal-choice';
import type { Asked, Option, Pick } from './pick-form';
import { journalPairs } from './suggest';

/**
 * Asks the citation service what it has in the field `name` of its answer. Some forms take that
 * whatever the result code: their `success` is null.
 */
export function citationLookUp(
  success?: Call['success'],
): (path: string, name: string, query: readonly Pair[]) => Promise<Outcome<readonly Option[]>> {
  const server = inject(MainServer);
  return (path, name, query) =>
    server.get(`api/citation/${path}`, { query, success, read: fieldOf(name, asChoices) });
}

/** Courts read in title case and are sent as the server spells them. */
export async function titled(
  asked: Promise<Outcome<readonly Option[]>>,
): Promise<Outcome<readonly Option[]>> {
  return mapped(await asked, (courts) =>
    courts.map(({ id, name }) => ({ id, getcourt: name, name: toTitleCase(name) })),
  );
}

export const JOURNAL = {
  label: 'Journal:',
  placeholder: 'Select Journal',
  key: 'journal',
} as const;
export const COURT = { label: 'Court:', placeholder: 'Select Court', key: 'court' } as const;
export const YEAR = { label: 'Year:', placeholder: 'Select Year', key: 'year' } as const;
export const VOLUME = { label: 'Volume:', placeholder: 'Select Volume', key: 'volume' } as const;

/** What two of the forms say when there is no earlier search, or none before the one shown. */
export const NO_PREVIOUS = {
  nothing: 'There is no previous search available',
  exhausted: 'There is no previous search data available',
} as const;

const PHRASE: readonly Pair[] = [
  ['proximity', 15],
  ['searchfield', 'headnote'],
  ['searchtype', 'phrase'],
];

/** Court, year and volume within the journals that are ticked above them. */
export function picksWithin(journals: JournalChoice) {
  const lookUp = citationLookUp(null);
  const within = (path: string, name: string, { narrowing }: Asked) =>
    lookUp(path, name, [
      ...narrowing,
      ...journalPairs(journals.codes()),
      ['limit', 100],
      ...PHRASE,
      ['withfield', 'both'],
    ]);
  return {
    court: {
      ...COURT,
      ask: ({ narrowing }) =>
        lookUp('court', 'courts', [
          ['field', 'courts'],
          ...narrowing,
          ...journalPairs(journals.codes()),
          ['limit', 100],
          ['offset', 0],
          ...PHRASE,
          ['sortby', 'appeal_dod'],
          ['sortorder', 'desc'],
          ['withfield', 'both'],
        ]),
    },
    year: { ...YEAR, ask: (asked) => within('year', 'years', asked) },
    volume: { ...VOLUME, ask: (asked) => within('volume', 'volumes', asked) },
  } satisfies Record<string, Pick>;
}
