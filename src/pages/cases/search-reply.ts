import { blockOf } from '../../providers/paged-list';
import {
  asFlag,
  asNumber,
  asText,
  asTexts,
  listOf,
  recordOf,
  type Read,
  type Reading,
} from '../../providers/reading';

export interface FacetValue {
  readonly key: string;
  readonly count: number;
  /** Set by the app: whether the list is narrowed by the value. */
  readonly isChecked?: boolean;
}

const group: Read<readonly FacetValue[]> = listOf(recordOf({ key: asText, count: asNumber }));

export const searchFacets = recordOf({
  journals: group,
  courts: group,
  benches: group,
  judges: group,
  topics: group,
  acts: group,
  Section: group,
  caseresults: group,
  ci_benchplace: group,
  rmkdisplay: group,
  appnominals: group,
  resnominals: group,
  citation_orig: group,
  /** The years of the earliest and the latest case. */
  dates: recordOf({ startdate: asNumber, enddate: asNumber }),
});
export type SearchFacets = Reading<typeof searchFacets>;
export type FacetKind = Exclude<keyof SearchFacets, 'dates'>;

const caseRow = recordOf({
  id: asText,
  citation_orig: asText,
  /** Whether the case has a judicial history. */
  judhistory: asFlag,
  /** Whether other reporters have the case too. */
  eqcit: asFlag,
  acts: listOf(recordOf({ act: asText, prov: asTexts })),
  /** Short notes, the only HTML of a row. */
  multiSNote: asTexts,
  caseresult: asText,
  appnominals: asTexts,
  resnominals: asTexts,
  dod: asText,
  court: asText,
  benchtype: asText,
  transcript: asText,
  appealtext: asText,
  judges: asTexts,
});
export type CaseRow = Reading<typeof caseRow>;

const rows = blockOf('cases', caseRow);
const others = recordOf({ err_code: asText, filters: searchFacets, searchValue: asText });

/** A block of hits, and what the search as a whole has found. */
export const searchReply = (sent: unknown) => ({ ...rows(sent), ...others(sent) });
export type SearchReply = Reading<typeof searchReply>;

/** The facets of a search alone. */
export const facetsOfReply: Read<SearchFacets> = (sent) => others(sent).filters;
