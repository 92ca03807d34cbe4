import type { Page } from '@playwright/test';
import { accountByEmail } from '../server/account-store';
import { samplePassword } from '../server/sample-accounts';

const reader = 'reader@example.com';

/** Signs in and waits for the dashboard to come to rest, with all pages fetched. */
export async function signIn(page: Page, origin: string): Promise<void> {
  await page.goto(`${origin}/#/login`);
  await page.getByRole('textbox', { name: /e-?mail/i }).fill(reader);
  await page.getByRole('textbox', { name: /password/i }).fill(samplePassword);
  await page.keyboard.press('Enter');
  await page.getByRole('searchbox').waitFor();
  await page.waitForLoadState('networkidle');
}

/** Signs in and searches for these words; the list then opens. */
export async function search(page: Page, origin: string, words: string): Promise<void> {
  await signIn(page, origin);
  const box = page.getByRole('searchbox');
  await box.fill(words);
  await box.press('Enter');
}

/** The header by which a plain page asks the server for the same. */
export function sessionHeader(): Record<string, string> {
  return { Authorization: `Bearer "${accountByEmail(reader)!.openSession()}"` };
}

/** An empty page that can ask the server: one of its origin without anything of the app. */
export async function openPlainPage(page: Page, origin: string): Promise<void> {
  await page.goto(`${origin}/dev/requests`);
  await page.evaluate(() => document.body.replaceChildren());
}
