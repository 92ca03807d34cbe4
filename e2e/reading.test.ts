/*
 * Follows a reader from lists to judgements, statutes, articles and PDFs, and back again. Each
 * test signs in, opens a page by tile or address, and finds its way by the title and the shared
 * locators for rows, Back and the judgement. Faults are set before the step whose request they are
 * to hit; those with a count of one let the retry through. Where the screen cannot prove enough,
 * the test reads the server's record of requests. Tests of the way back measure an element's place
 * before leaving and compare it on return.
 */
import type { Page } from '@playwright/test';
import { expect, keepNotices, leavePage, shown, signIn, test, title } from './app';

const rows = (page: Page) => shown(page).locator('.list-row');
const back = (page: Page) => shown(page).getByRole('button', { name: 'Back', exact: true });
const judgement = (page: Page) => shown(page).getByRole('region', { name: 'Judgement' });

test("today's judgements stay within their days, however they are narrowed", async ({
  page,
  server,
}) => {
  await signIn(page);
  await shown(page).getByText("Today's Judgements").click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click();
  await expect(title(page)).toHaveText('Displaying 10 of 36');
  await shown(page).getByRole('button', { name: 'Filters' }).click();
  const sheet = page.locator('page-schedule-filter');
  await sheet.getByRole('button', { name: 'Courts' }).click();
  await sheet.locator('facet-row').first().click();
  // The total must have changed: "7 of 12" passes, "7 of 36" does not. The lookahead also refuses
  // totals that merely begin with 36, such as 360.
  await expect(title(page)).toHaveText(/Displaying \d+ of (?!36)\d+/);

  // By its address, the page finds out the days by itself.
  await page.goto('/#/aajka');
  await expect(title(page)).toHaveText('Displaying 10 of 36');
  // One pair of days for each search so far: from the tile, from the filter and from the address,
  // hence more than two.
  const days = (await server.requests('api/search')).map(({ query }) => {
    const pairs = new URLSearchParams(query);
    return [pairs.get('startdate'), pairs.get('enddate')];
  });
  expect(days.length).toBeGreaterThan(2);
  // Arrays are compared by identity in a Set, so each pair becomes a string first. Pairs without
  // days would all become "," and pass as equal, which is why the next check wants real years.
  expect(new Set(days.map(String)).size).toBe(1);
  expect(days[0]).toEqual([expect.stringMatching(/^20/), expect.stringMatching(/^20/)]);
});

test('a landmark judgement opens from its list and leads back to it', async ({ page, server }) => {
  await signIn(page);
  await server.fault({ path: 'api/landmark/getLandmarkJudgment', drop: true });
  await shown(page).getByText('Landmark Judgements').click();
  await expect(shown(page).getByText('No Internet Connection')).toBeVisible();
  // The fault has no count and would hit the retry as well, so it must be lifted first.
  await server.mend();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  await expect(title(page)).toHaveText('Displaying 10 of 57');
  await rows(page).last().scrollIntoViewIfNeeded();
  // The end of the list may still be near enough for one more block.
  await expect(title(page)).toHaveText(/^Displaying [23]0 of 57$/);

  // The thirteenth row lies in the second block of ten. Coming back to it needs the later blocks
  // kept as well as the scroll position.
  const row = rows(page).nth(12);
  await row.scrollIntoViewIfNeeded();
  const place = await row.boundingBox();
  const citation = await row.locator('.citation').textContent();
  await row.click();
  await expect(title(page)).toHaveText(citation!);
  await expect(judgement(page)).toBeVisible();
  await leavePage(page);
  // Polled, as the page may still be moving when the title is already right.
  await expect.poll(() => row.boundingBox()).toEqual(place);
});

