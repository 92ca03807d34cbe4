import { inject } from '@angular/core';
import { MainServer, mapped, type Outcome, type Pair } from '../../providers/main-server';
import { blockOf, type Block } from '../../providers/paged-list';
import { asText, asTexts, recordOf, type Reading } from '../../providers/reading';
import { nothingFor, type Found } from './found-list';

/** A report, and the places where the same judgement is reported elsewhere. */
const equivalentCitationGroup = recordOf({
  citation_orig: asText,
  citation_type: asText,
  eqcitation: asTexts,
});
type EquivalentCitationGroup = Reading<typeof equivalentCitationGroup>;

/** Asks for reports with their equivalents; `open` is what a tap on one does. */
export function equivalentsLookUp(
  path: string,
  open: (group: EquivalentCitationGroup) => void,
): (query: readonly Pair[]) => Promise<Outcome<Block<Found>>> {
  const server = inject(MainServer);
  return async (query) => {
    const outcome = await server.get(`api/citation/${path}`, {
      query,
      read: blockOf('citation', equivalentCitationGroup),
    });
    const found = nothingFor(outcome, 'err_not_subscribed');
    return mapped(found, ({ rows, total }) => ({
      total,
      rows: rows.map((group) => ({
        citation: group.citation_orig,
        others: group.eqcitation,
        open: () => open(group),
      })),
    }));
  };
}
