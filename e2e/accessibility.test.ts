/*
 * Visits the app's pages as a signed-in user and gathers what would hinder somebody: serious
 * accessibility violations, errors in the console, and requests that fail without a word. The
 * pages are dealt out over several tests, and each test moves by the hash within one document, so
 * that the injected scanner stays loaded. Findings are collected by page and compared with an
 * empty object at the end, so one run reports them together. Two more tests look at what opens
 * from a list and at where the focus lands.
 */
import type { Page } from '@playwright/test';
import type { AxeResults, ElementContext, RunOptions } from 'axe-core';
import { createRequire } from 'node:module';
import { pages } from '../src/app/pages';
import { addressOf, type PageRow } from '../src/providers/page-table';
import { expect, pressBack, shown, signIn, test } from './app';

/**
 * Exists in the browser only, once addScriptTag has put the scanner there; Node sees just this
 * declaration.
 */
declare const axe: { run(context: ElementContext, options: RunOptions): Promise<AxeResults> };

const scanner = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** What would keep somebody from using the page shown. */
async function findings(page: Page, options: RunOptions = {}): Promise<string[]> {
  return shown(page).evaluate(async (element, options) => {
    const { violations } = await axe.run(element, {
      resultTypes: ['violations'],
      preload: false,
      ...options,
    });
    // Lesser violations are dropped. Each one left becomes a line with its help text and the
    // markup of the elements concerned.
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join(' ')}`);
  }, options);
}

async function lightAndDark(page: Page): Promise<string[]> {
  const found: string[] = [];
  for (const [colorScheme, options] of [
    ['light', {}],
    ['dark', { runOnly: 'color-contrast' }],
  ] as const) {
    await page.emulateMedia({ colorScheme });
    // The first look may have met colours that were still changing over.
    if ((await findings(page, options)).length) found.push(...(await findings(page, options)));
  }
  return found;
}

/** Opens the page above the dashboard without a new start, and waits until it waits for nothing. */
async function open(page: Page, row: PageRow): Promise<void> {
  await page.evaluate(async () => {
    document.querySelectorAll('ion-toast, ion-alert').forEach((notice) => notice.remove());
    const stack = document.querySelector<HTMLIonNavElement>('ion-nav#app')!;
    if (await stack.canGoBack()) await stack.popToRoot({ animated: false });
  });
  await expect(page).toHaveURL(/#\/schedule$/);
  // The dashboard is already there after popToRoot. Setting its hash again would change no page,
  // and the wait for ionNavDidChange would not end.
  if (row.name !== 'Schedule') {
    await page.evaluate(
      async (hash) => {
        // Listens before the hash is set, or a quick change would be missed; capture also catches
        // an event that does not bubble.
        const changed = new Promise((change) =>
          document.addEventListener('ionNavDidChange', change, { capture: true, once: true }),
        );
        location.hash = hash;
        await changed;
      },
      `/${addressOf(row)}`,
    );
  }
  const waits = page.locator(
    '.ion-page-invisible, ion-loading, animated-loader:not([once]), ion-spinner:not(ion-infinite-scroll *)',
  );
  await expect(waits.filter({ visible: true }), row.name).toHaveCount(0);
}

/** Opens the page while one of its requests fails: it may do without the answer, or must say so. */
async function staysSilent(page: Page, row: PageRow, path: string): Promise<boolean> {
  // Taken while the page still stands there with its answers: if the text is the same without the
  // request, the page has managed without it.
  const usual = await shown(page).innerText();
  const requests = `**${path}*`;
  await page.route(requests, (route) => route.abort());
  await open(page, row);
  const notices = page.locator('ion-toast, ion-alert, connection-pane picture-note');
  const speaks = async () =>
    (await notices.count()) > 0 || (await shown(page).innerText()) === usual;
  // A poll that succeeds means that the page spoke up, hence false. Its timeout is turned into
  // true, so that the caller can report it along with the other faults.
  const isSilent = await expect
    .poll(speaks, { timeout: 3000 })
    .toBe(true)
    .then(
      () => false,
      () => true,
    );
  await expect(shown(page).getByRole('button').first(), row.name).toBeVisible();
  await page.unroute(requests);
  return isSilent;
}

/** A word to visitors that nobody misses. */
const unasked = '/opi/user/FreeTrailMSG';

const parts = 8;
for (let part = 0; part < parts; part++) {
  test(`everybody can use every page, also when it fails: ${part + 1} of ${parts}`, async ({
    page,
  }) => {
    test.setTimeout(240_000);
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (entry) => entry.type() === 'error' && errors.push(entry.text()));
    const asked: string[] = [];
    page.on('request', (request) => {
      const { pathname } = new URL(request.url());
      if (/^\/(api|opi|MobileApp)\//.test(pathname) && pathname !== unasked) asked.push(pathname);
    });
    const session = await page.context().newCDPSession(page);
    await session.send('Animation.enable');
    // Animations run at 20 times their speed, which shortens the many changes of page.
    await session.send('Animation.setPlaybackRate', { playbackRate: 20 });
    await signIn(page);
    await page.addScriptTag({ path: scanner });

    const found: Record<string, string[]> = {};
    // With 8 parts, the first test takes the pages at index 0, 8, 16 and so on, the second those
    // at 1, 9, 17.
    for (const row of pages.filter((_, index) => index % parts === part)) {
      errors.length = asked.length = 0;
      await open(page, row);
      const faults = [...(await lightAndDark(page)), ...errors];
      // The errors so far are in faults already; what gathers from here on belongs to the visit
      // with the failing request.
      errors.length = 0;
      const [first] = asked;
      if (first && (await staysSilent(page, row, first))) faults.push(`silent without ${first}`);
      // The aborted request itself is logged as ERR_FAILED, which is expected here.
      faults.push(...errors.filter((error) => !error.includes('ERR_FAILED')));
      if (faults.length) found[row.name] = faults;
    }
    expect(found).toEqual({});
  });
}

test('everybody can use what is opened from a list', async ({ page }) => {
  test.slow();
  await signIn(page);
  await page.addScriptTag({ path: scanner });
  const found: Record<string, string[]> = {};
  for (const [list, button] of [
    ['Act', 'SECTIONS'],
    ['Act', 'STATUTES'],
    ['Articles', /headnote/],
    ['CentralActPdf', 'View Pdf'],
    ['Dictionary', /./],
    ['Remark', /./],
    ['Topical', /./],
  ] as const) {
    const row = pages.find(({ name }) => name === list)!;
    await open(page, row);
    await shown(page).locator('.list-row').first().waitFor();
    const content = shown(page).locator('ion-content');
    await content.getByRole('button', { name: button }).first().click();
    // The address has to change first; otherwise the list itself could be scanned in place of what
    // it opens.
    await expect(page).not.toHaveURL(new RegExp(`#/${row.segment}$`));
    await expect(page.locator('.ion-page-invisible, ion-loading')).toHaveCount(0);
    const problems = await findings(page);
    if (problems.length) found[`${list}: ${button}`] = problems;
  }
  expect(found).toEqual({});
});

test('the focus follows the user from page to page and back to the row', async ({ page }) => {
  await signIn(page);
  await shown(page).getByRole('searchbox').fill('saffron costs');
  await page.keyboard.press('Enter');
  await expect(shown(page).getByRole('heading', { name: 'Displaying' })).toBeFocused();

  // The third row, so that a focus merely put back at the top of the list would be noticed.
  const row = shown(page).locator('case-row button.text').nth(2);
  await row.focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/exploredetails/);
  await expect(shown(page).getByRole('heading', { level: 1 })).toBeFocused();
  await pressBack(page);
  await expect(row).toBeFocused();
});
