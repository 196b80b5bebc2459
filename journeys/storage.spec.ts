/*
 * Checks what the browser keeps of a customer and a checkout, and when that is removed. `kept`
 * reads the storage directly and `cached` probes the HTTP cache, so both see past what the app
 * shows on screen. The later tests use several tabs of one context, which share that storage, to
 * see how a sign-out in one affects the others.
 */
import type { Page } from '@playwright/test'

import { fillInCard, goToCheckout, goToPayment, method, payment, toPayment } from './support/checkout'
import { expect, test } from './support/test'

/** Everything that the browser keeps for the app, as somebody with the disk in hand would read it. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage)]
    const keys: string[] = []
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((resolve) => {
        const request = indexedDB.open(name)
        request.onsuccess = () => resolve(request.result)
      })
      // Expects an `entries` store in every database of the origin; a database without one would
      // make this throw.
      const entries = database.transaction('entries').objectStore('entries')
      const read = <T>(request: IDBRequest<T>) =>
        new Promise<T>((resolve) => {
          request.onsuccess = () => resolve(request.result)
        })
      // Both reads are requested before anything is awaited, because a transaction finishes by
      // itself once it has nothing left to do.
      const [names, values] = await Promise.all([read(entries.getAllKeys()), read(entries.getAll())])
      keys.push(...names.map(String))
      // Data stored as plain text would become legible here, while sealed data stays gibberish.
      for (const { data } of values as { data?: ArrayBuffer }[])
        if (data) texts.push(new TextDecoder().decode(data))
      database.close()
    }
    return { keys, text: texts.join('\n') }
  })

/** Which of these requests the browser could answer by itself. */
const cached = (page: Page, requests: { path: string }[]) =>
  page.evaluate(
    async (paths) => {
      // `only-if-cached` never goes to the network and is allowed only with `same-origin`. A path
      // that is not in the cache makes the fetch fail, so a fulfilled answer means that a copy was
      // kept.
      const ask = (path: string) => fetch(path, { cache: 'only-if-cached', mode: 'same-origin' })
      const answers = await Promise.allSettled(paths.map(ask))
      return paths.filter((_path, i) => answers[i]?.status === 'fulfilled')
    },
    requests.map(({ path }) => path),
  )

test('what is kept of a customer is sealed, and damage to it harms nobody', async ({ page, sandbox }) => {
  await sandbox.signIn(page)
  await page.goto('/')
  const name = page.getByTestId('home-customer-name')
  await expect(name).toHaveText('Hannah')
  // The telemetry client, which starts late, must not keep anything either.
  await expect.poll(async () => (await sandbox.telemetry()).length).toBeGreaterThan(0)
  const { keys, text } = await kept(page)
  // Without this, an empty storage would pass the next check as well.
  expect(keys).toContain('root')
  expect(text).not.toMatch(/hannah|customerId|accessToken/i)
  const read = await sandbox.requests('GET /api/v1/customers/me')
  // Likewise, an empty list of requests would prove nothing about the cache.
  expect(read).not.toHaveLength(0)
  expect(await cached(page, read)).toEqual([])

  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const request = indexedDB.open('app')
        request.onsuccess = () => {
          const change = request.result.transaction('entries', 'readwrite')
          // Replaces the entry with bytes that were never sealed. After the reload the app has to
          // cope with them and still know the customer.
          change.objectStore('entries').put({ iv: new Uint8Array(12), data: new ArrayBuffer(8) }, 'root')
          // Waits for the whole transaction, not just the `put`, so that the damage is written
          // before the reload.
          change.oncomplete = () => resolve()
        }
      }),
  )
  await page.reload()
  await expect(name).toHaveText('Hannah')
})

test('a browser that stores nothing still lets a customer sign in', async ({ page, sandbox }) => {
  // Runs before the page's own scripts on each load, so the app never gets a working `open`.
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException('Storage is switched off', 'SecurityError')
    }
  })
  await sandbox.signIn(page)
  await expect(page).toHaveURL('/account')
})

const signOut = async (page: Page) => {
  await page.goto('/')
  await page.getByTestId('left-icon-component').click()
  await page.getByText('Sign out').click()
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
}

test('signing out in one tab signs the others out, and leaves a guest who is paying alone', async ({
  page,
  context,
  sandbox,
}) => {
  // This guest has a tab in the same context, and so the same storage, as the customer who signs
  // in below.
  const guest = await context.newPage()
  await goToPayment(guest)
  await fillInCard(guest, '4000000000003220')
  await guest.getByTestId('payment-pay-now-button').click()
  const approve = guest
    .frameLocator('[data-testid="three-ds-webview"]')
    .getByRole('button', { name: 'Approve payment' })
  // The payment is now halfway, waiting for approval, while the others sign in and out.
  await expect(approve).toBeVisible()
  await sandbox.signIn(page)
  await page.goto('/')
  await expect(page.getByTestId('home-customer-name')).toHaveText('Hannah')
  await page.getByRole('button', { name: /Tap to scan/ }).click()
  const card = page.getByTestId('your-vip-club-card-barcode')
  await expect(card).toBeVisible()
  // Signs out from a third tab, so the page with the card has to learn of it without being
  // touched.
  await signOut(await context.newPage())
  await expect(page.getByTestId('home-sign-in')).toBeVisible()
  await expect(card).toBeHidden()

  // The payment must still go through after the sign-out around it.
  await approve.click()
  await expect(guest.getByText('Thank you for')).toBeVisible()
})

test('what a customer had entered in a checkout goes with them, from closed tabs too', async ({
  page,
  context,
  sandbox,
}) => {
  await goToCheckout(page)
  await sandbox.signIn(page, 'Hannah', page.getByRole('radio', { name: 'Sign in' }))
  await method(page, 'Delivery').click()
  await toPayment(page).click()
  await expect(payment(page)).toBeVisible()
  const other = await context.newPage()
  await other.goto('/')
  // Read from the second tab, and polled because the entry may be written a little later.
  await expect.poll(async () => (await kept(other)).keys).toContain('checkout')
  // With its tab closed, the checkout can no longer clear up after itself; the sign-out elsewhere
  // has to do it.
  await page.close()
  await signOut(other)
  await expect.poll(async () => (await kept(other)).keys).not.toContain('checkout')
})
