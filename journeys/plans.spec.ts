import { showSection } from './support/account'
import { expect, test } from './support/test'

test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await showSection(page, 'petcarePlans')
  await expect(page.getByTestId('plan-plan-food')).toBeVisible()
})

test('a plan’s quantity is changed, first in vain', async ({ page, sandbox }) => {
  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  const line = page.getByTestId('manage-plan').getByRole('group').first()
  await line.getByRole('combobox').first().selectOption('5')

  await sandbox.answer({ path: '/api/v1/subscription/plan-food', status: 500 })
  await page.getByRole('button', { name: 'Save changes' }).click()
  await expect(page.getByRole('alert', { name: /could not be saved/ })).toBeVisible()
  await expect(line.getByRole('combobox', { name: 'Item Quantity 5' })).toBeVisible()

  await page.getByRole('button', { name: 'Save changes' }).click()
  await expect(page.getByRole('alert', { name: 'Plan updated successfully' })).toBeVisible()
  const [held] = await sandbox.state<{ lines: { quantity: number }[] }[]>('plans')
  // The other line is the same product, and stays as it was.
  expect(held?.lines.map(({ quantity }) => quantity)).toEqual([5, 1])
})

test('a plan is left with changes that are dropped', async ({ page, sandbox }) => {
  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  await page.getByTestId('manage-plan').getByRole('combobox').first().selectOption('7')
  await page.goBack()
  await page.getByRole('button', { name: 'No', exact: true }).click()
  await page.getByRole('button', { name: 'Manage plan TW-118377' }).click()
  await page.getByRole('button', { name: 'Save changes' }).click()
  await expect(page.getByTestId('plan-plan-food')).toBeVisible()
  expect(await sandbox.requests('PATCH /api/v1/subscription')).toHaveLength(0)
})

test('of two tabs, each changes only what was touched there', async ({ page, sandbox }) => {
  const open = async (tab: typeof page) => {
    await tab.getByRole('button', { name: 'Manage plan TW-118204' }).click()
    // A price is a group as well.
    return tab
      .getByTestId('manage-plan')
      .getByRole('group')
      .filter({ has: tab.getByRole('combobox') })
  }
  const other = await page.context().newPage()
  await other.goto('/account')
  const linesInOther = await open(other)
  await linesInOther.last().getByRole('combobox').first().selectOption('4')
  await linesInOther.first().getByRole('combobox').last().selectOption({ label: 'Every 4 weeks' })

  const lines = await open(page)
  await lines.first().getByRole('combobox').first().selectOption('9')
  await lines
    .last()
    .getByRole('button', { name: /Remove item/ })
    .click()
  await page.getByRole('button', { name: 'Continue to remove item' }).click()
  // The removal is done; the quantity is still to be saved, and leads on to what was told about it.
  await page.getByRole('button', { name: 'Yes', exact: true }).click()
  await expect(page.getByRole('alert', { name: 'Item successfully removed from plan' })).toBeInViewport()

  await sandbox.answer({ path: '/api/v1/subscription/plan-food/details', status: 500 })
  await other.getByRole('button', { name: 'Save changes' }).click()
  await expect(other.getByRole('alert', { name: /could not be saved/ })).toBeInViewport()
  await other.getByRole('button', { name: 'Save changes' }).click()
  await expect(other.getByRole('alert', { name: 'Plan updated successfully' })).toBeInViewport()
  const [held] = await sandbox.state<{ lines: object[] }[]>('plans')
  expect(held?.lines).toEqual([expect.objectContaining({ quantity: 9, frequency: 4 })])

  // What was read before isn't offered for change.
  await sandbox.answer({ path: '/api/v1/subscription/plan-food/details', status: 500, times: 0 })
  await open(page)
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await sandbox.answerAsUsual()
  await expect(page.getByRole('combobox', { name: 'Item Quantity 9' })).toBeVisible()
})

