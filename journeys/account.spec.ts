import type { Page } from '@playwright/test'

import { showSection } from './support/account'
import { expect, test } from './support/test'

const me = '/api/v1/customers/me'
const alert = (page: Page, name: string | RegExp) => page.getByRole('alert', { name })
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

test('a customer sees the latest order and reads them all', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await expect(page.getByTestId('pet-tile')).toContainText('Biscuit')
  const orders = page.getByTestId('order-history-tile')
  await expect(orders).toHaveCount(1)
  await expect(orders).toContainText('204518873')

  // Pets that can't be read aren't none.
  await sandbox.answer({ path: `${me}/pets`, status: 500, times: 0 })
  await page.reload()
  await expect(page.getByTestId('account-card-pet-profiles')).toContainText(
    'Something went wrong, please try again',
  )
  await sandbox.answerAsUsual()

  await page.getByRole('button', { name: 'Navigate to view all of your orders' }).click()
  await expect(page.getByText('3 results')).toBeVisible()
  await expect(orders).toHaveCount(3)
  await sandbox.answer({ path: '/api/v1/orders/customers/me/history', status: 400, times: 0 })
  await page.reload()
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible()
  await expect(page.getByText('You have no orders yet')).toBeHidden()
  await sandbox.answerAsUsual()
  await button(page, 'Try again').click()
  await expect(orders).toHaveCount(3)
})

test('a long name covers nothing of the account', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  const customer = { firstName: 'Bartholomew-Maximilian Featherstonehaugh Cholmondeley-Marchbanks the Third' }
  await sandbox.change('accounts', { '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01': { customer } })
  await page.goto('/account')
  const menu = page.getByTestId('account-menu')
  await expect(menu).toContainText(customer.firstName)
  const section = await page.getByRole('heading', { name: 'My orders' }).boundingBox()
  const above = await menu.boundingBox()
  expect(section?.y).toBeGreaterThan((above?.y ?? 0) + (above?.height ?? 0))
})

test('the account is for those who are signed in, and signing in leaves no step behind', async ({
  page,
  sandbox,
}) => {
  await page.goto('/shop')
  await page.goto('/account')
  await sandbox.signIn(page, 'Hannah', page.getByTestId('login-sign-in-cta'))
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await expect(page).toHaveURL(/\/account$/)
  await showSection(page, 'signOut')
  await expect(page).toHaveURL(/\/$/)
})

test('name and number are changed once, by keyboard, and a failure says so', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  const edit = page.getByTestId('contact-card-edit-button').getByRole('button')
  await edit.press('Enter')
  await field(page, 'Mobile number').fill('0770')
  await field(page, 'Mobile number').press('Enter')
  const save = page.getByRole('button', { name: /^Save contact details/ })
  await save.press('Enter')
  await expect(page.getByText('Please enter a valid mobile number')).toBeVisible()
  await field(page, 'Mobile number').fill('07700900999')
  await field(page, 'First name').fill('Anna')
  await sandbox.answer({ path: `${me}/personal-details`, hold: true, afterwards: true })
  await save.dblclick()
  await sandbox.release()
  await expect(alert(page, 'Your contact details have been updated')).toBeVisible()
  await expect(page.getByTestId('contact-details-card')).toContainText('Anna Whitcombe07700900999')
  expect(await sandbox.requests('PUT /api/v1/customers/me/personal-details')).toHaveLength(1)

  await sandbox.answer({ path: `${me}/personal-details`, status: 500 })
  await edit.click()
  await expect(field(page, 'First name')).toHaveValue('Anna')
  await page.reload()
  await save.click()
  await expect(alert(page, 'Contact details could not be saved. Please try again')).toBeVisible()
  await edit.click()
  await page.getByTestId('account-header-back-icon').click()
  await expect(alert(page, /Contact details/)).toBeHidden()
})

