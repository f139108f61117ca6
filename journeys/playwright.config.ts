import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  outputDir: '../.cache/journeys',
  use: {
    viewport: { width: 390, height: 844 },
    timezoneId: 'America/Los_Angeles',
    locale: 'en-AU',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.BROWSER_PATH },
  },
});
