/*
 * Takes a signed-in reader through the list of found cases: searching, reading on, sorting,
 * filtering, and opening a case and coming back. The title, such as "Displaying 10 of 25", is
 * mostly what tells that a reply has been drawn, so the flows wait for it before they act on the
 * rows. Faults set on the server shape the replies, and its record of requests shows what was
 * asked.
 */
import type { Page } from '@playwright/test';
import { expect, leavePage, shown, signIn, test, title } from './app';

test.beforeEach(({ page }) => signIn(page));

async function search(page: Page, words: string): Promise<void> {
  await shown(page).getByRole('searchbox').fill(words);
  await shown(page).getByRole('searchbox').press('Enter');
}

const rows = (page: Page) => page.locator('case-row');

/** Scrolls on, as a reader would, until that text stands on the page. */
async function scrollUntil(page: Page, text: string): Promise<void> {
  await page.mouse.move(200, 600);
  await expect(async () => {
    // Going up a little first makes the way down a real movement even when the list already stands
    // at its end. The short wait below lets `toPass` scroll again soon if the text has not come.
    await page.mouse.wheel(0, -300);
    await page.mouse.wheel(0, 20_000);
    await expect(shown(page).getByText(text)).toBeVisible({ timeout: 700 });
  }).toPass();
}

async function choose(page: Page, control: string, option: string): Promise<void> {
  const name = new RegExp(`^${control}`);
  const button = page.getByRole('button', { name });
  await shown(page).locator('ion-select').filter({ has: button }).click();
  await page.getByRole('radio', { name: option }).click();
}

test('a search is read to its end, sorted, and left for a case and back', async ({
  page,
  server,
}) => {
  await search(page, 'lighthouse');
  await expect(title(page)).toHaveText('Displaying 10 of 25');
  await expect(rows(page).first().locator('.highlight')).toHaveText('lighthouse');
  await scrollUntil(page, 'Displaying 25 of 25');

  await choose(page, 'Sort by', 'Judgement Date');
  await expect(title(page)).toHaveText('Displaying 10 of 25');
  const newest = await rows(page).first().locator('.citation').innerText();
  // Reading to the end again moves the title away from "Displaying 10 of 25". Without it, the
  // check after the change of order would hold at once, on the old list.
  await scrollUntil(page, 'Displaying 25 of 25');
  await choose(page, 'Order', 'Ascending');
  await expect(title(page)).toHaveText('Displaying 10 of 25');
  await expect(rows(page).first().locator('.citation')).not.toHaveText(newest);

  // Counted before the case is opened; the same number after coming back shows that the list was
  // kept and not searched for again.
  const asked = (await server.requests('api/search')).length;
  await rows(page).nth(2).locator('.citation').click();
  await expect(page).toHaveURL(/#\/exploredetails\//);
  await leavePage(page);
  await expect(title(page)).toHaveText('Displaying 10 of 25');
  expect(await server.requests('api/search')).toHaveLength(asked);
});

test('a further block that fails is told, and asked for again', async ({ page, server }) => {
  await search(page, 'lighthouse');
  // The first block must be in before the fault is set, or the search itself would fail instead of
  // the block after it.
  await expect(rows(page)).toHaveCount(10);
  await server.fault({ path: 'api/search', status: 500 });
  await scrollUntil(page, 'Something went wrong');
  await server.mend();
  await scrollUntil(page, 'Displaying 25 of 25');
  await expect(shown(page).getByText('Something went wrong')).toBeHidden();
  const ids = await rows(page).locator('.citation').allTextContents();
  // 25 different citations mean that the retry neither skipped a block nor added one twice.
  expect(new Set(ids).size).toBe(25);
});

test('a note’s markup does not run', async ({ page }) => {
  await search(page, 'tamarind');
  await expect(rows(page)).toHaveCount(1);
  expect(await rows(page).innerHTML()).not.toMatch(/<script|onerror|javascript:/i);
});

test('a filter narrows the list, and is undone even when it leaves nothing', async ({ page }) => {
  const sheet = page.locator('ion-modal');
  const openFilters = () => shown(page).getByRole('button', { name: 'Filters' }).click();
  const tickFirstCourt = async () => {
    await openFilters();
    await sheet.getByText('Courts', { exact: true }).click();
    await sheet.locator('facet-row').first().click();
  };
  await search(page, 'sickle');
  await expect(title(page)).toHaveText('Displaying 10 of 72');

  await tickFirstCourt();
  await expect(title(page)).toHaveText('Displaying 10 of 25');
  await openFilters();
  await sheet.getByLabel('Search within results').fill('zeppelin');
  await sheet.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(title(page)).toHaveText('Cases');
  await expect(shown(page).getByText('No cases found.')).toBeVisible();

  await tickFirstCourt();
  await expect(sheet).toHaveCount(0);
  await openFilters();
  await sheet.getByRole('button', { name: 'Reset' }).click();
  await expect(title(page)).toHaveText('Displaying 10 of 72');
});

test('today’s judgements say so when there are none', async ({ page, server }) => {
  await server.fault({ path: 'opi/ecitation', body: '{"err_code": "success", "citation": []}' });
  // The `goto` below changes only the part after the #, which keeps the running app; the reload
  // makes it start anew with the fault in force.
  await page.reload();
  await page.goto('/#/aajka');
  await page.getByRole('alertdialog').getByRole('button').click();
  await expect(shown(page).getByText('No cases found.')).toBeVisible();
});
