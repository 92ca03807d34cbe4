import { samplePassword } from '../server/sample-accounts';
import { expect, fillSignIn, idle, leavePage, pressBack, shown, test } from './app';
import { findings } from './scan';

for (const [email, landing, told] of [
  ['reader@example.com', 'schedule'],
  ['criminal@example.com', 'schedule'],
  ['court@example.com', 'schedule'],
  ['ending@example.com', 'schedule', 'Your subscription to Mervanto will expire in'],
  ['expired@example.com', 'verifyuser', 'All your subscription has been expired!'],
  ['new@example.com', 'login', 'Your Mobile number and email is still un-verified'],
]) {
  test(`${email} signs in and lands on ${landing}`, async ({ page }) => {
    await page.goto('/#/login');
    await fillSignIn(page, email, samplePassword);
    if (told) await expect(page.getByText(told)).toBeVisible();
    await expect(page).toHaveURL(new RegExp(`#/${landing}$`));
    await expect(page.locator('ion-loading')).toHaveCount(0);
    // A screen reader reads on from there.
    if (!told) await expect(shown(page).getByRole('heading', { level: 1 })).toBeFocused();
  });
}

test('the menu follows whoever signs in, and a lapsed subscriber gets the visitors’', async ({
  page,
}) => {
  const menu = page.locator('ion-menu');
  // A wide window keeps the menu open.
  await page.setViewportSize({ width: 1280, height: 800 });
  for (const [email, name] of [
    ['reader@example.com', 'Asha Venkat'],
    ['criminal@example.com', 'Rohan Dhillon'],
  ]) {
    await page.goto('/#/login');
    await fillSignIn(page, email, samplePassword);
    await expect(page).toHaveURL(/#\/schedule$/);
    await expect(menu).toContainText(name);
    await expect(menu).toContainText('Logout');
  }
  await page.addInitScript(() => localStorage.setItem('kept:hasSeenTutorial', '"true"'));
  await page.goto('/#/login');
  await fillSignIn(page, 'expired@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/verifyuser$/);
  await expect(menu).not.toContainText('Logout');
  await page.goto('/');
  await page.reload();
  await expect(menu).toContainText('About Us');
  await expect(menu).not.toContainText('Logout');
});

test('a profile with fields of other types signs in all the same', async ({ page, server }) => {
  const subscription = {
    type: 'JOURNAL',
    journal: 'SC+DORW+HCA',
    courtId: 12,
    end: '2099-12-31',
    expired: 'false',
  };
  const user = { fname: 'Ann', lname: null, mobile: 9812345678, subscriptions: subscription };
  const body = JSON.stringify({ err_code: 'success', user });
  await server.fault({ path: 'api/user/profile', body });
  await page.goto('/#/login');
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  expect(await page.evaluate(() => localStorage.getItem('courtlist'))).toBe('12');
  await page.locator('ion-tab-button', { hasText: 'My Account' }).click();
  await expect(shown(page).locator('subscription-row.running')).toContainText('SC+DORW+HCA');
});

test('each refusal of a sign-in is told, and the next try gets in', async ({ page, server }) => {
  await page.goto('/#/login');
  const login = shown(page).getByRole('button', { name: 'Login' });
  await login.click();
  await expect(page.getByText('Username is required')).toBeVisible();
  await expect(page.getByText('Password is required')).toBeHidden();

  await fillSignIn(page, 'reader@example.com', 'wrong');
  await expect(page.getByText('Incorrect Password')).toBeVisible();

  const faults = [
    [{ path: 'opi/mlogin', drop: true }, 'No Internet Connection'],
    [{ path: 'opi/mlogin', errCode: 'err_solr' }, 'Server Down'],
    [
      { path: 'opi/mlogin', status: 429, body: 'Too many attempts, try again in ten minutes' },
      'Too many attempts, try again in ten minutes',
    ],
    [{ path: 'api/user/profile', status: 500 }, 'Something went wrong, please retry again.'],
    [
      { path: 'api/user/profile', body: '{"err_code": "success"}' },
      'Something went wrong, please retry again.',
    ],
  ] as const;
  for (const [fault, notice] of faults) {
    const asked = async () => (await server.requests(fault.path)).length;
    const before = await asked();
    await server.fault(fault);
    await fillSignIn(page, 'reader@example.com', samplePassword);
    // The notice alone may be that of the try before.
    await expect.poll(asked).toBeGreaterThan(before);
    await expect(page.getByText(notice).last()).toBeVisible();
    if (notice === 'Server Down') await page.getByRole('button', { name: 'Ok' }).click();
    await expect(page.locator('ion-loading')).toHaveCount(0);
    await server.mend();
    expect(await page.evaluate(() => localStorage.getItem('auth_token'))).toBeNull();
  }
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page.locator('ion-tab-bar')).toBeVisible();
});

test('a later sign-in overtakes an earlier one', async ({ page, server }) => {
  await server.hold({ path: 'opi/mlogin', match: 'trial' });
  await page.goto('/#/login');
  const overtaken = page.waitForResponse('**/opi/mlogin', { timeout: 0 });
  await fillSignIn(page, 'trial@example.com', samplePassword);
  await expect(page.locator('ion-loading')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  await shown(page).getByText('Nominal').click();
  await expect(page).toHaveURL(/#\/nominal$/);
  const token = await page.evaluate(() => localStorage.getItem('auth_token'));
  await server.release();
  await (await overtaken).finished();
  await idle(page);
  await expect(page).toHaveURL(/#\/nominal$/);
  expect(await page.evaluate(() => localStorage.getItem('auth_token'))).toBe(token);
});

test('whoever leaves the sign-in while a purchase is settled is not pulled back', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const purchase = { id: 'a', account: 'library/reader@example.com', kind: 'pdf', what: 'A PDF' };
    const open = { ...purchase, amount: 1, goods: {}, state: 'paying', attempt: 'a' };
    localStorage.setItem(`kept:purchases/${open.account}`, JSON.stringify([open]));
  });
  let answer = () => {};
  const mayAnswer = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/dev/payments/find', async (route) => {
    await mayAnswer;
    await route.fulfill({ json: {} });
  });
  await page.goto('/#/login');
  const asked = page.waitForRequest('**/dev/payments/find');
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await asked;
  await expect(page.locator('ion-loading')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await leavePage(page);
  await expect(page).toHaveURL(/#\/tutorial$/);
  answer();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('auth_token'))).toBeNull();
  await expect(page).toHaveURL(/#\/tutorial$/);
});

