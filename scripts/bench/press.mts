import type { Browser, Locator, Page } from '@playwright/test'

import { median, type Figure } from './figures.mts'
import { phone, slowDown } from './phone.mts'

/** From the finger's leaving the glass to the frame that shows the answer, as the browser itself measures it. */
export async function pressToAnswer(page: Page, target: Locator) {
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

/**
 * What the app's times are compared with, since the same code takes twice as long on another machine: a press on the
 * smallest page, which draws 300 texts. Press it in turns with what is measured.
 */
export async function openYardstick(browser: Browser, address: string) {
  const context = await browser.newContext(phone)
  const page = await context.newPage()
  await page.goto(address)
  await slowDown(page)
  const times: number[] = []
  return {
    press: async () => void times.push(await pressToAnswer(page, page.getByTestId('home-screen'))),
    /** So many times as long as that press took. */
    compare: (values: number[]) => Math.round((100 * median(values)) / median(times)) / 100,
    /** How long it took here. */
    own: (): Figure => ({ name: 'that press', value: Math.round(median(times)), unit: 'ms' }),
    close: () => context.close(),
  }
}

export const inPresses = 'x a press that draws 300 texts'
