import type { Page } from '@playwright/test'

import type { HeldLine } from '../sandbox/catalogue/baskets.mts'
import type { Sandbox } from './support/sandbox'
import { expect, test } from './support/test'

const dogFood = '/shop/product/121623'
const lead = '/shop/product/966072'
const add = (page: Page) => page.getByTestId('product-details-add-to-basket')
const size = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })
const added = (page: Page) => page.getByRole('dialog', { name: 'Added to basket' })
const headerCount = (page: Page, count: string) =>
  page.getByTestId('right-icon-component').filter({ visible: true }).getByText(count, { exact: true })
const linesOf = async (sandbox: Sandbox) =>
  Object.values(await sandbox.state<Record<string, { lines: HeldLine[] }>>('baskets')).map(({ lines }) =>
    lines.map(({ productId, quantity }) => `${quantity} x ${productId}`),
  )

test('a bag of food goes into the basket on repeat, once its interval is chosen', async ({
  page,
  sandbox,
}) => {
  await page.goto(dogFood)
  await size(page, '6kg').click()
  await expect(page.getByTestId('tidewell-price-container')).toHaveAttribute('aria-checked', 'true')
  await add(page).click()
  await expect(page.getByText('Please select a frequency')).toBeInViewport()
  expect(await sandbox.requests('POST /api/v1/basket/create')).toHaveLength(0)

  await page.getByTestId('product-details-frequency-picker').selectOption({ label: 'Every 4 weeks' })
  await expect(page.getByText('Please select a frequency')).toBeHidden()
  await page.getByLabel('Item Quantity 1').selectOption('2')
  await add(page).press('Enter')
  const sheet = page.getByRole('dialog', { name: 'Added to basket' })
  await expect(sheet.getByText('Tovenwick Complete Dry Dog Food')).toBeVisible()
  await sheet.getByRole('button', { name: 'Continue shopping' }).click()
  await expect(sheet).toBeHidden()
  await expect(add(page)).toBeFocused()
  await expect(size(page, '6kg')).toBeChecked()
})

test('a failed addition says so, and the next press tries again', async ({ page, sandbox }) => {
  await page.goto(dogFood)
  await size(page, '2kg').click()
  await size(page, 'one-time').click()
  await sandbox.answer({ path: '/api/v1/basket/*', method: 'POST', status: 500 })
  await add(page).click()
  await expect(page.getByRole('alert', { name: /^Error adding/ })).toBeInViewport()
  await add(page).click()
  await expect(page.getByRole('dialog', { name: 'Added to basket' })).toBeVisible()
})

test('the ways of delivery are checked for a postcode', async ({ page, sandbox }) => {
  await page.goto(dogFood)
  await size(page, '2kg').click()
  await page.getByTestId('method-cta-delivery').click()
  const sheet = page.getByRole('dialog', { name: 'Delivery Options' })
  const field = sheet.getByPlaceholder('Enter a postcode')
  await field.fill('nowhere')
  await field.press('Enter')
  await expect(sheet.getByText('Please enter a valid postcode')).toBeVisible()
  await field.fill(' SK9 3RN ')
  await sandbox.answer({ path: '/api/v1/orders/delivery-promise', status: 400 })
  await field.press('Enter')
  const failure = sheet.getByText('Something went wrong, please try again')
  await expect(failure).toBeVisible()
  await field.press('Enter')
  await expect(sheet.getByLabel('Standard Delivery is available')).toBeVisible()
  await expect(failure).toBeHidden()

  // A phone turned on its side.
  await page.setViewportSize({ width: 844, height: 390 })
  await expect(sheet.getByRole('heading', { name: 'Delivery Options' })).toBeInViewport()
})

test('a health plan asks for the pet and its weight before the sign-up', async ({ page }) => {
  await page.goto('/shop/product/900100')
  const begin = page.getByRole('button', { name: 'Set up now' })
  await begin.click()
  await expect(page.getByText('Please select a pet type')).toBeVisible()
  await size(page, 'Cat').click()
  await begin.click()
  await expect(page.getByText('Please select a pet weight range')).toBeVisible()
  await page.getByTestId('secondary-level-data-container').getByRole('radio').first().click()
  await begin.click()
  await expect(begin).toBeHidden()
})

