import { createHash } from 'node:crypto'
import {
  existsSync,
  globSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs'
import { join, resolve } from 'node:path'

import sandboxSettings from '../../sandbox/settings.json' with { type: 'json' }
import { finishWebBuild } from './finish-web-build.mts'
import { start, type Environment } from './processes.mts'
import { say, Stop } from './say.mts'
import { cores } from './tasks.mts'

const builds = resolve('build', 'web')
const sources = [
  'index.ts',
  'app.json',
  'app.config.js',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'src/**/*.*',
  'mobile/**/*.*',
  'public/**/*.*',
  'scripts/bundle/*',
  'scripts/lib/finish-web-build.mts',
]

/** A name that matches nothing was forgotten in a move: what became of it would change unseen. */
const filesOf = (source: string) => {
  const files = globSync(source, { exclude: ['**/*.test.*'] })
  if (!files.length)
    throw new Stop(`The browser app is said to be built from "${source}", which is not there.`)
  return files
}

/** The shell's own settings; a build that names no server is for the sandbox, and has on what belongs to that. */
const settings = (): Environment => ({
  ...(!process.env.EXPO_PUBLIC_SERVER && sandboxSettings),
  ...process.env,
})

/** A short name for everything that goes into the build: the sources and the settings. */
function fingerprint() {
  const hash = createHash('sha256')
  for (const file of sources.flatMap(filesOf).toSorted())
    hash.update(`\0${file}\0`).update(readFileSync(file))
  for (const [name, value] of Object.entries(settings()).toSorted(([a], [b]) => (a < b ? -1 : 1))) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`\0${name}=${value}`)
  }
  return hash.digest('hex').slice(0, 12)
}

/** The settings for a build that asks nothing of the network and reports nothing. */
export const quietExpo = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1', FORCE_COLOR: '0' }

/** The folder of the browser app, built unless these very sources were built before. */
export async function webBuild() {
  const folder = join(builds, fingerprint())
  if (!existsSync(folder)) {
    say('Building the browser app...')
    // Built aside and put in place whole: a server may be reading, and another build may be running.
    const draft = `${folder}.${process.pid}`
    let log = ''
    const command = [
      'expo',
      'export',
      '-p',
      'web',
      '--output-dir',
      draft,
      '--max-workers',
      String(Math.min(cores, 6)),
    ]
    const code = await start(command, {
      env: { ...settings(), ...quietExpo },
      onText: (text) => (log += text),
    }).ended
    if (code !== 0) {
      rmSync(draft, { recursive: true, force: true })
      // The bundler tells a fault a second time, with its own stack.
      throw new Stop(`The browser app could not be built.\n${log.split(/\nError: /)[0]?.trim()}`)
    }
    await finishWebBuild(draft)
    if (existsSync(folder)) rmSync(draft, { recursive: true })
    else renameSync(draft, folder)
  }
  utimesSync(folder, new Date(), new Date())
  forgetOldBuilds()
  return folder
}

/** The few last ones stay: a running server or a return to earlier sources may want them. */
function forgetOldBuilds() {
  const byAge = readdirSync(builds)
    .map((name) => join(builds, name))
    .map((path) => ({ path, used: statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0 }))
    .toSorted((a, b) => b.used - a.used)
  for (const { path } of byAge.slice(8)) rmSync(path, { recursive: true, force: true })
}