test('a change that can’t be saved is shown again; with the plan’s end it is dropped', async ({
  page,
  sandbox,
}) => {
  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  const quantity = page.getByTestId('manage-plan').getByRole('combobox').first()
  await quantity.selectOption('7')
  await page.getByRole('button', { name: /edit.* 18 Larkspur Road/i }).click()
  await page.getByRole('button', { name: 'Show more' }).click()
  await page.getByRole('radio', { name: /Canal Works/ }).click()
  await page.getByRole('checkbox', { name: 'Save as default delivery address' }).click()
  await page.getByRole('button', { name: 'Confirm delivery option' }).click()
  await page.getByRole('button', { name: 'Close Modal', exact: true }).click()
  await page.getByRole('button', { name: /edit.* Canal Works/i }).click()
  await page.getByRole('button', { name: 'Confirm delivery option' }).click()
  await sandbox.answer({ path: '/api/v1/subscription/plan-food', status: 500 })
  await page.getByRole('button', { name: 'Yes', exact: true }).click()
  await expect(page.getByRole('alert', { name: /could not be saved/ })).toBeInViewport()
  await expect(quantity).toHaveAccessibleName('Item Quantity 7')

  await page.getByRole('button', { name: 'More options' }).click()
  await page.getByRole('button', { name: 'Cancel plan' }).click()
  await page.getByRole('button', { name: 'Cancel plan' }).last().click()
  await expect(page.getByRole('alert', { name: 'Plan cancelled successfully' })).toBeInViewport()
  const accounts =
    await sandbox.state<
      Record<string, { customer: { deliveryAddresses: { id: string; isPrimary: boolean }[] } }>
    >('accounts')
  const addresses = Object.values(accounts).flatMap(({ customer }) => customer.deliveryAddresses)
  expect(addresses).toContainEqual(expect.objectContaining({ id: 'address-hannah-work', isPrimary: true }))
})

test('a plan goes to another address, and then to a store', async ({ page, sandbox }) => {
  const where = async () => {
    const [held] = await sandbox.state<{ addressId?: string; storeId?: string }[]>('plans')
    return held?.storeId ? 'store' : held?.addressId
  }
  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  await page.getByRole('button', { name: /edit.* 18 Larkspur Road/i }).click()
  await page.getByRole('tab', { name: 'Add new address' }).click()
  await page.getByText('Add address manually').click()
  await page.getByRole('textbox', { name: 'Town/city' }).fill('Leeds')
  // A look at the stores leaves it in front.
  await page.getByRole('radio', { name: /collect/i }).click()
  await page.getByRole('radio', { name: 'Delivery', exact: true }).click()
  await expect(page.getByRole('textbox', { name: 'Town/city' })).toHaveValue('Leeds')
  await page.getByRole('tab', { name: 'Saved addresses' }).click()
  await page.getByRole('button', { name: 'Show more' }).click()
  await page.getByRole('radio', { name: /Canal Works/ }).click()
  await page.getByRole('button', { name: 'Confirm delivery option' }).click()
  await expect(page.getByRole('alert', { name: 'Plan delivery method successfully updated' })).toBeVisible()
  expect(await where()).toBe('address-hannah-work')

  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  await page.getByRole('button', { name: /edit.* Canal Works/i }).click()
  await page.getByRole('radio', { name: /collect/i }).click()
  await expect(page.getByRole('button', { name: 'Confirm delivery option' })).toBeDisabled()
  await page.getByRole('searchbox').filter({ visible: true }).fill('York')
  await page.keyboard.press('Enter')
  const save = page.getByRole('button', { name: 'Confirm delivery option' })
  await page.getByRole('radio', { name: /York/ }).first().click()
  await page.getByRole('radio', { name: 'Delivery', exact: true }).click()
  await page.getByRole('radio', { name: /collect/i }).click()
  await expect(page.getByRole('radio', { name: /York/ })).toBeChecked()
  await page.getByRole('searchbox').filter({ visible: true }).fill('Norwich')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('radio', { name: /Norwich/ }).first()).toBeVisible()
  await expect(save).toBeDisabled()
  await page
    .getByRole('radio', { name: /Norwich/ })
    .first()
    .click()
  await save.click()
  await expect(page.getByRole('alert', { name: 'Plan delivery method successfully updated' })).toBeVisible()
  expect(await where()).toBe('store')
})

