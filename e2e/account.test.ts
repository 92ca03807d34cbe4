/*
 * Plays through what people do with their account and their money: buying plans and single PDFs,
 * changing profile and password, writing to the publisher, referring others and entering bank
 * details. The server can be told to fail, to hold an answer back or to drop it; a fault is set
 * before the step it should hit and lifted with mend or release before the app is to recover.
 * Payments are made in a sheet inside an iframe, and the requests that the server has recorded
 * show whether something was paid or sent twice.
 */
import type { Locator, Page } from '@playwright/test';
import { accountByEmail } from '../server/account-store';
import { samplePassword } from '../server/sample-accounts';
import {
  answer,
  expect,
  fillSignIn,
  leavePage,
  pressBack,
  setAnimationSpeed,
  shown,
  signIn,
  test,
  type Server,
} from './app';

const tab = (page: Page, name: string) => page.locator('ion-tab-button', { hasText: name });
/**
 * The name matches as a part and regardless of case. The last match is taken, so that a form
 * opened over another one with a field of the same name wins.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last();
/**
 * A frame locator is resolved anew at each use, so it also finds the sheet after it was closed and
 * opened again.
 */
const sheet = (page: Page) => page.frameLocator('iframe[title="Payment"]');

/** The payments that the server was asked to confirm, each named once. */
async function paymentsSeen(server: Server, path: string): Promise<number> {
  const confirmations = await server.requests(`opi/transaction/${path}`);
  // The app may ask more than once about the same payment. The set folds these repeats: two
  // requests with one paymentId count as 1, while a second charge would make it 2.
  return new Set(confirmations.map(({ body }) => new URLSearchParams(body).get('paymentId'))).size;
}

/** From the list of plans to the checkout. */
async function choosePlan(page: Page, plan: string, option: string): Promise<void> {
  await shown(page).getByRole('button', { name: plan, exact: true }).click();
  await expect(page).toHaveURL(/productdetails$/);
  // No duration is chosen yet, so there must be nothing to buy; the radio button below is what
  // enables it.
  await expect(shown(page).getByRole('button', { name: 'Buy Subscription' })).toBeDisabled();
  await shown(page).getByRole('radio', { name: option }).click();
  await shown(page).getByRole('button', { name: 'Buy Subscription' }).click();
  await expect(page).toHaveURL(/checkout$/);
}

test('a lapsed subscriber pays once, though the confirmation is lost and the app restarted', async ({
  page,
  server,
}) => {
  await page.goto('/#/login');
  await fillSignIn(page, 'expired@example.com', samplePassword);
  await shown(page).getByRole('button', { name: 'Buy Subscription' }).click();
  await choosePlan(page, 'Comprehensive', '6 Months');
  const checkout = shown(page).getByRole('button', { name: 'Checkout' });

  // Three tries from the same checkout follow: the sheet is closed, the bank declines, and at last
  // the payment is made but its confirmation gets lost. The checkout has to stay usable after the
  // first two.
  await checkout.click();
  await expect(sheet(page).getByText('₹ 6844.00')).toBeVisible();
  await pressBack(page);
  await answer(page, 'dismissed');
  await checkout.click();
  await sheet(page).getByRole('button', { name: 'Let the bank decline' }).click();
  await answer(page, 'The bank declined the payment (Error 2)');
  await checkout.click();
  await sheet(page).getByRole('button', { name: 'Pay, and lose the confirmation' }).click();
  await answer(page, 'Your payment is safe');

  // Nobody has to come back and pay: the app goes on by itself.
  await page.reload();
  await answer(page, 'Your payment of ₹ 6844 for 6 Months Comprehensive has gone through.');
  // The closed and the declined try must not have reached the confirmation, and what was repeated
  // after the loss must carry the same paymentId.
  expect(await paymentsSeen(server, 'mconfirm')).toBe(1);

  await page.goto('/#/login');
  await fillSignIn(page, 'expired@example.com', samplePassword);
  await tab(page, 'My Account').click();
  await expect(shown(page).locator('subscription-row.running')).toHaveText(
    /Comprehensive\s\(6Months\)/,
  );
  await page.goto('/#/verifyuser');
  await expect(shown(page).getByText('Your subscription is active.')).toBeVisible();
  // The wait indicator has to be gone before the page is left, as it would lie over what is tapped
  // next.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await leavePage(page);
  await tab(page, 'Home').click();
  // Searching again shows that the subscription is not only listed but opens the cases, too.
  await shown(page).getByRole('searchbox').fill('saffron costs');
  await shown(page).getByRole('searchbox').press('Enter');
  await expect(shown(page).locator('case-row').first()).toBeVisible();
});

