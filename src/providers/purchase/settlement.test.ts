import { TestBed } from '@angular/core/testing';
import { LocalStore } from '../local-store';
import { Navigation } from '../navigation';
import { Notices } from '../notices';
import { Overlays } from '../overlays';
import { UserData } from '../user-data';
import { KeptPurchases, type KeptPurchase } from './kept-purchases';
import { Payments } from './payments';
import { Settlement } from './settlement';

const setRoot = vi.fn(() => Promise.resolve(true));
const leave = vi.fn();
const settle = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  localStorage.clear();
  TestBed.configureTestingModule({
    providers: [
      { provide: Payments, useValue: { settle } },
      { provide: Navigation, useValue: { root: { setRoot } } },
      { provide: UserData, useValue: { leave } },
      { provide: Notices, useValue: { tell: () => undefined } },
      { provide: Overlays, useValue: { dismissAll: () => Promise.resolve() } },
    ],
  });
  TestBed.inject(LocalStore).set('auth_token', 'one');
});

it('goes on with the purchases of those who have signed out too, for whom nobody waits', async () => {
  const kept = { id: 'a', account: 'shop/57', state: 'confirmed' } as KeptPurchase;
  await TestBed.inject(KeptPurchases).put(kept);
  settle.mockReturnValue(new Promise(() => undefined));
  vi.useFakeTimers();
  expect(await TestBed.inject(Settlement).hasCompleted()).toBe(false);
  vi.useRealTimers();
  expect(settle).toHaveBeenCalledExactlyOnceWith('shop/57');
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
