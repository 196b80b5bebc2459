import type { APIRequestContext, Page } from '@playwright/test'

import type { BasketSummary } from '../src/api/contract/basket'
import { asGuest, email, method } from './support/checkout'
import type { Sandbox } from './support/sandbox'
import { createAccount, fillIn, signInNewcomer } from './support/sign-up'
import { expect, test } from './support/test'

const food = { name: 'Harbour & Hound Adult Dry Dog Food Tuna & Prawn', page: '/shop/product/161673' }
const bowl = { name: 'Wag-a-Long Non-Slip Dog Bowl, Stone', page: '/shop/product/699219' }

type Goods = { baseProductId: string; productId: string; quantity: number }
const bags: Goods = { baseProductId: '161673', productId: '16167301', quantity: 2 }
const bowls: Goods = { baseProductId: '699219', productId: '69921903', quantity: 1 }
/** Only stores have it. */
const trays: Goods = { baseProductId: '576013', productId: '57601302', quantity: 1 }
const everyFourWeeks = { frequency: 4, frequencyType: 'Weeks', subscriptionType: 'Tidewell' }

const headers = { 'ocp-apim-subscription-key': 'journey' }

/** Opens the basket of a guest who has put these things into it. */
const openWith = async (page: Page, ...goods: Goods[]) => {
  const { request } = page.context()
  const created = await request.post('/api/v1/basket/create', { headers })
  const id = created.headers()['location']?.split('/').at(-1) ?? ''
  for (const line of goods) {
    const kind = 'frequency' in line ? 'subscription' : 'one-time-purchase'
    await request.post(`/api/v1/basket/${id}/items/${kind}`, { headers, data: line })
  }
  await page.goto('/')
  await page.evaluate((basketId) => sessionStorage.setItem('guest-basket', basketId), id)
  await page.goto('/basket')
  await expect(total(page)).toBeVisible()
  return id
}

/** What the shop itself holds: product, quantity and the way it is bought. */
const held = async (request: APIRequestContext, id: string) => {
  const answer = await request.get(`/api/v1/basket/${id}/summary`, { headers })
  const { items } = (await answer.json()) as BasketSummary
  return items.map(
    ({ productId, quantity, productSubscriptionResponse: purchase }) =>
      `${quantity} ${productId} ${purchase?.selectedFrequency ?? 'once'}`,
  )
}

const total = (page: Page) => page.getByTestId('basket-screen-total-price')
const quantity = (page: Page) => page.getByTestId('basket-item-picker-enabled')
const remove = (page: Page, name: string) =>
  page.getByRole('button', { name: `Press to remove ${name} from your basket` })
const goOn = (page: Page) => page.getByTestId('basket-continue-to-checkout-button')
/** The app may have read the basket by itself before the press. */
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).or(total(page))
const failNext = (sandbox: Sandbox, method: string, path: string) =>
  sandbox.answer({ path: `/api/v1/basket/*${path}`, method, status: 500 })

const countOf = (page: Page, count: number | RegExp) =>
  page
    .getByRole('button', { name: /Basket, / })
    .filter({ hasText: typeof count === 'number' ? String(count) : count })

