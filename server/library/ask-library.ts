import { accountByEmail } from '../account-store';
import type { Account } from '../accounts';
import { libraryRoutes } from './routes';

/** For tests: one of the sample accounts. */
export const account = (name: string) => accountByEmail(`${name}@example.com`) as Account;

/** For tests: the reply to a request; that of a PDF is its text as `pdf`. */
export async function askLibrary<Reply>(
  path: string,
  fields: Readonly<Record<string, string>> | URLSearchParams,
  who: Account | null = account('reader'),
): Promise<Reply> {
  const route = libraryRoutes.find((known) => known.path === path);
  const values = new URLSearchParams(fields);
  const answer = await route?.answer({
    method: 'GET',
    path,
    query: values,
    form: values,
    headers: { host: 'library.example' },
    body: '',
    account: who ?? undefined,
  });
  if (!answer) throw new Error(`Nothing answers ${path}`);
  const reply =
    'bytes' in answer ? { pdf: Buffer.from(answer.bytes).toString('latin1') } : answer.json;
  return reply as Reply;
}
