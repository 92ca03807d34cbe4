/*
 * Drives the filter sheet above a list of search results and checks that the total in the title
 * follows what was chosen. The tests search for "land", read the number of hits offered beside a
 * value, apply that value and expect the same number at the end of the title. The sheet is opened
 * anew for every change, so the helpers pass locators, which Playwright resolves again at each
 * use.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, shown, signIn, test, title } from './app';

const sheet = (page: Page) => page.locator('page-schedule-filter');

/**
 * The last check is a gate: a filter must not be opened until the first ten results are in. Only
 * the page size is fixed here; the total may be any number.
 */
async function search(page: Page, text: string): Promise<void> {
  await signIn(page);
  const box = shown(page).getByRole('searchbox');
  await box.fill(text);
  await box.press('Enter');
  await expect(title(page)).toHaveText(/Displaying 10 of \d+/);
}

/**
 * A note without digits gives NaN, which matches no title, so a missing count fails the test
 * instead of passing as zero.
 */
async function valueOf(row: Locator): Promise<{ name: string; hits: number }> {
  const hits = Number((await row.locator('ion-note').textContent())?.match(/\d+/)?.[0]);
  return { name: (await row.getByRole('checkbox').innerText()).trim(), hits };
}

async function openSection(page: Page, heading: string): Promise<void> {
  await shown(page).getByRole('button', { name: 'Filters' }).click();
  await sheet(page).getByRole('button', { name: heading }).click();
}

test('a court is ticked, joined by a second one and taken back', async ({ page }) => {
  await search(page, 'land');
  await openSection(page, 'Courts');
  const rows = sheet(page).locator('facet-row');
  // Both counts are read before the first click, because the expected totals are built from what
  // the unfiltered search offered.
  const [first, second] = [await valueOf(rows.nth(1)), await valueOf(rows.nth(2))];
  await rows.nth(1).click();
  await expect(title(page)).toHaveText(new RegExp(`of ${first.hits}$`));

  await openSection(page, 'Courts');
  await rows.filter({ hasText: second.name }).click();
  // Courts are joined by "or": with 30 and 12 hits the title must end in "of 42". The closing $
  // keeps 42 from matching 421.
  await expect(title(page)).toHaveText(new RegExp(`of ${first.hits + second.hits}$`));

  await openSection(page, 'Courts');
  const ticked = sheet(page).getByRole('checkbox', { name: first.name });
  await expect(ticked).toBeChecked();
  await ticked.click();
  await expect(title(page)).toHaveText(new RegExp(`of ${second.hits}$`));
});

test('View More adds several values at once', async ({ page }) => {
  await search(page, 'land');
  await openSection(page, 'Courts');
  await sheet(page).getByRole('button', { name: 'View More' }).click();
  const picker = page.locator('modal-page');
  const rows = picker.locator('facet-row');
  await expect(rows.nth(6)).toBeVisible();

  // More than the ten that come with the list.
  await expect(rows.nth(11)).toBeAttached();
  let hits = 0;
  for (const at of Array.from({ length: 11 }, (_, index) => index + 1)) {
    hits += (await valueOf(rows.nth(at))).hits;
    await rows.nth(at).click();
  }
  // Read before Ok, so that the eleventh ticked value can be compared with its row in the sheet.
  const last = await valueOf(rows.nth(11));
  await picker.getByRole('button', { name: 'Ok' }).click();
  await expect(title(page)).toHaveText(new RegExp(`of ${hits}$`));

  await openSection(page, 'Courts');
  const offered = sheet(page).locator('facet-row');
  // Eleven values were ticked, so twelve rows with an unticked last one leave room for them all.
  await expect(offered).toHaveCount(12);
  expect(await valueOf(offered.filter({ hasText: last.name }))).toEqual(last);
  await expect(offered.last().getByRole('checkbox')).not.toBeChecked();
  await expect(sheet(page).getByRole('button', { name: 'View More' })).toBeVisible();
});

test('a range of years tells its cases before it is applied', async ({ page }) => {
  await search(page, 'land');
  await shown(page).getByRole('button', { name: 'Filters' }).click();
  await sheet(page).getByRole('slider').first().press('ArrowRight');
  const line = sheet(page).getByText(/Selected From \d+ To \d+ Year Found Cases \d+/);
  // The line holds three numbers, such as 1951, 2020 and 37; the last is the count.
  const hits = (await line.textContent())?.match(/\d+/g)?.at(-1);
  await sheet(page)
    .getByRole('button', { name: /^Apply/ })
    .click();
  await expect(title(page)).toHaveText(new RegExp(`of ${hits}$`));
});

test('a text narrows the results, is taken back alone and recalled later', async ({ page }) => {
  await search(page, 'land');
  const all = (await title(page).textContent()) ?? '';
  const filters = shown(page).getByRole('button', { name: 'Filters' });
  const text = sheet(page).getByRole('textbox', { name: 'Search within results' });

  await filters.click();
  await text.fill('Tenant');
  await text.press('Enter');
  await expect(title(page)).toHaveText(/Displaying \d+ of \d+/);
  await expect(title(page)).not.toHaveText(all);

  await filters.click();
  await sheet(page).getByRole('checkbox', { name: 'tenant' }).click();
  await expect(title(page)).toHaveText(all);

  await filters.click();
  await sheet(page).getByRole('button', { name: 'Previous search' }).click();
  // "Tenant" was typed, but toHaveValue respects case, so the recalled text must be in lower case.
  await expect(text).toHaveValue('tenant');
  await text.press('Enter');
  await expect(title(page)).not.toHaveText(all);
  await filters.click();
  await sheet(page).getByRole('button', { name: 'Reset' }).click();
  await expect(title(page)).toHaveText(all);
});
