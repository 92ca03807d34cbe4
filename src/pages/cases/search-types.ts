import type { Pair } from '../../providers/main-server';

/** A request's pairs; a list value is the same key once per element. */
export type SearchQuery = readonly Pair[];

export type FacetKind =
  | 'journals'
  | 'courts'
  | 'benches'
  | 'judges'
  | 'topics'
  | 'acts'
  | 'Section'
  | 'caseresults'
  | 'ci_benchplace'
  | 'rmkdisplay'
  | 'appnominals'
  | 'resnominals'
  | 'citation_orig';

export interface FacetValue {
  readonly key: string;
  readonly count: number;
  readonly isChecked?: boolean;
}

export type SearchFacets = {
  readonly [Kind in FacetKind]?: readonly FacetValue[];
} & {
  readonly dates?: {
    readonly startdate?: number;
    readonly enddate?: number;
    /** The whole address of the request that the facets belong to; it may hold the token. */
    readonly url?: string;
  };
};

export interface CaseRow {
  readonly id: string | number;
  readonly citation_orig: string;
  /** "true" where the case has a judicial history. */
  readonly judhistory?: string;
  /** "true" where other reporters have the case too. */
  readonly eqcit?: string;
  readonly acts?: readonly { readonly act: string; readonly prov: readonly string[] }[];
  /** Short notes, the only HTML of a row. */
  readonly multiSNote?: readonly string[];
  readonly caseresult?: string;
  readonly appnominals?: readonly string[];
  readonly resnominals?: readonly string[];
  readonly dod?: string;
  readonly court?: string;
  readonly benchtype?: string;
  readonly transcript?: string;
  readonly appealtext?: string;
  readonly judges?: readonly string[];
}

export interface SearchReply {
  readonly err_code: string;
  readonly count: number;
  readonly cases: readonly CaseRow[];
  readonly filters: SearchFacets;
  readonly searchValue?: string;
  readonly citationlist?: readonly {
    readonly id: string;
    readonly citation: string;
    readonly key: string;
  }[];
}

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

export interface FilterSheetParams {
  readonly filter: SearchFacets;
  readonly wider?: WiderSearches;
  /** The texts searched for within the results. */
  readonly within?: readonly string[];
  readonly phrasetype: string;
  readonly feature?: string;
}

export interface FilterSheetAnswer {
  readonly excludedTrackNames: readonly FilterTrack[];
  readonly proxyvalue: string | number;
}
