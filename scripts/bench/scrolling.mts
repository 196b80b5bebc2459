import type { Browser, CDPSession } from '@playwright/test'

import type { Figure, Served } from './figures.mts'
import { openShop, slowDown } from './phone.mts'

const results = 500

async function megabytesInUse(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage')
  const { usedSize } = await session.send('Runtime.getHeapUsage')
  return usedSize / 1e6
}

/** Somebody looks through a long list of search results, flick by flick. */
export async function measureScrolling(browser: Browser, { address }: Served): Promise<Figure[]> {
  const page = await openShop(browser, address, '/shop/search/*', { shelf: { copies: 3 } })
  const tile = (index: number) => page.getByTestId(`product-tile-${index}`)
  await tile(0).waitFor()
  const session = await slowDown(page)
  const before = await megabytesInUse(session)

  await page.evaluate(() => {
    const frames: number[] = []
    let last = performance.now()
    const count = (now: number) => {
      frames.push(now - last)
      last = now
      requestAnimationFrame(count)
    }
    requestAnimationFrame(count)
    Object.assign(globalThis, { frames })
  })
  const seen = () =>
    page.evaluate(() => {
      const tiles = [...document.querySelectorAll('[data-testid^="product-tile-"]')]
      return Math.max(
        ...tiles.map((tile) => Number.parseInt(tile.getAttribute('data-testid')?.slice(13) ?? '', 10) || 0),
      )
    })
  const end = Date.now() + 300_000
  while ((await seen()) < results) {
    if (Date.now() > end) throw new Error(`Only ${await seen()} results could be scrolled through.`)
    await session.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: -4000, speed: 5000 })
  }
  const frames = await page.evaluate(() => (globalThis as unknown as { frames: number[] }).frames)
  const after = await megabytesInUse(session)
  await page.context().close()
  const long = frames.filter((frame) => frame > 50).length
  return [
    {
      name: `long frames, ${results} results`,
      value: Math.round((1000 * long) / frames.length) / 10,
      unit: '% of frames over 50 ms',
    },
    { name: `memory kept, ${results} results`, value: Math.round((after - before) * 10) / 10, unit: 'MB' },
  ]
}
