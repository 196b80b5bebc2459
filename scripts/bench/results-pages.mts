/*
 * Times how soon products appear once the answer to a search has arrived, both for new searches
 * and for sorting. Each round types a term, searches, sorts, and presses the yardstick once, so
 * all three meet the same conditions. The medians are then told as multiples of that press, which
 * leaves the server's own time out.
 */
import type { Browser, Page } from '@playwright/test'

import type { Figure, Served } from './figures.mts'
import { openShop, slowDown } from './phone.mts'
import { inPresses, openYardstick } from './press.mts'

const terms = ['dry', 'cat', 'bed', 'toy', 'fish', 'treats', 'wet', 'collar', 'food']

/** From the last byte of a search's answer to the end of the frame that shows its first product. */
async function answerToScreen(page: Page, ask: () => Promise<unknown>) {
  await page.evaluate(() => {
    const first = '[data-testid="product-tile-0"]'
    // Tiles of the earlier results are marked, so that only a newly made first tile ends the wait.
    for (const tile of document.querySelectorAll(first)) tile.setAttribute('data-old', '')
    // With the earlier entries gone, the first "/search?" entry found afterwards belongs to this
    // question.
    performance.clearResourceTimings()
    Object.assign(globalThis, { shownAt: 0 })
    const observer = new MutationObserver(() => {
      if (!document.querySelector(`${first}:not([data-old])`)) return
      observer.disconnect()
      // This callback runs before the frame is painted, so the time is taken in a task that
      // follows it.
      requestAnimationFrame(() => {
        // The first thing after the frame, whatever else waits already.
        void scheduler.postTask(() => Object.assign(globalThis, { shownAt: performance.now() }), {
          priority: 'user-blocking',
        })
      })
    })
    observer.observe(document.body, { childList: true, subtree: true })
  })
  // Asking comes only after the observer is in place, or a quick answer could be missed.
  await ask()
  await page.waitForFunction(() => (globalThis as unknown as { shownAt: number }).shownAt > 0)
  const time = await page.evaluate(() => {
    const answers = performance.getEntriesByType('resource').filter(({ name }) => name.includes('/search?'))
    const [answer] = answers as PerformanceResourceTiming[]
    return (globalThis as unknown as { shownAt: number }).shownAt - (answer?.responseEnd ?? Number.NaN)
  })
  // What lies below the first products comes after them.
  await page.waitForTimeout(500)
  // If the products appear at 1250 ms and the answer ended at 1200 ms, this is 50.
  return time
}

/** Somebody searches for one thing after the other, and sorts what is found. */
export async function measureResultsPages(
  browser: Browser,
  app: Served,
  smallest: Served,
): Promise<Figure[]> {
  const page = await openShop(browser, app.address, '/shop/search/*')
  await slowDown(page)
  const yardstick = await openYardstick(browser, smallest.address)
  const field = page.getByRole('searchbox').filter({ visible: true }).first()
  const sort = page.getByTestId('search-results-screen').locator('select')
  const searches: number[] = []
  const sorts: number[] = []
  for (const [index, term] of terms.entries()) {
    await field.fill(term)
    await page.waitForTimeout(500)
    searches.push(await answerToScreen(page, () => field.press('Enter')))
    // Takes the second and third options in turns, never the first.
    sorts.push(await answerToScreen(page, () => sort.selectOption({ index: 1 + (index % 2) })))
    await yardstick.press()
  }
  const figures = [
    { name: 'results, after their answer', value: yardstick.compare(sorts), unit: inPresses, budget: 2 },
    {
      name: 'a new search, after its answer',
      value: yardstick.compare(searches),
      unit: inPresses,
      budget: 2,
    },
  ]
  await Promise.all([page.context().close(), yardstick.close()])
  return figures
}