test('a subscription that has ended leads from the landmarks to its renewal', async ({
  page,
  server,
}) => {
  await signIn(page);
  // A dropped connection shows a message and Retry in the same place; this error code has to lead
  // to another page instead.
  await server.fault({ path: 'api/landmark/getLandmarkJudgment', errCode: 'err_sub_100' });
  await shown(page).getByText('Landmark Judgements').click();
  await expect(page).toHaveURL(/#\/verifyuser$/);
  await expect(page.getByText('All Subscriptions has been expired')).toBeVisible();
  await expect(shown(page).getByText('reader@example.com')).toBeVisible();
});

test('a link in a statute opens the case, Back returns to the same line, and a section opens alone', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/#/exploredetails/10039');
  await judgement(page).locator('.act-link').first().click();
  await expect(title(page)).toHaveText('Statutes');
  const link = shown(page).locator('.cit-link').nth(4);
  // Scrolled before it is measured, so that the click does not have to move the page and make the
  // recorded place wrong.
  await link.scrollIntoViewIfNeeded();
  const place = await link.boundingBox();
  const citation = await link.textContent();
  await link.click();
  await expect(title(page)).toHaveText(citation!);
  await back(page).click();
  await expect(title(page)).toHaveText('Statutes');
  await expect.poll(() => link.boundingBox()).toEqual(place);
  // Still one request after the return: the statute has to be kept while the case is open, not
  // loaded again.
  expect(await server.requests('api/act/full')).toHaveLength(1);

  // This Back stays within the statute and brings its first heading into view. Only the next step
  // leaves for the judgement.
  await back(page).click();
  await expect(shown(page).locator('h2').first()).toBeInViewport();
  await expect(title(page)).toHaveText('Statutes');
  await leavePage(page);
  await expect(title(page)).toHaveText('1953 (1) TSC 5');

  await judgement(page)
    .getByRole('link', { name: /^section \d/i })
    .first()
    .click();
  await expect(title(page)).toHaveText('Bare Act');
  await expect(shown(page).locator('server-text')).toContainText('140. Liability without fault');
  const [{ query }] = await server.requests('api/act/actSectionData');
  // URLSearchParams decodes the query, so the pattern can be written in plain text. It fixes the
  // beginning of the act's name and the section at the end, and leaves open what stands between.
  expect(new URLSearchParams(query).get('q')).toMatch(/^Motor Vehicles Accidents Act.* s 140$/);
  await leavePage(page);
  await expect(title(page)).toHaveText('1953 (1) TSC 5');
});

test('a statute that failed can be tried again, an ended session leads to the sign-in', async ({
  page,
  server,
}) => {
  await signIn(page);
  // A code that the app cannot know still has to offer Retry. The fault counts once, so the second
  // attempt gets the statute.
  await server.fault({ path: 'api/act/full', errCode: 'err_unheard_of', times: 1 });
  await page.goto('/#/exploredetails/10039');
  await judgement(page).locator('.act-link').first().click();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  const link = shown(page).locator('.cit-link').first();
  await expect(link).toBeAttached();
  await server.fault({ path: 'api/case/citation', status: 401 });
  await link.click();
  await expect(page).toHaveURL(/#\/login$/);
});

test('a remark leads to the judgements that it joins', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/#/remark');
  // The list may come nested or flat and may hold null. [[null, {"key": "overruled"}]] has to give
  // the single row "Overruled": null is dropped and the first letter raised.
  for (const [remarks, shownRows] of [
    ['[[null, {"key": "overruled"}]]', ['Overruled']],
    ['[{"key": "upheld"}, {"key": "cited"}]', ['Upheld', 'Cited']],
  ] as const) {
    const body = `{"err_code": "success", "remarks": ${remarks}}`;
    await server.fault({ path: 'api/remark', body, times: 1 });
    // The address does not change, so only a reload asks for the list again. Each one uses up the
    // fault set just before it, and the reload after the loop gets the server's real list.
    await page.reload();
    await expect(rows(page)).toHaveText(shownRows);
  }
  await page.reload();
  await rows(page).getByText('Affirmed & Followed (Law + Facts)').click();
  await expect(shown(page).getByText(/^Total citations : \d+$/)).toBeVisible();
  const [{ query }] = await server.requests('api/remark/case');
  // Shows that the name was encoded. A bare & would have ended the parameter after "affirmed", and
  // a bare + would have been read as a space.
  expect(new URLSearchParams(query).get('remark')).toMatch(
    /^affirmed & followed \(law \+ facts\)$/i,
  );
  const affected = rows(page).first().getByRole('button').nth(1);
  // Read before the click, since the row is out of sight once the judgement opens.
  const citation = (await affected.textContent())!.trim();
  await affected.click();
  await expect(title(page)).toHaveText(citation);
  await expect(judgement(page)).toBeVisible();
});

test('a topic is named without its markup, and says when it has too many judgements', async ({
  page,
  server,
}) => {
  await signIn(page);
  await server.fault({ path: 'api/topical/full', errCode: 'err_too_many' });
  await page.goto('/#/topical');
  await expect(rows(page).first()).toBeVisible();
  // Rows that contain a real i element, so markup in a name is rendered in the list. textContent
  // then gives the name without tags, which is what the title has to show.
  const topic = rows(page).filter({ has: page.locator('i') });
  await shown(page).getByRole('searchbox').fill('natural just');
  await expect(topic).toHaveCount(1);
  const name = (await topic.textContent())!.trim();
  await topic.click();
  await expect(shown(page).getByText('There are too many to list.')).toBeVisible();
  await expect(title(page)).toHaveText(name);
});