test('addresses are added, changed and removed', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  const addresses = page.getByTestId('my-addresses-wrapper')
  await button(page, 'Add an address').click()
  await field(page, 'First name').fill('Sam')
  await field(page, 'Last name').fill('Whitcombe')
  await field(page, 'Mobile number').fill('07700900555')
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await page.getByRole('checkbox', { name: 'Save address as default address' }).click()
  // Its answer is lost, but it has arrived.
  await sandbox.answer({ path: `${me}/delivery-addresses`, status: 502, afterwards: true })
  await button(page, 'Save').click()
  await expect(alert(page, 'Your contact details have been updated')).toBeVisible()
  await addresses.getByRole('button', { name: 'Show more' }).click()
  await expect(addresses).toContainText(/DefaultSam Whitcombe/)

  // A plan delivers to the first one.
  await addresses.getByRole('button', { name: /^Edit address details for 18 Larkspur/ }).click()
  await field(page, 'Address line 1').fill('20 Larkspur Road')
  await button(page, 'Save').click()
  const question = page.getByRole('dialog')
  await question.getByRole('button', { name: 'Cancel' }).click()
  expect(await sandbox.requests('PATCH /api/v1/customers/me/delivery-addresses')).toEqual([])
  await button(page, 'Save').click()
  await question.getByRole('button', { name: 'Ok, continue' }).click()
  await expect(question).toBeHidden()
  await expect(addresses).toContainText('20 Larkspur Road')

  // "Back" leaves the question with its page, and goes no further.
  await addresses.getByRole('button', { name: /^Edit address details for 20 Larkspur/ }).click()
  await button(page, 'Remove').click()
  await expect(question).toBeVisible()
  await page.goBack()
  await expect(question).toBeHidden()
  await addresses.getByRole('button', { name: /^Edit address details for 20 Larkspur/ }).click()
  await button(page, 'Remove').click()
  await question.getByRole('button', { name: 'Manage plans' }).click()
  await expect(page.getByTestId('account-menu')).toContainText('My petcare plans')

  await showSection(page, 'details')
  await addresses.getByRole('button', { name: 'Show more' }).click()
  const work = addresses.getByRole('button', { name: /^Edit address details for Unit 6/ })
  await sandbox.answer({ path: `${me}/delivery-addresses/*`, status: 500 })
  for (const outcome of ['Address could not be removed. Please try again', 'Your address has been removed']) {
    await work.click()
    await button(page, 'Remove').click()
    await question.getByRole('button', { name: 'Yes, remove' }).click()
    await expect(alert(page, outcome)).toBeVisible()
  }
  await expect(work).toBeHidden()
})

test('a change leaves the rest as the retailer has it by now, and waits while that can’t be read', async ({
  page,
  sandbox,
}) => {
  const hannah = '5f0c7a52-3f43-4d0e-9c0a-1d5b8f6e2a01'
  const changeElsewhere = (customer: object) => sandbox.change('accounts', { [hannah]: { customer } })
  const number = field(page, 'Mobile number')
  const updated = alert(page, 'Your contact details have been updated')
  await sandbox.signIn(page)
  // The cards are slow throughout, which holds up nothing else.
  await sandbox.answer({ path: `${me}/payment-cards`, hold: true })
  await showSection(page, 'details')

  await page.getByRole('button', { name: /^Edit address details for 18 Larkspur/ }).click()
  await number.fill('07700900777')
  await changeElsewhere({ deliveryAddresses: { 0: { line1: '20 Larkspur Road' } } })
  await sandbox.answer({ path: me, status: 500, times: 0 })
  const saveAddress = async () => {
    await button(page, 'Save').click()
    await page.getByRole('dialog').getByRole('button', { name: 'Ok, continue' }).click()
  }
  await saveAddress()
  await expect(alert(page, 'Address could not be saved. Please try again')).toBeVisible()
  await sandbox.answerAsUsual()
  await saveAddress()
  await expect(updated).toBeVisible()

  // The lines of an address stay together.
  await page.getByRole('button', { name: 'Show more' }).click()
  await page.getByRole('button', { name: /^Edit address details for Unit 6/ }).click()
  await field(page, 'Address line 1').fill('Unit 7, Canal Works')
  await changeElsewhere({ deliveryAddresses: { 1: { line1: '3 Mill Lane', city: 'Leeds' } } })
  await button(page, 'Save').click()
  await expect(updated).toBeVisible()

  await page.getByTestId('contact-card-edit-button').getByRole('button').click()
  await number.fill('07700900888')
  await changeElsewhere({ firstName: 'Anna' })
  await page.getByRole('button', { name: /^Save contact details/ }).click()
  await expect(page.getByTestId('contact-details-card')).toContainText('Anna Whitcombe07700900888')

  await showSection(page, 'settings')
  await button(page, /manage contact preferences$/).click()
  await page.getByRole('checkbox', { name: /via phone/ }).click()
  await changeElsewhere({ marketingConsent: { email: 'Refused' } })
  await button(page, 'Update').click()
  await expect(page.getByTestId('settings-screen')).toBeVisible()

  const sent = (await sandbox.requests(me)).flatMap(({ body }) => body ?? [])
  expect(sent).toMatchObject([
    { line1: '20 Larkspur Road', phoneNumber: '07700900777' },
    { line1: 'Unit 7, Canal Works', city: 'Manchester' },
    { firstName: 'Anna', phoneNumber: '07700900888' },
    { email: 'Refused', sms: 'Refused', phone: 'Given', mail: 'Given' },
  ])
})

