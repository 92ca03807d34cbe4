/*
 * Plays guests and customers of the shop in a browser, from the catalogue through cart, sign-in,
 * address and payment to orders, returns and reviews. Most tests chain the helpers in the order
 * the app demands: sign in, buy, choose address and payment, confirm. Through the server fixture
 * they make single paths fail, stall or lose an answer, then check both what the buyer is told and
 * which requests arrived. A fault given with times wears off by itself; one without lasts until
 * mend. Prices, the customer 57 and the stored address come from the sample data, so a change
 * there shows up here.
 */
import type { Page } from '@playwright/test';
import { samplePassword } from '../server/sample-accounts';
import {
  answer,
  choose,
  closeIndicator,
  expect,
  leavePage,
  openList,
  pressBack,
  shown,
  signIn,
  test,
  title,
  type Server,
} from './app';
import { findings } from './scan';

const api = 'MobileApp/opencart/api/user';

/**
 * Looks inside the shown page alone. Dialogs, notices and the lists of a select lie outside it,
 * which is why the tests ask page itself for those. A string matches part of a name, so a short
 * one may hit several buttons.
 */
const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });

/**
 * Does not wait for the outcome, because a wrong password or a held answer leads nowhere. The
 * caller checks what follows. The defaults sign in the sample customer; a test that has just
 * registered somebody passes both values.
 */
async function fillShopSignIn(
  page: Page,
  password = samplePassword,
  email = 'buyer@example.com',
): Promise<void> {
  await shown(page).getByRole('textbox', { name: 'Email' }).fill(email);
  await shown(page).getByRole('textbox', { name: 'Password' }).fill(password);
  await button(page, 'Sign In').click();
}

/**
 * Leaves the form unsent, so that a test can look at it first, for instance with a phone number
 * that is too short.
 */
async function fillRegistration(page: Page, phone = '9812345678'): Promise<void> {
  for (const [name, text] of [
    ['First Name', 'Ann'],
    ['Last Name', 'Reader'],
    ['Phone', phone],
    ['Email Address', 'ann+shop@example.com'],
    ['Password', 'first'],
  ]) {
    await shown(page).getByRole('textbox', { name, exact: true }).fill(text);
  }
}

async function signInToShop(page: Page): Promise<void> {
  await page.goto('/#/loginshop');
  await fillShopSignIn(page);
  // Waiting for the address makes sure that the sign-in has been answered before the caller opens
  // another page.
  await expect(page).toHaveURL(/shoppingpage$/);
}

/**
 * The label must be given as the page at hand words it: the front of the shop has Price(High >
 * Low), a category has Price(High to Low). Choosing the radio is enough; nothing has to be
 * confirmed.
 */
async function sortBy(page: Page, order: string): Promise<void> {
  await shown(page).locator('ion-select').click();
  await page.getByRole('radio', { name: order }).click();
}

/**
 * Where this ends depends on who is buying: a customer lands at the address step, a guest at the
 * sign-in. The caller has to know which.
 */
async function buyNow(page: Page, product: string): Promise<void> {
  await shown(page).locator('product-card').getByText(product).click();
  await button(page, 'Buy Now').click();
}

/** Ends in the cart, which opens by itself. */
async function addToCart(page: Page, product: string): Promise<void> {
  await shown(page).locator('product-card').getByText(product).click();
  await button(page, 'ADD TO CART').click();
  await expect(page).toHaveURL(/cart$/);
}

/** Fills every field that bears a star. */
async function fillNewAddress(page: Page): Promise<void> {
  const field = (name: string) => shown(page).getByRole('textbox', { name, exact: true });
  await shown(page).getByText('I Want To Use New Address').click();
  for (const name of ['First Name', 'Last Name', 'Company', 'Address 1', 'Address 2']) {
    await field(name).fill('Ann');
  }
  // No state is chosen, as the form can be sent without one. The city gets digits too, and a later
  // test fills in the same 411002 again to stand for an unchanged address.
  for (const name of ['City', 'District', 'Pin Code']) await field(name).fill('411002');
}

/** From the address to the next step and back. */
async function goOnAndBack(page: Page): Promise<void> {
  await button(page, 'Countinue').click();
  // The address step has a Back button of its own, so Back may be tapped only when the next step
  // has come; otherwise the tap could leave the checkout.
  await expect(page).toHaveURL(/cashdelivery$/);
  await button(page, 'Back').click();
  await expect(page).toHaveURL(/checkoutshop$/);
}

/** Sends the sign-in and goes back without its answer, which comes with `release`. */
async function leaveSignIn(page: Page, server: Server): Promise<void> {
  // The hold has to stand before the form is sent, or the answer could arrive first. The indicator
  // is then closed by itself, since it lies over the page that is to be left.
  await server.hold({ path: 'MobileApp/login.php' });
  await fillShopSignIn(page);
  await closeIndicator(page);
  await leavePage(page);
  await expect(page).not.toHaveURL(/loginshop$/);
}

/** From the address to the last step. */
async function chooseDelivery(page: Page, payment: string): Promise<void> {
  await shown(page).getByText('I Want To Use Existing Address').click();
  await shown(page).locator('ion-select').click();
  await page.getByRole('radio', { name: /Asha Verrin/ }).click();
  await button(page, 'Countinue').click();
  await choosePayment(page, payment);
}

