/*
 * Fills in the search forms that work by conditions, journals and pages, and checks both what the
 * reader then sees and what the server was asked. A flow opens a form by its address, chooses from
 * lists that lie over it, searches, and often comes back to see what the form has kept. Requests
 * are recorded per test, so the first or last one of a path can be tied to a step, provided that
 * the flow has first waited for its result.
 */
import type { Locator, Page } from '@playwright/test';
import { choose, expect, leavePage, openList, pressBack, shown, signIn, test } from './app';

async function openForm(page: Page, address: string, title: string): Promise<Locator> {
  await page.goto(`/#/${address}`);
  await expect(shown(page).getByText(title, { exact: true })).toBeVisible();
  // This locator is looked up again at each use, so it means whichever page is on top at that
  // moment. After a search it points at the results, and a flow must go back before it uses the
  // form again.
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
  // Only a part of the name is typed, yet the entry chosen must bear the whole name.
  await choose(page, field('Judge:'), 'Ishaan Ambalkar', 'ambal');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(shown(page).getByText('Displaying 2 of 2')).toBeVisible();

  // The path is compared whole, so requests to `api/search/suggest`, which fill lists, are not
  // among these. The results are on the page by now, so the search has been recorded.
  const [{ query }] = await server.requests('api/search');
  // The section is sent together with its act: the act's name in lower case without spaces and
  // brackets, a colon, then 439. Parameters not named here are ignored by the comparison.
  expect(Object.fromEntries(new URLSearchParams(query))).toMatchObject({
    feature: 'acs',
    startyear: '2010',
    sections: 'criminalcourtsprocedurecode9of1949:439',
    judges: 'Ishaan Ambalkar',
  });

  await leavePage(page);
  await expect(form.getByText('Ishaan Ambalkar')).toBeVisible();
  // The same list, opened again and again, closes each time by itself.
  for (let times = 0; times < 3; times++) {
    await field('Judge:').click();
    // The list must be open before back is pressed, or the press would go to the form beneath and
    // leave it.
    await expect(openList(page)).toBeVisible();
    await pressBack(page);
    await expect(openList(page)).toBeHidden();
  }
  await expect(form.getByText('Ishaan Ambalkar')).toBeVisible();
  await form.getByRole('button', { name: 'Reset' }).click();
  await expect(form.getByText('Ishaan Ambalkar')).toBeHidden();
  // The 25 cases for this word alone show that no condition outlived the reset; any left in force
  // could make the number smaller.
  await form.getByRole('searchbox').fill('lighthouse');
  await form.getByRole('searchbox').press('Enter');
  await expect(shown(page).getByText('Displaying 10 of 25')).toBeVisible();
});

test('what is typed and ticked narrows the lists and the search alike', async ({
  page,
  server,
}) => {
  await signIn(page);
  const form = await openForm(page, 'any-conditionssearch', 'Any Condition Search');
  const strength = form.getByRole('textbox', { name: 'Bench Strength:' });
  await strength.fill('2');
  await form.getByText('Decision', { exact: true }).click();
  await form.getByText('Published').click();
  await choose(page, form.getByRole('button', { name: 'Judge:' }), 'Thomas Kolhatra');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  // The total must begin with a digit from 1 to 9, so "Displaying 0 of 0" does not pass.
  await expect(shown(page).getByText(/Displaying \d+ of [1-9]/)).toBeVisible();
  // The judge's list and the search itself must both have been asked with the same three
  // conditions. Where a path was never asked for, the empty query fails the comparison.
  for (const path of ['api/search/suggest', 'api/search']) {
    const { query = '' } = (await server.requests(path)).at(-1) ?? {};
    const sent = Object.fromEntries(new URLSearchParams(query));
    expect(sent).toMatchObject({ benchstrength: '2', decision: 'Y', citType: 'published' });
  }
  await leavePage(page);
  await expect(strength).toHaveValue('');
  // What was chosen is in force still, and shows.
  await expect(form.getByRole('checkbox', { name: 'Decision' })).toBeChecked();
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(shown(page).getByText(/Displaying \d+ of [1-9]/)).toBeVisible();
  const again = new URLSearchParams((await server.requests('api/search')).at(-1)?.query);
  // The strength was only typed and is gone, so its parameter must be absent altogether, not sent
  // empty; the judge and the decision were chosen and are sent again.
  expect([again.get('judges'), again.get('decision'), again.has('benchstrength')]).toEqual([
    'Thomas Kolhatra',
    'Y',
    false,
  ]);
});

