/*
 * Tests the indexes, such as judges, statutes, parties, advocates and a dictionary, from typing in
 * the search box to the judgements found. The usual path is to open an index after signing in,
 * narrow its rows, and compare both the page and the newest recorded request with what was chosen.
 * Rows arrive twenty at a time as the list is scrolled, which several tests use to reach further
 * pages. Others feed it malformed, dropped or late answers and check that the rows already shown
 * stay right.
 */
import type { Page } from '@playwright/test';
import { expect, idle, openList, leavePage, shown, signIn, test, title, type Server } from './app';

const rows = (page: Page) => shown(page).locator('.list-row');
const box = (page: Page) => shown(page).getByRole('searchbox');

/** Opens an index as the first page above the dashboard. */
async function openIndex(page: Page, address: string): Promise<void> {
  await signIn(page);
  await page.goto(`/#/${address}`);
  // Only asks that the list is in the document, not that it is visible, so the helper also serves
  // tests whose first request fails.
  await expect(shown(page).locator('index-list')).toBeAttached();
}

/** The values of these keys in the newest request. */
const newest = async (server: Server, path: string, ...keys: readonly string[]) => {
  // Before the first request the query is undefined and gives no values, so a poll simply goes on.
  // The values come back in the order of the keys asked for, not in that of the address.
  const query = new URLSearchParams((await server.requests(path)).at(-1)?.query);
  return keys.flatMap((key) => query.getAll(key));
};

test('a judge is found by three letters, and reading a case leads back to the same place', async ({
  page,
  server,
}) => {
  await openIndex(page, 'judge');
  // Sends one key at a time, as a person types, where fill would put in all three letters at once.
  await box(page).pressSequentially('amb');
  await expect(title(page)).toHaveText('Displaying 20 of 56');
  // Bringing the last of the twenty rows into view makes the list fetch the next twenty.
  await rows(page).last().scrollIntoViewIfNeeded();
  await expect(title(page)).toHaveText('Displaying 40 of 56');
  // Index 30 lies among the second twenty rows, so coming back to it needs more than the first
  // page to be restored.
  const judge = rows(page).nth(30);
  await judge.scrollIntoViewIfNeeded();
  const place = await judge.boundingBox();
  // The title is shown in the row but is not part of the name that the search sends.
  const name = (await judge.locator('span').first().textContent())!.replace('Hon. ', '');
  await judge.click();
  await expect(title(page)).toHaveText(/Displaying \d+ of \d+/);

  await shown(page).getByRole('button', { name: 'Filters' }).click();
  const sheet = page.locator('page-schedule-filter');
  await sheet.getByRole('button', { name: 'Courts' }).click();
  const court = sheet.locator('facet-row').first();
  const hits = (await court.locator('ion-note').textContent())?.match(/\d+/)?.[0];
  const courtName = (await court.getByRole('checkbox').textContent())!.trim();
  await court.click();
  await expect
    .poll(() => newest(server, 'api/search', 'judge', 'courts'))
    .toEqual([name, courtName]);
  await expect(title(page)).toHaveText(new RegExp(`of ${hits}$`));

  await shown(page).locator('.citation').first().click();
  await expect(shown(page).getByRole('region', { name: 'Judgement' })).toContainText(name);
  await leavePage(page);
  await expect(title(page)).toHaveText(new RegExp(`of ${hits}$`));
  await leavePage(page);
  await expect(judge).toBeVisible();
  // Polled, because a page may still be moving in when it first becomes visible. The row must end
  // at the very spot where it was tapped.
  await expect.poll(() => judge.boundingBox()).toEqual(place);
});

test('two sections of a central statute lead to the judgements under both', async ({
  page,
  server,
}) => {
  await signIn(page);
  await shown(page).getByText('Central Statutes').click();
  await expect(title(page)).toHaveText(/^Displaying/);
  await box(page).fill('penal');
  // With a single row left, the SECTIONS button below can only be that of the statute searched
  // for.
  await expect(rows(page)).toHaveCount(1);
  await shown(page).getByRole('button', { name: 'SECTIONS' }).click();
  // No section is ticked yet, so the tap brings a message to confirm instead of results.
  await shown(page).getByRole('button', { name: 'View Judgements' }).click();
  await page.getByRole('button', { name: 'OK' }).click();

  // What was ticked outlives a further search.
  for (const section of ['34', '86']) {
    await box(page).fill(section);
    // Waits until the list shows the new search, so the tick falls on the section just typed.
    await expect(rows(page)).toHaveCount(1);
    await shown(page).getByRole('checkbox', { name: section }).click();
  }
  await expect(shown(page).getByText('34, 86')).toBeVisible();
  await shown(page).getByRole('radio', { name: 'AND' }).click();
  await shown(page).getByRole('button', { name: 'View Judgements' }).click();

  await expect
    .poll(() => newest(server, 'api/search', 'actsecop', 'sections'))
    .toEqual(['AND', 'integratedpenalcode45of1949:34', 'integratedpenalcode45of1949:86']);
  await expect(title(page)).toHaveText(/Displaying \d+ of \d+/);
});

