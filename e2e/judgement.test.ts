/*
 * Drives the page of a single case in a browser: reading on through a list, following citations,
 * resizing the text, fetching a PDF, and meeting refusals, lost networks and late answers. Most
 * tests begin with openCase, which signs in and puts the case over the dashboard, then look at the
 * page in front. Some set a fault on the server or hold a reply back behind a promise before the
 * step that needs it. Several also count the requests received, to show that something was not
 * fetched again or not asked for at all.
 */
import type { Page } from '@playwright/test';
import {
  expect,
  idle,
  leavePage,
  pressBack,
  setAnimationSpeed,
  shown,
  signIn,
  test,
  title,
} from './app';

const linked = '10039';
const citation = '1953 (1) TSC 5';
const notSubscribed = '11068';

/** Signs in and opens a case over the dashboard. */
async function openCase(page: Page, id = linked, email?: string): Promise<void> {
  await signIn(page, email);
  // Changing just the part after # does not load the app anew, so the dashboard stays beneath for
  // Back to return to.
  await page.goto(`/#/exploredetails/${id}`);
  await expect(page).toHaveURL(new RegExp(`exploredetails/${id}$`));
}

const judgement = (page: Page) => shown(page).getByRole('region', { name: 'Judgement' });

test('reading on from a list, with the words searched for marked', async ({ page, server }) => {
  await signIn(page);
  await shown(page).getByRole('searchbox').fill('saffron costs');
  await shown(page).getByRole('searchbox').press('Enter');
  const rows = shown(page).locator('case-row');
  // nth counts from zero: the third row is opened below, and this is the citation of the fourth,
  // which Next should show.
  const next = await rows.nth(3).locator('.citation').textContent();
  await rows.nth(2).locator('.citation').click();

  // Locators are looked up afresh at each use, so marks also covers the case that Next brings.
  const marks = judgement(page).locator('.highlight');
  await expect(marks.filter({ hasText: /^saffron$/ }).first()).toBeAttached();
  // Reading to the end first gives the check after Next its meaning: the new heading is in view if
  // the next case starts at its top.
  await judgement(page).locator('h3').last().scrollIntoViewIfNeeded();
  await shown(page).getByRole('button', { name: 'Next' }).click();
  await expect(shown(page).getByRole('heading', { level: 2 })).toBeInViewport();
  await expect(title(page)).toHaveText(next!.trim());
  await expect(marks.first()).toBeAttached();
  // A second page of the same context shares the stored session but not the first page's memory,
  // so the address alone has to lead to the case reached with Next.
  const reloaded = await page.context().newPage();
  await reloaded.goto(page.url());
  await expect(title(reloaded)).toHaveText(next!.trim());
  await reloaded.close();
  // From the fourth case, three steps back reach the first (4, 3, 2, 1), where Prev has nowhere to
  // go.
  await shown(page).getByRole('button', { name: 'Prev' }).click();
  await shown(page).getByRole('button', { name: 'Prev' }).click();
  await shown(page).getByRole('button', { name: 'Prev' }).click();
  await expect(shown(page).getByRole('button', { name: 'Prev' })).toBeDisabled();
  await expect(shown(page).getByText('1 of 10')).toBeVisible();

  // Counted before leaving, so that an equal number afterwards shows the list came back without a
  // second search.
  const searches = await server.requests('api/search');
  await leavePage(page);
  await expect(rows.first()).toBeVisible();
  expect(await server.requests('api/search')).toHaveLength(searches.length);
});

test('a link leads to the cited case and back to the line being read', async ({ page, server }) => {
  await openCase(page);
  await expect(title(page)).toHaveText(citation);
  const link = judgement(page).getByRole('link', { name: '1952 (2) PENNEX 42' });
  await link.scrollIntoViewIfNeeded();
  const place = await link.boundingBox();
  await link.click();
  await expect(title(page)).toHaveText('1952 (2) PENNEX 42');
  await expect(judgement(page)).toBeVisible();
  await shown(page).getByRole('link').first().click();
  await expect(judgement(page)).toBeHidden();
  await leavePage(page);
  // One request for each link followed: the cited case, then the first link on its page. Polled,
  // as the second may not have arrived yet.
  await expect.poll(() => server.requests('api/case/citation')).toHaveLength(2);
  await leavePage(page);
  await expect(title(page)).toHaveText(citation);
  await expect.poll(() => link.boundingBox()).toEqual(place);
  // The first case is asked for by id and counted apart from the two citation requests; a single
  // request means that coming back did not load it again.
  expect(await server.requests('api/case')).toHaveLength(1);
});

