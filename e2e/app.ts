import {
  expect,
  test as base,
  type BrowserContext,
  type Locator,
  type Page,
} from '@playwright/test';
import type { AddressInfo } from 'node:net';
import { accountByEmail } from '../server/account-store';
import type { SeenRequest } from '../server/dev/control';
import type { Fault } from '../server/dev/faults';
import type { Shapes } from '../server/dev/shapes';
import { samplePassword } from '../server/sample-accounts';
import { createServer } from '../server/server';

export { expect };

type StorageState = Awaited<ReturnType<BrowserContext['storageState']>>;

/** The control address of the development server. */
export class Server {
  private heldHasCome = () => Promise.resolve();

  constructor(readonly origin: string) {}

  async fault(fault: Fault): Promise<void> {
    await this.control('PUT', 'faults', fault);
  }

  /** Lets that request wait; what else the fault says comes with `release`. */
  async hold(fault: Fault): Promise<void> {
    const { path, match = '' } = fault;
    const asked = async () =>
      (await this.requests(path)).filter(({ query, body }) => (query + body).includes(match))
        .length;
    const before = await asked();
    this.heldHasCome = () => expect.poll(asked, `${path} is asked for`).toBeGreaterThan(before);
    await this.fault({ ...fault, delay: 600_000 });
  }

  /** Answers the request held, once it has come, and mends all faults. */
  async release(): Promise<void> {
    await this.heldHasCome();
    await this.mend();
  }

  async mend(): Promise<void> {
    await this.control('DELETE', 'faults');
  }

  /** How replies are written from now on; as at the start when left out, and for the next test. */
  async shapes(shapes?: Shapes): Promise<void> {
    await this.control(shapes ? 'PUT' : 'DELETE', 'shapes', shapes);
  }

  /** The requests of that path since the test began, in order. */
  async requests(path: string): Promise<SeenRequest[]> {
    const reply = await this.control('GET', 'requests');
    const requests = (await reply.json()) as SeenRequest[];
    return requests.filter((request) => request.path === path);
  }

  async reset(): Promise<void> {
    await this.mend();
    await this.control('DELETE', 'requests');
    await this.control('POST', 'reset');
  }

  private control(method: string, what: string, body?: object | string): Promise<Response> {
    const text = typeof body === 'object' ? JSON.stringify(body) : body;
    return fetch(`${this.origin}/dev/${what}`, { method, body: text });
  }
}

/**
 * Flows in the app. Each worker has a development server of its own, so no flow meets another's
 * faults; `server` steers it, and it starts afresh for each test.
 */
export const test = base.extend<{ server: Server }, { origin: string }>({
  origin: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the fixtures wanted from the pattern
    async ({}, use) => {
      const server = createServer();
      await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
      await use(`http://localhost:${(server.address() as AddressInfo).port}`);
      server.closeAllConnections();
      server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ origin }, use) => use(origin),
  page: async ({ page }, use) => {
    // Each flow starts afresh: it would fetch every page of the app, and see a few.
    await page.addInitScript(() =>
      Object.defineProperty(navigator, 'connection', { value: { saveData: true } }),
    );
    await use(page);
  },
  server: [
    async ({ origin }, use) => {
      const server = new Server(origin);
      await server.reset();
      await use(server);
    },
    { auto: true },
  ],
});

/** What the phone keeps of each account since it signed in. */
const signedIn = new Map<string, StorageState>();