test('after a refused payment the plans are one step from the account, and what is bought opens at once', async ({
  page,
  server,
}) => {
  test.slow();
  await signIn(page, 'court@example.com');
  // The number of hits for one and the same word tells what the account may read: 1035 before the
  // purchase and 2732 after it.
  const hits = async (count: string) => {
    await shown(page).getByRole('searchbox').fill('notice');
    await shown(page).getByRole('searchbox').press('Enter');
    await expect(shown(page).getByText(`Displaying 10 of ${count}`)).toBeVisible();
  };
  await hits('1035');
  await leavePage(page);
  await tab(page, 'My Account').click();
  await shown(page).getByText('Buy Subscription').click();
  const buy = async () => {
    await choosePlan(page, 'Comprehensive', '6 Months');
    await shown(page).getByRole('button', { name: 'Checkout' }).click();
  };
  // The payment itself succeeds in the sheet, but the server answers its confirmation with an
  // error, which leads to the retry button.
  await server.fault({ path: 'opi/transaction/mconfirm', errCode: 'error' });
  await buy();
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await shown(page).getByRole('button', { name: 'Retry Again' }).click();
  await expect(page).toHaveURL(/product$/);
  // A single step back must reach the account: neither the checkout nor the failed result may be
  // left in between.
  await leavePage(page);
  await expect(page).toHaveURL(/account$/);

  await shown(page).getByText('Buy Subscription').click();
  await buy();
  // The first payment is still unconfirmed, so the app asks before it takes money a second time.
  await answer(page, 'the server does not confirm it', 'Pay again');
  // Lifted between the question and the payment: the question needs the open first payment, and
  // the second payment needs a server that confirms.
  await server.mend();
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await shown(page).getByRole('button', { name: 'Go to Home' }).click();
  await expect(page.getByText('Sign in once more to open what you have bought.')).toBeVisible();
  // Leaving the app altogether makes the next visit a new start, at which it takes up the payment
  // still open.
  await page.goto('about:blank');
  await page.goto('/');
  // By now the server knows of the first payment as well.
  await answer(page, 'has gone through');
  await hits('2732');
});

test('a plan is sold whatever its record leaves out, and however its price is written', async ({
  page,
  server,
}) => {
  await signIn(page);
  // The price is a text with a comma between its digits. Read as 5800, it gives 18% GST of 1044
  // and a total of 6844, the amounts expected at the end of this test.
  const available = { id: 106, duration: '12', unit: 'Months', price_inr: '5,800.00' };
  const subscriptions = [
    { journal: 'Empty', available: null },
    { journal: 'Whole', available },
  ];
  // The first record has no plan to offer and the second leaves out most of its fields; neither
  // may keep the list from being shown.
  await server.fault({ path: 'opi/o/subscription', body: JSON.stringify({ subscriptions }) });
  await page.goto('/#/product');
  // Without this answer the checkout does not know the price, so it has to offer a retry.
  await server.fault({ path: 'api/subscription/buy', drop: true });
  await choosePlan(page, 'Whole +', '12 Months');
  const retry = shown(page).getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  // The amount stands beside its label, so the check climbs to the parent element. While the price
  // is unknown, no amount in rupees may appear there.
  await expect(shown(page).getByText('GST 18%').locator('xpath=..')).not.toContainText('₹');
  await server.mend();
  await retry.click();
  await expect(shown(page).getByText('₹ 5,800.00')).toBeVisible();
  await expect(shown(page).getByText('₹ 1044')).toBeVisible();
  await expect(shown(page).getByText('₹ 6844')).toBeVisible();
});

