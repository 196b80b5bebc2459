/*
 * Runs Lighthouse several times on each of two pages and reports the median performance score per
 * page. Every run is a process of its own that writes a JSON report, which is read back for its
 * score. The runs follow one another, since runs side by side would slow each other down.
 */
import { mkdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { start } from '../lib/processes.mts'
import { Stop } from '../lib/say.mts'
import { median, type Figure, type Served } from './figures.mts'

const runs = 5
const pages = { Home: '/', 'a product': '/shop/product/764264' }
const folder = join('build', 'lighthouse')

/** Fetched when it is asked for: it is larger than all that the tests need. */
const lighthouse = ['npm', 'exec', '--yes', '--package=lighthouse@13.8.0', '--', 'lighthouse']
const options = [
  '--quiet',
  '--output=json',
  '--only-categories=performance',
  '--chrome-flags=--headless=new --no-sandbox',
]

interface Judgement {
  categories: { performance: { score: number } }
}

async function judge(executablePath: string, address: string, file: string) {
  // The output is kept only to explain a failure, as a run that succeeds says what matters in its
  // report.
  let log = ''
  const { ended } = start([...lighthouse, address, ...options, `--output-path=${file}`], {
    env: { CHROME_PATH: executablePath },
    onText: (text) => (log += text),
  })
  if ((await ended) !== 0) throw new Stop(`Lighthouse could not run.\n${log.trim()}`)
  // The report gives a score from 0 to 1: 0.87 becomes 87.
  return 100 * (JSON.parse(readFileSync(file, 'utf8')) as Judgement).categories.performance.score
}

/** What an independent judge says of a first visit on a phone. Its reports are in build/lighthouse. */
export async function askLighthouse(executablePath: string, app: Served): Promise<Figure[]> {
  mkdirSync(folder, { recursive: true })
  const figures: Figure[] = []
  for (const [name, path] of Object.entries(pages)) {
    const scores: number[] = []
    for (let run = 1; run <= runs; run++) {
      // The second run of "a product" writes a-product-2.json. A later benchmark overwrites it.
      const file = join(folder, `${name.replace(/\W/g, '-')}-${run}.json`)
      scores.push(await judge(executablePath, app.address + path, file))
    }
    figures.push({ name, value: Math.round(median(scores)), unit: 'of 100', least: 80 })
  }
  return figures
}
