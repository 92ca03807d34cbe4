import type { Account } from '../accounts';
import { daysFromToday } from '../calendar';
import type { Question } from './question';

/** Ids are numbers in old questions and texts in newer ones; clients send back what they got. */
export function sampleQuestions({ email }: Account): Question[] {
  if (email !== 'reader@example.com') return [];
  return [
    {
      qid: 4021,
      query: 'Can a landlord who owns two shops claim bona fide need of both?',
      sent: daysFromToday(-40),
      answer:
        'Yes, if the need is <i>present</i> for each shop by itself. A need of the second that only follows from the first is not enough.',
    },
    {
      qid: 'Q-4188',
      query: 'From which day does interest run on compensation that a court enhances?',
      sent: daysFromToday(-12),
      answer: 'From the day on which possession was taken, on the enhanced part as on the rest.',
    },
  ];
}
