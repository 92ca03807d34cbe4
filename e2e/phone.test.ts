/*
 * Puts the app through what a phone can do to it: lost code, refused or damaged storage, system
 * bars, a keyboard, dictation and a night's sleep. Browser features are replaced by init scripts,
 * which run before the app's own code, or changed in the open page; loading faults are made by
 * routes on CODE. A route touches only what is requested after it is set, so fetchNotices comes
 * first where a failure has to be announced by a notice in the page. Each test then checks what
 * the user sees or where the address leads.
 */
import type { Page } from '@playwright/test';
import { samplePassword } from '../server/sample-accounts';
import {
  answer,
  expect,
  fillSignIn,
  keepNotices,
  leavePage,
  pressBack,
  shown,
  signIn,
  test,
} from './app';

/**
 * Matches file names that begin with chunk-, at any path. The main-*.js file, which the release
 * test renames, is not matched.
 */
const CODE = '**/chunk-*.js';

/** What shows notices is fetched after the first page; a question shows that it has come. */
async function fetchNotices(page: Page): Promise<void> {
  // Callers must stand on a page where leaving asks this question, as after signIn. NO keeps the
  // app open, so they go on from the same page.
  await leavePage(page);
  await answer(page, 'Are you sure you want to exit?', 'NO');
}

test('Back leads on although the network has gone', async ({ page }) => {
  await signIn(page);
  await page.goto('/#/nominal');
  // The goto changes only the fragment, which loads no document. The reload does, so the app
  // starts on this page and nothing built earlier is left in memory.
  await page.reload();
  await expect(page).toHaveURL(/#\/nominal$/);
  // Ionic marks a component hydrated once its code has run. Cutting the network sooner could abort
  // the menu's own chunk.
  await expect(page.locator('ion-menu.hydrated')).toBeAttached();
  await page.route(CODE, (route) => route.abort());
  await leavePage(page);
  await expect(page).toHaveURL(/#\/schedule$/);
});

test('a page or modal whose code does not come says so, and opens later', async ({ page }) => {
  await signIn(page);
  await fetchNotices(page);
  for (const [tile, opened] of [
    ['Nominal', /Displaying/],
    ['E-Filing', 'E- Filing'],
  ] as const) {
    await page.route(CODE, (route) => route.abort());
    await shown(page).getByText(tile).click();
    await expect(page.getByText('Something went wrong, please retry again.')).toBeVisible();
    // Back takes down the notice and must not leave the page, as the same tile is tapped next.
    // Waiting for zero toasts also keeps the next round from matching this one's text.
    await pressBack(page);
    await expect(page.locator('ion-toast')).toHaveCount(0);
    await page.unroute(CODE);
    await shown(page).getByText(tile).click();
    await expect(page.getByRole('heading', { name: opened })).toBeVisible();
    await leavePage(page);
    await expect(page).toHaveURL(/#\/schedule$/);
  }
  // A tab loads its code late, too. Here the notice is not dismissed before the second tap, so it
  // must not stand in the way.
  const history = page.locator('ion-tab-button', { hasText: 'History' });
  await page.route(CODE, (route) => route.abort());
  await history.click();
  await expect(page.getByText('Something went wrong, please retry again.')).toBeVisible();
  await page.unroute(CODE);
  await history.click();
  await expect(page).toHaveURL(/#\/searchistory$/);
});

test('whoever loses the network right after the start reads why nothing opens', async ({
  page,
}) => {
  await page.addInitScript(() => localStorage.setItem('kept:hasSeenTutorial', '"true"'));
  // The route's handler reads this on each request, so setting it later cuts the network without a
  // new route.
  let isLost = false;
  await page.route(CODE, async (route) => {
    // A chunk's name does not tell what is in it, so each is fetched and its text searched. The
    // flag is read after that, so a chunk still under way when the network goes is aborted as
    // well.
    const response = await route.fetch();
    const body = await response.text();
    // What shows notices is no longer in time.
    await (isLost || body.includes('toast-wrapper')
      ? route.abort()
      : route.fulfill({ response, body }));
  });
  await page.goto('/');
  const login = shown(page).getByRole('button', { name: 'Login' });
  await expect(login).toBeVisible();
  isLost = true;
  const told = page.waitForEvent('dialog');
  // A native dialog blocks the page until it is answered. Awaiting the click here could wait for
  // the accept that only comes after it.
  void login.click();
  const dialog = await told;
  expect(dialog.message()).toBe('Something went wrong, please retry again.');
  await dialog.accept();
  // A handler may still be fetching; ignoreErrors swallows what it throws from now on. The second
  // tap must then work without a reload.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await login.click();
  await expect(page).toHaveURL(/#\/login$/);
});

test('an app that has outlived its release offers to load the new one', async ({ page }) => {
  await signIn(page);
  await fetchNotices(page);
  // The server still answers, unlike with an abort, but no longer has the chunk. Together with a
  // start page that names another main file, this is how a new release looks to an old app.
  await page.route(CODE, (route) => route.fulfill({ status: 404 }));
  await page.route('/', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/main-\w+\.js/g, 'main-NEW.js');
    await route.fulfill({ response, body });
  });
  await shown(page).getByText('Nominal').click();
  await expect(page.getByText('There is a newer version of the app.')).toBeVisible();
  // Both routes must go before the reload, or the page would again ask for main-NEW.js and get 404
  // for its chunks.
  await page.unrouteAll();
  const loaded = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Load again' }).click();
  await loaded;
  await shown(page).getByText('Nominal').click();
  await expect(page).toHaveURL(/#\/nominal$/);
});

test('notices that lie on each other cost one press of Back', async ({ page, server }) => {
  await keepNotices(page);
  await page.goto('/#/login');
  await fillSignIn(page, 'reader@example.com', 'wrong');
  await expect(page.locator('ion-toast')).toHaveCount(1);
  await server.fault({ path: 'opi/mlogin', drop: true });
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page.locator('ion-toast:not(.overlay-hidden)')).toHaveCount(2);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // The wrong password left one notice and the dropped connection a second. The first press has to
  // clear both, so that the second can leave the sign-in; at one press per notice the address
  // would still be the login.
  await pressBack(page);
  await pressBack(page);
  await expect(page).toHaveURL(/#\/(latest|tutorial)$/);
});

test('where storage is refused, the sign-in says so', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      // Reading the property already throws, before any getItem or setItem, so a guard around
      // those calls alone would not help.
      get() {
        throw new DOMException('Access is denied.', 'SecurityError');
      },
    }),
  );
  await page.goto('/#/login');
  await fillSignIn(page, 'reader@example.com', samplePassword);
  await expect(page.getByRole('alertdialog')).toContainText('You cannot sign in here');
});