test('a trial reader pays for a PDF once, however often it fails to arrive', async ({
  page,
  server,
}) => {
  await openCaseOnTrial(page);
  const askForPdf = async () => {
    await shown(page).getByRole('button', { name: 'PDF' }).click();
    await page.getByRole('button', { name: 'One Column' }).click();
  };
  await askForPdf();
  await answer(page, 'Price of this PDF: Rs. 59', 'proceed');
  const modal = page.locator('ion-modal');
  await expect(modal.getByText('₹ 59')).toBeVisible();
  // Just the first request for the file fails, after the payment has been made; the second one
  // gets the PDF.
  await server.fault({ path: 'api/case/pdf', status: 500, times: 1 });
  await modal.getByRole('button', { name: 'Checkout' }).click();
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByText('Something went wrong, please retry again.')).toBeVisible();
  await expect(modal).toHaveCount(0);

  // Waits from before the tap, since a download that starts earlier than the listener would be
  // missed.
  const download = page.waitForEvent('download');
  // The question about the price is not answered this time: if the app asked again, no download
  // would come and the test would run out of time.
  await askForPdf();
  await download;
  expect(await paymentsSeen(server, 'pdf_download_price')).toBe(1);
});

async function openCaseOnTrial(page: Page): Promise<void> {
  await signIn(page, 'trial@example.com');
  await page.goto('/#/exploredetails/10039');
}

/** From a judgement to the payment for its PDF. */
async function buyPdf(page: Page): Promise<Locator> {
  await shown(page).getByRole('button', { name: 'PDF' }).click();
  await page.getByRole('button', { name: 'One Column' }).click();
  await answer(page, 'Price of this PDF', 'proceed');
  const modal = page.locator('ion-modal');
  // Ends with the tap on Checkout. What follows, the payment sheet or a question about an earlier
  // payment, is left to the caller, who gets the modal to watch it close.
  await modal.getByRole('button', { name: 'Checkout' }).click();
  return modal;
}

test('a PDF is paid for though the reader is going back, who stays at the judgement', async ({
  page,
  server,
}) => {
  // Held back, so that the payment is still waiting for its confirmation when the reader goes
  // back.
  await server.hold({ path: 'opi/transaction/pdf_download_price' });
  await openCaseOnTrial(page);
  const modal = await buyPdf(page);
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(modal.getByLabel('Your payment is being confirmed')).toBeVisible();
  // The answer comes while the checkout closes.
  await setAnimationSpeed(page, 0.01);
  // At a hundredth of the speed the closing lasts long enough for the answer to arrive within it.
  // The order matters: first back, then the release.
  await pressBack(page);
  await server.release();
  const news = page.getByRole('alertdialog', { name: 'Purchase complete' });
  await expect(news).toContainText(/for the PDF of .* has gone through/);
  // Makes sure that the news really came during the closing; with the modal already gone, the test
  // would have missed the case it is about.
  await expect(modal).toBeVisible();
  await setAnimationSpeed(page, 1);
  await expect(modal).toHaveCount(0);
  // The one step back was used up by the checkout, so the judgement beneath it must still be open.
  await expect(page).toHaveURL(/exploredetails/);
});

