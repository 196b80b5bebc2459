import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const dogFood = '/shop/product/121623'
const add = (page: Page) => page.getByTestId('product-details-add-to-basket')
const size = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })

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
  await add(page).click()
  const sheet = page.getByRole('dialog', { name: 'Added to basket' })
  await expect(sheet.getByText('Tovenwick Complete Dry Dog Food')).toBeVisible()
  await sheet.getByRole('button', { name: 'Continue shopping' }).click()
  await expect(sheet).toBeHidden()
  await expect(size(page, '6kg')).toBeChecked()
})

test('a failed addition says so, and the next press tries again', async ({ page, sandbox }) => {
  await page.goto(dogFood)
  await size(page, '2kg').click()
  await size(page, 'one-time').click()
  await sandbox.answer({ path: '/api/v1/basket/*', method: 'POST', status: 500 })
  await add(page).click()
  await expect(page.getByRole('alert', { name: 'Something went wrong, please try again' })).toBeInViewport()
  await add(page).click()
  await expect(page.getByRole('dialog', { name: 'Added to basket' })).toBeVisible()
})

test('the ways of delivery are checked for a postcode', async ({ page }) => {
  await page.goto(dogFood)
  await size(page, '2kg').click()
  await page.getByTestId('method-cta-delivery').click()
  const sheet = page.getByRole('dialog', { name: 'Delivery Options' })
  const field = sheet.getByPlaceholder('Enter a postcode')
  await field.fill('nowhere')
  await field.press('Enter')
  await expect(sheet.getByText('Please enter a valid postcode')).toBeVisible()
  await field.fill(' SK9 3RN ')
  await field.press('Enter')
  await expect(sheet.getByLabel('Standard Delivery is available')).toBeVisible()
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
