import { field, fillInCard, goToPayment } from './support/checkout'
import { expect, test } from './support/test'

test.use({ viewport: { width: 1280, height: 720 } })

test('a repeat delivery is chosen, and its pictures looked at, by keyboard alone', async ({ page }) => {
  await page.goto('/shop/product/899091')
  const sizes = page.getByTestId('product-variants-container').getByRole('radio')
  await sizes.first().focus()
  await page.keyboard.press('ArrowRight')
  await expect(sizes.nth(1)).toBeFocused()
  await expect(sizes.nth(1)).toBeChecked()
  await page.keyboard.press('ArrowLeft')
  await expect(sizes.first()).toBeChecked()

  // A group of radios is one stop.
  const ways = page.getByTestId('purchase-frequency-wrapper').getByRole('radio')
  await page.keyboard.press('Tab')
  await expect(ways.last()).toBeFocused()
  await page.keyboard.press('ArrowUp')
  await expect(ways.first()).toBeChecked()
  await page.keyboard.press('ArrowUp')
  await expect(ways.last()).toBeChecked()
  await page.keyboard.press('Tab')
  const often = page.getByRole('combobox').filter({ visible: true }).first()
  await expect(often).toBeFocused()
  const before = await often.inputValue()
  await page.keyboard.press('ArrowDown')
  await expect(often).not.toHaveValue(before)
  await page.keyboard.press('Shift+Tab')
  await expect(ways.last()).toBeFocused()

  await page.getByTestId('image-carousel-pressable').first().press('Enter')
  await expect(page).toHaveURL('/shop/product-pictures')
  await expect(page).toHaveTitle('Pictures | Tovenwick')
  await expect(page.getByRole('img', { name: '1 / 3' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL('/shop/product/899091')
})

test('what the keyboard reaches lies in sight, above the button that stays there', async ({ page }) => {
  await page.goto('/shop/product/899091')
  const button = page.getByTestId('product-details-add-to-basket')
  await page.getByTestId('product-variants-container').getByRole('radio').first().press('Space')
  await expect(button).toBeVisible()
  await page.getByTestId('header-search-bar').filter({ visible: true }).focus()
  for (let stop = 0; stop < 12; stop++) {
    await page.keyboard.press('Tab')
    const focused = page.locator(':focus')
    const isSeen = await focused.evaluate((element) => {
      const { left, top, width, height } = element.getBoundingClientRect()
      const seen = document.elementFromPoint(left + width / 2, top + height / 2)
      return element.contains(seen) || Boolean(seen?.contains(element))
    })
    expect(isSeen, await focused.innerHTML()).toBe(true)
  }

  // A link that was folded away: its text opens, and the page follows.
  const folded = page.getByTestId('product-details-description').getByRole('link').first()
  await folded.focus()
  await expect(page.getByRole('button', { name: 'Read less' })).toBeVisible()
  await expect(folded).toBeInViewport()
})

test('of each card in a row that the keyboard reaches all is seen', async ({ page }) => {
  await page.goto('/shop/category/%2Fcategory%2Fdog/Dog')
  const cards = page.getByTestId('progress-carousel').first().getByRole('link')
  await cards.first().focus()
  for (let place = 1; place < 8; place++) {
    await page.keyboard.press('Tab')
    await expect(cards.nth(place)).toBeFocused()
    await expect(cards.nth(place)).toBeInViewport({ ratio: 1 })
  }
})

test('from the card’s fields the keyboard goes on to the payment', async ({ page }) => {
  await goToPayment(page)
  await fillInCard(page)
  await field(page, 'Security code').focus()
  // Past the other ways to pay.
  await page.keyboard.press('Tab')
  const billing = page.getByRole('radio', { name: 'Same as delivery address' })
  await expect(billing).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(field(page, 'Security code')).toBeFocused()
  await billing.focus()
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Pay now' })).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: 'Thank you for' })).toBeVisible()
})

test('Tab leads from field to field, and no letter typed right after it is lost', async ({ page }) => {
  await page.goto('/account/register')
  await field(page, 'First name').click()
  await page.keyboard.type('Maria')
  await page.keyboard.press('Tab')
  await page.keyboard.type('de la Cruz')
  await page.keyboard.press('Tab')
  await page.keyboard.type('07700900321')
  await expect(field(page, 'First name')).toHaveValue('Maria')
  await expect(field(page, 'Last name')).toHaveValue('de la Cruz')
  await expect(field(page, 'Mobile number')).toHaveValue('07700900321')

  // Whoever comes back writes anew.
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.type('Cruz')
  await expect(field(page, 'Last name')).toHaveValue('Cruz')
})

test('a field that has to be corrected shows with its label', async ({ page }) => {
  // So high that the page needn't move far for it.
  await page.setViewportSize({ width: 1440, height: 1000 })
  await page.goto('/account/register')
  // Its text is shorter than its placeholder: the page would move once more.
  await expect(page.getByTestId('register-title')).toBeVisible()
  await page.getByTestId('register-create-account-button').press('Enter')
  await expect(field(page, 'First name')).toBeFocused()
  await expect(page.getByText(/^First name/).first()).toBeInViewport({ ratio: 1 })
})

test('the keyboard goes on from what was just chosen', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/account/addresses/new')
  await page.getByText('Add address manually').press('Enter')
  await expect(field(page, 'Address line 1')).toBeFocused()

  await page.goto('/account/charity')
  const store = page.getByTestId('store-picker')
  await store.fill('')
  await store.press('ArrowDown')
  await store.press('Enter')
  await expect(store).not.toHaveValue('')
  await expect(store).toBeFocused()
  // Past the list, which closes.
  await page.getByTestId('charity-picker').fill('')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'Continue to next step' })).toBeFocused()
})