test('browsing leads from a year to a judgement', async ({ page }) => {
  await signIn(page);
  await page.goto('/#/browsecase');
  // More than twenty rows first, so that the ten found below prove that the search narrowed the
  // list.
  await expect(rows(page).nth(20)).toBeAttached();
  await shown(page).getByRole('searchbox').fill('201');
  // "201" fits the years 2010 to 2019, which makes ten.
  await expect(rows(page)).toHaveCount(10);
  await rows(page).getByText('2018').click();
  const choice = page.getByRole('alertdialog', { name: 'Select Journals' });
  await choice.getByRole('radio', { name: 'pennex' }).click();
  await choice.getByRole('button', { name: 'OK' }).click();
  await expect(title(page)).toHaveText('Select Court');
  await rows(page).first().click();
  await expect(title(page)).toHaveText('Select Citation');
  const citation = (await rows(page).first().textContent())!.trim();
  expect(citation).toMatch(/^2018 .* PENNEX/);
  await rows(page).first().click();
  await expect(title(page)).toHaveText(citation);
  for (const step of ['Select Citation', 'Select Court', 'Select year']) {
    await leavePage(page);
    await expect(title(page)).toHaveText(step);
  }
  // The search typed before still narrows the years after the way back.
  await expect(rows(page)).toHaveCount(10);
});

test('two taps zoom a page of the magazine in and out, though the finger trembles', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/#/vesmo');
  const picture = shown(page).locator('img').first();
  // Once it lies still.
  await picture.hover();
  const { x, y } = (await picture.boundingBox())!;
  const session = await page.context().newCDPSession(page);
  // However slow the machine, the events tell of a finger that taps every tenth of a second.
  let timestamp = Date.now() / 1000;
  // Each call moves the clock on by 0.03 seconds, so a tap of three events takes about 0.09,
  // however long the calls really take. The tremble shifts a point by 3 pixels, which must still
  // count as a tap and not as a drag.
  const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', tremble = 0) =>
    session.send('Input.dispatchMouseEvent', {
      type,
      x: x + 100 + tremble,
      y: y + 100,
      timestamp: (timestamp += 0.03),
      button: 'left',
      buttons: 1,
      clickCount: 1,
    });
  // The first pair of taps zooms to 2, the second back to 1. By the timestamps the third tap
  // follows the second as closely as the second did the first, so a finished pair must not count
  // towards the next.
  for (const scale of [2, 1]) {
    for (let taps = 0; taps < 2; taps++) {
      await send('mousePressed');
      await send('mouseMoved', 3);
      await send('mouseReleased', 3);
    }
    // The computed style is a matrix whose first number is the horizontal scale. The comma keeps 1
    // from matching 1.5.
    await expect(picture).toHaveCSS('transform', new RegExp(`^matrix\\(${scale},`));
  }
});

test('a letter becomes a PDF', async ({ page }) => {
  await signIn(page);
  await page.goto('/#/pdf');
  const download = shown(page).getByRole('button', { name: 'Download PDF' });
  await expect(download).toBeDisabled();
  await shown(page).getByRole('textbox', { name: 'From' }).fill('Ann & Sons');
  await shown(page).getByRole('button', { name: 'Create PDF' }).click();
  // Waiting starts before the click, or a quick download could be missed.
  const file = page.waitForEvent('download');
  await download.click();
  expect((await file).suggestedFilename()).toBe('letter.pdf');

  // The notice names the first letter of the last word, although the rupee sign and the dash stand
  // before it.
  await shown(page).getByRole('textbox', { name: 'Text' }).fill('Pay ₹ 500 — नमस्ते');
  await shown(page).getByRole('button', { name: 'Create PDF' }).click();
  await expect(page.getByText('The PDF cannot hold “न”')).toBeVisible();
  // The letter made earlier must not be offered once a newer text has failed.
  await expect(download).toBeDisabled();
});

