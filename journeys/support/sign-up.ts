import { expect, type Page } from '@playwright/test'

export const password = 'Marmalade2024'

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
export const createAccount = (page: Page) => page.getByTestId('register-create-account-button')
export const next = (page: Page) => page.getByRole('button', { name: 'Continue', exact: true })
export const finish = (page: Page) =>
  page.getByRole('button', { name: 'Continue to next step of registration' })

export const joinToday = async (page: Page) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Join today' }).first().click()
  await expect(page.getByTestId('register-title')).toBeVisible()
}

/** Tells about a newcomer what the first step of a sign-up asks for. */
export const fillIn = async (page: Page) => {
  await field(page, 'First name').fill('Asha')
  await field(page, 'Last name').fill('Verity')
  await field(page, 'Mobile number').fill('07700 900321')
  await field(page, 'Your email').fill('asha@example.com')
  await page.getByRole('combobox', { name: 'Search addresses' }).fill('sk9 3rn')
  await page.getByRole('option').nth(1).click()
  await field(page, 'Create password').fill(password)
  await field(page, 'Confirm password').fill(password)
  await page.getByRole('checkbox', { name: /^I agree/ }).press('Space')
}

export const addBiscuit = async (page: Page) => {
  await field(page, 'Pet’s name').fill('Biscuit')
  await page.getByRole('button', { name: 'Dog', exact: true }).click()
  await page.getByRole('combobox', { name: 'Search for pet breed' }).fill('whip')
  await page.getByRole('option', { name: 'Whippet' }).click()
  await page.getByRole('tab', { name: 'Age in years' }).click()
  await field(page, 'Years').fill('3')
  await field(page, 'Months').fill('2')
  await next(page).click()
  await expect(page.getByText('3 years old')).toBeVisible()
}

export const chooseStore = async (page: Page) => {
  await page.getByRole('combobox', { name: 'Search local' }).fill('stockport ')
  await page.getByRole('option').first().click()
}

/** Signs the newcomer in, in the window that the app has opened for it. */
export const signInNewcomer = async (popup: Page) => {
  await popup.getByLabel('Email').fill('asha@example.com')
  await popup.getByLabel('Password').fill(password)
  await popup.getByRole('button', { name: 'Sign in', exact: true }).click()
}
