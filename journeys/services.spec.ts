/*
 * Walks through the grooming and insurance pages as a visitor would, from prices and cover to the
 * booking and quote pages, which open in windows of their own. Neither test changes what the
 * server answers, so the prices and counts are those that the pages normally show.
 */
import { expect, test } from './support/test'

test('from the menu to a groom: its price, the salons, an appointment', async ({ page }) => {
  await page.goto('/grooming')
  // A locator is looked up anew at each use, so the same one reads £46 first and £82 once another
  // size is chosen.
  const price = page.getByRole('group', { name: /Long haired breeds/ }).getByText('Cost')
  await expect(price).toHaveText('Cost £46')
  await page.getByRole('button', { name: 'Giant' }).click()
  await expect(price).toHaveText('Cost £82')

  await page.getByRole('button', { name: /Read more: Our salons/ }).click()
  await expect(page.getByRole('heading', { name: 'Our salons' })).toBeInViewport()

  await page
    .getByRole('button', { name: 'Show pet grooming navigation menu' })
    .filter({ visible: true })
    .click()
  // The wait begins before the click and is awaited after it; a window that opened in between
  // would otherwise be missed.
  const booking = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Book an appointment' }).click()
  expect((await booking).url()).toContain('clipwell/login')
  await page.getByRole('menuitem', { name: 'Salon Finder' }).click()
  await expect(page).toHaveURL(/stores/)
})

test('from the first page about insurance to what is covered, and to a quote', async ({ page }) => {
  await page.goto('/insurance')
  await expect(page.getByText('based on 12845 verified reviews')).toBeVisible()
  await page.getByRole('button', { name: 'Learn more' }).nth(1).click()
  await expect(page.getByRole('heading', { name: 'Insurance for cats' })).toBeInViewport()

  const table = page.getByTestId('usp-table')
  await expect(
    table.getByRole('img', { name: 'Essential Plan: £3,000 per illness/injury for 12 months' }),
  ).toBeVisible()
  // The info buttons belong to the details: none before they are opened, two afterwards.
  await expect(table.getByRole('button', { name: 'Product info' })).toHaveCount(0)
  await table.getByRole('button', { name: 'View more detail' }).click()
  await expect(table.getByRole('button', { name: 'Product info' })).toHaveCount(2)
  const about = table.getByRole('button', { name: 'Vet Bills up to information icon' })
  await about.click()
  await expect(page.getByRole('dialog', { name: 'Vet Bills up to' })).toContainText('one excess')
  await page.getByTestId('action-sheet-header-close').click()
  // The way back scrolls there, and a press before would miss.
  await expect(about).toBeFocused()

  const quote = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Get a quote' }).filter({ visible: true }).first().click()
  expect((await quote).url()).toContain('petplan/step-1')
})