/** Opens the dashboard of a reader who is signed in, the first time by way of the sign-in page. */
export async function signIn(page: Page, email = 'reader@example.com'): Promise<void> {
  const kept = signedIn.get(email);
  if (kept) {
    const token = kept.origins[0].localStorage.find(({ name }) => name === 'auth_token')!;
    token.value = accountByEmail(email)!.openSession();
    await page.context().setStorageState(kept);
    await page.goto('/');
    await expect(page).toHaveURL(/#\/schedule$/);
    return;
  }
  await page.goto('/#/login');
  // Without a tutorial seen, the next start would open the visitors' page.
  await page.evaluate(() => localStorage.setItem('kept:hasSeenTutorial', '"true"'));
  // An address typed into an open app takes a moment to open its page.
  await expect(shown(page).getByRole('button', { name: 'Login' })).toBeVisible();
  await fillSignIn(page, email, samplePassword);
  await expect(page).toHaveURL(/#\/schedule$/);
  signedIn.set(email, await page.context().storageState());
}

export async function fillSignIn(page: Page, email: string, password: string): Promise<void> {
  // While they close, the indicator of an earlier try and a modal still hold the keyboard.
  await expect(page.locator('ion-loading, ion-modal:not(.overlay-hidden)')).toHaveCount(0);
  const form = shown(page);
  await form.getByRole('textbox', { name: /e-?mail/i }).fill(email);
  const secret = form.getByRole('textbox', { name: /password/i });
  await secret.fill(password);
  await secret.press('Enter');
}

/** The page that the user sees; pages beneath it stay in the document. */
export function shown(page: Page): Locator {
  return page.locator('ion-nav .ion-page:not(.ion-page-hidden):not(:has(ion-nav))').last();
}

export function title(page: Page): Locator {
  return shown(page).locator('ion-title');
}

/** The list of choices that lies over a form. */
export function openList(page: Page): Locator {
  return page.locator('ion-modal:not(.overlay-hidden)');
}

/** Opens a field's list, searches it and chooses the one of that name. */
export async function choose(
  page: Page,
  field: Locator,
  name: string,
  typed = name,
): Promise<void> {
  await field.click();
  const list = openList(page);
  await list.getByRole('searchbox').fill(typed);
  await list.getByText(name, { exact: true }).click();
  const done = list.getByRole('button', { name: /^Done/ });
  if (await done.isVisible()) await done.click();
  await expect(list).toBeHidden();
}

/** How many times faster than usual animations play. */
export async function setAnimationSpeed(page: Page, playbackRate: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Animation.enable');
  await session.send('Animation.setPlaybackRate', { playbackRate });
}

/** Presses the device's back button. */
export async function pressBack(page: Page): Promise<void> {
  await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
}

/**
 * Presses the device's back button until the page has it: notices and indicators that come and go by
 * themselves take a press each.
 */
export async function leavePage(page: Page): Promise<void> {
  const passing = page.locator('ion-loading, ion-toast');
  const press = () =>
    passing.evaluateAll((overlays: (HTMLElement & { presented?: boolean })[]) => {
      const isCovered = overlays.some(({ presented }) => presented);
      document.dispatchEvent(new Event('backbutton'));
      return isCovered;
    });
  while (await press()) await expect(passing).toHaveCount(0);
}

/** Taps the wait indicator away, which is there or soon will be; what it waits for goes on. */
export async function closeIndicator(page: Page): Promise<void> {
  await page.locator('ion-loading ion-backdrop').click({ position: { x: 5, y: 5 } });
  await expect(page.locator('ion-loading')).toHaveCount(0);
}

/** From the next start on no notice goes by itself, however long the flow takes to look at it. */
export async function keepNotices(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const setTimeout = window.setTimeout.bind(window);
    const setShort = (act: () => void, wait = 0) => (wait < 3000 ? setTimeout(act, wait) : 0);
    Object.assign(window, { setTimeout: setShort });
  });
}

/** Lets the app do what follows from an answer that has come, where nothing may follow. */
export async function idle(page: Page): Promise<void> {
  await page.evaluate(async () => {
    for (let turns = 0; turns < 10; turns++) {
      await new Promise((done) => requestIdleCallback(done));
    }
  });
}

/** Closes the alert on top, whose text it checks. */
export async function answer(page: Page, text: string | RegExp, button = 'Ok'): Promise<void> {
  const alert = page.getByRole('alertdialog').filter({ hasText: text });
  await alert.getByRole('button', { name: button, exact: true }).click();
  await expect(alert).toHaveCount(0);
}
