import { TestBed } from '@angular/core/testing';
import { LocalStore } from '../local-store';
import { Navigation } from '../navigation';
import { Notices } from '../notices';
import { Overlays } from '../overlays';
import { UserData } from '../user-data';
import { Settlement } from './settlement';

const setRoot = vi.fn(() => Promise.resolve(true));
const leave = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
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
  const settlement = TestBed.inject(Settlement);
  let settled!: (hasCompleted: boolean) => void;
  const answer = new Promise<boolean>((resolve) => (settled = resolve));
  vi.spyOn(settlement, 'hasCompleted').mockReturnValue(answer);
  const done = settlement.handleSubscriptionsExpired();
  TestBed.inject(LocalStore).set('auth_token', token);
  settled(hasCompleted);
  await done;
  expect(setRoot.mock.calls).toEqual(page ? [[page]] : []);
  expect(leave).toHaveBeenCalledTimes(page === 'Verifyuser' ? 1 : 0);
});
