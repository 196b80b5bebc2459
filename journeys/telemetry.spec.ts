import { expect, test } from './support/test'

test('what was recorded last arrives even if the shopper leaves at once', async ({ page, sandbox }) => {
  await page.clock.install()
  await page.goto('/')
  const arrived = async () => JSON.stringify(await sandbox.telemetry())
  await expect.poll(arrived).toContain('VORNE_APP')
  for (const { path, headers } of await sandbox.requests('/api/'))
    expect(headers, path).toHaveProperty('x-qdx-correlation-session-id')
  // Records are also sent every few seconds. Time stands still from here on, so that only leaving sends them.
  await page.clock.pauseAt(Date.now() + 60_000)
  await page.getByRole('tab', { name: 'Shop' }).click()
  await expect(async () => {
    await page.clock.runFor(20)
    await expect(page.getByTestId('explore-nav-item').first()).toBeVisible({ timeout: 1 })
  }).toPass()
  expect(await arrived()).not.toContain('ExploreScreen')
  await page.goto('about:blank')
  await expect.poll(arrived).toContain('ExploreScreen')
})