test('an address that was searched for but not picked isn’t saved', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  await page.getByRole('button', { name: /^Edit address details for 18 Larkspur/ }).click()
  await page.getByText('Search for another address').click()
  const lookup = page.getByRole('combobox', { name: 'Search addresses' })
  const save = button(page, 'Save')
  await save.click()
  await expect(page.getByText('Please enter a postcode')).toBeVisible()
  await lookup.fill('sk9 3rn')
  await expect(page.getByRole('option').first()).toBeVisible()
  await save.click()
  await expect(page.getByText('Please choose an address from the list.')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()

  await page.getByText('Add address manually').click()
  await expect(field(page, 'Address line 1')).toHaveValue('18 Larkspur Road')
  await page.getByText('Search for another address').click()
  await lookup.fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await save.click()
  await page.getByRole('dialog').getByRole('button', { name: 'Ok, continue' }).click()
  await expect(alert(page, 'Your contact details have been updated')).toBeVisible()
  const saved = await sandbox.requests('PATCH /api/v1/customers/me/delivery-addresses')
  expect(saved.map(({ body }) => body)).toEqual([expect.objectContaining({ postcode: 'SK9 3RN' })])
})

test('a press that takes the focus from a field finds what it was meant for', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/account/addresses/new')
  const lookup = page.getByRole('combobox', { name: 'Search addresses' })
  const manually = page.getByText('Add address manually')
  await lookup.focus()
  await manually.click({ delay: 200 })
  await expect(field(page, 'Address line 1')).toBeVisible()

  // One that slides away presses nothing, but the field was left all the same.
  await page.reload()
  await lookup.focus()
  await manually.hover()
  await page.mouse.down()
  await page.mouse.move(200, 10)
  await page.mouse.up()
  await expect(page.getByText('Please enter a postcode')).toBeVisible()

  // Below a list that closes.
  await page.goto('/account/charity')
  await page.getByTestId('charity-picker').fill('')
  await expect(page.getByRole('option').first()).toBeVisible()
  await page.getByRole('button', { name: 'Continue to next step' }).click({ delay: 200 })
  await expect(page.getByText('Please select a charity')).toBeVisible()
  await expect(page.getByRole('option')).toHaveCount(0)
})

