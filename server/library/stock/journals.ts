/*
 * Lists the journals in which a case can be reported, with the courts and years of each, and gives
 * the codes a search may use for a journal and the type its citations carry. Both functions look
 * only at `code`, where one journal is set apart from the rest.
 */
import type { Court } from './courts';

export interface Journal {
  /**
   * Compared letter for letter by the functions below, so respelling 'tavrelonline' in the table
   * alone would turn its citations into 'published' without a compile error.
   */
  readonly code: string;
  readonly title: string;
  /** The journal's mark in a citation. */
  readonly mark: string;
  readonly courts: readonly Court['rank'][];
  readonly since: number;
  /** How many of the cases it could report it does report, against the other journals. */
  readonly share: number;
}

/** By what a search may name a journal: its code, of which clients write one in two ways. */
export const codesOf = ({ code }: Journal): readonly string[] =>
  code === 'tavrelonline' ? [code, 'TavrelOnline'] : [code];

/**
 * The inferred return type is the union of the two literals, not `string`; 'sc' gives 'published'.
 */
export const citationType = ({ code }: Journal) =>
  code === 'tavrelonline' ? 'tavrelonline' : 'published';

/**
 * Only Pennex takes tribunal cases from 1950, and the next to do so, Kefeldt, begins in 1971, so a
 * tribunal case of 1960 has Pennex alone.
 */
export const journals: readonly Journal[] = [
  {
    code: 'sc',
    title: 'Tavrel Supreme Court',
    mark: 'TSC',
    courts: ['supreme'],
    since: 1950,
    share: 10,
  },
  {
    code: 'pennex',
    title: 'Pennex',
    mark: 'PENNEX',
    courts: ['supreme', 'high', 'tribunal'],
    since: 1950,
    share: 3,
  },
  {
    code: 'hc',
    title: 'Tavrel High Courts',
    mark: 'THC',
    courts: ['high'],
    since: 1950,
    share: 10,
  },
  {
    code: 'dorw',
    title: 'Dorwick',
    mark: 'DORWICK',
    courts: ['supreme', 'high'],
    since: 1962,
    share: 2,
  },
  {
    code: 'kfel',
    title: 'Tavrel Kefeldt',
    mark: 'KEFELDT',
    courts: ['high', 'tribunal'],
    since: 1971,
    share: 2,
  },
  {
    code: 'wub',
    title: 'Wubrand',
    mark: 'WUBRAND',
    courts: ['high', 'tribunal'],
    since: 1980,
    share: 1,
  },
  {
    code: 'tavrelonline',
    title: 'Tavrel Online',
    mark: 'TAVRELONLINE',
    courts: ['supreme', 'high', 'tribunal'],
    since: 2004,
    share: 8,
  },
  {
    code: 'zorlx',
    title: 'ZORLX',
    mark: 'ZORLX',
    courts: ['high', 'tribunal'],
    since: 1990,
    share: 1,
  },
  { code: 'yv', title: 'YV', mark: 'YV', courts: ['high'], since: 1985, share: 1 },
  {
    code: 'nevra',
    title: 'NEVRA',
    mark: 'NEVRA',
    courts: ['tribunal', 'high'],
    since: 1995,
    share: 1,
  },
  { code: 'hmt', title: 'HMT', mark: 'HMT', courts: ['high', 'tribunal'], since: 1978, share: 1 },
];
