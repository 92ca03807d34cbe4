import { inject, Injectable } from '@angular/core';
import { Http, type FormParams } from '../device/http';
import { JsonHttp } from '../device/json-http';
import {
  HttpFailure,
  SECURE_CONNECTION_FAILED,
  TIMED_OUT,
  UNREACHABLE,
  type Outgoing,
} from '../device/transport';
import { environment } from '../environments/environment';
import {
  Notices,
  plainWords,
  SOMETHING_WRONG,
  STANDARD_WAIT,
  type Manner,
  type Notice,
  type Wait,
} from './notices';
import { isRecord, Lacking, type Read } from './reading';
import { Session } from './session';

export type Pair = readonly [key: string, value: string | number];

export type FailureKind =
  /** 401 or 403 has ended the session. Also any answer that came too late to count. */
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
  | { readonly ok: false; readonly failure: Failure; readonly reply?: T };

const TOO_LATE: Failure = { kind: 'expired' };
const UNREADABLE: Failure = { kind: 'failed', text: SOMETHING_WRONG };

const FAILURES_BY_STATUS: Readonly<Record<number, FailureKind>> = {
  401: 'expired',
  403: 'expired',
  [SECURE_CONNECTION_FAILED]: 'offline',
  [UNREACHABLE]: 'offline',
  [TIMED_OUT]: 'timeout',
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
  /** How long it may take, where that is not what holds for all. */
  readonly seconds?: number;
  /** Shows a wait indicator, which ends with the request however that ends. */
  readonly wait?: boolean | Wait;
  /** Whether 401 and 403 end the session; false for a request that the user did not ask for. */
  readonly endsSession?: boolean;
  /** Whether nobody waits for the answer any more; it then changes nothing. */
  readonly isOvertaken?: () => boolean;
  /** Whether the user is told when the session has expired; yes unless told otherwise. */
  readonly tellsExpiry?: boolean;
  /**
   * Makes every failure tell the user something: the notices by result code, or by the kind of a
   * failure that has no code; what has no words of its own gets a general one. Null leaves it to the
   * caller, "*" stands for every code not listed. A listed code of a server that is down replaces
   * its alert.
   */
  readonly notices?: Readonly<Record<string, string | Notice | null>>;
  /** Where and for how long these notices stand, unless one of them says otherwise. */
  readonly manner?: Manner;
  /** Whether a failure is told in the server's own words where they are short and plain. */
  readonly quotes?: boolean;
}

/** Notices that leave every failure to the caller. */
export const SILENT: NonNullable<Call['notices']> = {
  [environment.solr_code]: null,
  '*': null,
  failed: null,
  offline: null,
  timeout: null,
};

type PdfBytes = Uint8Array<ArrayBuffer>;

/** A request of one method. What a page wants to know of the reply comes through a reader. */
interface Ask {
  <Reply>(path: string, call: Call & { readonly read: Read<Reply> }): Promise<Outcome<Reply>>;
  (path: string, call?: Call): Promise<Outcome<unknown>>;
}

/** Requests to the main server. They never throw: each ends in a typed outcome. */
@Injectable({ providedIn: 'root' })
export class MainServer {
  private readonly http = inject(Http);
  private readonly pdfHttp = inject(JsonHttp);
  private readonly session = inject(Session);
  private readonly notices = inject(Notices);

  readonly get = this.asking('GET');
  readonly post = this.asking('POST');
  readonly put = this.asking('PUT');
  readonly delete = this.asking('DELETE');

  /** A file of the session's own; a refusal comes as JSON in its place. */
  pdf(path: string, call: Pick<Call, 'query' | 'wait' | 'notices'>): Promise<Outcome<PdfBytes>> {
    return this.send(call, true, async () => {
      const address = environment.origin + path + queryText(call.query);
      // Such an endpoint, unlike all others, expects the token without quotes.
      const headers = { Authorization: `Bearer ${this.session.token}` };
      const reply = await this.pdfHttp.bytes(address, headers);
      const text = (bytes: Uint8Array) => new TextDecoder().decode(bytes);
      if (text(reply.subarray(0, 4)) === '%PDF') return { ok: true, reply };
      return judge(text(reply), { success: '' });
    });
  }

  private asking(method: Outgoing['method']): Ask {
    return <Reply>(path: string, call: Call & { readonly read?: Read<Reply> } = {}) =>
      this.exchange(method, path, call);
  }

