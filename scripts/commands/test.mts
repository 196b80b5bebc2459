import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { checks } from '../lib/checks.mts'
import { findChromium } from '../lib/chromium.mts'
import { flags, say } from '../lib/say.mts'
import { cores, runTasks, type Task } from '../lib/tasks.mts'
import { quietExpo } from '../lib/web-build.mts'

const workers = String(Math.max(1, Math.floor(cores / 2)))

interface JestReport {
  numPassedTests: number
  numFailedTests: number
  numRuntimeErrorTestSuites: number
}

interface JourneysReport {
  stats: { expected: number; flaky: number; unexpected: number }
}

export async function run(args: string[]) {
  flags(args, {}, 'npm test')
  const CHROMIUM = await findChromium()
  const results = mkdtempSync(join(tmpdir(), 'tovenwick-test-'))
  const jest = join(results, 'jest.json')
  const journeys = join(results, 'journeys.json')

  // The longest chain comes first.
  const tasks: Task[] = [
    { name: 'browser app', command: [process.execPath, 'scripts/run.mjs', 'build'], cores: 3 },
    {
      name: 'logic tests',
      command: ['jest', '--ci', '--silent', `--maxWorkers=${workers}`, '--json', `--outputFile=${jest}`],
      cores: Number(workers),
      count: () => {
        const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = read<JestReport>(jest)
        return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites }
      },
    },
    {
      name: 'sandbox and tools',
      command: ['node', '--test', '--test-reporter=tap', '{sandbox,scripts}/**/*.test.mts'],
      cores: 2,
      count: (log) => ({ passed: summary(log, 'pass'), failed: summary(log, 'fail') }),
    },
    {
      name: 'journeys',
      after: 'browser app',
      command: ['playwright', 'test', '-c', 'journeys', '--reporter=list,json', `--workers=${workers}`],
      env: { CHROMIUM, PLAYWRIGHT_JSON_OUTPUT_NAME: journeys },
      cores: Number(workers),
      count: () => {
        const { expected, flaky, unexpected } = read<JourneysReport>(journeys).stats
        return { passed: expected + flaky, failed: unexpected }
      },
    },
    {
      name: 'phone apps',
      command: [
        'expo',
        'export',
        '-p',
        'ios',
        '-p',
        'android',
        '--output-dir',
        join(results, 'phones'),
        '--max-workers',
        '3',
      ],
      env: quietExpo,
      cores: 3,
    },
    ...checks,
  ]
  try {
    const { passed, failed } = await runTasks(tasks)
    say(`\n${passed} passed, ${failed} failed`)
    return failed ? 1 : 0
  } finally {
    rmSync(results, { recursive: true, force: true })
  }
}

const summary = (log: string, name: string) =>
  Number(log.match(new RegExp(`^# ${name} (\\d+)$`, 'm'))?.[1] ?? 0)
const read = <T,>(file: string) => JSON.parse(readFileSync(file, 'utf8')) as T
