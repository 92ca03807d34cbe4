import { TestBed } from '@angular/core/testing';
import { DeviceId } from '../device/device-id';
import { JsonHttp } from '../device/json-http';
import { HttpFailure } from '../device/transport';
import { Notices } from './notices';
import { Session } from './session';
import { Shop } from './shop';

describe('Shop', () => {
  const get = vi.fn();
  const post = vi.fn();
  const notices = {
    presentToast: vi.fn(),
    tell: vi.fn(),
    presentOffer: vi.fn(),
    presentLoading: () => () => undefined,
  };

  beforeEach(() => {
    localStorage.clear();
    vi.resetAllMocks();
    post.mockResolvedValue('Done');
    TestBed.configureTestingModule({
      providers: [
        { provide: JsonHttp, useValue: { get, post } },
        { provide: DeviceId, useValue: { get: async () => 'phone' } },
        { provide: Session, useValue: { token: null } },
        { provide: Notices, useValue: notices },
      ],
    });
  });

  const book = { product_id: 7, model: 'Bail', price: '1,250.00', image: 'a.svg', more: [1] };
  const read = { product_id: 7, model: 'Bail', price: '1250.00', image: 'a.svg', more: [1] };

  it.each([
    [{ wishlist: [book] }, [{ ...read, desc: '' }]],
    [{ wishlist: { ...book, desc: null } }, [{ ...read, desc: '' }]],
    [{ wishlist: [{ ...book, price: 'on request' }] }, [{ ...read, price: '', desc: '' }]],
    [{}, []],
    ['Database error', undefined],
    [{ error: 'Database' }, undefined],
  ])('reads the list of %j', async (sent, rows) => {
    get.mockResolvedValue(sent);
    const outcome = await TestBed.inject(Shop).wishes();
    expect(outcome.ok ? outcome.reply : undefined).toEqual(rows);
  });

  it.each([
    ['the one among several', [{ ...book, product_id: 8 }, book], '1250.00'],
    ['one with another id', [{ ...book, product_id: '7' }], '1250.00'],
    ['nothing of the same title alone', [{ ...book, product_id: 8 }], 'code'],
    ['nothing without a price', [{ ...book, price: 'on request' }], 'failed'],
    ['nothing for nothing', [{ ...book, price: '0.0000' }], 'failed'],
  ])('sells today %s', async (_, searchproduct, expected) => {
    get.mockResolvedValue({ searchproduct });
    const today = await TestBed.inject(Shop).today({
      product_id: 7,
      model: 'Bail/Bond 50% & "No"?',
    });
    expect(today.ok ? today.reply.price : today.failure.kind).toBe(expected);
    expect(get.mock.calls[0][0]).toMatch(/searchproduct\/Bail%2FBond%2050%25%20%26%20%22No%22%3F$/);
  });

  const cartOf = (...quantities: (string | number)[]) => ({
    cart: quantities.map((quantity) => ({ ...book, quantity })),
  });

  it.each([
    ['a cart that was not known', undefined, cartOf(2), true],
    ['an empty cart', cartOf(), cartOf('1'), true],
    ['one piece more', cartOf('9'), cartOf(10), true],
    ['no piece more', cartOf('2'), cartOf(2), false],
    ['no piece at all', undefined, { cart: [{ ...book, product_id: 8 }] }, false],
  ])('finds out whether a product went in from %s', async (_, before, after, isAdded) => {
    const shop = TestBed.inject(Shop);
    if (before) {
      get.mockResolvedValueOnce(before);
      await shop.loadCart();
    }
    get.mockResolvedValue(after);
    expect(await shop.addToCart('7')).toBe(isAdded);
    expect(notices.presentOffer).toHaveBeenCalledTimes(isAdded ? 1 : 0);
    expect(notices.presentToast).toHaveBeenCalledTimes(isAdded ? 0 : 1);
    expect(shop.cartCount()).toBe(after.cart.length);
  });

  it('calls nothing added while the cart cannot be seen, and leaves it to the cart to say so', async () => {
    get.mockRejectedValue(new HttpFailure(-3));
    expect(await TestBed.inject(Shop).addToCart(7)).toBe(true);
    expect(notices.presentOffer).not.toHaveBeenCalled();
  });

  it("does not measure a customer's cart by that of a guest", async () => {
    const shop = TestBed.inject(Shop);
    get.mockResolvedValue(cartOf(3));
    await shop.loadCart();
    get.mockResolvedValue(cartOf(1));
    localStorage.setItem('islogin', 'yes');
    expect(await shop.addToCart(7)).toBe(true);
  });

  it.each([
    ['insert', 'insert', /added/],
    ['delete', 'delete', /removed/],
    ['Insert', undefined, /could not/],
  ])('tells what became of a wish answered %s', async (reply, change, told) => {
    localStorage.setItem('islogin', 'yes');
    post.mockResolvedValue(reply);
    expect(await TestBed.inject(Shop).toggleWish(7, false)).toBe(change);
    expect(notices.presentToast.mock.calls[0][0]).toMatch(told);
  });

  it.each([
    ['Cart changed.', ['Cart changed.']],
    ['', []],
    [1, []],
    [{ success: true }, []],
  ])('takes the answer %j for a change, and shows it only if it is a text', async (reply, told) => {
    post.mockResolvedValue(reply);
    expect(await TestBed.inject(Shop).change('updatecart', {})).toBe(true);
    expect(notices.presentToast.mock.calls.flat()).toEqual(told);
  });

  it('takes a lost answer for a change too, but not a second tap', async () => {
    post.mockRejectedValue(new HttpFailure(-3));
    const shop = TestBed.inject(Shop);
    const taps = [1, 2].map(() => shop.change('deleteorder', {}));
    expect(await Promise.all(taps)).toEqual([true, false]);
  });
});
