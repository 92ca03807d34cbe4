/*
 * Drives the validation page in a real browser and checks which requests a choice sends, where the
 * app ends and what it tells the user. The table ROADS holds the cases, and one loop turns each
 * entry into a test. Two further tests cover leaving the page while a reply is pending, and
 * cancelling. Pages are reached through open, and sentTo turns the server's record of requests
 * into plain objects to compare with the expected ones.
 */
import type { Locator, Page } from '@playwright/test';
import { accountByEmail } from '../server/account-store';
import type { Fault } from '../server/dev/faults';
import { answer, closeIndicator, expect, idle, shown, test, type Server } from './app';
import { findings } from './scan';

const VERIFY = 'opi/mobile/verification';
const REGISTER = 'opi/user/mobile/register';
const RESEND = 'opi/user/mobile/resendotp';

const confirmed = 'reader@example.com';
const unconfirmed = 'new@example.com';
const REGISTERED = 'Your Account has been registered.';

/**
 * Serves both as the form handed to the page and as the expected body of a registration, so a test
 * also proves that the fields arrive unchanged.
 */
const recordOf = (email: string) => ({
  email,
  password: 'a-long-password',
  repassword: 'a-long-password',
  pincode: '411001',
});
const emails = (email = 'ann@example.com') => ({
  type: 'email',
  user: [confirmed, unconfirmed],
  formdata: recordOf(email),
});

/** No control leads to the page and its address tells nothing, so it is given its parameters here. */
async function open(page: Page, params: object): Promise<void> {
  await page.goto('/#/signup');
  await expect(shown(page).getByRole('button', { name: 'Sign Up' })).toBeVisible();
  // The page is first opened bare, only to get hold of its component. Waiting for its text
  // matters: read too early, the active view would still be the sign-up page.
  await page.goto('/#/validatemobileemail');
  await expect(page.getByText('Nobody is being registered.')).toBeVisible();
  await page.locator('ion-nav#app').evaluate(
    async (stack: HTMLIonNavElement, given) => {
      const { component } = (await stack.getActive())!;
      await stack.pop();
      await stack.push(component, given);
    },
    { err_code: 'These are on record.', ...params },
  );
}

const goOn = (page: Page) => shown(page).getByRole('button', { name: /^(SIGNUP|LOGIN)$/ });

/** The second tap must send nothing more, and close no further page. */
const tapTwice = (button: Locator) =>
  button.evaluate((inner) => {
    // The role finds the button inside the shadow root, whereas the click is meant for the Ionic
    // element around it.
    const { host } = inner.getRootNode() as ShadowRoot;
    // Both clicks are timed inside the page, so the second one comes even if the first has already
    // covered or closed it. A Playwright click would wait for the button to be reachable.
    for (const pause of [0, 10]) setTimeout(() => (host as HTMLElement).click(), pause);
  });

async function sentTo(server: Server): Promise<Record<string, object[]>> {
  // A path gets a key only once something was sent to it, so `{}` means silence, and a request
  // sent twice shows as a list of two.
  const sent: Record<string, object[]> = {};
  for (const path of [VERIFY, REGISTER, RESEND]) {
    for (const { body } of await server.requests(path)) {
      (sent[path] ??= []).push(Object.fromEntries(new URLSearchParams(body)));
    }
  }
  return sent;
}

interface Road {
  readonly name: string;
  readonly params: object;
  /**
   * The label of the radio button, masked as the page shows it: 9700000011 becomes 97******11.
   */
  readonly row: string;
  readonly fault?: Fault;
  /** Asked for only afterwards, since the accounts are made anew for each flow. */
  readonly sent: () => Record<string, object[]>;
  readonly ends: 'login' | 'successfullpage' | 'signup';
  readonly told: string;
  /** What the sign-in is filled with. */
  readonly email?: string;
}

/**
 * The id is made a string because form bodies are read back as text.
 */
const resent = () => [{ id: String(accountByEmail(unconfirmed)!.id), email: unconfirmed }];

