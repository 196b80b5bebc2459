import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const name = (page: Page) => page.getByTestId('home-customer-name')
const openMenu = (page: Page) => page.getByTestId('left-icon-component').click()

test.describe('from the start', () => {
  test.use({ splash: true })
  test('the splash gives way to Home with its tabs', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByTestId('splash')).toBeVisible()
    await expect(page.getByTestId('splash')).toBeHidden()
    await expect(page.getByTestId('home-screen')).toBeVisible()
    for (const tab of ['Home', 'Shop', 'My pets', 'Bookings', 'Support'])
      await expect(page.getByRole('tab', { name: tab })).toBeVisible()
  })
})

test('a customer signs in, stays signed in, and leaves nothing behind', async ({ page, sandbox }) => {
  await page.goto('/')
  const button = page.getByTestId('home-sign-in')
  await button.waitFor()
  await sandbox.signIn(page, 'Hannah', button)
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')

  // Several requests are refused while the renewal is on its way; it serves them all. The page is left first:
  // a late request of its own would renew the token before the count begins.
  await page.goto('about:blank')
  await sandbox.expireTokens()
  await sandbox.forget()
  await sandbox.answer({ path: '/idp/*', method: 'POST', delay: 1500 })
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')
  const withStatus = async (status: number) =>
    (await sandbox.requests('/customers/me')).filter((request) => request.status === status)
  await expect.poll(async () => (await withStatus(204)).length).toBe(1)
  expect((await withStatus(401)).length).toBeGreaterThan(1)
  expect(await sandbox.requests('POST /idp/')).toHaveLength(1)

  await openMenu(page)
  await page.getByText('Sign out').click()
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
  await page.reload()
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
  await expect(page.getByText('Hannah')).toBeHidden()
})

test('trouble at the sign-in service signs nobody out', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')

  await sandbox.expireTokens()
  await sandbox.answer({ path: '/idp/*', status: 502, body: '<h1>Bad gateway</h1>', times: 0 })
  await page.getByRole('tab', { name: 'Bookings' }).click()
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect
    .poll(async () => (await sandbox.requests('/idp/')).some(({ status }) => status === 502))
    .toBe(true)
  await expect(name(page)).toHaveText('Hannah')

  // A start during the outage: the customer is back as soon as the service is.
  await page.reload()
  await page.getByTestId('home-screen').waitFor()
  await sandbox.answerAsUsual()
  await page.evaluate(() => window.dispatchEvent(new Event('online')))
  await expect
    .poll(async () => (await sandbox.requests('PATCH /api/v1/customers/me/last-logged-in')).length)
    .toBeGreaterThan(1)
  await expect(name(page)).toHaveText('Hannah')
})

test('a sign-in that ended while the app was closed leaves no card behind', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')
  await page.goto('about:blank')
  await sandbox.expireTokens({ refresh: true })
  await page.goto('/account/club-card')
  await expect.poll(async () => (await sandbox.requests('POST /idp/')).length).toBeGreaterThan(1)
  await expect(page.getByTestId('your-vip-club-card-barcode')).toBeHidden()
  await page.goto('/')
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
})
