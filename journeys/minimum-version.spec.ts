import { expect, test } from './support/test'

const path = '/api/v1/diagnostics/mobile-minimum-version'

test('an app that is too old holds on the update screen', async ({ page, sandbox }) => {
  await sandbox.answer({ path, merge: { minimumVersion: '99.0.0' }, hold: true })
  await page.goto('/')
  await page.getByRole('tab', { name: 'Support' }).click()
  await sandbox.release()
  await expect(page.getByTestId('forced-update')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('forced-update')).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('an app that can’t ask works on', async ({ page, sandbox }) => {
  await sandbox.answer({ path, status: 500, times: 0 })
  await page.goto('/')
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1)
  await expect(page.getByTestId('home-screen')).toBeVisible()
})