test('whoever has no subscription left is signed out on the way home', async ({ page }) => {
  await page.addInitScript(() => {
    for (const key of ['hasSeenTutorial', 'seen']) localStorage.setItem(`kept:${key}`, '"true"');
  });
  await page.goto('/');
  await shown(page).getByRole('button', { name: 'Login' }).click();
  await expect(page).toHaveURL(/#\/login$/);
  await fillSignIn(page, 'expired@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/verifyuser$/);
  await leavePage(page);
  await expect(page).toHaveURL(/#\/login$/);
  await expect(page.getByText('Logged out successfully')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/expired@|token/);
});

test('what is told after sign-in comes one after the other', async ({ page, server }) => {
  await server.fault({
    path: 'api/admin/AppsVersion',
    body: '{"AppVersionDetail": {"AppVersion": "99.0.0"}}',
  });
  await page.goto('/#/login');
  const version = page.waitForResponse('**/api/admin/AppsVersion*', { timeout: 0 });
  await fillSignIn(page, 'ending@example.com', samplePassword);
  await (await version).finished();
  await idle(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toHaveCount(1);
  await expect(alert).toContainText('will expire in');
  await alert.getByRole('button', { name: 'later' }).click();
  await expect(alert).toContainText('A new version of App is available.');
});

test('a refused version check leaves the new session alone', async ({ page, server }) => {
  await server.fault({ path: 'api/admin/AppsVersion', status: 401 });
  await page.goto('/#/login');
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page.getByText('The server answered 401.')).toBeVisible();
  await expect(page).toHaveURL(/#\/schedule$/);
  expect(await page.evaluate(() => localStorage.getItem('auth_token'))).not.toBeNull();
});

test('the address is remembered only when asked for', async ({ page }) => {
  await page.goto('/#/login');
  await shown(page).getByText('Remember me').click();
  await fillSignIn(page, ' reader@example.com ', 'wrong');
  await expect(page.getByText('Incorrect Password')).toBeVisible();
  await page.reload();
  await expect(shown(page).getByRole('textbox', { name: 'Email' })).toHaveValue(
    'reader@example.com',
  );
  await expect(shown(page).getByRole('checkbox')).toBeChecked();
  await shown(page).getByText('Remember me').click();
  await fillSignIn(page, 'reader@example.com', 'wrong');
  await expect(page.getByText('Incorrect Password')).toBeVisible();
  await page.reload();
  await expect(shown(page).getByRole('textbox', { name: 'Email' })).toHaveValue('');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('reader@');
});

test('what is wrong with a field moves nothing', async ({ page, server }) => {
  await server.fault({ path: 'opi/user/getPincode', errCode: 'err_solr' });
  await page.setViewportSize({ width: 320, height: 700 });
  await page.goto('/#/signup');
  const fields = shown(page).getByRole('textbox');
  await expect(fields).toHaveCount(10);
  const places = () =>
    fields.evaluateAll((inputs) => {
      const [first, ...others] = inputs.map((input) => input.getBoundingClientRect().top);
      return others.map((top) => top - first);
    });
  const before = await places();
  for (const field of await fields.all()) {
    await field.fill('-');
    await field.blur();
  }
  await expect(page.getByText('Minimum 6 digits')).toBeVisible();
  expect(await places()).toEqual(before);
  await expect.poll(() => server.requests('opi/user/getPincode')).toHaveLength(1);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a new person registers, confirms the code and gets in', async ({ page, server }) => {
  await page.goto('/#/login');
  await shown(page).getByRole('button', { name: 'Create an Account' }).click();
  await expect(page).toHaveURL(/signup$/);
  const form = shown(page);
  const field = (name: string) => form.getByRole('textbox', { name, exact: true });
  const signUp = form.getByRole('button', { name: 'Sign Up' });
  const entries = {
    'First name': 'Ann',
    'Last name': 'Reader',
    Email: 'reader@example.com',
    'Mobile no': '9812345678',
    Password: 'a-long-password',
    'Confirm Password': 'a-long-password',
    'PIN code:': '411001',
    Address: '1 Quill Lane',
  };
  const fill = async () => {
    for (const [name, value] of Object.entries(entries)) await field(name).fill(value);
    await expect(field('State')).not.toHaveValue('');
  };
  await fill();
  await field('Password').fill('another-password');
  await expect(page.getByText('Password and confirm password must be same')).toBeVisible();
  await expect(signUp).toBeDisabled();
  await field('Password').fill('a-long-password');
  await signUp.click();
  await expect(page.getByText('Email is already registered with us')).toBeVisible();

  await field('Email').fill('unreferred@example.com');
  await signUp.click();
  await expect(page.getByText('unless you are referred by some other user.')).toBeVisible();
  // While it closes, the indicator still holds the keyboard.
  await expect(page.locator('ion-loading')).toHaveCount(0);

  await server.fault({ path: 'opi/user/registerM', body: '{"err_code": "success"}' });
  await signUp.click();
  await expect(page.getByText('Something went wrong, please retry again.')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(page).toHaveURL(/signup$/);
  await server.mend();

  await field('Email').fill('ann@example.com');
  await field('Email').press('Enter');
  await expect(page).toHaveURL(/otp-verify$/);
  expect(await findings(page)).toEqual([]);

  // Whoever loses the page for the code is told how to get there again.
  await page.reload();
  await page.goto('/#/login');
  await expect(page).toHaveURL(/login$/);
  await fillSignIn(page, 'ann@example.com', 'a-long-password');
  await expect(page.getByText('Sign up again with the same address')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await shown(page).getByRole('button', { name: 'Create an Account' }).click();
  await expect(page).toHaveURL(/signup$/);
  await fill();
  await field('Email').fill('ann@example.com');
  await field('Email').press('Enter');
  await expect(page).toHaveURL(/otp-verify$/);
  const code = shown(page).getByRole('textbox', { name: 'Verification Code' });
  await code.fill('111111');
  await code.press('Enter');
  await expect(page.getByText('The Otp that you have entered is incorrect.')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await code.fill('123456');
  await code.press('Enter');
  await expect(page.getByText('Registered Successfully. Please login.')).toBeVisible();
  await expect(page).toHaveURL(/login$/);
  await fillSignIn(page, 'ann@example.com', 'a-long-password');
  await expect(page.locator('ion-tab-bar')).toBeVisible();
});

test('a forgotten password is replaced', async ({ page }) => {
  await page.clock.install();
  await page.goto('/#/login');
  await shown(page).getByRole('button', { name: 'Forgot Password?' }).click();
  await expect(page).toHaveURL(/forgot$/);
  const email = shown(page).getByRole('textbox', { name: 'Enter Email' });
  const submit = shown(page).getByRole('button', { name: 'Submit' });
  await email.fill('nobody@example.com');
  await submit.click();
  await expect(page.getByText('This Email Id is not registered with us.')).toBeVisible();
  await email.fill('reader@example.com');
  await submit.click();

  const resend = shown(page).getByRole('button', { name: 'Resend OTP' });
  await expect(page.getByText(/OTP Expire in :0[01]:/)).toBeVisible();
  await expect(resend).toBeDisabled();
  await page.clock.runFor(61_000);
  await expect(page.getByText('OTP Expire in')).toBeHidden();
  await resend.click();
  await expect(page.getByText('OTP has been sent to your registered Mobile')).toBeVisible();
  await expect(resend).toBeDisabled();

  const code = shown(page).getByRole('textbox', { name: 'Verification Code' });
  await code.fill('123456');
  await code.press('Enter');
  await expect(page).toHaveURL(/forgot-password$/);
  expect(await findings(page)).toEqual([]);
  const form = shown(page);
  await form.getByRole('textbox', { name: 'Password', exact: true }).fill('a-new-password');
  await form.getByRole('textbox', { name: 'Confirm Password' }).fill('a-new-password');
  await form.getByRole('button', { name: 'Reset' }).click();
  await expect(page.getByText('Your password has been reset')).toBeVisible();
  await expect(page).toHaveURL(/login$/);
  await fillSignIn(page, 'reader@example.com', 'a-new-password');
  await expect(page.locator('ion-tab-bar')).toBeVisible();
});
