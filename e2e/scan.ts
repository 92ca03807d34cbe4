/*
 * Runs axe-core on the page shown, first in dark for contrast alone, then in light with its
 * default rules, and returns the serious and critical violations as text. An empty list means that
 * nothing was found.
 */
import type { Page } from '@playwright/test';
import scanner, { type AxeResults, type ElementContext, type RunOptions } from 'axe-core';
import { idle, shown } from './app';

declare const axe: { run(context: ElementContext, options: RunOptions): Promise<AxeResults> };

/** What would keep somebody from using the page shown, in light or dark. */
export async function findings(page: Page): Promise<string[]> {
  // A full load of the page drops the injected script, so its presence is checked on each call.
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(scanner.source);
  const found: string[] = [];
  for (const [colorScheme, options] of [
    ['dark', { runOnly: 'color-contrast' }],
    ['light', {}],
  ] as const) {
    await page.emulateMedia({ colorScheme });
    // Up to five scans per scheme; the last one counts, whatever the earlier ones found.
    let seen = await scan(page, options);
    // The first looks may meet colours that are still changing over.
    for (let looks = 1; seen.length && looks < 5; looks++) {
      await idle(page);
      seen = await scan(page, options);
    }
    found.push(...seen);
  }
  return found;
}

function scan(page: Page, options: RunOptions): Promise<string[]> {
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
