/*
 * Repeats the main journeys, from guest order to sign-up and a first plan, while the sandbox
 * answers in other manners than usual. Each test calls takeOn before it opens a page, so the whole
 * visit meets the same habits. The later tests share addBowl and orderAs, which fill a basket and
 * order it. They compare the order numbers these return, to show that a finished order is neither
 * repeated nor in the way of the next one.
 */
import type { Page } from '@playwright/test'

import type { Habit } from '../sandbox/core/habits.mts'
import { showSection } from './support/account'
import {
  asGuest,
  email,
  field,
  fillInCard,
  fillInPerson,
  findAddress,
  goToPayment,
  method,
  payment,
  toPayment,
} from './support/checkout'
import { seeTutorial } from './support/past-tutorial'
import type { Sandbox } from './support/sandbox'
import {
  addBiscuit,
  chooseStore,
  createAccount,
  fillIn,
  finish,
  joinToday,
  next,
  signInNewcomer,
} from './support/sign-up'
import { expect, test } from './support/test'
import { openWindow } from './support/window'

/** The main roads, with a retailer that keeps its promises and answers otherwise than the sandbox does. */
const takeOn = async (sandbox: Sandbox, ...some: Habit[]) => {
  // These five apply to every test here. The habits passed in come on top, and the list becomes an
  // object such as { numbers: true, failed: true }; a name given twice would count once.
  const habits: Habit[] = ['numbers', 'failed', 'blunt', 'text', 'apart', ...some]
  await sandbox.change('habits', Object.fromEntries(habits.map((name) => [name, true])))
}

test('a guest pays by card, after one that was refused', async ({ page, sandbox }) => {
  await takeOn(sandbox, 'none-404', 'absent')
  await goToPayment(page)
  const payNow = page.getByTestId('payment-pay-now-button')
  // This number is the one that gets refused. Without a number fillInCard uses a card that is
  // accepted, whose last digits 1111 show up on the confirmation.
  await fillInCard(page, '4000000000000002')
  await payNow.click()
  await page.getByTestId('payment-failed-dialog').getByRole('button', { name: 'Try again' }).click()
  await fillInCard(page)
  await payNow.click()
  await expect(page.getByText('Thank you for')).toBeVisible()
  await expect(page.getByTestId('order-confirmation-order-number')).toHaveText(/TW-/)
  await expect(page.getByText('**** **** **** 1111')).toBeVisible()
})

test('a newcomer joins with a pet', async ({ page, sandbox }) => {
  await takeOn(sandbox, 'none-204', 'null')
  await joinToday(page)
  await fillIn(page)
  await createAccount(page).click()
  await addBiscuit(page)
  await next(page).click()
  await next(page).click()
  await chooseStore(page)
  // Signing in happens in a window of its own, opened by the last button. The first page must then
  // reach the account by itself.
  await signInNewcomer(await openWindow(finish(page)))
  await expect(page).toHaveURL(/\/account$/)
  // A full load, so the pet has to come from what was saved and not from the memory of the sign-up
  // screens.
  await page.goto('/pets')
  await expect(page.getByText('Biscuit')).toBeVisible()
})

test('a member’s first plan', async ({ page, sandbox }) => {
  await takeOn(sandbox, 'none-404', 'null')
  await page.goto('/shop/product/121623')
  await page.getByRole('radio', { name: '6kg', exact: true }).click()
  // Choosing a frequency turns the purchase into a plan, which the account must list at the end.
  await page.getByTestId('product-details-frequency-picker').selectOption({ label: 'Every 4 weeks' })
  await page.getByTestId('product-details-add-to-basket').click()
  await page.getByRole('button', { name: /^View .*basket/ }).click()
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await page.getByTestId('login-sign-in-cta').waitFor()
  await sandbox.signIn(page, 'Priya')
  await method(page, 'Delivery').click()
  await findAddress(page)
  await toPayment(page).click()
  await payment(page).waitFor()
  // The payment step asks for an address of its own, so the search is done a second time here. The
  // town must be filled in by the address found.
  await findAddress(page)
  await expect(field(page, 'Town/city')).not.toHaveValue('')
  await fillInCard(page)
  await page.getByTestId('payment-pay-now-button').click()
  await expect(page.getByText('Thank you for')).toBeVisible()
  await page.goto('/account')
  await showSection(page, 'petcarePlans')
  await expect(page.getByRole('button', { name: /^Manage plan/ })).toBeVisible()
})

