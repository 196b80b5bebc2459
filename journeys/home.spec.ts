import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const name = (page: Page) => page.getByTestId('home-customer-name')
const tab = (page: Page, label: string) => page.getByRole('tab', { name: label })
const notifications = (page: Page) => page.getByTestId('my-notifications-container')
const vouchers = (page: Page) => page.getByTestId('my-vouchers-and-offers-container')

test('a guest is invited into the club and signs in from Home', async ({ page, sandbox }) => {
  await page.goto('/')
  await expect(page.getByText('Join Tovenwick Club')).toBeVisible()
  await expect(page.getByText('New and featured')).toBeVisible()
  await page.getByTestId('home-guest-offers-carousel').getByText('Shop now').first().click()
  await expect(page).toHaveURL(/searchTerm/)

  await tab(page, 'Home').click()
  const signIn = page.getByTestId('home-sign-in')
  await signIn.waitFor()
  await sandbox.signIn(page, 'Hannah', signIn)
  await expect(page.getByTestId('welcome-heading')).toHaveText('Welcome back Hannah.')
  await expect(vouchers(page)).toContainText('all dog treats')
  await expect(page.getByTestId('guest-offers-container')).toBeHidden()
  await vouchers(page).getByRole('tab', { name: 'Top offers' }).click()
  await expect(vouchers(page)).toContainText('on dog treats')
  await page.getByTestId('vip-club-banner-pressable').click()
  await expect(page.getByTestId('action-sheet-header-close')).toBeVisible()
})

test('notifications are hidden, shown, dismissed and followed', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/')
  await expect(notifications(page)).toContainText('Your order is on its way')
  await page.getByTestId('notifications-button').click()
  await expect(notifications(page)).toContainText('Notifications hidden')
  await expect(page.getByLabel('Notification Count')).toHaveText('3')
  await page.getByTestId('notifications-button').click()

  // A dismissal that fails brings the message back.
  const order = page.getByTestId('my-notifications-orders')
  const dismiss = order.getByRole('button', { name: 'Dismiss notification' })
  await sandbox.answer({ path: '/api/v1/communications/messages/*/dismiss', status: 500, hold: true })
  await dismiss.click()
  await expect(order).toBeHidden()
  await sandbox.release()
  await expect(order).toBeVisible()
  await dismiss.click()
  await expect(order).toBeHidden()
  await expect.poll(() => sandbox.requests('order-on-its-way/dismiss')).toHaveLength(2)

  await page.getByText('See your pets').click()
  await expect(page).toHaveURL(/\/account/)
})

test('the welcome goes once the new customer has seen it', async ({ page, sandbox }) => {
  await sandbox.change('messages', { '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01': null })
  await sandbox.signIn(page)
  await page.goto('/')
  await expect(notifications(page)).toContainText('Welcome to the family')
  await tab(page, 'Shop').click()
  await expect.poll(() => sandbox.requests('DELETE /api/v1/communications/messages/welcome')).toHaveLength(1)
  await tab(page, 'Home').click()
  await expect(notifications(page)).toContainText('You have no notifications')
})

test('a returning customer is greeted at once, and each part waits for itself', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await sandbox.forget()
  await sandbox.answer({ path: '/idp/*', hold: true, times: 0 })
  await sandbox.answer({ path: '/api/v1/content/*', hold: true, times: 0 })
  await page.goto('/')
  await expect(page.getByTestId('welcome-heading')).toBeVisible()
  await expect(page.getByTestId('vip-club-banner-pressable')).toContainText('Tap to scan')
  await sandbox.answerAsUsual()
  await sandbox.release()
  await expect(name(page)).toHaveText('Hannah')
  await expect(page.getByText('New and featured')).toBeVisible()
  // Its picture is asked for only where a guest's page is drawn.
  expect(await sandbox.requests('home-guest-animation')).toHaveLength(0)
})

test('what fails is left out and takes nothing with it', async ({ page, sandbox }) => {
  await sandbox.answer({ path: '/api/v1/content/*', status: 500, times: 0 })
  await page.goto('/')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(page.getByText('Top products')).toBeHidden()
  await expect(page.getByTestId('welcome-to-tovenwick')).toBeHidden()

  await sandbox.signIn(page)
  await sandbox.answer({ path: '/api/v1/communications/*', status: 500, times: 0 })
  await sandbox.answer({ path: '/api/v1/discounts/*', status: 500, times: 0 })
  await page.goto('/')
  await expect(name(page)).toHaveText('Hannah')
  await expect(page.getByTestId('vip-club-banner-pressable')).toContainText('Tap to scan')
  await expect(notifications(page)).toContainText('You have no notifications')
  await expect(vouchers(page)).toContainText('No offers currently available')
})

test('the news about the terms stays away once dismissed', async ({ page }) => {
  await page.goto('/')
  await page.getByTestId('home-banner-terms-dismiss').click()
  await expect(page.getByTestId('home-banner-terms-link')).toBeHidden()
  await page.reload()
  await expect(page.getByTestId('home-join')).toBeVisible()
  await expect(page.getByTestId('home-banner-terms-link')).toBeHidden()
})

test.describe('on a first visit', () => {
  test.use({ tutorial: true })

  test('the tutorial shows a newcomer around, once', async ({ page }) => {
    await page.goto('/')
    const next = page.getByTestId('next-button')
    await expect(page.getByRole('heading', { name: 'Tovenwick club', exact: true })).toBeInViewport()
    await next.click()
    await expect(page.getByRole('heading', { name: 'Notification centre' })).toBeInViewport()
    await page.getByRole('button', { name: 'learn about your pets management' }).click()
    await expect(page.getByRole('heading', { name: 'My pets' })).toBeInViewport()
    await expect(page.getByTestId('skip-button')).toBeHidden()
    await expect(next).toHaveText('Get started')
    await next.click()
    await expect(next).toBeHidden()

    await page.reload()
    // It would open as soon as the splash has gone.
    await expect(page.getByTestId('splash')).toBeAttached()
    await expect(page.getByTestId('splash')).not.toBeAttached()
    await expect(page.getByTestId('home-join')).toBeVisible()
    await expect(next).toBeHidden()
  })
})
