import { Injectable } from '@angular/core';
import { exchange, type HeaderRecord, type Outgoing } from './transport';

const SECONDS = 60;

/** The second HTTP client: it parses JSON replies itself and can return raw bytes. */
@Injectable({ providedIn: 'root' })
export class JsonHttp {
  get<T>(url: string, seconds = SECONDS): Promise<T> {
    return this.parsed<T>({ method: 'GET', url, seconds });
  }

  /** Sends the body as JSON, or as form fields when it is a `URLSearchParams`. */
  post<T>(url: string, body: object, seconds = SECONDS): Promise<T> {
    const isForm = body instanceof URLSearchParams;
    const type = isForm ? 'application/x-www-form-urlencoded' : 'application/json';
    const headers = { Accept: 'application/json', 'Content-Type': type };
    return this.parsed<T>({
      method: 'POST',
      url,
      headers,
      seconds,
      body: isForm ? body.toString() : JSON.stringify(body),
    });
  }

  async bytes(url: string, headers: HeaderRecord): Promise<Uint8Array<ArrayBuffer>> {
    const { data } = await exchange(
      { method: 'GET', url, headers, seconds: SECONDS, binary: true },
      (response) => response.arrayBuffer(),
    );
    return new Uint8Array(data);
  }

  private async parsed<T>(request: Outgoing): Promise<T> {
    const { data } = await exchange(request, (response) => response.text());
    return valueOf(data, request.method) as T;
  }
}

/**
 * A bare text may come without the quotes of JSON, and with blanks or a line end around it; a web page
 * in its place is no reply.
 */
function valueOf(body: string, method: Outgoing['method']): unknown {
  // A script that only does something may have nothing to say.
  if (!body && method === 'POST') return '';
  try {
    const value: unknown = JSON.parse(body);
    return typeof value === 'string' ? value.trim() : value;
  } catch (reason) {
    if (!body || /^\s*[<{[]/.test(body)) throw reason;
    return body.trim();
  }
}
