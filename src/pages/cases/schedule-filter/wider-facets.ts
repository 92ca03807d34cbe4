import { inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer, mapped } from '../../../providers/main-server';
import { pairsOfAddress } from '../search-query';
import type { SearchFacets, SearchReply } from '../search-types';

/** The facets of the search at an address. */
export function widerFacets(address: () => string): Answer<SearchFacets> {
  const server = inject(MainServer);
  return new Answer(async () => {
    const query = pairsOfAddress(address());
    const outcome = await server.get<SearchReply>('api/search', { query });
    return mapped(outcome, ({ filters }) => filters ?? {});
  });
}
