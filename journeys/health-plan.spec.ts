/*
 * Follows the purchase of a health plan for a pet, as a guest, as a customer, and as a guest who
 * signs in on the way. choosePlan picks the weight range, describePet fills in a new pet, and
 * addToBasket finishes the last step. The requests kept by the sandbox then show which pet a plan
 * was bought for and how often one was saved. Weights are chosen close to the limits of the
 * ranges, since that is where a plan is accepted or refused.
 */
import type { Page } from '@playwright/test'

import type { Sandbox } from './support/sandbox'
import { expect, test } from './support/test'

const fleaPlan = '900200'

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
/**
 * exact matters for plain text only: "Continue" must not match "Continue shopping". Playwright
 * ignores it for a regular expression.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click()
const weightField = (page: Page) => field(page, 'Weight in Kg*')

const choosePlan = async (page: Page, weight: string) => {
  await page.getByRole('radio', { name: 'Dog', exact: true }).click()
  await page.getByTestId('secondary-level-data-container').getByRole('radio', { name: weight }).click()
  await press(page, 'Set up now')
}

/**
 * Needs the date-of-birth tab to be open. Ticking the first treatment makes a last treatment date
 * unnecessary, so none is sent for such a pet.
 */
const describePet = async (page: Page, name: string, weight: string) => {
  await field(page, 'Pet’s name').fill(name)
  await page.getByRole('combobox', { name: 'Search for pet breed' }).fill('border t')
  await page.getByRole('option', { name: 'Border Terrier' }).click()
  await page.getByTestId('native-date-picker').fill('2021-06-05')
  await weightField(page).fill(weight)
  await page.getByRole('checkbox', { name: /first treatment/ }).click()
}

/** From the last step to the basket, which names the pet. */
const addToBasket = async (page: Page, pet: string) => {
  await expect(page.getByText(`${pet}’s Treatment`)).toBeVisible()
  await page.getByRole('checkbox', { name: /Agree/ }).click()
  await press(page, 'Add to basket')
  await press(page, /^View .*basket/)
  await expect(page.getByText('Your basket', { exact: true })).toBeVisible()
  // The name may occur several times, also in hidden places, so the first visible one is enough.
  await expect(page.getByText(pet, { exact: true }).filter({ visible: true }).first()).toBeVisible()
}

/**
 * The bodies come in the order in which the plans were added, so tests can take them apart by
 * position.
 */
const addedPlans = async (sandbox: Sandbox) =>
  (await sandbox.requests('items/subscription')).map(({ body }) => body as Record<string, unknown>)

