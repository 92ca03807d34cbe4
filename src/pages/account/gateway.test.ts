/*
 * Checks that prices become whole paise, also where binary fractions blur the product.
 */
import { paymentOptions } from './gateway';

it.each([
  [5.9, 590],
  [2.3, 230],
  [9.95, 995],
  [59, 5900],
])('asks for %s rupees in whole paise', (rupees, paise) => {
  expect(paymentOptions({ name: '', email: '', phone: '' }, rupees).amount).toBe(paise);
});
