// Installs packages when the installed ones aren't those of package-lock.json. Runs on any Node from 20 on.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'

export const ownNode = (root) =>
  join(root, 'node_modules', 'node', 'bin', process.platform === 'win32' ? 'node.exe' : 'node')

const packagesOf = (file) => JSON.parse(readFileSync(file, 'utf8')).packages

/** npm keeps its own record of what it installed; packages for other systems are rightly absent from it. */
export function isInstalled(root) {
  const record = join(root, 'node_modules', '.package-lock.json')
  if (!existsSync(record) || !existsSync(ownNode(root))) return false
  const installed = packagesOf(record)
  return Object.entries(packagesOf(join(root, 'package-lock.json'))).every(
    ([path, wanted]) =>
      path === '' ||
      installed[path]?.version === wanted.version ||
      (!installed[path] && (wanted.optional || wanted.devOptional)),
  )
}

export function install(root) {
  if (isInstalled(root)) return
  process.stdout.write('Installing packages...\n')
  const first = !existsSync(join(root, 'node_modules'))
  // The project's own Node is among what is replaced, so the machine's has to do this.
  const PATH = (process.env.PATH ?? '')
    .split(delimiter)
    .filter((folder) => !folder.includes('node_modules'))
    .join(delimiter)
  const args = [
    ...(first ? ['ci'] : ['install', '--no-save']),
    '--prefer-offline',
    '--no-audit',
    '--no-fund',
    '--loglevel=error',
  ]
  const npm = spawnSync('npm', args, {
    cwd: root,
    env: { ...process.env, PATH },
    stdio: ['ignore', 'pipe', 'pipe'],
    encoding: 'utf8',
    shell: process.platform === 'win32',
  })
  if (npm.status === 0 && existsSync(ownNode(root))) return
  const said = `${npm.error?.message ?? ''}${npm.stdout ?? ''}${npm.stderr ?? ''}`.trim()
  const message = `Packages could not be installed (npm ${args.join(' ')}).\n${said}`
  throw Object.assign(new Error(message), { name: 'Stop' })
}
