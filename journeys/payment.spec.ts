import type { BrowserContext, Page } from '@playwright/test'

import type { BasketSummary } from '../src/api/contract/basket'
import {
  field,
  fillInCard,
  findAddress,
  goToCheckout,
  goToPayment,
  method,
  toPayment,
} from './support/checkout'
import type { Sandbox } from './support/sandbox'
import { expect, test } from './support/test'
import { openWindow } from './support/window'

const payNow = (page: Page) => page.getByTestId('payment-pay-now-button')
const thanks = (page: Page) => page.getByText('Thank you for')
const settling = (page: Page) => page.getByTestId('settling-order')
const notice = (page: Page) => page.getByTestId('payment-notice')
const bankPage = (page: Page) => page.frameLocator('[data-testid="three-ds-webview"]')
const payments = 'POST /api/v1/payment/submit-'
const capture = 'POST /api/v1/paypal/orders/capture-payment'

test('a card pays for the order, and is refused before', async ({ page, sandbox }) => {
  const addresses: string[] = []
  page.on('request', (request) => addresses.push(request.url()))
  await goToPayment(page)
  await payNow(page).click()
  await expect(page.getByText('Please enter your card number')).toBeVisible()
  await expect(field(page, 'Name on card')).toBeFocused()
  expect(await sandbox.requests(payments)).toHaveLength(0)

  await fillInCard(page, '4000000000000002')
  // The button moves up with the last message.
  await expect(page.getByText('Please enter your security code')).toBeHidden()
  await page.getByRole('radio', { name: 'Paypal' }).click()
  await page.getByRole('radio', { name: 'Credit or debit card' }).click()
  await payNow(page).click()
  await page.getByTestId('payment-failed-dialog').getByRole('button', { name: 'Try again' }).click()
  const cardNumber = field(page, 'Card number')
  await expect(cardNumber).toHaveValue('')
  await expect(field(page, 'Name on card')).toHaveValue('')

  // Pasted as it was noted, and a digit corrected where it stands.
  await fillInCard(page)
  await cardNumber.fill(' 4111-1191-1111-1111')
  await cardNumber.evaluate((input: HTMLInputElement) => input.setSelectionRange(8, 8))
  await cardNumber.press('Backspace')
  await cardNumber.press('1')
  await expect(cardNumber).toHaveValue('4111 1111 1111 1111')
  await payNow(page).dblclick()
  await expect(thanks(page)).toBeVisible()
  await expect(page.getByText('**** **** **** 1111')).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(2)
  expect(await sandbox.requests('generate-ddc-token')).toHaveLength(2)
  expect(addresses.join()).toContain('pan=411111&')
  expect(addresses.join()).not.toContain('4111111')

  // Loaded again, the page still shows the order, also when its details come late.
  await sandbox.answer({ path: '/api/v1/guests/orders/*/summary', status: 500, times: 2 })
  const number = await page.getByTestId('order-confirmation-order-number').textContent()
  await page.reload()
  await expect(page.getByText('We can’t show its details right now')).toBeVisible()
  await expect(page.getByTestId('order-confirmation-order-number')).toHaveText(number ?? '')
  await expect(page.getByText('£0.00')).toBeHidden()
  await expect(page.getByText('**** **** **** 1111')).toBeVisible()

  // Nobody is told that what they have just ordered is gone.
  await page.goto('/basket')
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
  await expect(page.getByText(/your basket is no longer available/)).toBeHidden()

  // Whoever comes to the tab an hour later isn't shown a guest's order.
  await page.clock.setSystemTime(Date.now() + 3600_000)
  await page.goto('/checkout/order')
  await expect(page).toHaveURL(/\/basket$/)
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
  await page.clock.setSystemTime(Date.now())
  await page.goto('/checkout/order')
  await page.getByRole('button', { name: 'Continue shopping' }).click()
  await expect(page).toHaveURL(/\/$/)
  await page.goto('/checkout/order')
  await expect(page).toHaveURL(/\/basket$/)
  await expect(page.getByTestId('basket-continue-to-checkout-button')).toBeHidden()
})

