import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results',
  globalSetup: './support/server.mts',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    // Each test has animations cut short, as a person may ask for, and waits for less.
    reducedMotion: 'reduce',
    launchOptions: { executablePath: process.env.CHROMIUM },
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
  },
})