async function choosePayment(page: Page, payment: string): Promise<void> {
  await shown(page).getByText(payment).click();
  // The button must stay disabled until the terms are ticked. The scan sits in between, so each
  // purchase made through this helper also checks the payment page in both colour schemes.
  await expect(button(page, 'Countinue')).toBeDisabled();
  expect(await findings(page)).toEqual([]);
  await shown(page).getByText('I Have Read All').click();
  await button(page, 'Countinue').click();
  await expect(page).toHaveURL(/cofirmorder$/);
}

/**
 * The payment sheet lives in a frame, out of reach of the shown page's locators. The match is
 * exact because the sheet has a second button whose name also begins with Pay.
 */
const payAtGateway = (page: Page) =>
  page.frameLocator('iframe').getByRole('button', { name: 'Pay', exact: true }).click();

test('a guest fills the cart, signs in, pays on delivery and cancels', async ({ page, server }) => {
  await page.goto('/#/shoppingpage');
  await button(page, 'Wish for The Law of Bail').click();
  await expect(page.getByText('Please Login first to Add to the Wishlist')).toBeVisible();
  await shown(page).locator('product-card').getByText('The Law of Bail').click();
  // The words sound like success, but the app does not take this answer for one and says that the
  // product was not added. The fault is used up by the first tap, so the second goes through.
  await server.fault({ path: 'MobileApp/addtocart.php', body: 'Product added.', times: 1 });
  await button(page, 'ADD TO CART').click();
  await expect(page.getByText('The product could not be put into your cart.')).toBeVisible();
  await button(page, 'ADD TO CART').click();
  await page.getByRole('button', { name: 'View Cart' }).click();
  await button(page, 'One more of The Law of Bail').click();
  await expect(page.getByText('Your cart has been updated.')).toBeVisible();
  // Two copies at ₹1,250.00 each.
  await expect(shown(page).locator('order-sums')).toContainText('₹2,500.00');

  await button(page, 'Have Any Coupon Code ?').click();
  // A refused code leaves the sum alone. The accepted one takes off five per cent: 2,500 less 125
  // gives 2,375, the total that must then survive the sign-in and reach the order.
  for (const [code, told, total] of [
    ['1', 'This Coupon Code not Applied.', '₹2,500.00'],
    ['1010', 'This Coupon Successfully Applied.', '₹2,375.00'],
  ]) {
    await shown(page).getByRole('textbox', { name: 'Enter coupon code' }).fill(code);
    await button(page, 'Submit').click();
    await expect(page.getByText(told)).toBeVisible();
    await expect(shown(page).locator('.total dd')).toHaveText(total);
  }
  await button(page, 'Checkout').click();
  await fillShopSignIn(page, 'wrong');
  await expect(page.getByText('You Entered Wrong Credentials')).toBeVisible();
  // The failed attempt leaves the form in place, so it can be filled again at once. The right
  // password leads on to the address step.
  await fillShopSignIn(page);
  await chooseDelivery(page, 'Value Payable Post(VPP)');
  await expect(shown(page).locator('.total dd')).toHaveText('₹2,375.00');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();

  const [order] = await server.requests('MobileApp/addorder.php');
  // Compares the listed fields alone, and their types with them: the total is sent as a number,
  // the customer and the address as strings.
  expect(JSON.parse(order.body)).toMatchObject({
    customer_id: '57',
    total: 2375,
    payment_method: 'VPP',
    payment_code: 'cod',
    store_name: 'Mervanto',
    payment_country: 'India',
    add_id: '301',
    pquantity: 1,
  });

  await page.goto('/#/myorder');
  await button(page, 'Return').click();
  await shown(page).getByRole('textbox', { name: 'Enter Reason' }).fill('Ordered twice');
  await button(page, 'Submit').click();
  const notice = page.getByText('Your request has been sent.');
  await expect(notice).toBeVisible();
  // An emptied form with a disabled button keeps a second tap from sending the same request twice.
  await expect(shown(page).getByRole('textbox', { name: 'Enter Reason' })).toHaveValue('');
  await expect(button(page, 'Submit')).toBeDisabled();
  await expect(notice).toBeHidden();
  await leavePage(page);
  // Both forms are opened, scanned and left again without being sent, so the order is still there
  // to be cancelled below.
  for (const [way, address] of [
    ['Return', /return$/],
    ['Write Review', /review$/],
  ] as const) {
    await button(page, way).click();
    await expect(page).toHaveURL(address);
    expect(await findings(page)).toEqual([]);
    await leavePage(page);
  }
  await button(page, 'Cancel The Law of Bail').click();
  await page.getByRole('textbox', { name: 'Enter Reason' }).fill('Ordered twice');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Your order has been cancelled.')).toBeVisible();
  await expect(shown(page).getByText('No orders yet')).toBeVisible();
});

