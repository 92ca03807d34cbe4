/*
 * Runs Payments with a faked checkout, server and alerts, while AsyncStore stays the real one, so
 * a payment that one try keeps is found by the next. The checkout numbers its successful payments
 * pay_1, pay_2 and so on, which shows whether a try took new money or went on with an earlier
 * payment.
 */
import { TestBed } from '@angular/core/testing';
import { PaymentCheckout } from '../device/payment';
import { MainServer } from './main-server';
import { Notices } from './notices';
import { Payments, type Sale } from './payments';

describe('Payments', () => {
  const open = vi.fn();
  const post = vi.fn();
  const deliver = vi.fn();
  const sale = { account: 'shop/57', path: 'opi/confirm', order: 'books', deliver };

  /** Each try runs in an app that was started afresh. */
  const pay = (changes: Partial<Sale<string>> = {}) => {
    // A new module drops the Payments instance and the payments it holds in memory, so an earlier
    // payment can come back from the store alone.
    TestBed.resetTestingModule();
    TestBed.configureTestingModule({
      providers: [
        { provide: PaymentCheckout, useValue: { open } },
        { provide: MainServer, useValue: { post } },
        { provide: Notices, useValue: { presentAlert: async () => undefined } },
      ],
    });
    return TestBed.inject(Payments).pay({ ...sale, ...changes } as Sale<string>);
  };
  const confirmed = { ok: true, reply: {} };
  const failure = (kind: string, code?: string) => ({ ok: false, failure: { kind, code } });

  beforeEach(() => {
    localStorage.clear();
    // Must come before the defaults below, since it wipes them too, along with one-time answers
    // left over from another test.
    vi.resetAllMocks();
    let count = 0;
    open.mockImplementation(async () => ({ status: 'success', paymentId: `pay_${++count}` }));
    post.mockResolvedValue(confirmed);
    deliver.mockResolvedValue(true);
  });

  it.each([
    failure('offline'),
    failure('timeout'),
    failure('down', 'err_solr'),
    failure('code', 'err_other'),
  ])('confirms a payment again when the answer was lost (%o)', async (lost) => {
    post.mockResolvedValueOnce(lost);
    expect(await pay()).toEqual({ status: 'unsettled' });
    // The order and path of this sale go unused: both are read from the kept payment, so the
    // server confirms what was really bought.
    const again = await pay({ order: 'other books', path: 'opi/elsewhere' });
    expect(again).toEqual({ status: 'settled', paymentId: 'pay_1', order: 'books' });
    expect(open).toHaveBeenCalledOnce();
    expect(post.mock.calls.map(([path, { form }]) => [path, form])).toEqual([
      ['opi/confirm', { paymentId: 'pay_1' }],
      ['opi/confirm', { paymentId: 'pay_1' }],
    ]);
    expect(await pay()).toMatchObject({ paymentId: 'pay_2' });
  });

  it('pays anew only when the server does not know the payment', async () => {
    post.mockResolvedValueOnce(failure('offline'));
    await pay();
    post.mockResolvedValueOnce(failure('code', 'error'));
    // The refusal answers the kept pay_1, which is then forgotten; the checkout opens again, and
    // pay_2 meets the default answer.
    expect(await pay()).toMatchObject({ status: 'settled', paymentId: 'pay_2' });
    post.mockResolvedValueOnce(failure('code', 'error'));
    // Nothing is kept by now, so the refusal hits a fresh payment and is handed back without
    // another checkout.
    expect(await pay()).toEqual({ status: 'refused' });
  });

  it('delivers again what was paid for, without a second confirmation', async () => {
    deliver.mockResolvedValueOnce(false);
    expect(await pay()).toEqual({ status: 'unsettled' });
    // The kept payment is marked as confirmed, so this try skips the server and goes straight to
    // delivery.
    expect(await pay({ order: 'other books' })).toMatchObject({ status: 'settled' });
    expect(deliver.mock.calls).toEqual([['books'], ['books']]);
    expect([open, post].map((call) => call.mock.calls.length)).toEqual([1, 1]);
  });

  it('keeps the payments of different customers apart, and nothing that was not paid', async () => {
    post.mockResolvedValueOnce(failure('offline'));
    await pay();
    // A dismissed checkout ends before anything is kept and uses up no number, hence pay_2 on the
    // next try.
    open.mockResolvedValueOnce({ status: 'dismissed' });
    expect(await pay({ account: 'shop/58' })).toEqual({ status: 'unpaid' });
    expect(await pay({ account: 'shop/58' })).toMatchObject({ paymentId: 'pay_2' });
  });

  it('does not charge twice when the store is full', async () => {
    post.mockResolvedValueOnce(failure('offline'));
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    const error = vi.spyOn(console, 'error').mockReturnValue();
    expect(await pay()).toEqual({ status: 'unsettled' });
    // Calls the same instance directly, because the helper would reset the module and lose the
    // payment, which is held just in memory here.
    const again = TestBed.inject(Payments).pay(sale as unknown as Sale<string>);
    expect(await again).toMatchObject({ status: 'settled', paymentId: 'pay_1' });
    full.mockRestore();
    error.mockRestore();
  });

  it('takes a second tap for none', async () => {
    const first = pay();
    // The first call has marked the account as under way before its first wait, so this one finds
    // the mark at once.
    const second = TestBed.inject(Payments).pay(sale as unknown as Sale<string>);
    expect(await second).toBeUndefined();
    expect(await first).toMatchObject({ status: 'settled' });
  });
});