test('an article found in its index is read, and its markup runs nothing', async ({ page }) => {
  await signIn(page);
  await shown(page).getByText('Articles', { exact: true }).click();
  const row = rows(page).first();
  await expect(row).toBeVisible();
  await shown(page).getByRole('searchbox').fill('evidence');
  await expect(row).toContainText(/evidence/i);
  await row.click();
  await expect(title(page)).toHaveText('Articles Details');
  await expect(shown(page).locator('server-text p').nth(3)).toBeAttached();
  // Looks for what could run in the page after the article is shown: script elements and onerror
  // attributes.
  await expect(shown(page).locator('script, [onerror]')).toHaveCount(0);
});

test('the PDF of a statute is drawn page by page, and zoomed by buttons and fingers', async ({
  page,
  server,
}) => {
  await keepNotices(page);
  await signIn(page);
  await page.goto('/#/centralactpdf');
  await server.fault({ path: 'statutes/c1.pdf', status: 404, times: 1 });
  await expect(rows(page).first()).toBeVisible();
  await shown(page).getByRole('searchbox').fill('urban');
  await expect(rows(page)).toHaveCount(1);
  await shown(page).getByRole('button', { name: 'View Pdf' }).click();
  await shown(page).getByRole('button', { name: 'Retry' }).click();
  const counter = shown(page).locator('.counter');
  await expect(counter).toHaveText('1 / 5');
  const sheet = (number: number) => shown(page).getByRole('region', { name: `Page ${number}` });
  const drawn = (number: number) => sheet(number).locator('canvas');
  await expect(sheet(1)).toContainText('Preliminary');
  // Distant pages have no canvas. Page 5 has none at the start, and page 1 loses its own once page
  // 5 is reached.
  await expect(drawn(5)).toHaveCount(0);
  const [{ headers }] = await server.requests('statutes/c1.pdf');
  // The file has to be asked for without the header that would carry a sign-in.
  expect(headers['authorization']).toBeUndefined();

  const next = shown(page).getByRole('button', { name: 'Next page' });
  for (const number of [2, 3, 4, 5]) {
    await next.click();
    await expect(counter).toHaveText(`${number} / 5`);
  }
  const completed = page.getByText('PDF pages is completed');
  for (let taps = 0; taps < 3; taps++) {
    await next.click();
    await expect(completed.last()).toBeVisible();
  }
  // Three taps past the end leave one notice, so a new one replaces the last instead of lying on
  // top of it.
  await expect(completed).toHaveCount(1);
  await expect(drawn(5)).toBeVisible();
  await expect(drawn(1)).toHaveCount(0);

  // The width on the screen and the canvas's own pixels are checked apart: a page that was
  // stretched but not drawn again would have the first right and the second wrong.
  const width = async () => Math.round((await sheet(5).boundingBox())!.width);
  const pixels = () => drawn(5).evaluate((canvas: HTMLCanvasElement) => canvas.width);
  expect([await width(), await pixels()]).toEqual([390, 390]);
  await shown(page).getByRole('button', { name: 'Zoom in' }).click();
  // One step of the button is a tenth: 390 × 1.1 = 429.
  await expect.poll(width).toBe(429);
  await expect.poll(pixels).toBe(429);
  await shown(page)
    .locator('.scroller')
    .evaluate((scroller) => {
      for (const [type, apart] of [
        ['touchstart', 100],
        ['touchmove', 200],
      ] as const) {
        // The fingers are 100 pixels apart at first and 200 after the move, which doubles the
        // zoom: 429 × 2 = 858. No touchend is sent, so the sharper drawing cannot depend on one.
        const touches = [100, 100 + apart].map(
          (clientX, identifier) =>
            new Touch({ identifier, target: scroller, clientX, clientY: 400 }),
        );
        scroller.dispatchEvent(new TouchEvent(type, { touches, cancelable: true }));
      }
    });
  await expect.poll(pixels).toBe(858);

  // Pages so small that the last ones never reach the top of the screen are left one by one, too.
  const smaller = shown(page).getByRole('button', { name: 'Zoom out' });
  // Clicked from within the page, as Playwright would wait in vain for the button to be enabled
  // once the smallest size is reached.
  await smaller.evaluate((button: HTMLElement) => {
    for (let taps = 0; taps < 17; taps++) button.click();
  });
  await expect(smaller).toBeDisabled();
  // Starts backwards, as the counter stood at 5 before the zooming.
  for (const [step, numbers] of [
    ['Previous page', [4, 3, 2, 1]],
    ['Next page', [2, 3, 4, 5]],
  ] as const) {
    for (const number of numbers) {
      await shown(page).getByRole('button', { name: step }).click();
      await expect(counter).toHaveText(`${number} / 5`);
    }
  }
});
