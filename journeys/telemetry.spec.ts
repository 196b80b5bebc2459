import { expect, test } from './support/test'

test('what was recorded last arrives even if the shopper leaves at once', async ({ page, sandbox }) => {
  await page.goto('/')
  const arrived = async () => JSON.stringify(await sandbox.telemetry())
  await expect.poll(arrived, { timeout: 15_000 }).toContain('VORNE_APP')
  await page.getByRole('tab', { name: 'Shop' }).click()
  await expect(page.getByTestId('explore-nav-item').first()).toBeVisible()
  expect(await arrived()).not.toContain('ExploreScreen')
  await page.goto('about:blank')
  await expect.poll(arrived).toContain('ExploreScreen')
})
