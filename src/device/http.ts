import { Injectable } from '@angular/core';
import { exchange, type HeaderRecord, type Outgoing } from './transport';

type FormValue = string | number | boolean | undefined;
export type FormParams = Readonly<Record<string, FormValue | readonly FormValue[]>>;

export type HttpOptions = {
  readonly headers?: HeaderRecord;
  /** How long this request may take, where it is not to be as long as all others. */
  readonly seconds?: number;
} & (
  | { readonly encoding?: 'form'; readonly params?: FormParams }
  | { readonly encoding: 'json'; readonly params?: object }
);

export interface HttpReply {
  readonly status: number;
  readonly data: string;
  readonly headers: HeaderRecord;
}

/** The HTTP client of the main server: replies are text, and one time-out holds for the whole app. */
@Injectable({ providedIn: 'root' })
export class Http {
  private seconds = 60;

  setRequestTimeout(seconds: number): void {
    this.seconds = seconds;
  }

  request(method: Outgoing['method'], url: string, options: HttpOptions = {}): Promise<HttpReply> {
    const { seconds = this.seconds } = options;
    const readText = (response: Response) => response.text();
    if (method === 'GET' || method === 'DELETE') {
      const address = withQuery(url, options.encoding === 'json' ? '' : formText(options.params));
      return exchange({ method, url: address, headers: options.headers, seconds }, readText);
    }
    const { type, body } = encoded(options);
    const headers = { 'Content-Type': type, ...options.headers };
    return exchange({ method, url, headers, body, seconds }, readText);
  }
}

function encoded(options: HttpOptions): { type: string; body: string } {
  return options.encoding === 'json'
    ? { type: 'application/json', body: JSON.stringify(options.params ?? {}) }
    : { type: 'application/x-www-form-urlencoded', body: formText(options.params) };
}

function withQuery(url: string, query: string): string {
  if (!query) return url;
  return url + (url.includes('?') ? '&' : '?') + query;
}

/** A list is sent as the same key once per element; values left undefined are not sent. */
function formText(params: FormParams = {}): string {
  const form = new URLSearchParams();
  for (const [key, value] of Object.entries(params)) {
    for (const item of [value].flat()) {
      if (item !== undefined) form.append(key, String(item));
    }
  }
  return form.toString();
}
