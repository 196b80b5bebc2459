import type { Browser, Locator, Page } from '@playwright/test'
import { type Figure, median } from './figures.mts'
import { openShop, slowDown } from './phone.mts'

const runs = 5

/** From the finger's leaving the glass to the frame that shows the answer. */
async function pressToAnswer(page: Page, target: Locator) {
  await target.waitFor()
  await page.evaluate(() => {
    const pressed = new Promise((resolve) => {
      addEventListener(
        'click',
        ({ timeStamp }) => {
          // The frame after the next one begins when the answer has been painted.
          requestAnimationFrame(() => requestAnimationFrame((painted) => resolve(painted - timeStamp)))
        },
        { capture: true, once: true },
      )
    })
    Object.assign(globalThis, { pressed })
  })
  await target.tap()
  return page.evaluate(() => (globalThis as unknown as { pressed: Promise<number> }).pressed)
}

export async function measureTaps(browser: Browser, address: string): Promise<Figure[]> {
  const page = await openShop(browser, address)
  await page.goto('/')
  await page.getByTestId('home-screen').waitFor()
  await page.getByTestId('splash').waitFor({ state: 'detached' })
  await slowDown(page)
  const tab = (name: string) => page.getByRole('tab', { name })
  const taps: [string, Locator][] = [
    ['the Shop tab', tab('Shop')],
    ['the Home tab', tab('Home')],
  ]
  const times = new Map<string, number[]>(taps.map(([name]) => [name, []]))
  for (let run = 0; run < runs; run++) {
    for (const [name, target] of taps) times.get(name)?.push(await pressToAnswer(page, target))
  }
  await page.context().close()
  return [...times].map(([name, all]) => ({
    name: `press on ${name}`,
    value: Math.round(median(all)),
    unit: 'ms',
    budget: 100,
  }))
}
