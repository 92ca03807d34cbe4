import { randomUUID } from 'node:crypto';
import type { Account } from '../accounts';
import { cases } from '../library/cases';
import { plainText } from '../library/prose';
import { shortNotes } from '../library/report';
import { perAccount } from '../per-account';
import { isAnswered } from '../staff';
import { sampleQuestions } from './samples';

/** In the order sent. */
const questionsOf = perAccount(sampleQuestions);

/** The fields that an answer rests on; clients leave out what was not chosen. */
export interface Inquiry {
  readonly query?: unknown;
  readonly actVos?: readonly { readonly act?: unknown }[];
  readonly subject?: readonly unknown[];
}

export function takeQuestion(account: Account, inquiry: Inquiry) {
  const { query } = inquiry;
  if (typeof query !== 'string' || !query) return { error: 'The question is empty.' };
  const question = { qid: randomUUID(), query, sent: new Date(), answer: answerTo(inquiry) };
  questionsOf(account).push(question);
  return { error: 'SUCCESS' };
}

export function listQuestions(account: Account) {
  return { userOutBoxVos: questionsOf(account).map(({ qid, query }) => ({ qid, query })) };
}

export function answerFor(account: Account, qid: unknown) {
  const question = questionsOf(account).find((one) => one.qid === qid);
  return { questionAnswer: question && isAnswered(question.sent) ? question.answer : null };
}

/** From the newest case on the acts asked about, or else on the subjects. */
function answerTo({ actVos = [], subject = [] }: Inquiry): string {
  const acts = actVos.map(({ act }) => act);
  const found =
    cases.filter((one) => one.acts.some(({ act }) => acts.includes(act.name))).at(-1) ??
    cases.filter(({ matter }) => subject.includes(matter.name)).at(-1);
  if (!found) return 'We have found no reported case on this question.';
  return `The latest case on this is ${found.citation}. ${plainText(shortNotes(found).join(' '))}`;
}
