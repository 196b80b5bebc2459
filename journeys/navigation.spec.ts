import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const tab = (page: Page, name: string) => page.getByRole('tab', { name })
/** Screens that lie below stay in the page, out of sight. */
const visible = (page: Page, id: string) => page.getByTestId(id).filter({ visible: true })
const openMenu = (page: Page) => visible(page, 'left-icon-component').click()

test('tabs keep their place; the browser goes back and forward through them', async ({ page }) => {
  await page.goto('/')
  await tab(page, 'Shop').click()
  await expect(page).toHaveURL('/shop')
  await tab(page, 'Support').click()
  await expect(page).toHaveURL('/support')
  await expect(tab(page, 'Support')).toHaveAttribute('aria-selected', 'true')
  await page.goBack()
  await expect(page).toHaveURL('/shop')
  await page.goBack()
  await expect(page).toHaveURL('/')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
  await page.goForward()
  await expect(page).toHaveURL('/shop')
  await page.goForward()
  await expect(page).toHaveURL('/support')
})

test('a browser’s back returns to the page before, also after a tab was pressed', async ({ page }) => {
  await page.goto('/shop/search/bowl')
  await page.getByTestId('product-tile-0').getByRole('link').click()
  await expect(page).toHaveURL(/product/)
  const product = page.url()
  for (const [name, address] of [
    ['Home', '/'],
    ['Shop', '/shop'],
  ] as const) {
    await tab(page, name).click()
    await expect(page).toHaveURL(address)
    await page.goBack()
    await expect(page).toHaveURL(product)
    await expect(page.getByTestId('product-details-add-to-basket')).toBeVisible()
  }
  await page.goBack()
  await expect(page).toHaveURL('/shop/search/bowl')
})

test('an open sheet goes with its page', async ({ page }) => {
  await page.goto('/shop/search/bowl')
  await page.getByTestId('product-tile-0').getByRole('link').click()
  await page.getByTestId('product-variants-container').getByRole('radio').first().click()
  await page.getByTestId('product-details-add-to-basket').click()
  const sheet = page.getByRole('dialog')
  await expect(sheet.getByRole('button', { name: /view basket/i })).toBeInViewport({ ratio: 1 })
  await page.goBack()
  await expect(page).toHaveURL('/shop/search/bowl')
  await expect(sheet).toBeHidden()
})

test('a press on the Shop tab leads to the top of the shop', async ({ page }) => {
  await page.goto('/shop/brands')
  await expect(visible(page, 'left-icon-component')).toBeVisible()
  await tab(page, 'Home').click()
  await tab(page, 'Shop').click()
  await expect(page).toHaveURL('/shop')
  await expect(visible(page, 'header-back-icon')).toHaveCount(0)

  const firstRow = page.getByTestId('explore-nav-item').filter({ visible: true }).first()
  const top = await firstRow.textContent()
  await firstRow.click()
  await expect(firstRow).not.toHaveText(top ?? '')
  await tab(page, 'Shop').click()
  await expect(firstRow).toHaveText(top ?? '')
})

test('the menu opens a section, and back closes one thing at a time', async ({ page }) => {
  await page.goto('/')
  await openMenu(page)
  await page.getByRole('menuitem', { name: 'Pet Insurance' }).click()
  await expect(page).toHaveURL('/insurance')
  await expect(page.getByRole('navigation', { name: 'Tovenwick' })).toBeHidden()

  await page.getByRole('button', { name: 'Show the pet plan navigation menu' }).click()
  await page.getByRole('menuitem', { name: 'Contact us' }).click()
  await expect(page).toHaveURL('/insurance/contact')
  await page.goBack()
  await expect(page).toHaveURL('/insurance')
  await page.goBack()
  await expect(page).toHaveURL('/')

  await openMenu(page)
  const entry = page.getByRole('menuitem', { name: 'Find us' })
  await expect(entry).toBeVisible()
  await page.goBack()
  await expect(entry).toBeHidden()
  await expect(page).toHaveURL('/')
})

