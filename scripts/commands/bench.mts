import { chromium, type Browser } from '@playwright/test'

import { file, isBusy, report, type Figure, type Served } from '../bench/figures.mts'
import { measureFirstLoad } from '../bench/first-load.mts'
import { askLighthouse } from '../bench/lighthouse.mts'
import { measureResultsPages } from '../bench/results-pages.mts'
import { measureScrolling } from '../bench/scrolling.mts'
import { smallestBuild } from '../bench/smallest-build.mts'
import { measureTaps } from '../bench/taps.mts'
import { findChromium } from '../lib/chromium.mts'
import { startSandbox } from '../lib/sandbox.mts'
import { flags, say, Stop } from '../lib/say.mts'
import { webBuild } from '../lib/web-build.mts'

type Measure = (browser: Browser, app: Served, smallest: Served) => Promise<Figure[]>

const parts: Record<string, Measure> = {
  'first-load': measureFirstLoad,
  scrolling: measureScrolling,
  results: measureResultsPages,
  presses: measureTaps,
}

const serve = async (folder: string) => ({ folder, address: (await startSandbox(0, folder)).address })

/** `npm run bench` measures all parts but Lighthouse, which has to be fetched; `npm run bench -- presses` one. */
export async function run(args: string[]) {
  const { positionals } = flags(args, {}, 'npm run bench -- [filter]')
  const names = [...Object.keys(parts), 'lighthouse']
  const unknown = positionals.find((name) => !names.includes(name))
  if (unknown) throw new Stop(`There is nothing called "${unknown}" to measure, but ${names.join(', ')}.`)
  const executablePath = await findChromium()
  const app = await serve(await webBuild())
  const smallest = await serve(await smallestBuild())
  const browser = await chromium.launch({ executablePath })
  if (isBusy()) say('This machine is busy with other work: the times will be wrong.')
  let isGood = true
  for (const part of positionals.length ? positionals : Object.keys(parts)) {
    say(`Measuring ${part}...`)
    const figures = parts[part]
      ? await parts[part](browser, app, smallest)
      : await askLighthouse(executablePath, app)
    isGood = report(part, figures) && isGood
  }
  await browser.close()
  say(`\nWritten to ${file}; commit it with a change that is meant.`)
  // The servers end with this process.
  process.exit(isGood ? 0 : 1)
}
