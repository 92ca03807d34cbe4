import type { Pair } from '../../providers/main-server';
import type { CaseRow, FacetKind, SearchFacets } from './search-reply';

/** A request's pairs; a list value is the same key once per element. */
export type SearchQuery = readonly Pair[];

/** What the case view needs to step to the previous and the next case. */
export interface CaseListEntry {
  readonly name: string;
  readonly id: CaseRow['id'];
}

/** One change made in the filter sheet: a value, its kind and whether it is now ticked. */
export interface FilterTrack {
  readonly name: string;
  readonly name1: string;
  readonly isChecked: boolean;
}

/**
 * A case has one court, say, and one year, so that a choice of it hides all others. For each such
 * choice in force, the whole address of the search without it.
 */
export type WiderSearches = Readonly<Partial<Record<FacetKind | 'years', string>>>;

/** The facets as the sheet gets them, with the whole address of their request; it may hold the token. */
export type SheetFacets = SearchFacets & { readonly dates: { readonly url?: string } };

export interface FilterSheetParams {
  readonly filter: SheetFacets;
  readonly wider?: WiderSearches;
  /** The texts searched for within the results. */
  readonly within?: readonly string[];
  readonly phrasetype: string;
  readonly distance: string;
  readonly feature?: string;
}

export interface FilterSheetAnswer {
  readonly excludedTrackNames: readonly FilterTrack[];
  readonly proxyvalue: string | number;
}
