import { spawnSync } from 'node:child_process'

import { start } from './processes.mts'
import { say, Stop } from './say.mts'

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
]

const works = (program: string) =>
  spawnSync(program, ['--version'], { stdio: 'ignore', timeout: 30_000 }).status === 0

const onPath = (name: string) =>
  name.startsWith('/') ? name : spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()

const found = () => names.map(onPath).find((program) => program && works(program))

/** The browser that the journeys drive, installed first where that is possible without asking anybody. */
export async function findChromium(): Promise<string> {
  const asked = process.env.CHROMIUM
  if (asked) {
    if (works(asked)) return asked
    throw new Stop(`CHROMIUM is "${asked}", which doesn't run.`)
  }
  const there = found()
  if (there) return there
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n']
  const [program, ...rest] = [...asRoot, 'apt-get', '--version']
  const mayInstall = spawnSync(program, rest).status === 0
  if (mayInstall) {
    say('Installing Chromium...')
    const quiet = { env: { DEBIAN_FRONTEND: 'noninteractive' }, onText: () => {} }
    await start([...asRoot, 'apt-get', 'update'], quiet).ended
    await start([...asRoot, 'apt-get', 'install', '-y', '--no-install-recommends', 'chromium'], quiet).ended
  }
  const installed = mayInstall && found()
  if (installed) return installed
  throw new Stop('The journeys need Chromium: install it, or give the path of one in the setting CHROMIUM.')
}
