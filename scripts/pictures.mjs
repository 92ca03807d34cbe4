// Renders src/assets/source/**/*.svg to pictures of the same path under src/assets, at three times their size,
// and those of an installed app beside their sources in phone/, at just their size: "name.jpg.svg" to a JPEG
// file, all others to PNG files.
import { mkdir, readdir, readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { chromiumPath } from './setup.mjs';

const assets = fileURLToPath(new URL('../src/assets/', import.meta.url));
const phone = fileURLToPath(new URL('../phone/', import.meta.url));

const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  await render(join(assets, 'source'), assets, 3);
  await render(phone, phone, 1);
} finally {
  await browser.close();
}

async function render(from, to, deviceScaleFactor) {
  const page = await browser.newPage({ deviceScaleFactor });
  // Served under one origin, because a picture may reuse a shape of another file.
  await page.route('http://pictures.test/**', async (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: '' });
    return route.fulfill({
      contentType: 'image/svg+xml',
      body: await readFile(join(assets, pathname)),
    });
  });
  const names = await readdir(from, { recursive: true });
  for (const name of names.filter((name) => name.endsWith('.svg'))) {
    const target = join(
      to,
      name.replace(/(\.jpg)?\.svg$/, (_, jpeg) => jpeg ?? '.png'),
    );
    await page.goto('http://pictures.test/');
    await page.setContent(
      `<style>svg { display: block }</style>${await readFile(join(from, name), 'utf8')}`,
    );
    await page.waitForLoadState('networkidle');
    await mkdir(dirname(target), { recursive: true });
    await page.locator('svg').screenshot({
      path: target,
      ...(target.endsWith('.jpg') ? { quality: 60 } : { omitBackground: true }),
    });
  }
}