test('a guest’s tabs share one basket, for as long as one of them is open, and until it is a customer’s', async ({
  page,
  context,
  sandbox,
}) => {
  const add = async (tab: Page) => {
    await tab.getByRole('radio', { name: '1.5l' }).click()
    await tab.getByTestId('product-details-add-to-basket').click()
    await tab.getByRole('button', { name: 'Continue shopping' }).click()
  }
  // Neither has a basket yet.
  const other = await context.newPage()
  await other.goto(bowl.page)
  await page.goto(bowl.page)
  await add(page)
  await add(other)
  await expect(countOf(other, 2)).toBeVisible()
  const third = await context.newPage()
  await third.goto(bowl.page)
  await expect(countOf(third, 2)).toBeVisible()
  await add(third)
  expect(await sandbox.requests('POST /api/v1/basket/create')).toHaveLength(1)

  // Who signs in does so with their basket, in each tab that holds it; who comes afterwards finds none of it.
  await sandbox.signIn(third)
  for (const tab of [page, other]) await expect(tab.getByRole('button', { name: /^Account/ })).toBeVisible()
  await third.goto('/')
  await expect(countOf(third, 3)).toBeVisible()
  await third.getByTestId('left-icon-component').click()
  await third.getByText('Sign out').click()
  await expect(third.getByTestId('home-sign-in')).toBeVisible()
  const next = await context.newPage()
  await next.goto('/basket')
  await expect(next.getByText('Your basket is empty.')).toBeVisible()
  for (const tab of [page, other, third]) await expect(countOf(tab, /[1-9]/)).toBeHidden()

  // The tab that it was begun in is closed: whoever has only found it since still doesn't lose it.
  await next.goto(bowl.page)
  await add(next)
  const last = await context.newPage()
  await last.goto('/')
  await expect(countOf(last, 1)).toBeVisible()
  await next.close()
  await sandbox.signIn(last, 'Priya')
  await last.goto('/')
  await expect(countOf(last, 1)).toBeVisible()
})

test('what was added on the product page is changed, removed and still there after a reload', async ({
  page,
}) => {
  await page.goto(bowl.page)
  await page.getByRole('radio', { name: '1.5l' }).click()
  // As on a phone held sideways, or at a high zoom.
  await page.setViewportSize({ width: 480, height: 270 })
  await page.getByTestId('product-details-add-to-basket').click()
  await page.getByRole('button', { name: 'View your basket' }).click()
  await page.setViewportSize({ width: 390, height: 844 })
  await expect(page.getByLabel('Your basket contains 1 items')).toBeVisible()
  const price = await total(page).textContent()

  await quantity(page).selectOption('3')
  await expect(page.getByLabel('Your basket contains 3 items')).toBeVisible()
  await expect(total(page)).toHaveText(`£${(3 * Number(price?.slice(1))).toFixed(2)}`)
  await page.reload()
  await expect(page.getByLabel('Your basket contains 3 items')).toBeVisible()

  await remove(page, bowl.name).click()
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
  await page.getByRole('button', { name: 'Navigate to Home screen' }).click()
  await expect(page.getByTestId('home-screen')).toBeVisible()
})

test('quick changes all count, in their order', async ({ page, sandbox }) => {
  const id = await openWith(page, bags)
  // The first answer comes late: without an order, it would win over the later ones.
  await sandbox.answer({ path: '/api/v1/basket/*/basket-item-quantity', delay: 700 })
  // So does a reading of the basket from between the two: the line must not be bought with what it says.
  await sandbox.answer({ path: '/api/v1/basket/*/summary', delay: 1500, afterwards: true })
  await quantity(page).selectOption('5')
  await quantity(page).selectOption('4')
  await page.getByRole('radio', { name: 'tidewell' }).click()
  await expect(page.getByLabel('Current frequency is Every 4 weeks')).toBeVisible()
  expect(await held(page.context().request, id)).toEqual(['4 16167301 4'])
  await expect(total(page)).toHaveText('£57.00')

  await page.getByTestId('basket-item-subscription-frequency-picker').selectOption({ label: 'Every 8 weeks' })
  await expect(page.getByLabel('Current frequency is Every 8 weeks')).toBeVisible()
  await page.getByRole('radio', { name: 'one-time' }).click()
  await expect(page.getByTestId('basket-section-container')).toHaveCount(0)
  expect(await held(page.context().request, id)).toEqual(['4 16167301 once'])
})

