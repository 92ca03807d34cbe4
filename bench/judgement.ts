import type { Page } from '@playwright/test';
import { accountByEmail } from '../server/account-store';
import { longCase } from '../server/library/specimens';
import { samplePassword } from '../server/sample-accounts';

const reader = 'reader@example.com';
const word = 'causeway';

/** Milliseconds from the tap on a judgement of 1 MB until its text stands there with marked words. */
export async function openLongJudgement(page: Page, origin: string): Promise<number> {
  await page.goto(`${origin}/#/login`);
  await page.getByRole('textbox', { name: /e-?mail/i }).fill(reader);
  await page.getByRole('textbox', { name: /password/i }).fill(samplePassword);
  await page.keyboard.press('Enter');
  await page.getByRole('searchbox').fill(word);
  await page.keyboard.press('Enter');
  await page.locator('case-row .citation').waitFor();
  return page.evaluate(async () => {
    const start = performance.now();
    document.querySelector<HTMLElement>('case-row .citation')!.click();
    while (!document.querySelector('[aria-label="Judgement"] .highlight'))
      await new Promise(requestAnimationFrame);
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now() - start;
  });
}

/** The same text, fetched and put into an empty page as it comes, its words marked by replacement. */
export async function insertLongJudgement(page: Page, origin: string): Promise<number> {
  const token = accountByEmail(reader)!.openSession();
  await page.goto(`${origin}/dev/requests`);
  return page.evaluate(
    async ({ id, token, word }) => {
      const start = performance.now();
      const headers = { Authorization: `Bearer "${token}"` };
      const reply = await fetch(`/api/case?id=${id}`, { headers });
      const { judgement } = (await reply.json()) as { judgement: string };
      const mark = '<span style="background: yellow">$&</span>';
      document.body.innerHTML = judgement.replace(new RegExp(word, 'gi'), mark);
      await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
      return performance.now() - start;
    },
    { id: longCase.id, token, word },
  );
}
