/*
 * Checks how `OrderDesk` places orders, using a fake shop whose list and post answers are set step
 * by step. The tests turn on counting: an order counts as arrived once the list holds more orders
 * with its payment method than before.
 */
import { TestBed } from '@angular/core/testing';
import { Shop } from '../../providers/shop';
import { OrderDesk } from './order-desk';

describe('OrderDesk', () => {
  const list = vi.fn();
  const post = vi.fn();
  const shop = { list, post, customer: { customer_id: '57' }, tell: vi.fn() };
  // Only the payment method is filled in, since these tests tell orders apart by it alone.
  const orders = (...payments: string[]) => ({
    ok: true,
    reply: payments.map((payment_method) => ({ payment_method })),
  });
  const lost = { ok: false, failure: { kind: 'offline' } };
  const details = { lines: [], discount: 0, payment: 'RAZORPAY', address: {} };
  const desk = () => TestBed.inject(OrderDesk);

  beforeEach(() => {
    // Also drops answers set by an earlier test, which would otherwise be served to the next one.
    vi.resetAllMocks();
    TestBed.configureTestingModule({ providers: [{ provide: Shop, useValue: shop }] });
  });

  it('does not write an order again whose answer alone was lost', async () => {
    list.mockResolvedValue(orders('VPP', 'RAZORPAY'));
    post.mockResolvedValue(lost);
    const order = (await desk().prepare(details))!;
    expect(await desk().place(order)).toBe(false);
    list.mockResolvedValue(orders('VPP', 'VPP', 'RAZORPAY'));
    expect(await desk().place(order)).toBe(false);
    // The list began with one RAZORPAY order. An added VPP order did not count, so the second try
    // posted again; now there are two RAZORPAY orders, and the third try succeeds without a third
    // post.
    list.mockResolvedValue(orders('VPP', 'RAZORPAY', 'RAZORPAY'));
    expect(await desk().place(order)).toBe(true);
    expect(post).toHaveBeenCalledTimes(2);
  });

  it('takes no order while the shop is out of reach, and says why it refuses one', async () => {
    list.mockResolvedValueOnce(lost);
    expect(await desk().prepare(details)).toBeUndefined();
    list.mockResolvedValue(orders());
    post.mockResolvedValueOnce({ ok: true, reply: 'Sold out' });
    // The order is written out by hand, so this step does not depend on `prepare`. The request
    // itself succeeds, yet a text as the reply counts as a refusal.
    expect(await desk().place({ record: {}, payment: 'VPP', earlier: 0 })).toBe(false);
    expect(shop.tell).toHaveBeenCalledWith('Sold out');
  });
});