  private exchange<Reply>(
    method: Outgoing['method'],
    path: string,
    call: Call & { readonly read?: Read<Reply> },
  ): Promise<Outcome<Reply>> {
    const { query, form, json, seconds, session = path.startsWith('api/') } = call;
    return this.send(call, session, async () => {
      const { data } = await this.http.request(
        method,
        environment.origin + path + queryText(query),
        {
          headers: session ? this.session.header : {},
          seconds,
          ...(json ? { encoding: 'json', params: json } : { params: form }),
        },
      );
      return judge(data, call);
    });
  }

  /** What any request comes to: it ends its indicator, tells of a failure and never throws. */
  async send<T>(call: Call, session: boolean, ask: () => Promise<Outcome<T>>): Promise<Outcome<T>> {
    const { wait } = call;
    const endWait = wait
      ? this.notices.presentLoading(wait === true ? STANDARD_WAIT : wait)
      : undefined;
    const { token } = this.session;
    const outcome = await ask().catch(failed);
    endWait?.();
    // What an earlier session asked for must neither end the one in force nor show in it.
    if ((session && token !== this.session.token) || call.isOvertaken?.()) {
      return { ok: false, failure: TOO_LATE };
    }
    if (outcome.ok) return outcome;
    const failure =
      session && call.endsSession !== false ? outcome.failure : refused(outcome.failure);
    this.react(failure, call);
    return { ...outcome, failure };
  }

  private react({ kind, code, text = '' }: Failure, call: Call): void {
    const listed = call.notices?.[code ?? kind];
    if (kind === 'down' && listed === undefined) return this.notices.showServerDownAlert();
    if (kind === 'expired') {
      return this.session.handleSessionExpiry(call.tellsExpiry);
    }
    if (!call.notices || listed === null) return;
    const otherwise = kind === 'code' ? call.notices['*'] : WORDS[kind];
    if (otherwise === null && !listed) return;
    const quoted = call.quotes && kind === 'failed' ? plainWords(text) : undefined;
    const words = listed ?? quoted ?? otherwise ?? SOMETHING_WRONG;
    this.notices.tell({ ...call.manner, ...(typeof words === 'string' ? { text: words } : words) });
  }
}

/** The outcome with what a page reads of the reply; a reply that lacks it counts as failed. */
export function mapped<Reply, Read>(
  outcome: Outcome<Reply>,
  read: (reply: Reply) => Read | null | undefined,
): Outcome<Read> {
  if (!outcome.ok) return { ok: false, failure: outcome.failure };
  const reply = outcome.reply == null ? undefined : (read(outcome.reply) ?? undefined);
  return reply === undefined ? { ok: false, failure: UNREADABLE } : { ok: true, reply };
}

/** What a reply's text comes to. A refusal may bring something to read all the same. */
function judge<Reply>(
  body: string,
  { success = 'success', read }: Call & { readonly read?: Read<Reply> },
): Outcome<Reply> {
  const sent: unknown = JSON.parse(body);
  if (!isRecord(sent)) return { ok: false, failure: UNREADABLE };
  const code = typeof sent['err_code'] === 'string' ? sent['err_code'] : undefined;
  const reply = () => (read ? read(sent) : (sent as Reply));
  if (code === environment.solr_code) return { ok: false, failure: { kind: 'down', code } };
  if (success !== null && code !== success) {
    return { ok: false, failure: { kind: 'code', code }, reply: attempt(reply) };
  }
  return { ok: true, reply: reply() };
}

function attempt<Reply>(read: () => Reply): Reply | undefined {
  try {
    return read();
  } catch (reason) {
    if (reason instanceof Lacking) return undefined;
    throw reason;
  }
}

function failed(reason: unknown): { ok: false; failure: Failure } {
  if (!(reason instanceof HttpFailure)) return { ok: false, failure: UNREADABLE };
  const { status, error: text } = reason;
  return { ok: false, failure: { kind: FAILURES_BY_STATUS[status] ?? 'failed', status, text } };
}

/** What ends a session is an ordinary failure of a request that cannot end it. */
function refused(failure: Failure): Failure {
  return failure.kind === 'expired' ? { ...failure, kind: 'failed' } : failure;
}

/** A list value: the same key once per element. */
export function each(key: string, values: readonly (string | number)[]): readonly Pair[] {
  return values.map((value) => [key, value]);
}

/** The same for a key that goes along empty where there is nothing to list. */
export const eachOrNone = (key: string, values: readonly (string | number)[]): readonly Pair[] =>
  each(key, values.length ? values : ['']);

/** Keys stand as they are; every value is encoded here and nowhere else. */
export function queryText(query: readonly Pair[] = []): string {
  const pairs = query.map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}