test('the statutes are first asked for by two plus signs, and by nothing in an emptied box', async ({
  page,
  server,
}) => {
  await openIndex(page, 'act');
  await expect(title(page)).toHaveText(/^Displaying 20 of/);
  const all = await title(page).textContent();
  await box(page).fill('penal');
  await expect(rows(page)).toHaveCount(1);
  await box(page).fill('');
  await expect(title(page)).toHaveText(all!);
  // Keeps the first page of each search only; pages fetched by scrolling have a higher offset.
  const searches = (await server.requests('api/act')).filter(({ query }) =>
    query.includes('offset=0'),
  );
  // Works on the raw text because URLSearchParams would turn each plus sign into a space. The &
  // put in front lets the lookbehind match even if q comes first: "q=++&offset=0" gives "q=++". An
  // empty value still matches and gives "q=".
  expect(searches.map(({ query }) => /(?<=[?&])q=[^&]*/.exec(`&${query}`)?.[0])).toEqual([
    'q=++',
    'q=penal',
    'q=',
  ]);
});

test('state statutes are still those of the States after a reload', async ({ page, server }) => {
  await signIn(page);
  await shown(page).getByText('State Statutes').click();
  await expect(page).toHaveURL(/act\/stateact$/);
  await page.reload();
  await expect(title(page)).toHaveText(/^Displaying/);
  expect(await newest(server, 'api/act', 'act')).toEqual(['stateact']);
});

test('a case with odd fields costs its own fields, not the list', async ({ page, server }) => {
  // Mixes what the list must bear: a number as id, null for a court or a party, a party as text or
  // as an array, a null inside an array and a null in place of a case.
  const cases = [
    { id: 1, citation_orig: 'One', courts: null, appnominals: 'Ann', resnominals: ['Bo', 'Cy'] },
    { id: '2', citation_orig: 'Two', courts: 'Court', resnominals: null },
    null,
    { id: '3', citation_orig: null, courts: 'Court', appnominals: [null, 'Di'], resnominals: 'Ed' },
  ];
  const body = JSON.stringify({ err_code: 'success', count: '3', cases });
  await server.fault({ path: 'api/nominal', body });
  await openIndex(page, 'nominal');
  await expect(title(page)).toHaveText('Displaying 3 of 3');
  // An array of patterns demands exactly three rows in this order, so the null entry yields no
  // row. The s flag lets the dots run across line breaks.
  await expect(rows(page)).toHaveText([
    /One.*Ann.*Vs\..*Bo/s,
    /Two.*Court.*Vs\./s,
    /Di.*Vs\..*Ed/s,
  ]);
});

test('cases are found by a party on one side, in one court', async ({ page, server }) => {
  await openIndex(page, 'nominal');
  await shown(page).getByRole('radio', { name: 'Respondent' }).click();
  await shown(page).getByRole('button', { name: 'Court:' }).click();
  const list = openList(page);
  await list.getByRole('searchbox').fill('Lohit');
  await expect(list.getByRole('radio')).toHaveCount(1);
  await list.getByRole('radio').click();
  await box(page).fill('state');
  await expect
    .poll(() => newest(server, 'api/nominal', 'court', 'searchIn', 'q'))
    .toEqual(['High Court Of Lohitpur', 'respondant', 'state']);
  // State has to follow "Vs.", which puts the match on the respondent's side.
  await expect(rows(page).first()).toContainText(/lohitpur.*Vs\. *State/is);

  // The next look at the courts is not narrowed by the last one.
  await shown(page).getByRole('button', { name: 'Court:' }).click();
  await expect(list.getByRole('radio', { name: 'Supreme Court' })).toBeVisible();
});

