/*
 * Takes purchases through Payments with the gateway, the main server, the notices, the profile and
 * the order delivery faked, while what is kept and who is signed in live in the real localStorage.
 * `buy` acts as a checkout in a freshly started app, so one call leaves to the next only what was
 * stored; tests that hold on to one instance look at what a running app shares. `settle` takes up
 * the open purchases of an account. Queued replies are used in the order of the requests, and so
 * decide how far each purchase comes.
 */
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

  // Called in the middle of a request, this makes another user the one who is signed in when the
  // answer comes.
  const signIn = (email: string) => localStorage.setItem('user_details', JSON.stringify({ email }));

  /** The service as a new start of the app has it. */
  const started = () => {
    // Dropping the old injector drops its signals and locks with it, as a restart would.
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
  const isSeen = vi.fn();
  let asOf: number;
  // An order has no confirmation and so gets no payment options: it goes to delivery without a
  // payment sheet.
  const buyFrom = (payments: Payments, purchase: Purchase) =>
    payments.buy({ purchase, options: purchase.confirmation && options, isSeen, asOf });
  const buy = async (purchase: Purchase) => (await buyFrom(started(), purchase))?.state;
  // The request itself succeeds here even when the code reports an error; `lost` is a request
  // without any answer.
  const answer = (err_code: string) => ({ ok: true, reply: { err_code, status: '' } });
  const lost = { ok: false, failure: { kind: 'offline' } };

  beforeEach(() => {
    localStorage.clear();
    signIn('a@example.com');
    vi.resetAllMocks();
    let count = 0;
    // Purchases that end after this moment are news to the page; those before it are taken as
    // already shown there.
    asOf = Date.now();
    isSeen.mockResolvedValue(true);
    // The numbers start again with each test, so 'pay_1' is the payment of the first sheet that
    // succeeds in it.
    open.mockImplementation(async () => ({ status: 'success', paymentId: `pay_${++count}` }));
    post.mockResolvedValue(answer('SUCCESS'));
  });

  it('ends a purchase by itself whose confirmation was lost, for the account that paid', async () => {
    post.mockResolvedValueOnce(lost);
    expect(await buy(pdf('1'))).toBe('paid');
    // Another account has nothing to settle, and asking for it must not touch the purchase of the
    // one who paid.
    expect(await started().settle('library/b@example.com')).toEqual([]);
    const payments = started();
    expect(await payments.settle('library/a@example.com')).toMatchObject([{ state: 'done' }]);
    expect(await TestBed.inject(PaidPdfs).has('a@example.com', '1')).toBe(true);
    // The second time others may be waiting.
    const form = { paymentId: 'pay_1', reference_no: '1' };
    expect(post.mock.calls.map(([path, call]) => [path, call.form, call.seconds])).toEqual([
      ['opi/confirm', form, undefined],
      ['opi/confirm', form, 20],
    ]);
    // Also a window that was open all the time knows that it is bought.
    expect(await buy(pdf('1'))).toBe('done');
    expect(open).toHaveBeenCalledOnce();
  });

  it.each([
    [{ status: 'success', paymentId: 'pay_late' }, 'done'],
    [{ status: 'dismissed' }, 'nothing'],
    [{ status: 'unknown' }, 'paying'],
  ])('asks what became of a sheet that closed while it was paying: %o', async (found, state) => {
    open.mockResolvedValueOnce({ status: 'unknown' });
    find.mockResolvedValue(found);
    expect(await buy(pdf('1'))).toBe(state);
    // The gateway must be asked about the same try that the sheet was opened with, or it would
    // answer for another payment.
    expect(find).toHaveBeenCalledWith(open.mock.calls[0][1]);
  });

  it.each([
    ['lost', lost, 'has not answered for it'],
    ['"error"', answer('error'), 'does not confirm it'],
    ['unheard of', answer('err_other'), 'does not confirm it'],
  ])('takes no second payment unasked when the answer is %s', async (_, reply, reason) => {
    post.mockResolvedValue(reply);
    await buy(pdf('1'));
    // Whoever tries the very same again only waits, unless the server knows of no payment.
    expect(await buy(pdf('1'))).toBe(reply === lost ? 'paid' : undefined);
    // The reset `confirm` answers nothing, which counts as a no: nothing is bought and no second
    // sheet opens.
    expect(await buy(pdf('2'))).toBeUndefined();
    expect(open).toHaveBeenCalledOnce();
    expect(confirm.mock.calls[0][1]).toMatch(`₹ 59 for the PDF of 1 has been taken`);
    expect(confirm.mock.calls[0][1]).toMatch(reason);
    expect(confirm.mock.calls[0][1]).toMatch('pay_1');

    // Whoever has said yes once is not asked again, and the first payment is still looked after.
    confirm.mockResolvedValueOnce(true);
    // The first reply goes to the earlier purchase, which is asked about again before the new one
    // is sold. The next confirms the new payment, and the last lets `settle` end the earlier one.
    post.mockResolvedValueOnce(reply).mockResolvedValue(answer('SUCCESS'));
    expect(await buy(pdf('2'))).toBe('done');
    expect(open).toHaveBeenCalledTimes(2);
    expect(await started().settle('library/a@example.com')).toMatchObject([{ state: 'done' }]);
  });

  it.each([
    ['has begun since', '2031-01-01 00:00:00', 'done'],
    ['is an old one', '2020-01-01 00:00:00', 'unconfirmed'],
    ['cannot be learned of', undefined, 'paid'],
  ])(
    'takes "error" after a lost answer for what it is where the subscription %s',
    async (_, start, state) => {
      const running = {
        journal: 'Comprehensive',
        start,
        end: '2099-01-01 00:00:00',
        expired: false,
      };
      // The goods hold the subscription that the buyer had already. A start in 2031 differs from
      // it and shows that something came; the same start in 2020 shows nothing new.
      const goods = [{ ...running, start: '2020-01-01 00:00:00' }];
      // Without a start the profile fails to load, so nothing can be concluded and the purchase
      // stays 'paid'.
      getSubscription.mockResolvedValue({
        ok: start !== undefined,
        reply: { user: { subscriptions: [running] } },
      });
      post.mockResolvedValueOnce(lost).mockResolvedValue(answer('error'));
      await buy({ ...pdf('1'), kind: 'subscription', goods });
      expect(await started().settle('library/a@example.com')).toMatchObject([{ state }]);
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
    // The error answers for the first plan, asked about again, and the success for the second,
    // just paid.
    post.mockResolvedValueOnce(answer('error')).mockResolvedValueOnce(answer('SUCCESS'));
    expect(await buy(plan('2'))).toBe('done');
    const [first] = await started().settle('library/a@example.com');
    // The running subscription belongs to the second payment by now. Were it counted for the first
    // as well, money taken for nothing would pass as delivered.
    expect(first).toMatchObject({ state: 'unconfirmed', paymentId: 'pay_1' });
  });

  it('tells once of a payment that the server does not confirm after a restart', async () => {
    // A sheet that never answers is how an app looks that was ended while its buyer was paying.
    open.mockImplementationOnce(() => new Promise(() => undefined));
    void buyFrom(started(), pdf('1'));
    // The purchase is kept before the sheet opens, so from here on a new start can find it.
    await vi.waitFor(() => expect(open).toHaveBeenCalled());
    find.mockResolvedValue({ status: 'success', paymentId: 'pay_1' });
    post.mockResolvedValue(answer('error'));
    for (let start = 0; start < 2; start++) await started().settle('library/a@example.com');
    // What the buyer was told is kept with the purchase, so the second start has no news.
    expect(presentAlert).toHaveBeenCalledOnce();
    expect(presentAlert.mock.lastCall?.[1]).toMatch(/does not confirm it.*pay_1/);
  });

  it('asks nobody else’s session whether the goods have arrived', async () => {
    post.mockResolvedValueOnce(lost);
    await buy({ ...pdf('1'), kind: 'subscription', goods: [] });
    // The profile is that of whoever is signed in. After this change it would show the
    // subscriptions of b, which say nothing of what a has paid for.
    post.mockImplementationOnce(async () => {
      signIn('b@example.com');
      return answer('error');
    });
    await started().settle('library/a@example.com');
    expect(getSubscription).not.toHaveBeenCalled();
    // This one alert is the word to wait that a got from the first attempt; b is told nothing.
    expect(presentAlert).toHaveBeenCalledOnce();
  });

  it('tells of an earlier purchase that it completes, and sells nothing else with it', async () => {
    post.mockResolvedValueOnce(lost);
    await buy(pdf('1'));
    // The lost confirmation succeeds now, so the buyer is told of that instead of paying for
    // something else in the same step.
    expect(await buy(pdf('2'))).toBe('earlier');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('₹ 59 for the PDF of 1 has gone through');
    expect(open).toHaveBeenCalledOnce();
    // The page shows now what its reader has read of.
    asOf = Date.now() + 1;
    expect(await buy(pdf('2'))).toBe('done');
  });

  it('takes the word to pay again for one purchase only', async () => {
    post.mockResolvedValue(lost);
    await buy(pdf('1'));
    confirm.mockResolvedValueOnce(true);
    open.mockResolvedValueOnce({ status: 'dismissed' });
    expect(await buy(pdf('2'))).toBe('nothing');
    expect(await buy(pdf('3'))).toBeUndefined();
    // The yes given for the second PDF ended with its dismissed sheet, so the third has to ask
    // anew.
    expect(confirm).toHaveBeenCalledTimes(2);
  });

  it('opens no payment that the device does not keep', async () => {
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    vi.spyOn(console, 'warn').mockReturnValue();
    expect(await buy(pdf('1'))).toBeUndefined();
    full.mockRestore();
    // The purchase has to be stored before the sheet opens; otherwise a restart would know nothing
    // of money that was taken.
    expect(open).not.toHaveBeenCalled();
    expect(presentAlert.mock.lastCall?.[1]).toMatch('no room');
  });

  it('names what was bought to whoever has left the checkout, and opens no payment there', async () => {
    // The checkout is still seen when the sheet is about to open, but no longer once the payment
    // is through. The buyer then hears of it by an alert, and `buy` answers nothing.
    isSeen.mockResolvedValueOnce(true).mockResolvedValue(false);
    expect(await buy(pdf('1'))).toBeUndefined();
    expect(presentAlert.mock.lastCall?.[1]).toMatch('₹ 59 for the PDF of 1 has gone through');
    expect(await buy(pdf('2'))).toBeUndefined();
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
      // A finished purchase that its buyer has not heard of still counts as under way. The first
      // start tells of it and keeps that; the second finds nothing to tell.
      for (let start = 0; start < 2; start++) await started().settle('library/a@example.com');
      expect(presentAlert).toHaveBeenCalledOnce();
      expect(presentAlert.mock.lastCall?.[1]).toMatch('has gone through');
    },
  );

  it('tells whoever was told to wait that nothing was taken, before money is asked for', async () => {
    open.mockResolvedValueOnce({ status: 'unknown' });
    find.mockResolvedValueOnce({ status: 'unknown' }).mockResolvedValue({ status: 'dismissed' });
    expect(await buy(pdf('1'))).toBe('paying');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('do not pay again');
    // The check runs inside the alert: at that moment only the first sheet may have been opened,
    // so the word comes before the new payment.
    presentAlert.mockImplementationOnce(async () => expect(open).toHaveBeenCalledOnce());
    expect(await buy(pdf('2'))).toBe('done');
    expect(presentAlert.mock.lastCall?.[1]).toMatch('₹ 59 for the PDF of 1 was not taken');
  });

  describe('of the shop', () => {
    const order = (id: string): Purchase => ({
      ...pdf(id),
      account: 'shop/57',
      kind: 'order',
      what: `book ${id}`,
      confirmation: undefined,
    });
    // `until` lies far in the past, so such an order can no longer be on its way.
    const coming = (state: string) => async (purchase: object) => ({
      ...purchase,
      state,
      until: 1,
    });
    // Lists the state in which each order was handed over: 'confirmed' asks for it to be sent,
    // while 'sent' only has it looked for.
    const states = () => deliver.mock.calls.map(([{ id, state }]) => `${id} ${state}`);

    beforeEach(() => {
      // With no email the library account is not present; the two entries below make 'shop/57' the
      // only one.
      signIn('');
      localStorage.setItem('islogin', 'yes');
      localStorage.setItem('customer_id', '57');
      deliver.mockImplementation(coming('sent'));
    });

    it('sends an order again only on the word of its buyer, and that once', async () => {
      const payments = started();
      for (let tap = 0; tap < 2; tap++) {
        expect(await buyFrom(payments, order('1'))).toMatchObject({ state: 'sent' });
      }
      const [sent] = await payments.settle('shop/57');
      expect(states()).toEqual(['1 confirmed', '1 sent', '1 sent']);
      expect(confirm).not.toHaveBeenCalled();

      // The list is looked into once more before.
      deliver.mockImplementationOnce(coming('sent')).mockImplementation(coming('done'));
      // Of two windows that ask, one is answered.
      for (let window = 0; window < 2; window++) await payments.decide(sent, false);
      // The first call looks once more, finds nothing and sends the order again, which completes
      // it. The second comes too late and leads to no further delivery.
      expect(states()).toEqual(['1 confirmed', '1 sent', '1 sent', '1 sent', '1 confirmed']);
    });

    it('forgets a refused order that is settled, and takes it for no purchase', async () => {
      deliver.mockImplementation(coming('refused'));
      await buy(order('1'));
      const payments = started();
      const [refused] = await payments.settle('shop/57');
      await payments.putAway(refused);
      expect(await payments.settle('shop/57')).toEqual([]);
      // Putting it away ends the order without its id counting among what was bought.
      expect(payments.done().size).toBe(0);
    });

    it('asks before it sends another order beside one in doubt', async () => {
      await buy(order('1'));
      expect(await buy(order('2'))).toBeUndefined();
      confirm.mockResolvedValueOnce(true);
      expect(await buy(order('2'))).toBe('sent');
      expect(confirm.mock.lastCall?.[1]).toMatch('did not answer to your order of book 1');
      // The first order was handed over again in between, but only to be looked for, so each of
      // the two was sent once.
      expect(states().filter((state) => state.endsWith('confirmed'))).toHaveLength(2);
    });

    it('does not wait for what somebody else buys', async () => {
      const payments = started();
      // This delivery never ends and keeps the first customer's account busy. If customers shared
      // one lock, the purchase below would wait for ever.
      deliver.mockReturnValueOnce(new Promise(() => undefined));
      void buyFrom(payments, order('1'));
      await vi.waitFor(() => expect(deliver).toHaveBeenCalled());
      localStorage.setItem('customer_id', '58');
      expect(await buyFrom(payments, { ...order('2'), account: 'shop/58' })).toBeDefined();
    });
  });

  it('goes on by itself while the app runs', async () => {
    vi.useFakeTimers();
    post.mockResolvedValueOnce(lost).mockResolvedValueOnce(lost);
    await buyFrom(started(), pdf('1'));
    // Time has to pass in the asynchronous way, so that the promises between two timers can run.
    // The buyer's own request and the next are lost; the third succeeds within these three
    // minutes.
    await vi.advanceTimersByTimeAsync(180_000);
    vi.useRealTimers();
    expect(presentAlert.mock.lastCall?.[1]).toMatch('has gone through');
    expect(post).toHaveBeenCalledTimes(3);
  });

  it('says what the gateway said where nothing came of a payment that was begun', async () => {
    open.mockResolvedValueOnce({ status: 'unknown', code: 2, description: 'Declined' });
    find.mockResolvedValue({ status: 'dismissed' });
    expect(await buy(pdf('1'))).toBe('nothing');
    // The gateway's later answer is only that the sheet was dismissed, so the reason is taken from
    // what the sheet itself reported.
    expect(presentAlert).toHaveBeenCalledExactlyOnceWith('Payment', 'Declined (Error 2)');
  });

  it('takes a second tap for none', async () => {
    const payments = started();
    // The first purchase is left running on purpose; the second tap must meet it on the same
    // instance.
    const first = buyFrom(payments, pdf('1'));
    expect(await buyFrom(payments, pdf('1'))).toBeUndefined();
    expect(await first).toMatchObject({ state: 'done' });
  });
});