test('a photocopied page leads to its report and the equivalents in other journals', async ({
  page,
  server,
}) => {
  await signIn(page);
  const form = await openForm(page, 'equalcitation', 'Equivalent Citation');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(page.getByText('Journal is Required')).toBeVisible();
  // Reads the parameters of the latest request below `api/citation/`. Before there is one it gives
  // empty parameters, so that it can be polled while the request is still to come.
  const newest = async (path: string) => {
    const { query } = (await server.requests(`api/citation/${path}`)).at(-1) ?? {};
    return new URLSearchParams(query);
  };
  await form.getByRole('button', { name: 'Journal:' }).click();
  const journals = openList(page);
  await journals.getByRole('searchbox').fill('Tavrel Supreme Court');
  // Whoever chooses before typing has paused has asked for nothing.
  await expect
    .poll(async () => (await newest('journalDropdown')).get('q'))
    .toBe('tavrel supreme court');
  await journals.getByText('Tavrel Supreme Court', { exact: true }).click();
  await expect(page.getByText('Journal is Required')).toBeHidden();
  await choose(page, form.getByRole('button', { name: 'Year:' }), '2018');
  await choose(page, form.getByRole('button', { name: 'Page No:' }), '88');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  const found = shown(page);
  await expect(found.getByText('Found total 1')).toBeVisible();
  expect((await newest('journalYears')).get('journals')).toBe('tavrel supreme court');
  // No volume was chosen, so the parameter is left out.
  expect((await newest('journalEquallist')).has('volume')).toBe(false);
  await expect(found.locator('small')).toHaveCount(3);
  const citation = (await found.locator('.list-row span').textContent()) ?? '';
  // A role's name given as text matches any part of a name; this check demands that the citation
  // is the button's whole name.
  await expect(found.getByRole('button', { name: citation })).toHaveAccessibleName(citation);
  await found.getByRole('button', { name: citation }).click();
  await expect(shown(page).getByText('Equivalent Citation', { exact: true })).toBeVisible();
  await shown(page).getByRole('button', { name: citation }).click();
  await expect(shown(page).getByText(citation).first()).toBeVisible();
  await expect(page).toHaveURL(/remarkcitationdetail/);
});

test('equivalents opened without a search lead to the form, and a whole journal is counted whole', async ({
  page,
}) => {
  await signIn(page);
  const empty = await openForm(page, 'equalcitationdetail', 'Nothing has been searched for yet.');
  await empty.getByRole('button', { name: 'Search' }).click();
  const form = shown(page);
  await choose(page, form.getByRole('button', { name: 'Journal:' }), 'Tavrel Supreme Court');
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  // At least four digits: the total counts the whole journal, although only the first 100 reports
  // are listed.
  await expect(shown(page).getByText(/Found total \d{4}/)).toBeVisible();
  await expect(shown(page).getByText(/These are the first 100\./)).toBeVisible();
});

