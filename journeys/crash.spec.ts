import { expect, test } from './support/test'

test.use({ expectedErrors: /React error #31/ })

test('a screen that can’t be drawn leaves one way on: to start again', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await sandbox.answer({ path: '/api/v1/customers/me', merge: { firstName: { unexpected: true } } })
  await page.goto('/')
  const alert = page.getByRole('alertdialog', { name: 'An unexpected Error Occurred' })
  await expect(alert).toBeVisible()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(alert).toBeVisible()
  await alert.getByRole('button', { name: 'Close App' }).click()
  await expect(page.getByTestId('home-screen')).toBeVisible()
  await expect
    .poll(async () => JSON.stringify(await sandbox.telemetry()))
    .toContain('Error caught in JS ErrorBoundary Component - ')
})
