import type { FacetKind } from '../search-reply';

interface Picker {
  readonly kind: FacetKind;
  /** The server's name of the facet. */
  readonly field: string;
  readonly title: string;
  /** Title and message of the alert when nothing was chosen. */
  readonly nothing: readonly [title: string, message: string];
  /** Asks for no more values than the list's page has rows. */
  readonly keepsLimit?: boolean;
  /** Puts every failure into words. */
  readonly tells?: boolean;
  /** Offers what the user's journals hold, whatever the list searched for. */
  readonly isOwnSearch?: boolean;
}

/** The pickers by the names of their pages. */
const PICKERS = {
  CourtModalPage: {
    kind: 'courts',
    field: 'ci_court',
    title: 'Select Court',
    nothing: ['No Court Selected', 'Select atleast one Court'],
  },
  ActsModalPage: {
    kind: 'acts',
    field: 'act',
    title: 'Select Acts',
    nothing: ['No Act Selected', 'Select atleast one Act'],
  },
  CaseresultModalPage: {
    kind: 'caseresults',
    field: 'case_result',
    title: 'Select CaseResult',
    nothing: ['No Case Result Selected', 'Select atleast one Case Result'],
  },
  CaseremarakModalPage: {
    kind: 'rmkdisplay',
    field: 'rmkdisplay',
    title: 'Select Remarks',
    nothing: ['No Carse Remark Selected', 'Select atleast one Case Remark'],
  },
  BenchPlaceModalPage: {
    kind: 'ci_benchplace',
    field: 'ci_benchplace',
    title: ' Select Bench Places ',
    nothing: ['No Bench Place Selected', 'Select atleast one Bench Place'],
    keepsLimit: true,
  },
  TopicsModalPage: {
    kind: 'topics',
    field: 'topics',
    title: 'Select Topics',
    nothing: ['No Topic Selected', 'Select atleast one topic'],
    tells: true,
  },
  JudgesModalPage: {
    kind: 'judges',
    field: 'judges',
    title: ' Select judges',
    nothing: ['No Judges Selected', 'Select atleast one Judge'],
  },
  ResModalPage: {
    kind: 'resnominals',
    field: 'resnominals',
    title: 'Select Respondent Nominals',
    nothing: ['No Respondent Nominal  Selected', 'Select atleast one Respondent Nominals'],
  },
  AppeModalPage: {
    kind: 'appnominals',
    field: 'appnominals',
    title: ' Select AppNominals',
    nothing: ['No Appellant Selected', 'Select atleast one Appellant'],
  },
  CitationModalPage: {
    kind: 'citation_orig',
    field: 'citation_orig',
    title: 'Citation Name',
    nothing: ['No citation Selected', 'Select atleast one Citation'],
    isOwnSearch: true,
  },
} as const satisfies Readonly<Record<string, Picker>>;

export type PickerPage = keyof typeof PICKERS;

export const pickerOf = (page: PickerPage): Picker => PICKERS[page];
