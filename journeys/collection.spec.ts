/*
 * Drives the store finder of a product: search by text, more results, overlapping and failed
 * searches, and search by position. Each test starts from openSheet, which chooses a size, opens
 * the dialog and hands back locators within it. Playwright resolves a locator at each use, so
 * these stay valid when the results change or the sheet is closed and opened again. The sandbox
 * makes chosen answers fail or wait, and tells which requests arrived.
 */
import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const centreSearch = '/api/v1/pet-care-centres/search'
const collectionDates = '/api/v1/orders/collection-dates'

const openSheet = async (page: Page) => {
  await page.goto('/shop/product/121623')
  await page.getByRole('radio', { name: '2kg', exact: true }).click()
  await page.getByTestId('method-cta-clickAndCollect').click()
  const sheet = page.getByRole('dialog', { name: 'Click & Collect' })
  return {
    sheet,
    field: sheet.getByRole('searchbox'),
    search: sheet.getByRole('button', { name: 'Search for nearest stores' }),
    more: sheet.getByText('Show more'),
    cards: sheet.getByTestId('store-card-container'),
  }
}

test('the nearest stores tell when the product can be collected', async ({ page, sandbox }) => {
  const { sheet, field, search, cards, more } = await openSheet(page)
  await field.fill('st')
  await search.click()
  await expect(sheet.getByText('Please enter at least three characters')).toBeVisible()
  // Two letters are one short of the minimum. The message alone wouldn't show that the search was
  // stopped before a request went out.
  expect(await sandbox.requests(centreSearch)).toHaveLength(0)

  await field.fill(' sk9 3rn')
  await field.press('Enter')
  await expect(cards).toHaveCount(3)
  await expect(cards.first()).toContainText('Stockport')
  await expect(cards.first()).toContainText('Available in1 hour')
  await cards.first().getByRole('button', { name: 'Show details' }).click()
  await expect(cards.first().getByText('SK1 2HH')).toBeVisible()
  await expect(cards.first().getByText('Monday - Saturday')).toBeVisible()

  // What failed is asked for again, not left out.
  await sandbox.answer({ path: collectionDates, status: 400 })
  // The failed attempt must leave the three cards standing. The next press adds three more, so the
  // count goes 3, 3, 6.
  await more.click()
  await expect(sheet.getByText('Sorry, we couldn’t find any results. Please try again')).toBeVisible()
  await expect(cards).toHaveCount(3)
  await more.click()
  await expect(cards).toHaveCount(6)
  const sent = await sandbox.requests(`POST ${collectionDates}`)
  // The last two requests are the failed one and its repetition. Had the app moved on to the
  // following stores, their bodies would differ.
  expect(sent.at(-1)?.body).toEqual(sent.at(-2)?.body)

  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await page.getByTestId('method-cta-clickAndCollect').click()
  await expect(field).toHaveValue(' sk9 3rn')
  await expect(cards.first()).toContainText('Stockport')
})

test('only the latest search is shown, and a failed one can be tried again', async ({ page, sandbox }) => {
  const { sheet, field, search, cards } = await openSheet(page)
  await sandbox.answer({ path: centreSearch, hold: true })
  await field.fill('Leeds')
  await field.press('Enter')
  await field.fill('Cardiff')
  await field.press('Enter')
  await expect(cards.first()).toContainText('Cardiff')
  // Listening has to begin before the release, or the held answer could arrive unnoticed.
  const late = page.waitForResponse((answer) => answer.url().includes('city=Leeds'))
  await sandbox.release()
  await late
  await expect(cards.first()).toContainText('Cardiff')

  await sandbox.answer({ path: centreSearch, status: 400 })
  await search.click()
  await expect(sheet.getByText('Sorry, we couldn’t find any results. Please try again')).toBeVisible()
  // A failed new search clears the cards, whereas a failed "Show more" keeps them.
  await expect(cards).toHaveCount(0)
  await search.click()
  await expect(cards.first()).toContainText('Cardiff')
})

test('stores are found by the device’s position, once it may be known', async ({ page, context }) => {
  const { sheet, field, cards } = await openSheet(page)
  const locate = sheet.getByRole('button', { name: 'Search by location' })
  await locate.click()
  await expect(sheet.getByText('Sorry, we couldn’t find any results. Please try again')).toBeVisible()
  await expect(sheet.getByRole('alert', { name: /may not use your location/ })).toBeVisible()

  // Granted while the sheet is open: the same button has to work without a reload.
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 53.96, longitude: -1.1 })
  await locate.click()
  await expect(cards.first()).toContainText('York')
  await expect(field).toHaveAttribute('placeholder', 'Current location')
})
