/*
 * Checks how `transport` evens out the differences between phones. The first two groups give
 * `responseOf` replies in the shapes of Android and iOS and read the body back as JSON or text.
 * The last group sends whole requests through `exchange`, with a mocked `fetch` beneath the native
 * client, to check failure codes, the time limit and the change to HTTPS.
 */
import { Capacitor } from '@capacitor/core';
import { exchange, responseOf } from './transport';

const JSON_TYPE = { 'Content-Type': 'application/json; charset=utf-8' };
const HTML_TYPE = { 'Content-Type': 'text/html' };
const PLACED = 'Order "57" placed: ₹ 1/2';
/**
 * The same text as `PLACED` in its JSON spelling, but without the outer quotes; `String.raw` keeps
 * the backslashes.
 */
const ESCAPED = String.raw`Order \"57\" placed: \u20b9 1\/2`;

describe('a reply as a phone hands it over', () => {
  // With a JSON type, Android's text only gets its quotes back, as its escapes are still there,
  // while that of iOS is encoded afresh. `Placed` with a line end is trimmed first, since a raw
  // line break inside the quotes would not parse.
  it.each([
    ['Android', ESCAPED, JSON_TYPE, PLACED],
    ['Android', `"${ESCAPED}"`, HTML_TYPE, PLACED],
    ['Android', 'Placed\r\n', JSON_TYPE, 'Placed'],
    ['Android', false, JSON_TYPE, false],
    ['Android', '{"cart":[1]}', HTML_TYPE, { cart: [1] }],
    ['iOS', PLACED, JSON_TYPE, PLACED],
    ['iOS', JSON.stringify(PLACED), HTML_TYPE, PLACED],
    ['iOS', { cart: [1] }, JSON_TYPE, { cart: [1] }],
  ])('on %s gives %j of %j its meaning back', async (phone, data, headers, value) => {
    const response = responseOf({ status: 200, data, headers }, { isAndroid: phone === 'Android' });
    expect(await response.json()).toEqual(value);
  });

  // Base64 is decoded except for an Android error, whose body is already plain: `Gone` passes
  // unchanged there, but is decoded on iOS. An object is written out as JSON even when bytes were
  // asked for.
  it.each([
    ['Android', 200, btoa('%PDF'), HTML_TYPE, '%PDF'],
    ['Android', 200, { err_code: 'limit' }, JSON_TYPE, '{"err_code":"limit"}'],
    ['Android', 404, 'Gone', HTML_TYPE, 'Gone'],
    ['iOS', 404, btoa('Gone'), HTML_TYPE, 'Gone'],
  ])(
    'on %s, status %i, brings a file or what came for it',
    async (phone, status, data, headers, text) => {
      const client = { isAndroid: phone === 'Android', isBinary: true };
      expect(await responseOf({ status, data, headers }, client).text()).toBe(text);
    },
  );
});

describe('a request of a phone', () => {
  const ask = (seconds = 60) =>
    exchange({ method: 'GET', url: 'http://library.test/act.pdf', seconds }, async () => '');

  // Without a phone, the native client's stand-in passes on what `fetch` does.
  const client = vi.fn<typeof fetch>();
  beforeEach(() => {
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    vi.stubGlobal('fetch', client.mockReset());
  });
  afterEach(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
  });

  it.each([
    ['SocketTimeoutException', -4],
    ['SSLHandshakeException', -2],
    ['UnknownHostException', -3],
    ['NSURLErrorDomain', -3],
  ])('tells the failure %s by its code, whatever the language', async (code, status) => {
    // The German message plays no part. `NSURLErrorDomain` matches neither the time-out nor the
    // `SSL` prefix, so it falls through to -3.
    client.mockRejectedValue(Object.assign(new Error('Zeitüberschreitung'), { code }));
    await expect(ask()).rejects.toMatchObject({ status });
  });

  it('ends when its time is up, though the client says nothing', async () => {
    // The client's promise never settles, so only the race against the clock, here 10 ms, can end
    // the request.
    client.mockReturnValue(new Promise(() => {}));
    await expect(ask(0.01)).rejects.toMatchObject({ status: -4 });
  });

  it('goes by HTTPS', async () => {
    client.mockResolvedValue(new Response(''));
    await ask();
    expect(client.mock.calls[0][0]).toBe('https://library.test/act.pdf');
  });
});
