import { findChromium } from '../lib/chromium.mts'
import { flags } from '../lib/say.mts'
import { start } from '../lib/processes.mts'
import { webBuild } from '../lib/web-build.mts'

export async function run(args: string[]) {
  const { positionals } = flags(args, {}, 'npm run journeys [-- [filter]]')
  await webBuild()
  const env = { CHROMIUM: await findChromium() }
  return start(['playwright', 'test', '-c', 'journeys', ...positionals], { env }).ended
}
