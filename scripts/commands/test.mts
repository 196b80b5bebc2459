import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { checks } from '../lib/checks.mts'
import { findChromium } from '../lib/chromium.mts'
import { flags } from '../lib/say.mts'
import { conclude, cores, runTasks, type Task } from '../lib/tasks.mts'
import { readJest, readPlaywright, readTap } from '../lib/test-reports.mts'
import { quietExpo } from '../lib/web-build.mts'

const half = Math.max(1, Math.floor(cores / 2))
const phoneWorkers = 2
const command = (name: string, ...args: string[]) => [process.execPath, 'scripts/run.mjs', name, ...args]

export async function run(args: string[]) {
  flags(args, {}, 'npm test')
  const CHROMIUM = await findChromium()
  const results = mkdtempSync(join(tmpdir(), 'tovenwick-test-'))
  const jest = join(results, 'jest.json')
  const journeys = join(results, 'journeys.json')
  // Minifying and bytecode prove nothing more, and take a quarter of the time.
  const bundle = 'expo export -p ios -p android --no-minify --no-bytecode'.split(' ')
  const onPhone = (platform: string): Task => {
    const report = join(results, `${platform}.json`)
    const options = ['--ci', '--silent', `--maxWorkers=${phoneWorkers}`, '--json', `--outputFile=${report}`]
    return {
      name: `journeys on ${platform}`,
      command: command('phones', '--selectProjects', platform, ...options),
      cores: phoneWorkers,
      read: () => readJest(report, `${platform}: `),
    }
  }

  // What others wait for comes first.
  const tasks: Task[] = [
    { name: 'browser app', command: command('build'), cores: half },
    {
      name: 'journeys',
      after: 'browser app',
      // They often wait, so one more fits in.
      command: command('journeys', '--reporter=list,json', `--workers=${half + 1}`),
      env: { CHROMIUM, PLAYWRIGHT_JSON_OUTPUT_NAME: journeys },
      cores: half,
      read: () => readPlaywright(journeys),
    },
    onPhone('iOS'),
    onPhone('Android'),
    {
      name: 'logic tests',
      command: ['jest', '--ci', '--silent', `--maxWorkers=${half}`, '--json', `--outputFile=${jest}`],
      cores: half,
      read: () => readJest(jest),
    },
    {
      name: 'sandbox and tools',
      command: ['node', '--test', '--test-reporter=tap', '{sandbox,scripts}/**/*.test.mts'],
      cores: 2,
      read: readTap,
    },
    {
      name: 'phone apps',
      command: [...bundle, '--max-workers', String(half), '--output-dir', join(results, 'phones')],
      env: quietExpo,
      cores: half,
    },
    ...checks,
  ]
  try {
    return conclude(await runTasks(tasks))
  } finally {
    rmSync(results, { recursive: true, force: true })
  }
}
