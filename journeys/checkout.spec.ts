import {
  asGuest,
  email,
  field,
  fillInPerson,
  goToCheckout,
  method,
  payment,
  toPayment,
} from './support/checkout'
import { expect, test } from './support/test'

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
  // The address comes while something else is being typed.
  const mobile = field(page, 'Mobile number')
  await sandbox.answer({ path: '/api/v1/addresses/*', hold: true })
  await page.getByRole('option').nth(1).click()
  await mobile.fill('07700')
  await sandbox.release()
  await expect(field(page, 'Town/city')).not.toHaveValue('')
  await page.keyboard.type('900321')
  await expect(mobile).toHaveValue('07700900321')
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

test('an address that no lookup knows is typed, in any order', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await email(page).fill('asha@example.com')
  await email(page).press('Enter')
  await method(page, 'Delivery').click()
  await sandbox.answer({ path: '/api/v1/addresses', status: 500 })
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('M1 1AE')
  await expect(page.getByText('Failed to find addresses. Please enter address manually.')).toBeVisible()
  await page.getByText('Add address manually').click()
  await field(page, 'Postcode').fill('M1 1AE ')
  await field(page, 'Town/city').fill('Manchester')
  await field(page, 'Address line 1').fill('3 Canal Wharf')
  await expect(page.getByRole('radio', { name: /^Select Standard/ })).toBeChecked()
  await expect(toPayment(page)).toBeDisabled()
  await fillInPerson(page)
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  const [sent] = await sandbox.requests('/delivery-address')
  expect(sent?.body).toMatchObject({ firstName: 'Asha', postcode: 'M1 1AE' })
})

test('a customer signs in on the way and collects in a store', async ({ page, sandbox }) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Click and Collect').click()
  await page.getByRole('searchbox').fill('SK9 3RN')
  await page.getByRole('button', { name: 'Search for nearest stores' }).click()
  // Her own store is chosen for her.
  await expect(page.getByTestId('store-card-container').first().getByRole('radio')).toBeChecked()
  // A search that fails leaves it chosen.
  await sandbox.answer({ path: '/api/v1/pet-care-centres/search', status: 400 })
  await page.getByRole('button', { name: 'Search for nearest stores' }).click()
  await expect(page.getByText('Sorry, we couldn’t find any results. Please try again')).toBeVisible()
  await expect(page.getByTestId('store-card-container').getByRole('radio')).toBeChecked()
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
  await page.getByRole('tab', { name: 'Add new address' }).click()
  await page.getByText('Add address manually').click()
  await field(page, 'Address line 1').fill('3 Canal Wharf')
  await field(page, 'Town/city').fill('Manchester')
  await field(page, 'Postcode').fill('M1 1AE')
  await page.getByRole('checkbox', { name: 'Save address details for future use' }).click()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  await page.getByRole('button', { name: 'Return to previous step' }).click()
  await expect(field(page, 'Address line 1')).toHaveValue('3 Canal Wharf')
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  const sent = await sandbox.requests('/delivery-address')
  expect(sent.slice(-2)).toMatchObject([{ body: { isReusable: true } }, { body: { isReusable: false } }])
})

test('a default address without a phone number is completed on the way', async ({ page, sandbox }) => {
  type Customer = { firstName?: string; deliveryAddresses: { id: string; isPrimary: boolean }[] }
  const accounts = await sandbox.state<Record<string, { customer: Customer }>>('accounts')
  const [hannah = '', account] =
    Object.entries(accounts).find(([, { customer }]) => customer.firstName === 'Hannah') ?? []
  const customer = { phones: [], deliveryAddresses: { 0: { phoneNumber: '' }, 1: { phoneNumber: '' } } }
  await sandbox.change('accounts', { [hannah]: { customer } })
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await toPayment(page).click()
  await expect(page.getByText('Please enter a valid mobile number')).toBeVisible()
  expect(await sandbox.requests('/delivery-address/')).toHaveLength(0)
  await field(page, 'Mobile number').fill('07700900555')
  await page.getByRole('button', { name: 'Show more' }).click()
  await page.getByRole('radio', { name: /Canal Works/ }).click()
  // An order to another address isn't held back by it.
  const first = account?.customer.deliveryAddresses.find(({ isPrimary }) => isPrimary)
  await sandbox.answer({ path: `/api/v1/customers/me/delivery-addresses/${first?.id}`, status: 400 })
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  // The default one as well, or the next order would ask again.
  expect(await sandbox.requests('PATCH /api/v1/customers/me/delivery-addresses/')).toMatchObject([
    { body: { line1: 'Unit 6, Canal Works', phoneNumber: '07700900555' } },
    { body: { line1: '18 Larkspur Road', phoneNumber: '07700900555' } },
  ])
})
