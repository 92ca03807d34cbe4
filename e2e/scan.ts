import type { Page } from '@playwright/test';
import type { AxeResults, ElementContext, RunOptions } from 'axe-core';
import { createRequire } from 'node:module';
import { shown } from './app';

declare const axe: { run(context: ElementContext, options: RunOptions): Promise<AxeResults> };

const scanner = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** What would keep somebody from using the page shown, in light or dark. */
export async function findings(page: Page): Promise<string[]> {
  if (await page.evaluate(() => !('axe' in window))) await page.addScriptTag({ path: scanner });
  const found: string[] = [];
  for (const [colorScheme, options] of [
    ['dark', { runOnly: 'color-contrast' }],
    ['light', {}],
  ] as const) {
    await page.emulateMedia({ colorScheme });
    // The first look may have met colours that were still changing over.
    if ((await scan(page, options)).length) found.push(...(await scan(page, options)));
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
