import { chromium } from '@playwright/test'

import { isBusy, report } from '../bench/figures.mts'
import { measureFirstLoad } from '../bench/first-load.mts'
import { measureResultsPages } from '../bench/results-pages.mts'
import { measureScrolling } from '../bench/scrolling.mts'
import { smallestBuild } from '../bench/smallest-build.mts'
import { measureTaps } from '../bench/taps.mts'
import { findChromium } from '../lib/chromium.mts'
import { startSandbox } from '../lib/sandbox.mts'
import { flags, say } from '../lib/say.mts'
import { webBuild } from '../lib/web-build.mts'

const serve = async (folder: string) => ({ folder, address: (await startSandbox(0, folder)).address })

export async function run(args: string[]) {
  flags(args, {}, 'npm run bench')
  const executablePath = await findChromium()
  const app = await serve(await webBuild())
  const smallest = await serve(await smallestBuild())
  const browser = await chromium.launch({ executablePath })
  if (isBusy()) say('This machine is busy with other work: the times will be too long.')
  say('Measuring, with the processor slowed down to a quarter...')
  const figures = [
    ...(await measureFirstLoad(browser, app, smallest)),
    ...(await measureScrolling(browser, app.address)),
    ...(await measureResultsPages(browser, app.address)),
    ...(await measureTaps(browser, app.address)),
  ]
  await browser.close()
  const isWithinBudget = report(figures)
  // The servers end with this process.
  process.exit(isWithinBudget ? 0 : 1)
}
