import type { Browser, Locator, Page } from '@playwright/test'

import { showSection } from '../../journeys/support/account.ts'
import { Sandbox } from '../../journeys/support/sandbox.ts'
import { median, type Figure } from './figures.mts'
import { openShop, pastSplash, slowDown } from './phone.mts'

const runs = 9

/** From the finger's leaving the glass to the frame that shows the answer, as the browser itself measures it. */
async function pressToAnswer(page: Page, target: Locator) {
  await target.waitFor()
  await page.evaluate(() => {
    const times: number[] = []
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'click') times.push(duration)
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit)
    Object.assign(globalThis, { times })
  })
  await target.scrollIntoViewIfNeeded()
  const box = await target.boundingBox()
  if (!box) throw new Error('What is to be pressed is not on the screen.')
  // A bare touch: the checks of "tap" would run in the page, and count.
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
  // Quicker answers than one frame are not told of.
  await page.waitForTimeout(1000)
  return page.evaluate(() => Math.max(16, ...(globalThis as unknown as { times: number[] }).times))
}

const inFront = (locator: Locator) => locator.filter({ visible: true }).first()

const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })

/** What is pressed in turn, from where; a round ends where it began. */
const rounds: {
  path: string
  /** Begins as a customer who has an account. */
  isCustomer?: boolean
  taps: Record<string, (page: Page) => Locator>
  end?: (page: Page) => Promise<unknown>
}[] = [
  {
    path: '/',
    taps: {
      'the Shop tab': (page) => page.getByRole('tab', { name: 'Shop' }),
      'the Home tab': (page) => page.getByRole('tab', { name: 'Home' }),
      'the search field': (page) => page.getByRole('searchbox'),
      'back from the search': (page) =>
        page.getByRole('button', { name: 'Navigate back to the previous screen' }),
    },
  },
  {
    path: '/shop/search/food',
    taps: { 'a product': (page) => page.getByTestId('product-tile-0') },
    end: (page) => page.goBack(),
  },
  {
    path: '/shop/product/764264',
    taps: {
      'a size': (page) => choice(page, '2kg'),
      'another size': (page) => choice(page, '6kg'),
      'one-time purchase': (page) => choice(page, 'one-time'),
      'repeat delivery': (page) => choice(page, 'tidewell'),
    },
  },
  {
    path: '/account',
    isCustomer: true,
    taps: {
      'the account’s menu': (page) => page.getByTestId('account-menu').getByRole('button'),
      'plans in that menu': (page) => page.getByTestId('menu-list-item-petcarePlans'),
      'a plan': (page) => page.getByRole('button', { name: 'Manage plan TW-118204' }),
    },
    end: async (page) => {
      await page.goBack()
      await showSection(page, 'account')
    },
  },
  {
    path: '/pets',
    isCustomer: true,
    taps: { 'a pet': (page) => page.getByRole('button', { name: '2 / 3' }) },
    end: (page) => page.getByRole('button', { name: '1 / 3' }).click(),
  },
]

export async function measureTaps(browser: Browser, address: string): Promise<Figure[]> {
  const figures: Figure[] = []
  for (const { path, isCustomer, taps, end } of rounds) {
    const page = await openShop(browser, address, isCustomer ? '/account/sign-in' : path)
    if (isCustomer) {
      await new Sandbox(page.context().request).signIn(page)
      await page.goto(path)
      await pastSplash(page)
    }
    await slowDown(page)
    const times = new Map<string, number[]>()
    for (let run = 0; run < runs; run++) {
      for (const [name, target] of Object.entries(taps)) {
        const time = await pressToAnswer(page, inFront(target(page)))
        times.set(name, [...(times.get(name) ?? []), time])
      }
      await end?.(page)
    }
    await page.context().close()
    for (const [name, all] of times) {
      figures.push({ name: `press on ${name}`, value: Math.round(median(all)), unit: 'ms', budget: 100 })
    }
  }
  return figures
}
