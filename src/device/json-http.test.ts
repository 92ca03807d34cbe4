/*
 * Checks `JsonHttp` against a stubbed `fetch`. One group holds back the reply and expects the
 * time-out code; the others hand over a body and compare the value read from it. An empty body is
 * a valid answer to a POST but an error for a GET.
 */
import { TestBed } from '@angular/core/testing';
import { JsonHttp } from './json-http';

describe('JsonHttp', () => {
  afterEach(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
  });

  it.each<[string, (http: JsonHttp) => Promise<unknown>]>([
    ['a file', (http) => http.bytes('/a', {})],
    ['a JSON reply', (http) => http.get('/a')],
    ['an answer to a form', (http) => http.post('/a', {})],
  ])('does not wait for %s for ever', async (_, ask) => {
    // This signal takes the place of the real time limit, so the test decides when time is up.
    const limit = new AbortController();
    vi.spyOn(AbortSignal, 'timeout').mockReturnValue(limit.signal);
    vi.stubGlobal(
      'fetch',
      (_url: string, { signal }: RequestInit) =>
        new Promise((_resolve, reject) => {
          signal?.addEventListener('abort', () => reject(signal.reason));
        }),
    );
    const asked = ask(TestBed.inject(JsonHttp));
    // The name `TimeoutError` is what turns into -4; a reason with another name and no code would
    // become -3.
    limit.abort(new DOMException('Too slow', 'TimeoutError'));
    await expect(asked).rejects.toMatchObject({ status: -4 });
  });

  const answer = (body: string) => vi.stubGlobal('fetch', async () => new Response(body));

  it.each([
    ['"Placed"', 'Placed'],
    ['Placed\n', 'Placed'],
    ['"Placed\\n"\n', 'Placed'],
    ['', ''],
    ['{"cart":[]}', { cart: [] }],
  ])('reads the reply %s', async (body, value) => {
    answer(body);
    expect(await TestBed.inject(JsonHttp).post('/a', {})).toEqual(value);
  });

  it.each(['<html>Log in', '{"cart":', ''])('cannot read the reply %j', async (body) => {
    answer(body);
    await expect(TestBed.inject(JsonHttp).get('/a')).rejects.toThrow();
  });
});
