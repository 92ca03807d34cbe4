/*
 * Runs the real MainServer over a fake transport, session and notices, and checks both the outcome
 * that a caller gets and what the user is told. A test puts a reply or a failure into `answer`,
 * makes its call, then looks at the outcome and at the calls that reached the fakes. MainServer
 * compares `session.token` before and after a request, so changing it meanwhile makes a reply
 * late. The last table checks `mapped` without this set-up.
 */
import { TestBed } from '@angular/core/testing';
import { Http } from '../device/http';
import { JsonHttp } from '../device/json-http';
import { HttpFailure } from '../device/transport';
import { mapped, MainServer, SILENT, type Outcome } from './main-server';
import { long, Notices, SOMETHING_WRONG } from './notices';
import { asText, fieldOf, needed } from './reading';
import { Session } from './session';

describe('MainServer', () => {
  let answer: () => Promise<{ data: string }>;
  const session = { token: 'one' as string | null, header: {}, handleSessionExpiry: vi.fn() };
  const notices = { tell: vi.fn(), presentLoading: vi.fn(), showServerDownAlert: vi.fn() };
  const endWait = vi.fn();

  beforeEach(() => {
    // The reset also drops return values, so presentLoading must be given `endWait` again, or no
    // indicator could be seen to end.
    vi.resetAllMocks();
    notices.presentLoading.mockReturnValue(endWait);
    session.token = 'one';
    // Both transports call `answer` only when a request is made, so a test can still set it after
    // this. JsonHttp turns the same text into bytes, which lets one reply serve `get` and `pdf`.
    TestBed.configureTestingModule({
      providers: [
        { provide: Http, useValue: { request: () => answer() } },
        {
          provide: JsonHttp,
          useValue: { bytes: async () => new TextEncoder().encode((await answer()).data) },
        },
        { provide: Session, useValue: session },
        { provide: Notices, useValue: notices },
      ],
    });
  });

  const replies = (data: string) => () => Promise.resolve({ data });
  const fails =
    (status: number, why = 'why') =>
    () =>
      Promise.reject(new HttpFailure(status, why));

  // "<html>" makes JSON.parse throw, while "null" parses but is no object; both end as failed.
  it.each([
    ['the success code', replies('{"err_code":"success"}'), undefined],
    ['the success code in other letters', replies('{"err_code":"SUCCESS"}'), 'code'],
    ['a server that is down', replies('{"err_code":"err_solr"}'), 'down'],
    ['a body that cannot be read', replies('<html>'), 'failed'],
    ['a body without an object', replies('null'), 'failed'],
    ['status 500', fails(500), 'failed'],
    ['no network', fails(-3), 'offline'],
    ['a time-out', fails(-4), 'timeout'],
    ['status 403', fails(403), 'expired'],
  ])('ends in an outcome and ends its indicator for %s', async (_, given, kind) => {
    answer = given;
    const outcome = await TestBed.inject(MainServer).get('api/x', { wait: true });
    expect(outcome.ok ? undefined : outcome.failure.kind).toBe(kind);
    expect(endWait).toHaveBeenCalledOnce();
    expect(session.handleSessionExpiry).toHaveBeenCalledTimes(kind === 'expired' ? 1 : 0);
    expect(notices.showServerDownAlert).toHaveBeenCalledTimes(kind === 'down' ? 1 : 0);
    expect(notices.tell).not.toHaveBeenCalled();
  });

  it.each([
    fails(401),
    replies('{"err_code":"err_sub_100"}'),
    replies('{"err_code":"err_solr"}'),
    replies('{"err_code":"success"}'),
  ])('leaves a newer session alone when a reply to an older one comes late (%#)', async (late) => {
    answer = () => {
      session.token = 'two';
      return late();
    };
    for (const method of ['get', 'pdf'] as const) {
      // The pass before left the token at "two"; without this line the pdf call would start and
      // end under the same token, and its reply would not be late.
      session.token = 'one';
      const outcome = await TestBed.inject(MainServer)[method]('api/x', { notices: {} });
      expect(outcome).toEqual({ ok: false, failure: { kind: 'expired' } });
    }
    expect(session.handleSessionExpiry).not.toHaveBeenCalled();
    expect(notices.showServerDownAlert).not.toHaveBeenCalled();
    expect(notices.tell).not.toHaveBeenCalled();
  });

  it('says nothing of a refusal that nobody waits for any more', async () => {
    answer = replies('{"err_code":"wrong"}');
    const call = { notices: {}, isOvertaken: () => true };
    expect((await TestBed.inject(MainServer).post('opi/x', call)).ok).toBe(false);
    expect(notices.tell).not.toHaveBeenCalled();
  });

  it.each([
    ['{"err_code":"success","user":{"id":7}}', true],
    ['{"err_code":"success","user":{"id":null}}', false],
    ['{"err_code":"success"}', false],
  ])('takes a reply without what it must hold for a failure: %s', async (data, ok) => {
    answer = replies(data);
    // The reader throws when the id is null or absent. After a success code `judge` lets that
    // through, and `send` turns it into a failure with the general notice.
    const call = { read: fieldOf('user', fieldOf('id', needed(asText))), notices: {} };
    expect((await TestBed.inject(MainServer).get('api/x', call)).ok).toBe(ok);
    expect(notices.tell).toHaveBeenCalledTimes(ok ? 0 : 1);
  });

  // The first four bytes decide. Anything else is judged as JSON, and there even the code
  // "success" is a failure, since no file came.
  it.each([
    [replies('%PDF-1.7 …'), undefined, undefined],
    [replies('{"err_code":"limit"}'), 'code', 'Used up'],
    [replies('{"err_code":"success"}'), 'code', SOMETHING_WRONG],
    [replies('<html>'), 'failed', SOMETHING_WRONG],
    [fails(-4), 'timeout', 'Request Timeout'],
    [fails(403), 'expired', undefined],
  ])('tells a PDF from what comes in its place (%#)', async (given, kind, words) => {
    answer = given;
    const outcome = await TestBed.inject(MainServer).pdf('api/x', {
      notices: { limit: 'Used up' },
    });
    expect(outcome.ok ? undefined : outcome.failure.kind).toBe(kind);
    // Flattening leaves the arguments of the calls, so an empty list also proves that nothing was
    // told.
    expect(notices.tell.mock.calls.flat()).toEqual(words ? [{ text: words }] : []);
    expect(session.handleSessionExpiry).toHaveBeenCalledTimes(kind === 'expired' ? 1 : 0);
  });

  it.each([
    [replies('{"err_code":"wrong"}'), 'Wrong code'],
    [replies('{"err_code":"odd"}'), SOMETHING_WRONG],
    [replies('?'), SOMETHING_WRONG],
    [fails(-3), 'No Internet Connection'],
    [fails(-4), 'Request Timeout'],
    [replies('{"err_code":"own"}'), undefined],
  ])('tells a form what went wrong (%#)', async (given, words) => {
    answer = given;
    // Null keeps "own" silent, whereas the unlisted "odd" falls back to the general words.
    const table = { wrong: 'Wrong code', own: null };
    await TestBed.inject(MainServer).post('opi/x', { notices: table });
    expect(notices.tell.mock.calls.flat()).toEqual(words ? [{ text: words }] : []);
  });

  // A notice's own fields are laid over `manner`, so "slow" keeps its duration of 5000 and takes
  // its position from the call. With `quotes` the plain text of the 429 is shown, while that of
  // the 500 holds markup and gives way to the general words.
  it.each([
    [replies('{"err_code":"wrong"}'), { text: 'Wrong code', position: 'bottom' }],
    [replies('{"err_code":"slow"}'), { text: 'Much to read', position: 'bottom', duration: 5000 }],
    [replies('{"err_code":"odd"}'), { text: SOMETHING_WRONG, position: 'bottom' }],
    [
      fails(429, 'Try again in ten minutes'),
      { text: 'Try again in ten minutes', position: 'bottom' },
    ],
    [fails(500, '<html>Error 500'), { text: SOMETHING_WRONG, position: 'bottom' }],
  ])('tells it where and for as long as the call says (%#)', async (given, told) => {
    answer = given;
    await TestBed.inject(MainServer).post('opi/x', {
      notices: { wrong: 'Wrong code', slow: long('Much to read') },
      manner: { position: 'bottom' },
      quotes: true,
    });
    expect(notices.tell.mock.calls.flat()).toEqual([told]);
  });

  // "odd" is hushed by the "*" entry of SILENT; the code of a server that is down has its own null
  // entry, which also holds back the alert.
  it.each([
    fails(-3),
    fails(-4),
    fails(500),
    replies('?'),
    replies('{"err_code":"odd"}'),
    replies('{"err_code":"err_solr"}'),
  ])('says nothing at all when asked to be silent (%#)', async (given) => {
    answer = given;
    await TestBed.inject(MainServer).get('opi/x', { notices: SILENT });
    expect(notices.tell).not.toHaveBeenCalled();
    expect(notices.showServerDownAlert).not.toHaveBeenCalled();
  });
});

// A null reply never reaches the reader, which could not destructure it; for the other two the
// reader yields undefined and null, and both count as lacking.
it.each([null, {}, { rows: null }])(
  'counts the reply %j, which lacks its rows, as failed',
  (reply) => {
    const outcome = { ok: true, reply } as Outcome<{ rows?: string[] | null }>;
    expect(mapped(outcome, ({ rows }) => rows).ok).toBe(false);
  },
);