test('a guest buys for a new pet, then for the same one, and finds it saved already when signing in', async ({
  page,
  sandbox,
}) => {
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await expect(page).toHaveTitle(/health plan/)
  await press(page, 'Continue')
  await expect(page.getByText('Please enter your pet’s weight to continue')).toBeVisible()
  await field(page, 'MM/YYYY').fill('022024')
  await page.getByRole('tab', { name: 'Age in years' }).click()
  // An age of 0 years and 1 month is too young. Two messages appear, and both must go as soon as
  // the years are corrected, without another press.
  await field(page, 'Months').fill('1')
  await field(page, 'Years').fill('0')
  await press(page, 'Continue')
  const aboutItsAge = page.getByText(/^(Pet too young|Invalid date)$/)
  await expect(aboutItsAge).toHaveCount(2)
  await field(page, 'Years').fill('6')
  await expect(aboutItsAge).toHaveCount(0)
  // The age was only tried out; describePet fills in the date of birth, which is on this tab.
  await page.getByRole('tab', { name: 'Date of birth' }).click()
  // With the range of 4kg to 10kg, 10.1 is refused and 10 is accepted further down, so the upper
  // limit belongs to the range.
  await describePet(page, 'Biscuit', '10.1')
  await press(page, 'Continue')
  await expect(page.getByText(/weight range of the product isn’t suitable/)).toBeVisible()
  await page.goBack()
  await weightField(page).fill('10')
  // The first attempt to save the new pet fails. A second press must be enough, with nothing typed
  // again.
  await sandbox.answer({ path: '/api/v1/pets/temporary', status: 500 })
  await press(page, 'Continue')
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible()
  await press(page, 'Continue')
  await expect(page.getByText('Biscuit’s Treatment')).toBeVisible()
  const { width } = page.viewportSize() ?? {}
  // Content as wide as the window means that the page can't be scrolled sideways.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(width)
  await addToBasket(page, 'Biscuit')

  // The basket outlives the load, and knows the pet.
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '10kg to 25kg')
  await press(page, 'Continue')
  await expect(page.getByText('Please select a pet to continue')).toBeVisible()
  await page.getByRole('radio', { name: 'Biscuit' }).click()
  await press(page, 'Continue')
  // Another weight range of the same plan is still refused, because the pet has that plan in the
  // basket already.
  await expect(page.getByText('Biscuit already has a plan in the basket')).toBeVisible()
  await press(page, 'OK')

  await page.goBack()
  await page.getByRole('searchbox').filter({ visible: true }).fill('worming health plan')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Veltano Worming Health Plan').first()).toBeVisible()
  await choosePlan(page, '10kg to 25kg')
  await page.getByRole('radio', { name: 'Biscuit' }).click()
  await press(page, 'Continue')
  // The pet weighs 10, which the range of 10kg to 25kg refuses and that of 4kg to 10kg takes. A
  // weight on the border thus belongs to the lower range only.
  await expect(page.getByText(/weight range of the product isn’t suitable/)).toBeVisible()
  await press(page, 'Back to product')
  await choosePlan(page, '4kg to 10kg')
  await page.getByRole('radio', { name: 'Biscuit' }).click()
  await press(page, 'Continue')
  await addToBasket(page, 'Biscuit')
  const [first, second] = await addedPlans(sandbox)
  // Both plans must describe the same pet, though the second was added after a fresh load.
  expect(second?.subscriptionMetadata).toEqual(first?.subscriptionMetadata)

  await press(page, /Continue to checkout/)
  await page.getByTestId('login-sign-in-cta').waitFor()
  await sandbox.signIn(page, 'Hannah')
  // The customer has a pet with these details already, so the guest's plans for it are taken out
  // and named in a notice.
  await expect(page.getByText(/one or more pet profiles with these details already exist/)).toBeVisible()
  await press(page, 'Ok')
  await expect(page.getByTestId('removed-health-plan-items-alert-container')).toContainText('Worming')
})

