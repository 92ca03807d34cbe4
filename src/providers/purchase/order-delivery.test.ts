import { TestBed } from '@angular/core/testing';
import { Shop } from '../shop';
import { KeptPurchases, type KeptPurchase } from './kept-purchases';
import { OrderDelivery } from './order-delivery';

describe('OrderDelivery', () => {
  const list = vi.fn();
  const post = vi.fn();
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
  const rows = (...products: (number | object)[]) => ({
    ok: true,
    reply: products.map((row) => ({
      payment_method: 'VPP',
      invoice_prefix: 'INV',
      ...(typeof row === 'object' ? row : { product_id: row }),
    })),
  });
  const lost = { ok: false, failure: { kind: 'offline', status: -3 } };
  const broken = { ok: false, failure: { kind: 'failed', status: 500 } };
  const placed = { ok: true, reply: 'Order Placed Successfully' };
  const deliver = (isDoubtful = false) =>
    TestBed.inject(OrderDelivery).deliver({ ...order, isDoubtful });

  beforeEach(() => {
    localStorage.clear();
    vi.resetAllMocks();
    vi.useFakeTimers();
    post.mockResolvedValue(placed);
    const shop = { list, post, loadCart: vi.fn() };
    TestBed.configureTestingModule({ providers: [{ provide: Shop, useValue: shop }] });
  });
  afterEach(() => void vi.useRealTimers());

  it('writes an order though the list cannot be read, and says why one is refused', async () => {
    list.mockResolvedValue(lost);
    expect(await deliver()).toEqual({ status: 'done' });
    post.mockResolvedValueOnce({ ok: true, reply: 'Sold out' });
    expect(await deliver()).toEqual({ status: 'refused', reason: 'Sold out' });
    post.mockResolvedValueOnce(broken);
    expect(await deliver()).toEqual({ status: 'open' });
  });

  it.each([
    ['that never arrived', rows(1, 3), rows(1, 3), 'done', 1],
    [
      'beside one returned since',
      rows(1, 2),
      rows(1, { product_id: 2, reason: 'torn' }),
      'done',
      1,
    ],
    ['that arrived', rows(1, 3), rows(1, 2, 1, 3), 'done', 0],
    ['of which only a part is there', rows(1, 3), rows(2, 1, 3), 'unclear', 0],
    ['where the list could not be read before', lost, rows(2, 1), 'unclear', 0],
    ['where nothing of the kind is there', lost, rows(3), 'done', 1],
    ['while the list cannot be read', rows(), lost, 'open', 0],
  ])('finds out about an order %s', async (_, before, now, status, written) => {
    list.mockResolvedValueOnce(before).mockResolvedValue(now);
    post.mockResolvedValueOnce(broken);
    await deliver();
    expect(await deliver(true)).toEqual({ status });
    expect(post).toHaveBeenCalledTimes(1 + written);
  });

  it('takes no order that was found before for one that never arrived', async () => {
    list.mockResolvedValueOnce(rows()).mockResolvedValue(rows(1, 2));
    post.mockResolvedValueOnce(lost).mockResolvedValue(broken);
    await deliver();
    expect(await deliver(true)).toEqual({ status: 'done' });
    const again = { ...order, id: 'c', attempt: 'd' };
    await TestBed.inject(OrderDelivery).deliver(again);
    post.mockResolvedValueOnce(placed);
    const second = await TestBed.inject(OrderDelivery).deliver({ ...again, isDoubtful: true });
    expect(second).toEqual({ status: 'done' });
    expect(post).toHaveBeenCalledTimes(3);
  });

  it.each([
    ['the app was restarted meanwhile', new Promise(() => undefined)],
    ['the network went', lost],
  ])('writes nothing again while an order may be on its way: %s', async (_, answer) => {
    list.mockResolvedValue(rows());
    post.mockReturnValueOnce(answer);
    void deliver();
    await vi.advanceTimersByTimeAsync(1000);
    await TestBed.inject(KeptPurchases).put({ ...order, isDoubtful: true });
    expect(await deliver(true)).toEqual({ status: 'open' });
    expect(await TestBed.inject(OrderDelivery).unclear('57')).toEqual([]);
    expect(post).toHaveBeenCalledOnce();
    await vi.advanceTimersByTimeAsync(120_000);
    expect(await deliver(true)).toEqual({ status: 'done' });
    expect(post).toHaveBeenCalledTimes(2);
  });
});
