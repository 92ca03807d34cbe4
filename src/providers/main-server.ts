import { inject, Injectable } from '@angular/core';
import { Http, HttpFailure, type FormParams } from '../device/http';
import { environment } from '../environments/environment';
import { Notices, STANDARD_WAIT, type Wait } from './notices';
import { Session } from './session';

export type Pair = readonly [key: string, value: string | number];

export type FailureKind =
  /** 401 or 403: the session has ended, or the reply belonged to an earlier one. */
  | 'expired'
  | 'offline'
  | 'timeout'
  /** The search back-end is down. */
  | 'down'
  /** The server answered with another result code, found in `code`. */
  | 'code'
  /** Another status, or a reply that cannot be read. */
  | 'failed';

export interface Failure {
  readonly kind: FailureKind;
  readonly code?: string;
  /** The HTTP status, or the client's own negative code. */
  readonly status?: number;
  /** The failure's own text; it comes from outside and may hold HTML. */
  readonly text?: string;
}

export type Outcome<T> =
  | { readonly ok: true; readonly reply: T }
  | { readonly ok: false; readonly failure: Failure; readonly reply?: Partial<T> };

export const SOMETHING_WRONG = 'Something went wrong, please retry again.';

const FAILURES_BY_STATUS: Readonly<Record<number, FailureKind>> = {
  401: 'expired',
  403: 'expired',
  [-2]: 'offline',
  [-3]: 'offline',
  [-4]: 'timeout',
};

const WORDS: Partial<Record<FailureKind, string>> = {
  offline: 'No Internet Connection',
  timeout: 'Request Timeout',
};

export interface Call {
  /** The endpoint's success code, letter case included; null when it sends none. */
  readonly success?: string | null;
  /** Pairs of the address, whatever the method; each value is encoded once. */
  readonly query?: readonly Pair[];
  /** Form fields of a POST or PUT request. */
  readonly form?: FormParams;
  /** A JSON body, in place of form fields. */
  readonly json?: object;
  /** Whether the session goes along; it does on every path under "api/". */
  readonly session?: boolean;
  /** Shows a wait indicator, which ends with the request however that ends. */
  readonly wait?: boolean | Wait;
  /** Whether 401 and 403 end the session; false for a request that the user did not ask for. */
  readonly endsSession?: boolean;
  /** The notice of an expired session; false for none. */
  readonly expiryNotice?: string | false;
  /**
   * Makes every failure tell the user something: the notices by result code, or by the kind of a
   * failure that has no code; what has no words of its own gets a general one. Null leaves it to the
   * caller, "*" stands for every code not listed. A listed code of a server that is down replaces
   * its alert.
   */
  readonly notices?: Readonly<Record<string, string | null>>;
}

/** Requests to the main server. They never throw: each ends in a typed outcome. */
@Injectable({ providedIn: 'root' })
export class MainServer {
  private readonly http = inject(Http);
  private readonly session = inject(Session);
  private readonly notices = inject(Notices);

  get<T>(path: string, call: Call = {}): Promise<Outcome<T>> {
    return this.send('GET', path, call);
  }

  post<T>(path: string, call: Call = {}): Promise<Outcome<T>> {
    return this.send('POST', path, call);
  }

  put<T>(path: string, call: Call = {}): Promise<Outcome<T>> {
    return this.send('PUT', path, call);
  }

  delete<T>(path: string, call: Call = {}): Promise<Outcome<T>> {
    return this.send('DELETE', path, call);
  }

  private async send<T>(
    method: 'GET' | 'POST' | 'PUT' | 'DELETE',
    path: string,
    call: Call,
  ): Promise<Outcome<T>> {
    const { session = path.startsWith('api/'), wait } = call;
    const endWait = wait
      ? this.notices.presentLoading(wait === true ? STANDARD_WAIT : wait)
      : undefined;
    const { token } = this.session;
    const outcome = await this.exchange<T>(method, path, call, session);
    endWait?.();
    if (!outcome.ok) this.react(outcome.failure, call, session && token === this.session.token);
    return outcome;
  }

  private async exchange<T>(
    method: 'GET' | 'POST' | 'PUT' | 'DELETE',
    path: string,
    { success = 'success', query = [], form, json }: Call,
    session: boolean,
  ): Promise<Outcome<T>> {
    try {
      const { data } = await this.http.request(
        method,
        environment.origin + path + queryText(query),
        {
          headers: session ? this.session.header : {},
          ...(json ? { encoding: 'json', params: json } : { params: form }),
        },
      );
      const reply = JSON.parse(data) as T & { err_code?: string };
      if (reply === null || typeof reply !== 'object')
        return { ok: false, failure: { kind: 'failed' } };
      if (reply.err_code === environment.solr_code)
        return { ok: false, failure: { kind: 'down', code: reply.err_code }, reply };
      if (success === null || reply.err_code === success) return { ok: true, reply };
      return { ok: false, failure: { kind: 'code', code: reply.err_code }, reply };
    } catch (error) {
      if (!(error instanceof HttpFailure)) return { ok: false, failure: { kind: 'failed' } };
      const kind = FAILURES_BY_STATUS[error.status] ?? 'failed';
      return { ok: false, failure: { kind, status: error.status, text: error.error } };
    }
  }

  private react({ kind, code }: Failure, call: Call, tokenInForce: boolean): void {
    const listed = call.notices?.[code ?? kind];
    if (kind === 'down' && listed === undefined) return this.notices.showServerDownAlert();
    if (kind === 'expired' && tokenInForce && call.endsSession !== false) {
      return this.session.handleSessionExpiry(call.expiryNotice === false ? '' : call.expiryNotice);
    }
    if (!call.notices || listed === null) return;
    const otherwise = kind === 'code' ? call.notices['*'] : WORDS[kind];
    if (otherwise !== null || listed) {
      this.notices.presentToast(listed ?? otherwise ?? SOMETHING_WRONG);
    }
  }
}

/** The outcome with what a page reads of the reply; a reply that lacks it counts as failed. */
export function mapped<Reply, Read>(
  outcome: Outcome<Reply>,
  read: (reply: Reply) => Read | null | undefined,
): Outcome<Read> {
  if (!outcome.ok) return { ok: false, failure: outcome.failure };
  const reply = read(outcome.reply) ?? undefined;
  return reply === undefined ? { ok: false, failure: { kind: 'failed' } } : { ok: true, reply };
}

/** A list value: the same key once per element. */
export function each(key: string, values: readonly (string | number)[]): readonly Pair[] {
  return values.map((value) => [key, value]);
}

/** Keys stand as they are; every value is encoded here and nowhere else. */
export function queryText(query: readonly Pair[]): string {
  const pairs = query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}
