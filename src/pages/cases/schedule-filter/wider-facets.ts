import { inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { MainServer } from '../../../providers/main-server';
import { pickerOf, type PickerPage } from '../facet-picker/pickers';
import { facetQuery, pairsOfAddress } from '../search-query';
import { facetsOfReply, type SearchFacets } from '../search-reply';

/** The facets of the search at an address, of which the one that has a picker comes whole. */
export function widerFacets(
  address: () => string,
  picker: () => PickerPage | undefined = () => undefined,
): Answer<SearchFacets> {
  const server = inject(MainServer);
  return new Answer(() => {
    const page = picker();
    const query = page ? facetQuery(address(), pickerOf(page)) : pairsOfAddress(address());
    return server.get('api/search', { query, read: facetsOfReply });
  });
}