test('a payment whose confirmation was lost is not taken again', async ({ page, server }) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Razor Pay');
  const confirm = 'opi/transaction/mconfirm';
  // Without times the fault hits each confirmation until mend, so the payment stays open however
  // often the app tries again.
  await server.fault({ path: confirm, drop: true });
  await button(page, 'Confirm').click();
  await payAtGateway(page);
  await answer(page, /Your payment is safe/);
  // While the first is open, no money is asked for.
  await button(page, 'Confirm').click();
  await answer(page, /you need not pay again/);
  await server.mend();

  // The app starts afresh and completes the order by itself.
  await page.goto('about:blank');
  await page.goto('/#/shoppingpage');
  await answer(page, /Your payment of ₹ 180 for Penal Code .* has gone through/);

  // Now the money is taken and confirmed, but the shop fails at the order, which only the buyer repeats.
  await buyNow(page, 'The Law of Bail');
  await chooseDelivery(page, 'Razor Pay');
  // One failure is enough: the payment is confirmed, yet the order stays out until the buyer asks
  // for it with the button below.
  await server.fault({ path: 'MobileApp/addorder.php', status: 500, times: 1 });
  await button(page, 'Confirm').click();
  await payAtGateway(page);
  await button(page, 'It is missing: order now').click();
  // The newer order stands first. Penal Code, paid for before the restart, must be there once.
  await expect(shown(page).locator('article strong')).toHaveText(['The Law of Bail', 'Penal Code']);
  await expect(button(page, 'It is there')).toHaveCount(0);

  // Two orders, two payments, however often each was confirmed.
  const payments = (await server.requests(confirm)).map(({ body }) => body);
  expect(new Set(payments).size).toBe(2);

  // Until the list tells what came of a cancellation, nothing more can be cancelled.
  await server.fault({ path: 'MobileApp/deleteorder.php', drop: 'answer', times: 1 });
  await server.fault({ path: 'MobileApp/opencart/api/user/order/57', status: 500, times: 1 });
  await button(page, 'Cancel The Law of Bail').click();
  await page.getByRole('button', { name: 'Submit' }).click();
  const retry = button(page, 'Retry');
  await expect(retry).toBeVisible();
  await expect(button(page, 'Cancel The Law of Bail')).toBeDisabled();
  await retry.click();
  await expect(shown(page).locator('article strong')).toHaveText(['Penal Code']);
});

test('a paid order that the shop refuses names its payment, and is sent again at the buyer’s word', async ({
  page,
  server,
}) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Razor Pay');
  const path = 'MobileApp/addorder.php';
  // The shop answers, but with words that are no acceptance. The app shows them to the buyer
  // together with the payment, which has already been made.
  await server.fault({ path, body: 'Sold out.', times: 1 });
  await button(page, 'Confirm').click();
  await payAtGateway(page);
  await answer(page, /₹ 180 for Penal Code .* does not accept the order.* Sold out/);
  const again = button(page, 'Send the order again');
  const notice = shown(page).locator('section');
  // The notice must give an address to write to and the payment's own number, so that the buyer
  // can claim the money even if the order never goes through.
  await expect(notice).toContainText(/write to us about it \(\S+@\S+\), name the payment pay_/);
  expect(await findings(page)).toEqual([]);
  await server.fault({ path, body: 'Still sold out.', times: 1 });
  await again.click();
  await answer(page, /Still sold out/);
  await expect(notice).toContainText('Still sold out.');
  await again.click();
  await expect(shown(page).locator('article strong')).toHaveText(['Penal Code']);
  await expect(notice).toHaveCount(0);
  // The first attempt, a second refusal and the one that succeeded, all for one payment.
  expect(await server.requests(path)).toHaveLength(3);
});

test('a new address is stored once, with its state, and whoever leaves is not pulled back', async ({
  page,
  server,
}) => {
  const store = 'MobileApp/address.php';
  /** Goes back to the product while the server is slow; what it is asked last then comes to nothing. */
  const leave = async (path: string, send: () => Promise<void>, last = path) => {
    // Ten minutes outlast the steps below, so the request is still waiting when the buyer walks
    // away, and mend lets it finish.
    await server.fault({ path, delay: 600_000 });
    await send();
    await expect(page.locator('ion-loading')).toBeVisible();
    // The first Back closes the indicator, the second leaves the page beneath it.
    await pressBack(page);
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await pressBack(page);
    await expect(page).toHaveURL(/single$/);
    // The wait begins before the server is mended, or a quick answer could slip past unseen.
    const answered = page.waitForResponse((response) => response.url().endsWith(last));
    await server.mend();
    await (await answered).finished();
    // A visit to the cart and back gives a late answer the chance to move the buyer on. The
    // address at the end shows that it did not.
    await button(page, /^Cart/).click();
    await expect(page).toHaveURL(/cart$/);
    await pressBack(page);
    await expect(page).toHaveURL(/single$/);
  };
  await page.goto('/#/shoppingpage');
  await buyNow(page, 'Penal Code');
  // The sign-in is followed by a further request, whose address ends in 57=yes. The late answer is
  // dealt with only when that one is finished too.
  await leave('MobileApp/login.php', () => fillShopSignIn(page), '57=yes');
  await pressBack(page);
  await server.fault({ path: `${api}/state/99`, status: 500, times: 1 });
  // The sign-in left behind has counted all the same, so this time the purchase goes straight to
  // the address form.
  await buyNow(page, 'Penal Code');

  const next = () => button(page, 'Countinue').click();
  const field = (name: string) => shown(page).getByRole('textbox', { name, exact: true });
  await fillNewAddress(page);
  await choose(page, shown(page).getByText('Select State'), 'Maharashtra');
  // The address is stored although its answer never comes. Going on with the same text must
  // therefore not store it a second time.
  await server.fault({ path: store, drop: 'answer', times: 1 });
  await next();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  // Four attempts to go on, the one without an answer included, make two requests: one for the
  // unchanged address and one when the city becomes Pune.
  for (const city of ['411002', '411002', 'Pune']) {
    await field('City').fill(city);
    await goOnAndBack(page);
  }
  const sent = (await server.requests(store)).map(({ body }) => JSON.parse(body) as object);
  const place = { country: 'India', zone_name: 'Maharashtra' };
  expect(sent).toMatchObject([place, { ...place, city: 'Pune' }]);

  await field('City').fill('Nashik');
  await leave(store, next);
});