test('an advocate is searched for at the tap of a button, or taken by the name typed', async ({
  page,
  server,
}) => {
  await openIndex(page, 'advocate');
  const search = shown(page).getByRole('button', { name: 'Search', exact: true });
  await expect(search).toBeDisabled();
  await box(page).fill('amrit');
  await search.click();
  await expect(rows(page)).toHaveCount(1);
  await shown(page).getByRole('button', { name: 'reset' }).click();
  await expect(rows(page)).toHaveCount(20);
  await box(page).fill('amrit');
  await search.click();
  await expect(rows(page)).toHaveCount(1);
  // Emptying the box restores the full list without a tap on the button, unlike a search for
  // words.
  await box(page).fill('');
  await expect(rows(page)).toHaveCount(20);
  // Only fills the box again; the search itself still has to be started.
  await shown(page).getByRole('button', { name: 'Previous search' }).click();
  await search.click();
  await expect(rows(page)).toHaveCount(1);

  const name = (await rows(page).textContent())!.trim();
  await shown(page).getByRole('checkbox').click();
  await box(page).fill(name);
  await box(page).press('Enter');
  await expect.poll(() => newest(server, 'api/search', 'advocate')).toEqual([name]);
  await expect(title(page)).toHaveText(/Displaying \d+ of \d+/);
  // The last name sent to the index is still the earlier search, so with the box ticked the typed
  // name went straight to the judgements.
  expect(await newest(server, 'api/advocate', 'q')).toEqual(['amrit']);
});

test('each tap on the arrow brings the search before', async ({ page, server }) => {
  await openIndex(page, 'dictionary');
  const searched = (text: string) =>
    expect.poll(() => newest(server, 'api/dictionary', 'q')).toEqual([text]);
  // Each search has to reach the server before the next word is typed, so that the three become
  // separate entries in the history.
  const search = async (text: string) => {
    await box(page).fill(text);
    await searched(text);
  };
  const previous = shown(page).getByRole('button', { name: 'Previous search' });
  for (const text of ['bail', 'lien', 'writ']) await search(text);
  for (const text of ['lien', 'bail']) {
    await previous.click();
    await searched(text);
  }
  // The listener must be in place before the tap. An alert blocks the page until it is answered,
  // so it is accepted here and not after the click.
  const told = page.waitForEvent('dialog').then(async (alert) => {
    await alert.accept();
    return alert.message();
  });
  await previous.click();
  expect(await told).toBe('No more previous history');
  await expect(box(page)).toHaveValue('bail');

  // Stepping back has not cut the history short: before "deed" comes "writ", the last word typed,
  // and not "bail", where the steps back had ended.
  await search('deed');
  await previous.click();
  await searched('writ');
});

test('an index that could not be loaded is asked for again', async ({ page, server }) => {
  await server.fault({ path: 'api/nominal', drop: true });
  await openIndex(page, 'nominal');
  await expect(shown(page).getByText('No Internet Connection')).toBeVisible();
  await server.mend();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(title(page)).toHaveText(/^Displaying 20 of/);
  await expect(shown(page).getByText('No Internet Connection')).toBeHidden();

  // The first twenty rows are in, so this fault hits the request for the next page.
  await server.fault({ path: 'api/nominal', drop: true });
  await rows(page).last().scrollIntoViewIfNeeded();
  await expect(shown(page).getByText('No Internet Connection')).toBeVisible();
  await server.mend();
  // Holding the answer keeps the loading sign up long enough to be checked.
  await server.hold({ path: 'api/nominal' });
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(shown(page).getByLabel('Loading')).toBeVisible();
  await server.release();
  // Forty means that the rows loaded before the failure were kept and the missing page was added.
  await expect(title(page)).toHaveText(/^Displaying 40 of/);
  await expect(shown(page).getByLabel('Loading')).toBeHidden();
});

test('a late answer does not join the rows of a newer search', async ({ page, server }) => {
  // The & after the word limits the hold to "app" itself and lets a longer word starting the same
  // way through.
  await server.hold({ path: 'api/dictionary', match: 'q=app&' });
  const late = page.waitForResponse(/api\/dictionary.*q=app&/, { timeout: 0 });
  await openIndex(page, 'dictionary');
  await expect(rows(page)).toHaveCount(20);
  await box(page).fill('app');
  // The second request is the one for "app". It has to be on its way before the box changes, or
  // there would be no late answer to test.
  await expect.poll(() => server.requests('api/dictionary')).toHaveLength(2);
  await box(page).fill('hostile');
  await expect(rows(page)).toHaveText(['Hostile witness']);
  await server.release();
  await (await late).finished();
  // The held answer is complete by now, and the page gets time to act on it before the rows are
  // checked again.
  await idle(page);
  await expect(rows(page)).toHaveText(['Hostile witness']);
});
