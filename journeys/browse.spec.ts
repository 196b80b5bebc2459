import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const row = (page: Page, name: string) => page.getByTestId(`list-item-${name}`)
const shown = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('down the menu to a category and a product, and all the way back', async ({ page }) => {
  await page.goto('/shop')
  await row(page, 'Cat').click()
  await row(page, 'Everything for cats').click()
  await expect(shown(page, 'category-header-title')).toHaveText('Everything for cats')

  await page.getByRole('tab', { name: 'Categories', exact: true }).click()
  await shown(page, 'category-carousel').getByLabel('Cat food').click()
  await expect(shown(page, 'category-header-title')).toHaveText('Cat food')

  await shown(page, 'product-carousel-item').first().getByRole('link').click()
  await expect(shown(page, 'product-details-add-to-basket')).toBeVisible()

  await shown(page, 'header-back-icon').click()
  await expect(shown(page, 'category-header-title')).toHaveText('Cat food')
  await page.goBack()
  await expect(shown(page, 'category-header-title')).toHaveText('Everything for cats')
  await expect(page.getByRole('tab', { name: 'Categories', exact: true })).toHaveAttribute(
    'aria-selected',
    'true',
  )
  await page.goBack()
  // The menu is where it was left.
  await expect(heading(page, 'Cat')).toBeVisible()
  await page.getByTestId('explore-nav-back-icon').click()
  await expect(heading(page, 'Shop by pet')).toBeVisible()
})

test('a shelf of the menu opens its products', async ({ page, sandbox }) => {
  await page.goto('/shop')
  await row(page, 'Dog').click()
  await row(page, 'Dog food').click()
  await row(page, 'Puppy food').click()
  await expect(shown(page, 'product-tile-0')).toBeVisible()
  const [search] = await sandbox.requests('GET /api/v1/search?')
  expect(decodeURIComponent(search?.path ?? '')).toContain('category-Puppy')
  await page.goBack()
  await expect(heading(page, 'Dog food')).toBeVisible()
})

test('a brand is found by its letter', async ({ page }) => {
  await page.goto('/shop')
  await row(page, 'Brands A-Z').click()
  await page.getByRole('menuitem', { name: 'W', exact: true }).click()
  await page.getByText('Wildbourne', { exact: true }).click()
  await expect(shown(page, 'product-tile-0')).toContainText('Wildbourne')
  await page.goBack()
  await expect(heading(page, 'Brands A-Z')).toBeVisible()
  await page.goBack()
  await expect(heading(page, 'Shop by pet')).toBeVisible()
})

test('both kinds of brand page lead to the products', async ({ page }) => {
  await page.goto('/shop/brands/Barkwell')
  await expect(heading(page, 'About Barkwell')).toBeVisible()
  await page.getByText('Explore all').click()
  await expect(shown(page, 'product-tile-0')).toContainText('Barkwell')

  await page.goto('/shop/brands/Fernhollow')
  const section = page.getByTestId('promotional-section')
  await section.getByRole('tab', { name: 'Wet dog food' }).first().click()
  await expect(section.getByRole('tab', { selected: true })).toContainText('Wet dog food')
})

test('the menu shows as soon as it arrives, and a failed one can be asked for again', async ({
  page,
  sandbox,
}) => {
  const menu = '/api/v1/content/static/SiteNavigationAllMenus'
  await sandbox.answer({ path: menu, status: 400 })
  await page.goto('/shop')
  await sandbox.answer({ path: menu, hold: true })
  await page.getByRole('button', { name: 'Try again' }).click()
  await sandbox.release()
  await expect(row(page, 'Dog')).toBeVisible()
})

test('a category whose content fails still shows what has arrived', async ({ page, sandbox }) => {
  await sandbox.answer({ path: '/api/v1/content/cms/*', status: 500, times: 0 })
  await sandbox.answer({ path: '/api/v1/content/static/SiteNavigationAllMenus', hold: true })
  await page.goto('/shop/category/category%2Fdog/Dog')
  await expect(shown(page, 'product-carousel-item').first()).toBeVisible()
  await sandbox.release()
  await expect(page.getByTestId('category-header-title')).toHaveText('Everything for dogs')
  await expect(page.getByTestId('banner-carousel')).toHaveCount(0)
})

test('a page’s heading is the shop’s own, whatever words a link carries', async ({ page }) => {
  const words = 'Your account is locked'
  const pages: [address: string, shown: string, heading?: string][] = [
    [`category/category%2Fcat%2Fcat-food/${words}`, 'category-carousel', 'Cat food'],
    [`category/dog/${words}`, 'category-carousel'],
    [`department/${words}`, 'home-screen'],
    [`listing/product%2Flisting%2F${words}%3Ffilters=brands_attr-Wildbourne`, 'product-tile-0', 'Wildbourne'],
    [`listing/product%2Flisting%2F${words}%3Ffilters=on_offer-Yes`, 'product-tile-0'],
    [`listing/${words}`, 'search-results-list'],
  ]
  for (const [address, id, name = ''] of pages) {
    await page.goto(`/shop/${address}`)
    await expect(shown(page, id)).toBeVisible()
    if (name) await expect(page).toHaveTitle(`${name} | Tovenwick`)
    await expect(page.getByText(words)).toHaveCount(0)
    expect(await page.title()).not.toContain(words)
  }
})