test('the citation index lists the reports of a page and brings a search back', async ({
  page,
  server,
}) => {
  await signIn(page);
  const form = await openForm(page, 'citationindex', 'Citation Index Search');
  await choose(page, form.getByRole('button', { name: 'Journal:' }), 'Tavrel Supreme Court');
  // What is chosen already may be chosen again.
  await choose(page, form.getByRole('button', { name: 'Journal:' }), 'Tavrel Supreme Court');
  await choose(page, form.getByRole('button', { name: 'Court:' }), 'Supreme Court');
  await choose(page, form.getByRole('button', { name: 'Year:' }), '2018');
  await form.getByRole('textbox', { name: 'Page No:' }).fill('88');
  await form.getByRole('textbox', { name: 'Page No:' }).press('Enter');
  await expect(shown(page).getByText('Displaying 1 of 1')).toBeVisible();

  await leavePage(page);
  await form.getByRole('button', { name: 'Reset' }).click();
  // The form must be seen empty first, so that what the next search sends can only come from
  // PREVIOUS.
  await expect(form.getByText('2018')).toBeHidden();
  await form.getByRole('button', { name: 'PREVIOUS' }).click();
  await form.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(shown(page).getByText('Displaying 1 of 1')).toBeVisible();
  const searches = (await server.requests('api/citation')).map(({ query }) => query);
  // Each search begins at offset 0 and further blocks have other offsets, so the filter leaves one
  // query per search: the one filled in by hand, then the one brought back. They must agree to the
  // letter, order of parameters included.
  const [first, second] = searches.filter((query) => query.includes('offset=0'));
  expect(second).toBe(first);

  await shown(page).getByRole('button', { name: 'Equal Citation' }).click();
  await expect(page.getByText('Equal Citations')).toBeVisible();
});

test('a page number is looked up in the ticked journals, or in none that has it', async ({
  page,
}) => {
  await signIn(page);
  const form = await openForm(page, 'pagesearch', 'Page Number Search');
  const field = form.getByRole('textbox', { name: 'Page No:' });
  for (const [number, result] of [
    ['88', /Found total \d+/],
    ['999999', 'Nothing found.'],
  ] as const) {
    await field.fill(number);
    await field.press('Enter');
    await expect(shown(page).getByText(result)).toBeVisible();
    // The field is looked up on the page on top, so the second number can be typed only once the
    // form is back.
    await leavePage(page);
  }
});

/** The steps that a reader takes in the older form; of lists of one name the last is meant. */
function olderForm(page: Page, form: Locator) {
  const tap = (name: string) => form.getByText(name, { exact: true }).click();
  return {
    tap,
    // Names match in part and regardless of case, so "Year:" also finds "From year:" and "To
    // year:"; taking the last settles which is meant.
    pick: (list: string, name: string) =>
      choose(page, form.getByRole('button', { name: list }).last(), name),
    write: (name: string, text: string) => form.getByRole('textbox', { name }).fill(text),
    /** Searches, comes back and answers how many cases there were. */
    count: async () => {
      // The exact name keeps this from also finding "Previous Search".
      await form.getByRole('button', { name: 'Search', exact: true }).click();
      const title = shown(page).getByText(/Found total \d+ of \d+/);
      // From "Found total 10 of 37" this takes 37. What follows " of " must be a bare number, or
      // the result is NaN and no comparison with it holds.
      const found = Number((await title.textContent())?.split(' of ')[1]);
      await shown(page).getByRole('button', { name: 'Back', exact: true }).click();
      // The results must be gone before the caller goes on, since its next step looks for the form
      // on top.
      await expect(title).toBeHidden();
      return found;
    },
  };
}

type Step = (form: ReturnType<typeof olderForm>) => Promise<void>;

/**
 * Each key completes the title of a flow, and its steps add up: none is undone before the next.
 * Every step must leave fewer cases than the one before, so only the last may come down to none.
 */
const STEPS: Readonly<Record<string, readonly Step[]>> = {
  'journals, courts, years and acts': [
    ({ tap }) => tap('Dorwick'),
    ({ pick }) => pick('Court:', 'SUPREME COURT'),
    ({ pick }) => pick('From year:', '1990'),
    ({ pick }) => pick('To year:', '2010'),
    ({ pick }) => pick('Act:', 'Criminal Courts (Procedure) Code (9 of 1949)'),
    ({ pick }) => pick('Sections:', '439'),
  ],
  'the bench and the date': [
    ({ pick }) => pick('Bench type:', 'DIVISIONAL BENCH'),
    ({ pick }) => pick('Bench place:', 'Rajpeth'),
    ({ tap }) => tap('Decision'),
    ({ pick }) => pick('Month:', 'March'),
    ({ pick }) => pick('Day:', '25'),
  ],
  'parties and result': [
    ({ pick }) => pick('Appellant:', 'Kotmala Sugar Works Ltd.'),
    ({ pick }) => pick('Respondent:', 'Malabari & Sons'),
    ({ pick }) => pick('Case Result:', 'Appeal dismissed'),
    ({ pick }) => pick('Year:', '2015'),
  ],
  'a judge': [
    ({ pick }) => pick('Judge:', 'Anand Belgaonkar'),
    ({ write }) => write('Bench strength:', '2'),
  ],
  'words and a party': [
    async ({ write, tap }) => {
      // The words and the way they are matched make one step, because the count is compared only
      // after both.
      await write('Search text:', 'interim bail');
      await tap('Any word');
    },
    ({ tap }) => tap('Head Note'),
    ({ pick }) => pick('Any nominal:', 'State of Belmara'),
  ],
};

