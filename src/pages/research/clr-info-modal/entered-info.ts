/*
 * Describes the entries of the details page and turns them into the fields sent with a question.
 */
import type { Choice, ClrQuestionDetails } from '../research-desk';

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

/** What the desk is sent of it. */
export function detailsOf(info?: EnteredInfo): ClrQuestionDetails {
  // Without any entries the court goes as empty text and the subjects as an empty list. With
  // entries but nothing chosen, both are undefined instead and so are not sent.
  if (!info) return { courts: '', subject: [], factVos: [], issueVos: [], pleaVos: [] };
  const { court, subject, facts, issues, plea } = info;
  return {
    courts: court[0]?.id,
    subject: subject.length ? subject.map(({ name }) => name) : undefined,
    factVos: facts.map((text) => ({ facts: text })),
    issueVos: issues.map((text) => ({ issue: text })),
    pleaVos: plea.map((text) => ({ plea: text })),
  };
}
