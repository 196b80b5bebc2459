import type { Environment } from './processes.mts'
import type { Task } from './tasks.mts'

const cruise = (name: string, env: Environment): Task => ({
  name,
  command: [
    'depcruise',
    '--output-type',
    'err',
    'index.ts',
    'src',
    'mobile',
    'sandbox',
    'journeys',
    'phone',
    'scripts',
  ],
  env,
})

/** What `npm run check` proves. The phones and the browser read different files, so both are looked at. */
export const checks: Task[] = [
  { name: 'types for the browser', command: ['tsc', '-p', 'tsconfig.json'] },
  { name: 'types for iOS', command: ['tsc', '-p', 'tsconfig.ios.json'] },
  { name: 'types for Android', command: ['tsc', '-p', 'tsconfig.android.json'] },
  { name: 'lint', command: ['oxlint', '--type-aware'], cores: 2 },
  { name: 'format', command: ['prettier', '--check', '--cache', '--log-level=warn', '.'] },
  cruise('layers in the browser', { PLATFORM: 'web' }),
  cruise('layers on phones', { PLATFORM: 'phone' }),
  cruise('rings in the browser', { PLATFORM: 'web', RINGS: '1' }),
  cruise('rings on phones', { PLATFORM: 'phone', RINGS: '1' }),
]
