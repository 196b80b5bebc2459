import { expect, test } from './support/test'

test.use({ expectedErrors: /React error #31/ })

test('a screen that can’t be drawn leaves one way on: to start again', async ({ page, sandbox }) => {
  await sandbox.answer({
    path: '/api/v1/content/static/SiteNavigationAllMenus',
    merge: { items: { 0: { title: { unexpected: true } } } },
  })
  await page.goto('/shop')
  const alert = page.getByRole('alertdialog', { name: 'An unexpected Error Occurred' })
  await expect(alert).toBeVisible()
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
