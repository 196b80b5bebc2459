import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const headers = { 'ocp-apim-subscription-key': 'journey' }
const bowl = { baseProductId: '699219', productId: '69921903', quantity: 1 }

/** A guest's basket with one thing in it, on the way to the checkout. */
const goToCheckout = async (page: Page) => {
  const { request } = page.context()
  const created = await request.post('/api/v1/basket/create', { headers })
  const id = created.headers()['location']?.split('/').at(-1) ?? ''
  await request.post(`/api/v1/basket/${id}/items/one-time-purchase`, { headers, data: bowl })
  await page.goto('/')
  await page.evaluate((basketId) => sessionStorage.setItem('guest-basket', basketId), id)
  await page.goto('/basket')
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(page.getByRole('heading', { name: 'Secure Checkout' })).toBeVisible()
}

const email = (page: Page) => page.getByRole('textbox', { name: 'Your email' })
const asGuest = (page: Page) => page.getByTestId('checkout-continue-as-guest')
const method = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const toPayment = (page: Page) => page.getByRole('button', { name: 'Continue to payment' })
const payment = (page: Page) => page.getByText('Choose a payment method')

const fillInPerson = async (page: Page) => {
  await field(page, 'First name').fill('Asha')
  await field(page, 'Last name').fill('Verity')
  await field(page, 'Mobile number').fill('07700900321')
}

test('a guest has an order delivered, and finds everything again on the way back', async ({
  page,
  sandbox,
}) => {
  await goToCheckout(page)
  await email(page).fill('asha@')
  await asGuest(page).click()
  await expect(page.getByText('Please enter a valid email address')).toBeVisible()
  await email(page).fill('asha@example.com')
  await asGuest(page).click()

  await method(page, 'Delivery').click()
  await fillInPerson(page)
  const lookup = page.getByRole('combobox', { name: 'Search addresses' })
  await lookup.fill('sk9')
  await expect(page.getByText('Invalid postcode')).toBeVisible()
  await lookup.fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await expect(field(page, 'Town/city')).not.toHaveValue('')
  const street = await field(page, 'Address line 1').inputValue()

  await expect(page.getByRole('radio', { name: /^Select Standard/ })).toBeChecked()
  await page.getByRole('radio', { name: /^Select NextDay/ }).click()
  await sandbox.answer({ path: '/api/v1/checkout/*/delivery-address', status: 500 })
  await toPayment(page).click()
  await expect(page.getByRole('alert', { name: 'An API issue occurred creating delivery' })).toBeVisible()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()

  await page.goBack()
  await expect(field(page, 'Address line 1')).toHaveValue(street)
  await expect(field(page, 'First name')).toHaveValue('Asha')
  await expect(page.getByRole('radio', { name: /^Select NextDay/ })).toBeChecked()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()

  await page.reload()
  await expect(field(page, 'Address line 1')).toHaveValue(street)
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  const sent = await sandbox.requests('PATCH /api/v1/checkout/')
  expect(sent.findLast(({ path }) => path.endsWith('/delivery-address'))?.body).toMatchObject({
    line1: street,
    firstName: 'Asha',
    phoneNumber: '07700900321',
    isReusable: false,
  })
})

test('an address that no lookup knows is typed', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await email(page).fill('asha@example.com')
  await email(page).press('Enter')
  await method(page, 'Delivery').click()
  await fillInPerson(page)
  await sandbox.answer({ path: '/api/v1/addresses', status: 500 })
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('M1 1AE')
  await expect(page.getByText('Failed to find addresses. Please enter address manually.')).toBeVisible()
  await page.getByText('Add address manually').click()
  await field(page, 'Address line 1').fill('3 Canal Wharf')
  await field(page, 'Town/city').fill('Manchester')
  await field(page, 'Postcode').fill('M1 1AE')
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
})

test('a customer signs in on the way and collects in a store', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Click and Collect').click()
  await page.getByRole('searchbox').fill('SK9 3RN')
  await page.getByRole('button', { name: 'Search for nearest stores' }).click()
  // Her own store is chosen for her.
  await expect(page.getByTestId('store-card-container').first().getByRole('radio')).toBeChecked()
  await expect(field(page, 'First name')).toHaveValue('Hannah')
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  await page.getByRole('button', { name: 'Return to previous step' }).click()
  await expect(page.getByTestId('store-card-container')).toHaveCount(1)

  await method(page, 'Delivery').click()
  await expect(page.getByText('18 Larkspur Road')).toBeVisible()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()

  await page.reload()
  await expect(page.getByText('18 Larkspur Road')).toBeVisible()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
})