test('one damaged stored value costs that value only', async ({ page }) => {
  await signIn(page);
  await page.evaluate(() => {
    // Both values break off inside their JSON, so parsing them throws. In the second, the JSON
    // starts only after two fields that end in a bar.
    localStorage.setItem('selectedProduct', '{"half');
    localStorage.setItem('journal_search', '2099-12-31|Subscription|[{"half');
  });
  for (const [address, heading] of [
    ['single', 'Product'],
    ['freetext', 'Free Text Search'],
  ]) {
    await page.goto(`/#/${address}`);
    await expect(shown(page).getByRole('heading', { level: 1 })).toHaveText(heading);
  }
});

/** The system's bars, as tall as on a phone with a notch. */
async function withBars(page: Page): Promise<void> {
  // A DevTools session exists in Chromium only, so this helper ties its test to that browser.
  const session = await page.context().newCDPSession(page);
  // Playwright's types do not know it yet.
  const send = session.send.bind(session) as (method: string, params: object) => Promise<unknown>;
  await send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top: 48, bottom: 34, left: 0, right: 0 },
  });
}

test('nothing lies under the system’s bars', async ({ page }) => {
  await withBars(page);
  await signIn(page);
  // On a screen 844 high, 810 is the lowest edge allowed. A button at y = 770 that is 44 high ends
  // at 814 and fails.
  const clear = { top: 48, bottom: 844 - 34 };
  // The keys are also the addresses to open. The values are functions, so each element is looked
  // up after its page has been opened.
  const last = {
    contact: () => shown(page).getByText('support@mervanto.example'),
    bookmark: () => shown(page).getByRole('button', { name: 'Create new' }),
    freetext: () => shown(page).getByRole('button', { name: 'Search', exact: true }),
    home: () => page.locator('ion-tab-button ion-icon').last(),
  };
  for (const [address, find] of Object.entries(last)) {
    await page.goto(`/#/${address}`);
    const content = shown(page).locator('ion-content').last();
    await expect(find()).toBeAttached();
    await content.evaluate((area: HTMLIonContentElement) => area.scrollToBottom(0));
    await expect
      .poll(async () => {
        // An element that is not visible has no box. The zeros then fail the check against top,
        // and the poll goes on.
        const { y = 0, height = 0 } = (await find().boundingBox()) ?? {};
        return y >= clear.top && y + height <= clear.bottom;
      }, address)
      .toBe(true);
  }
});

