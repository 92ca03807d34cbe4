import type { Locator, Page, Request, Route } from '@playwright/test';
import { CHOSEN_IN } from '../src/app/chosen-in';
import { environment } from '../src/environments/environment';
import { PAGE_NAMES, segmentOf, type PageName } from '../src/providers/page-names';
import { samplePassword } from '../server/sample-accounts';
import { expect, fillSignIn, setAnimationSpeed, shown, signIn, test, type Server } from './app';
import { findings } from './scan';

const pages = PAGE_NAMES.map((name) => ({ name, segment: segmentOf(name) }));
type Row = (typeof pages)[number];

type Step = (list: Locator) => Promise<void>;

const tap =
  (name: string): Step =>
  (list) =>
    list.getByRole('button', { name, exact: true }).first().click();
const tapRow: Step = (list) => list.locator('button.list-row, .list-row button').first().click();
const write =
  (words: string, label?: string): Step =>
  async (form) => {
    const field = label ? form.getByRole('textbox', { name: label }) : form.getByRole('searchbox');
    await field.fill(words);
    await field.press('Enter');
  };
const chooseJournal: Step = async (list) => {
  await list.page().getByRole('radio').first().click();
  // Where the session has ended, the address soon changes again.
  await Promise.all([
    list.page().waitForURL(/browsecasecourt$/),
    list.page().getByRole('button', { name: 'OK' }).click(),
  ]);
};

/** How a user comes to a page from the list or form that opens at its address. */
const WAYS: Partial<Record<PageName, readonly Step[]>> = {
  AcsDetails: [tap('Search')],
  ActDetails: [tap('STATUTES')],
  Advocatecases: [tapRow],
  AnyconditionsearchdetailsPage: [tap('Search')],
  ArticlesDetails: [tapRow],
  BrowsecasecourtPage: [tapRow, chooseJournal],
  BrowsecitationPage: [tapRow, chooseJournal, tapRow],
  CameraPage: [tap('View Pdf')],
  CaserefDetails: [write('Kotmala', 'Citation')],
  DefaultResult: [write('bail')],
  DictionaryDetails: [tapRow],
  FreetextDetails: [write('bail')],
  Judgedetail: [tapRow],
  MaximDetails: [tapRow],
  RemarkDetails: [tapRow],
  Sections: [tap('SECTIONS')],
  TopicalDetails: [tapRow],
};

/** What can become of a request. The last ends the session. */
const FAILURES: Readonly<Record<string, (route: Route) => Promise<void>>> = {
  'no connection': (route) => route.abort(),
  'a time-out': (route) =>
    route
      .request()
      .frame()
      .evaluate(() => void dispatchEvent(new Event('time is up'))),
  'an error of the server': (route) => route.fulfill({ status: 500, body: '<html>Error 500' }),
  'an unreadable answer': (route) => route.fulfill({ body: '<html>Welcome to this network' }),
  'a search that is down': (route) => route.fulfill({ json: { err_code: environment.solr_code } }),
  'an unknown code': (route) => route.fulfill({ json: { err_code: 'err_unheard_of' } }),
  'an expired session': (route) => route.fulfill({ status: 401 }),
};

/** The requests on their way. */
const underway = new Set<Request>();

/** Waits until the page waits for nothing. */
async function settled(page: Page): Promise<void> {
  do {
    await expect.poll(() => underway.size, { intervals: [10] }).toBe(0);
    await page.waitForFunction(() => {
      const waits = document.querySelectorAll(
        '.ion-page-invisible, ion-loading, animated-loader:not([once]), ion-spinner:not(ion-infinite-scroll *)',
      );
      return [...waits].every((wait) => !wait.checkVisibility());
    });
  } while (underway.size);
}

/** Opens the page above the dashboard without a new start, and waits until it waits for nothing. */
async function open(page: Page, row: Row, beforeLastStep: () => void): Promise<void> {
  await page.evaluate(async () => {
    // The dashboard's own pages lie in a stack within the app's.
    for (const stack of [...document.querySelectorAll('ion-nav')].reverse()) {
      if (await stack.canGoBack()) await stack.popToRoot({ animated: false });
    }
  });
  await expect(page).toHaveURL(/#\/schedule$/);
  const steps = WAYS[row.name] ?? [];
  if (!steps.length) beforeLastStep();
  if ((CHOSEN_IN[row.name] ?? row.name) !== 'Schedule') {
    await page.evaluate(
      async (hash) => {
        const changed = new Promise((change) =>
          document.addEventListener('ionNavDidChange', change, { capture: true, once: true }),
        );
        location.hash = hash;
        await changed;
      },
      `/${row.segment.replace(/:\w+/, '')}`,
    );
  }
  for (const [at, step] of steps.entries()) {
    await settled(page);
    if (at === steps.length - 1) beforeLastStep();
    await step(shown(page));
  }
  await settled(page);
}

/** The first request that a page sends, and what becomes of it. */
interface FirstRequest {
  path?: string;
  failure?: string;
  hasFailed?: boolean;
}

async function follow(page: Page): Promise<FirstRequest> {
  const first: FirstRequest = {};
  underway.clear();
  page.on('request', (request) => underway.add(request));
  page.on('requestfinished', (request) => underway.delete(request));
  page.on('requestfailed', (request) => underway.delete(request));
  await page.addInitScript(() => {
    AbortSignal.timeout = () => {
      const limit = new AbortController();
      const end = () => limit.abort(new DOMException('', 'TimeoutError'));
      addEventListener('time is up', end, { once: true });
      return limit.signal;
    };
  });
  await page.route(/\/(api|opi|MobileApp|statutes)\//, (route) => {
    const { pathname } = new URL(route.request().url());
    // A word to visitors that nobody misses.
    if (pathname !== '/opi/user/FreeTrailMSG') first.path ??= pathname;
    if (!first.failure || pathname !== first.path) return route.continue();
    first.hasFailed = true;
    return FAILURES[first.failure](route);
  });
  return first;
}

