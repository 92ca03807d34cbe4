import type { Page } from '@playwright/test';
import { longCase } from '../server/library/specimens';
import { openPlainPage, search, sessionHeader } from './reader';

const word = 'causeway';

/** Milliseconds from the tap on a judgement of 1 MB until its text stands there with marked words. */
export async function openLongJudgement(page: Page, origin: string): Promise<number> {
  await search(page, origin, word);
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
  await openPlainPage(page, origin);
  return page.evaluate(
    async ({ id, headers, word }) => {
      const start = performance.now();
      const reply = await fetch(`/api/case?id=${id}`, { headers });
      const { judgement } = (await reply.json()) as { judgement: string };
      const mark = '<span style="background: yellow">$&</span>';
      document.body.innerHTML = judgement.replace(new RegExp(word, 'gi'), mark);
      await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
      return performance.now() - start;
    },
    { id: longCase.id, headers: sessionHeader(), word },
  );
}
