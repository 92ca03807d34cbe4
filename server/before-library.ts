/*
 * Offers an empty route list, a reset that does nothing and a made-up list of latest citations.
 */
import type { Route } from './http';

// Holds the library's place until its routes exist.
export const libraryRoutes: readonly Route[] = [];

export function resetLibrary(): void {}

export function latestCitations(limit: number) {
  // Ten entries at most, so a limit of 3 gives the numbers 100 to 102 and a limit of 50 ends at
  // 109.
  const citation = Array.from({ length: Math.min(limit, 10) }, (_, index) => ({
    citation: `2026 PENNEX 10${index}`,
    court: 'Supreme Court',
    dod: '12-01-2026',
    judges: ['A. Varghese', 'R. Sodhi'],
    snote: 'Notice to quit: a tenant who pays after the notice keeps the tenancy only by consent.',
  }));
  return { citation, startdate: '2026-01-05', enddate: '2026-01-12', count: citation.length };
}
