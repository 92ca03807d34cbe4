import { Capacitor, CapacitorHttp, type HttpResponse } from '@capacitor/core';

export type HeaderRecord = Readonly<Record<string, string>>;

export interface Outgoing {
  readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  readonly url: string;
  readonly headers?: HeaderRecord;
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
    readonly headers?: HeaderRecord,
  ) {
    super(`Request failed with status ${status}`);
  }
}

/** Sends a request and reads its whole reply; whatever goes wrong arrives as an `HttpFailure`. */
export async function exchange<T>(
  request: Outgoing,
  read: (response: Response) => Promise<T>,
): Promise<{ status: number; headers: HeaderRecord; data: T }> {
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
  const spare = (seconds + 5) * 1000;
  const asked = CapacitorHttp.request({
    method,
    // Phones refuse plain HTTP, and a server may still name its files so.
    url: url.replace(/^http:/i, 'https:'),
    headers: { ...headers },
    data: body,
    responseType: binary ? 'arraybuffer' : 'text',
    connectTimeout: spare,
    readTimeout: spare,
    shouldEncodeUrlParams: false,
  });
  const reply = await within(seconds, asked);
  return responseOf(reply, { isAndroid: Capacitor.getPlatform() === 'android', isBinary: binary });
}

/** Native clients limit each part of an exchange by itself, and that of iOS does not say that time ran out. */
async function within<T>(seconds: number, asked: Promise<T>): Promise<T> {
  let clock: ReturnType<typeof setTimeout> | undefined;
  const expired = new Promise<never>((_, reject) => {
    clock = setTimeout(() => reject(new HttpFailure(TIMED_OUT)), seconds * 1000);
  });
  try {
    return await Promise.race([asked, expired]);
  } finally {
    clearTimeout(clock);
  }
}

interface Client {
  readonly isAndroid: boolean;
  /** Whether bytes were asked for. */
  readonly isBinary?: boolean;
}

/** The reply as the server sent it, of which the native client has already made something. */
export function responseOf(reply: Omit<HttpResponse, 'url'>, client: Client): Response {
  const { status } = reply;
  const headers = new Headers(reply.headers);
  const isEmpty = status === 204 || status === 304;
  return new Response(isEmpty ? null : bodyOf(reply.data, headers, status, client), {
    status,
    headers,
  });
}

function bodyOf(
  data: unknown,
  headers: Headers,
  status: number,
  { isAndroid, isBinary }: Client,
): BodyInit {
  if (typeof data !== 'string') return JSON.stringify(data);
  // What says that it is JSON has been parsed: a bare text lacks its quotes, on Android only these.
  if (headers.get('content-type')?.includes('application/json')) {
    return isAndroid ? `"${data.trim()}"` : JSON.stringify(data);
  }
  // Bytes come as Base64; on Android the body of an error is plain text even so.
  const isBase64 = isBinary && !(isAndroid && status >= 400);
  return isBase64 ? Uint8Array.from(atob(data), (character) => character.charCodeAt(0)) : data;
}

/** Browsers and Android name their reasons; the texts beside them are in the phone's language. */
function clientCode(reason: unknown): number {
  const { name, code } = reason as { name?: string; code?: string };
  if (name === 'TimeoutError' || code === 'SocketTimeoutException') return TIMED_OUT;
  return code?.startsWith('SSL') ? SECURE_CONNECTION_FAILED : UNREACHABLE;
}