test('the card’s bank asks first: a challenge left, refused and approved', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page, '4000000000003220')
  const bank = bankPage(page)
  const sheet = page.getByTestId('action-sheet-header-close')

  await payNow(page).click()
  await expect(bank.getByText('Is this you?')).toBeVisible()
  await expect(page.getByRole('dialog', { name: '3-D Secure' })).toBeVisible()
  const frame = page.frames().find((each) => each.url().includes('/bank/'))
  expect(new URL(frame?.url() ?? '').origin).not.toBe(new URL(page.url()).origin)
  await expect(page.getByRole('button', { name: 'Exit checkout and return to the basket' })).toBeHidden()
  await sheet.click()
  await expect(payNow(page)).toBeEnabled()
  await expect(field(page, 'Name on card')).toHaveValue('Asha Verity')

  await payNow(page).click()
  await bank.getByRole('button', { name: 'This isn’t me' }).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(thanks(page)).toBeHidden()

  // The bank's word can take a while, and the shopper may be tired of waiting for it.
  const status = '/api/v1/payments/*/status'
  await sandbox.answer({ path: status, merge: { status: 'Challenged' }, times: 0 })
  await sandbox.answer({ path: '/api/v1/orders', status: 422, body: { errorCode: 'NotPaid' }, times: 0 })
  await sandbox.forget()
  await payNow(page).click()
  await bank.getByRole('button', { name: 'Approve payment' }).click()
  await expect.poll(() => sandbox.requests('GET /api/v1/payments/')).not.toHaveLength(0)
  await sheet.click()
  await expect(settling(page)).toBeVisible()
  await sandbox.answerAsUsual()
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(1)
})

test('PayPal pays once the shopper has approved it there, in a window of its own', async ({
  page,
  sandbox,
}) => {
  await goToPayment(page)
  await page.getByRole('radio', { name: 'Paypal' }).click()
  const pay = page.getByRole('button', { name: 'Pay with paypal' })
  const decide = async (button: string) => {
    const payPal = await openWindow(pay)
    const closed = payPal.waitForEvent('close')
    await payPal.getByRole('button', { name: button }).click()
    await closed
  }
  await decide('Cancel and return')
  await expect(pay).toBeEnabled()

  // What nobody would hear of can't be approved: the window goes with the page.
  const abandoned = await openWindow(pay)
  const closed = abandoned.waitForEvent('close')
  await page.reload()
  await closed
  await toPayment(page).click()
  await page.getByRole('radio', { name: 'Paypal' }).click()
  expect(await sandbox.requests(capture)).toHaveLength(0)

  // Quick hands open the window themselves, and it isn't opened again.
  await sandbox.forget()
  const early = page.getByRole('button', { name: 'Open PayPal' })
  void early.click()
  await decide('Complete purchase')
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests(capture)).toHaveLength(1)
  expect(await sandbox.requests('GET /paypal/approve')).toHaveLength(1)
})

test('what was paid is never paid again, whatever answer gets lost', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  await sandbox.answer({ path: '/api/v1/payment/submit-payment', status: 504, afterwards: true })
  await sandbox.answer({ path: '/api/v1/orders', status: 429, times: 0 })
  await payNow(page).click()
  await expect(settling(page)).toBeVisible()
  await expect(page.getByText('Payment failed')).toBeHidden()

  await page.reload()
  await expect(page.getByTestId('settling-order-help')).toBeVisible()
  // The basket leads back to it, not to a second checkout.
  await page.goto('/basket')
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(settling(page)).toBeVisible()
  await sandbox.answerAsUsual()
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(1)

  await page.getByTestId('create-account-button').click()
  await expect(page).toHaveURL(/register|registration|account/)
  await expect(thanks(page)).toBeHidden()
})

/** The same basket in another tab, as a guest who opened it there has it. */
const openBasketAgain = async (page: Page, context: BrowserContext) => {
  const basketId = await page.evaluate(() => sessionStorage.getItem('guest-basket'))
  const other = await context.newPage()
  await other.goto('/')
  await other.evaluate((id) => sessionStorage.setItem('guest-basket', id ?? ''), basketId)
  await other.goto('/basket')
  return other
}

