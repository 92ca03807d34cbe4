/**
 * What the makers of the main server have not confirmed. Whoever connects a real one compares these
 * lines with its answers first; the app has them from nowhere else.
 */
export const assumed = {
  /** The hash with which keys are derived from the pass phrase, as the web view's crypto names it. */
  keyHash: 'SHA-1',

  /** What "api/case" and "api/case/citation" call the fields of a case. */
  caseFields: {
    id: 'id',
    citation: 'citation_orig',
    court: 'court',
    date: 'dod',
    appellants: 'appnominals',
    respondents: 'resnominals',
    judges: 'judges',
    headnote: 'headnote',
    judgement: 'judgement',
  },

  /**
   * Where "api/citation/equal" and "api/remark/judicial" keep their rows, and where a row keeps its
   * citation and remark. A row may also be the citation itself.
   */
  equalCitations: { rows: 'citation', citation: 'citation', remark: 'remark' },
  judicialHistory: { rows: 'citations', citation: 'affectedcitation', remark: 'remark' },
} as const;
