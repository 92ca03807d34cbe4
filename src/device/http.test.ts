/*
 * Runs Http against a stubbed fetch and looks at what is sent and how failures come back. The
 * table covers where parameters go: into the address for GET and DELETE, into the body for POST
 * and PUT. The failure tests expect a rejection that carries the status of the reply, or a
 * negative number when no reply came.
 */
import { TestBed } from '@angular/core/testing';
import { Http, type HttpOptions } from './http';
import { HttpFailure } from './transport';

describe('Http', () => {
  let http: Http;
  const fetched = vi.fn<typeof fetch>();

  beforeEach(() => {
    http = TestBed.inject(Http);
    // Makes a new Response for each call, since a body can be read only once.
    fetched.mockReset().mockImplementation(async () => new Response('{"err_code":"success"}'));
    vi.stubGlobal('fetch', fetched);
  });
  afterEach(() => vi.unstubAllGlobals());

  const form = 'application/x-www-form-urlencoded';
  const params = { id: 7, name: 'A & B', none: undefined, journals: ['SC', 'HC'] };
  // The undefined value is left out, the array repeats its key, a space becomes + and the & inside
  // a value becomes %26.
  const text = 'id=7&name=A+%26+B&journals=SC&journals=HC';

  it.each<['GET' | 'DELETE' | 'POST' | 'PUT', string, HttpOptions, string, string?, string?]>([
    ['GET', '/a', {}, '/a'],
    ['GET', '/a?x=1', { params }, `/a?x=1&${text}`],
    ['DELETE', '/a', { params }, `/a?${text}`],
    ['POST', '/a?', { params }, '/a?', text, form],
    ['PUT', '/a', {}, '/a', '', form],
    ['POST', '/a', { encoding: 'json', params }, '/a', JSON.stringify(params), 'application/json'],
  ])('%s %s carries its parameters', async (method, url, options, address, body, type) => {
    const reply = await http.request(method, url, { ...options, headers: { Authorization: 'x' } });

    expect(reply.data).toBe('{"err_code":"success"}');
    const [sentTo, sent] = fetched.mock.calls[0];
    expect(sentTo).toBe(address);
    expect(sent).toMatchObject({ method, body });
    const headers = new Headers(sent?.headers);
    expect(headers.get('content-type')).toBe(type ?? null);
    expect(headers.get('authorization')).toBe('x');
  });

  // Turns the expected rejection into a value to look at. A success fails the test, and the second
  // handler does not catch that error, as it sees only a rejection of the request itself.
  const failure = (request: Promise<unknown>) =>
    request.then(
      () => expect.fail('The request did not fail.'),
      (reason: unknown) => reason,
    );

  it('fails with the status, the body and the headers of an error reply', async () => {
    fetched.mockResolvedValue(new Response('<b>Out</b>', { status: 401, headers: { via: 'p' } }));
    const reason = await failure(http.request('GET', '/a'));
    expect(reason).toBeInstanceOf(HttpFailure);
    expect(reason).toMatchObject({ status: 401, error: '<b>Out</b>', headers: { via: 'p' } });
  });

  it('tells a missing network from a time-out', async () => {
    fetched.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    expect(await failure(http.request('GET', '/a'))).toMatchObject({ status: -3 });

    // This fetch never answers and rejects only when its signal aborts, so the test depends on
    // Http aborting the request.
    fetched.mockImplementation(
      (_, { signal } = {}) =>
        new Promise((_resolve, reject) => {
          signal?.addEventListener('abort', () => reject(signal.reason));
        }),
    );
    http.setRequestTimeout(0.01);
    expect(await failure(http.request('GET', '/a'))).toMatchObject({ status: -4 });
  });
});
