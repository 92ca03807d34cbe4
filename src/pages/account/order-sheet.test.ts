import { taxOn } from './order-sheet';

it.each([
  ['999', 18, 179],
  ['5000', '18', 900],
  ['1,250.00', 18, 225],
  [55, 18, 9],
])('the tax on %s rupees at %s percent is %s whole rupees', (price, percent, tax) => {
  expect(taxOn(price, percent)).toBe(tax);
});
