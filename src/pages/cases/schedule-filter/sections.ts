import type { PickerPage } from '../facet-picker/pickers';
import type { FacetKind } from '../search-reply';

export interface Section {
  readonly kind: FacetKind;
  readonly heading: string;
  /** Offers the rest of a long facet; without a picker the section shows all that it has. */
  readonly picker?: PickerPage;
}

/** The sheet's facets from top to bottom; the range of years stands after the first. */
export const SECTIONS: readonly Section[] = [
  { kind: 'courts', heading: 'Courts', picker: 'CourtModalPage' },
  { kind: 'acts', heading: 'Acts', picker: 'ActsModalPage' },
  { kind: 'Section', heading: 'Section' },
  { kind: 'topics', heading: 'Topics', picker: 'TopicsModalPage' },
  { kind: 'appnominals', heading: 'Appellant', picker: 'AppeModalPage' },
  { kind: 'resnominals', heading: 'Respondent', picker: 'ResModalPage' },
  { kind: 'journals', heading: 'Journals' },
  { kind: 'judges', heading: 'Judges', picker: 'JudgesModalPage' },
  { kind: 'rmkdisplay', heading: 'Remarks', picker: 'CaseremarakModalPage' },
  { kind: 'benches', heading: 'Benches' },
  { kind: 'caseresults', heading: 'Case Results', picker: 'CaseresultModalPage' },
];
