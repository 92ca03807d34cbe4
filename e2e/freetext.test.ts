/*
 * Exercises the free text form: which conditions it sends, how an earlier search is brought back,
 * and how its option lists cope with the keyboard and a failed load. Each test opens the form
 * after signing in and keeps one locator for it, even across a visit to the results. What was sent
 * is judged by the requests the server recorded rather than by the page.
 */
import type { Locator, Page } from '@playwright/test';
import {
  choose,
  expect,
  openList,
  leavePage,
  pressBack,
  shown,
  signIn,
  test,
  type Server,
} from './app';

async function openForm(page: Page): Promise<Locator> {
  await signIn(page);
  await page.goto('/#/freetext');
  await expect(shown(page).getByText('Free Text Search')).toBeVisible();
  return shown(page);
}

/** The conditions of the newest search that reached the server. */
async function newestSearch(server: Server, count: number): Promise<Record<string, string[]>> {
  // Waiting for an exact number makes sure that the last entry is the search just made. A total
  // that has already gone past it never matches.
  await expect.poll(async () => (await server.requests('api/search')).length).toBe(count);
  const query = new URLSearchParams((await server.requests('api/search')).at(-1)?.query);
  // getAll keeps repeated keys, so two courts give two values, and a condition that was not sent
  // gives an empty array.
  return Object.fromEntries(
    ['q', 'feature', 'courts', 'startyear', 'endyear'].map((key) => [key, query.getAll(key)]),
  );
}

test('a search by words, court and years is repeated with two taps', async ({ page, server }) => {
  const form = await openForm(page);
  const field = (name: string) => form.getByRole('button', { name });
  await choose(page, field('Court:'), 'Supreme Court');
  await choose(page, field('Court:'), 'High Court Of Aranpur');
  await choose(page, field('From Year:'), '2010');
  await choose(page, field('To Year:'), '2020');
  await expect(form.getByText('Multi Year')).toBeHidden();
  await form.getByRole('searchbox').fill('appeal');
  const search = form.getByRole('button', { name: 'Search', exact: true });
  // Both clicks run in one script call, leaving the page no time to redraw between them. Two
  // Playwright clicks would be too slow to test this; one request is expected all the same.
  await search.evaluate((button: HTMLElement) => [button.click(), button.click()]);

  const sent = await newestSearch(server, 1);
  expect(sent).toMatchObject({ q: ['appeal'], startyear: ['2010'], endyear: ['2020'] });
  expect(sent['courts']).toHaveLength(2);

  await leavePage(page);
  await expect(form.getByRole('searchbox')).toHaveValue('');
  // The form is emptied first, so that the courts seen after PREVIOUS can only come from the
  // stored search.
  await form.getByRole('button', { name: 'Reset' }).click();
  await form.getByRole('button', { name: 'PREVIOUS' }).click();
  await expect(form.getByText('Supreme Court, High Court Of Aranpur')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('ftsWord'))).toBe('["appeal"]');
  await search.click();
  // Compares all five conditions, the empty ones included, with the first search.
  expect(await newestSearch(server, 2)).toEqual(sent);
});

test('a year taken back is any year, and a range found later lies within single years', async ({
  page,
  server,
}) => {
  const form = await openForm(page);
  const field = (name: string) => form.getByRole('button', { name });
  await choose(page, field('From Year:'), '2010');
  await field('From Year:').click();
  await openList(page).getByRole('button', { name: 'Clear' }).click();
  await expect(openList(page)).toBeHidden();
  await form.getByRole('searchbox').fill('land');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  // toMatchObject also compares the length of arrays, so [] demands that no startyear was sent at
  // all.
  expect(await newestSearch(server, 1)).toMatchObject({ q: ['land'], startyear: [] });

  await leavePage(page);
  await form.getByRole('button', { name: 'Reset' }).click();
  for (const year of ['2012', '2018']) await choose(page, field('Multi Year'), year);
  await form.getByRole('searchbox').fill('land');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  const title = shown(page).locator('ion-title');
  await expect(title).toHaveText(/ of \d+$/);
  const found = (await title.textContent())!;
  await shown(page).getByRole('button', { name: 'Filters' }).click();
  await page.getByRole('button', { name: 'Apply 2012–2018' }).click();
  // The third search: one for the cleared year, one for the two single years, and now the range.
  expect(await newestSearch(server, 3)).toMatchObject({ startyear: ['2012'], endyear: ['2018'] });
  // The range 2012 to 2018 must not bring in cases of the years between, so the total stays as it
  // was with the two single years.
  await expect(title).toHaveText(found);
});

test('one of several is chosen by keyboard alone', async ({ page }) => {
  const form = await openForm(page);
  await form.getByRole('button', { name: 'From Year:' }).focus();
  await page.keyboard.press('Enter');
  const years = openList(page).getByRole('radio');
  await expect(years.first()).toBeVisible();
  const third = (await years.nth(2).textContent())!.trim();
  await openList(page).getByRole('searchbox').focus();
  // The number of stops between the search box and the options is left open: Tab is pressed until
  // the first option has the focus. The short timeout keeps each try brief.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(years.first()).toBeFocused({ timeout: 200 });
  }).toPass();
  // Two steps down from the first option reach index 2, the one whose text was read above.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(openList(page)).toBeHidden();
  await expect(form.getByText(third, { exact: true })).toBeVisible();
});

test('a list that cannot be loaded says so and asks again', async ({ page, server }) => {
  const form = await openForm(page);
  // Only one request fails, so the one sent by Retry gets a proper answer.
  await server.fault({ path: 'api/search/suggest', status: 500, times: 1 });
  await form.getByRole('button', { name: 'Court:' }).click();
  const list = openList(page);
  await expect(list.getByText('Something went wrong')).toBeVisible();
  await list.getByRole('button', { name: 'Retry' }).click();
  await list.getByRole('searchbox').fill('aran');
  await expect(list.getByRole('checkbox').first()).toHaveAccessibleName('High Court Of Aranpur');
  // Back must close the list alone and leave the form beneath it open.
  await pressBack(page);
  await expect(list).toBeHidden();
  await expect(form).toBeVisible();
});