test('a paid basket can’t be changed, and another tab tells of its order', async ({
  page,
  context,
  sandbox,
}) => {
  await context.clock.install()
  await goToPayment(page)
  await fillInCard(page, '4000000000003220')
  await sandbox.answer({ path: '/api/v1/orders', method: 'POST', status: 500, times: 0 })
  await sandbox.answer({ path: '/api/v1/payments/*/status', status: 500, times: 0 })
  await payNow(page).click()
  await bankPage(page).getByRole('button', { name: 'Approve payment' }).click()
  await expect.poll(() => sandbox.requests('GET /api/v1/payments/')).not.toHaveLength(0)
  await context.clock.fastForward('00:31')
  await expect(settling(page)).toBeVisible()
  const other = await openBasketAgain(page, context)
  await page.close()

  const remove = other.getByRole('button', { name: /remove/i }).first()
  await remove.click()
  await expect(notice(other)).toContainText('We’re still confirming your order')
  await other.getByRole('button', { name: 'Okay' }).click()

  await sandbox.answerAsUsual()
  await context.clock.fastForward('01:00')
  await expect(notice(other)).toContainText(/Your order number is \S*\d/)
  expect(await sandbox.requests(payments)).toHaveLength(1)
  expect(await sandbox.requests('DELETE /api/v1/basket/')).toHaveLength(0)
})

test('a tab that held the ordered basket goes on with the next goods, without a word of the order', async ({
  page,
  context,
}) => {
  await goToPayment(page)
  const other = await openBasketAgain(page, context)
  await other.goto('/shop/product/699219')
  await other.getByRole('radio', { name: '1.5l' }).click()
  await fillInCard(page)
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  await other.getByTestId('product-details-add-to-basket').click()
  await expect(other.getByRole('button', { name: 'Continue shopping' })).toBeVisible()
  await expect(notice(other)).toBeHidden()
})

test('a price that changed elsewhere is shown before anything is charged', async ({
  page,
  context,
  sandbox,
}) => {
  await goToPayment(page)
  await fillInCard(page)
  const total = page.getByTestId('order-summary-basket-header')
  const before = await total.textContent()
  const basketId = await page.evaluate(() => sessionStorage.getItem('guest-basket'))
  await context.request.post(`/api/v1/basket/${basketId}/items/one-time-purchase`, {
    headers: { 'ocp-apim-subscription-key': 'journey' },
    data: { baseProductId: '699219', productId: '69921903', quantity: 1 },
  })
  await payNow(page).click()
  await expect(page.getByRole('alert', { name: /The price has changed/ })).toBeVisible()
  await expect(total).not.toHaveText(before ?? '')
  expect(await sandbox.requests(payments)).toHaveLength(0)

  // Other goods may come another way.
  await toPayment(page).click()
  await fillInCard(page)
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
})

test('a basket that was emptied elsewhere isn’t paid for', async ({ page, context, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  const basketId = await page.evaluate(() => sessionStorage.getItem('guest-basket'))
  const headers = { 'ocp-apim-subscription-key': 'journey' }
  const basket = `/api/v1/basket/${basketId}`
  const summary = await context.request.get(`${basket}/summary`, { headers })
  const { items } = (await summary.json()) as BasketSummary
  await context.request.delete(`${basket}/items/${items[0]?.basketItemId}`, { headers })
  await payNow(page).click()
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(0)
})

test('goods that run out for delivery while somebody pays can be collected', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  await sandbox.change('stock', { '69921903': { delivery: 0 } })
  await payNow(page).click()
  await page.getByTestId('payment-failed-dialog').getByRole('button', { name: 'Okay' }).click()
  await expect(page.getByText('Not available for your current basket.')).toBeVisible()
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(method(page, 'Delivery')).toBeDisabled()
  await page.getByRole('searchbox').fill('SK9 3RN')
  await page.getByRole('button', { name: 'Search for nearest stores' }).click()
  await page
    .getByRole('radio', { name: /store, distance/, disabled: false })
    .first()
    .click()
  await toPayment(page).click()
  await findAddress(page)
  await fillInCard(page)
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
})

