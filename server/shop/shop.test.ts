/*
 * Tests the shop through real HTTP requests against one server on a free local port. The state is
 * reset before each test, so a test starts from the sample customer 57 and builds the rest itself.
 * The two helpers hide the paths and JSON of the lists and scripts; most expectations then compare
 * what a later list shows with what an earlier script changed.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { createServer } from '../server';

let server: Server;
let origin: string;

beforeAll(async () => {
  server = createServer();
  // Port 0 lets the system choose a free one. The address can be read only once the server
  // listens, hence the wait before the origin is put together.
  await new Promise<void>((started) => server.listen(0, '127.0.0.1', started));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});

afterAll(() => void server.close());

// Returning the promise makes each test wait for the reset; otherwise its first requests could
// still meet the carts and orders of the one before.
beforeEach(() => fetch(`${origin}dev/reset`, { method: 'POST' }));

type Lists = Readonly<Record<string, readonly Readonly<Record<string, string>>[]>>;

/**
 * The reply type is only a cast; nothing checks the shape at run time.
 */
async function get<Reply = Lists>(name: string): Promise<Reply> {
  return (await fetch(`${origin}MobileApp/opencart/api/user/${name}`)).json() as Promise<Reply>;
}

async function post(name: string, body: object): Promise<unknown> {
  const options = { method: 'POST', body: JSON.stringify(body) };
  const reply = await (await fetch(`${origin}MobileApp/${name}.php`, options)).text();
  // An empty reply is returned as it is, because JSON.parse would throw on it.
  return reply && JSON.parse(reply);
}

it('offers the catalogue by tens, and past its end still tells how long it is', async () => {
  // With 25 articles the third page holds the last five and the fourth none.
  const offsets = [0, 10, 20, 30];
  const pages = await Promise.all(offsets.map((offset) => get(`product/${offset}`)));
  expect(pages.map(({ product, count }) => [product.length, count])).toEqual([
    [10, 25],
    [10, 25],
    [5, 25],
    [0, 25],
  ]);
  const { image } = pages[0].product[0];
  for (const folder of ['image', 'image/cache/cachemob']) {
    const picture = await fetch(`${origin}${folder}/${image}`);
    expect(picture.headers.get('content-type')).toBe('image/svg+xml');
  }
});

it('takes only an "=" sent as such for the beginning of the order', async () => {
  const prices = async (term: string) =>
    (await get(`searchproduct/${term}`)).searchproduct.map(({ price }) => Number(price));
  const found = await prices('pocket%20edition=DESC');
  // The prices have two and three digits on purpose of the comparison: sorted as texts, 95 and 75
  // would stand before 220.
  expect(found).toEqual([220, 180, 160, 95, 75]);
  expect(await prices('pocket%20edition=ASC')).toEqual([...found].reverse());
  expect(await prices('pocket%20edition=desc')).toEqual([]);
  // Decoded after the split, this is a search for the single word "pocket=asc", which no article
  // contains.
  expect(await prices('pocket%3DASC')).toEqual([]);
  // An encoded slash has to reach the search as part of the term and end in an empty list.
  expect(await prices('a%2Fb')).toEqual([]);
  expect(await prices('')).toHaveLength(25);
});

it('wishes go on and off by the mark that is sent, or by what was there', async () => {
  // JSON.stringify leaves out an undefined field, so calling this without an argument sends no
  // mark at all.
  const toggle = (wish_status?: boolean | string) =>
    post('deletewishlist', { product_id: '103', customer_id: '57', wish_status });
  expect(await toggle(false)).toBe('insert');
  expect((await get('wishlist/57')).wishlist).toMatchObject([{ product_id: '103' }]);
  expect(await toggle('true')).toBe('delete');
  // The elements are awaited one after the other, so the second call finds what the first has
  // added.
  expect([await toggle(), await toggle()]).toEqual(['insert', 'delete']);
  expect(await get('wishlist/null')).toEqual({ wishlist: [] });
});

it('keeps one cart for a device and one for a customer, and empties what was ordered', async () => {
  const line = { product_id: '101', mobile_id: 'phone' };
  // Every request names the device; customer_id and islog decide whose cart is meant.
  const add = (customer_id: string | null, islog: string | null) =>
    post('addtocart', { ...line, customer_id, quantity: 1, islog });
  await add(null, null);
  await add('57', 'yes');
  // "0" means a guest to this script, so the device's row goes from 1 to 3 and the customer's
  // stays at 1.
  await post('updatecart', { ...line, customer_id: '0', quantity: 3 });
  // What is worded otherwise changes nothing.
  await add('57', 'Yes');
  // Refused because the quantity is text. The next call fails as well, since a guest is "not
  // found" there and not "0".
  await post('updatecart', { ...line, customer_id: '0', quantity: '4' });
  await post('deletecart', { ...line, customer_id: '0' });
  const quantities = async () =>
    Promise.all(
      ['phone=null', 'phone=no', 'phone*57=yes'].map(async (key) =>
        (await get(`cart/${key}`)).cart.map(({ quantity }) => quantity),
      ),
    );
  // The first two keys lead to the same guest cart, the third to that of customer 57.
  expect(await quantities()).toEqual([['3'], ['3'], ['1']]);

  // The cart's own rows serve as order lines, so their cart_id travels along and tells later what
  // to take out.
  const { cart } = await get('cart/phone=no');
  const order = {
    action: 'insert',
    customer_id: '57',
    product_id: cart,
    pquantity: 1,
    payment_method: 'VPP',
    payment_code: 'cod',
    invoice_prefix: 'INV-',
    total: Number(cart[0].price) * 3,
  };
  // The first is one more than the lines add up to; the second pairs a payment online with the
  // code for payment on delivery.
  for (const odd of [{ total: order.total + 1 }, { payment_method: 'RAZORPAY' }])
    expect(await post('addorder', { ...order, ...odd })).not.toContain('Success');
  expect(await post('addorder', order)).toBe('Order Placed Successfully');
  // The customer's row of the same article stays, as it has a cart_id of its own.
  expect(await quantities()).toEqual([[], [], ['1']]);
  expect((await get('order/57')).MyOrder).toMatchObject([{ product_id: '101', quantity: '3' }]);
  const cancel = { customer_id: '57', reason: '', product_id: '101' };
  expect(await post('deleteorder', cancel)).toContain('cancelled');
  expect(await get('order/57')).toEqual({ MyOrder: [] });
});

it.each([
  ['1010', 25],
  ['constructor', 0],
])('takes the code %s for a coupon on %i articles', async (code, count) => {
  // "constructor" is a property that every plain object inherits, so it shows that only the
  // table's own codes count.
  expect((await get(`coupon/${code}`)).coupons).toHaveLength(count);
});

it('sets a forgotten password only for who can read the mail', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => undefined);
  expect(await get('email/nobody%40example.com')).toEqual([{ customer_id: 0 }]);
  const [{ customer_id }] = await get<{ customer_id: string }[]>('email/buyer%40example.com');
  const choose = () => post('forgetpassword', { customer_id, password: 'new' });
  expect(await choose()).toContain('open the link');
  // Asking for the unknown address logs nothing, so the first call holds the link, which ends at
  // the next space.
  const [link] = /http\S+/.exec(String(log.mock.calls[0][0]))!;
  await fetch(link);
  expect(await choose()).toContain('has been changed');
  // The first change used the proof up, so the same link does not allow a second.
  expect(await choose()).toContain('open the link');
  const login = { email: 'buyer@example.com', password: 'new' };
  expect(await post('login', login)).toMatchObject({ customerid: 57 });
  log.mockRestore();
});
