import type { Page } from '@playwright/test';
import type { AxeResults, ElementContext, RunOptions } from 'axe-core';
import { createRequire } from 'node:module';
import { BUILT, pages } from '../src/app/pages';
import { addressOf } from '../src/providers/page-table';
import { expect, pressBack, shown, signIn, test } from './app';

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
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join(' ')}`);
  }, options);
}

/** Opens the page above the dashboard, without a new start. */
async function open(page: Page, address: string): Promise<void> {
  await page.evaluate(async (hash) => {
    const stack = document.querySelector<HTMLIonNavElement>('ion-nav#app')!;
    if (await stack.canGoBack()) await stack.popToRoot({ animated: false });
    const changed = new Promise((change) =>
      document.addEventListener('ionNavDidChange', change, { capture: true, once: true }),
    );
    location.hash = hash;
    await changed;
  }, `/${address}`);
}

test('everybody can use every page, light and dark', async ({ page }) => {
  // Some names share one screen.
  const screens = new Map(Object.entries(BUILT).map(([name, load]) => [load, name]));
  test.setTimeout(screens.size * 4000);
  const session = await page.context().newCDPSession(page);
  await session.send('Animation.enable');
  await session.send('Animation.setPlaybackRate', { playbackRate: 20 });
  await signIn(page);
  await page.addScriptTag({ path: scanner });

  const found: Record<string, string[]> = {};
  for (const row of pages.filter(({ name }) => [...screens.values()].includes(name))) {
    await open(page, addressOf(row, { param1: '10039' }));
    await expect(page.locator('.ion-page-invisible, ion-loading')).toHaveCount(0);
    await page.emulateMedia({ colorScheme: 'light' });
    const light = await findings(page);
    await page.emulateMedia({ colorScheme: 'dark' });
    const dark = await findings(page, { runOnly: 'color-contrast' });
    if (light.length + dark.length) found[row.name] = [...light, ...dark];
  }
  expect(found).toEqual({});
});

test('everybody can use what is opened from a list', async ({ page }) => {
  test.slow();
  await signIn(page);
  await page.addScriptTag({ path: scanner });
  const found: Record<string, string[]> = {};
  for (const [list, button] of [
    ['act', 'SECTIONS'],
    ['act', 'STATUTES'],
    ['articles', /headnote/],
    ['centralactpdf', 'View Pdf'],
    ['dictionary', /./],
    ['remark', /./],
    ['topical', /./],
  ] as const) {
    await open(page, list);
    await shown(page).locator('.list-row').first().waitFor();
    const content = shown(page).locator('ion-content');
    await content.getByRole('button', { name: button }).first().click();
    await expect(page).not.toHaveURL(new RegExp(`#/${list}$`));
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

  const row = shown(page).locator('case-row button.text').nth(2);
  await row.focus();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/exploredetails/);
  await expect(shown(page).getByRole('heading', { level: 1 })).toBeFocused();
  await pressBack(page);
  await expect(row).toBeFocused();
});
