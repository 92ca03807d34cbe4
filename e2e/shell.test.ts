/*
 * Drives the menus, the way back, reloads, the swipe and the keyboard focus in a running app. The
 * tests of the two menus take their rows from the app's own menuRows, so a row added there is
 * walked without a change here. Errors of the page are gathered from before the first load and
 * compared with an empty list after each test, so a test can fail although its own steps passed.
 */
import type { Page } from '@playwright/test';
import { menuRows, type PageInterface } from '../src/app/menu-rows';
import { segmentOf } from '../src/providers/page-names';
import { expect, leavePage, pressBack, setAnimationSpeed, shown, signIn, test } from './app';

const question = (page: Page) => page.getByRole('alertdialog', { name: /want to exit/ });

/** Opens each row, of a group its last, and goes back from the page. */
async function walk(page: Page, rows: readonly PageInterface[]): Promise<void> {
  await setAnimationSpeed(page, 20);
  const menu = page.locator('ion-menu.hydrated');
  await expect(menu).toBeAttached();
  const tap = (title: string) => menu.locator('ion-item').getByText(title, { exact: true }).click();
  for (const row of rows) {
    // A plain row stands for itself. For a group the last entry is taken, and the group has to be
    // unfolded before that entry can be tapped.
    const { title, name } = row.rows?.at(-1) ?? row;
    await shown(page).getByRole('button', { name: 'Menu' }).click();
    if (row.rows) {
      await tap(row.title);
      await expect(menu.getByRole('button', { name: row.title, expanded: true })).toBeVisible();
    }
    await tap(title);
    await expect(menu).toBeHidden();
    // The tabs page is found at schedule and not at a segment of its own; the other rows must have
    // a name, or there is no address to expect.
    const address = name === 'TabsPage' ? 'schedule' : segmentOf(name!);
    await expect(page).toHaveURL(new RegExp(`#/${address}$`));
    const tabs = page.locator('ion-tab-bar');
    // Back from the tabs page must raise the question. From elsewhere the tab bar or the question
    // will do, and first() keeps the locator to one element when both are there.
    const back = name === 'TabsPage' ? question(page) : tabs.or(question(page)).first();
    await leavePage(page);
    await expect(back).toBeVisible();
    // A question left open would cover the Menu button that the next round needs.
    if (await question(page).isVisible()) await pressBack(page);
    await expect(question(page)).toBeHidden();
  }
}

let errors: string[];

test.beforeEach(async ({ page }) => {
  // The list is shared by the whole module, so without a new one the errors of one test would fail
  // the next.
  errors = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  page.on('console', (entry) => entry.type() === 'error' && errors.push(entry.text()));
  // An init script runs before the app's own scripts on each load, so the flags are there after a
  // reload too.
  await page.addInitScript(() => {
    localStorage.setItem('kept:hasSeenTutorial', '"true"');
    // The offer to visitors would take the place of the question.
    localStorage.setItem('kept:seen', '"true"');
  });
  await page.goto('/');
  await expect(page.locator('ion-menu.hydrated')).toBeAttached();
});

test.afterEach(() => expect(errors).toEqual([]));

test('every row of the visitors’ menu opens its page, and Back leads on', async ({ page }) => {
  await walk(page, menuRows.loggedOutMenu);
});

