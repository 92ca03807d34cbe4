/*
 * Runs raw server rows through `referralRecord` and `detailsOf`, and checks which dates and
 * statuses come out for each mix of registration and payment.
 */
import { detailsOf, referralRecord } from './referral-details';

/**
 * Leaves out the names and dates, since the cases compare labels and statuses.
 */
const row = (registered: unknown, paid: unknown, sub_status = '') =>
  referralRecord({ registration_status: registered, payment_status: paid, sub_status });

it.each([
  [row(false, false), ['Date of Referral', 'End Date of Referral', 'Not Registered']],
  [row(false, true), ['Date of Referral', 'Date of Expiry', 'Not Registered']],
  [
    row(true, false),
    ['Date of Registeration', 'End Date of Registeration', 'Registered But Payment not done'],
  ],
  [row(true, true), ['Date of Registeration', 'Customer is Subscriber Now']],
  [row(true, true, 'expire'), ['Date of Registeration', 'Customer is Subscriber Now', 'expire']],
  [
    row('true', 'false'),
    ['Date of Registeration', 'End Date of Registeration', 'Registered But Payment not done'],
  ],
  [row('perhaps', true), []],
])('tells how far a person came (%#)', (person, told) => {
  // Skips name, email and mobile, which come first for everybody.
  const [, , , ...rest] = detailsOf(person);
  // A status row is judged by its value and another row by its label.
  expect(rest.map(([label, value]) => (label === 'Status' ? value : label))).toEqual(told);
});
