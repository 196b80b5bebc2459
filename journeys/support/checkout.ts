import { expect, type Page } from '@playwright/test'

const headers = { 'ocp-apim-subscription-key': 'journey' }
const bowl = { baseProductId: '699219', productId: '69921903', quantity: 1 }

/** A guest's basket with one thing in it, on the way to the checkout. */
export const goToCheckout = async (page: Page) => {
  const { request } = page.context()
  const created = await request.post('/api/v1/basket/create', { headers })
  const id = created.headers()['location']?.split('/').at(-1) ?? ''
  await request.post(`/api/v1/basket/${id}/items/one-time-purchase`, { headers, data: bowl })
  // Any page of the app's address will do; the app itself would look for the basket of another tab.
  await page.goto('/sandbox/requests')
  await page.evaluate((basketId) => sessionStorage.setItem('guest-basket', basketId), id)
  await page.goto('/basket')
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(page.getByRole('heading', { name: 'Secure Checkout' })).toBeVisible()
}

export const email = (page: Page) => page.getByRole('textbox', { name: 'Your email' })
export const asGuest = (page: Page) => page.getByTestId('checkout-continue-as-guest')
export const method = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
export const toPayment = (page: Page) => page.getByRole('button', { name: 'Continue to payment' })
export const payment = (page: Page) => page.getByText('Choose a payment method')

/** Picks a looked-up address. */
export const findAddress = async (page: Page) => {
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('sk9 3rn ')
  await page.getByRole('option').nth(1).click()
}

/** As people do: the number first, then the name, and Tab leads on. */
export const fillInPerson = async (page: Page) => {
  await field(page, 'Mobile number').click()
  await page.keyboard.type('07700900321')
  await field(page, 'First name').click()
  await page.keyboard.type('Asha')
  await page.keyboard.press('Tab')
  await page.keyboard.type('Verity')
}

/** As far as the payment of an order that a guest has delivered. */
export const goToPayment = async (page: Page) => {
  await goToCheckout(page)
  await email(page).fill('asha@example.com')
  await asGuest(page).click()
  await method(page, 'Delivery').click()
  await findAddress(page)
  await fillInPerson(page)
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
}

/** The number is mistyped, and corrected in the middle; the name comes last. */
export const fillInCard = async (page: Page, number = '4111111111111111') => {
  await field(page, 'Card number').click()
  await page.keyboard.type(`${number.slice(0, 5)}9${number.slice(6, 8)}`)
  for (const key of ['ArrowLeft', 'ArrowLeft', 'Backspace']) await page.keyboard.press(key)
  await page.keyboard.type(number.charAt(5))
  await page.keyboard.press('End')
  await page.keyboard.type(number.slice(8))
  await page.keyboard.press('Tab')
  await page.keyboard.type('1234')
  await page.keyboard.press('Tab')
  await page.keyboard.type('123')
  await field(page, 'Name on card').fill('Asha Verity')
}
