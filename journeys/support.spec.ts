import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const order = (page: Page) => page.getByTestId('order-history-tile')
const question = (page: Page, name: string) => page.getByRole('button', { name })

test('an answer is found among the common questions, or on its category’s page', async ({ page }) => {
  await page.goto('/support')
  const common = page.getByTestId('common-questions-section')
  await common.getByRole('menuitem', { name: 'Refunds and returns' }).click()
  const asked = question(page, 'How long do I have?')
  await asked.click()
  await expect(common).toContainText('You have 60 days')
  // It comes to the top of the page, below the app's header.
  await expect.poll(async () => (await asked.boundingBox())?.y).toBeLessThan(160)

  await common.getByRole('button', { name: 'More help' }).click()
  await expect(page).toHaveURL(/support\/refund-and-returns/)
  const category = page.getByTestId('support-category-screen')
  await expect(category.getByRole('heading', { name: 'Refunds and returns', exact: true })).toBeVisible()
  await question(page, 'When will I get my money back?').click()
  await expect(category).toContainText('Within five working days')

  await category.getByRole('menuitem', { name: 'Pets' }).click()
  await expect(category.getByRole('heading', { name: 'Pets', exact: true })).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL(/\/support$/)
})

test('an order is found by its number and e-mail address', async ({ page, sandbox }) => {
  await page.goto('/support')
  const email = page.getByTestId('order-finder-email-input')
  const number = page.getByTestId('order-finder-order-id-input')
  const find = page.getByTestId('order-finder-submit-button')
  await find.click()
  await expect(page.getByText('Please enter a valid email address')).toBeVisible()
  await expect(page.getByText('Please enter a valid order ID')).toBeVisible()
  expect(await sandbox.requests('/tracking/')).toHaveLength(0)

  await email.click()
  // Enter leads on to the number, however fast it is typed.
  await page.keyboard.type('guest@example.com\n204519343\n')
  await expect(page.getByText('We were not able to find an order with those details')).toBeVisible()
  await expect(email).toHaveValue('guest@example.com')
  await number.fill('204519342')
  await find.click()
  await expect(order(page)).toContainText('(Parcel 2/2)')
  await order(page).getByRole('button', { name: 'More details' }).click()
  await expect(page.getByTestId('additional-details')).toContainText('3 Harbour View')

  // Signed in, the customer sees their own latest order instead.
  await sandbox.signIn(page, 'Hannah', page.getByTestId('sign-in-order-cta'))
  await expect(page.getByTestId('support-order-history')).toContainText('204518873')
  await expect(page.getByTestId('support-wismo')).toBeHidden()
  await page.getByRole('button', { name: 'View all orders' }).click()
  await expect(page).toHaveURL(/\/account/)
})

test('a live chat opens and closes', async ({ page }) => {
  await page.goto('/support')
  await page.getByTestId('live-chat-section').getByRole('heading').click()
  const sheet = page.getByRole('dialog', { name: 'Live chat' })
  const chat = sheet.frameLocator('[data-testid="live-chat-webview"]')
  await chat.getByLabel('Your message').fill('My dog ate the receipt')
  await chat.getByRole('button', { name: 'Send' }).click()
  await expect(chat.getByText('My dog ate the receipt')).toBeVisible()
  await sheet.getByTestId('action-sheet-header-close').click()
  await expect(sheet).toBeHidden()
})

test('what fails is left out, and the rest still helps', async ({ page, sandbox }) => {
  const failing = ['static/SiteNavigationSupportEmergencyVetHelp', 'cms/*', 'static/LiveChatServiceTimes']
  for (const path of failing) await sandbox.answer({ path: `/api/v1/content/${path}`, status: 500, times: 0 })
  await page.goto('/support')
  await expect(page.getByTestId('home-of-help')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Chat now' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Find a vet now' })).toBeHidden()
  await expect(page.getByTestId('common-questions-section')).toBeHidden()

  await page.getByTestId('home-of-help').getByRole('menuitem', { name: 'Pets' }).click()
  const category = page.getByTestId('support-category-screen')
  await expect(category.getByTestId('here-to-help')).toContainText('Visit or write')
  await expect(category.getByTestId('support-category-questions-container')).toBeHidden()
})

test('a page that stayed empty says so, and is made good on the next visit', async ({ page, sandbox }) => {
  await sandbox.answer({ path: '/api/v1/content/*', status: 500, times: 0 })
  await page.goto('/support')
  const tryAgain = page.getByTestId('support-screen').getByRole('button', { name: 'Try again' })
  await tryAgain.click()
  await expect(tryAgain).toBeVisible()
  await sandbox.answerAsUsual()
  await page.getByRole('tab', { name: 'Home' }).click()
  await page.getByRole('tab', { name: 'Support' }).click()
  for (const section of [
    'common-questions-section',
    'home-of-help',
    'live-chat-service-times',
    'here-to-help',
  ])
    await expect(page.getByTestId(section).first()).toBeVisible()
  await expect(tryAgain).toBeHidden()
})
