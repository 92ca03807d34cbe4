/**
 * The sections of a statute beside those that cases are about. "$thing" is what a section deals
 * with, together with its article.
 */
export const things = (
  'a notice|an order|a certificate|a licence|a return|a deposit|a register|a permit|an award|a summons|a warrant|' +
  'an inventory|a valuation|a declaration|a receipt|a plan|a bond|an appointment|a scheme|an objection'
).split('|');

/**
 * Patterns for sections, each with a heading and two or three clauses. $thing stands in every
 * heading and in the first clause, and its value already carries the article: “a licence” gives
 * “Cancellation of a licence” and “The authority may cancel a licence that was obtained by a false
 * statement”. Writing “a $thing” would double the article. No clause begins with $thing, so the
 * lower-case values fit as they are. The later clauses refer back with words such as “its”, “them”
 * or “that ground”, so the clauses have to keep their order, and heading and clauses need the same
 * thing.
 */
export const provisions: readonly {
  readonly heading: string;
  readonly clauses: readonly string[];
}[] = [
  {
    heading: 'Form of $thing',
    clauses: [
      'For the purposes of this Act $thing shall be in writing and in the form set out in the Schedule, or as near to it as circumstances allow.',
      'No departure from the form shall affect its validity unless a person has been misled by it.',
    ],
  },
  {
    heading: 'Application for $thing',
    clauses: [
      'A person who requires $thing under this Act shall apply to the authority of the district in which he ordinarily lives or carries on business.',
      'The application shall state the facts on which it rests and shall be signed by the applicant or by a person whom he has authorised in writing.',
      'The authority shall decide within sixty days and shall record its reasons if it refuses.',
    ],
  },
  {
    heading: 'Service of $thing',
    clauses: [
      'Where this Act requires $thing to be served, it may be handed to the person concerned, sent to his last known address by registered post, or fixed to a conspicuous part of the premises.',
      'Service on one of several joint holders is service on all of them.',
    ],
  },
  {
    heading: 'Power to amend $thing',
    clauses: [
      'The authority may at any time correct an error of writing or of arithmetic in $thing that it has made or received.',
      'An amendment that bears upon the rights of any person shall not be made before he has been heard.',
    ],
  },
  {
    heading: 'Copies of $thing',
    clauses: [
      'Every person interested may inspect $thing that is kept under this Act, during office hours and without payment.',
      'A certified copy shall be given to him on payment of the prescribed fee, and shall be evidence of what it contains.',
    ],
  },
  {
    heading: 'Loss or destruction of $thing',
    clauses: [
      'If $thing has been lost or destroyed, the authority shall issue another upon a statement on oath of how this came about.',
      'The one first issued shall, if found, be given up within fifteen days.',
    ],
  },
  {
    heading: 'Cancellation of $thing',
    clauses: [
      'The authority may cancel $thing that was obtained by a false statement or by the concealment of a material fact.',
      'Nothing done in good faith before the cancellation shall be open to question on that ground.',
      'Before it cancels, the authority shall state in writing what is alleged and shall allow thirty days for an answer.',
    ],
  },
  {
    heading: 'Appeal concerning $thing',
    clauses: [
      'A person aggrieved by a decision of the authority concerning $thing may appeal to the district court within thirty days of the day on which he learned of it.',
      'The court may stay the decision upon such terms as it thinks just.',
    ],
  },
  {
    heading: 'Penalty for misuse of $thing',
    clauses: [
      'Whoever knowingly makes use of $thing to which he is not entitled shall be punished with a fine, which may extend to two thousand rupees.',
      'For a second offence the punishment may be imprisonment for a term of up to three months, or a fine, or both.',
    ],
  },
  {
    heading: 'Rules concerning $thing',
    clauses: [
      'The Government may by notification make rules on the fees to be paid for $thing and on the time for which it remains in force.',
      'All rules shall be laid before the legislature as soon as may be after they are made.',
    ],
  },
];

/**
 * Chapter headings in the order in which a statute would carry them, with the introductory one
 * first and the remainder last. Their order is the only numbering they have: “Procedure” sits at
 * index 3 and would be the fourth chapter. Unlike the section headings above they hold no $thing
 * and can be printed as they stand. Nothing in either list ties a section to a chapter; a pattern
 * on penalties is linked to “Offences and penalties” by its subject alone.
 */
export const chapters = [
  'Preliminary',
  'Authorities and their powers',
  'Rights and duties',
  'Procedure',
  'Offences and penalties',
  'Appeals and revision',
  'Miscellaneous',
] as const;
