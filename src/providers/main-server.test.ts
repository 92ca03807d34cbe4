import { TestBed } from '@angular/core/testing';
import { Http, HttpFailure } from '../device/http';
import { MainServer, SOMETHING_WRONG } from './main-server';
import { Notices } from './notices';
import { Session } from './session';

describe('MainServer', () => {
  let answer: () => Promise<{ data: string }>;
  const session = { token: 'one' as string | null, header: {}, handleSessionExpiry: vi.fn() };
  const notices = { presentToast: vi.fn(), presentLoading: vi.fn(), showServerDownAlert: vi.fn() };
  const endWait = vi.fn();

  beforeEach(() => {
    vi.resetAllMocks();
    notices.presentLoading.mockReturnValue(endWait);
    session.token = 'one';
    TestBed.configureTestingModule({
      providers: [
        { provide: Http, useValue: { request: () => answer() } },
        { provide: Session, useValue: session },
        { provide: Notices, useValue: notices },
      ],
    });
  });

  const replies = (data: string) => () => Promise.resolve({ data });
  const fails = (status: number) => () => Promise.reject(new HttpFailure(status, 'why'));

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
    expect(notices.presentToast).not.toHaveBeenCalled();
  });

  it('leaves a newer session alone when a reply to an older one comes late', async () => {
    answer = () => {
      session.token = 'two';
      return fails(401)();
    };
    await TestBed.inject(MainServer).get('api/x');
    expect(session.handleSessionExpiry).not.toHaveBeenCalled();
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
    const table = { wrong: 'Wrong code', own: null };
    await TestBed.inject(MainServer).post('opi/x', { notices: table });
    expect(notices.presentToast.mock.calls.map(([text]: string[]) => text)).toEqual(
      words ? [words] : [],
    );
  });
});
