import { accountByEmail } from './account-store';
import type { Account } from './accounts';
import type { Route } from './http';
import { findRoute } from './routes';

/** A text is sent as the body. */
type Fields = Readonly<Record<string, string>> | URLSearchParams | string;

/** For tests: one of the sample accounts. */
export const account = (name: string) => accountByEmail(`${name}@example.com`) as Account;

/** For tests: the reply to "GET api/…"; the fields stand in the query and in the form. */
export function ask<Reply>(
  request: string,
  fields: Fields = {},
  who: Account | null = account('reader'),
): Promise<Reply> {
  const [method, path] = request.split(' ');
  return askRoute<Reply>(findRoute(method, path), fields, who);
}

/** For tests: the reply of one route; that of a file is its text as `pdf`. */
export async function askRoute<Reply>(
  route: Route | undefined,
  fields: Fields,
  who: Account | null,
): Promise<Reply> {
  if (!route) throw new Error('Nothing answers this request.');
  const body = typeof fields === 'string' ? fields : '';
  const values = new URLSearchParams(body ? '' : fields);
  const answer = await route.answer({
    method: route.method,
    path: route.path,
    query: values,
    form: values,
    headers: { host: 'library.example' },
    body,
    account: who ?? undefined,
  });
  const reply =
    'bytes' in answer ? { pdf: Buffer.from(answer.bytes).toString('latin1') } : answer.json;
  return reply as Reply;
}
