import type { Page } from '@playwright/test'

import { createAccount, field, fillIn, joinToday } from './support/sign-up'
import { expect, test } from './support/test'

const code = '**/_expo/static/js/web/*.js'
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const retry = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true })

/** The app as it runs in a tab that has loaded Home, and nothing ahead of need. */
const openHome = async (page: Page) => {
  await page.addInitScript(() => Object.assign(window, { requestIdleCallback: () => 0 }))
  await page.goto('/')
  await expect(tab(page, 'Support')).toBeVisible()
}

test('without a connection a screen asks to try again in its own place, and comes by itself', async ({
  page,
  context,
}) => {
  await openHome(page)
  await context.setOffline(true)
  await tab(page, 'Support').click()
  await expect(retry(page)).toBeVisible()
  await expect(tab(page, 'Home')).toBeVisible()
  await retry(page).click()
  await expect(retry(page)).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByTestId('support-screen')).toBeVisible()
})

test('a sheet asks to try again too', async ({ page }) => {
  await page.goto('/support')
  const chat = page.getByRole('button', { name: /chat/i }).first()
  await expect(chat).toBeVisible()
  await page.route(code, (route) =>
    route.request().url().includes('live-chat') ? route.abort() : route.continue(),
  )
  await chat.click()
  await expect(retry(page)).toBeVisible()
  await page.unroute(code)
  await retry(page).click()
  await expect(page.getByTestId('live-chat-webview-sheet')).toBeVisible()
})

test('after a release the page loads once more, at the address asked for', async ({ page }) => {
  await openHome(page)
  let isReleased = false
  await page.route(code.replace('*.js', 'support-*.js'), (route) =>
    isReleased ? route.continue() : route.fulfill({ status: 404 }),
  )
  page.on('request', (request) => {
    if (request.isNavigationRequest()) isReleased = true
  })
  await tab(page, 'Support').click()
  await expect(page.getByTestId('support-screen')).toBeVisible()
  await expect(page).toHaveURL('/support')
})

test('a spinner whose animation a release took away leaves the page as it is', async ({ page, sandbox }) => {
  await page.route(/\/(spinner-animation|player)-[^/]*\.js$/, (route) => route.fulfill({ status: 404 }))
  await joinToday(page)
  await fillIn(page)
  await sandbox.answer({ path: '/api/v1/customers/create-ecomm-customer', hold: true, status: 500 })
  const gone = page.waitForResponse((answer) => answer.status() === 404)
  await createAccount(page).click()
  await gone
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(2)
  await sandbox.release()
  await expect(page.getByTestId('registration-error-alert')).toBeVisible()
  await expect(field(page, 'First name')).toHaveValue('Asha')
})

test('a sheet that was hidden while its code loaded stays away', async ({ page, sandbox }) => {
  let askFor = () => {}
  let letGo = () => {}
  const asked = new Promise<void>((resolve) => {
    askFor = resolve
  })
  const held = new Promise<void>((resolve) => {
    letGo = resolve
  })
  await page.route('**/accept-terms-sheet*.js', async (route) => {
    askFor()
    await held
    await route.continue()
  })
  // A customer who isn't in the club is asked to join it.
  await sandbox.signIn(page, 'Daniel')
  await asked
  await page.getByTestId('account-header-close-icon').filter({ visible: true }).click()
  await page.getByTestId('left-icon-component').filter({ visible: true }).click()
  await page.getByRole('menuitem', { name: 'Sign out' }).click()
  await expect(page.getByRole('button', { name: /^Sign in, / })).toBeVisible()
  const arrived = page.waitForResponse('**/accept-terms-sheet*.js')
  letGo()
  await arrived
  await tab(page, 'Support').click()
  await expect(page.getByTestId('support-screen')).toBeVisible()
  await expect(page.getByTestId('accept-terms-sheet')).toBeHidden()
})
