import { asText, recordOf, type Reading } from '../../providers/reading';

export const term = recordOf({
  word: asText,
  /** The explanation, as HTML. */
  desc: asText,
});
export type Term = Reading<typeof term>;
