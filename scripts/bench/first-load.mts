import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Browser } from '@playwright/test'
import { type Figure, median } from './figures.mts'
import { phone, slowDown } from './phone.mts'

export interface Served {
  address: string
  folder: string
}

const runs = 9

/** One visit by somebody who has never been here, until Home can be used, be it beneath the splash. */
async function visit(browser: Browser, { address, folder }: Served) {
  const context = await browser.newContext(phone)
  const page = await context.newPage()
  await slowDown(page)
  await page.addInitScript(() => {
    const look = () => {
      const home = document.querySelector('[data-testid="home-screen"]')
      if (!home?.getBoundingClientRect().height) return requestAnimationFrame(look)
      return performance.mark('home')
    }
    look()
  })
  await page.goto(address, { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('home').length > 0)
  const { time, scripts } = await page.evaluate(() => {
    const time = performance.getEntriesByName('home')[0]?.startTime ?? 0
    const loaded = performance.getEntriesByType('resource').filter((entry) => entry.startTime < time)
    const paths = loaded.map(({ name }) => new URL(name).pathname)
    return { time, scripts: paths.filter((path) => path.endsWith('.js')) }
  })
  await context.close()
  const bytes = [...new Set(scripts)].map((path) => gzipSync(readFileSync(join(folder, path))).length)
  return { time, size: bytes.reduce((sum, size) => sum + size, 0) }
}

const rounded = (value: number) => Math.round(value * 100) / 100

export async function measureFirstLoad(browser: Browser, app: Served, smallest: Served): Promise<Figure[]> {
  const visits = {
    app: [] as { time: number; size: number }[],
    smallest: [] as { time: number; size: number }[],
  }
  // In turns, so that whatever else the machine does touches both.
  for (let run = 0; run < runs; run++) {
    visits.smallest.push(await visit(browser, smallest))
    visits.app.push(await visit(browser, app))
  }
  const time = (of: keyof typeof visits) => median(visits[of].map((one) => one.time))
  const size = (of: keyof typeof visits) => median(visits[of].map((one) => one.size))
  return [
    {
      name: 'JavaScript until Home',
      value: rounded(size('app') / size('smallest')),
      unit: 'x smallest page',
      budget: 5,
    },
    {
      name: 'time until Home',
      value: rounded(time('app') / time('smallest')),
      unit: 'x smallest page',
      budget: 4,
    },
    { name: 'JavaScript until Home, gzipped', value: Math.round(size('app') / 1000), unit: 'KB' },
  ]
}
