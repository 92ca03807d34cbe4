/*
 * Checks the sum of an order and what coupons take off it, on one order of 400 × 2 + 150 × 1 =
 * 950.
 */
import { discountOf, sumOf, type OrderLine } from './purchase';

const line = (product_id: string | number, price: string, quantity: number): OrderLine => ({
  product_id,
  price,
  quantity,
  model: '',
  image: '',
});
/**
 * The second id is a number while its coupon's is text, so matching by String is exercised too.
 */
const lines = [line('1', '400.0000', 2), line(2, '150.0000', 1)];
const coupon = (product_id: string, type: string, discount: number) => ({
  product_id,
  type,
  discount,
});

// The share is 400 × 10 / 100 = 40 despite two pieces, and 1.332 becomes 1.33. Where two coupons
// fit, the later line's 150 × 10 / 100 = 15 wins.
it.each([
  ['a share of one piece, however many there are', [coupon('1', 'P', 10)], 40],
  ['whole paise', [coupon('1', 'P', 0.333)], 1.33],
  ['a fixed amount', [coupon('1', 'F', 100)], 100],
  ['the last one that fits', [coupon('1', 'F', 100), coupon('2', 'P', 10)], 15],
  ['never more than the order', [coupon('2', 'F', 2000)], 950],
  ['nothing for other products', [coupon('3', 'F', 100)], undefined],
  ['nothing of an unknown kind', [coupon('1', 'X', 100)], undefined],
  ['nothing', [], undefined],
])('a coupon takes off %s', (_, coupons, discount) => {
  expect(sumOf(lines)).toBe(950);
  expect(discountOf(lines, coupons)).toBe(discount);
});

it('has no sum for an order with an unknown price', () => {
  expect(sumOf([...lines, line('3', '', 1)])).toBeNaN();
});