for (const [what, steps] of Object.entries(STEPS)) {
  test(`the older form narrows the search by ${what}`, async ({ page }) => {
    await signIn(page);
    const form = olderForm(page, await openForm(page, 'anycondition', 'Any Condition Search'));
    // The count without any condition is what the first step is measured against.
    let before = await form.count();
    for (const [at, step] of steps.entries()) {
      await step(form);
      const now = await form.count();
      // Strictly fewer: a condition that the form shows but does not send would leave the count
      // equal and fail here. Steps are numbered from 1 in the message.
      expect(now, `after step ${at + 1}`).toBeLessThan(before);
      before = now;
    }
  });
}

test('the older form brings its oldest search back whole', async ({ page, server }) => {
  await signIn(page);
  const first = await openForm(page, 'anycondition', 'Any Condition Search');
  const { tap, pick, write, count } = olderForm(page, first);
  await tap('Dorwick');
  await tap('Decision');
  await tap('Head Note');
  await tap('All words');
  await tap('<');
  await write('Bench strength:', '3');
  await write('Search text:', 'bail');
  await pick('Court:', 'SUPREME COURT');
  await pick('Act:', 'Criminal Courts (Procedure) Code (9 of 1949)');
  await pick('Sections:', '439');
  await pick('Month:', 'March');
  const found = await count();
  await first.getByRole('button', { name: 'Reset' }).click();
  // A search without conditions comes between, so that the one brought back later is not simply
  // the latest.
  await count();

  // After a reload nothing is left in the page's memory; the search can come back only from what
  // was stored. The server's record of requests goes on.
  await page.reload();
  const again = shown(page);
  await again.getByRole('button', { name: 'Previous Search' }).click();
  await expect(again.getByText('March')).toBeVisible();
  // The tap unticked this journal, which is also why the same tap narrows the search in the steps
  // above. A form merely set back to its start would show it ticked.
  await expect(again.getByRole('checkbox', { name: 'Dorwick' })).not.toBeChecked();
  await expect(again.getByRole('radio', { name: 'Head Note' })).toBeChecked();
  expect(await olderForm(page, again).count()).toBe(found);
  const searches = (await server.requests('api/search')).map(({ query }) => query);
  // Three searches began at offset 0: the full one, the one after the reset, which is passed over,
  // and the one brought back.
  const [before, , repeated] = searches.filter((query) => query.includes('offset=0'));
  expect(repeated).toBe(before);
});

test('the cases that refer to a party are listed and sorted', async ({ page, server }) => {
  await signIn(page);
  const form = await openForm(page, 'casereffered', 'Case Referred');
  await form.getByRole('textbox', { name: 'Citation/Nominal:' }).fill('Kotmala');
  await form.getByRole('textbox', { name: 'Citation/Nominal:' }).press('Enter');
  await expect(shown(page).getByText(/Found total 10 of \d+/)).toBeVisible();
  await shown(page).getByText('Sort By').click();
  await page.getByRole('radio', { name: 'Courts' }).click();
  // The new request follows the choice after a moment, so the latest query is polled until it
  // carries the sorting. The pattern also fixes the order: the party first, the sorting later.
  await expect
    .poll(async () => (await server.requests('api/search')).at(-1)?.query)
    .toMatch(/referred=Kotmala.*sortby=ci_court&sortorder=DESC/);
});
