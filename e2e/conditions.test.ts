import type { Locator, Page } from '@playwright/test';
import { expect, pressBack, shown, signIn, test } from './app';

async function choose(page: Page, field: Locator, name: string, typed = name): Promise<void> {
  await field.click();
  const list = page.locator('ion-modal:not(.overlay-hidden)');
  await list.getByRole('searchbox').fill(typed);
  await list.getByText(name, { exact: true }).click();
  const done = list.getByRole('button', { name: /^Done/ });
  if (await done.isVisible()) await done.click();
  await expect(list).toBeHidden();
}

async function openForm(page: Page, address: string, title: string): Promise<Locator> {
  await page.goto(`/#/${address}`);
  await expect(shown(page).getByText(title, { exact: true })).toBeVisible();
  return shown(page);
}

test('a bail case of a judge under a section is found from what is remembered of it', async ({
  page,
  server,
}) => {
  await signIn(page);
  await shown(page).getByRole('button', { name: 'Any Condition' }).click();
  const form = shown(page);
  const field = (name: string) => form.getByRole('button', { name }).first();

  await choose(page, field('From Year:'), '2010');
  await field('Acts').click();
  await choose(
    page,
    field('Act Name:'),
    'Criminal Courts (Procedure) Code (9 of 1949)',
    'criminal proc',
  );
  await choose(page, field('Section(s):'), '439');
  await choose(page, field('Judge:'), 'Ishaan Ambalkar', 'ambal');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(shown(page).getByText('Displaying 2 of 2')).toBeVisible();

  const [{ query }] = await server.requests('api/search');
  expect(Object.fromEntries(new URLSearchParams(query))).toMatchObject({
    feature: 'acs',
    startyear: '2010',
    sections: 'criminalcourtsprocedurecode9of1949:439',
    judges: 'Ishaan Ambalkar',
  });

  await pressBack(page);
  await expect(form.getByText('Ishaan Ambalkar')).toBeHidden();
  await form.getByRole('button', { name: 'Reset' }).click();
  await form.getByRole('searchbox').fill('lighthouse');
  await page.keyboard.press('Enter');
  await expect(shown(page).getByText('Displaying 10 of 25')).toBeVisible();
});

test('a photocopied page leads to its report and the equivalents in other journals', async ({
  page,
}) => {
  await signIn(page);
  const form = await openForm(page, 'equalcitation', 'Equivalent Citation');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(page.getByText('Journal is Required')).toBeVisible();
  await page.getByRole('button', { name: 'hide' }).click();

  await choose(page, form.getByRole('button', { name: 'Journal:' }), 'Tavrel Supreme Court');
  await choose(page, form.getByRole('button', { name: 'Year:' }), '2018');
  await choose(page, form.getByRole('button', { name: 'Page No:' }), '88');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  const found = shown(page);
  await expect(found.getByText('Found total 1')).toBeVisible();
  await expect(found.locator('small')).toHaveCount(3);
  const citation = (await found.locator('.list-row span').textContent()) ?? '';
  await found.getByRole('button', { name: citation }).click();
  await expect(shown(page).getByText('Equivalent Citation', { exact: true })).toBeVisible();
  await shown(page).getByRole('button', { name: citation }).click();
  await expect(shown(page).getByText(citation).first()).toBeVisible();
  await expect(page).toHaveURL(/remarkcitationdetail/);
});

test('the citation index lists the reports of a page and brings a search back', async ({
  page,
  server,
}) => {
  await signIn(page);
  const form = await openForm(page, 'citationindex', 'Citation Index Search');
  await choose(page, form.getByRole('button', { name: 'Journal:' }), 'Tavrel Supreme Court');
  await choose(page, form.getByRole('button', { name: 'Court:' }), 'Supreme Court');
  await choose(page, form.getByRole('button', { name: 'Year:' }), '2018');
  await form.getByRole('textbox', { name: 'Page No:' }).fill('88');
  await page.keyboard.press('Enter');
  await expect(shown(page).getByText('Displaying 1 of 1')).toBeVisible();

  await pressBack(page);
  await form.getByRole('button', { name: 'Reset' }).click();
  await expect(form.getByText('2018')).toBeHidden();
  await form.getByRole('button', { name: 'PREVIOUS' }).click();
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(shown(page).getByText('Displaying 1 of 1')).toBeVisible();
  const searches = (await server.requests('api/citation')).map(({ query }) => query);
  const [first, second] = searches.filter((query) => query.includes('offset=0'));
  expect(second).toBe(first);

  await shown(page).getByRole('button', { name: 'Equal Citation' }).click();
  await expect(page.getByText('Equal Citations')).toBeVisible();
});

test('a page number is looked up in the ticked journals, or in none that has it', async ({
  page,
}) => {
  await signIn(page);
  for (const [number, result] of [
    ['88', /Found total \d+/],
    ['999999', 'Nothing found.'],
  ] as const) {
    const form = await openForm(page, 'pagesearch', 'Page Number Search');
    await form.getByRole('textbox', { name: 'Page No:' }).fill(number);
    await page.keyboard.press('Enter');
    await expect(shown(page).getByText(result)).toBeVisible();
    await pressBack(page);
  }
});
