// Renders src/assets/source/**/*.svg to pictures of the same path under src/assets, at three times their size:
// "name.jpg.svg" to a JPEG file, all others to PNG files.
import { mkdir, readdir, readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { findChromium } from './setup.mjs';

const assets = fileURLToPath(new URL('../src/assets/', import.meta.url));
const sources = (await readdir(join(assets, 'source'), { recursive: true })).filter((name) =>
  name.endsWith('.svg'),
);

const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const page = await browser.newPage({ deviceScaleFactor: 3 });
  // Served under one origin, because a picture may reuse a shape of another file.
  await page.route('http://pictures.test/**', async (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: '' });
    return route.fulfill({
      contentType: 'image/svg+xml',
      body: await readFile(join(assets, pathname)),
    });
  });
  for (const name of sources) {
    const target = join(
      assets,
      name.replace(/(\.jpg)?\.svg$/, (_, jpeg) => jpeg ?? '.png'),
    );
    await page.goto('http://pictures.test/');
    await page.setContent(
      `<style>svg { display: block }</style>${await readFile(join(assets, 'source', name), 'utf8')}`,
    );
    await page.waitForLoadState('networkidle');
    await mkdir(dirname(target), { recursive: true });
    await page.locator('svg').screenshot({
      path: target,
      ...(target.endsWith('.jpg') ? { quality: 60 } : { omitBackground: true }),
    });
  }
} finally {
  await browser.close();
}
