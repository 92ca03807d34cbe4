/*
 * Follows visitors and signed-in users through the start of the app: tutorial and banner,
 * dashboard, quick search, tabs and shop. Several tests make the server fail, drop or delay an
 * answer and check what the user is told and where the app goes. Such a fault is set before the
 * request it should hit, and waits for a response are registered before the step that triggers it.
 * Where something must not appear, the test first waits for an event after which it would have
 * shown.
 */
import { samplePassword } from '../server/sample-accounts';
import { expect, fillSignIn, idle, leavePage, pressBack, shown, signIn, test, title } from './app';

test('the tutorial and the banner greet a visitor once', async ({ page }) => {
  await page.goto('/');
  await expect(shown(page)).toContainText('free of charge for 7 days');
  await shown(page).getByText('Skip').click();
  await expect(page.getByRole('dialog', { name: 'Referral Bonus' })).toBeVisible();
  await page.locator('ion-modal').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Package Name')).toHaveCount(0);

  await page.reload();
  const record = shown(page)
    .getByRole('button', { name: /TAVRELONLINE/ })
    .first();
  await record.click();
  await expect(page.getByText('You need login to open the citation')).toBeVisible();
  // Checked only after the message has answered the tap. Right after the reload, a check for no
  // dialog could pass before the page had even started.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await shown(page).getByText('Login').click();
  await expect(page).toHaveURL(/#\/login$/);
});

test('a banner that has nothing to show does not open', async ({ page, server }) => {
  await server.fault({ path: 'opi/o/referral/bonus', status: 500 });
  // Registered before the page is opened, as the answer may come while the tutorial is still up. A
  // timeout of 0 keeps the wait from failing on its own in the meantime.
  const offer = page.waitForResponse('**/opi/o/referral/bonus', { timeout: 0 });
  await page.goto('/');
  await shown(page).getByText('Skip').click();
  // Waits for the body of the failed answer and then for the page to settle, so that finding no
  // modal or toast means something.
  await (await offer).finished();
  await idle(page);
  await expect(page.locator('ion-modal, ion-toast')).toHaveCount(0);
});

test('the last slide of the tutorial leads on by itself', async ({ page }) => {
  await page.goto('/');
  await shown(page).getByText('Continue').scrollIntoViewIfNeeded();
  await expect(page.getByText('Skip')).toBeHidden();
  await shown(page).getByText('Continue').click();
  await expect(page).toHaveURL(/#\/latest$/);
});

test('the quick search asks for the words, type and distance chosen', async ({ page, server }) => {
  await signIn(page);
  const box = shown(page).getByRole('searchbox');
  // Two letters, one short of the minimum that the message names.
  await box.fill('la');
  await shown(page).getByRole('button', { name: 'Search', exact: true }).click();
  await expect(page.getByText('Please search with minimum 3 character')).toBeVisible();
  // Back would first close the indicator of the sign-in.
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await pressBack(page);

  await shown(page).locator('ion-segment-button', { hasText: 'Proximity' }).click();
  const distance = shown(page).locator('ion-select');
  await distance.click();
  const choices = page.getByRole('dialog');
  // A trial click waits until the option could be clicked but does not choose it, so the next
  // check sees the choices fully open. The exact name keeps 12 from matching a longer number.
  await choices.getByRole('radio', { name: '12', exact: true }).click({ trial: true });
  // To a screen reader they are one group, not rows of a list.
  await expect(choices.getByRole('list')).toHaveCount(0);
  await choices.getByRole('radio', { name: '12', exact: true }).click();
  // The popover has to be gone before the segments beneath it are used.
  await expect(page.locator('ion-popover')).toHaveCount(0);
  // Going to another type and back shows that the distance is hidden, not forgotten.
  await shown(page).locator('ion-segment-button', { hasText: 'Any Word' }).click();
  await expect(distance).toHaveCount(0);
  await shown(page).locator('ion-segment-button', { hasText: 'Proximity' }).click();
  await expect(distance).toContainText('12');
  await box.fill('land notice');
  await box.press('Enter');
  await expect(page).toHaveURL(/#\/defaultresult$/);
  // The lookaheads accept the three parameters in any order, and the word boundaries keep 12 from
  // matching 120. The space must be sent as %20; a plus sign would not match.
  await expect
    .poll(async () => (await server.requests('api/search'))[0]?.query)
    .toMatch(/(?=.*\bproximity=12\b)(?=.*\bq=land%20notice\b)(?=.*\bsearchtype=proximity\b)/);

  await leavePage(page);
  await expect(box).toHaveValue('land notice');
  await box.fill('lease');
  await shown(page).getByRole('button', { name: 'Search', exact: true }).click();
  // The first search is still on record, so the newest entry is looked at here rather than entry
  // 0.
  await expect
    .poll(async () => (await server.requests('api/search')).at(-1)?.query)
    .toMatch(/\bq=lease\b/);
});

test('a tab starts afresh, and the bar hides beneath other pages', async ({ page }) => {
  await signIn(page);
  const bar = page.locator('ion-tab-bar');
  // Typed only to be missed later: the box must be empty when the user returns from another tab.
  await shown(page).getByRole('searchbox').fill('bail');
  await shown(page).getByText('Nominal').click();
  await expect(page).toHaveURL(/#\/nominal$/);
  await expect(bar).toBeHidden();
  await leavePage(page);
  await expect(bar).toBeVisible();

  // Tab moves from History to its neighbour and Space opens it, so each of the two can be reached
  // on its own by keyboard.
  await bar.getByRole('tab', { name: 'History' }).focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page).toHaveURL(/#\/bookmark$/);
  // Leaving a tab leads to the dashboard first; only from there does leaving ask whether to exit.
  await leavePage(page);
  await expect(page).toHaveURL(/#\/schedule$/);
  await expect(shown(page).getByRole('searchbox')).toHaveValue('');
  await leavePage(page);
  await expect(page.getByText('Are you sure you want to exit?')).toBeVisible();
});

test('the dashboard tells of a lost network and recovers', async ({ page, server }) => {
  await signIn(page);
  await server.fault({ path: 'opi/ecitation', drop: true });
  await page.reload();
  await expect(shown(page).getByText('No Internet Connection')).toBeVisible();
  // The server has to answer again before Retry is tapped, or the same notice would remain.
  await server.mend();
  await shown(page).getByText('Retry').click();
  await expect(shown(page).getByText('No Internet Connection')).toBeHidden();
  await shown(page)
    .getByRole('button', { name: /TAVRELONLINE/ })
    .click();
  await expect(page).toHaveURL(/#\/remarkcitationdetail\/.*TAVRELONLINE/);
  // The case is still there after a reload.
  const name = await title(page).innerText();
  await page.reload();
  await expect(title(page)).toHaveText(name);
});

test('a server that is down is told of once', async ({ page, server }) => {
  await server.fault({ path: 'opi/ecitation', errCode: 'err_solr' });
  await server.fault({ path: 'opi/user/FreeTrailMSG', errCode: 'err_solr' });
  // Both waits stand ready before the page is opened. The trailing star allows for a query after
  // the path.
  const answers = ['ecitation*', 'user/FreeTrailMSG*'].map((path) =>
    page.waitForResponse(`**/opi/${path}`),
  );
  await page.goto('/');
  // With both failures in, a second alert would have had its cause. One tap on Ok must therefore
  // leave none behind.
  await Promise.all(answers);
  await expect(page.getByRole('alertdialog')).toContainText('Server Down');
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('when all subscriptions have expired, the user reads so where one can buy', async ({
  page,
  server,
}) => {
  // Signing in happens while the server still answers normally; the expiry is met on the reload.
  await signIn(page);
  await server.fault({ path: 'opi/ecitation', errCode: 'err_sub_100' });
  await page.reload();
  const notice = page.getByText('All Subscriptions has been expired');
  const header = shown(page).locator('ion-header');
  // Between two pages a header has no place.
  await expect
    .poll(async () => {
      // A box is null while its element is not visible, so both are needed before they are
      // compared. With a header at 0 that is 56 high, the notice must start below 56.
      const [text, bar] = await Promise.all([notice.boundingBox(), header.boundingBox()]);
      return !!text && !!bar && text.y > bar.y + bar.height;
    })
    .toBe(true);
  await expect(page).toHaveURL(/#\/verifyuser$/);
  await expect(shown(page).getByText('reader@example.com')).toBeVisible();
  await shown(page).getByRole('button', { name: 'Buy Subscription' }).click();
  await expect(
    shown(page).getByRole('button', { name: 'Comprehensive', exact: true }),
  ).toBeVisible();
  // Once the fault is lifted, a fresh start must no longer end on the page that reports the
  // expiry.
  await server.mend();
  await page.goto('/');
  await page.reload();
  await expect(page).toHaveURL(/#\/latest$/);
});

test('an earlier session’s late answer does not end the new one', async ({ page, server }) => {
  const atStart = page.waitForResponse('**/opi/ecitation*', { timeout: 0 });
  await page.goto('/#/contact');
  // The request made at the start has to be over first, since the hold below catches one request
  // only and is meant for the one of the first sign-in.
  await atStart;
  await server.hold({ path: 'opi/ecitation', errCode: 'err_sub_100', times: 1 });
  const asked = page.waitForRequest('**/opi/ecitation*', { timeout: 0 });
  await signIn(page);
  // Takes the promise of the response without awaiting it. The answer is held until release, so
  // waiting here would stall the test.
  const late = (await asked).response();
  await page.goto('/#/login');
  await fillSignIn(page, 'court@example.com', samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  // Released only when the second session is on its dashboard, so the expiry of the first one
  // arrives late.
  await server.release();
  await (await late)!.finished();
  await idle(page);
  // Had the late error been heeded, the app would have gone to the page for expired subscriptions,
  // as in the test before.
  await expect(page).toHaveURL(/#\/schedule$/);
});

test('a double tap opens a page once', async ({ page }) => {
  await page.goto('/#/login');
  await shown(page).getByRole('button', { name: 'Forgot Password?' }).dblclick();
  await expect(page).toHaveURL(/#\/forgot$/);
  // Leaving once must be enough to return to the login; a page opened twice would still show
  // itself.
  await leavePage(page);
  await expect(page).toHaveURL(/#\/login$/);
  await shown(page).getByRole('button', { name: 'Create an Account' }).click();
  await shown(page).getByRole('button', { name: 'Terms & Conditions' }).dblclick();
  await expect(page.getByText('Your account', { exact: true })).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(1);
});

test('the citations move on after one was read', async ({ page }) => {
  await signIn(page);
  const slide = shown(page).locator('citation-slider button');
  await slide.tap();
  await expect(page).toHaveURL(/#\/remarkcitationdetail\//);
  await leavePage(page);
  await expect(page).toHaveURL(/#\/schedule$/);
  // Read after the return, so the change awaited next has to happen while the dashboard is in view
  // again.
  const citation = await slide.innerText();
  await expect(slide).not.toContainText(citation);
});

test('beside the shop, each tab keeps what was done in it, and pictures turn by themselves', async ({
  page,
}) => {
  // The offer to visitors would lie over the shop.
  await page.addInitScript(() => localStorage.setItem('kept:seen', '"true"'));
  await page.goto('/#/home');
  const frame = page.locator('tab-frame');
  const shop = frame.locator('ion-tab-button').last();
  // While the citations load, their indicator may take the keyboard.
  await expect(frame.getByText('TAVRELONLINE').first()).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await frame.getByRole('tab', { name: 'Latest citations' }).press('ArrowRight');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/#\/shoppingpage$/);
  // Playwright's touchscreen can tap but not drag, so the touch events are sent through the
  // browser's debugging protocol, which needs Chromium.
  const touch = await page.context().newCDPSession(page);
  const swipe = async (over: string, by: number) => {
    const area = frame.locator(over).first();
    // Once it lies still, with nothing above it.
    await area.hover();
    const { x, y, width, height } = (await area.boundingBox())!;
    // The finger travels the distance "by" around the centre in eight equal steps. With 200 it
    // starts 100 pixels left of the centre, moves 25 at a time and ends 100 to the right.
    const at = (step: number) => [{ x: x + width / 2 + (by * step) / 8, y: y + height / 2 }];
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: object[]) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as never });
    await send('touchStart', at(-4));
    for (let step = -3; step <= 4; step++) await send('touchMove', at(step));
    await send('touchEnd', []);
  };
  // A swipe over the pictures must stay with them. The same movement over the category page
  // further down changes the tab.
  await swipe('banner-slider .window', 200);
  await expect(frame.locator('banner-slider')).toBeVisible();
  await frame.getByRole('button', { name: 'Commentaries' }).click();
  await expect(page).toHaveURL(/#\/category/);
  // A touch ends unheard when what it began on gives way to the products.
  await expect(frame.locator('page-category product-card').first()).toBeVisible();
  // Holds the category that was opened, so the last check can tell a kept tab from one that starts
  // over.
  const kept = page.url();
  await swipe('page-category ion-content', 200);
  await expect(page).toHaveURL(/#\/latest$/);
  await shop.click();
  await expect(page).toHaveURL(kept);
});