test('a basket that was ordered in another tab is left', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  await sandbox.answer({ path: '/api/v1/basket/*/summary', status: 404, times: 0 })
  await payNow(page).click()
  await expect(page.getByText(/It was either ordered already or has expired/)).toBeVisible()
  await expect(page).toHaveURL(/\/basket$/)
  expect(await sandbox.requests(payments)).toHaveLength(0)
})

const goToPaymentAsHannah = async (page: Page, sandbox: Sandbox) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await expect(page.getByText('18 Larkspur Road')).toBeVisible()
  await toPayment(page).click()
  await expect(page.getByTestId('payment-card-0')).toBeVisible()
}

test('a bank’s question that was left open stands in nobody’s way, and its answer isn’t missed', async ({
  page,
  context,
  sandbox,
}) => {
  await context.clock.install()
  await goToPaymentAsHannah(page, sandbox)
  await page.getByRole('tab', { name: 'Add new card' }).click()
  await fillInCard(page, '4000000000003220')
  await payNow(page).click()
  await expect(bankPage(page).getByText('Is this you?')).toBeVisible()
  const question =
    page
      .frames()
      .find((frame) => frame.url().includes('/bank/'))
      ?.url() ?? ''
  await page.reload()

  await toPayment(page).click()
  await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()

  const bank = await context.newPage()
  await bank.goto(question)
  await bank.getByRole('button', { name: 'Approve payment' }).click()
  await expect(bank.getByText('You can close this window.')).toBeVisible()
  await context.clock.fastForward('01:00')
  await expect(notice(page)).toContainText('An earlier payment may have gone through as well')
})

test('who pays as a guest and then signs in is told of the order', async ({ page, sandbox }) => {
  await goToPayment(page)
  await fillInCard(page)
  await sandbox.answer({ path: '/api/v1/orders', method: 'POST', status: 500, times: 0 })
  await payNow(page).click()
  await expect(settling(page)).toBeVisible()
  await sandbox.signIn(page, 'Hannah')
  await sandbox.answerAsUsual()
  await page.goto('/')
  await expect(notice(page)).toContainText('Your order has been placed')
  expect(await sandbox.requests(payments)).toHaveLength(1)
})

test('who leaves the checkout while their order is being made is told of it where they go', async ({
  page,
  sandbox,
}) => {
  await goToPaymentAsHannah(page, sandbox)
  await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  const orders = { path: '/api/v1/orders', method: 'POST' }
  await sandbox.answer({ ...orders, status: 500, times: 0 })
  await payNow(page).click()
  await expect(settling(page)).toBeVisible()
  // The new page asks for the order by itself at first; what matters is who asks from the checkout.
  await page.goto('/basket', { waitUntil: 'networkidle' })
  await sandbox.answerAsUsual()
  await sandbox.answer({ ...orders, hold: true })
  await sandbox.forget()
  await page.getByTestId('basket-continue-to-checkout-button').click()
  const isAskedFor = async () => (await sandbox.requests()).some(({ path }) => path === orders.path)
  await expect.poll(isAskedFor).toBe(true)
  await page.goBack()
  await expect(page).toHaveURL(/basket/)
  await sandbox.release()
  await expect(notice(page)).toContainText(/Your order number is \S*\d/)
})

test('a payment that never arrives can be made anew, after a while', async ({ page, sandbox }) => {
  await page.clock.install()
  await goToPayment(page)
  await fillInCard(page)
  // The page that gets to know the device takes its time, and is asked for once.
  const device = '/3ds/cardinal/mobile'
  await sandbox.answer({ path: device, hold: true })
  await sandbox.answer({ path: '/api/v1/payment/submit-payment', status: 504 })
  await payNow(page).click()
  await expect.poll(() => sandbox.requests(device)).toHaveLength(1)
  await page.clock.fastForward('00:30')
  await sandbox.release()
  await expect(settling(page)).toBeVisible()
  expect(await sandbox.requests(device)).toHaveLength(1)
  const again = settling(page).getByRole('button', { name: 'Continue to payment' })
  await expect(again).toBeHidden()
  await page.clock.fastForward('03:00')
  await again.click()
  await fillInCard(page)
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  await expect(notice(page)).toContainText('An earlier payment may have gone through as well')
})