test('the line being read stays while the text grows or the phone is turned', async ({ page }) => {
  await openCase(page);
  const line = judgement(page).getByText('The claimants pointed to the skid marks');
  await line.evaluate((element) => element.scrollIntoView());
  const before = await line.boundingBox();
  await shown(page).getByRole('button', { name: 'Larger text' }).click();
  // The growth is awaited first; measured sooner, the position could be that of the old layout and
  // prove nothing.
  await expect.poll(async () => (await line.boundingBox())!.height).toBeGreaterThan(before!.height);
  // Measured anew at each poll. A line that stood at 100 and now stands at 120 is 20 away and
  // passes; at 130 it would fail.
  const away = async () => Math.abs((await line.boundingBox())!.y - before!.y);
  await expect.poll(away).toBeLessThan(30);
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(away).toBeLessThan(30);
});

test('equal citations and history open cases beneath their popover', async ({ page }) => {
  await openCase(page);
  await shown(page).getByRole('button', { name: 'Equal Citation' }).click();
  const popover = page.locator('ion-popover');
  await popover.getByText('1953 (1) PENNEX 24').click();
  await expect(popover).toHaveCount(0);
  await expect(title(page)).toHaveText('1953 (1) PENNEX 24');
  await leavePage(page);
  await expect(title(page)).toHaveText(citation);

  await shown(page).getByRole('button', { name: 'Judicial History' }).click();
  await expect(popover).toContainText('Referred to - 1952 (2) PENNEX 42');
  await popover.getByLabel('Close').click();
  await expect(popover).toHaveCount(0);
});

