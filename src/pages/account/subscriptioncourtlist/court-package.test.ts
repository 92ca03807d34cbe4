/*
 * Checks the pairs sent for a package, and their order.
 */
import { packageOf, subscriptionCourt } from './court-package';

it('joins the courts in the order of ticking to the base package', () => {
  const courts = [
    { courtId: 'HCA', id: 7, price_inr: '1,500', description: 'D1' },
    { courtId: 'HCB', id: 9, price_inr: '250.50', description: 'D2' },
  ];
  // The total is 900 + 1500 + 250, as the fraction of 250.50 is cut off.
  expect(packageOf(courts.map(subscriptionCourt))).toEqual([
    ['packageName', 'SC+DORW+HCA+HCB'],
    ['courtId', '7+9'],
    ['totalPrice', 2650],
    ['description', 'Supreme Court from 1950 – 2023 continue,D1,D2'],
  ]);
});
