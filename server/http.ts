import type { IncomingHttpHeaders } from 'node:http';
import type { Account } from './accounts';

export interface Request {
  readonly method: string;
  /** Without the leading slash, as the client appends it to its base address. */
  readonly path: string;
  /** For a route whose path ends in "/": the part of the address after it, still encoded. */
  readonly parameter?: string;
  readonly query: URLSearchParams;
  readonly headers: IncomingHttpHeaders;
  readonly body: string;
  readonly form: URLSearchParams;
  /** The signed-in account whose token the request carried. */
  readonly account?: Account;
}

export type SignedInRequest = Request & { readonly account: Account };

export type Answer =
  | { readonly json: unknown; readonly status?: number }
  | { readonly bytes: Uint8Array; readonly type: string };

export interface Route {
  readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  readonly path: string;
  /** Open routes answer without a session; all others answer 401 to a missing or stale token. */
  readonly open?: boolean;
  readonly answer: (request: Request) => Answer | Promise<Answer>;
}

/** A route that only a signed-in account can ask. */
export function signedIn(
  method: Route['method'],
  path: string,
  answer: (request: SignedInRequest) => Answer,
): Route {
  return {
    method,
    path,
    answer: (request) => {
      const { account } = request;
      return account
        ? answer({ ...request, account })
        : { status: 401, json: { err_code: 'err_auth' } };
    },
  };
}

export function get(path: string, answer: (request: SignedInRequest) => Answer): Route {
  return signedIn('GET', path, answer);
}
