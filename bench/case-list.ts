import type { Locator, Page } from '@playwright/test';
import { addFault, clearFaults } from '../server/dev/faults';
import type { CaseRow } from '../src/pages/cases/search-reply';
import { openPlainPage, search, sessionHeader } from './reader';

const words = 'appeal';
const text = 'high court of aranpur';

/** Milliseconds from the end of the server's answer until its rows are on screen. */
export async function answerInList(page: Page, origin: string): Promise<number> {
  // The app's own files alone would fill the list of requests that the time is read from.
  await page.addInitScript(() => performance.setResourceTimingBufferSize(2000));
  // The page has slid in and stands still when the answer comes.
  addFault({ path: 'api/search', delay: 1000 });
  await search(page, origin, words);
  const time = await fromAnswerTo(page, 'case-row');
  clearFaults();
  return time;
}

/** The same rows, put into an empty page as they come. */
export async function answerInPlainPage(page: Page, origin: string): Promise<number> {
  await openPlainPage(page, origin);
  const [time] = await Promise.all([fromAnswerTo(page, 'p'), insertCases(page, 10)]);
  return time;
}

/** The longest frame, in milliseconds, while a list of 1,000 rows is scrolled up and down again. */
export async function scrollList(page: Page, origin: string): Promise<number> {
  await search(page, origin, words);
  await page.locator('case-row').first().waitFor();
  const scroller = page.locator('ion-content:has(case-row) .inner-scroll');
  await scroller.evaluate(async (element) => {
    while (document.querySelectorAll('case-row').length < 1000) {
      element.scrollTop = element.scrollHeight;
      await new Promise(requestAnimationFrame);
    }
  });
  return scrollUpAndDown(scroller);
}

/** The same cases in a plain page. */
export async function scrollPlainPage(page: Page, origin: string): Promise<number> {
  await openPlainPage(page, origin);
  await insertCases(page, 1000);
  return scrollUpAndDown(page.locator('html'));
}

/** The longest frame, in milliseconds, while a court is typed into the filter sheet and found. */
export async function typeInSheet(page: Page, origin: string): Promise<number> {
  await search(page, origin, words);
  await page.locator('case-row').first().waitFor();
  await page.getByRole('button', { name: 'Filters' }).click();
  const sheet = page.locator('page-schedule-filter');
  for (const section of ['Courts', 'Acts', 'Topics', 'Judges']) {
    await sheet.getByRole('button', { name: section }).click();
  }
  return typeInto(page, sheet.getByRole('searchbox').first());
}

export async function typeInPlainField(page: Page, origin: string): Promise<number> {
  await openPlainPage(page, origin);
  await page.evaluate(() => (document.body.innerHTML = '<input>'));
  return typeInto(page, page.locator('input'));
}

async function typeInto(page: Page, field: Locator): Promise<number> {
  await field.click();
  await page.waitForTimeout(500);
  const [longest] = await Promise.all([
    longestFrame(page, text.length * 50 + 1200),
    page.keyboard.type(text, { delay: 50 }),
  ]);
  return longest;
}

async function scrollUpAndDown(scroller: Locator): Promise<number> {
  // Found beforehand: looking for it among so many rows takes a while.
  const element = await scroller.elementHandle();
  const [longest] = await Promise.all([
    longestFrame(scroller.page(), 1500),
    element.evaluate(async (element) => {
      for (const step of [-400, 400]) {
        for (let frame = 0; frame < 40; frame++) {
          element.scrollTop += step;
          await new Promise(requestAnimationFrame);
        }
      }
    }),
  ]);
  return longest;
}

function longestFrame(page: Page, duration: number): Promise<number> {
  return page.evaluate(async (duration) => {
    const start = performance.now();
    let longest = 0;
    for (let last = start, now = start; now < start + duration; last = now) {
      await new Promise(requestAnimationFrame);
      now = performance.now();
      longest = Math.max(longest, now - last);
    }
    return longest;
  }, duration);
}

function fromAnswerTo(page: Page, row: string): Promise<number> {
  return page.evaluate(async (row) => {
    while (!document.querySelector(row)) await new Promise(requestAnimationFrame);
    await new Promise((painted) => setTimeout(painted));
    const now = performance.now();
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return now - requests.filter(({ name }) => name.includes('api/search?')).at(-1)!.responseEnd;
  }, row);
}

async function insertCases(page: Page, limit: number): Promise<void> {
  await page.evaluate(
    async ({ address, headers }) => {
      const reply = await fetch(address, { headers });
      const { cases } = (await reply.json()) as { cases: CaseRow[] };
      document.body.innerHTML = cases
        .map(({ citation_orig, multiSNote }) => `<p>${citation_orig}<br>${multiSNote?.[0]}</p>`)
        .join('');
    },
    { address: `/api/search?q=${words}&limit=${limit}`, headers: sessionHeader() },
  );
}
