import { accountByEmail } from './account-store';
import type { Account } from './accounts';
import { findRoute } from './routes';

/** A text is sent as the body. */
type Fields = Readonly<Record<string, string>> | URLSearchParams | string;

/** For tests: one of the sample accounts. */
export const account = (name: string) => accountByEmail(`${name}@example.com`) as Account;

/**
 * For tests: the reply to "GET api/…"; the fields stand in the query and in the form. A file comes
 * as its text in `pdf`.
 */
export async function ask<Reply>(
  request: string,
  fields: Fields = {},
  who: Account | null = account('reader'),
): Promise<Reply> {
  const [method, path] = request.split(' ');
  const route = findRoute(method, path);
  if (!route) throw new Error(`Nothing answers ${request}.`);
  const body = typeof fields === 'string' ? fields : '';
  const values = new URLSearchParams(body ? '' : fields);
  const answer = route.answer({
    query: values,
    form: values,
    headers: { host: 'library.example' },
    body,
    account: who ?? undefined,
  });
  if ('text' in answer) throw new Error(answer.text);
  const reply =
    'bytes' in answer ? { pdf: Buffer.from(answer.bytes).toString('latin1') } : answer.json;
  return reply as Reply;
}
