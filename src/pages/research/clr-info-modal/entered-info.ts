import type { Choice } from '../research-desk';

/** What is chosen and typed on the details page. */
export interface EnteredInfo {
  readonly court: readonly Choice[];
  readonly subject: readonly Choice[];
  readonly facts: readonly string[];
  readonly issues: readonly string[];
  readonly plea: readonly string[];
}

export const NOTHING_ENTERED: EnteredInfo = {
  court: [],
  subject: [],
  facts: [],
  issues: [],
  plea: [],
};
