import { accountByToken } from './account-store';
import type { Account } from './accounts';

/** The one address whose client sends the token without quotes. */
const unquotedPath = 'api/case/pdf';

export function sessionOf(path: string, authorization = ''): Account | undefined {
  const token =
    /^Bearer "([^"]+)"$/.exec(authorization)?.[1] ??
    (path === unquotedPath ? /^Bearer ([^"\s]+)$/.exec(authorization)?.[1] : undefined);
  return token ? accountByToken(token) : undefined;
}
