/*
 * Follows the life of a session: signing in, renewing tokens, outages, expiry, several tabs and
 * signing out. Most tests sign in through `sandbox`, then make tokens run out or the sign-in
 * service fail, and check what the page shows and which requests were sent. Pages are often left
 * for `about:blank` before tokens expire, because an open page could renew them by itself and
 * spoil the setup. Tabs of one context share their storage, which the tests with two tabs depend
 * on.
 */
import type { Page } from '@playwright/test'

import { showSection } from './support/account'
import { goToCheckout, method, payment, toPayment } from './support/checkout'
import { expect, test } from './support/test'
import { openWindow } from './support/window'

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
  // A fresh load, so the customer has to be recognised from what the browser kept.
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')

  // Several requests are refused while the renewal is on its way; it serves them all. The page is left first:
  // a late request of its own would renew the token before the count begins.
  await page.goto('about:blank')
  await sandbox.expireTokens()
  // Empties the record of requests, so that the counts below start from zero.
  await sandbox.forget()
  // Holding the renewal keeps the refused requests waiting together instead of one after another.
  await sandbox.answer({ path: '/idp/*', method: 'POST', hold: true })
  await page.goto('/')
  const withStatus = async (status: number) =>
    (await sandbox.requests('/customers/me')).filter((request) => request.status === status)
  // Released only after at least two refusals; with a single one the test would not show that a
  // renewal is shared.
  await expect.poll(async () => (await withStatus(401)).length).toBeGreaterThan(1)
  await sandbox.release()
  await expect(name(page)).toHaveText('Hannah')
  await expect.poll(async () => (await withStatus(204)).length).toBe(1)
  // However many requests were refused, one renewal served them.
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
  // An error page in HTML says nothing about the session, so it must not be taken for a refusal of
  // it.
  await sandbox.answer({ path: '/idp/*', status: 502, body: '<h1>Bad gateway</h1>', times: 0 })
  // Changing tabs makes the app ask for data again, and so try to renew.
  await page.getByRole('tab', { name: 'Bookings' }).click()
  await page.getByRole('tab', { name: 'Home' }).click()
  // Waits until the failure has really happened; the name would also be there before any renewal
  // was tried.
  await expect
    .poll(async () => (await sandbox.requests('/idp/')).some(({ status }) => status === 502))
    .toBe(true)
  await expect(name(page)).toHaveText('Hannah')

  // A start during the outage: the customer is back as soon as the service is.
  await page.reload()
  await page.getByTestId('home-screen').waitFor()
  await sandbox.answerAsUsual()
  // Tells the app that the connection is back, so that it tries again now.
  await page.evaluate(() => window.dispatchEvent(new Event('online')))
  // The start before the outage accounts for one of these requests, so a second shows that the
  // customer was recognised again.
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
  // Here the refresh token ends as well, so a renewal cannot succeed.
  await sandbox.expireTokens({ refresh: true })
  await page.goto('/account/club-card')
  // The sign-in itself made one such request. The second is the attempt to renew, and only after
  // it does a missing barcode mean anything.
  await expect.poll(async () => (await sandbox.requests('POST /idp/')).length).toBeGreaterThan(1)
  await expect(page.getByTestId('your-vip-club-card-barcode')).toBeHidden()
  await page.goto('/')
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
})

test('whoever comes back after their sign-in has run out finds a guest’s pages, and all that is on them', async ({
  page,
  sandbox,
}) => {
  // Pairs each address with something that a guest must find there. Every round signs in anew,
  // because the one before has ended its session.
  for (const [address, whole] of [
    ['/', page.getByTestId('home-guest-offers-carousel')],
    ['/shop', page.getByRole('link', { name: 'Brands A-Z' })],
    ['/account/details', page.getByTestId('login-sign-in-cta')],
  ] as const) {
    // By the app's own clock as well.
    await sandbox.expireTokens({ life: 1 })
    await sandbox.signIn(page)
    await page.goto('about:blank')
    await sandbox.expireTokens({ refresh: true })
    await page.goto(address)
    await expect(whole).toBeVisible()
  }
})