test('a case that is paid for is handed over, not sold again, whenever that is confirmed', async ({
  page,
  server,
}) => {
  // Paid in the sheet but refused at the confirmation: the app is left with a payment whose
  // outcome it does not know.
  await server.fault({ path: 'opi/transaction/pdf_download_price', errCode: 'error' });
  await openCaseOnTrial(page);
  await buyPdf(page);
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(shown(page).getByText('Something went wrong! Please try again')).toBeVisible();
  await leavePage(page);
  const modal = await buyPdf(page);
  // Choosing No keeps the checkout open without a second payment, so that the first one can still
  // be confirmed behind it.
  await answer(page, 'Do you want to pay once more now?', 'No');
  await server.mend();
  const download = page.waitForEvent('download');
  // The browser's sign that the connection is back makes the app ask again about the open payment,
  // without a new start.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await answer(page, /for the PDF of .* has gone through/);
  await download;
  // The checkout has nothing left to sell once the PDF is handed over, so it must close by itself.
  await expect(modal).toHaveCount(0);
});

test('courts ticked make a package, and a payment unknown to the server fails', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/#/subscriptioncourtlist');
  await shown(page).getByRole('button', { name: 'Procced' }).click();
  // Nothing is ticked yet, so the button must lead to this message and not to a purchase.
  await answer(page, 'No High Court Selected');
  await shown(page)
    .getByRole('checkbox', { name: /Belmara/i })
    .click();
  await shown(page).getByRole('searchbox').fill('omkar');
  // The list has to be narrowed down before the next click, which would fail if it matched more
  // than one checkbox.
  await expect(shown(page).getByRole('checkbox')).toHaveCount(1);
  await shown(page).getByRole('checkbox').click();
  await shown(page).getByRole('button', { name: 'Procced' }).click();
  await shown(page).getByRole('radio', { name: '1 Year' }).click();
  await shown(page).getByRole('button', { name: 'Buy Subscription' }).click();
  // Set before the checkout opens, so that the confirmation of this payment is refused.
  await server.fault({ path: 'opi/transaction/mconfirm', errCode: 'error' });
  await shown(page).getByRole('button', { name: 'Checkout' }).click();
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(shown(page).getByText('Something went wrong! Please try again')).toBeVisible();
  await shown(page).getByRole('button', { name: 'Retry Again' }).click();
  await expect(page).toHaveURL(/product$/);
});

test('a chosen Logout gives up what was typed into the profile', async ({ page }) => {
  await signIn(page);
  const openProfile = async () => {
    await tab(page, 'My Account').click();
    await shown(page).getByText('Edit Profile').click();
  };
  await openProfile();
  const city = field(page, 'City:');
  // The form is filled a moment after it opens. Read too early, the city would be remembered as
  // empty and the comparison at the end would mean nothing.
  await expect(city).not.toHaveValue('');
  const saved = await city.inputValue();
  await city.fill('Abandoned');
  // Also where the form is no longer open.
  await page.goto('about:blank');
  await page.goto('/');
  // Logout is reached through the side menu, for which the window is made wide; the tabs used
  // further down want the narrow one again.
  await page.setViewportSize({ width: 1280, height: 844 });
  await page.locator('side-menu').getByText('Logout').click();
  await expect(page).toHaveURL(/latest$/);
  // The whole storage is searched, so that the typed city is also found if it was kept under
  // another key.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Abandoned');
  await page.setViewportSize({ width: 390, height: 844 });
  // What visitors are offered first is closed.
  await page.locator('ion-modal').getByRole('button', { name: 'Close' }).click();
  await page.goto('/#/login');
  await expect(shown(page).getByRole('heading', { name: 'Login' })).toBeFocused();
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await openProfile();
  // The saved city is back: neither was the draft sent at Logout, nor is it offered again at the
  // next sign-in.
  await expect(city).toHaveValue(saved);
});

