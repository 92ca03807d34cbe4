import { inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { pairsOfAddress } from '../search-query';
import { facetsOfReply, type SearchFacets } from '../search-reply';

/** The facets of the search at an address. */
export function widerFacets(address: () => string): Answer<SearchFacets> {
  const server = inject(MainServer);
  return new Answer(() =>
    server.get('api/search', { query: pairsOfAddress(address()), read: facetsOfReply }),
  );
}
