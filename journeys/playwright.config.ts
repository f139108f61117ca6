import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  globalSetup: './setup.mjs',
  fullyParallel: true,
  workers: '100%',
  // On a busy machine a page needs many times as long as it does alone.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  outputDir: '../.cache/journeys',
  use: {
    viewport: { width: 390, height: 844 },
    timezoneId: 'Pacific/Pitcairn',
    locale: 'en-AU',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.BROWSER_PATH },
  },
});
