import { findChromium } from '../lib/chromium.mts'
import { start, stop } from '../lib/processes.mts'
import { startSandbox } from '../lib/sandbox.mts'
import { webBuild } from '../lib/web-build.mts'

/** Playwright's own options may follow: `npm run journeys -- basket --headed`. */
export async function run(args: string[]) {
  const CHROMIUM = await findChromium()
  const sandbox = await startSandbox(0, await webBuild())
  const env = { CHROMIUM, JOURNEYS_URL: sandbox.address }
  const code = await start(['playwright', 'test', '-c', 'journeys', ...args], { env }).ended
  stop(sandbox.child)
  return code
}