// The country's number is sent in each case. Its name needs the list of countries, so it is
// missing when that list fails.
for (const [failing, place] of [
  [[], { country_id: '99', country: 'India' }],
  [['state/99'], { country_id: '99', country: 'India' }],
  [['country', 'state/99'], { country_id: '99' }],
] as const) {
  test(`an order goes to a new address without a state, with ${failing.join(' and ') || 'no list'} failing`, async ({
    page,
    server,
  }) => {
    for (const list of failing) await server.fault({ path: `${api}/${list}`, status: 404 });
    await signInToShop(page);
    // Listens before the purchase opens the form, and waits for the answer before filling it in.
    // An address sent earlier could lack the country's name.
    const countries = page.waitForResponse(`**/${api}/country`);
    await buyNow(page, 'Penal Code');
    await countries;
    await fillNewAddress(page);
    await button(page, 'Countinue').click();
    await choosePayment(page, 'Value Payable Post(VPP)');
    await button(page, 'Confirm').click();
    await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();
    const [{ body }] = await server.requests('MobileApp/address.php');
    const sent = Object.entries(JSON.parse(body) as object);
    // Keeps the keys that begin with country or zone and compares them exactly, so even an empty
    // state would fail the test.
    expect(Object.fromEntries(sent.filter(([key]) => /^(country|zone)/.test(key)))).toEqual(place);
  });
}

test('the states can be asked for again and need no countries, whose coming stores nothing anew', async ({
  page,
  server,
}) => {
  for (const list of ['country', 'state/99']) {
    await server.fault({ path: `${api}/${list}`, status: 404 });
  }
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await fillNewAddress(page);
  const state = shown(page).locator('searchable-select');
  await state.click();
  await expect(openList(page).getByText('Something went wrong')).toBeVisible();
  await server.mend();
  // Mending lifts both faults, so the one on the countries is set anew. The states must then come
  // without them.
  await server.fault({ path: `${api}/country`, status: 404 });
  await openList(page).getByRole('button', { name: 'Retry' }).click();
  await openList(page).getByText('Maharashtra').click();
  await expect(state).toContainText('Maharashtra');
  await goOnAndBack(page);

  await server.mend();
  // Opening the list again is what fetches the countries here, so the wait has to be set up before
  // the choice.
  const countries = page.waitForResponse(`**/${api}/country`);
  await choose(page, state, 'Maharashtra');
  await countries;
  await goOnAndBack(page);
  const sent = (await server.requests('MobileApp/address.php')).map(({ body }) => JSON.parse(body));
  // An array must match in length as well. A second request, sent because the country's name has
  // now arrived, would fail here.
  expect(sent).toMatchObject([{ zone_name: 'Maharashtra' }]);
});

test('an order without an answer is asked about, and never placed again by itself', async ({
  page,
  server,
}) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Value Payable Post(VPP)');
  // Nothing tells this order from an older one of the same book.
  await server.fault({ path: 'MobileApp/opencart/api/user/order/57', status: 500, times: 1 });
  // The order is placed but its answer is lost, so the app can neither report success nor simply
  // send it again. It asks the buyer, and holds back the button for a new order at first.
  await server.fault({ path: 'MobileApp/addorder.php', drop: 'answer', times: 1 });
  await button(page, 'Confirm').click();
  await expect(shown(page)).toContainText('did not answer to your order of Penal Code (to Asha');
  await expect(shown(page)).toContainText('In two minutes you can order it again here.');
  await expect(button(page, 'It is missing: order now')).toHaveCount(0);
  expect(await findings(page)).toEqual([]);

  await button(page, 'Cancel Penal Code').click();
  await page.getByRole('textbox', { name: 'Enter Reason' }).fill('Too late');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(shown(page).getByText('No orders yet')).toBeVisible();
  // With the order cancelled the question about it has to go as well, and the single request shows
  // that nothing was sent again behind the buyer's back.
  await expect(button(page, 'It is there')).toHaveCount(0);
  expect(await server.requests('MobileApp/addorder.php')).toHaveLength(1);
});