test('a customer buys for a known pet and for a new one', async ({ page, sandbox }) => {
  await sandbox.signIn(page, 'Hannah')
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await page.getByRole('radio', { name: 'Biscuit' }).click()
  await press(page, 'Continue')
  // Month and year are typed without the slash. The request later carries the first day of that
  // month, 2025-02-01.
  await field(page, 'MM/YYYY').fill('022025')
  await weightField(page).fill('16.1')
  await press(page, 'Next')
  await expect(page.getByText(/weight range of the product isn’t suitable/)).toBeVisible()
  await page.goBack()
  await weightField(page).fill('7.2')
  await press(page, 'Next')
  await addToBasket(page, 'Biscuit')

  const weights = (await sandbox.requests('/weight')).map(({ body }) => (body as { grams: number }).grams)
  // Kilograms are sent as grams: 16.1 becomes 16100 and 7.2 becomes 7200. The first weight is
  // saved too, although the plan was then refused for it.
  expect(weights).toEqual([16_100, 7200])

  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await press(page, 'Add new pet profile')
  // Same name as a pet already saved, so a match is reported instead of a second profile. The form
  // then has to be opened again for a really new pet.
  await describePet(page, 'Biscuit', '8')
  await press(page, 'Continue')
  await expect(page.getByText('Pet profile match')).toBeVisible()
  await press(page, 'Ok')
  await press(page, 'Add new pet profile')
  await describePet(page, 'Juniper', '8')
  // The answer is lost though the pet was saved.
  await sandbox.answer({ path: '/api/v1/customers/me/pets', method: 'POST', status: 502, afterwards: true })
  await press(page, 'Continue')
  await addToBasket(page, 'Juniper')
  // Still a single request: the app must discover that the pet was saved. Sending it again would
  // make a second one.
  expect(await sandbox.requests('POST /api/v1/customers/me/pets')).toHaveLength(1)

  const [known, added] = await addedPlans(sandbox)
  expect(known).toMatchObject({
    lastTreatmentDate: '2025-02-01',
    subscriptionMetadata: { globalPetId: 'pet-biscuit', petName: 'Biscuit' },
  })
  expect(added).not.toHaveProperty('lastTreatmentDate')
  expect(added?.subscriptionMetadata).toMatchObject({ petName: 'Juniper' })

  // What is begun for a customer's pet ends with the customer.
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await page.getByRole('radio', { name: 'Moss' }).click()
  await press(page, 'Continue')
  await weightField(page).fill('16.1')
  await page.getByRole('checkbox', { name: /first treatment/ }).click()
  await press(page, 'Next')
  const conflict = page.getByText(/weight range of the product isn’t suitable/)
  await expect(conflict).toBeVisible()
  // Going back leaves the refusal as the next entry in the history, which the step forward below
  // tries to reach after the sign-out.
  await page.goBack()
  await expect(weightField(page)).toBeVisible()
  // A message reaches the other channel objects of that name, even in the same page, so this looks
  // to the app like a sign-out in another tab.
  await page.evaluate(() => new BroadcastChannel('tovenwick-app').postMessage('signed-out'))
  await expect(page.getByTestId('login-sign-in-cta')).toBeVisible()
  await expect(weightField(page)).toBeHidden()
  // The customer's pet must not come back through the history; the way forward has to end at the
  // sign-in as well.
  await page.goForward()
  await expect(page).toHaveURL(/\/sign-in$/)
  await expect(page.getByTestId('login-sign-in-cta')).toBeVisible()
  await expect(conflict).toBeHidden()
})

test('a guest who signs in on the way can choose a pet of their own, or go on with the new one', async ({
  page,
  sandbox,
}) => {
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await describePet(page, 'Juniper', '8')
  const banner = page.getByTestId('health-plan-sign-in-banner').getByRole('button')
  await sandbox.signIn(page, 'Hannah', banner)
  await expect(page.getByRole('radio', { name: 'Moss' })).toBeVisible()
  await press(page, 'Add new pet profile')
  // The form isn't filled in again: what was typed before the sign-in must still be there, or this
  // press couldn't lead to the last step.
  await press(page, 'Continue')
  await addToBasket(page, 'Juniper')
  // The guest's pet becomes one of the customer's, and is saved just once.
  expect(await sandbox.requests('POST /api/v1/customers/me/pets')).toHaveLength(1)
})

test('a guest’s plan for a pet that the customer has saved leaves the basket before the checkout', async ({
  page,
  sandbox,
}) => {
  await page.goto(`/shop/product/${fleaPlan}`)
  await choosePlan(page, '4kg to 10kg')
  await describePet(page, 'Biscuit', '8')
  await press(page, 'Continue')
  await expect(page.getByText('Biscuit’s Treatment')).toBeVisible()
  await page.getByRole('checkbox', { name: /Agree/ }).click()
  await press(page, 'Add to basket')
  await press(page, 'Continue shopping')
  // Not on the way to the checkout, where the pets are compared at once.
  const signIn = page.getByTestId('home-sign-in')
  await signIn.waitFor()
  await sandbox.signIn(page, 'Hannah', signIn)
  // A fresh load after the sign-in, so the comparison of the pets has to work from the stored
  // basket when the checkout is pressed.
  await page.reload()
  await page.getByTestId('right-icon-component').filter({ visible: true }).click()
  await press(page, /Continue to checkout/)
  await expect(page.getByText(/one or more pet profiles with these details already exist/)).toBeVisible()
  await press(page, 'Ok')
  await expect(page.getByTestId('removed-health-plan-items-alert-container')).toContainText('Flea')
  // The removed plan was the only item, so nothing is left to check out.
  await expect(page.getByText('Your basket is empty.')).toBeVisible()
})