test('a default address without a phone number is completed on the way', async ({ page, sandbox }) => {
  const accounts = await sandbox.state<Record<string, { customer: { firstName?: string } }>>('accounts')
  const [hannah = ''] =
    Object.entries(accounts).find(([, { customer }]) => customer.firstName === 'Hannah') ?? []
  const customer = { phones: [], deliveryAddresses: { 0: { phoneNumber: '' } } }
  await sandbox.change('accounts', { [hannah]: { customer } })
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await toPayment(page).click()
  await expect(page.getByText('Please enter a valid mobile number')).toBeVisible()
  expect(await sandbox.requests('/delivery-address/')).toHaveLength(0)
  await field(page, 'Mobile number').fill('07700900555')
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  const [edit] = await sandbox.requests('PATCH /api/v1/customers/me/delivery-addresses/')
  expect(edit?.body).toMatchObject({ line1: '18 Larkspur Road', phoneNumber: '07700900555' })
})

/** As far as the payment of an order that a guest has delivered. */
const goToPayment = async (page: Page) => {
  await goToCheckout(page)
  await email(page).fill('asha@example.com')
  await asGuest(page).click()
  await method(page, 'Delivery').click()
  await fillInPerson(page)
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
}

const payNow = (page: Page) => page.getByTestId('payment-pay-now-button')
const thanks = (page: Page) => page.getByText('Thank you for')
const payments = 'POST /api/v1/payment/submit-payment'

const fillInCard = async (page: Page, number = '4111111111111111') => {
  await field(page, 'Name on card').fill('Asha Verity')
  await field(page, 'Card number').fill(number)
  await field(page, 'Expiry (MM/YY)').fill('1234')
  await field(page, 'Security code').fill('123')
}

test('a card pays for the order, and is refused before', async ({ page, sandbox }) => {
  const addresses: string[] = []
  page.on('request', (request) => addresses.push(request.url()))
  await goToPayment(page)
  await payNow(page).click()
  await expect(page.getByText('Please enter your card number')).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(0)

  await fillInCard(page, '4000000000000002')
  // The button moves up with the last message.
  await expect(page.getByText('Please enter your security code')).toBeHidden()
  await payNow(page).click()
  await page.getByTestId('payment-failed-dialog').getByRole('button', { name: 'Try again' }).click()
  await expect(field(page, 'Card number')).toHaveValue('')

  await fillInCard(page)
  await expect(field(page, 'Card number')).toHaveValue('4111 1111 1111 1111')
  await payNow(page).dblclick()
  await expect(thanks(page)).toBeVisible()
  await expect(page.getByText('**** **** **** 1111')).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(2)
  expect(addresses.join()).toContain('pan=411111&')
  expect(addresses.join()).not.toContain('4111111')

  await page.getByRole('button', { name: 'Continue shopping' }).click()
  await expect(page).toHaveURL(/\/$/)
  await page.goto('/basket')
  await expect(page.getByTestId('basket-continue-to-checkout-button')).toBeHidden()
})

test('the card’s bank asks first: a challenge left, refused and approved', async ({ page }) => {
  await goToPayment(page)
  await fillInCard(page, '4000000000003220')
  const bank = page.frameLocator('[data-testid="three-ds-webview"]')
  const sheet = page.getByTestId('action-sheet-header-close')

  await payNow(page).click()
  await expect(bank.getByText('Is this you?')).toBeVisible()
  await sheet.click()
  await expect(payNow(page)).toBeEnabled()
  await expect(field(page, 'Name on card')).toHaveValue('Asha Verity')

  await payNow(page).click()
  await bank.getByRole('button', { name: 'This isn’t me' }).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(thanks(page)).toBeHidden()

  await payNow(page).click()
  await bank.getByRole('button', { name: 'Approve payment' }).click()
  await expect(thanks(page)).toBeVisible()
})

test('what was paid is never paid again, whatever answer gets lost', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  await sandbox.answer({ path: '/api/v1/orders', status: 500 })
  await payNow(page).click()
  await expect(page.getByRole('alert', { name: 'Api error, please try again' })).toBeVisible()
  await expect(thanks(page)).toBeHidden()

  await page.reload()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(1)

  await page.getByTestId('create-account-button').click()
  await expect(page).toHaveURL(/register|registration|account/)
  await expect(thanks(page)).toBeHidden()
})

test('PayPal pays once the shopper has approved it there', async ({ page, sandbox }) => {
  await goToPayment(page)
  await page.getByRole('radio', { name: 'Paypal' }).click()
  const pay = page.getByRole('button', { name: 'Pay with paypal' })
  const payPal = page.frameLocator('[data-testid="paypal-webview"]')
  await pay.click()
  await payPal.getByRole('button', { name: 'Cancel and return' }).click()
  await expect(pay).toBeEnabled()
  expect(await sandbox.requests('POST /api/v1/paypal/orders/capture-payment')).toHaveLength(0)
  await pay.click()
  await payPal.getByRole('button', { name: 'Complete purchase' }).click()
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests('POST /api/v1/paypal/orders/capture-payment')).toHaveLength(1)
})

test('a customer pays with a saved card', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await expect(page.getByText('18 Larkspur Road')).toBeVisible()
  await toPayment(page).click()
  await expect(page.getByTestId('payment-card-0')).toBeVisible()
  await payNow(page).click()
  await expect(page.getByText('Please enter your security code')).toBeVisible()
  await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeHidden()
})
