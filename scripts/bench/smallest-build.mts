import { mkdirSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'

import { finishWebBuild } from '../lib/finish-web-build.mts'
import { start } from '../lib/processes.mts'
import { Stop } from '../lib/say.mts'
import { quietExpo } from '../lib/web-build.mts'

/** One text on a screen, built as the app is: what everything is measured against. */
export async function smallestBuild() {
  const folder = resolve('build', 'smallest')
  mkdirSync(folder, { recursive: true })
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true']
  const files = [
    '--entry-file',
    'scripts/bench/smallest-page.tsx',
    '--bundle-output',
    join(folder, 'page.js'),
  ]
  let log = ''
  const build = start(['expo', 'export:embed', ...options, ...files], {
    env: quietExpo,
    onText: (text) => (log += text),
  })
  if ((await build.ended) !== 0) throw new Stop(`The smallest page could not be built.\n${log.trim()}`)
  const page = '<!doctype html><div id="root"></div><script src="/page.js"></script>'
  writeFileSync(join(folder, 'index.html'), page)
  await finishWebBuild(folder)
  return folder
}
