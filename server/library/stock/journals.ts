import type { Court } from './courts';

export interface Journal {
  readonly code: string;
  /** The journal's mark in a citation. */
  readonly mark: string;
  readonly courts: readonly Court['rank'][];
  readonly since: number;
  /** How many of the cases it could report it does report, against the other journals. */
  readonly share: number;
}

export const journals: readonly Journal[] = [
  { code: 'sc', mark: 'TSC', courts: ['supreme'], since: 1950, share: 10 },
  {
    code: 'pennex',
    mark: 'PENNEX',
    courts: ['supreme', 'high', 'tribunal'],
    since: 1950,
    share: 3,
  },
  { code: 'hc', mark: 'THC', courts: ['high'], since: 1950, share: 10 },
  { code: 'dorw', mark: 'DORWICK', courts: ['supreme', 'high'], since: 1962, share: 2 },
  { code: 'kfel', mark: 'KEFELDT', courts: ['high', 'tribunal'], since: 1971, share: 2 },
  { code: 'wub', mark: 'WUBRAND', courts: ['high', 'tribunal'], since: 1980, share: 1 },
  {
    code: 'tavrelonline',
    mark: 'TAVRELONLINE',
    courts: ['supreme', 'high', 'tribunal'],
    since: 2004,
    share: 8,
  },
  { code: 'zorlx', mark: 'ZORLX', courts: ['high', 'tribunal'], since: 1990, share: 1 },
  { code: 'yv', mark: 'YV', courts: ['high'], since: 1985, share: 1 },
  { code: 'nevra', mark: 'NEVRA', courts: ['tribunal', 'high'], since: 1995, share: 1 },
  { code: 'hmt', mark: 'HMT', courts: ['high', 'tribunal'], since: 1978, share: 1 },
];
