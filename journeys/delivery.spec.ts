/*
 * Takes guests and customers through the delivery step of the checkout and compares the screen
 * with what the sandbox holds. Most tests use goToDelivery to get past the e-mail, then switch
 * methods, type an address and go on to payment. Slow and failing answers are arranged just before
 * the press that they should hit, so the order of these calls matters. readKept and holdKept look
 * at the browser's own side: the encrypted entry that survives a reload, and the lock that guards
 * it.
 */
import type { Page } from '@playwright/test'

import {
  asGuest,
  email,
  field,
  fillInPerson,
  goToCheckout,
  goToPayment,
  method,
  payment,
  toPayment,
} from './support/checkout'
import type { Sandbox } from './support/sandbox'
import { expect, test } from './support/test'

type Baskets = Record<string, { deliveryMethod: string; storeId?: string }>

/**
 * Takes the last basket in the sandbox's record as the current one. Without a basket the result is
 * undefined, and the toMatchObject checks fail.
 */
const heldDelivery = async (sandbox: Sandbox) => Object.values(await sandbox.state<Baskets>('baskets')).at(-1)

/**
 * Ends only when the preselected method shows as checked, so a test's own press comes after that
 * choice and not before it.
 */
const goToDelivery = async (page: Page, address = 'asha@example.com') => {
  await goToCheckout(page)
  await email(page).fill(address)
  await asGuest(page).click()
  await expect(method(page, 'Click and Collect')).toBeChecked()
}

/**
 * The postcode goes in key by key, unlike the other fields, so the form sees the incomplete values
 * on the way.
 */
const typeAddress = async (page: Page, street: string) => {
  await page.getByText('Add address manually').click()
  await field(page, 'Address line 1').fill(street)
  await field(page, 'Town/city').fill('London')
  // Its first half is a postcode as well.
  await field(page, 'Postcode').pressSequentially('EC1A 1BB')
}

/** What the browser keeps of the checkout for the next page. */
const readKept = (page: Page) =>
  page.evaluate(async () => {
    // Defined in here because the function given to evaluate runs in the browser, where the
    // helpers of this module don't exist.
    const answerOf = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result)
      })
    const database = await answerOf(indexedDB.open('app'))
    const entries = database.transaction('entries').objectStore('entries')
    // Both reads are started together. An IndexedDB transaction closes by itself once no request
    // is pending, so waiting for something else between them could end it too early.
    const [key, sealed] = await Promise.all([
      answerOf<CryptoKey>(entries.get('#key')),
      answerOf<{ iv: BufferSource; data: BufferSource } | undefined>(entries.get('checkout')),
    ])
    database.close()
    // Nothing kept yet gives an empty text, which a polling test can simply try again.
    if (!sealed) return ''
    // AES-GCM checks this text along with the data. It has to be the same as when the entry was
    // sealed, or decrypt rejects.
    const additionalData = new TextEncoder().encode('checkout')
    const cipher = { name: 'AES-GCM', iv: sealed.iv, additionalData }
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher, key, sealed.data))
  })

/** Another tab that takes its time over what is kept: this one has to wait for it. */
const holdKept = async (other: Page) => {
  // Locks are shared within one origin, so the other tab must load a page from the same address as
  // the app.
  await other.goto('/sandbox/requests')
  // A handle is needed because the function that ends the lock can't be copied out of the browser.
  // It resolves only once the lock is really held.
  const held = await other.evaluateHandle(
    () =>
      new Promise<{ end: () => void }>((isHeld) => {
        // The lock lasts until the promise returned here settles, so handing out its resolve
        // function lets the test decide when that is.
        void navigator.locks.request('checkout', () => new Promise<void>((end) => isHeld({ end })))
      }),
  )
  return () => held.evaluate(({ end }) => end())
}

test('an order goes the way that the screen shows, however late an answer is', async ({ page, sandbox }) => {
  // The method that is chosen by itself is saved slowly, and would win over the one pressed.
  await sandbox.answer({ path: '/api/v1/checkout/*/delivery-method', delay: 1500 })
  await goToDelivery(page)
  await method(page, 'Delivery').click()
  await fillInPerson(page)
  await typeAddress(page, '3 Canal Wharf')
  await method(page, 'Click and Collect').click()
  await page.getByRole('searchbox').fill('SK9 3RN')
  // Set up before Enter is pressed, so that a quick answer isn't missed. Its list tells later
  // which store id belongs to the second card.
  const search = page.waitForResponse(/pet-care-centres\/search/)
  await page.getByRole('searchbox').press('Enter')
  const { petCareCentres } = (await (await search).json()) as { petCareCentres: { locationId: string }[] }
  const stores = page.getByTestId('store-card-container').getByRole('radio')
  await expect(stores).toHaveCount(3)

  await sandbox.answer({ path: '/api/v1/checkout/*/selected-store', delay: 1500 })
  // The second press follows while saving is slowed by 1.5 seconds. The basket must end up with
  // the second store, index 1 in the search answer, whichever answer comes last.
  await stores.nth(0).click()
  await stores.nth(1).click()
  await fillInPerson(page)
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  expect(await heldDelivery(sandbox)).toMatchObject({
    deliveryMethod: 'ClickAndCollect',
    storeId: petCareCentres[1]?.locationId,
  })
})

