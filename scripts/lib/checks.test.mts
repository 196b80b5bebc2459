import assert from 'node:assert/strict'
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { delimiter, dirname, join, resolve } from 'node:path'
import { after, before, test } from 'node:test'

import { checks } from './checks.mts'
import { start } from './processes.mts'

const house = mkdtempSync(join(tmpdir(), 'tovenwick-checks-'))

const write = (files: Record<string, string>) => {
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(house, path)), { recursive: true })
    writeFileSync(join(house, path), text)
  }
}

const line = (path: string, name = 'value') => `export { ${name} } from '${path}'\n`
const value = 'export const value = 1\n'

/** One file on each floor, each using the floor below it, and looking up for a type alone. */
const sound = {
  'index.ts': line('@/app/app'),
  'src/app/app.ts': line('@/navigation/container'),
  'src/navigation/container.ts': line('@/features/search/screens/list/list'),
  'src/features/search/screens/list/list.ts': line('@/components/price/price'),
  'src/components/price/price.ts': line('@/features/search/shop-slice'),
  'src/features/search/shop-slice.ts': line('@/store/hooks'),
  'src/store/hooks.ts': `export type { value as Value } from '@/app/app'\n${line('@/platform/clock')}`,
  'src/platform/clock/index.ts': line('pellory'),
  'mobile/src/index.ts': value,
  'sandbox/main.mts': value,
  'journeys/a.ts': value,
  'phone/a.ts': value,
  'scripts/a.mts': value,
}

const outcomes = async () => {
  const run = async ({ name, command, env }: (typeof checks)[number]) => {
    let log = ''
    const code = await start(command, { env, cwd: house, onText: (text) => (log += text) }).ended
    return [name, { code, log }] as const
  }
  return new Map(await Promise.all(checks.map(run)))
}

before(() => {
  process.env.PATH = `${resolve('node_modules/.bin')}${delimiter}${process.env.PATH ?? ''}`
  const settings = [
    '.oxlintrc.json',
    '.prettierrc',
    '.prettierignore',
    '.dependency-cruiser.cjs',
    'package.json',
  ]
  const types = ['tsconfig.json', 'tsconfig.ios.json', 'tsconfig.android.json', 'environment.d.ts']
  for (const file of [...settings, ...types]) cpSync(file, join(house, file))
  symlinkSync(resolve('node_modules'), join(house, 'node_modules'))
  write(sound)
})
after(() => rmSync(house, { recursive: true }))

test('a sound project passes every check', async () => {
  for (const [name, { code, log }] of await outcomes()) assert.equal(code, 0, `${name}\n${log}`)
})

/** In each check's name, what it has to find, and what only another one may see. */
const expected: Record<string, { found: string[]; unseen?: string[] }> = {
  'types for the browser': { found: ['wrong-web'], unseen: ['wrong-ios', 'wrong-android'] },
  'types for iOS': { found: ['wrong-ios'], unseen: ['wrong-web', 'wrong-android'] },
  'types for Android': { found: ['wrong-android'], unseen: ['wrong-web', 'wrong-ios'] },
  lint: {
    found: ['no-console', 'no-explicit-any', 'no-floating-promises', 'rules-of-hooks', 'filename-case'],
  },
  format: { found: ['src/platform/format.ts'] },
  'layers in the browser': {
    found: [
      'navigation-looks-up: src/navigation/up.ts',
      'screens-looks-up: src/features/search/screens/list/up.ts',
      'blocks-looks-up: src/components/price/up.ts',
      'data-looks-up: src/features/search/up.ts',
      'roles-looks-up: src/store/up.ts',
      'platform-looks-up: src/platform/up.ts',
      'design-system-looks-up: mobile/src/up.ts',
      'area-looks-up: src/features/customer/up.ts',
      'another-areas-screen: src/features/basket/screens/basket/basket.ts',
      'tools-in-the-app: src/api/tools.ts',
      'unresolved: src/platform/missing.ts',
      'unresolved: src/platform/for-phones.ts',
    ],
    unseen: ['for-browsers'],
  },
  'layers on phones': {
    found: ['platform-looks-up: src/platform/up.ts', 'unresolved: src/platform/for-browsers.ts'],
    unseen: ['for-phones'],
  },
  'rings in the browser': { found: ['src/platform/web-ring/index.web.ts'], unseen: ['phone-ring'] },
  'rings on phones': { found: ['src/platform/phone-ring/index.native.ts'], unseen: ['web-ring'] },
}

test('each check finds what is wrong on its platform', async () => {
  const twins = Object.fromEntries(
    ['web', 'ios', 'android'].flatMap((platform) => [
      [`src/platform/wrong-${platform}/twin.ts`, value],
      [`src/platform/wrong-${platform}/twin.${platform}.ts`, `export const value = 'text'\n`],
      [
        `src/platform/wrong-${platform}/user.ts`,
        `import { value } from './twin'\n\nexport const number: number = value\n`,
      ],
    ]),
  )
  write({
    ...twins,
    'src/platform/format.ts': 'export const   value = 1;\n',
    'src/platform/lint.ts': `import { useState } from 'react'

export const careless = (input: any, work: Promise<void>) => {
  console.log(input)
  work.then(() => {})
  if (input) useState(1)
}
`,
    'src/platform/WrongName.ts': value,
    'src/navigation/up.ts': line('@/app/app'),
    'src/features/search/screens/list/up.ts': line('@/navigation/container'),
    'src/components/price/up.ts': line('@/features/search/screens/list/list'),
    'src/features/search/up.ts': line('@/components/price/price'),
    'src/store/up.ts': line('@/features/search/shop-slice'),
    'src/platform/up.ts': line('@/store/hooks'),
    'mobile/src/up.ts': line('../../src/platform/clock/index'),
    'src/features/basket/screens/basket/basket.ts': line('@/features/search/screens/list/list'),
    'src/features/customer/up.ts': line('@/features/search/shop-slice'),
    'src/api/tools.ts': line('../../scripts/a.mts'),
    'src/platform/missing.ts': line('./nowhere'),
    'src/platform/for-phones.ts': line('./phone-only'),
    'src/platform/phone-only.native.ts': value,
    'src/platform/for-browsers.ts': line('./web-only'),
    'src/platform/web-only.web.ts': value,
    'src/platform/web-ring/index.ts': value,
    'src/platform/web-ring/index.web.ts': `${line('./other', 'other')}${value}`,
    'src/platform/web-ring/other.ts': line('./index', 'value as other'),
    'src/platform/phone-ring/index.ts': value,
    'src/platform/phone-ring/index.native.ts': `${line('./other', 'other')}${value}`,
    'src/platform/phone-ring/other.ts': line('./index', 'value as other'),
  })
  const results = await outcomes()
  assert.deepEqual([...results.keys()], Object.keys(expected))
  for (const [name, { found, unseen = [] }] of Object.entries(expected)) {
    const { code, log = '' } = results.get(name) ?? {}
    assert.notEqual(code, 0, name)
    for (const text of found) assert.ok(log.includes(text), `${name} should tell of ${text}\n${log}`)
    for (const text of unseen) assert.ok(!log.includes(text), `${name} should not see ${text}\n${log}`)
  }
})
