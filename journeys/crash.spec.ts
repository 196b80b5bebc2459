/*
 * Feeds the app answers of the wrong shape and checks how much of it survives: one menu entry, one
 * screen, or the app as a whole. The first two cases spoil the menu, the last the version check,
 * and telemetry is read for the reports.
 */
import { expect, test } from './support/test'

test.use({ expectedErrors: /React error #31|is not iterable|is not a function/ })

const unexpected = { unexpected: true }

test('what can’t be drawn is left out of its page, and reported', async ({ page, sandbox }) => {
  const menu = '/api/v1/content/static/SiteNavigationAllMenus'
  // React refuses to draw a plain object as text. Only entry 0 is changed, so the other rows can
  // still appear.
  await sandbox.answer({ path: menu, merge: { items: { 0: { title: unexpected } } } })
  await page.goto('/shop')
  const rows = page.getByTestId('explore-nav-item')
  await expect(rows.first()).toBeVisible()
  await expect.poll(async () => JSON.stringify(await sandbox.telemetry())).toContain('React error #31')

  // A whole screen gives way to one that offers another try, below its header and above the tabs.
  await sandbox.answer({ path: menu, merge: { items: 5 } })
  await page.reload()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect(page.getByTestId('home-screen')).toBeVisible()
})

test('where nothing else is left, the app starts again', async ({ page, sandbox }) => {
  // What the navigators themselves can't digest.
  await sandbox.answer({ path: '/api/v1/diagnostics/mobile-minimum-version', merge: { minimumVersion: 5 } })
  await page.goto('/shop')
  const alert = page.getByRole('alertdialog', { name: 'An unexpected Error Occurred' })
  await expect(alert).toBeVisible()
  // Pressed twice, since browsers may let a page refuse the first Escape on a modal dialog but not
  // the second.
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(alert).toBeVisible()
  await expect
    .poll(async () => JSON.stringify(await sandbox.telemetry()))
    .toContain('Error caught in JS ErrorBoundary Component - ')
  await alert.getByRole('button', { name: 'Close App' }).click()
  await expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible()
  await expect(alert).toBeHidden()
})