test('the account changes its name, its photo and its password', async ({ page, server }) => {
  await signIn(page);
  await tab(page, 'My Account').click();
  await shown(page).getByText('Edit Profile').click();
  // Whoever goes back has changed nothing.
  await field(page, 'First name:').fill('Anu');
  await shown(page).getByRole('button', { name: 'Back' }).click();
  await expect(field(page, 'First name:')).toHaveCount(0);
  await shown(page).getByText('Edit Profile').click();
  await expect(field(page, 'First name:')).toHaveValue('Asha');
  await field(page, 'First name:').fill('');
  await field(page, 'Pincode:').fill('4110011');
  // Moves the focus out of the field before it, which is when the messages are expected. The
  // pincode has seven digits, one more than allowed.
  await field(page, 'City:').click();
  await expect(page.getByText('Firstname required')).toBeVisible();
  await expect(page.getByText('Maximum 6 digits')).toBeVisible();
  await field(page, 'First name:').fill('Anna');
  await field(page, 'Pincode:').fill('411001');
  // What another device has changed meanwhile stays, and what was typed outlives the session.
  const { profile, tokens } = accountByEmail('reader@example.com')!;
  // Changes the server's own record, as this process shares its store. The new state stands for
  // the other device, and clearing the tokens ends the session, so that Update leads to the login.
  profile.state = 'Goa';
  tokens.clear();
  await shown(page).getByRole('button', { name: 'Update' }).click();
  await expect(page).toHaveURL(/#\/login$/);
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await tab(page, 'My Account').click();
  await shown(page).getByText('Edit Profile').click();
  await expect(field(page, 'First name:')).toHaveValue('Anna');
  await shown(page).getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Profile updated successfully')).toBeVisible();
  // The name and the pincode come from the draft, the state from the other device. An update that
  // wrote back the form as it was first loaded would have undone Goa.
  expect(profile).toMatchObject({ fname: 'Anna', pincode: '411001', state: 'Goa' });
  // Counted rather than expected to be visible, so that it holds while the menu is closed.
  await expect(page.locator('ion-menu').getByText('Anna Venkat')).toHaveCount(1);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // It shows at once, however slow the server is.
  await server.hold({ path: 'api/user/profile' });
  await shown(page).getByRole('button', { name: 'Back' }).click();
  await expect(shown(page).getByText('Anna Venkat')).toBeVisible();
  await server.mend();

  await shown(page).getByRole('button', { name: 'Change the photo' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Load from Library' }).click();
  // Listens before the file is set, as the upload may begin and end at once after that.
  const uploaded = page.waitForResponse('**/api/admin/appImage');
  await (await chooser).setFiles('src/assets/img/logo.png');
  await uploaded;
  // The file chosen is a PNG, yet a JPEG is shown: the app converts the picture before using it.
  await expect(shown(page).locator('img')).toHaveAttribute('src', /^data:image\/jpeg/);

  await shown(page).getByText('Change Password').click();
  const modal = page.locator('ion-modal');
  await modal.getByRole('button', { name: 'Update' }).click();
  await expect(modal.getByText('Field should not be Blank')).toHaveCount(3);
  await field(page, 'Current Password').fill('wrong');
  await field(page, 'New Password').fill('a-new-password');
  // Differs from the new password in its first letter's case alone, which must be enough to refuse
  // it.
  await field(page, 'Retype Password').fill('A-new-password');
  await modal.getByRole('button', { name: 'Update' }).click();
  await expect(modal.getByText('Password Missmatch')).toBeVisible();
  await field(page, 'Retype Password').fill('a-new-password');
  await modal.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Current Password is not correct')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // Only the current password is typed again; the new one must have stayed in both fields after
  // the refusal.
  await field(page, 'Current Password').fill(samplePassword);
  await modal.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Password Login again')).toBeVisible();
  // A changed password ends the session, so the app lands where visitors do.
  await expect(page).toHaveURL(/latest$/);
});

test('words to the publisher stay until they have arrived', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/#/support');
  await expect(shown(page).locator('article')).toHaveCount(2);
  const submit = shown(page).getByRole('button', { name: 'Submit' });
  const words = 'The index of judges is slow.';
  await field(page, 'Message:').fill(words);
  await shown(page).getByRole('radio', { name: 'Bug Report' }).click();
  await server.fault({ path: 'api/user/feedback', drop: true });
  await submit.click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // The message was not delivered, so it has to survive even a new start of the page.
  await page.reload();
  await expect(field(page, 'Message:')).toHaveValue(words);
  await server.mend();
  // The kind of message is not chosen again after the reload; that type=bug arrives below shows
  // that the choice was kept along with the words.
  await submit.click();
  await expect(page.getByText('Thank you,Your Feedback has been Submitted.')).toBeVisible();
  // Emptied only now that the server has taken the message; a draft left here would be sent twice.
  await expect(field(page, 'Message:')).toHaveValue('');
  expect((await server.requests('api/user/feedback')).at(-1)?.body).toContain('type=bug');

  await page.goto('/#/contact');
  await field(page, 'Name:').fill('Asha Venkat');
  await field(page, 'Email:').fill('asha@example.legal');
  await field(page, 'Message:').fill(words);
  await shown(page).getByRole('button', { name: 'Back' }).click();
  // Going back with unsent words brings up a question, and Stay must leave them as they were.
  await answer(page, 'Leave this page?', 'Stay');
  await expect(field(page, 'Message:')).toHaveValue(words);
  await shown(page).getByRole('button', { name: 'Submit' }).click();
  await answer(page, 'Thank you. We will get in touch with you.', 'OK');
  const [{ headers }] = await server.requests('opi/o/contactus');
  // The contact form goes out without the session, although the reader is signed in.
  expect(headers['authorization']).toBeUndefined();
  // After the message is sent there is nothing to lose, so going back must no longer ask.
  await shown(page).getByRole('button', { name: 'Back' }).click();
  await expect(page).not.toHaveURL(/contact$/);
});

test('a referral is entered, corrected, and its bonus found in the ledger', async ({
  page,
  server,
}) => {
  // The person referred here is registered further down with the same address, which is what ties
  // the purchase to the referral.
  const nora = {
    firstname: 'Nora',
    lastname: 'Quill',
    email: 'nora.quill@example.org',
    mobile: '9811111111',
    password: samplePassword,
    pincode: '411001',
  };
  await signIn(page);
  await page.goto('/#/pages-addreferral');
  await field(page, 'First name:').fill('Nora');
  await field(page, 'Last name:').fill('Quill');
  // An address that already has an account, so the server must refuse it while the form keeps the
  // other fields.
  await field(page, 'Email id:').fill('reader@example.com');
  await field(page, 'Mobile').fill('9811111111');
  await shown(page).getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Subscriber email already exists.')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await field(page, 'Email id:').fill('nora@example.org');
  // A second tap comes before the wait indicator covers the button.
  await server.hold({ path: 'api/user/refer' });
  // The refused try above has been recorded as well, so the count is taken first; the double tap
  // may add just one.
  const before = (await server.requests('api/user/refer')).length;
  await shown(page).getByRole('button', { name: 'Submit' }).dblclick();
  await server.release();
  await expect(page.getByText('Subscriber added successfully')).toBeVisible();
  expect(await server.requests('api/user/refer')).toHaveLength(before + 1);
  await expect(field(page, 'First name:')).toHaveValue('');

  await page.goto('/#/pagesinactiverefferal');
  await shown(page).getByRole('button', { name: 'Edit' }).first().click();
  // The correction meets the same rule as the entry: an address that is already in use is refused,
  // and the form stays open for another.
  await field(page, 'Email id:').fill('trial@example.com');
  await page.getByRole('button', { name: 'Update' }).click();
  // The same message may still be there from the earlier refusal, so the latest one is looked at.
  await expect(page.getByText('Subscriber email already exists.').last()).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await field(page, 'Email id:').fill(nora.email);
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(shown(page).getByText(nora.email)).toBeVisible();

  await page.goto('/#/pages-viewrefferal');
  await expect(shown(page).locator('details-table').first()).toContainText('Subscriber Now');
  // Offset 10 with limit 10 asks for the second ten rows. The list fetches them on its own, at a
  // moment the test cannot know, hence the poll.
  await expect
    .poll(async () => (await server.requests('api/user/refer/users')).map(({ query }) => query))
    .toContain('limit=10&offset=10');

  // Nora signs up by plain requests instead of through the forms. The order is fixed: she is
  // registered, the second call tells her user_id, and the third needs that id to confirm her.
  await page.request.post('/opi/user/registerM', { form: { ...nora, repassword: nora.password } });
  const known = await page.request.post('/opi/mobile/verification', { form: nora });
  const { user_id: id } = (await known.json()) as { user_id: string };
  await page.request.post('/opi/user/confirm', { form: { ...nora, id, smscode: '123456' } });
  // She has to buy something herself, as that purchase is what brings the bonus into the reader's
  // ledger.
  await signIn(page, nora.email);
  await page.goto('/#/product');
  await choosePlan(page, 'Comprehensive', '1 Months');
  await shown(page).getByRole('button', { name: 'Checkout' }).click();
  await sheet(page).getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(shown(page).getByText('Payment was successful')).toBeVisible();

  await signIn(page);
  await page.goto('/#/refferalhistory');
  const bonus = shown(page).locator('.list-row').filter({ hasText: 'Nora Quill' });
  // The sign and the amount are joined by a no-break space, which is written as an escape to make
  // it visible here.
  await expect(bonus).toContainText('₹\u00a0120');
  await server.hold({ path: 'api/user/refer/ledger/details' });
  // A trial click waits until the row can be clicked but does not click it. The forced double
  // click after it skips those checks, since the second tap may meet the wait indicator.
  await bonus.click({ trial: true });
  await bonus.dblclick({ force: true });
  await server.release();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // Two taps must open the details once: had the second one counted, it would have closed them, as
  // the single click below does.
  await expect(shown(page).locator('details-table')).toContainText('Payment Pending');
  await bonus.click();
  await expect(shown(page).locator('details-table')).toHaveCount(0);
  await shown(page).getByRole('button', { name: 'About Total Bonus Paid' }).click();
  await expect(page.getByText('Money Credited to your account.')).toBeVisible();
});

test('bank details are entered with every digit, shown and corrected', async ({ page, server }) => {
  await signIn(page, 'civil@example.com');
  await page.goto('/#/pages-banksetail');
  await field(page, 'IFSC code').fill('TAVR0000777');
  // The pattern is tied to the beginning, because the field for retyping also contains these
  // words. The leading zeros are there because reading the number as numeric would lose them.
  await page.getByRole('textbox', { name: /^Account No/ }).fill('000123456789012345');
  await page.getByRole('textbox', { name: 'Retype Account No' }).fill('000123456789012345');
  await field(page, 'PAN No').fill('ABCDE1234F');
  const submit = shown(page).getByRole('button', { name: 'Submit' });
  // Only the last digit differs from the retyped number, and that alone must disable the button.
  await page.getByRole('textbox', { name: /^Account No/ }).fill('000123456789012346');
  await expect(submit).toBeDisabled();
  await page.getByRole('textbox', { name: /^Account No/ }).fill('000123456789012345');
  // Eleven digits, one fewer than an Aadhaar number has. Left blank, as below, the field is
  // accepted.
  await field(page, 'Aadhar No').fill('12345678901');
  await submit.click();
  await answer(page, 'Invalid Aadhar number');
  await field(page, 'Aadhar No').fill('');
  await submit.click();
  await expect(shown(page).getByText('000123456789012345')).toBeVisible();
  const [{ body }] = await server.requests('api/user/referaccountdetails');
  // These are the first digits of the account number as typed; they must not be readable in the
  // request.
  expect(body).not.toContain('0001234');

  await shown(page).getByRole('button', { name: 'Edit Details' }).click();
  await expect(field(page, 'IFSC Code')).toHaveValue('TAVR0000777');
  await field(page, 'IFSC Code').fill('TAVR0000778');
  // The request reaches the server and only its answer is lost, so the app cannot tell whether the
  // change was made.
  await server.fault({ path: 'api/user/refer_account/details/update', drop: 'answer', times: 1 });
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // The page beneath already shows the new code, although the app heard nothing back. Update is
  // then pressed again with the same values, which must be accepted.
  await expect(page.locator('page-pages-banksetail').getByText('TAVR0000778')).toBeVisible();
  await page.getByRole('button', { name: 'Update' }).click();
  await expect(page.getByText('Bank Detail updated successfully')).toBeVisible();
  await expect(shown(page).getByText('TAVR0000778')).toBeVisible();
});

test('bank details can be corrected whatever the server answers about them', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/#/pages-banksetail');
  const edit = shown(page).getByRole('button', { name: 'Edit Details' });
  await expect(edit).toBeVisible();
  const path = 'api/user/refer/account/details';
  // An error code that the app does not know must still open the form, with empty fields to be
  // filled in.
  await server.fault({ path, errCode: 'err_odd', times: 1 });
  await edit.click();
  await expect(field(page, 'IFSC Code')).toHaveValue('');
  await page.getByRole('button', { name: 'Close' }).click();
  // With no answer at all the app cannot tell what is on record, so here it has to offer a retry
  // instead of an empty form.
  await server.fault({ path, drop: true });
  await edit.click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
});

test('a list of referred people says when all of them are of the other kind', async ({ page }) => {
  await signIn(page, 'criminal@example.com');
  await page.goto('/#/pagesinactiverefferal');
  // This account has referred people, but they have all subscribed: this list must say that it is
  // empty, while the other one must show them without that sentence.
  await expect(shown(page).getByText('No Refferal yet')).toBeVisible();
  await page.goto('/#/pages-viewrefferal');
  await expect(shown(page).getByText('Customer is Subscriber Now').first()).toBeVisible();
  await expect(shown(page).getByText('No Refferal yet')).toBeHidden();
});

test('an invitation opens the mail program, and a phone without one says so', async ({ page }) => {
  // Stands for an installed app, of whose parts only the one that opens addresses is native.
  await page.addInitScript(() => {
    // Keeps the addresses that the app wanted opened, in their order; the test reads the first of
    // them from outside.
    const opened: string[] = [];
    const phone = { name: 'web' };
    const methods = [{ name: 'openUrl', rtype: 'promise' }];
    const Capacitor = {
      PluginHeaders: [{ name: 'AppLauncher', methods }],
      // push returns the new length, so the first call answers completed: true (1 === 1) and the
      // second false (2 === 1). One share thus finds a mail program and the next one does not.
      nativePromise: async (_plugin: string, _method: string, { url }: { url: string }) => ({
        completed: opened.push(url) === 1,
      }),
    };
    // Put on window before the app's own scripts run, so that they find this platform at their
    // start and the test can change phone later.
    Object.assign(window, { CapacitorCustomPlatform: phone, Capacitor, phone, opened });
  });
  await signIn(page);
  await page.goto('/#/inviterefferal');
  const share = shown(page).getByRole('button', { name: 'Share on Email' });
  const notice = page.getByRole('alertdialog', { name: "You don't have Email setup installed" });
  // Waits until the button can be clicked without clicking it, so that the platform is switched
  // only once the page is ready.
  await share.click({ trial: true });
  await page.evaluate('phone.name = "android"');
  await share.click();
  await expect.poll(() => page.evaluate('opened[0]')).toMatch(/^mailto:\?subject=.*http/);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(notice).toBeHidden();
  await share.click();
  await expect(notice).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(notice).toBeHidden();
});
