import { TestBed } from '@angular/core/testing';
import { LocalStore } from './local-store';
import { Navigation } from './navigation';
import { Notices } from './notices';
import { Overlays } from './overlays';
import { Session } from './session';
import { Settlement } from './settlement';
import { UserData } from './user-data';

const setRoot = vi.fn(() => Promise.resolve(true));
const leave = vi.fn();
let settled: (hasCompleted: boolean) => void;

beforeEach(() => {
  vi.clearAllMocks();
  const hasCompleted = () => new Promise<boolean>((resolve) => (settled = resolve));
  TestBed.configureTestingModule({
    providers: [
      { provide: Settlement, useValue: { hasCompleted } },
      { provide: Navigation, useValue: { root: { setRoot } } },
      { provide: UserData, useValue: { leave } },
      { provide: Notices, useValue: { tell: () => undefined } },
      { provide: Overlays, useValue: { dismissAll: () => Promise.resolve() } },
    ],
  });
  TestBed.inject(LocalStore).set('auth_token', 'one');
});

it.each([
  ['whose payment went through reads on', true, 'one', 'TabsPage'],
  ['who has bought nothing can do so', false, 'one', 'Verifyuser'],
  ['who has signed in anew is left alone', false, 'two', undefined],
])('a reader without a subscription %s', async (_, hasCompleted, token, page) => {
  const done = TestBed.inject(Session).handleSubscriptionsExpired();
  TestBed.inject(LocalStore).set('auth_token', token);
  settled(hasCompleted);
  await done;
  expect(setRoot.mock.calls).toEqual(page ? [[page]] : []);
  expect(leave).toHaveBeenCalledTimes(page === 'Verifyuser' ? 1 : 0);
});
