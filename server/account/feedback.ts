/*
 * Takes feedback and hands out the responses to it, from a list for each account with the newest
 * entry first. The response is chosen by type and stored on sending, but feedbackResponses
 * withholds the entry until isAnswered accepts its time of sending. No later step has to write an
 * answer.
 */
import type { Account } from '../accounts';
import { dayText, daysFromToday } from '../calendar';
import { refused } from '../http';
import { perAccount } from '../per-account';
import { isAnswered } from '../staff';

interface Feedback {
  readonly type: string;
  readonly details: string;
  readonly sent: Date;
  readonly response: string;
}

const mostWords = 200;

/**
 * Keyed by the type that the form sends; a new type needs an entry here, or giveFeedback refuses
 * it.
 */
const responses: Readonly<Record<string, string>> = {
  suggestion: 'Thank you. Our editors will look into your suggestion.',
  data: 'Thank you. We are checking the report against the judgment and will correct it.',
  bug: 'Thank you. We are looking for the fault and will mend it in the next version.',
};

const feedbackOf = perAccount(({ email }): Feedback[] =>
  email === 'reader@example.com'
    ? [
        {
          type: 'data',
          details: 'The second judge is missing from the bench of a case that I read today.',
          sent: daysFromToday(-20),
          response: 'Thank you for telling us. The bench is now complete.',
        },
        {
          type: 'suggestion',
          details: 'Please let me sort my bookmark folders by name.',
          sent: daysFromToday(-45),
          response: 'A good thought; it is on our list.',
        },
      ]
    : [],
);

export function giveFeedback(account: Account, form: URLSearchParams) {
  const type = form.get('type') ?? '';
  const details = form.get('details')?.trim() ?? '';
  const response = responses[type];
  if (!response || !details) return { err_code: refused };
  // The limit is inclusive: 200 words pass, 201 do not. Details are already trimmed, so no empty
  // piece adds to the count.
  if (details.split(/\s+/).length > mostWords) return { err_code: 'err_wrong_ip' };
  // Changes the list in place, so feedbackOf has to return the same array for an account each
  // time.
  feedbackOf(account).unshift({ type, details, sent: new Date(), response });
  return { err_code: 'success' };
}

export function feedbackResponses(account: Account) {
  const usersFeedback = feedbackOf(account)
    .filter(({ sent }) => isAnswered(sent))
    .map(({ type, details, sent, response }) => ({
      feedbacks: details,
      feedbackResponse: response,
      feedbackType: type,
      feedbackResponseDate: dayText(sent),
    }));
  return { err_code: 'SUCCESS', usersFeedback };
}
