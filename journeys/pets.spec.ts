import type { Page } from '@playwright/test'

import type { Account } from '../sandbox/customers/accounts.mts'
import { expect, test } from './support/test'

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const petsOf = (accounts: Record<string, Account>) =>
  Object.values(accounts).find(({ customer }) => customer.firstName === 'Hannah')?.pets ?? []

test('a customer adds a pet with a photo, changes it and removes it', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/account/pets/new')
  await press(page, 'Complete profile')
  await expect(page.getByText('Please select your pet’s type')).toBeVisible()

  await page.getByRole('tab', { name: 'Age in years' }).click()
  // It scrolls the page, and leaves the tabs alone.
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByRole('tab', { name: 'Date of birth' })).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(page.getByTestId('native-date-picker')).toBeFocused()
  // With a mouse, too.
  await page.getByTestId('native-date-picker').click({ position: { x: 20, y: 20 } })
  await page.keyboard.type('050521')

  await field(page, 'Pet’s name').fill(' Pip ')
  await expect(page.getByTestId('date-of-birth-container')).toHaveText('05 / 05 / 2021')
  await press(page, 'Complete profile')
  await expect(page.getByText('Please select your pet’s type')).toBeInViewport()
  // The word belongs to the picture.
  await page.getByText('Cat', { exact: true }).click()
  await page.getByRole('combobox', { name: 'Search for pet breed' }).fill('Tabby')
  await page.getByRole('tab', { name: 'Age in years' }).click()
  await press(page, 'Complete profile')
  for (const message of [
    'Please select a valid pet breed',
    'Years required',
    'Months required',
    'Please enter your pet’s weight to continue',
  ])
    await expect(page.getByText(message)).toBeVisible()
  await expect(page.getByRole('combobox', { name: 'Search for pet breed' })).toBeFocused()
  await page.getByRole('combobox', { name: 'Search for pet breed' }).fill('bengal ')
  await expect(page.getByRole('option')).toHaveText(['Bengal'])
  await field(page, 'Years').fill('3')
  await field(page, 'Months').fill('0')
  await field(page, 'Weight in Kg*').fill('4.55')
  const choose = async (file: string) => {
    const choosing = page.waitForEvent('filechooser')
    await press(page, 'Upload image')
    await (await choosing).setFiles(file)
  }
  await choose('package.json')
  await expect(page.getByRole('alert', { name: 'Something went wrong' })).toBeVisible()
  // A phone takes seconds to read a photo, and saving waits for it.
  await page.evaluate(() => {
    const { decode } = HTMLImageElement.prototype
    HTMLImageElement.prototype.decode = async function () {
      await new Promise((resolve) => setTimeout(resolve, 1000))
      return decode.call(this)
    }
  })
  await choose('src/assets/images/splash-logo.png')
  await press(page, 'Complete profile')
  await expect(page.getByText('Your pet profile has been added')).toBeVisible()

  await page.getByTestId('my-pets-header').getByRole('button').click()
  const tile = page.getByTestId('pet-tile').filter({ hasText: 'Pip' })
  await expect(tile.getByText('3 years old')).toBeVisible()
  const photo = tile.locator('img')
  await expect(photo).toHaveAttribute('src', /^data:image\/jpg/)
  // The logo is transparent there.
  const corner = await photo.evaluate((image: HTMLImageElement) => {
    const context = document.createElement('canvas').getContext('2d')
    context?.drawImage(image, 0, 0)
    return [...(context?.getImageData(0, 0, 1, 1).data ?? [])]
  })
  expect(corner).toEqual([255, 255, 255, 255])
  const edit = tile.getByRole('button')
  await edit.click()
  await expect(field(page, 'Weight in Kg*')).toHaveValue('4.5')
  await field(page, 'Microchip number').fill('812')
  await expect(page.getByText(/should start with 9/)).toBeVisible()
  await field(page, 'Microchip number').fill('985 141 000 777 777')
  await press(page, 'Remove')
  await sandbox.answer({ path: '/api/v1/customers/me/pets/*', method: 'PATCH', status: 500 })
  await press(page, 'Update details')
  await expect(page.getByText('Unable to edit pet. Please try again')).toBeVisible()
  await press(page, 'Update details')
  await expect(page.getByText('Your pet profile has been edited')).toBeVisible()
  await expect(tile.locator('img')).toHaveAttribute('src', /pet-types/)
  const saved = petsOf(await sandbox.state('accounts')).find(({ name }) => name === 'Pip')
  expect(saved).toMatchObject({ microchip: '985141000777777', weight: { grams: 4500 } })

  await edit.click()
  await press(page, 'Remove pet profile')
  await press(page, 'Yes')
  await expect(page.getByText('Your pet’s profile has been removed')).toBeVisible()
  await expect(tile).toBeHidden()
})

test('a long list of breeds opens at the one that was chosen, and the keys go round it', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn(page)
  await page.goto('/account/pets/new')
  await press(page, 'Dog')
  const breed = page.getByRole('combobox', { name: 'Search for pet breed' })
  await breed.fill('Yorkshire')
  const last = page.getByRole('option', { name: 'Yorkshire Terrier' })
  await last.click()
  await expect(last).toBeHidden()
  await breed.click()
  await expect(last).toBeInViewport()
  await breed.press('ArrowDown')
  await expect(page.getByRole('option').first()).toBeInViewport()
  await expect(page.getByRole('option', { name: 'Beagle' })).toBeInViewport()
  // It doesn't grow under what is pressed next.
  await breed.fill('Beagle')
  await page.getByRole('tab', { name: 'Age in years' }).click({ delay: 100 })
  await expect(field(page, 'Years')).toBeVisible()
})

test('a pet with a health plan keeps it', async ({ page, sandbox }) => {
  await sandbox.answer({ path: '/api/v1/subscription/me/pets', status: 500, times: 0 })
  await sandbox.signIn(page, 'Hannah')
  await page.getByTestId('my-pets-header').getByRole('button').click()
  const edit = page.getByTestId('pet-tile').filter({ hasText: 'Olive' }).getByRole('button')
  await edit.click()
  // Nobody knows yet whether a bird may be made of it.
  await press(page, 'Bird')
  await page.getByRole('combobox', { name: 'Search for pet breed' }).click()
  await page.getByRole('option', { name: 'Canary' }).click()
  await press(page, 'Update details')
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible()
  await sandbox.answerAsUsual()
  await press(page, 'Update details')
  await expect(page.getByText('Your plan is no longer suitable')).toBeVisible()
  await press(page, 'Close Modal')
  expect(await sandbox.requests('PATCH /api/v1/customers/me/pets/pet-olive')).toHaveLength(0)
  await page.goBack()
  await edit.click()
  await press(page, 'Remove pet profile')
  await expect(page.getByText('Your pet has a plan')).toBeVisible()
  await press(page, 'Close Modal')
  await field(page, 'Weight in Kg*').fill('12')
  await press(page, 'Update details')
  await expect(page.getByText('Your plan is no longer suitable')).toBeVisible()
  expect(await sandbox.requests('PATCH /api/v1/customers/me/pets/pet-olive')).toHaveLength(1)
  await press(page, 'Manage plan')
  await expect(page).toHaveURL(/\/account$/)
})
