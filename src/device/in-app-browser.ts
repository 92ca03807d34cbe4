/*
 * Shows a web address over the app and gives back a promise that settles once the user has closed
 * it. An installed app loads the Capacitor plug-in when it is needed and waits for its event. A
 * browser opens a window instead, which is kept so that `close` can reach it later.
 */
import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

@Injectable({ providedIn: 'root' })
export class InAppBrowser {
  private page: Window | null = null;

  /** Shows the address over the app; resolves when the user has closed it. */
  open(url: string): Promise<void> {
    return Capacitor.isNativePlatform() ? openNatively(url) : this.openWindow(url);
  }

  async close(): Promise<void> {
    if (Capacitor.isNativePlatform()) await (await nativeBrowser()).InAppBrowser.close();
    else this.page?.close();
  }

  private openWindow(url: string): Promise<void> {
    // Opened empty, so that `opener` is already cleared when the site's own code starts to run.
    const page = window.open('', '_blank');
    if (!page) return Promise.reject(new Error('The browser refused to open a window.'));
    // The site must not be able to steer the app that opened it.
    page.opener = null;
    page.location.href = new URL(url, location.href).href;
    this.page = page;
    return new Promise((resolve) => {
      // A page of another origin sends no event here when it closes, so `closed` is polled.
      const watch = setInterval(() => {
        if (!page.closed) return;
        clearInterval(watch);
        resolve();
      }, 300);
    });
  }
}

const nativeBrowser = () => import('@capacitor/inappbrowser');

async function openNatively(url: string): Promise<void> {
  const { InAppBrowser, DefaultWebViewOptions } = await nativeBrowser();
  let isClosed = () => {};
  const closed = new Promise<void>((resolve) => (isClosed = resolve));
  // Listening begins before the page opens, so that even an immediate close is noticed.
  const listener = await InAppBrowser.addListener('browserClosed', isClosed);
  try {
    await InAppBrowser.openInWebView({ url, options: DefaultWebViewOptions });
    await closed;
  } finally {
    await listener.remove();
  }
}
