import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click()

test('a customer looks after their pets, also while the server fails', async ({ page, context, sandbox }) => {
  await context.grantPermissions(['clipboard-read'])
  await sandbox.signIn(page, 'Hannah')
  await sandbox.answer({
    path: '/api/v1/content/static/PetInsuranceSupportBannerCopy',
    status: 500,
    times: 0,
  })
  await page.goto('/pets')
  const photos = page.getByTestId('carousel-item').locator('img')
  await expect(photos.first()).toHaveAttribute('src', /^data:image\/png/)
  await expect(photos.nth(1)).toHaveAttribute('src', /dog-green/)
  await expect(page.getByTestId('health-plan-card')).toBeVisible()
  await expect(page.getByTestId('insurance-banner')).toBeHidden()

  await press(page, /^View the microchip number for Biscuit/)
  await press(page, /^Copy Biscuit/)
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('985141000123456')
  await press(page, '2 / 3')
  await expect(page.getByText('Add your pet’s Microchip')).toBeVisible()
  await press(page, '3 / 3')
  await expect(page.getByText('See Olive’s Microchip')).toBeVisible()
  await page.getByRole('tab', { name: 'Home' }).click()

  // A photo that was taken away goes, one that can't be read stays, and what failed is there now.
  await sandbox.answerAsUsual()
  await sandbox.answer({ path: '/api/v1/customers/pets/pet-biscuit/image', status: 404 })
  await sandbox.answer({ path: '/api/v1/customers/pets/pet-olive/image', status: 500 })
  await page.goBack()
  await expect(page.getByTestId('insurance-banner')).toBeVisible()
  await expect(photos.first()).toHaveAttribute('src', /dog-green/)
  await expect(photos.nth(2)).toHaveAttribute('src', /^data:image\/png/)

  // What can't be read is read again by itself.
  await sandbox.answer({ path: '/api/v1/customers/me/pets', status: 500, times: 0 })
  await sandbox.answer({
    path: '/api/v1/content/static/PetsAreaWelcomeBannerCopy',
    status: 500,
    times: 0,
  })
  await page.reload()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await sandbox.answerAsUsual()
  await press(page, '3 / 3')
  await press(page, 'Edit, Olive')
  await expect(page.getByRole('textbox', { name: 'Pet’s name' })).toHaveValue('Olive')
})

test('a guest is invited, looks at repeat delivery and finds their plans after signing in', async ({
  page,
  sandbox,
}) => {
  const copy = '/api/v1/content/static/MyPetsHeaderBannerRegisterCopy'
  await sandbox.answer({ path: copy, status: 500, times: 0 })
  await page.goto('/pets')
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await sandbox.answerAsUsual()
  await expect(page.getByRole('heading', { name: 'Tell us about your pets' })).toBeVisible()

  await page.goto('/pets/tidewell')
  await page.getByTestId('tidewell-cat').getByText('Perchwood Sisal Cat Tree, Birch').click()
  await expect(page.getByRole('heading', { name: 'Perchwood Sisal Cat Tree, Birch' })).toBeVisible()
  await page.goto('/pets/tidewell')
  await press(page, 'Bird')
  await expect(page.getByRole('heading', { name: 'Bird & Wildlife' })).toBeVisible()
  await expect(page.getByRole('link', { name: /^Larkfield Budgie Seed Fruit/ })).toBeVisible()

  await page.goto('/bookings/health-plan')
  await page.getByRole('button', { name: 'Get started' }).first().click()
  await expect(page.getByRole('heading', { name: 'Health plan' })).toBeVisible()
  await page.goBack()
  const manage = page.getByRole('button', { name: 'Manage my details' })
  await expect(manage).toBeVisible()
  await sandbox.signIn(page, 'Hannah', manage)
  await expect(page).toHaveURL(/\/account$/)
})

test('a member reads a message of the club', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/')
  await press(page, 'Read it')
  await expect(page.getByText('You have 1 message')).toBeVisible()
  await page.getByTestId('club-message-tile').click()
  await expect(page.getByRole('heading', { name: 'Placeholder: a-warm-welcome-to-you' })).toBeVisible()
  await expect(page.getByText('You have 1 message')).toBeHidden()
})