test('a failing server changes nothing, and says so', async ({ page, sandbox }) => {
  const id = await openWith(page, bags)
  const says = (message: string) => expect(page.getByRole('alert', { name: message })).toBeVisible()

  await failNext(sandbox, 'PATCH', '/basket-item-quantity')
  await quantity(page).selectOption('9')
  await says('Updating item quantity failed')
  await expect(page.getByTestId('basket-item-picker-container')).toContainText('2')

  await failNext(sandbox, 'DELETE', '/items/*')
  await remove(page, food.name).click()
  await says('Removing item from basket failed')

  await failNext(sandbox, 'POST', '/items/subscription')
  await page.getByRole('radio', { name: 'tidewell' }).click()
  await says('Updating item type failed')
  await expect(page.getByRole('radio', { name: 'one-time' })).toBeChecked()
  expect(await held(page.context().request, id)).toEqual(['2 16167301 once'])

  await sandbox.answer({ path: '/api/v1/basket/*/summary', status: 500, times: 0 })
  await page.reload()
  await expect(page.getByText('We’ve run into a problem')).toBeVisible()
  await sandbox.answerAsUsual()
  await tryAgain(page).click()
  await expect(total(page)).toHaveText('£30.00')
})

test('after an outage the basket is what the shop holds, and a line is bought one way', async ({
  page,
  sandbox,
}) => {
  const id = await openWith(page, bags)
  const summary = '/api/v1/basket/*/summary'
  const path = '/api/v1/basket/*/items/subscription'
  await sandbox.answer({ path, afterwards: true, hold: true, status: 504 })
  const sent = page.waitForRequest('**/items/subscription')
  await page.getByRole('radio', { name: 'tidewell' }).click()
  await sent
  await sandbox.answer({ path: summary, status: 504, times: 3 })
  await sandbox.release()
  await expect(page.getByLabel('Current frequency is Every 4 weeks')).toBeVisible({ timeout: 20_000 })
  await expect(total(page)).toHaveText('£28.50')
  expect(await held(page.context().request, id)).toEqual(['2 16167301 4'])
  await sandbox.answerAsUsual()

  // A quantity whose price can't be read at first.
  await sandbox.answer({ path: summary, status: 500 })
  await quantity(page).selectOption('5')
  await expect(page.getByLabel(/^Your order total is/)).toHaveAttribute('aria-busy', 'true')
  await expect(total(page)).toHaveText('£71.25')
})

test('a basket that the shop has no longer is left, and the shopper told', async ({ page, sandbox }) => {
  const told = page.getByText(/your basket is no longer available/)
  const lose = async (id: string) => sandbox.change('baskets', { [id]: null })
  const expectTold = async () => {
    await expect(told).toBeVisible()
    await expect(page.getByText('Your basket is empty.')).toBeVisible()
  }
  for (const button of [remove(page, food.name), goOn(page)]) {
    await lose(await openWith(page, bags))
    // The app may read the basket by itself before the press: then it tells already.
    await button.or(told).click()
    await expectTold()
  }

  const id = await openWith(page, bags)
  await goOn(page).click()
  await email(page).fill('asha@example.com')
  await lose(id)
  await asGuest(page).click()
  await expectTold()
})

test('a discount code: wrong, right, removed', async ({ page, sandbox }) => {
  await openWith(page, bags)
  const field = page.getByTestId('discount-code-form-text-input')
  await page.getByText('Apply discount code').click()
  await field.press('Enter')
  await expect(page.getByText('Discount code required')).toBeVisible()
  await field.fill(' paws10 ')
  await field.press('Enter')
  await expect(page.getByText('The discount code "paws10" was not found')).toBeVisible()
  await field.fill('PAWS10')
  // Its answer gets lost.
  await sandbox.answer({ path: '/api/v1/basket/*/discount-code', status: 502, afterwards: true })
  await page.getByRole('button', { name: 'Add discount code PAWS10 to your basket' }).click()
  await expect(page.getByText('10% off your order was applied')).toBeVisible()
  await expect(field).toBeHidden()
  await expect(total(page)).toHaveText('£27.00')
  await page.getByTestId('discount-header').click()
  await expect(page.getByTestId('discount-section-discounts-PAWS10')).toContainText('-£3.00')

  await page.getByTestId('remove-PAWS10').click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(page.getByText('10% off your order was applied')).toBeHidden()
  await expect(total(page)).toHaveText('£30.00')
})

