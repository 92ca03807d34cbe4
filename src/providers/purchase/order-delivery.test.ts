/*
 * Drives OrderDelivery against a faked Shop, while the kept purchases and the readers of list and
 * cart are real and write to the browser's storage. A delivery reads the list, keeps the order as
 * sent, posts it, and reads the list again when the answer is lost or refuses a paid order. The
 * replies queued on `list` are therefore first the state before sending and then the state after
 * it.
 */
import { TestBed } from '@angular/core/testing';
import { Shop } from '../shop';
import { KeptPurchases, mayArrive, type KeptPurchase } from './kept-purchases';
import { mayBeAmong, OrderDelivery } from './order-delivery';

describe('OrderDelivery', () => {
  const list = vi.fn();
  const post = vi.fn();
  const cartOf = vi.fn();
  // One product id is a number and the other a string, while the list gives numbers: both must
  // still be found there.
  const order: KeptPurchase = {
    id: 'a',
    account: 'shop/57',
    kind: 'order',
    what: 'Bail',
    amount: 1250,
    goods: {
      customer_id: '57',
      record: { payment_method: 'VPP', product_id: [{ product_id: 1 }, { product_id: '2' }] },
    },
    state: 'confirmed',
    attempt: 'b',
  };
  // 'RAZORPAY' makes no row of its own but sets the way of payment of all rows. `rows(1, 2,
  // 'RAZORPAY')` gives two rows, neither of which counts for an order paid by 'VPP'.
  const rows = (...products: (number | 'RAZORPAY')[]) => ({
    ok: true,
    reply: products
      .filter((product_id) => typeof product_id === 'number')
      .map((product_id) => ({
        product_id,
        payment_method: products.includes('RAZORPAY') ? 'RAZORPAY' : 'VPP',
      })),
  });
  const lost = { ok: false, failure: { kind: 'offline', status: -3 } };
  const broken = { ok: false, failure: { kind: 'failed', status: 500 } };
  const placed = { ok: true, reply: 'Order Placed Successfully' };
  const deliver = (purchase = order) => TestBed.inject(OrderDelivery).deliver(purchase);

  beforeEach(() => {
    localStorage.clear();
    // Replies that an earlier test queued but did not use are dropped here too, so they cannot
    // shift the order of the next ones.
    vi.resetAllMocks();
    post.mockResolvedValue(placed);
    list.mockResolvedValue(rows());
    const shop = { list, post, cartOf, loadCart: vi.fn(), deviceId: async () => 'phone' };
    TestBed.configureTestingModule({ providers: [{ provide: Shop, useValue: shop }] });
  });

  it('writes an order though the list cannot be read, and says why one is refused', async () => {
    list.mockResolvedValue(lost);
    expect(await deliver()).toMatchObject({ state: 'done' });
    post.mockResolvedValue({ ok: true, reply: 'Sold out' });
    expect(await deliver()).toMatchObject({ state: 'nothing', reason: 'Sold out' });
    // What was paid for cannot come to nothing, and the list may know better than its words.
    const paid = { ...order, paymentId: 'pay_1' };
    expect(await deliver(paid)).toMatchObject({ state: 'refused', reason: 'Sold out' });
    // Before sending, the counts are [0, 0]; the look after the refusal fails, so the order stays
    // refused. The next delivery counts [1, 1], more than before for both products, and ends it
    // without another post.
    list.mockResolvedValueOnce(rows()).mockResolvedValueOnce(lost).mockResolvedValue(rows(1, 2));
    const refused = await deliver(paid);
    expect(refused.state).toBe('refused');
    post.mockClear();
    expect(await deliver(refused)).toMatchObject({ state: 'done' });
    expect(post).not.toHaveBeenCalled();
  });

  it.each([
    ['all of it has come to the list', rows(1, 3), rows(1, 2, 1, 3), 'done'],
    ['only a part has', rows(1, 3), rows(2, 1, 3), 'sent'],
    ['it was paid for in another way', rows(), rows(1, 2, 'RAZORPAY'), 'sent'],
    ['none has', rows(1, 2), rows(1, 2), 'sent'],
    ['the list could not be read before', lost, rows(1, 2), 'sent'],
    ['the list cannot be read', rows(), lost, 'sent'],
  ])(
    'never sends an order again by itself after a lost answer: %s',
    async (_, before, now, state) => {
      // For the first case the counts go from [1, 0] to [2, 1], so each product has grown and the
      // order stands. With only a part they go from [1, 0] to [1, 1]: product 1 has not grown, and
      // the order stays in doubt.
      list.mockResolvedValueOnce(before).mockResolvedValue(now);
      post.mockResolvedValueOnce(lost);
      const sent = await deliver();
      expect(sent.state).toBe(state);
      expect(mayArrive(sent)).toBe(true);
      // An order in state 'sent' is only looked for, so delivering it again returns it unchanged.
      if (state === 'sent') expect(await deliver(sent)).toEqual(sent);
      expect(post).toHaveBeenCalledOnce();
    },
  );

  it('knows that an order which was answered for cannot arrive any more', async () => {
    post.mockResolvedValueOnce(broken);
    // A status of 500 still counts as an answer, so `until` is set to now and no time is left. An
    // offline failure would leave it two minutes ahead.
    expect(mayArrive(await deliver())).toBe(false);
  });

  it('takes no order for another that was sent beside it', async () => {
    post.mockResolvedValue(lost);
    await deliver();
    const second = await deliver({ ...order, id: 'c', attempt: 'd' });
    // The first order is read from the store because sending the second one has rewritten it there
    // without its `before`. The second has none either, as the first may still arrive, so two new
    // rows prove neither.
    const [first] = await TestBed.inject(KeptPurchases).underway('shop/57');
    list.mockResolvedValue(rows(1, 2));
    for (const sent of [first, second]) expect(await deliver(sent)).toEqual(sent);
  });

  it('sends nothing that the device does not keep', async () => {
    vi.spyOn(console, 'warn').mockReturnValue();
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    expect(await deliver()).toMatchObject({ state: 'nothing' });
    // An unpaid order can simply be dropped, but one with a payment stays 'confirmed' so that it
    // can be sent later.
    expect(await deliver({ ...order, paymentId: 'pay_1' })).toMatchObject({ state: 'confirmed' });
    full.mockRestore();
    expect(post).not.toHaveBeenCalled();
  });

  it('leaves in the cart what was not ordered', async () => {
    const line = (cart_id: string, quantity: number) => ({
      product_id: cart_id,
      cart_id,
      quantity,
    });
    cartOf
      .mockResolvedValueOnce({ ok: true, reply: [line('x', 4), line('y', 1)] })
      .mockResolvedValue({ ok: true, reply: [line('x', 4)] });
    const product_id = [line('x', 1), line('y', 1)];
    await deliver({ ...order, goods: { customer_id: '57', record: { product_id } } });
    // The cart is tidied without the delivery waiting for it, so the test has to wait for the
    // second post.
    await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(2));
    const [[, sent], [script, change]] = post.mock.calls;
    // Of the 4 pieces of x only 1 is ordered, so its cart row is not named and 3 stay. The row of
    // y is ordered whole and is named.
    expect(sent).toMatchObject({ product_id: [{ cart_id: undefined }, { cart_id: 'y' }] });
    expect([script, change]).toMatchObject(['updatecart', { product_id: 'x', quantity: 3 }]);

    // What lies there is not known: no row is named, and what was ordered is taken out afterwards.
    cartOf
      .mockResolvedValueOnce(lost)
      .mockResolvedValue({ ok: true, reply: [line('x', 4), line('y', 1)] });
    post.mockClear();
    await deliver({ ...order, goods: { customer_id: '57', record: { product_id } } });
    await vi.waitFor(() => expect(post).toHaveBeenCalledTimes(3));
    expect(post.mock.calls.map(([name]) => name)).toEqual(['addorder', 'updatecart', 'deletecart']);
  });

  it.each([
    ['one that was not there before', [0, 0], true],
    ['one of whose kind none has come', [1, 1], false],
    ['one where nobody knows what was there before', undefined, true],
  ])('takes a row for the order in question: %s', (_, before, isIt) => {
    const { reply } = rows(1, 2);
    // Product 1 stands once in the list: more than 0, but not more than 1. Unknown counts are
    // taken as 0.
    expect(mayBeAmong(reply as never, { ...order, before }, 1)).toBe(isIt);
  });
});
