/*
 * Takes a shopper from a search for a place to the page of a centre, with filters, a map and the
 * browser's location along the way. `openFinder` hands out the locators that the later tests
 * share. Requests are counted or made to fail through `sandbox`, which shows when the finder asks
 * the server and when it manages without. The last test goes from the bookings into the same
 * finder.
 */
import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const centreSearch = '/api/v1/pet-care-centres/search'

/**
 * Returns locators, not elements found once, so they stay usable while cards and filters change.
 */
const openFinder = async (page: Page) => {
  await page.goto('/stores')
  const finder = page.getByTestId('store-finder')
  return {
    finder,
    field: finder.getByRole('searchbox'),
    cards: finder.getByTestId('store-finder-card'),
    // The match is exact because 'Tovenwick' would otherwise also find 'Tovenwick Grooming'.
    filter: (name: string) => finder.getByRole('checkbox', { name, exact: true }),
  }
}

test('a shopper finds a centre and all that it offers', async ({ page, sandbox }) => {
  await page.goto('/')
  await page.getByRole('button', { name: /menu/i }).click()
  await page.getByText('Find us').click()
  const field = page.getByTestId('store-finder').getByRole('searchbox')
  const cards = page.getByTestId('store-finder-card')

  // Two letters remain once the spaces are gone, which is too little: the message comes without
  // any request.
  await field.fill(' ay ')
  await field.press('Enter')
  await expect(page.getByText('Please enter a valid location')).toBeVisible()
  expect(await sandbox.requests(centreSearch)).toHaveLength(0)

  // A postcode in lower case with a space in front is accepted as it is.
  await field.fill(' sk9 3rn')
  await field.press('Enter')
  await expect(cards.first()).toContainText('Stockport')
  await expect(cards.first()).toContainText('Store • Vets • Grooming')
  await cards.first().getByRole('button', { name: 'Store details' }).click()

  const centre = page.getByTestId('centre-page')
  await expect(centre.getByRole('heading', { name: 'Stockport', exact: true })).toBeVisible()
  await expect(centre.getByText('View all upcoming events')).toBeVisible()
  await centre.getByRole('button', { name: /^Veltano/ }).click()
  await expect(centre.getByText('Monday - Sunday')).toBeVisible()
  // Opening the hours of one service must leave the rest of the page in place.
  await expect(centre.getByText('View all upcoming events')).toBeVisible()

  await centre.getByRole('link', { name: 'Grooming', exact: true }).click()
  const sheet = page.getByRole('dialog')
  await expect(sheet.getByText('Book now / Enquire')).toBeVisible()
  // Escape closes the sheet only; the centre beneath it stays open.
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await expect(centre).toBeVisible()
  // Opening and closing the sheet did not load the centre a second time.
  expect(await sandbox.requests('/api/v1/pet-care-centres/query')).toHaveLength(1)
})

test('filters narrow what is found, and a pin opens the card of its centre', async ({ page }) => {
  const { finder, field, cards, filter } = await openFinder(page)
  await field.fill('Manchester')
  await field.press('Enter')
  // The first ones are there at once, the others right after them.
  await expect(cards.nth(7)).toBeVisible()
  // The filters start out ticked, so these clicks take two of them away. A centre with nothing
  // else to offer disappears.
  await filter('Tovenwick').click()
  await filter('Tovenwick Grooming').click()
  await expect(cards.filter({ hasText: 'Didsbury Vets' })).toBeVisible()
  await expect(cards.filter({ hasText: 'Old Trafford' })).toBeHidden()

  await finder.getByRole('tab', { name: 'Map' }).click()
  const pin = finder.getByRole('button', { name: /Didsbury Vets/ })
  // Opens the pin by keyboard, which needs it to take the focus like any button.
  await pin.focus()
  await pin.press('Enter')
  const sheet = page.getByTestId('store-finder-card-sheet')
  await sheet.getByRole('button', { name: 'Store details' }).click()
  await expect(sheet).toBeHidden()
  await expect(page.getByText('What’s at this Vets?')).toBeVisible()

  await page.getByTestId('header-back-icon').click()
  // Takes away the last filter that was left. With none ticked the finder asks for one instead of
  // showing an empty list.
  await filter('Veltano').click()
  await expect(finder.getByText('Select a filter to continue')).toBeVisible()
})

test('a finder without an answer says why', async ({ page, context, sandbox }) => {
  const { finder, field, cards, filter } = await openFinder(page)
  const failure = page.getByText('Something went wrong, please try again')
  // The permission is granted only further down, so the browser refuses the location here.
  await finder.getByRole('button', { name: 'Search by location' }).click()
  await expect(page.getByText('Please allow location access to use this feature')).toBeVisible()

  await sandbox.answer({ path: centreSearch, status: 500 })
  await field.fill('Bangor')
  await field.press('Enter')
  await expect(failure).toBeVisible()
  // The same text is sent again without being changed; a failed search must not count as already
  // done.
  await field.press('Enter')
  await expect(cards.first()).toContainText('Bangor')
  // This time the search works and the page of the centre fails, which must still offer a way
  // back.
  await sandbox.answer({ path: '/api/v1/pet-care-centres/query', status: 500 })
  await cards.first().getByRole('button', { name: 'Store details' }).click()
  await page.getByRole('button', { name: 'Go Back' }).click()
  await field.fill('Zzyzx')
  await field.press('Enter')
  await expect(finder.getByText(/^No results found/)).toBeVisible()

  // Permission and position are both set before the button is pressed again, since the search
  // starts from them.
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 53.96, longitude: -1.1 })
  await field.fill('')
  await finder.getByRole('button', { name: 'Search by location' }).click()
  await expect(cards.first()).toContainText('York')
  await filter('Veltano').click()
  // Changing a filter searches again, and the latest request must still carry the position, though
  // the field holds no text to search by.
  await expect
    .poll(async () => (await sandbox.requests(centreSearch)).at(-1)?.path)
    .toContain('latitude=53.96')
})

test('the bookings show what each service offers', async ({ page }) => {
  await page.goto('/bookings')
  await expect(page.getByText('A full groom, nose to tail')).toBeVisible()
  await page.getByRole('tab', { name: 'Vets' }).click()
  await expect(page.getByText('Flea and worm care, sorted')).toBeVisible()
  await page.getByRole('button', { name: 'Find a vet' }).click()
  // The button leads to the finder that the tests above use.
  await expect(page.getByTestId('store-finder')).toBeVisible()
})