test('a paid order that can’t be made is left to customer service, and another basket begun in every tab', async ({
  page,
  context,
  sandbox,
}) => {
  await context.clock.install()
  await goToPaymentAsHannah(page, sandbox)
  const other = await context.newPage()
  await other.goto('/checkout/order')
  await method(other, 'Delivery').click()
  await toPayment(other).click()
  await expect(payNow(other)).toBeVisible()
  await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  await sandbox.answer({ path: '/api/v1/orders', method: 'POST', status: 404, times: 0 })
  await payNow(page).click()
  await expect(settling(page)).toBeVisible()
  await context.clock.fastForward('03:00')
  const help = /call us on [\d ]+ and have this reference ready: [\da-f-]+/
  await expect(notice(page)).toContainText(help)
  await expect(notice(other)).toContainText('We’ve started a new basket for you')
  await expect(payNow(other)).toBeHidden()
  await other.close()

  // A reference that nobody has read is told again, and only until then.
  await page.reload()
  await expect(notice(page)).toContainText(help)
  await page.getByRole('button', { name: 'Okay' }).click()
  await page.goto('/shop/product/699219')
  await page.getByRole('radio', { name: '350ml' }).click()
  await page.getByTestId('product-details-add-to-basket').click()
  await page.getByRole('button', { name: 'View basket' }).click()
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(method(page, 'Delivery')).toBeVisible()
  await expect(notice(page)).toBeHidden()

  await sandbox.answerAsUsual()
  await context.clock.fastForward('01:00')
  await expect(notice(page)).toContainText(/Your order number is \S*\d/)
  await expect(method(page, 'Delivery')).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(1)
})

test('the delivery stays as it is while a card’s bank asks', async ({ page, context, sandbox }) => {
  await goToPaymentAsHannah(page, sandbox)
  const other = await context.newPage()
  await other.goto('/checkout/order')
  await method(other, 'Delivery').click()
  await expect(other.getByText('18 Larkspur Road')).toBeVisible()
  await page.getByRole('tab', { name: 'Add new card' }).click()
  await fillInCard(page, '4000000000003220')
  await payNow(page).click()
  const bank = bankPage(page)
  await expect(bank.getByText('Is this you?')).toBeVisible()

  await sandbox.forget()
  await toPayment(other).click()
  await other.getByRole('button', { name: 'Okay' }).click()
  await method(other, 'Click and Collect').click()
  await expect(notice(other)).toContainText('You can change it again once the payment is done')
  await expect(other.getByText('An API issue')).toHaveCount(0)
  expect(await sandbox.requests('PATCH /api/v1/checkout/')).toHaveLength(0)
  await bank.getByRole('button', { name: 'Approve payment' }).click()
  await expect(thanks(page)).toBeVisible()
})

test('a checkout that has expired begins anew', async ({ page, sandbox }) => {
  await goToPayment(page)
  const [sent] = await sandbox.requests('PATCH /api/v1/checkout/')
  const checkout = sent?.path.split('/').slice(0, 5).join('/')
  await sandbox.answer({ path: `${checkout}*`, status: 410, times: 0 })
  await fillInCard(page)
  await payNow(page).click()
  await expect(page.getByRole('alert', { name: /Your checkout has expired/ })).toBeVisible()
  await toPayment(page).click()
  await fillInCard(page)
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  expect(await sandbox.requests(payments)).toHaveLength(1)
})

