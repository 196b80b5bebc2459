/*
 * Measures how long a first visit takes until Home is on the screen, and how much JavaScript it
 * loads by then. The app and the smallest page are visited in turns, first at full speed and then
 * on a slowed phone and connection. Most figures are ratios between the medians of the two, so
 * that they mean much the same on a faster or slower machine.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Browser } from '@playwright/test'

import { median, type Figure, type Served } from './figures.mts'
import { phone, slowDown } from './phone.mts'

/**
 * Odd numbers, so that the median is a visit that really took place.
 */
const runs = 25
const runsOnTheRoad = 5

/** A middling connection on the road. */
const onTheRoad = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 }

/** One visit by somebody who has never been here, until Home can be used, be it beneath the splash. */
async function visit(browser: Browser, { address, folder }: Served, isOnTheRoad = false) {
  // A new context has an empty cache and no storage, which makes each visit a first one.
  const context = await browser.newContext(phone)
  const page = await context.newPage()
  // Elsewhere the processor keeps its full speed: slowing it down makes most of the noise.
  if (isOnTheRoad) await (await slowDown(page)).send('Network.emulateNetworkConditions', onTheRoad)
  // Has to be added before goto, as it runs ahead of the page's own scripts. It looks once a frame
  // and marks the moment when Home first has a height; an element that is there but still flat
  // doesn't count.
  await page.addInitScript(() => {
    const look = () => {
      const home = document.querySelector('[data-testid="home-screen"]')
      if (!home?.getBoundingClientRect().height) return requestAnimationFrame(look)
      return performance.mark('home')
    }
    look()
  })
  // Returns as soon as the answer begins to arrive; the mark awaited below decides when the visit
  // is over.
  await page.goto(address, { waitUntil: 'commit' })
  await page.waitForFunction(() => performance.getEntriesByName('home').length > 0)
  const { time, firstSeen, scripts } = await page.evaluate(() => {
    const time = performance.getEntriesByName('home')[0]?.startTime ?? 0
    const firstSeen = performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? time
    // Whatever was requested after Home appeared isn't part of what Home needed.
    const loaded = performance.getEntriesByType('resource').filter((entry) => entry.startTime < time)
    const paths = loaded.map(({ name }) => new URL(name).pathname)
    return { time, firstSeen, scripts: paths.filter((path) => path.endsWith('.js')) }
  })
  await context.close()
  // Each script counts once, even if it was requested twice. The files are gzipped here from the
  // folder on disk, so the size doesn't depend on how the server compresses them.
  const bytes = [...new Set(scripts)].map((path) => gzipSync(readFileSync(join(folder, path))).length)
  return { time, firstSeen, size: bytes.reduce((sum, size) => sum + size, 0) }
}

const rounded = (value: number) => Math.round(value * 100) / 100

type Visits = Awaited<ReturnType<typeof visit>>[]

export async function measureFirstLoad(browser: Browser, app: Served, smallest: Served): Promise<Figure[]> {
  /** In turns, so that whatever else the machine does touches both. */
  const compare = async (times: number, isOnTheRoad?: boolean) => {
    const visits: { app: Visits; smallest: Visits } = { app: [], smallest: [] }
    for (let run = 0; run < times; run++) {
      visits.smallest.push(await visit(browser, smallest, isOnTheRoad))
      visits.app.push(await visit(browser, app, isOnTheRoad))
    }
    // With medians of 900 ms for the app and 300 ms for the smallest page, the ratio is 3.
    const ratio = (of: 'time' | 'size') =>
      rounded(median(visits.app.map((one) => one[of])) / median(visits.smallest.map((one) => one[of])))
    return { visits: visits.app, ratio }
  }
  const near = await compare(runs)
  const far = await compare(runsOnTheRoad, true)
  const unit = 'x smallest page'
  return [
    { name: 'JavaScript until Home', value: near.ratio('size'), unit, budget: 3.9 },
    { name: 'time until Home', value: near.ratio('time'), unit, budget: 4 },
    {
      name: 'JavaScript until Home, gzipped',
      value: Math.round(median(near.visits.map(({ size }) => size)) / 1000),
      unit: 'KB',
    },
    { name: 'time until Home, 1.6 Mbit/s', value: far.ratio('time'), unit, budget: 4 },
    {
      name: 'something to see, 1.6 Mbit/s',
      value: Math.round(median(far.visits.map(({ firstSeen }) => firstSeen))),
      unit: 'ms',
      budget: 500,
    },
  ]
}