test('one payment makes one order, in however many windows the shop is open', async ({
  page,
  context,
  server,
}) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Razor Pay');
  await button(page, 'Confirm').click();
  const sheet = page.frameLocator('iframe');
  // The payment is taken, but the page that opened the sheet is not told of it.
  await sheet.getByRole('button', { name: 'Pay, and hear nothing of it' }).click();
  // A page of the same context shares the stored data, so the second window knows the customer and
  // the open payment. It must not place the order while the first window is still busy with it.
  const second = await context.newPage();
  await second.goto('/#/myorder');
  await expect(shown(second).getByText('No orders yet')).toBeVisible();
  // Back closes the sheet. The first window then finds the payment made and places the order,
  // which the second shows after a reload.
  await pressBack(page);
  await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();
  await second.reload();
  await expect(shown(second).locator('article strong')).toHaveText(['Penal Code']);
  expect(await server.requests('MobileApp/addorder.php')).toHaveLength(1);
});

test('a late confirmation leaves the buyer where they are by then', async ({ page, server }) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Razor Pay');
  // Holds the confirmation back, so that the buyer can leave between paying and hearing of it.
  await server.hold({ path: 'opi/transaction/mconfirm' });
  await button(page, 'Confirm').click();
  await payAtGateway(page);
  // Until then, Back would close the payment alone.
  await expect(page.locator('iframe')).toHaveCount(0);
  await leavePage(page);
  await expect(page).toHaveURL(/cashdelivery$/);
  await server.release();
  await answer(page, /payment of ₹ 180 for Penal Code .* has gone through/);
  // The same address as before the answer: the news arrives as a message and does not carry the
  // buyer off to the orders.
  await expect(page).toHaveURL(/cashdelivery$/);
});

test('whoever cancels while the payment runs has paid all the same, once', async ({ page }) => {
  await signInToShop(page);
  await buyNow(page, 'Penal Code');
  await chooseDelivery(page, 'Razor Pay');
  let isTaken = false;
  // The request is passed on to the server, so the payment is made, but the sheet never receives
  // the answer and goes on waiting.
  await page.route('**/dev/payments', async (route) => {
    await route.fetch();
    isTaken = true;
  });
  await button(page, 'Confirm').click();
  await payAtGateway(page);
  // Cancelling before the server has the payment would test a purchase that was really given up.
  await expect.poll(() => isTaken).toBe(true);
  await page.frameLocator('iframe').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();
});

test('the window shows the whole catalogue, sorted, by category and by words', async ({ page }) => {
  await signInToShop(page);
  const cards = () => shown(page).locator('product-card');
  // The list grows by ten when its end comes into view. Sorting below brings all 25 at once, as
  // the dearest book may lie beyond those loaded.
  await expect(cards()).toHaveCount(10);
  await cards().last().scrollIntoViewIfNeeded();
  await expect(cards()).toHaveCount(20);

  const wish = () => button(page, 'Wish for The Law of Bail');
  await wish().click();
  await expect(wish()).toHaveAttribute('aria-pressed', 'true');
  // Twenty still: marking a wish must not throw the list back to its first ten.
  await expect(cards()).toHaveCount(20);

  await sortBy(page, 'Price(High > Low)');
  await expect(cards().first()).toContainText('₹3,200.00');
  await expect(cards()).toHaveCount(25);
  await expect(wish()).toHaveAttribute('aria-pressed', 'true');

  // The order chosen stays in force, whatever is tapped or searched for next.
  const prices = () => cards().locator('strong');
  const penalCode = () => button(page, 'Wish for Penal Code');
  await button(page, 'Bare Acts').click();
  await expect(cards()).toHaveCount(5);
  await sortBy(page, 'Price(High to Low)');
  // The same five books answer the search for pocket further down, there in rising order, so one
  // list serves both checks.
  const falling = ['₹220.00', '₹180.00', '₹160.00', '₹95.00', '₹75.00'];
  await expect(prices()).toHaveText(falling);
  await penalCode().click();
  await expect(penalCode()).toHaveAttribute('aria-pressed', 'true');
  await expect(prices()).toHaveText(falling);

  // What was wished for or not on the product's own page holds here too.
  await shown(page).locator('product-card').getByText('Penal Code').click();
  // Penal Code is already wished for, so this tap takes the wish away. Back in the list its button
  // must show that without a reload.
  await button(page, 'Wish for it').click();
  await expect(page.getByText(/removed successfully/)).toBeVisible();
  await button(page, 'Back').click();
  await expect(penalCode()).toHaveAttribute('aria-pressed', 'false');

  await page.goto('/#/productsearchpage');
  const search = async (words: string) => {
    await shown(page).getByRole('searchbox').fill(words);
    await button(page, 'Search').click();
  };
  await search('moot');
  await expect(cards()).toHaveCount(2);
  await sortBy(page, 'Price(Low to High)');
  await expect(prices()).toHaveText(['₹275.00', '₹425.00']);
  await search('nothing of the kind');
  await expect(shown(page).getByText('Nothing found.')).toBeVisible();
  // The empty result in between must not lose the order chosen for the search before it. The
  // prices are copied before being reversed, since reverse changes an array in place.
  await search('pocket');
  await expect(prices()).toHaveText([...falling].reverse());
  await expect(shown(page).locator('ion-select')).toContainText('Price(Low to High)');

  await page.goto('/#/wishlist');
  // One wish is left to remove, because that for Penal Code went on the product's page.
  await button(page, 'Remove The Law of Bail').click();
  await expect(shown(page).getByText('No wishes yet')).toBeVisible();
});

