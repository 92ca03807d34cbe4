/*
 * Checks how simultaneous requests for the list are shared. Requests hang until the test replies,
 * so several callers can wait at once and the session can change in between.
 */
import { TestBed } from '@angular/core/testing';
import { Http } from '../device/http';
import { ECitations } from './e-citations';
import { Notices } from './notices';
import { Session } from './session';

it('asks once for all who wait, and anew for another session', async () => {
  const session = { token: 'one', header: {} };
  const replies: ((reply: { data: string }) => void)[] = [];
  const request = vi.fn(() => new Promise((reply) => replies.push(reply)));
  TestBed.configureTestingModule({
    providers: [
      { provide: Http, useValue: { request } },
      { provide: Session, useValue: session },
      { provide: Notices, useValue: {} },
    ],
  });
  const load = () => TestBed.inject(ECitations).load({ session: true });
  const early = [load(), load()];
  session.token = 'two';
  const late = load();
  // Three loads make two requests: the early ones share the entry of token "one".
  expect(request).toHaveBeenCalledTimes(2);

  const data = '{"err_code":"success","count":3}';
  replies.forEach((reply) => reply({ data }));
  expect(await late).toMatchObject({ ok: true, reply: { count: 3 } });
  expect((await Promise.all(early)).map(({ ok }) => ok)).toEqual([false, false]);
  // The finished request has left the map, so this load asks again.
  void load();
  expect(request).toHaveBeenCalledTimes(3);
});
