import {
  addBiscuit,
  chooseStore,
  createAccount,
  field,
  fillIn,
  finish,
  joinToday,
  next,
  password,
  signInNewcomer,
} from './support/sign-up'
import { expect, test } from './support/test'
import { openWindow } from './support/window'

const createCustomer = '/api/v1/customers/create-ecomm-customer'

test('a newcomer joins the club and is signed in', async ({ page, sandbox }) => {
  await joinToday(page)
  await fillIn(page)
  await createAccount(page).click()

  // The account is there by now: leaving loses nothing.
  await page.getByTestId('reg-process-close-icon').click()
  await expect(page.getByText('Are you sure you want to leave?')).toBeVisible()
  await page.getByRole('button', { name: 'Cancel' }).click()

  await addBiscuit(page)
  await expect(page.getByRole('heading', { name: 'Tell us about your pet.' })).toBeFocused()
  await next(page).click()

  await page.getByRole('checkbox', { name: /via text/ }).click()
  await next(page).click()

  await finish(page).click()
  await expect(page.getByText('Please select a store')).toBeVisible()
  await chooseStore(page)
  const popup = await openWindow(finish(page))
  const closed = popup.waitForEvent('close')
  await signInNewcomer(popup)
  await closed
  await expect(page).toHaveURL(/\/account$/)

  expect(await sandbox.requests('marketing-consents')).toMatchObject([
    { body: { email: 'Given', sms: 'Refused' } },
  ])
  expect(await sandbox.requests('complete-step')).toHaveLength(4)
  await expect.poll(async () => JSON.stringify(await sandbox.telemetry())).toContain('Ecomm customer')
  expect(JSON.stringify(await sandbox.telemetry())).not.toContain(password)

  // A member isn't asked to join.
  await expect(page.getByTestId('accept-terms-sheet')).toBeHidden()
  await page.goto('/account/club-card')
  await expect(page.getByText(/Card number: \d{16}/)).toBeVisible()
})

test('what is wrong or can’t be saved is said, and what was typed stays', async ({ page, sandbox }) => {
  await joinToday(page)
  await createAccount(page).click()
  await expect(page.getByText('Please enter a first name.')).toBeVisible()
  await expect(page.getByText('Email is required')).toBeVisible()
  const banner = page.getByTestId('registration-error-alert')
  await expect(banner).toContainText('You must accept the terms')

  await fillIn(page)
  await expect(banner).toBeHidden()
  const mismatch = page.getByText('Passwords must match')
  await field(page, 'Create password').fill(`${password}5`)
  await createAccount(page).click()
  await expect(mismatch).toBeVisible()
  await field(page, 'Create password').fill(password)
  await expect(mismatch).toBeHidden()
  expect(await sandbox.requests(createCustomer)).toEqual([])

  await sandbox.answer({ path: createCustomer, status: 500 })
  await createAccount(page).click()
  await expect(banner).toContainText('Something went wrong')
  await expect(field(page, 'First name')).toHaveValue('Asha')
  await expect(field(page, 'Create password')).toHaveValue(password)

  await field(page, 'Your email').fill('hannah.whitcombe@example.com')
  await createAccount(page).click()
  await expect(banner).toContainText('already got a Tovenwick account')
  await expect(banner).toBeInViewport({ ratio: 1 })
  await field(page, 'Confirm password').fill('Marmalade')
  await createAccount(page).click()
  await expect(mismatch).toBeInViewport()
  await expect(banner).toBeHidden()
  await field(page, 'Confirm password').fill(password)

  // The account is made, but not the step that makes it: trying again doesn't make a second one.
  await field(page, 'Your email').fill('asha@example.com')
  await sandbox.answer({ path: '/api/v1/registration-flows/*/complete-step', status: 500 })
  await createAccount(page).click()
  await expect(page.getByRole('alert', { name: /An API error/ })).toBeVisible()
  await createAccount(page).click()
  await expect(page.getByTestId('pet-form')).toBeVisible()
})

test('a club card that nobody holds can be left out', async ({ page, sandbox }) => {
  await joinToday(page)
  await page.getByRole('radio', { name: /club card/i }).click()
  await fillIn(page)
  const card = page.getByTestId('register-option-vip-number-input')
  await card.fill('1234')
  await createAccount(page).click()
  await expect(page.getByText('must be 16 numbers long')).toBeVisible()
  await card.fill(' 6300 1111 2222 0000')
  await createAccount(page).click()
  await page.getByRole('button', { name: 'Yes, Continue' }).click()
  await expect(page.getByTestId('pet-form')).toBeVisible()
  const [first, second] = await sandbox.requests(createCustomer)
  expect(first?.body).toMatchObject({ vipNumber: '6300111122220000' })
  expect(second?.body).not.toHaveProperty('vipNumber')
})

test('a reload goes on with an open sign-up, “Join today” never with somebody else’s', async ({
  page,
  sandbox,
}) => {
  await joinToday(page)
  await fillIn(page)
  await createAccount(page).click()
  await addBiscuit(page)
  await page.reload()
  await expect(page.getByText('Biscuit')).toBeVisible()
  // The server doesn't keep it for ever.
  await sandbox.answer({ path: '/api/v1/registration-flows/*', method: 'GET', status: 404 })
  await page.reload()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('Biscuit')).toBeVisible()

  await page.getByTestId('reg-process-close-icon').click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await page.getByRole('button', { name: 'Join today' }).first().click()
  await expect(field(page, 'First name')).toHaveValue('')
  await page.goBack()
  await page.getByRole('button', { name: 'Join today' }).first().click()
  await expect(field(page, 'First name')).toHaveValue('')
})

test('a sign-up that was left doesn’t go on in the next person’s', async ({ page, sandbox }) => {
  await joinToday(page)
  await fillIn(page)
  const step = '/api/v1/registration-flows/*/complete-step'
  await sandbox.answer({ path: step, hold: true })
  await createAccount(page).click()
  await expect.poll(() => sandbox.requests('complete-step')).toHaveLength(1)
  await page.goBack()
  await page.getByRole('button', { name: 'Join today' }).first().click()
  await field(page, 'First name').fill('Ben')
  const answered = page.waitForResponse(/complete-step/)
  await sandbox.release()
  await answered
  await field(page, 'Last name').fill('Ashdown')
  await expect(field(page, 'First name')).toHaveValue('Ben')
})

test('a new account whose answer got lost goes on with its sign-up once its owner has signed in', async ({
  page,
  sandbox,
}) => {
  await joinToday(page)
  await fillIn(page)
  await sandbox.answer({ path: createCustomer, status: 500, afterwards: true })
  await createAccount(page).click()
  const banner = page.getByTestId('registration-error-alert')
  await expect(banner).toContainText('Something went wrong')
  await createAccount(page).click()
  await expect(banner).toContainText('already got a Tovenwick account')

  const opened = page.waitForEvent('popup')
  await banner.getByRole('button').click()
  const popup = await opened
  await signInNewcomer(popup)
  await addBiscuit(page)
  await page.reload()
  await expect(page.getByText('Biscuit')).toBeVisible()
  await next(page).click()
  await next(page).click()
  await page.getByRole('combobox', { name: 'Search local' }).click()
  await page.getByRole('option').first().click()
  await finish(page).click()
  await expect(page).toHaveURL(/\/account$/)
  const steps = await sandbox.requests('complete-step')
  expect(steps).toHaveLength(4)
  expect(new Set(steps.map(({ path }) => path)).size).toBe(1)
})
