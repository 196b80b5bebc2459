import type { Browser, Locator, Page } from '@playwright/test'

import { showSection } from '../../journeys/support/account.ts'
import { Sandbox } from '../../journeys/support/sandbox.ts'
import type { Figure, Served } from './figures.mts'
import { openShop, pastSplash, slowDown } from './phone.mts'
import { inPresses, openYardstick, pressToAnswer } from './press.mts'

const runs = 9
const budget = 2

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

export async function measureTaps(browser: Browser, app: Served, smallest: Served): Promise<Figure[]> {
  const figures: Figure[] = []
  for (const { path, isCustomer, taps, end } of rounds) {
    const page = await openShop(browser, app.address, isCustomer ? '/account/sign-in' : path)
    if (isCustomer) {
      await new Sandbox(page.context().request).signIn(page)
      await page.goto(path)
      await pastSplash(page)
    }
    await slowDown(page)
    const yardstick = await openYardstick(browser, smallest.address)
    const times = new Map<string, number[]>()
    for (let run = 0; run < runs; run++) {
      for (const [name, target] of Object.entries(taps)) {
        const time = await pressToAnswer(page, inFront(target(page)))
        times.set(name, [...(times.get(name) ?? []), time])
      }
      await end?.(page)
      await yardstick.press()
    }
    for (const [name, all] of times) {
      figures.push({ name: `press on ${name}`, value: yardstick.compare(all), unit: inPresses, budget })
    }
    await Promise.all([page.context().close(), yardstick.close()])
  }
  return figures
}