test('whoever signs in on the way is known on every page beneath', async ({ page }) => {
  await page.goto('/#/shoppingpage');
  await button(page, 'Bare Acts').click();
  await expect(title(page)).toHaveText('Bare Acts');
  await buyNow(page, 'Penal Code');
  await fillShopSignIn(page);
  await expect(page).toHaveURL(/checkoutshop$/);
  // The pages beneath were opened by a guest. Each must know the customer by now, or the wish
  // below would be refused.
  await leavePage(page);
  await expect(page).toHaveURL(/single$/);
  await leavePage(page);
  const wish = button(page, 'Wish for Penal Code');
  await wish.click();
  await expect(wish).toHaveAttribute('aria-pressed', 'true');

  // Removing both entries signs the customer out, but a running app could still remember them. The
  // blank page forces a fresh start; the wishes are kept by the server and reappear after the next
  // sign-in.
  const openAsGuest = async (address: string) => {
    await page.evaluate(() => localStorage.removeItem('islogin'));
    await page.evaluate(() => localStorage.removeItem('customer_id'));
    await page.goto('about:blank');
    await page.goto(`/#/${address}`);
  };
  for (const [address, found] of [
    ['myorder', 'No orders yet'],
    ['wishlist', 'Penal Code'],
  ]) {
    await openAsGuest(address);
    await button(page, 'Sign In').click();
    await fillShopSignIn(page);
    // Signing in leads to the shop, so two steps back are needed: one to the sign-in page, one to
    // the page that first asked for it. That page must now show the customer's own rows and no
    // longer offer the sign-in.
    await expect(page).toHaveURL(/shoppingpage$/);
    await leavePage(page);
    await expect(page).toHaveURL(/loginshop$/);
    await leavePage(page);
    await expect(shown(page).getByText(found)).toBeVisible();
    await expect(button(page, 'Sign In')).toHaveCount(0);
  }

  await openAsGuest('shoppingpage');
  await button(page, 'Bare Acts').click();
  await expect(title(page)).toHaveText('Bare Acts');
  await buyNow(page, 'Penal Code');
  await fillShopSignIn(page);
  await expect(page).toHaveURL(/checkoutshop$/);
  await leavePage(page);
  // The wish made earlier in this test shows on the product's page, although a guest opened it.
  await expect(button(page, 'Wish for it')).toHaveAttribute('aria-pressed', 'true');
});

test('a sign-in that ends after the way back to the cart leaves nothing ordered in it', async ({
  page,
  server,
}) => {
  await page.goto('/#/shoppingpage');
  await addToCart(page, 'Penal Code');
  await button(page, 'Checkout').click();
  await leaveSignIn(page, server);
  // The executor of a Promise runs at once, so join is already the real resolver when it is called
  // further down; the empty function merely gives it a type and a value until then.
  let join = () => {};
  const joined = new Promise<void>((resolve) => (join = resolve));
  // Set up after the guest has filled the cart, so it delays just the requests that move the
  // guest's lines to the customer.
  await page.route('**/addtocart.php', (route) => joined.then(() => route.continue()));
  await server.release();
  // Until the carts are joined, the guest's lines cannot be ordered.
  await closeIndicator(page);
  await expect(button(page, 'Checkout')).toBeDisabled();
  join();
  // The click waits until the button is enabled, which happens when the held requests have gone
  // through.
  await button(page, 'Checkout').click();
  await chooseDelivery(page, 'Value Payable Post(VPP)');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();
  await page.goto('/#/cart');
  // Had the lines been ordered before they were joined, they would turn up here once more.
  await expect(shown(page).getByText('Your cart is empty')).toBeVisible();
});

test('a sign-in that ends after the way back to the product makes a customer there', async ({
  page,
  server,
}) => {
  await page.goto('/#/shoppingpage');
  await buyNow(page, 'Penal Code');
  await leaveSignIn(page, server);
  await server.release();
  await expect(shown(page).locator('.own')).toContainText('Asha Verrin');
  // The review form and the direct way to the checkout are open to customers, so both show that
  // the page took in the late sign-in.
  await button(page, 'Write Review').click();
  await expect(shown(page).getByRole('textbox', { name: 'Enter Text' })).toBeVisible();
  await button(page, 'Buy Now').click();
  await expect(page).toHaveURL(/checkoutshop$/);
});

test('a sign-in that ends after the way back to the orders shows them, and the customer’s menu', async ({
  page,
  server,
}) => {
  // At this width the menu stands beside the page, so its change can be seen without opening it.
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/#/myorder');
  await button(page, 'Sign In').click();
  await leaveSignIn(page, server);
  await server.release();
  await expect(shown(page).getByText('No orders yet')).toBeVisible();
  await expect(page.locator('side-menu')).toContainText('My Wishlist');
});