/** Finds it from Home, as the same visit goes on. */
const addBowl = async (page: Page) => {
  // The page may hold more than one search box, so only the visible one is taken.
  await page.getByRole('searchbox').filter({ visible: true }).fill('non-slip dog bowl')
  await page.keyboard.press('Enter')
  await page.getByTestId('product-tile-0').filter({ visible: true }).click()
  await page.getByRole('radio', { name: '700ml' }).click()
  await page.getByTestId('product-details-add-to-basket').click()
  await page.getByRole('button', { name: /^View .*basket/ }).click()
  await expect(page.getByLabel('Your basket contains 1 item')).toBeVisible()
}

/**
 * A guest has to give e-mail, address, name and a whole card. For a member these are already
 * there, and only the security code is typed. The order number is returned so that two orders can
 * be told apart.
 */
const orderAs = async (page: Page, who: 'guest' | 'member') => {
  const isGuest = who === 'guest'
  await page.getByTestId('basket-continue-to-checkout-button').click()
  if (isGuest) {
    await email(page).fill('asha@example.com')
    await asGuest(page).click()
  }
  await method(page, 'Delivery').click()
  if (isGuest) {
    await findAddress(page)
    await fillInPerson(page)
  }
  await toPayment(page).click()
  if (isGuest) await fillInCard(page)
  else await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  await page.getByTestId('payment-pay-now-button').click()
  await expect(page.getByText('Thank you for')).toBeVisible()
  return page.getByTestId('order-confirmation-order-number').textContent()
}

// Two kinds of buyer and two habits make four tests.
for (const who of ['guest', 'member'] as const)
  for (const habit of ['ordered-kept', 'one-basket'] as const)
    test(`a ${who} orders, and orders again: ${habit}`, async ({ page, sandbox }) => {
      await takeOn(sandbox, 'none-404', 'absent', habit)
      if (who === 'member') await sandbox.signIn(page)
      await page.goto('/')
      await addBowl(page)
      const first = await orderAs(page, who)
      // The confirmation must survive a reload with the same number, first with the basket
      // readable and then without it.
      await page.reload()
      await expect(page.getByTestId('order-confirmation-order-number')).toHaveText(first ?? '')
      // Its basket needn't be there to be read.
      await sandbox.answer({ path: '/api/v1/basket/*/summary', status: 500, times: 0 })
      await page.reload()
      await expect(page.getByTestId('order-confirmation-order-number')).toHaveText(first ?? '')
      // Ends the standing failure of the basket summary, as the second order needs a basket that
      // can be read.
      await sandbox.answerAsUsual()
      await page.getByRole('button', { name: 'Continue shopping' }).click()
      await addBowl(page)
      expect(await orderAs(page, who)).not.toBe(first)
      await expect(page.getByTestId('payment-notice')).toBeHidden()
      // Two orders and two submissions: neither of the reloads has paid again.
      expect(await sandbox.requests('POST /api/v1/payment/submit-')).toHaveLength(2)
    })

for (const habit of ['ordered-kept', 'gone-410'] as const)
  test(`what was ordered on another device is left, and the next order made: ${habit}`, async ({
    page,
    browser,
    sandbox,
  }) => {
    await takeOn(sandbox, 'none-204', 'null', habit)
    await sandbox.signIn(page)
    await page.goto('/')
    await addBowl(page)
    // A separate context has its own storage, as another device would. It gets the sandbox's
    // cookies so that both talk to the same sandbox, and it is closed at the end because it was
    // opened by hand.
    const context = await browser.newContext()
    await context.addCookies(await sandbox.cookies())
    await seeTutorial(context)
    const other = await context.newPage()
    await sandbox.signIn(other)
    await other.goto('/basket')
    const remove = other.getByRole('button', { name: /Press to remove/ })
    // The second device must have the item on screen before the first one orders, or it would have
    // no outdated basket to be told about.
    await expect(remove).toBeVisible()
    const first = await orderAs(page, 'member')

    const told = other.getByText(/your basket is no longer available/)
    // The app may read the basket by itself before the press: then it tells already.
    await remove.or(told).click()
    await expect(told).toBeVisible()
    // After the notice the second device must be able to fill a new basket, whose order gets a
    // number of its own.
    await other.getByRole('button', { name: 'Navigate back to the previous screen' }).click()
    await addBowl(other)
    expect(await orderAs(other, 'member')).not.toBe(first)
    await context.close()
  })
