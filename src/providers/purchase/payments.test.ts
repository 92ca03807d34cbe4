import { TestBed } from '@angular/core/testing';
import { PaymentCheckout, type PaymentOptions } from '../../device/payment';
import { MainServer } from '../main-server';
import { Notices } from '../notices';
import { Profile } from '../profile';
import { Session } from '../session';
import type { Purchase } from './kept-purchases';
import { OrderDelivery } from './order-delivery';
import { PaidPdfs } from './paid-pdfs';
import { Payments } from './payments';

describe('Payments', () => {
  const open = vi.fn();
  const find = vi.fn();
  const post = vi.fn();
  const confirm = vi.fn();
  const presentAlert = vi.fn();
  const getSubscription = vi.fn();
  const deliver = vi.fn();
  const options = {} as PaymentOptions;
  const pdf = (id: string, email = 'a@example.com'): Purchase => ({
    id,
    account: `library/${email}`,
    kind: 'pdf',
    what: `the PDF of ${id}`,
    amount: 59,
    goods: { email, id },
    confirmation: { path: 'opi/confirm', form: { reference_no: id } },
  });

  const signIn = (email: string) => localStorage.setItem('user_details', JSON.stringify({ email }));

  /** The service as a new start of the app has it. */
  const started = () => {
    TestBed.resetTestingModule().configureTestingModule({
      providers: [
        { provide: PaymentCheckout, useValue: { isAvailable: true, open, find } },
        { provide: MainServer, useValue: { post } },
        { provide: Notices, useValue: { presentAlert, confirm } },
        { provide: Session, useValue: { token: null } },
        { provide: Profile, useValue: { getSubscription } },
        { provide: OrderDelivery, useValue: { deliver } },
      ],
    });
    return TestBed.inject(Payments);
  };
  const buy = async (purchase: Purchase) => (await started().buy(purchase, options))?.status;
  const answer = (err_code: string) => ({ ok: true, reply: { err_code, status: '' } });
  const lost = { ok: false, failure: { kind: 'offline' } };

  beforeEach(() => {
    localStorage.clear();
    signIn('a@example.com');
    vi.resetAllMocks();
    let count = 0;
    open.mockImplementation(async () => ({ status: 'success', paymentId: `pay_${++count}` }));
    post.mockResolvedValue(answer('SUCCESS'));
  });

  it('ends a purchase by itself whose confirmation was lost, for the account that paid', async () => {
    post.mockResolvedValueOnce(lost);
    expect(await buy(pdf('1'))).toBe('open');
    expect(await started().settle('library/b@example.com')).toEqual([]);
    const payments = started();
    expect(await payments.settle('library/a@example.com')).toMatchObject([{ status: 'done' }]);
    expect(await TestBed.inject(PaidPdfs).has('a@example.com', '1')).toBe(true);
    // The second time others may be waiting.
    const form = { paymentId: 'pay_1', reference_no: '1' };
    expect(post.mock.calls.map(([path, call]) => [path, call.form, call.seconds])).toEqual([
      ['opi/confirm', form, undefined],
      ['opi/confirm', form, 20],
    ]);
    expect(await payments.buy(pdf('1'), options)).toBeUndefined();
    expect(open).toHaveBeenCalledOnce();
  });

  it.each([
    [{ status: 'success', paymentId: 'pay_late' }, 'done'],
    [{ status: 'dismissed' }, 'nothing'],
    [{ status: 'unknown' }, 'open'],
  ])('asks what became of a sheet that closed while it was paying: %o', async (found, status) => {
    open.mockResolvedValueOnce({ status: 'unknown' });
    find.mockResolvedValue(found);
    expect(await buy(pdf('1'))).toBe(status);
    expect(find).toHaveBeenCalledWith(open.mock.calls[0][1]);
  });

  it.each([
    ['lost', lost, 'has not answered for it'],
    ['"error"', answer('error'), 'does not confirm it'],
    ['unheard of', answer('err_other'), 'does not confirm it'],
  ])('takes no second payment unasked when the answer is %s', async (_, reply, reason) => {
    post.mockResolvedValue(reply);
    await buy(pdf('1'));
    for (const id of ['1', '2']) expect(await buy(pdf(id))).toBeUndefined();
    expect(open).toHaveBeenCalledOnce();
    expect(confirm.mock.calls[0][1]).toMatch(`₹ 59 for the PDF of 1 has been taken`);
    expect(confirm.mock.calls[0][1]).toMatch(reason);
    expect(confirm.mock.calls[0][1]).toMatch('pay_1');

    // Whoever has said yes once is not asked again, and the first payment is still looked after.
    confirm.mockResolvedValueOnce(true);
    post.mockResolvedValueOnce(reply).mockResolvedValue(answer('SUCCESS'));
    expect(await buy(pdf('1'))).toBe('done');
    expect(open).toHaveBeenCalledTimes(2);
    expect(await started().settle('library/a@example.com')).toMatchObject([{ status: 'done' }]);
  });

  it.each([
    ['has begun since', '2031-01-01 00:00:00', 'done'],
    ['is an old one', '2020-01-01 00:00:00', 'unconfirmed'],
  ])(
    'takes "error" after a lost answer for settled where the subscription %s',
    async (_, start, status) => {
      const running = {
        journal: 'Comprehensive',
        start,
        end: '2099-01-01 00:00:00',
        expired: false,
      };
      const goods = [{ ...running, start: '2020-01-01 00:00:00' }];
      getSubscription.mockResolvedValue({
        ok: true,
        reply: { user: { subscriptions: [running] } },
      });
      post.mockResolvedValueOnce(lost).mockResolvedValue(answer('error'));
      await buy({ ...pdf('1'), kind: 'subscription', goods });
      expect(await started().settle('library/a@example.com')).toMatchObject([{ status }]);
    },
  );

  it('takes goods that came with a second payment for no sign of the first', async () => {
    const running = { start: '2031-01-01 00:00:00', end: '2099-01-01 00:00:00', expired: false };
    const reply = { user: { subscriptions: [running] } };
    getSubscription.mockResolvedValue({ ok: true, reply });
    post.mockResolvedValue(answer('error'));
    const plan = (id: string): Purchase => ({ ...pdf(id), kind: 'subscription', goods: [] });
    expect(await buy(plan('1'))).toBe('unconfirmed');
    getSubscription.mockResolvedValueOnce({ ok: false });
    confirm.mockResolvedValue(true);
    post.mockResolvedValueOnce(answer('error')).mockResolvedValueOnce(answer('SUCCESS'));
    expect(await buy(plan('1'))).toBe('done');
    const [first] = await started().settle('library/a@example.com');
    expect(first).toMatchObject({ status: 'unconfirmed', purchase: { paymentId: 'pay_1' } });
  });

  it('tells once of a payment that the server does not confirm after a restart', async () => {
    open.mockImplementationOnce(() => new Promise(() => undefined));
    void started().buy(pdf('1'), options);
    await vi.waitFor(() => expect(open).toHaveBeenCalled());
    find.mockResolvedValue({ status: 'success', paymentId: 'pay_1' });
    post.mockResolvedValue(answer('error'));
    for (let start = 0; start < 2; start++) await started().settle('library/a@example.com');
    expect(presentAlert).toHaveBeenCalledOnce();
    expect(presentAlert.mock.lastCall?.[1]).toMatch(/does not confirm it.*pay_1/);
  });

  it('asks nobody else’s session whether the goods have arrived', async () => {
    post.mockResolvedValueOnce(lost);
    await buy({ ...pdf('1'), kind: 'subscription', goods: [] });
    post.mockImplementationOnce(async () => {
      signIn('b@example.com');
      return answer('error');
    });
    await started().settle('library/a@example.com');
    expect(getSubscription).not.toHaveBeenCalled();
    expect(presentAlert).toHaveBeenCalledOnce();
  });

  it('orders nothing again that was settled since the buyer was asked about it', async () => {
    post.mockResolvedValueOnce(lost);
    const payments = started();
    const { purchase } = (await payments.buy(pdf('1'), options))!;
    await payments.settle('library/a@example.com');
    post.mockClear();
    expect(await payments.clear(purchase, false)).toBeUndefined();
    expect(post).not.toHaveBeenCalled();
  });

  it('tells of an earlier purchase that it completes, and sells nothing else with it', async () => {
    post.mockResolvedValueOnce(lost);
    await buy(pdf('1'));
    expect(await buy(pdf('2'))).toBe('earlier');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('₹ 59 for the PDF of 1 has gone through');
    expect(open).toHaveBeenCalledOnce();
    expect(await buy(pdf('2'))).toBe('done');
  });

  it('does not charge twice when the store is full', async () => {
    post.mockResolvedValueOnce(lost);
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    const warning = vi.spyOn(console, 'warn').mockReturnValue();
    const payments = started();
    await payments.buy(pdf('1'), options);
    full.mockRestore();
    warning.mockRestore();
    expect(await payments.buy(pdf('1'), options)).toMatchObject({ status: 'done' });
    expect(open).toHaveBeenCalledOnce();
  });

  it.each([lost, answer('SUCCESS')])(
    'says nothing to whoever has signed in meanwhile, but tells the buyer later: %o',
    async (reply) => {
      post.mockImplementationOnce(async () => {
        signIn('b@example.com');
        return reply;
      });
      expect(await buy(pdf('1'))).toBeUndefined();
      expect(presentAlert).not.toHaveBeenCalled();
      signIn('a@example.com');
      for (let start = 0; start < 2; start++) await started().settle('library/a@example.com');
      expect(presentAlert).toHaveBeenCalledOnce();
      expect(presentAlert.mock.lastCall?.[1]).toMatch('has gone through');
    },
  );

  it('tells whoever was told to wait that nothing was taken, before money is asked for', async () => {
    open.mockResolvedValueOnce({ status: 'unknown' });
    find.mockResolvedValueOnce({ status: 'unknown' }).mockResolvedValue({ status: 'dismissed' });
    expect(await buy(pdf('1'))).toBe('open');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('do not pay again');
    presentAlert.mockImplementationOnce(async () => expect(open).toHaveBeenCalledOnce());
    expect(await buy(pdf('2'))).toBe('done');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('₹ 59 for the PDF of 1 was not taken');
  });

  it('tells that the shop refuses an open order, also while another is placed', async () => {
    signIn('');
    localStorage.setItem('islogin', 'yes');
    localStorage.setItem('customer_id', '57');
    const order = (id: string): Purchase => ({
      ...pdf(id),
      account: 'shop/57',
      kind: 'order',
      what: `book ${id}`,
      confirmation: undefined,
    });
    const payments = started();
    deliver.mockResolvedValue({ status: 'open' });
    // Confirmed again, it is the same order, and nobody is asked for another.
    for (let tap = 0; tap < 2; tap++) {
      expect(await payments.buy(order('1'))).toMatchObject({ status: 'open' });
      expect(presentAlert.mock.lastCall?.[1]).toMatch('It goes on by itself');
    }
    expect(confirm).not.toHaveBeenCalled();
    deliver
      .mockResolvedValueOnce({ status: 'refused', reason: 'Sold out' })
      .mockResolvedValue({ status: 'done' });
    expect(await payments.buy(order('2'))).toMatchObject({ status: 'done' });
    expect(presentAlert.mock.lastCall?.[1]).toMatch(/order of book 1 was refused.*Sold out/);
  });

  it('goes on by itself while the app runs', async () => {
    vi.useFakeTimers();
    post.mockResolvedValueOnce(lost).mockResolvedValueOnce(lost);
    await started().buy(pdf('1'), options);
    await vi.advanceTimersByTimeAsync(180_000);
    vi.useRealTimers();
    expect(presentAlert.mock.lastCall?.[1]).toMatch('has gone through');
    expect(post).toHaveBeenCalledTimes(3);
  });

  it('says what the gateway said where nothing came of a payment that was begun', async () => {
    open.mockResolvedValueOnce({ status: 'unknown', code: 2, description: 'Declined' });
    find.mockResolvedValue({ status: 'dismissed' });
    expect(await buy(pdf('1'))).toBe('nothing');
    expect(presentAlert).toHaveBeenCalledExactlyOnceWith('Payment', 'Declined (Error 2)');
  });

  it('takes a second tap for none', async () => {
    const payments = started();
    const first = payments.buy(pdf('1'), options);
    expect(await payments.buy(pdf('1'), options)).toBeUndefined();
    expect(await first).toMatchObject({ status: 'done' });
  });
});