test('payment cards are added, made the default and removed', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  await button(page, 'Add a payment').click()
  const save = page.getByTestId('add-payment-save-cta')
  await save.click()
  await expect(alert(page, 'Please enter card details')).toBeVisible()
  await field(page, 'Name on card').fill('H Whitcombe')
  await field(page, 'Expiry (MM/YY)').fill('1235')
  const number = page.getByRole('textbox', { name: /^Card number/ })
  await number.fill('4000000000000002')
  await page.getByText('Add new address').click()
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await save.click()
  await expect(alert(page, 'Something went wrong, please try again')).toBeVisible()

  // This one's bank wants to be asked. The address is there already.
  await number.fill('4000000000003220')
  await save.click()
  await page
    .frameLocator('iframe[title="3-D Secure"]')
    .getByRole('button', { name: 'Approve payment' })
    .click()
  const cards = page.getByTestId('my-payment-methods-wrapper')
  await expect(cards).toBeVisible()
  expect(await sandbox.requests('PUT /api/v1/customers/me/billing-addresses')).toHaveLength(1)

  await cards.getByRole('button', { name: 'Show more' }).click()
  await cards.getByText('(**** 3220)').click()
  await cards.getByRole('checkbox', { name: 'Save as default card payment' }).click()
  await expect(cards.getByText('Default', { exact: true })).toBeVisible()
  await expect(cards.getByRole('button', { name: 'Delete card ending in 3220' })).toBeHidden()
  await cards.getByRole('button', { name: 'Delete card ending in 1111' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Yes, remove' }).click()
  await expect(alert(page, 'Your payment method has been removed')).toBeVisible()
  await expect(cards.getByText('(**** 1111)')).toBeHidden()
})

test('settings are changed, each with what is said when that fails', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'settings')

  await sandbox.answer({ path: `${me}/marketing-consents`, status: 500 })
  await button(page, /manage contact preferences$/).click()
  const phone = page.getByRole('checkbox', { name: /via phone/ })
  await expect(phone).toBeChecked()
  await phone.press('Space')
  await button(page, 'Update').click()
  await expect(alert(page, 'An API issue occurred setting marketing preferences')).toBeVisible()
  await expect(phone).not.toBeChecked()
  await button(page, 'Update').click()
  await expect(page.getByTestId('settings-screen')).toBeVisible()
  expect((await sandbox.requests('marketing-consents')).at(-1)?.body).toEqual({
    email: 'Given',
    sms: 'Refused',
    phone: 'Given',
    mail: 'Given',
    digital: 'Given',
  })

  await button(page, /Update Tovenwick Club card$/).click()
  const card = field(page, 'VIP card number')
  await card.fill('6300111122220000')
  await button(page, 'Save').click()
  await expect(alert(page, /^Sorry we could not link your card/)).toBeVisible()
  await card.fill('6300111122223333')
  await button(page, 'Save').click()
  await expect(alert(page, 'Your Tovenwick club details have been updated')).toBeVisible()

  // Another store than in the customer's own record: it is shown, so it has to be saved.
  const found = await page.context().request.get('/api/v1/pet-care-centres/search?city=Leeds&retail=true', {
    headers: { 'ocp-apim-subscription-key': 'journey' },
  })
  const { petCareCentres } = (await found.json()) as { petCareCentres: { locationId: string }[] }
  const preferredPetCareCentreId = petCareCentres[0]?.locationId
  await sandbox.answer({
    path: '/api/v1/registrations/details',
    merge: { preferredPetCareCentreId },
    times: 0,
  })
  await button(page, /Manage Tovenwick Club$/).click()
  const charity = page.getByTestId('charity-picker')
  await sandbox.answer({ path: `${me}/charity`, status: 500 })
  await charity.fill('')
  await page.getByRole('option').last().click()
  const chosen = await charity.inputValue()
  await charity.fill(`${chosen} `)
  const update = page.getByRole('button', { name: 'Continue to next step of registration' })
  await update.click()
  await expect(alert(page, 'Error saving settings')).toBeVisible()
  await update.click()
  await expect(alert(page, 'Saved settings')).toBeVisible()
  expect((await sandbox.requests(`${me}/preferred-pet-care-centre`)).at(-1)?.body).toEqual({
    petCareCentreId: preferredPetCareCentreId,
  })
  await button(page, /Manage Tovenwick Club$/).click()
  await expect(charity).toHaveValue(chosen)
})

test('the password is changed on the sign-in service’s own page', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'settings')
  const manage = async () => {
    const opened = page.waitForEvent('popup')
    await button(page, /manage password$/).click()
    return opened
  }
  await (await manage()).close()
  const popup = await manage()
  await popup.getByLabel('Current password').fill('Biscuit1!')
  await popup.getByLabel('New password', { exact: true }).fill('Biscuit2!')
  await popup.getByLabel('New password again').fill('Biscuit2!')
  await popup.getByRole('button', { name: 'Save new password' }).click()
  await expect(alert(page, 'Your password has been updated')).toBeVisible()
})

