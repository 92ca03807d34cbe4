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
  ['whose payment went through, also in another window, reads on', 'done', 'one', 'TabsPage', 0],
  ['whose payment is still open stays signed in', 'paid', 'one', 'Verifyuser', 0],
  ['whose payment nobody knows of can buy anew', 'unconfirmed', 'one', 'Verifyuser', 1],
  ['who has signed in anew is left alone', 'unconfirmed', 'two', undefined, 0],
] as const)('a reader without a subscription %s', async (_, state, token, page, left) => {
  const store = TestBed.inject(LocalStore);
  store.set('user_details', JSON.stringify({ email: 'a@example.com' }));
  const kept = TestBed.inject(KeptPurchases);
  const purchase = { id: 'a', attempt: 'b', account: 'library/a@example.com' } as KeptPurchase;
  await kept.put({ ...purchase, state: 'paid' });
  settle.mockImplementation(async () => {
    await kept.put({ ...purchase, state });
    store.set('auth_token', token);
  });
  await TestBed.inject(Settlement).handleSubscriptionsExpired();
  expect(setRoot.mock.calls).toEqual(page ? [[page]] : []);
  expect(leave).toHaveBeenCalledTimes(left);
});