/** Opens the page once more on replies in other shapes, of which it must make the same. */
async function differencesOf(page: Page, row: Row, server: Server): Promise<string[]> {
  const lines = async () => (await shown(page).innerText()).split('\n');
  const usual = await lines();
  const difference = async () => {
    const now = await lines();
    const at = usual.findIndex((line, index) => line !== now[index]);
    return at < 0 ? '' : `“${now[at]}” for “${usual[at]}”`;
  };
  await server.shapes('other');
  try {
    await open(page, row, () => undefined);
    await expect.poll(difference, { intervals: [20] }).toBe('');
    return [];
  } catch {
    return [`cannot read replies in other shapes: ${await difference()}`];
  } finally {
    await server.shapes();
  }
}

async function clearNotices(page: Page): Promise<void> {
  await page.evaluate(() =>
    document.querySelectorAll('ion-toast, ion-alert').forEach((notice) => notice.remove()),
  );
}

/** What goes wrong, beyond the request itself, when the page's first request fails. */
async function failuresOf(page: Page, row: Row, first: FirstRequest): Promise<string[]> {
  const found: string[] = [];
  const usual = await shown(page).innerText();
  const retry = shown(page).getByRole('button', { name: 'Retry' });
  const notices = page.locator('ion-toast, ion-alert, picture-note');
  for (const failure of Object.keys(FAILURES)) {
    const begin = () => void Object.assign(first, { failure, hasFailed: false });
    await clearNotices(page);
    if (await retry.isVisible()) {
      begin();
      await retry.click();
      await expect.poll(() => first.hasFailed, { intervals: [10] }).toBe(true);
      await settled(page);
    } else await open(page, row, begin);

    // The page may do without the answer, or must say so.
    const speaks = async () =>
      (await notices.count()) > 0 || (await shown(page).innerText()) === usual;
    await expect
      .poll(speaks, { intervals: [20] })
      .toBe(true)
      .catch(() => found.push(`says nothing of ${failure} of ${first.path}`));
    await clearNotices(page);
    await expect(shown(page).getByRole('button').first(), row.name).toBeVisible();
    first.failure = undefined;
  }
  if (await page.evaluate(() => !localStorage.getItem('auth_token'))) {
    await expect(page).toHaveURL(/#\/login$/);
    await fillSignIn(page, 'reader@example.com', samplePassword);
    await expect(page).toHaveURL(/#\/schedule$/);
  }
  return found;
}

const parts = 8;
for (let part = 0; part < parts; part++) {
  test(`everybody can use every page, whatever fails: ${part + 1} of ${parts}`, async ({
    page,
    server,
  }) => {
    test.setTimeout(900_000);
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (entry) => entry.type() === 'error' && errors.push(entry.text()));
    await page.addInitScript(() =>
      Object.assign(window, { Ionic: { config: { animated: false } } }),
    );
    await setAnimationSpeed(page, 20);
    const first = await follow(page);
    // It may come only after the page itself has said the same.
    const isDown = page.locator('ion-alert', { hasText: environment.solr_title });
    await page.addLocatorHandler(isDown, (alert) => alert.evaluate((late) => late.remove()));
    await signIn(page);
    // The visitors' page would cover itself with an offer.
    await page.evaluate(() => localStorage.setItem('kept:seen', '"true"'));

    const found: Record<string, string[]> = {};
    for (const row of pages.filter((_, index) => index % parts === part)) {
      errors.length = 0;
      await open(page, row, () => (first.path = undefined));
      if (WAYS[row.name]) await expect(page).toHaveURL(new RegExp(`#/${row.segment}$`));
      await settled(page);
      // The scan cannot tell the contrast of what lies under the notices of the page before.
      await clearNotices(page);
      const faults = [...(await findings(page)), ...errors.splice(0)];
      if (first.path) faults.push(...(await differencesOf(page, row, server)));
      if (first.path) faults.push(...(await failuresOf(page, row, first)));
      faults.push(...errors.filter((error) => !error.includes('Failed to load resource')));
      if (faults.length) found[row.name] = faults;
    }
    expect(found).toEqual({});
  });
}