test('the keyboard reaches what is shown, and no more', async ({ page }) => {
  await page.goto('/')
  await tab(page, 'Support').click()
  await visible(page, 'left-icon-component').press('Enter')
  const menu = page.getByRole('navigation', { name: 'Tovenwick' })
  await expect(menu).toBeFocused()
  for (let press = 0; press < 12; press++) {
    await page.keyboard.press('Tab')
    await expect(menu.locator(':focus')).toHaveCount(1)
  }
  await page.keyboard.press('Escape')
  await expect(menu).toBeHidden()
  await expect(visible(page, 'left-icon-component')).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(visible(page, 'right-icon-component')).toBeFocused()
})

test('an outside link opens its screen above the tabs, without what it carries', async ({ page }) => {
  await page.goto('/open/register?flowName=anything')
  await expect(page).toHaveURL('/account/sign-in')
  await visible(page, 'auth-header-back-icon').click()
  await expect(tab(page, 'Home')).toBeVisible()
  await expect(page).toHaveURL('/')
})

test('a deep page survives a reload, and leads back into the app', async ({ page }) => {
  await page.goto('/')
  await visible(page, 'right-icon-component').click()
  await expect(page).toHaveURL('/basket')
  await page.reload()
  await page.getByRole('button', { name: 'Navigate back to the previous screen' }).click()
  await expect(page).toHaveURL('/')
  await expect(tab(page, 'Home')).toBeVisible()

  await page.goto('/account/settings')
  await visible(page, 'account-header-back-icon').click()
  await expect(page).toHaveURL('/')
  await page.goto('/no/such/page')
  await expect(tab(page, 'Home')).toBeVisible()
})

test('each screen that is opened is reported once', async ({ page, sandbox }) => {
  await page.goto('/')
  await tab(page, 'Shop').click()
  await tab(page, 'Support').click()
  const views = async () =>
    [
      ...JSON.stringify(await sandbox.telemetry()).matchAll(/"baseType":"PageviewData".*?"name":"(\w+)"/g),
    ].map(([, name]) => name)
  await expect.poll(views).toEqual(['ExploreScreen', 'Support'])
})

test('a customer who isn’t in the club is asked to join it', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Daniel')
  await expect(page.getByTestId('accept-terms-sheet')).toBeVisible()
})

test('a screen opens as often as it is asked for', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/')
  for (let time = 0; time < 2; time++) {
    await openMenu(page)
    await page.getByRole('menuitem', { name: 'My account' }).click()
    await expect(page).toHaveURL('/account')
    await visible(page, 'account-header-close-icon').click()
    await expect(page).toHaveURL('/')
  }

  await page.goto('/shop/product/699219')
  await page.getByRole('radio', { name: '350ml' }).click()
  await page.getByTestId('product-details-add-to-basket').click()
  await page.getByRole('button', { name: /view basket/i }).click()
  for (const wayBack of ['Exit checkout and return to the basket screen', 'Return to previous step']) {
    await page.getByTestId('basket-continue-to-checkout-button').click()
    await expect(page).toHaveURL('/checkout/order')
    await page.getByRole('button', { name: wayBack }).click()
    await expect(page).toHaveURL('/basket')
  }
  await page.getByRole('button', { name: 'Navigate back to the previous screen' }).click()
  await expect(tab(page, 'Home')).toBeVisible()
})

test('below a tab’s inner screen lies the tab’s first one, also after a reload', async ({ page }) => {
  const goBack = () => visible(page, 'header-back-icon').click()
  await page.goto('/shop')
  await page.getByText('Health plan subscriptions').click()
  await expect(page).toHaveURL('/bookings/health-plan')
  await goBack()
  await expect(page).toHaveURL('/bookings')

  await page.goto('/support/delivery')
  await page.reload()
  await goBack()
  await expect(page).toHaveURL('/support')
  await page.goBack()
  await expect(page).not.toHaveURL('/support')
})

test('each page is named after its heading, which has the focus; the way back leads to what was pressed', async ({
  page,
}) => {
  await page.goto('/support')
  await expect(page).toHaveTitle(/^\w.* \| Tovenwick$/)
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Skip to content' })).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('main')).toBeFocused()

  await page.goto('/shop/search/bowl')
  const product = page.getByTestId('product-tile-0').getByRole('link')
  await product.click()
  const heading = page.getByRole('main').getByRole('heading').first()
  await expect(heading).toBeFocused()
  await expect(page).toHaveTitle(`${await heading.textContent()} | Tovenwick`)
  await page.goBack()
  await expect(product).toBeFocused()
  await expect(page).toHaveTitle(/bowl.* \| Tovenwick/)
})
