/**
 * What the makers of the main server and of the shop have not confirmed. Whoever connects real ones
 * compares these lines with their answers first; the app has them from nowhere else.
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

  /** What to ask for to get a list whole: more rows than it has, and no more than a server allows. */
  allRows: { folders: 1000, pagesOfJournal: 5000 },

  shop: {
    /** The word in `status` by which "opi/transaction/mconfirm" says that the money for an order came. */
    paid: 'SUCCESS',
    /** `payment_code` of an order that is paid online. */
    paymentCode: 'razorpay',
    /** What tells the words of a refused review from those of one that was taken. */
    refusal: /\b(could not|cannot|error|failed)\b/i,
    /** Where requests to return or to cancel an order go. */
    scripts: { returnOrder: 'returnorder', cancelOrder: 'cancelorder' },
    /** The country of every new address, by its id. */
    country: '99',
  },
} as const;