test('the account is deleted only when the retailer has taken the request', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'settings')
  const dialog = page.getByRole('dialog')
  await sandbox.answer({ path: `${me}/request-account-deletion`, status: 500 })
  await button(page, 'Delete Account').press('Enter')
  await dialog.getByRole('button', { name: 'Delete' }).press('Enter')
  await expect(alert(page, 'Something went wrong, please try again')).toBeVisible()
  await expect(page.getByText('Hi Hannah')).toBeVisible()

  await button(page, 'Delete Account').click()
  await dialog.getByRole('button', { name: 'Delete' }).dblclick()
  await expect(dialog).toBeHidden()
  await expect(page).toHaveURL(/\/$/)
  expect(await sandbox.requests('request-account-deletion')).toHaveLength(2)
  await page.goto('/account')
  await expect(page.getByTestId('login-sign-in-cta')).toBeVisible()
})

test('a customer’s pages are theirs alone: not a guest’s, nor anybody’s once another tab signs out', async ({
  page,
  sandbox,
}) => {
  await page.goto('/account/details')
  await expect(page).toHaveURL(/account\/sign-in/)

  await sandbox.signIn(page, 'Hannah')
  await expect(page.getByText('Hi Hannah')).toBeVisible()
  await page.goto('/account/details')
  await expect(page.getByLabel(/Last name/)).toHaveValue('Whitcombe')
  await sandbox.answer({ path: `${me}/personal-details`, hold: true, afterwards: true })
  await button(page, /^Save contact details/).click()
  await expect.poll(() => sandbox.requests('PUT /api/v1/customers/me/personal-details')).toHaveLength(1)
  const other = await page.context().newPage()
  await other.goto('/account')
  await showSection(other, 'signOut')
  await expect(page).toHaveURL(/account\/sign-in/)
  await expect(page.getByLabel(/Last name/)).toHaveCount(0)

  // The next customer isn't told how that ended.
  await sandbox.release()
  await sandbox.signIn(page, 'Priya')
  await expect(page.getByText('Hi Priya')).toBeVisible()
  await expect(alert(page, /contact details/i)).toBeHidden()
})

test('a session that ends says so, and “forward” shows the next customer nothing of it', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  await page.getByRole('button', { name: /^Edit address details for 18 Larkspur/ }).click()
  await page.getByTestId('account-header-back-icon').click()
  await expect(page).toHaveURL(/\/account$/)
  await sandbox.expireTokens({ refresh: true })
  await showSection(page, 'orders')
  await expect(alert(page, /You’ve been signed out/)).toBeVisible()

  await sandbox.signIn(page, 'Priya')
  await expect(page.getByText('Hi Priya')).toBeVisible()
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        window.addEventListener('popstate', resolve, { once: true })
        history.forward()
      }),
  )
  await expect(page).toHaveURL(/\/account$/)
  await expect(page.getByText('Hi Priya')).toBeVisible()
  await expect(field(page, 'Address line 1')).toHaveCount(0)
})

test('what can’t be read is never shown as empty', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await showSection(page, 'details')
  await expect(page.getByText('18 Larkspur Road').first()).toBeVisible()
  await sandbox.answer({ path: '/api/v1/customers/me*', method: 'GET', status: 400, times: 0 })
  const tryAgain = page.getByRole('button', { name: 'Try again' })
  for (const address of ['/basket', '/account/details']) {
    // Each start signs the customer in again and then reads by itself once more, which is no press of the button.
    const signedIn = page.waitForResponse('**/last-logged-in')
    await page.goto(address)
    await signedIn
    await expect(tryAgain).toBeVisible()
  }
  await sandbox.answerAsUsual()
  await tryAgain.click()
  await expect(page.getByRole('textbox', { name: 'First name' })).toHaveValue('Hannah')
})