test('the checkout opens only for what can be supplied', async ({ page, sandbox }) => {
  await openWith(page, bowls, bags)
  // Sold out since the basket was drawn.
  await sandbox.change('stock', { 16167301: { delivery: 0, collection: 0 } })
  await goOn(page).click()
  await expect(page.getByTestId('basket-out-of-stock-alert')).toBeAttached()
  await expect(page).toHaveURL(/\/basket$/)
  await expect(remove(page, food.name)).toBeInViewport()
  await expect(page.getByText('Please remove to continue')).toBeInViewport()
  await remove(page, food.name).click()
  await expect(page.getByTestId('basket-out-of-stock-alert')).toBeHidden()
  await goOn(page).click()
  await expect(page).toHaveURL(/\/checkout$/)
})

test('what can’t be had one way may still be had the other', async ({ page, sandbox }) => {
  await sandbox.change('stock', { 69921903: { collection: 0 } })
  const id = await openWith(page, bowls)
  await sandbox.change('baskets', { [id]: { deliveryMethod: 'ClickAndCollect' } })
  await page.reload()
  await expect(total(page)).toBeVisible()
  await expect(page.getByTestId('basket-out-of-stock-alert')).toBeHidden()
  await goOn(page).click()
  await expect(page).toHaveURL(/\/checkout$/)

  await openWith(page, trays)
  await expect(page.getByTestId('basket-out-of-stock-alert')).toBeHidden()
  await goOn(page).click()
  await email(page).fill('asha@example.com')
  await asGuest(page).click()
  await expect(method(page, 'Click and Collect')).toBeChecked()
})

test('a repeat delivery needs a customer, whose basket then stays theirs', async ({ page, sandbox }) => {
  const repeat = { ...bags, ...everyFourWeeks }
  await openWith(page, repeat)
  await goOn(page).click()
  await expect(page.getByTestId('login-sign-in-cta')).toBeVisible()
  // The shop may take a while to name it as her latest.
  const latest = '/api/v1/customers/me/basket/latest'
  await sandbox.answer({ path: latest, status: 200, body: '', times: 0 })
  await sandbox.signIn(page)
  await expect(page).toHaveURL(/\/checkout\/order$/)
  await page.reload()
  await expect(method(page, 'Delivery')).toBeVisible()
  await sandbox.answerAsUsual()

  // A basket that can't be found isn't an empty one.
  await sandbox.answer({ path: latest, status: 500, times: 0 })
  await page.reload()
  await expect(page.getByText('We’ve run into a problem')).toBeVisible()
  await expect(page).toHaveURL(/\/basket$/)
  await sandbox.answerAsUsual()
  await tryAgain(page).click()
  await expect(page.getByLabel('Your basket contains 2 items')).toBeVisible()
  await expect(page.getByText('You’ve got vouchers available')).toBeVisible()
  await page.getByRole('button', { name: 'Navigate back to the previous screen' }).click()
  await page.getByTestId('left-icon-component').click()
  await page.getByText('Sign out').click()
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
  await page.goto('/basket')
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
})

test('a newcomer with a repeat delivery gets to the checkout on a slow connection, too', async ({
  page,
  sandbox,
}) => {
  await openWith(page, { ...bags, ...everyFourWeeks })
  await goOn(page).click()
  await page.getByTestId('login-create-account-cta').click()
  await fillIn(page)
  await createAccount(page).click()
  const finish = page.getByRole('button', { name: 'Continue', exact: true })
  await finish.waitFor()
  // By the time that the answer comes, the browser opens no window any more.
  await sandbox.answer({ path: '/api/v1/registration-flows/*/complete-step', delay: 6000 })
  await finish.click()
  // Nothing is asked of the page meanwhile: to a browser that looks like another press.
  await expect.poll(async () => JSON.stringify(await sandbox.telemetry())).toContain('blocked the sign-in')
  await expect(page.getByText('Your account is ready')).toBeVisible()
  const opened = page.waitForEvent('popup')
  await page.getByTestId('account-ready-sign-in').click()
  const popup = await opened
  await signInNewcomer(popup)
  await expect(page).toHaveURL(/\/checkout\/order$/)
  await expect(page.getByRole('radio', { name: 'Delivery', exact: true })).toBeVisible()
})
