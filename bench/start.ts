import type { Page } from '@playwright/test';
import { signIn } from './reader';

/** 400 kbit/s, in bytes. */
const SLOW_NETWORK = 50_000;

/** Milliseconds from the start of the navigation until a page is on screen; nothing is cached yet. */
export async function firstStart(page: Page, address: string): Promise<number> {
  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    () => {
      // A page is there, and fills the screen, a while before it is let be seen.
      const isShown = [...document.querySelectorAll('ion-nav ion-content')].some(
        (content) =>
          content.clientHeight > 0 &&
          content.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
      );
      return isShown && performance.now();
    },
    undefined,
    { polling: 'raf' },
  );
  return Number(await shown.jsonValue());
}

/** The same on a slow phone with a slow network. */
export async function slowFirstStart(page: Page, address: string): Promise<number> {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  await phone.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 400,
    downloadThroughput: SLOW_NETWORK,
    uploadThroughput: SLOW_NETWORK,
  });
  return firstStart(page, address);
}

/** The same for someone who has used the app before. */
export async function laterStart(page: Page, address: string): Promise<number> {
  // The browser keeps compiled code from the second run on.
  for (let run = 0; run < 2; run++) {
    await firstStart(page, address);
    await page.waitForLoadState('networkidle');
    await page.goto('about:blank');
  }
  return firstStart(page, address);
}

export async function visitorStart(page: Page, origin: string): Promise<number> {
  await skipTutorial(page, origin);
  return laterStart(page, origin);
}

export async function readerStart(page: Page, origin: string): Promise<number> {
  await skipTutorial(page, origin);
  await signIn(page, origin);
  return laterStart(page, origin);
}

async function skipTutorial(page: Page, origin: string): Promise<void> {
  await page.goto(origin);
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.waitForFunction(() => localStorage.getItem('kept:hasSeenTutorial'));
  await page.goto('about:blank');
}
