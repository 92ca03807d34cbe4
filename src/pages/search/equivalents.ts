import { inject } from '@angular/core';
import { MainServer, mapped, type Outcome, type Pair } from '../../providers/main-server';
import type { Block } from '../../providers/paged-list';
import { nothingFor, type Found } from './found-list';

/** A report, and the places where the same judgement is reported elsewhere. */
interface EquivalentCitationGroup {
  readonly citation_orig: string;
  readonly citation_type: string;
  readonly eqcitation: readonly string[];
}

interface EquivalentReply {
  readonly citation: readonly EquivalentCitationGroup[];
  readonly count: number;
}

/** Asks for reports with their equivalents; `open` is what a tap on one does. */
export function equivalentsLookUp(
  path: string,
  open: (group: EquivalentCitationGroup) => void,
): (query: readonly Pair[]) => Promise<Outcome<Block<Found>>> {
  const server = inject(MainServer);
  return async (query) => {
    const outcome = await server.get<EquivalentReply>(`api/citation/${path}`, {
      query,
      needs: ['citation', 'count'],
    });
    const found = nothingFor(outcome, ['err_not_subscribed'], { citation: [], count: 0 });
    return mapped(found, ({ citation, count }) => ({
      rows: citation.map((group) => ({
        citation: group.citation_orig,
        others: group.eqcitation,
        open: () => open(group),
      })),
      total: count,
    }));
  };
}
