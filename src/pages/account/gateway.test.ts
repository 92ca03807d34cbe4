import { paymentOptions } from './gateway';
import { taxOn } from './order-sheet';

it.each([
  ['5.9', 590],
  [2.3, 230],
  ['9.95', 995],
  [59, 5900],
])('asks for %s rupees in whole paise', (rupees, paise) => {
  expect(paymentOptions({ name: '', email: '', phone: '' }, rupees).amount).toBe(paise);
});

it.each([
  ['999', 18, 179],
  ['5000', '18', 900],
  [55, 18, 9],
])('the tax on %s rupees at %s percent is %s whole rupees', (price, percent, tax) => {
  expect(taxOn(price, percent)).toBe(tax);
});
