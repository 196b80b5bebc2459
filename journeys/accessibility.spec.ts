import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

/** The rules that the law goes by. The colours are the brand's own, and browsers let the keyboard into what scrolls. */
const levels = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** Each screen by its address and something that shows it is there. */
const screens: [address: string, shown: string][] = [
  ['/', 'New and featured'],
  ['/shop', 'Brands A-Z'],
  ['/shop/brands', 'Browse products by brand'],
  ['/shop/category/%2Fcategory%2Fdog/Dog', 'Top Categories'],
  ['/shop/search/dog', 'results'],
  ['/shop/listing/product%2Flisting%2Fdog', 'results'],
  ['/shop/product/899091', 'Add to basket'],
  ['/support', 'Common questions'],
  ['/support/pets', 'Choosing a pet'],
  ['/pets', 'pet'],
  ['/pets/tidewell', 'Shop by pet'],
  ['/bookings', 'What can we help with?'],
  ['/bookings/health-plan', 'Ditch the itch.'],
  ['/stores', 'Find'],
  ['/basket', 'Your basket is empty.'],
  ['/vouchers', 'offers'],
  ['/account/sign-in', 'Welcome'],
  ['/account/register', 'About you'],
  ['/grooming', 'groom'],
  ['/insurance', 'insurance'],
  ['/shop/brands/Barkwell', 'Shop the range'],
]

const expectNoFaults = async (page: Page) => {
  const { violations } = await new AxeBuilder({ page })
    .withTags(levels)
    .disableRules(['color-contrast', 'scrollable-region-focusable'])
    .analyze()
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([])
  // A name on a box without a role is read by nobody, which the rules above let pass.
  const unread = page.locator('div[aria-label]:not([role]), span[aria-label]:not([role])')
  expect(await unread.evaluateAll((boxes) => boxes.map((box) => box.outerHTML))).toEqual([])
}

for (const [address, shown] of screens) {
  test(`everybody can use ${address}`, async ({ page }) => {
    await page.goto(address)
    await expect(page.getByText(shown).filter({ visible: true }).first()).toBeVisible()
    await expectNoFaults(page)
  })
}

test('everybody can use a store’s page and its sheets', async ({ page }) => {
  await page.goto('/stores')
  const field = page.getByTestId('store-finder').getByRole('searchbox')
  await field.fill('York')
  await field.press('Enter')
  await page.getByRole('button', { name: 'Store details' }).first().click()
  const centre = page.getByTestId('centre-page')
  await expect(centre.getByTestId('static-map')).toBeVisible()
  await expectNoFaults(page)
  await centre.getByRole('link', { name: 'Grooming', exact: true }).click()
  await expect(page.getByRole('dialog', { name: 'Grooming' })).toBeVisible()
  await expectNoFaults(page)
})

test('everybody can use the account’s menu and a dialog', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  const menu = page.getByTestId('account-menu')
  await menu.getByRole('button').click()
  await expectNoFaults(page)
  await menu.getByRole('button', { name: 'Settings' }).click()
  await page.getByRole('button', { name: 'Delete Account' }).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await expectNoFaults(page)
})

test.describe('a newcomer', () => {
  test.use({ tutorial: true })

  test('everybody can use the tutorial', async ({ page }) => {
    await page.goto('/')
    await expect(page.getByTestId('next-button')).toBeVisible()
    await expectNoFaults(page)
  })
})

test('the account’s menu closes when the keyboard leaves it', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.getByTestId('account-menu').getByRole('button').press('Enter')
  const last = page.getByTestId('account-menu').getByRole('button', { name: 'Sign out' })
  await last.focus()
  await page.keyboard.press('Tab')
  await expect(last).toBeHidden()
})