const ROADS: readonly Road[] = [
  {
    name: 'a number on record',
    params: { type: 'mobile', user: ['9812345678', '9700000011'] },
    row: '97******11',
    sent: () => ({}),
    ends: 'login',
    told: 'Email already exist please login to continue',
    email: '9700000011',
  },
  {
    name: 'a verified address',
    params: emails(),
    row: 'Old rea***@example.com',
    sent: () => ({ [VERIFY]: [{ email: confirmed }] }),
    ends: 'login',
    told: 'Login with your registered email and proceed',
    email: confirmed,
  },
  {
    name: 'an unverified address',
    params: emails(),
    row: `Old ${unconfirmed}`,
    sent: () => ({ [VERIFY]: [{ email: unconfirmed }], [RESEND]: resent() }),
    ends: 'successfullpage',
    told: REGISTERED,
  },
  {
    name: 'a new address',
    params: emails(),
    row: 'New ann@example.com',
    sent: () => ({ [REGISTER]: [recordOf('ann@example.com')] }),
    ends: 'successfullpage',
    told: REGISTERED,
  },
  {
    name: 'an address registered once more',
    params: emails(unconfirmed),
    row: `New ${unconfirmed}`,
    // The address has an account that is not yet confirmed, so registering it again leads on to a
    // resent code.
    sent: () => ({ [REGISTER]: [recordOf(unconfirmed)], [RESEND]: resent() }),
    ends: 'successfullpage',
    told: REGISTERED,
  },
  {
    name: 'a refused registration',
    params: emails(confirmed),
    row: 'New rea***@example.com',
    sent: () => ({ [REGISTER]: [recordOf(confirmed)] }),
    ends: 'signup',
    told: 'Something went wrong, please retry again.',
  },
  {
    name: 'a code that is not sent again',
    params: emails(),
    row: `Old ${unconfirmed}`,
    fault: { path: RESEND, errCode: 'err_refused' },
    // The refused resend still counts as sent; only the ending differs from the unverified address
    // above.
    sent: () => ({ [VERIFY]: [{ email: unconfirmed }], [RESEND]: resent() }),
    ends: 'signup',
    told: 'Something went wrong please retry again.',
  },
];

for (const { name, params, row, fault, sent, ends, told, email } of ROADS) {
  test(`validating ${name} ends at ${ends}`, async ({ page, server }) => {
    // Set before the page opens, so that it is in place when the resend goes out.
    if (fault) await server.fault(fault);
    await open(page, params);
    await shown(page).getByRole('radio', { name: row }).click();
    await tapTwice(goOn(page));
    await expect(page.getByText(told)).toBeVisible();
    await expect(page).toHaveURL(new RegExp(`#/${ends}$`));
    if (email)
      await expect(shown(page).getByRole('textbox', { name: /e-?mail/i })).toHaveValue(email);
    // Retried as a whole, because the message and the new address can appear before the server's
    // record is complete.
    await expect(async () => expect(await sentTo(server)).toEqual(sent())).toPass();
    await expect(page.locator('ion-loading')).toHaveCount(0);
  });
}

test('validating asks for a choice, and pulls nobody back who has gone on', async ({
  page,
  server,
}) => {
  await open(page, emails());
  expect(await findings(page)).toEqual([]);
  await goOn(page).click();
  await answer(page, 'Select atleast one Category');
  await shown(page).getByRole('radio', { name: 'New ann@example.com' }).click();
  // Keeps the reply back, so that the user can leave while the registration is still pending.
  await server.hold({ path: REGISTER });
  await goOn(page).click();
  await closeIndicator(page);
  await page.goto('/#/aboutus');
  await expect(shown(page).locator('ion-title')).toHaveText('About Mervanto');
  // Listening starts before the release; otherwise the reply could slip past unseen.
  const answered = page.waitForResponse(`**/${REGISTER}`);
  await server.release();
  await (await answered).finished();
  // Gives the app time to act on the reply. Checked at once, the address would prove nothing.
  await idle(page);
  await expect(page).toHaveURL(/aboutus$/);
});

test('a validation that is cancelled closes its own page alone', async ({ page, server }) => {
  await open(page, emails());
  await tapTwice(shown(page).getByRole('button', { name: 'Cancel' }));
  await expect(page.locator('page-validatemobileemail')).toHaveCount(0);
  // A click succeeds only if the sign-up page is still there and uncovered, which a second closing
  // would have prevented.
  await shown(page).getByRole('textbox', { name: 'First name' }).click();
  await expect(page).toHaveURL(/signup$/);
  expect(await sentTo(server)).toEqual({});
});
