import { packageOf } from './court-package';

it('joins the courts in the order of ticking to the base package', () => {
  const court = { courts: 'High Court' };
  expect(
    packageOf([
      { ...court, courtId: 'HCA', id: 7, price_inr: 500, description: 'D1' },
      { ...court, courtId: 'HCB', id: 9, price_inr: '250.50', description: 'D2' },
    ]),
  ).toEqual([
    ['packageName', 'SC+DORW+HCA+HCB'],
    ['courtId', '7+9'],
    ['totalPrice', 1650],
    ['description', 'Supreme Court from 1950 – 2023 continue,D1,D2'],
  ]);
});