test('who changes the password of another account is signed in as its owner', async ({ page, sandbox }) => {
  // Goes through the checkout first, so that there is a basket whose owner can be checked at the
  // end.
  await goToCheckout(page)
  await sandbox.signIn(page, 'Priya')
  await showSection(page, 'settings')
  // Listens before the click that opens the window.
  const opened = page.waitForEvent('popup')
  await page.getByRole('button', { name: /manage password$/ }).click()
  const popup = await opened
  await popup.getByLabel('Email').fill('hannah.whitcombe@example.com')
  await popup.getByLabel('Current password').fill('Biscuit1!')
  // Needs the exact label, since 'New password' is also part of 'New password again'.
  await popup.getByLabel('New password', { exact: true }).fill('Biscuit2!')
  await popup.getByLabel('New password again').fill('Biscuit2!')
  await popup.getByRole('button', { name: 'Save new password' }).click()
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await showSection(page, 'details')
  await expect(page.getByText('18 Larkspur Road').first()).toBeVisible()

  // No renewal brings the former customer back, and whose basket it was, it was hers.
  await sandbox.expireTokens()
  await page.reload()
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await page.goto('/basket')
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
})

test('of two sign-ins that were open at once, the later ends the other’s session', async ({
  page,
  context,
}) => {
  const other = await context.newPage()
  const openSignIn = async (tab: Page) => {
    await tab.goto('/account/sign-in')
    return openWindow(tab.getByTestId('login-sign-in-cta'))
  }
  const goOnAs = async (name: string, popup: Page) => {
    // The window may close during the click, so the listener has to be there before it.
    const closed = popup.waitForEvent('close')
    await popup.getByRole('button', { name }).click()
    await closed
  }
  // Both windows are open before either is used, so the second one started when nobody was signed
  // in.
  const [first, second] = [await openSignIn(page), await openSignIn(other)]
  await goOnAs('Hannah', first)
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await goOnAs('Priya', second)
  await expect(other.getByText('Hi Priya')).toBeVisible()
  // Nothing was done in this tab; the sign-in in the other one has to reach it.
  await expect(page.getByText('Hi Hannah')).toBeHidden()
  await page.goto('/account')
  await expect(page.getByText('Hi Priya')).toBeVisible()
  await expect(other.getByText('Hi Priya')).toBeVisible()
})

test('whoever is signed in is led past the pages for guests', async ({ page, context, sandbox }) => {
  await goToCheckout(page)
  await sandbox.signIn(await context.newPage())
  // Coming back from the other tab.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  // Nobody clicks here: the tab leaves the step for guests on its own when it is seen again.
  await expect(page).toHaveURL(/\/checkout\/order$/)
  await expect(method(page, 'Delivery')).toBeVisible()

  await page.goto('/checkout')
  await expect(page).toHaveURL(/\/checkout\/order$/)
  await method(page, 'Delivery').click()
  await expect(page.getByText('18 Larkspur Road')).toBeVisible()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()

  await page.goto('/account/register')
  await expect(page).toHaveURL(/\/account$/)
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  // The way past the registration page comes before it has sent anything.
  expect(await sandbox.requests('/registrations/')).toEqual([])

  await page.goto('/account/sign-in')
  await expect(page).toHaveURL(/\/account$/)
  await expect(page.getByText('Hi Hannah')).toBeVisible()
})

test('a sign-in that fails, or whose window is refused, says so', async ({ page, sandbox }) => {
  await page.goto('/account/sign-in')
  await sandbox.answer({ path: '/idp/*', status: 503, times: 0 })
  await page.getByTestId('login-sign-in-cta').click()
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible()
  // The service works again from here, so only the refused window can cause the next message.
  await sandbox.answerAsUsual()

  // Browsers return null from `open` when they block a window. This replacement lasts until the
  // next load, so it has to follow the `goto`.
  await page.evaluate(() => Object.assign(window, { open: () => null }))
  await page.getByTestId('login-sign-in-cta').click()
  await expect(page.getByText('Your browser blocked the sign-in window')).toBeVisible()
})
