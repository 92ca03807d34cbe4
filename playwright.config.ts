import { defineConfig, devices } from '@playwright/test';
import { chromiumPath } from './scripts/setup.mjs';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  fullyParallel: true,
  workers: '100%',
  retries: process.env['CI'] ? 1 : 0,
  // Time enough for a busy machine; what fails for another reason ends at its own, shorter limit.
  timeout: 300_000,
  expect: { timeout: 30_000, toPass: { timeout: 60_000 } },
  use: {
    ...devices['Desktop Chrome'],
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: chromiumPath() },
  },
});
