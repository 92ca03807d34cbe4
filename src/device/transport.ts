import { Capacitor, CapacitorHttp } from '@capacitor/core';

export type Headers = Readonly<Record<string, string>>;

export interface Outgoing {
  readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  readonly url: string;
  readonly headers?: Headers;
  readonly body?: string;
  /** How long the whole exchange may take. */
  readonly seconds: number;
  readonly binary?: boolean;
}

export const SECURE_CONNECTION_FAILED = -2;
export const UNREACHABLE = -3;
export const TIMED_OUT = -4;

const CLIENT_ERRORS: Readonly<Record<number, string>> = {
  [SECURE_CONNECTION_FAILED]: 'The secure connection failed.',
  [UNREACHABLE]: 'The server could not be reached.',
  [TIMED_OUT]: 'The server took too long to answer.',
};

/** An HTTP status of 400 or more with the body as `error`, or one of the client's own negative codes. */
export class HttpFailure extends Error {
  constructor(
    readonly status: number,
    readonly error: string | undefined = CLIENT_ERRORS[status],
    readonly headers?: Headers,
  ) {
    super(`Request failed with status ${status}`);
  }
}

/** Sends a request and reads its whole reply; whatever goes wrong arrives as an `HttpFailure`. */
export async function exchange<T>(
  request: Outgoing,
  read: (response: Response) => Promise<T>,
): Promise<{ status: number; headers: Headers; data: T }> {
  try {
    const response = await (Capacitor.isNativePlatform()
      ? sendNatively(request)
      : sendFromBrowser(request));
    const { status } = response;
    const headers = Object.fromEntries(response.headers);
    if (status >= 400) throw new HttpFailure(status, await response.text(), headers);
    return { status, headers, data: await read(response) };
  } catch (reason) {
    throw reason instanceof HttpFailure ? reason : new HttpFailure(clientCode(reason));
  }
}

function sendFromBrowser({ method, url, headers, body, seconds }: Outgoing): Promise<Response> {
  const signal = AbortSignal.timeout(seconds * 1000);
  return fetch(url, { method, headers, body, signal, cache: 'no-store' });
}

async function sendNatively({
  method,
  url,
  headers,
  body,
  seconds,
  binary,
}: Outgoing): Promise<Response> {
  const limit = seconds * 1000;
  const reply = await CapacitorHttp.request({
    method,
    url,
    headers: { ...headers },
    data: body,
    responseType: binary ? 'arraybuffer' : 'text',
    connectTimeout: limit,
    readTimeout: limit,
    shouldEncodeUrlParams: false,
  });
  const isEmpty = reply.status === 204 || reply.status === 304;
  // Error bodies come as plain text even when bytes were asked for.
  const isBytes = binary && reply.status < 400;
  return new Response(isEmpty ? null : nativeBody(reply.data, isBytes), {
    status: reply.status,
    headers: reply.headers,
  });
}

/** The native client parses JSON by itself and hands bytes over as Base64. */
function nativeBody(data: unknown, binary = false): BodyInit {
  if (typeof data !== 'string') return JSON.stringify(data);
  return binary ? Uint8Array.from(atob(data), (character) => character.charCodeAt(0)) : data;
}

/** Browsers name a time-out `TimeoutError`; the native client tells its reasons by name and text. */
function clientCode(reason: unknown): number {
  const { name, code, message } = reason as { name?: string; code?: string; message?: string };
  const words = `${name} ${code} ${message}`;
  if (/timed?[ -]?out/i.test(words)) return TIMED_OUT;
  return /ssl|certificate|secure connection/i.test(words) ? SECURE_CONNECTION_FAILED : UNREACHABLE;
}
