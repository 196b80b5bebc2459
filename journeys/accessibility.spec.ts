import { AxeBuilder } from '@axe-core/playwright'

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
]

for (const [address, shown] of screens) {
  test(`everybody can use ${address}`, async ({ page }) => {
    await page.goto(address)
    await expect(page.getByText(shown).filter({ visible: true }).first()).toBeVisible()
    const { violations } = await new AxeBuilder({ page })
      .withTags(levels)
      .disableRules(['color-contrast', 'scrollable-region-focusable'])
      .analyze()
    expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([])
  })
}

test('the account’s menu closes when the keyboard leaves it', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.getByTestId('account-menu').getByRole('button').press('Enter')
  const last = page.getByTestId('account-menu').getByRole('button', { name: 'Sign out' })
  await last.focus()
  await page.keyboard.press('Tab')
  await expect(last).toBeHidden()
})
