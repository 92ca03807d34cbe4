/*
 * Plays a purchase through as a client would: an order is placed with `buy`, money is taken
 * directly through `takePayment`, and the confirmation joins the two by reference and payment id.
 * The tests watch the subscriptions of an account that has none running. Everything is reset
 * before each test, so orders and payments do not carry over.
 */
import { beforeEach, expect, it } from 'vitest';
import { refused } from '../http';
import { resetAll } from '../routes';
import { account, ask } from '../testing';
import { takePayment } from './payments';

beforeEach(resetAll);

interface Reply {
  readonly err_code: string;
  readonly tax: number;
  readonly postParams: { readonly reference_no: string; readonly amount: number };
  readonly id: string;
  readonly price_inr: number;
  readonly journal: string;
}

/**
 * Looked up at each use, so that no test holds on to an account from before the reset.
 */
const lapsed = () => account('expired');
/**
 * The amount sent is deliberately wrong; the order must take its price from the offer.
 */
const buy = (subId: string) =>
  ask<Reply>('POST api/subscription/buy', { subId, amount: '1' }, lapsed());
const confirm = async (reference_no: string, paymentId: string) => {
  const fields = { paymentId, reference_no, isMobileUser: '1' };
  return (await ask<Reply>('POST opi/transaction/mconfirm', fields, null)).err_code;
};

it('lets a lapsed reader read on, once for each payment however often it is confirmed', async () => {
  expect((await ask<Reply>('GET opi/ecitation', {}, lapsed())).err_code).toBe('err_sub_100');
  const { tax, postParams } = await buy('106');
  expect([tax, postParams.amount]).toEqual([18, 6844]);

  const payment = takePayment(postParams.amount);
  // Repeats after the first find the payment already bound to this order and succeed without
  // delivering again.
  for (let time = 0; time < 3; time++)
    expect(await confirm(postParams.reference_no, payment)).toBe('SUCCESS');
  expect(lapsed().activeSubscriptions).toMatchObject([
    { journal: 'Comprehensive', duration: 6, unit: 'Months', expired: false },
  ]);
  expect((await ask<Reply>('GET opi/ecitation', {}, lapsed())).err_code).toBe('success');
});

it('says "error" for an unknown payment only', async () => {
  // Both orders cost the same, so the later refusal of `other` cannot come from the amount.
  const [one, other] = [(await buy('106')).postParams, (await buy('106')).postParams];
  expect(await confirm(one.reference_no, 'pay_invented')).toBe('error');

  const tooLittle = takePayment(1);
  const payment = takePayment(one.amount);
  const second = takePayment(one.amount);
  expect(await confirm(one.reference_no, tooLittle)).toBe(refused);
  // A refusal binds nothing: the same payment still pays for the first order below.
  expect(await confirm('invented', payment)).toBe(refused);
  expect(lapsed().activeSubscriptions).toEqual([]);

  expect(await confirm(one.reference_no, payment)).toBe('SUCCESS');
  // This payment is already bound to another order, while the next one is unused but meets an
  // order already paid.
  expect(await confirm(other.reference_no, payment)).toBe(refused);
  expect(await confirm(one.reference_no, second)).toBe(refused);
  expect(lapsed().activeSubscriptions).toHaveLength(1);
});

it('prices a package of courts itself and limits the subscription to them', async () => {
  const packageOf = (courtId: string) =>
    ask<Reply>('POST api/subscription/getCourtwisePackageDetails', { courtId, totalPrice: '1' });
  const offer = await packageOf('4+3');
  expect(offer).toMatchObject({
    journal: 'SC+DORW+Chandravel+Belmara',
    price_inr: 900 + 350 + 300,
  });
  // No court, one named twice, the Supreme Court, which is in the base already, and an unknown id.
  for (const courtId of ['', '3+3', '3+1', '3+99'])
    expect((await packageOf(courtId)).err_code).toBe(refused);

  const { postParams } = await buy(offer.id);
  await confirm(postParams.reference_no, takePayment(postParams.amount));
  expect(lapsed().activeSubscriptions).toMatchObject([{ type: 'JOURNAL', courtId: '4+3' }]);
});

// The first plan has no price for zero or seven months, and the rest name no valid courts.
it.each(['100', '107', 'courts-', 'courts-99', ''])('sells nothing as "%s"', async (id) => {
  expect((await buy(id)).err_code).toBe(refused);
});