test('a look at the stores keeps the address, and another basket asks for the delivery again', async ({
  page,
  sandbox,
}) => {
  await goToDelivery(page)
  await method(page, 'Delivery').click()
  await fillInPerson(page)
  await typeAddress(page, '3 Canal Wharf')
  await method(page, 'Click and Collect').click()
  await expect(page.getByTestId('click-and-collect-container')).toBeVisible()
  await method(page, 'Delivery').click()
  await expect(field(page, 'Address line 1')).toHaveValue('3 Canal Wharf')
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  expect(await heldDelivery(sandbox)).toMatchObject({ deliveryMethod: 'HomeDelivery' })

  await page.getByRole('button', { name: 'Exit checkout' }).click()
  // A changed quantity makes the earlier delivery step count no longer: the address is still
  // filled in, but payment stays hidden until the step is confirmed again.
  await page.getByTestId('basket-item-picker-enabled').selectOption('4')
  await expect(page.getByLabel('Your basket contains 4 items')).toBeVisible()
  await page.getByTestId('basket-continue-to-checkout-button').click()
  await expect(field(page, 'Address line 1')).toHaveValue('3 Canal Wharf')
  await expect(payment(page)).toBeHidden()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
})

test('a guest corrects a mistyped e-mail, and the order still gets all that was entered', async ({
  page,
  sandbox,
}) => {
  await goToDelivery(page, 'asha@exmaple.com')
  await method(page, 'Delivery').click()
  await fillInPerson(page)
  await typeAddress(page, '3 Canal Wharf')
  await expect(toPayment(page)).toBeEnabled()
  // One request, although the postcode was typed key by key and passed through values that look
  // complete.
  expect(await sandbox.requests('home-delivery-options')).toHaveLength(1)
  await sandbox.answer({ path: '/api/v1/checkout/*/delivery-date', status: 500 })
  const nextDay = page.getByRole('radio', { name: /^Select NextDay/ })
  await nextDay.click()
  await expect(page.getByRole('alert', { name: 'Something went wrong, please try again' })).toBeVisible()
  // A choice that couldn't be saved must not look chosen. The second press then saves it.
  await expect(nextDay).not.toBeChecked()
  await nextDay.click()
  await expect(toPayment(page)).toBeEnabled()
  await page.getByRole('link', { name: 'Change your email' }).click()
  await expect(email(page)).toHaveValue('asha@exmaple.com')
  await email(page).fill('asha@example.com')
  await asGuest(page).click()
  await expect(page.getByTestId('checkout-guest-email')).toHaveText('asha@example.com')
  const [customers, checkouts] = [
    await sandbox.requests('POST /api/v1/customers'),
    await sandbox.requests('POST /api/v1/checkout'),
  ]
  // The corrected address leads to a second customer and a second checkout, hence two of each.
  // What was entered for the first checkout has to be sent again for the second.
  expect([customers.length, checkouts.length]).toEqual([2, 2])
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  // The last checkout is the one made after the correction. It must hold the address, recipient
  // and delivery day that were entered before it.
  const checkout = Object.values(await sandbox.state<Record<string, object>>('checkouts')).at(-1)
  expect(checkout).toMatchObject({
    address: { line1: '3 Canal Wharf' },
    recipient: { firstName: 'Asha' },
    delivery: { deliveryType: 'NextDay' },
  })
  expect(await heldDelivery(sandbox)).toMatchObject({ deliveryMethod: 'HomeDelivery' })
})

