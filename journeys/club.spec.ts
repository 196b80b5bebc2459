import type { Page } from '@playwright/test'

import { expect, test } from './support/test'

const joining = 'register-for-vip'
const consents = 'marketing-consents'

test.describe('a customer who isn’t in the club', () => {
  test('joins it, once the terms are accepted', async ({ page, sandbox }) => {
    await sandbox.signIn(page, 'Daniel')
    const sheet = page.getByTestId('accept-terms-sheet')
    await expect(sheet).toBeVisible()
    await page.keyboard.press('Escape')
    await page.mouse.click(195, 20)

    const refusal = sheet.getByRole('alert', { name: 'You must accept the terms' })
    const next = sheet.getByRole('button', { name: 'Continue' })
    await next.click()
    await expect(refusal).toBeVisible()
    expect(await sandbox.requests(joining)).toEqual([])

    await sheet.getByRole('checkbox', { name: /via text/ }).press('Space')
    await sheet.getByRole('switch').press('Space')
    await expect(refusal).toBeHidden()
    const barcode = '/api/v1/customers/me/vip-account/barcode'
    await sandbox.answer({ path: barcode, status: 404, times: 0 })
    await next.press('Enter')
    await expect(sheet).toBeHidden()
    expect(await sandbox.requests(joining)).toHaveLength(1)
    expect(await sandbox.requests(consents)).toMatchObject([{ body: { email: 'Refused', sms: 'Given' } }])

    // One that isn't made yet comes by itself.
    await page.goto('/account/club-card')
    await expect(page.getByText(/Card number: \d{16}/)).toBeVisible()
    const picture = page.getByTestId('your-vip-club-card-barcode').locator('img')
    await expect(picture).toHaveAttribute('src', /,$/)
    // One for the sign-in, one for the joining, and those of this page.
    await expect.poll(async () => (await sandbox.requests(barcode)).length).toBeGreaterThan(3)
    await sandbox.answerAsUsual()
    await expect(picture).toHaveAttribute('src', /.{99}/)
  })

  test('can try again when joining fails, and isn’t held back by consents that can’t be saved', async ({
    page,
    sandbox,
  }) => {
    await sandbox.signIn(page, 'Daniel')
    const sheet = page.getByTestId('accept-terms-sheet')
    await sheet.getByRole('switch').click()
    await sandbox.answer({ path: `/api/v1/customers/me/${joining}`, status: 500 })
    await sheet.getByRole('button', { name: 'Continue' }).click()
    const failure = page.getByRole('alert', { name: 'An API issue occurred' })
    await expect(failure).toBeVisible()
    await expect(sheet).toBeVisible()

    await sandbox.answer({ path: `/api/v1/customers/me/${consents}`, status: 500 })
    await sheet.getByRole('button', { name: 'Continue' }).click()
    await expect(sheet).toBeHidden()
    await expect(failure).toBeVisible()
  })

  test('may see to a plan, or sign out and shop as a guest', async ({ page, sandbox }) => {
    await sandbox.signIn(page, 'Daniel')
    const sheet = page.getByTestId('accept-terms-sheet')
    await sheet.getByTestId('subscriptions-link').click()
    await expect(sheet).toBeHidden()
    await expect(page).toHaveURL(/\/account$/)

    await page.goto('/')
    await sheet.getByTestId('sign-out-link').click()
    await expect(sheet).toBeHidden()
    await expect(page.getByTestId('vip-club-banner-pressable')).toBeHidden()
  })
})

test('a member shows the club card, and goes on to the vouchers', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/')
  await page.getByTestId('vip-club-banner-pressable').click()
  const sheet = page.getByTestId('vip-club-card-sheet')
  await expect(sheet.getByText(/Card number: \d{16}/)).toBeVisible()
  await sheet.getByRole('button', { name: 'View my vouchers' }).click()
  await expect(sheet).toBeHidden()
  await expect(page).toHaveURL(/vouchers/)
})

test('of two tabs, one changes a member’s store and the other the charity alone', async ({
  page,
  sandbox,
}) => {
  await sandbox.signIn(page)
  const other = await page.context().newPage()
  const open = async (tab: Page) => {
    await tab.goto('/account/charity')
    await expect(tab.getByTestId('store-picker')).not.toHaveValue('')
  }
  const choose = async (tab: Page, picker: string, name: string) => {
    await tab.getByTestId(picker).fill(name)
    await tab.getByRole('option').last().click()
    const chosen = await tab.getByTestId(picker).inputValue()
    await tab.getByTestId('edit-my-vip-charity').getByRole('button', { name: 'Continue' }).click()
    await expect(tab).toHaveURL(/account$/)
    return chosen
  }
  await open(page)
  await open(other)
  const store = await choose(other, 'store-picker', 'Leeds')
  await choose(page, 'charity-picker', '')
  expect(await sandbox.requests('/preferred-pet-care-centre')).toHaveLength(1)
  await page.goto('/account/charity')
  await expect(page.getByTestId('store-picker')).toHaveValue(store)
})