test('every row of the subscribers’ menu opens its page, and Back leads on', async ({ page }) => {
  await signIn(page);
  // Logging out would end the session that the remaining rows need, so that row is left out here
  // and tapped last.
  await walk(
    page,
    menuRows.loggedInMenu.filter(({ logsOut }) => !logsOut),
  );
  await shown(page).getByRole('button', { name: 'Menu' }).click();
  await page.locator('ion-menu').getByText('Logout').click();
  await expect(page.getByText('Logged out successfully')).toBeVisible();
  await expect(page).toHaveURL(/#\/latest$/);
  expect(await page.evaluate(() => localStorage.getItem('auth_token'))).toBeNull();
});

test('a page opened at its address survives a reload, with a way back', async ({ page }) => {
  await page.goto('/#/contact');
  await page.reload();
  await expect(page).toHaveURL(/#\/contact$/);
  await expect(shown(page).getByRole('button', { name: 'Back' })).toBeVisible();
  // The first step back leads to the latest list and not out of the app; the second raises the
  // question.
  await leavePage(page);
  await expect(page).toHaveURL(/#\/latest$/);
  await expect(shown(page).getByText('TAVRELONLINE').first()).toBeVisible();
  await leavePage(page);
  await expect(question(page)).toBeVisible();
  await pressBack(page);
  await expect(question(page)).toBeHidden();
});

test('the browser’s Back leaves a page opened by typing its address', async ({ page }) => {
  const title = shown(page).getByRole('heading', { level: 1 });
  await expect(title).toHaveText('Mervanto');
  // A change of the hash alone loads no new document, so these addresses become history entries of
  // the running app.
  await page.goto('/#/contact');
  await expect(title).toHaveText('Contact Us');
  await page.goto('/#/privacy');
  await expect(title).toHaveText('Privacy Policy');
  await page.goBack();
  await expect(title).toHaveText('Contact Us');
  await page.goBack();
  await expect(title).toHaveText('Mervanto');
});

test('a page that a reload cannot bring back gives way to the list it was chosen in', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/#/judge');
  await shown(page)
    .getByRole('button', { name: /^Hon\./ })
    .first()
    .click();
  await expect(page).toHaveURL(/#\/judgedetail$/);
  // The address names no judge, so after a reload nothing in it tells whose details to show.
  await page.reload();
  await expect(page).toHaveURL(/#\/judge$/);
  await expect(
    shown(page)
      .getByRole('button', { name: /^Hon\./ })
      .first(),
  ).toBeVisible();
});

test('a swipe opens the menu, Escape closes it, and a wide window keeps it open', async ({
  page,
}) => {
  const menu = page.locator('ion-menu');
  const row = menu.getByText('Contact Us');
  await expect(shown(page).getByText('TAVRELONLINE').first()).toBeVisible();
  const touch = await page.context().newCDPSession(page);
  const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x) => ({ x, y: 400 })) });
  await move('touchStart', 5);
  // Eleven moves of one finger, from 30 to 280 in steps of 25; touchEnd is then sent without a
  // point, as the protocol asks.
  for (let x = 30; x <= 280; x += 25) await move('touchMove', x);
  await move('touchEnd');
  await expect(row).toBeInViewport();
  // Escape is pressed again until the menu hides, since one press may come too early.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(menu).toBeHidden({ timeout: 500 });
  }).toPass();

  await page.setViewportSize({ width: 1280, height: 800 });
  await expect(row).toBeInViewport();
  await row.click();
  await expect(page).toHaveURL(/#\/contact$/);
  await expect(row).toBeInViewport();
});

test('the focus follows the user from page to page and back to the row', async ({ page }) => {
  await signIn(page);
  await shown(page).getByRole('searchbox').fill('saffron costs');
  await page.keyboard.press('Enter');
  await expect(shown(page).getByRole('heading', { name: 'Displaying' })).toBeFocused();

  const row = shown(page).locator('case-row button.text').nth(2);
  await row.focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/exploredetails/);
  const title = shown(page).getByRole('heading', { level: 1 });
  await expect(title).toBeFocused();
  // A choice hides the page from a screen reader, and gives the focus back.
  const pdf = shown(page).getByRole('button', { name: 'PDF' });
  await expect(pdf).toBeEnabled();
  await pdf.press('Enter');
  await page.getByRole('button', { name: 'Cancel' }).focus();
  // A search by role passes over what is hidden from a screen reader, so the count falls to zero
  // although the heading is still in the document.
  await expect(title).toHaveCount(0);
  await page.keyboard.press('Enter');
  await expect(pdf).toBeFocused();
  await leavePage(page);
  await expect(row).toBeFocused();
});
