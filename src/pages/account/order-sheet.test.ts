/*
 * Covers thousands separators and differences that need rounding to two decimals.
 */
import { taxWithin } from './order-sheet';

it.each([
  [1178.82, '999', 179.82],
  ['5,900.00', '5,000', 900],
  [64.9, 55, 9.9],
])('a total of %s rupees for a price of %s holds %s rupees of tax', (total, price, tax) => {
  expect(taxWithin(total, price)).toBe(tax);
});
