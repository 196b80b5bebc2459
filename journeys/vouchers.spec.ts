import { expect, test } from './support/test'

test('a voucher is found, applied, and makes the basket cheaper', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/vouchers')
  await expect(page.getByText('5 vouchers available')).toBeVisible()
  await page.getByRole('button', { name: 'View voucher' }).first().click()
  await expect(page.getByTestId('instore-voucher-barcode')).toBeVisible()
  await page.getByRole('tab', { name: 'Shop online' }).click()

  // Nothing is in the basket yet; applying the voucher begins one.
  await page.getByRole('button', { name: 'Apply' }).click()
  await page.getByRole('button', { name: 'Shop now' }).click()
  await expect(page.getByTestId('home-screen')).toBeVisible()

  // What was looked at is no longer new.
  await expect
    .poll(() => sandbox.requests('POST /api/v1/discounts/customer-discount/me/discount/treats25/seen'))
    .toHaveLength(1)

  // The next one goes into the same basket, though that one has yet to come back after loading.
  await sandbox.answer({ path: '/api/v1/customers/me/basket/latest', hold: true })
  await page.goto('/vouchers')
  await page.getByRole('button', { name: 'View voucher' }).nth(1).click()
  await page.getByRole('tab', { name: 'Shop online' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await sandbox.release()
  await expect(page.getByRole('button', { name: 'Shop now' })).toBeVisible()
  expect(await sandbox.requests('POST /api/v1/basket/create')).toHaveLength(1)

  // A basket that has expired gives way to another one.
  const [applied] = await sandbox.requests('/discount-code')
  const id = applied?.path.split('/')[4] ?? ''
  await page.goto('/vouchers')
  await page.getByRole('button', { name: 'View voucher' }).nth(2).click()
  await sandbox.change('baskets', { [id]: null })
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByRole('button', { name: 'Shop now' })).toBeVisible()
  expect(await sandbox.requests('POST /api/v1/basket/create')).toHaveLength(2)
})

test('the basket’s vouchers are applied where they are listed', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/shop/product/699219')
  await page.getByRole('radio', { name: '700ml' }).click()
  await page.getByRole('button', { name: 'Add to basket' }).click()
  await page.getByRole('button', { name: /^View .*basket/ }).click()
  await page.getByTestId('view-vouchers-and-offers').click()
  // The last one can't be used now, neither here nor on its own page.
  const boxes = page.getByRole('checkbox', { name: 'apply voucher' })
  await expect(boxes.last()).toBeDisabled()
  await page.getByTestId('terms-and-conditions-button').last().click()
  await page.getByRole('tab', { name: 'Shop online' }).click()
  await expect(page.getByRole('button', { name: 'Apply' })).toBeDisabled()
  await page.goBack()
  await boxes.first().click()
  await page.getByRole('button', { name: 'Go to basket' }).click()
  await expect(page.getByText('25% off all dog treats was applied')).toBeVisible()
})

test('guests see the offers, and how to get vouchers', async ({ page }) => {
  await page.goto('/vouchers')
  await expect(page.getByText(/offers available/)).toBeVisible()
  const first = page.getByTestId('offer').first()
  await expect(first).toContainText('on dog treats')
  await page.getByTestId('sort-picker').selectOption('Expiring soon')
  await expect(first).toContainText('hay and bedding')
  await page.getByRole('tab', { name: 'Vouchers' }).click()
  await page.getByRole('button', { name: 'Join the club' }).click()
  await expect(page).toHaveURL(/account\/register/)
})

test('a voucher that the basket refuses stays unapplied', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/vouchers/voucher')
  await sandbox.answer({ path: '/api/v1/basket/*/discount-code', status: 500 })
  await page.getByRole('button', { name: 'View voucher' }).first().click()
  await page.getByRole('tab', { name: 'Shop online' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByRole('alert', { name: /Something went wrong/ })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Apply' })).toBeEnabled()
  await expect(page.getByText('Hoorah')).toBeHidden()
})

test('vouchers that can’t be read aren’t said to be none, and those read before are shown', async ({
  page,
  sandbox,
}) => {
  await sandbox.answer({ path: '/api/v1/discounts/customer-discount/me*', status: 400, times: 0 })
  await sandbox.signIn(page, 'Hannah')
  await page.goto('/vouchers')
  const tryAgain = page.getByRole('button', { name: 'Try again' })
  await expect(tryAgain).toBeVisible()
  await sandbox.answerAsUsual()
  await tryAgain.click()
  await expect(page.getByText('5 vouchers available')).toBeVisible()

  // Kept with their details, they are there before the member is signed in again.
  await expect.poll(() => sandbox.requests('/160/310')).toHaveLength(5)
  await sandbox.answer({ path: '/idp/*', hold: true, times: 0 })
  await page.reload()
  await expect(page.getByText('5 vouchers available')).toBeVisible()
})