test('what was ordered before is sold again at the price of today alone', async ({
  page,
  server,
}) => {
  await signInToShop(page);
  // The old order says 200, the catalogue 180. The two must differ, or the test could not tell
  // which price was used.
  const order = { product_id: '102', model: 'Penal Code', price: '200.0000', image: 'x.svg' };
  await server.fault({ path: `${api}/order/57`, body: JSON.stringify({ MyOrder: [order] }) });
  const search = `${api}/searchproduct/Penal Code`;
  await server.fault({ path: search, status: 500 });
  await page.goto('/#/myorder');
  await button(page, 'Re-order').click();
  const buy = () => button(page, 'Buy Now');
  const retry = () => button(page, 'Retry');
  await expect(shown(page).getByText('Buy Now needs today’s price.')).toBeVisible();
  // Without today's price nothing can be bought, and the old one must not be shown in its place.
  await expect(buy()).toBeDisabled();
  await expect(shown(page)).not.toContainText('₹200');
  expect(await findings(page)).toEqual([]);
  // The shop does answer this time, but with an empty result. That gets a message of its own, and
  // the purchase stays closed.
  await server.fault({ path: search, body: '{"searchproduct":[]}', times: 1 });
  await retry().click();
  await expect(
    shown(page).getByText('The shop does not find it by its title any more.'),
  ).toBeVisible();
  await expect(buy()).toBeDisabled();
  await server.mend();
  await retry().click();
  await expect(shown(page).locator('.price')).toHaveText('₹180.00');

  // After a restart the page remembers the product, and its price is asked for again.
  await server.hold({ path: search });
  await page.goto('about:blank');
  await page.goto('/#/single');
  await expect(title(page)).toHaveText('Penal Code');
  await expect(buy()).toBeDisabled();
  await server.release();
  // Waits by itself until the released answer has enabled the button.
  await buy().click();
  await chooseDelivery(page, 'Value Payable Post(VPP)');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Your Order Has Been Placed !')).toBeVisible();
  const [sent] = await server.requests('MobileApp/addorder.php');
  expect(JSON.parse(sent.body)).toMatchObject({ total: 180 });
});

test('a review that was sent leaves its form, and one that was not stays', async ({
  page,
  server,
}) => {
  await signInToShop(page);
  await shown(page).locator('product-card').getByText('Penal Code').click();
  await button(page, 'Write Review').click();
  await button(page, 'Rate this product').click();
  const text = () => shown(page).getByRole('textbox', { name: 'Enter Text' });
  const sendTwice = async () => {
    await button(page, '4 stars').click();
    await text().fill('Fits the pocket');
    // Two failures come before the success: undefined stands for a status of 500 with the general
    // message, the text for a refusal that is shown word for word. What was typed must outlive
    // both.
    for (const body of [undefined, 'Your review could not be added.']) {
      const fault = body ? { body } : { status: 500 };
      await server.fault({ path: 'MobileApp/addreview.php', times: 1, ...fault });
      await button(page, 'Submit').click();
      await expect(page.getByText(body ?? 'Something went wrong')).toBeVisible();
      await expect(text()).toHaveValue('Fits the pocket');
    }
    await button(page, 'Submit').click();
    await expect(page.getByText('Thank you for your review.')).toBeVisible();
    await expect(text()).toHaveValue('');
    await expect(button(page, 'Submit')).toBeDisabled();
    await expect(button(page, '4 stars')).toHaveAttribute('aria-pressed', 'false');
    // The second round looks for the same messages, so those of the first have to be gone; a
    // leftover would pass for a new one.
    await expect(page.locator('ion-toast')).toHaveCount(0);
  };
  await sendTwice();
  // A made-up list of orders with one row opens the form from there too, without a purchase first.
  const rows = { MyOrder: [{ product_id: '102', model: 'Penal Code' }] };
  const path = 'MobileApp/opencart/api/user/order/57';
  await server.fault({ path, body: JSON.stringify(rows) });
  await page.goto('/#/myorder');
  await button(page, 'Write Review').click();
  await sendTwice();
});

test('a reader finds the way from the shop back to the library and its menu', async ({ page }) => {
  await signIn(page);
  const menu = page.locator('ion-menu');
  // A menu that is still opening does not listen yet.
  const closeMenu = () =>
    expect(async () => {
      await page.keyboard.press('Escape');
      await expect(menu).toBeHidden({ timeout: 1000 });
    }).toPass();
  // Each way of leaving is a function, so that it runs at the end of its round and not when the
  // list is built. Both must end at the library with the library's menu in place.
  for (const leave of [() => button(page, 'Home').click(), () => leavePage(page)]) {
    await page.goto('/#/shoppingpage');
    await expect(shown(page).locator('product-card').first()).toBeVisible();
    await button(page, 'Menu').click();
    await expect(menu.getByText('My Cart')).toBeVisible();
    await closeMenu();
    await leave();
    await expect(page).toHaveURL(/schedule$/);
    await button(page, 'Menu').click();
    await expect(menu.getByText('Landmark Judgements')).toBeVisible();
    await closeMenu();
  }
});

