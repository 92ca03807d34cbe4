/*
 * Drives `OrderDelivery` with a mocked `Shop` but the real `KeptPurchases`. An order without doubt
 * is posted at once; a doubtful one is first looked for among the rows that are new since the last
 * remembered look at the list. The mocks therefore have to be filled in the order in which the
 * code reads them.
 */
import { TestBed } from '@angular/core/testing';
import { KeptPurchases, type KeptPurchase } from './kept-purchases';
import { OrderDelivery } from './order-delivery';
import { Shop } from './shop';

describe('OrderDelivery', () => {
  const list = vi.fn();
  const post = vi.fn();
  // The ids are a number and a string on purpose: `find` compares them as strings.
  const order: KeptPurchase = {
    id: 'a',
    account: 'shop/57',
    kind: 'order',
    what: 'Bail',
    amount: 1250,
    goods: { customer_id: '57', products: [1, '2'], record: { action: 'insert' } },
    state: 'confirmed',
    attempt: 'b',
  };
  const rows = (...products: number[]) => ({
    ok: true,
    reply: products.map((product_id) => ({ product_id, payment_method: 'VPP' })),
  });
  const lost = { ok: false, failure: { kind: 'timeout' } };

  beforeEach(() => {
    localStorage.clear();
    // This also drops the answers set by the test before, so the default for `post` is set again
    // afterwards.
    vi.resetAllMocks();
    post.mockResolvedValue({ ok: true, reply: 'Order Placed Successfully' });
    const shop = { list, post, loadCart: vi.fn() };
    TestBed.configureTestingModule({ providers: [{ provide: Shop, useValue: shop }] });
  });

  it('writes an order without a look at the list, and says why one is refused', async () => {
    const delivery = TestBed.inject(OrderDelivery);
    expect(await delivery.deliver(order)).toEqual({ status: 'done' });
    post.mockResolvedValueOnce({ ok: true, reply: 'Sold out' });
    expect(await delivery.deliver(order)).toEqual({ status: 'refused', reason: 'Sold out' });
    post.mockResolvedValueOnce(lost);
    expect(await delivery.deliver(order)).toEqual({ status: 'open' });
    expect(list).not.toHaveBeenCalled();
  });

  // The last two columns are the status and how many posts are expected. In the second row one 1
  // and the 3 are known, which leaves 2 and 1 as new, so both products have arrived. In the third
  // only 2 is new, one of two, hence unclear.
  it.each([
    ['that never arrived', rows(1, 3), rows(1, 3), 'done', 1],
    ['that arrived', rows(1, 3), rows(1, 2, 1, 3), 'done', 0],
    ['of which only a part is there', rows(1, 3), rows(2, 1, 3), 'unclear', 0],
    ['among orders never looked at', undefined, rows(2, 1), 'unclear', 0],
    ['where nothing of the kind is there', undefined, rows(3), 'done', 1],
    ['while the list cannot be read', rows(), lost, 'open', 0],
  ])('finds out about an order %s', async (_, before, now, status, written) => {
    const delivery = TestBed.inject(OrderDelivery);
    if (before) {
      list.mockResolvedValueOnce(before);
      await delivery.orders('57');
    }
    // While this purchase is kept, `orders` returns the list but does not remember it.
    await TestBed.inject(KeptPurchases).put(order);
    // A look meanwhile must not make the new order an old one.
    list.mockResolvedValue(now);
    await delivery.orders('57');
    expect(await delivery.deliver({ ...order, isDoubtful: true })).toEqual({ status });
    expect(post).toHaveBeenCalledTimes(written);
  });
});