test('the keyboard leaves the field typed in in sight', async ({ page }) => {
  await page.goto('/#/signup');
  const city = shown(page).getByRole('textbox', { name: 'City' });
  await city.click();
  // The window itself shrinks here, as with a keyboard that pushes the page up.
  await page.setViewportSize({ width: 390, height: 500 });
  await expect(city).toBeInViewport({ ratio: 1 });

  // Where the keyboard lies on top of the window, only its visible part shrinks.
  await page.setViewportSize({ width: 390, height: 844 });
  await city.click();
  await page.evaluate(() => {
    // Redefining the property fires no event, so resize is sent by hand. The window keeps its 844
    // pixels.
    Object.defineProperty(visualViewport, 'height', { value: 500 });
    visualViewport!.dispatchEvent(new Event('resize'));
  });
  await expect
    .poll(async () => {
      const { y = 0, height = 0 } = (await city.boundingBox()) ?? {};
      return y > 56 && y + height <= 500;
    })
    .toBe(true);
});

test('the microphone listens tap by tap, and not beyond its page', async ({ page }) => {
  await page.addInitScript(() => {
    const heard: string[] = [];
    class Recognition {
      onresult?: (event: object) => void;
      onend?: () => void;
      start() {
        heard.push('start');
        // Each start puts a new say on the window, bound to its own instance. It delivers one
        // result and then the end, as when the speaker falls silent.
        Object.assign(window, {
          say: (transcript: string) => {
            this.onresult?.({ results: [[{ transcript }]] });
            this.onend?.();
          },
        });
      }
      stop() {
        heard.push('stop');
        this.onend?.();
      }
    }
    Object.assign(window, { SpeechRecognition: Recognition, heard });
  });
  const heard = () => page.evaluate(() => (window as unknown as { heard: string[] }).heard);
  await signIn(page);
  await page.goto('/#/nominal');
  await expect(page).toHaveURL(/#\/nominal$/);
  await expect(shown(page).getByRole('heading', { name: /Displaying/ })).toBeVisible();
  const button = shown(page).locator('voice-button ion-button');
  const isOn = (on: boolean) => expect(button).toHaveAttribute('aria-pressed', String(on));
  await button.click();
  await isOn(true);
  await page.evaluate(() => (window as unknown as { say(text: string): void }).say('Hema'));
  await isOn(false);
  await expect(shown(page).getByRole('searchbox')).toHaveValue('Hema');
  await button.click();
  await isOn(true);
  await button.click();
  await isOn(false);
  // The first session ended by itself after say, so it has no stop; the second was ended by a tap.
  expect(await heard()).toEqual(['start', 'start', 'stop']);
  await button.click();
  await isOn(true);
  await leavePage(page);
  await expect(page).toHaveURL(/#\/schedule$/);
  // Nobody tapped the button again: the last stop comes from leaving the page.
  expect(await heard()).toEqual(['start', 'start', 'stop', 'start', 'stop']);
});

test('after a night’s sleep the day’s judgements show', async ({ page, server }) => {
  // Must come before signIn, so that the app runs on the replaced clock from its start.
  await page.clock.install();
  await signIn(page);
  const open = shown(page).getByRole('button', { name: /Today's Judgements/ });
  await open.click();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(shown(page).locator('case-row').first()).toBeVisible();

  const body = JSON.stringify({
    err_code: 'success',
    citation: [{ citation: '2099 (1) TAVRELONLINE 1' }],
    startdate: '2099-01-01',
    enddate: '2099-01-02',
    count: 1,
  });
  await server.fault({ path: 'opi/ecitation', body });
  // One day in milliseconds. This moves the date without firing timers, so the visibilitychange
  // below is what lets the app notice.
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect
    .poll(async () => (await server.requests('api/search')).at(-1)?.query)
    .toContain('startdate=2099-01-01');
  await leavePage(page);
  await expect(shown(page).getByText('2099 (1) TAVRELONLINE 1')).toBeVisible();
});