test('beside the pages of the shop stands its own menu, and the library’s beside the others', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  const menu = page.locator('side-menu');
  await page.goto('/#/shoppingpage');
  await expect(menu).toContainText('My Cart');
  await signInToShop(page);
  await menu.getByText('My Order').click();
  await expect(page).toHaveURL(/myorder$/);
  // After a reload the address alone has to tell the app which menu belongs beside the page.
  await page.reload();
  await expect(menu).toContainText('My Wishlist');
  await page.goto('/#/aboutus');
  await expect(menu).toContainText('About Us');
  await expect(menu).not.toContainText('My Wishlist');
});

test('a guest who registers at the checkout goes on there, and still has the cart to go back to', async ({
  page,
}) => {
  await page.goto('/#/shoppingpage');
  await shown(page).locator('product-card').getByText('Penal Code').click();
  await button(page, 'ADD TO CART').click();
  await page.getByRole('button', { name: 'View Cart' }).click();
  await button(page, 'Checkout').click();
  await button(page, 'Register').click();
  await fillRegistration(page);
  await button(page, 'Register').click();
  await expect(page).toHaveURL(/loginshop$/);
  await fillShopSignIn(page, 'first', 'ann+shop@example.com');
  // The sign-in page, reached again by way of the registration, still leads on to the checkout.
  await expect(page).toHaveURL(/checkoutshop$/);

  // A look at the stored addresses, of which there are none, costs nothing that was typed.
  const city = shown(page).getByRole('textbox', { name: 'City' });
  await shown(page).getByText('I Want To Use New Address').click();
  await city.fill('Pune');
  await shown(page).getByText('I Want To Use Existing Address').click();
  await expect(shown(page).getByText('You have no address here yet')).toBeVisible();
  await shown(page).getByText('I Want To Use New Address').click();
  await expect(city).toHaveValue('Pune');
  await button(page, 'Back').click();
  await button(page, 'One more of Penal Code').click();
  // Twice ₹180.00: the line put in by the guest is still there, now with a second copy.
  await expect(shown(page).locator('.total dd')).toHaveText('₹360.00');
});

test('signing out of the shop leaves the visitor at home, and the goods with the customer', async ({
  page,
}) => {
  await page.goto('/#/shoppingpage');
  // Filled by a guest; the sign-in that follows hands the line over to the customer.
  await addToCart(page, 'Penal Code');
  await signInToShop(page);
  await page.goto('/#/accountshop');
  await expect(page.getByText('buyer@example.com')).toBeVisible();
  // Whoever is a customer alone has neither profile nor feedback in the library.
  await expect(button(page, 'Edit Profile')).toHaveCount(0);
  await button(page, 'Feedback').click();
  await expect(page).toHaveURL(/contact$/);
  await button(page, 'Back').click();
  // This flag keeps away the offer made to visitors, which could otherwise come up after the
  // logout and lie over the tabs.
  await page.evaluate(() => localStorage.setItem('kept:seen', '"true"'));
  await button(page, 'Logout').click();
  await expect(page.getByText('Logout successfully')).toBeVisible();
  await page.getByRole('tab', { name: 'Shop' }).click();
  // A visitor's cart is empty after the logout. The product was kept for the customer and is back
  // in the count after the next sign-in.
  await expect(button(page, 'Cart, 0 products')).toBeVisible();
  await signInToShop(page);
  await button(page, 'Cart, 1 products').click();
  await expect(shown(page).getByText('Penal Code')).toBeVisible();
});

test('a new customer registers, forgets the password and proves the address', async ({ page }) => {
  const printed: string[] = [];
  const { log } = console;
  // The link that proves the address is printed by the server in this same process, so the test
  // catches the log to get hold of it.
  console.log = (line: string) => void printed.push(line);
  await page.goto('/#/register');
  const field = (name: string) => shown(page).getByRole('textbox', { name, exact: true });
  await expect(button(page, 'Register')).toBeDisabled();
  // Five digits bring up the message about the length. The number is then put right in the form
  // that is already filled.
  await fillRegistration(page, '98123');
  await expect(page.getByText('Minimum 10 digits')).toBeVisible();
  await field('Phone').fill('9812345678');
  await button(page, 'Register').click();
  await expect(page).toHaveURL(/loginshop$/);

  await button(page, 'Forgot Password?').click();
  await field('Enter Email').fill('nobody@example.com');
  await button(page, 'Verify').click();
  await expect(page.getByText('Plese Enter Correct Email Id.')).toBeVisible();
  await field('Enter Email').fill('ann+shop@example.com');
  await button(page, 'Verify').click();
  await field('Enter new Password').fill('second');
  await expect(page.getByText('Plese Enter Correct Email Id.')).toBeHidden();
  await button(page, 'Submit').click();
  // The repeated password is still missing, so nothing is sent yet.
  await expect(shown(page).getByText('Password required')).toBeVisible();
  await field('Re-Enter new Password').fill('second');
  await button(page, 'Submit').click();
  await expect(page.getByText('Please open the link')).toBeVisible();
  console.log = log;
  // Opens the link outside the browser, as somebody would from their mail. The expression takes
  // the text from http up to the next space.
  await fetch(/http\S+/.exec(printed.join())![0]);
  // The same form is sent once more with nothing typed anew; what has changed is that the address
  // is now proved.
  await button(page, 'Submit').click();
  await expect(page.getByText('Your password has been changed.')).toBeVisible();
});
