import type { Account } from '../accounts';
import { account, askRoute } from '../ask';
import { libraryRoutes } from './routes';

export { account };

/** For tests: the reply to a request; that of a PDF is its text as `pdf`. */
export function askLibrary<Reply>(
  path: string,
  fields: Readonly<Record<string, string>> | URLSearchParams,
  who: Account | null = account('reader'),
): Promise<Reply> {
  return askRoute<Reply>(
    libraryRoutes.find((known) => known.path === path),
    fields,
    who,
  );
}