test('a health plan skips a delivery, another plan loses a line, then ends', async ({ page, sandbox }) => {
  await page.getByTestId('plan-plan-olive').getByRole('link', { name: 'View order' }).click()
  await page.getByRole('button', { name: 'Skip this delivery' }).click()
  // The retailer moves it: that is no skip, and the customer hasn't agreed to the new dates.
  await sandbox.change('plans', { 1: { nextIn: 11 } })
  await page.getByRole('button', { name: 'Skip delivery' }).click()
  await expect(page.getByRole('alert', { name: /date of your next delivery has changed/ })).toBeVisible()
  expect(await sandbox.requests('skip-next-order')).toHaveLength(0)
  await page.getByRole('button', { name: 'Skip delivery' }).click()
  await expect(page.getByRole('alert', { name: /Order successfully skipped/ })).toBeVisible()

  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  await page
    .getByRole('button', { name: /Remove item/ })
    .first()
    .click()
  await page.getByRole('button', { name: 'Continue to remove item' }).click()
  await expect(page.getByRole('alert', { name: 'Item successfully removed from plan' })).toBeVisible()

  await page.getByRole('button', { name: 'Manage plan TW-118204' }).click()
  await page.getByRole('button', { name: 'More options' }).click()
  await page.getByRole('button', { name: 'Cancel plan' }).click()
  // The plans can't be read at first, and are shown as they were before.
  await sandbox.answer({ path: '/api/v1/subscription/me', status: 500 })
  await page.getByRole('button', { name: 'Cancel plan' }).last().click()
  await expect(page.getByRole('alert', { name: 'Plan cancelled successfully' })).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Cancelled plans' })).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByTestId('plan-plan-food')).toBeVisible()

  await page.reload()
  await expect(page.getByTestId('plan-plan-olive')).toBeVisible()
  const asked = await sandbox.requests('GET /api/v1/subscription/me')
  expect(asked.filter(({ status }) => status === 401)).toEqual([])
})

test('one delivery is skipped, though its answer is lost and another tab asks too', async ({
  page,
  sandbox,
}) => {
  const askToSkip = async (tab: typeof page) => {
    await tab.getByTestId('plan-plan-olive').getByRole('link', { name: 'View order' }).click()
    await tab.getByRole('button', { name: 'Skip this delivery' }).click()
    return tab.getByRole('button', { name: 'Skip delivery' })
  }
  const skip = await askToSkip(page)
  const other = await page.context().newPage()
  await other.goto('/account')
  const skipInOther = await askToSkip(other)

  await sandbox.answer({ path: '/api/v1/subscription/*/skip-next-order', status: 502, afterwards: true })
  await skip.click()
  await expect(page.getByRole('alert', { name: /couldn’t process/ })).toBeVisible()
  await skip.click()
  await expect(page.getByRole('alert', { name: /Order successfully skipped/ })).toBeVisible()
  await skipInOther.click()
  await expect(other.getByRole('alert', { name: /Order successfully skipped/ })).toBeVisible()
  expect(await sandbox.requests('skip-next-order')).toHaveLength(1)
})

test('an expired card is replaced by another, and a missing one by PayPal', async ({ page, sandbox }) => {
  await page.getByTestId('plan-plan-olive').getByRole('link', { name: 'update your payment method' }).click()
  await page.getByLabel(/Name on card/).fill('Hannah Whitcombe')
  await page.getByLabel(/Card number/).fill('4444333322221111')
  await page.getByLabel(/Expiry/).fill('1230')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByText('Please enter your security code')).toBeVisible()
  await page.getByLabel(/Security code/).fill('123')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('alert', { name: 'Your payment method has been updated' })).toBeVisible()
  const [sent] = await sandbox.requests('POST /api/v1/customers/me/payment-cards')
  expect(sent?.body).not.toHaveProperty('securityCode')
  // "Back" leads past a form that is done with.
  await page.goBack()

  await page.getByRole('link', { name: 'add a payment method' }).click()
  await page.getByRole('radio', { name: 'Paypal' }).click()
  await page.getByRole('button', { name: /paypal/i }).click()
  const window = page.waitForEvent('popup')
  await page.getByTestId('paypal-webview').getByRole('button').click()
  await (await window).getByRole('button', { name: 'Complete purchase' }).click()
  await expect(page.getByTestId('manage-plan').getByRole('button', { name: /PayPal/ })).toBeVisible()
  await expect(page.getByRole('alert', { name: 'Your payment method has been updated' })).toBeInViewport()
  await page.getByRole('button', { name: /Edit/ }).last().click()
  await expect(page.getByRole('radio', { name: 'Paypal' })).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('manage-plan')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('plan-plan-olive')).toBeVisible()
})
