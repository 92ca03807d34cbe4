import type { IncomingHttpHeaders } from 'node:http';
import type { Account } from './accounts';

export interface Request {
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

type Content =
  | { readonly json: unknown }
  | { readonly text: string }
  | { readonly bytes: Uint8Array; readonly type: string };

export type Answer = Content & {
  readonly status?: number;
  /** Beside the type. Clients keep no answer unless these allow it. */
  readonly headers?: Readonly<Record<string, string>>;
};

/** A refusal for which clients know no code: they can only say that it did not work. */
export const refused = 'err_refused';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

export interface Route {
  readonly method: Method;
  /** Without the leading slash, as the client appends it to its base address. */
  readonly path: string;
  readonly answer: (request: Request) => Answer;
}

/** A route that anybody can ask, with a session or without. */
export function open(method: Method, path: string, answer: Route['answer']): Route {
  return { method, path, answer };
}

/** A route that answers 401 to a missing or stale token. */
export function signedIn(
  method: Method,
  path: string,
  answer: (request: SignedInRequest) => Answer,
): Route {
  return open(method, path, (request) => {
    const { account } = request;
    return account ? answer({ ...request, account }) : { status: 401, text: 'Please log in.' };
  });
}

export function get(path: string, answer: (request: SignedInRequest) => Answer): Route {
  return signedIn('GET', path, answer);
}
