import { defineConfig } from '@playwright/test'

const { CHROMIUM, JOURNEYS_URL, SLOWDOWN = '1' } = process.env
/** Whoever slows the processor down waits as much longer. */
const patience = (ms: number) => ms * Number(SLOWDOWN)

if (!JOURNEYS_URL) throw new Error('Start the journeys with "npm run journeys": it serves the app for them.')

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.spec.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A journey that fails once in many runs has met a fault, which a second chance would hide.
  retries: 0,
  workers: 4,
  timeout: patience(300_000),
  expect: { timeout: patience(20_000) },
  reporter: 'list',
  use: {
    baseURL: JOURNEYS_URL,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    actionTimeout: patience(60_000),
    navigationTimeout: patience(60_000),
    // Animations are cut short, as a person may ask for, and waits with them.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: CHROMIUM,
      // As everybody has it: a window opens only from a press, and soon after it.
      ignoreDefaultArgs: ['--disable-popup-blocking'],
      // Nothing outside this machine answers, so that a journey goes the same way everywhere.
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'],
    },
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
  },
})