test('a PDF comes in the columns chosen, and a refusal is told', async ({ page, server }) => {
  await openCase(page);
  const askForPdf = async () => {
    const pdf = shown(page).getByRole('button', { name: 'PDF' });
    await expect(pdf).toBeEnabled();
    // Both clicks happen in one script run, before a sheet can be used. Two sheets would offer two
    // such buttons, and the strict click below would fail. As evaluate does not wait for an
    // enabled button, the line above does.
    await pdf.evaluate((button: HTMLElement) => [button.click(), button.click()]);
    await page.getByRole('button', { name: 'Two Column' }).click();
    await expect(page.locator('ion-action-sheet')).toHaveCount(0);
  };
  // Waiting starts before the clicks, since a download that began earlier would be missed.
  const download = page.waitForEvent('download');
  await askForPdf();
  expect((await download).suggestedFilename()).toBe(`${citation}.pdf`);
  const [{ query, headers }] = await server.requests('api/case/pdf');
  // Compared as raw text, so the order of the parameters and the encoding of @ as %40 count too.
  expect(query).toBe(`id=${linked}&type=twocolumn&user=reader%40example.com&mobileAccess=1`);
  // No double quote may follow Bearer, so a token sent as a JSON string would fail here.
  expect(headers['authorization']).toMatch(/^Bearer [^"]+$/);

  await server.fault({ path: 'api/case/pdf', errCode: 'err_refused' });
  await askForPdf();
  await expect(page.getByText('Something went wrong')).toBeVisible();
});

test('a free trial is told the price before it pays', async ({ page, server }) => {
  const downloads: unknown[] = [];
  page.on('download', (download) => downloads.push(download));
  await openCase(page, linked, 'trial@example.com');
  const askForPdf = async () => {
    await shown(page).getByRole('button', { name: 'PDF' }).click();
    await page.getByRole('button', { name: 'One Column' }).click();
    await expect(page.getByRole('alertdialog')).toContainText('Price of this PDF: Rs. 59');
  };
  await askForPdf();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await askForPdf();
  // Proceeding opens a modal instead of fetching the file. Back closes it, and the last two checks
  // hold for both rounds, the cancelled and the confirmed one.
  await page.getByRole('button', { name: 'proceed' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(page.locator('ion-modal')).toBeVisible();
  await pressBack(page);
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(downloads).toEqual([]);
  expect(await server.requests('api/case/pdf')).toEqual([]);
});

test('a case outside the subscription offers the plans', async ({ page }) => {
  await openCase(page, notSubscribed);
  await page.getByRole('button', { name: 'later' }).click();
  await expect(page).toHaveURL(/#\/schedule$/);
  await page.goto(`/#/exploredetails/${notSubscribed}`);
  await page.getByRole('button', { name: 'buy' }).click();
  await expect(page).toHaveURL(/#\/product$/);
  await leavePage(page);
  await expect(shown(page).getByText('not part of your subscription')).toBeVisible();
  // From here on the case is requested under the id 10039 instead of 11068, so Retry receives one
  // that may be read, as if a plan had been bought. The escaped question mark keeps
  // api/case/citation out.
  await page.route(/api\/case\?/, (route) =>
    route.continue({ url: route.request().url().replace(notSubscribed, linked) }),
  );
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(judgement(page)).toBeVisible();
});

test('a refusal that comes on the way back is left unsaid', async ({ page }) => {
  await signIn(page);
  let refuse = () => {};
  // The executor runs at once, so refuse is already the resolver when it is called; the empty
  // function merely gives it a first value.
  const refused = new Promise<void>((resolve) => (refuse = resolve));
  await page.route('**/api/case?*', async (route) => {
    await refused;
    await route.fulfill({ json: { err_code: 'err_not_subscribed' } });
  });
  const asked = page.waitForRequest('**/api/case?*');
  await page.goto(`/#/exploredetails/${notSubscribed}`);
  await asked;
  // Once the page can be tapped, it has come to rest.
  await shown(page).getByRole('button', { name: 'Back', exact: true }).click({ trial: true });
  await setAnimationSpeed(page, 0.2);
  const answer = page.waitForResponse('**/api/case?*');
  await pressBack(page);
  // Called straight after Back, so that the refusal arrives while the page is still leaving.
  refuse();
  // Without waiting for the answer and then for idle, the count of zero could pass before a dialog
  // had its chance to open.
  await answer;
  await expect(page).toHaveURL(/#\/schedule$/);
  await idle(page);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a dialog whose code comes late opens over no other page', async ({ page }) => {
  await openCase(page);
  const bookmarks = shown(page).getByRole('button', { name: 'Add to bookmarks' });
  await expect(bookmarks).toBeEnabled();
  let send = () => {};
  const sent = new Promise<void>((resolve) => (send = resolve));
  await page.route('**/chunk-*.js', async (route) => {
    await sent;
    await route.continue();
  });
  const asked = page.waitForRequest('**/chunk-*.js');
  await bookmarks.click();
  // The click has asked for the dialog's code, which is now held, so Back leaves the case instead
  // of closing a dialog.
  await asked;
  await pressBack(page);
  await expect(page).toHaveURL(/#\/schedule$/);
  send();
  // A page opened after it needs code of its own; Back would close the dialog first.
  await shown(page).getByText('Nominal').click();
  await expect(page).toHaveURL(/#\/nominal$/);
  await pressBack(page);
  await expect(page).toHaveURL(/#\/schedule$/);
});

test('a lost network can be tried again, an ended session leads to the sign-in', async ({
  page,
  server,
}) => {
  // Set before the case is opened; openCase still succeeds, because it checks the address and not
  // the content.
  await server.fault({ path: 'api/case', drop: true });
  await openCase(page);
  await expect(shown(page).getByText('No Internet Connection')).toBeVisible();
  await server.mend();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(judgement(page)).toBeVisible();

  const equal = shown(page).getByRole('button', { name: 'Equal Citation' });
  await server.fault({ path: 'api/citation/equal', drop: true });
  await equal.click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  await expect(page.locator('ion-popover')).toHaveCount(0);

  // This has to take the place of the drop set on the same path above, as there is no mend between
  // them.
  await server.fault({ path: 'api/citation/equal', status: 401 });
  await equal.click();
  await expect(page).toHaveURL(/#\/login$/);
  await expect(page.locator('ion-popover')).toHaveCount(0);
});