test('what was typed stays after a look at the other method, and when the page is loaded again', async ({
  page,
  sandbox,
}) => {
  await goToDelivery(page)
  await page.getByRole('searchbox').fill('SK9 3RN')
  await page.getByRole('searchbox').press('Enter')
  const stores = page.getByTestId('store-card-container').getByRole('radio')
  await sandbox.answer({ path: '/api/v1/checkout/*/selected-store', delay: 1500 })
  // The method is switched while this choice may still be on its way, as its saving takes 1.5
  // seconds.
  await stores.nth(1).click()
  await field(page, 'First name').fill('Ben')
  await method(page, 'Delivery').click()
  await page.getByText('Add address manually').click()
  await field(page, 'Town/city').fill('Manchester')
  await method(page, 'Click and Collect').click()
  await expect(field(page, 'First name')).toHaveValue('Ben')
  // toBeChecked fails when a locator matches several elements, so this also proves that just the
  // chosen store is still listed.
  await expect(stores).toBeChecked()

  // Writing happens in the background. A reload before the store, the town and the name are all
  // kept would lose some of them.
  await expect
    .poll(() => readKept(page))
    .toMatch(/"clickAndCollectSelectedStore".*"city":"Manchester".*"Ben"/)
  await page.reload()
  await expect(field(page, 'First name')).toHaveValue('Ben')
  await expect(stores).toBeChecked()
  await method(page, 'Delivery').click()
  await expect(field(page, 'Town/city')).toHaveValue('Manchester')

  await page.getByRole('link', { name: 'Change your email' }).click()
  await expect(email(page)).toHaveValue('asha@example.com')
  // The lock is taken before the reload, so the fresh page can't get at the kept entry until letGo
  // is called.
  const letGo = await holdKept(await page.context().newPage())
  await page.reload()
  await email(page).fill('ben@example.com')
  await asGuest(page).click()
  // The press is waiting for the kept entry. Once that is free, the old town and the new e-mail
  // must both be there; going on without waiting could lose the town.
  await expect(asGuest(page)).toBeDisabled()
  await letGo()
  await expect(field(page, 'Town/city')).toHaveValue('Manchester')
  await expect(page.getByTestId('checkout-guest-email')).toHaveText('ben@example.com')
})

test('two guests in two tabs find their own checkout after a reload', async ({ page, context, sandbox }) => {
  const beginners = async () =>
    (await sandbox.requests('POST /api/v1/checkout')).map(
      ({ body }) => (body as { globalCustomerId: string }).globalCustomerId,
    )
  await goToPayment(page)
  const other = await context.newPage()
  await goToDelivery(other, 'ben@example.com')
  await method(other, 'Delivery').click()
  await fillInPerson(other)
  await field(other, 'First name').fill('Ben')
  await typeAddress(other, '8 Dock Street')
  await toPayment(other).click()
  await expect(payment(other)).toBeVisible()

  await page.reload()
  await expect(field(page, 'First name')).toHaveValue('Asha')
  await expect(page.getByTestId('checkout-guest-email')).toHaveText('asha@example.com')
  // Three checkouts were begun: one in each tab, and one by the reload of the first tab. The third
  // must carry the first customer's id, though the second guest was the last to use the storage
  // that both tabs share.
  const [asha, ben, again] = await beginners()
  expect(again).toBe(asha)
  expect(again).not.toBe(ben)
})

test('a checkout that can’t be created leads back to the basket, where it can be tried again', async ({
  page,
  sandbox,
}) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  // Waits for the checkout to appear, so that the failure arranged below meets the new attempt
  // from the basket and not the one under way.
  await expect(toPayment(page).or(page.getByText('Delivery method'))).toBeVisible()
  await page.goto('/basket')
  await sandbox.answer({ path: '/api/v1/checkout', method: 'POST', status: 500 })
  const goOn = page.getByTestId('basket-continue-to-checkout-button')
  await goOn.click()
  await expect(page.getByRole('alert', { name: 'Creating checkout failed' })).toBeVisible()
  await goOn.click()
  await expect(page.getByText('Delivery method')).toBeVisible()
})

test.describe('far away', () => {
  // In July Auckland is twelve hours ahead of UTC and the United Kingdom one. The cutoff of 20:00
  // UTC is 9pm in the United Kingdom, but 8am the next day in Auckland.
  test.use({ timezoneId: 'Pacific/Auckland' })

  test('times are those of the United Kingdom', async ({ page, sandbox }) => {
    // Takes day and hour together: '01T20' becomes 2031-07-01T20:00:00Z.
    const summer = (time: string) => `2031-07-${time}:00:00Z`
    const option = { deliveryType: 'NextDay', status: 'Valid', deliveryPrice: 5.99, cutoff: summer('01T20') }
    const arrival = { etaStartTime: summer('02T07'), etaEndTime: summer('02T17') }
    await sandbox.answer({
      path: '/api/v1/checkout/*/home-delivery-options',
      body: { homeDeliveryOptionDetails: [{ ...option, ...arrival }] },
      times: 0,
    })
    await goToDelivery(page)
    await method(page, 'Delivery').click()
    await fillInPerson(page)
    await typeAddress(page, '3 Canal Wharf')
    await expect(page.getByText('Next day (2nd July)')).toBeVisible()
    await expect(page.getByText('Order before 9pm')).toBeVisible()
  })
})
