import { readFileSync } from 'node:fs'

import type { Result } from './tasks.mts'

const read = <T,>(file: string) => JSON.parse(readFileSync(file, 'utf8')) as T

interface JestReport {
  numPassedTests: number
  testResults: {
    name: string
    status: string
    assertionResults: { fullName: string; status: string }[]
  }[]
}

/** `where` tells runs of the same tests apart. */
export function readJest(file: string, where = ''): Result {
  const { numPassedTests: passed, testResults } = read<JestReport>(file)
  const failures = testResults.flatMap(({ name, status, assertionResults }) => {
    const failed = assertionResults.filter((test) => test.status === 'failed').map((test) => test.fullName)
    const path = name.replace(`${process.cwd()}/`, '')
    if (status === 'failed' && !failed.length) return [`${where}${path} (doesn't run)`]
    return failed.map((title) => `${where}${path}: ${title}`)
  })
  return { passed, failures }
}

interface Suite {
  file: string
  suites?: Suite[]
  specs: { title: string; ok: boolean }[]
}

const specsOf = ({ file, suites = [], specs }: Suite): (Suite['specs'][number] & { name: string })[] => [
  ...specs.map((spec) => ({ ...spec, name: `journeys/${file}: ${spec.title}` })),
  ...suites.flatMap(specsOf),
]

export function readPlaywright(file: string): Result {
  const specs = read<{ suites: Suite[] }>(file).suites.flatMap(specsOf)
  const failures = specs.filter(({ ok }) => !ok).map(({ name }) => name)
  return { passed: specs.length - failures.length, failures }
}

/** What Node's own test runner prints with the reporter "tap". */
export function readTap(log: string): Result {
  const passed = Number(/^# pass (\d+)$/m.exec(log)?.[1] ?? 0)
  // A file's line repeats what failed in it; what is indented deepest is the test itself.
  const lines = [...log.matchAll(/^( *)not ok \d+ - (.*)$/gm)]
  const failures = lines.flatMap(([, indent = '', title = ''], index) =>
    (lines[index - 1]?.[1] ?? '').length > indent.length ? [] : [title],
  )
  return { passed, failures }
}