test('a product that cannot be loaded shows the error page', async ({ page, sandbox }) => {
  await sandbox.answer({ path: '/api/v1/product/*', status: 500, times: 0 })
  await page.goto(dogFood)
  await expect(page.getByText('We’ve run into a problem...')).toBeVisible()
})

test('from a search into the basket, with a slow server and an impatient shopper', async ({
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/api/*', delay: 700, times: 0 })
  await page.goto('/shop')
  await page.getByRole('searchbox').fill('Fernhollow Adult Dry Dog Food')
  await page.getByRole('searchbox').press('Enter')
  await page.getByText('Fernhollow Adult Dry Dog Food Chicken & Rice').first().click()
  await size(page, '6kg').click()
  await page.getByTestId('product-details-frequency-picker').selectOption({ label: 'Every 4 weeks' })
  await add(page).evaluate((button) => {
    for (let press = 0; press < 3; press++) (button as HTMLElement).click()
  })
  await expect(added(page).getByText('6kg - every 4 weeks')).toBeVisible()
  await expect(headerCount(page, '1')).toBeVisible()
  expect(await linesOf(sandbox)).toEqual([['1 x 76426402']])

  await added(page).getByRole('button', { name: 'Continue shopping' }).click()
  await page.goBack()
  await expect(page).toHaveURL(/\/shop\/search\//)
  await page.goForward()
  await expect(size(page, '6kg')).not.toBeChecked()
  await expect(headerCount(page, '1')).toBeVisible()
})

test('an answer that gets lost neither loses nor doubles the line', async ({ page, sandbox }) => {
  await page.goto(lead)
  await size(page, 'Blue').click()
  await sandbox.answer({ path: '/api/v1/basket/*/items/*', method: 'POST', afterwards: true, status: 504 })
  await add(page).click()
  await expect(added(page).getByText('Wag-a-Long Nylon Dog Lead')).toBeVisible()
  await expect(headerCount(page, '1')).toBeVisible()
  expect(await linesOf(sandbox)).toEqual([['1 x 96607202']])
})

test('a customer who shops in two tabs fills one basket', async ({ page, context, sandbox }) => {
  await sandbox.signIn(page)
  const other = await context.newPage()
  for (const tab of [page, other]) {
    await tab.goto(lead)
    await expect(size(tab, 'Red')).toBeVisible()
    await tab.waitForLoadState('networkidle')
  }
  await size(page, 'Red').click()
  await add(page).click()
  await expect(added(page)).toBeVisible()
  await size(other, 'Green').click()
  await add(other).click()
  await expect(headerCount(other, '2')).toBeVisible()
  expect(await linesOf(sandbox)).toEqual([['1 x 96607201', '1 x 96607203']])
})

test('another colour shows its own pictures from the first, and the page stays in place', async ({
  page,
}) => {
  await page.goto(lead)
  await size(page, 'Red').click()
  const picture = page.getByTestId('image-carousel-id')
  await picture.evaluate((row) => {
    row.scrollLeft = row.clientWidth
  })
  await expect(page.getByTestId('image-carousel-current-image-1')).toBeInViewport()
  const before = await size(page, 'Blue').boundingBox()
  await size(page, 'Blue').click()
  await expect(page.getByRole('button', { name: '1 / 2' })).toBeInViewport()
  expect((await size(page, 'Blue').boundingBox())?.y).toBeCloseTo(before?.y ?? 0, 0)
  await page.getByRole('button', { name: '1 / 2' }).click()
  await expect(page.getByTestId('image-carousel-current-zoom-image-0')).toBeInViewport()
})

test('what is out of stock can’t be added', async ({ page, sandbox }) => {
  await sandbox.change('stock', { 96607202: { delivery: 0, collection: 0 } })
  await page.goto(lead)
  await expect(size(page, 'Blue')).toBeDisabled()
  await size(page, 'Red').click()
  await expect(add(page)).toBeEnabled()
  // Sold out since the page was loaded.
  await sandbox.change('stock', { 96607203: { delivery: 0, collection: 0 } })
  await size(page, 'Green').click()
  await expect(page.getByTestId('product-details-oos-alert')).toBeVisible()
  await expect(add(page)).toBeHidden()
})