test('a sign-out elsewhere doesn’t lose a payment', async ({ page, context, sandbox }) => {
  await goToPaymentAsHannah(page, sandbox)
  await page.getByRole('textbox', { name: 'Security code' }).fill('123')
  await sandbox.answer({ path: '/api/v1/orders', method: 'POST', hold: true })
  await payNow(page).click()
  await expect.poll(async () => (await sandbox.requests()).at(-1)?.path).toBe('/api/v1/orders')
  await sandbox.expireTokens({ refresh: true })
  const other = await context.newPage()
  await other.goto('/sandbox/requests')
  await other.evaluate(() => new BroadcastChannel('tovenwick-app').postMessage('signed-out'))
  await expect(payNow(page)).toBeHidden()
  await sandbox.release()
  await expect(notice(page)).toContainText('once you’ve signed in')
  await page.getByRole('button', { name: 'Okay' }).click()

  await sandbox.signIn(page, 'Hannah')
  await expect(notice(page)).toContainText(/Your order number is \S*\d/)
  expect(await sandbox.requests(payments)).toHaveLength(1)
})

test('a session that ends with the payment’s refusal says so, and leads back to it', async ({
  page,
  sandbox,
}) => {
  await goToPaymentAsHannah(page, sandbox)
  const code = page.getByRole('textbox', { name: 'Security code' })
  await code.fill('123')
  await sandbox.answer({ path: '/api/v1/payment/submit-saved-payment', hold: true, status: 401 })
  await payNow(page).click()
  await expect.poll(async () => (await sandbox.requests()).at(-1)?.path).toContain('submit-saved-payment')
  await sandbox.expireTokens({ refresh: true })
  await sandbox.release()
  await expect(notice(page)).toContainText('Nothing was charged')
  await page.getByRole('button', { name: 'Okay' }).click()

  await sandbox.signIn(page, 'Hannah')
  await expect(notice(page)).toBeHidden()
  await page.goto('/basket')
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await method(page, 'Delivery').click()
  await toPayment(page).click()
  await code.fill('123')
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
})

test('a customer pays with the card and for the address that are shown', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await page.getByText('Show more').click()
  const work = page.getByRole('radio', { name: /Canal Works/ })
  await work.click()
  await page.getByRole('tab', { name: 'Add new address' }).click()
  await page.getByRole('tab', { name: 'Saved addresses' }).click()
  await expect(work).toBeChecked()
  await page.getByText('Show less').click()
  await expect(work).toBeChecked()
  // None of the cards is the default.
  const cards = '/api/v1/customers/me/payment-cards'
  await sandbox.answer({ path: cards, method: 'GET', merge: { 0: { isPrimary: false } }, times: 0 })
  await toPayment(page).click()
  await expect(page.getByRole('tab', { name: 'Add new card' })).toHaveAttribute('aria-selected', 'true')
  expect(await sandbox.requests('/delivery-address/address-hannah-work')).toHaveLength(1)

  // What is entered stays, whatever is looked at in between.
  await fillInCard(page, '378282246310005')
  await field(page, 'Security code').fill('1234')
  await page.getByRole('checkbox', { name: 'Save for future use' }).click()
  await page.getByRole('radio', { name: 'Paypal' }).click()
  await page.getByRole('radio', { name: 'Credit or debit card' }).click()
  await expect(field(page, 'Card number')).toHaveValue('3782 822463 10005')
  await expect(page.getByRole('checkbox', { name: 'Save for future use' })).toBeChecked()
  await expect(page.getByText('4 digits on the front of your card')).toBeVisible()

  // It doesn't pay unless it is in front.
  await page.getByRole('tab', { name: 'Saved cards' }).click()
  await payNow(page).click()
  await expect(page.getByRole('alert', { name: 'Please choose a card' })).toBeVisible()

  // Each card has a code of its own.
  await page.getByTestId('payment-card-0').click()
  await payNow(page).click()
  await expect(page.getByText('Please enter your security code')).toBeVisible()
  const code = page.getByRole('textbox', { name: 'Security code' })
  await code.fill('123')
  await page.getByText('Show more').first().click()
  await page.getByTestId('payment-card-1').click()
  await expect(code).toHaveValue('')
  await code.fill(' 1234')
  await payNow(page).click()
  await expect(thanks(page)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeHidden()
  const [sent] = await sandbox.requests(payments)
  expect(sent?.body).toMatchObject({ paymentMethodId: 'card-hannah-amex' })
})
