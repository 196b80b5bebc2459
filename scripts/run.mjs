// The way into every command (`npm start` is `node scripts/run.mjs start`). It runs on any Node from 20 on:
// it installs what is missing and hands over to scripts/commands/<name>.mts on the project's own Node.
import { spawn } from 'node:child_process'
import { existsSync, readdirSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

import { install, ownNode } from './install.mjs'

const root = fileURLToPath(new URL('..', import.meta.url))
const bin = join(root, 'node_modules', '.bin')
const [name = '', ...args] = process.argv.slice(2)

/** A message for the person at the keyboard is printed alone; anything else is a fault of ours and shows where. */
const fail = (error) => {
  process.stderr.write(`${error?.name === 'Stop' ? error.message : (error?.stack ?? error)}\n`)
  process.exit(1)
}

// npm passes a signal only to the shell between itself and this process: end when that shell is gone.
const parent = process.ppid
setInterval(() => process.ppid !== parent && process.kill(process.pid, 'SIGTERM'), 500).unref()

// Node's remarks on how a file was read are of no use to the person at the keyboard.
process.removeAllListeners('warning')

try {
  process.chdir(root)
  const names = readdirSync(join(root, 'scripts', 'commands')).map((file) => file.replace('.mts', ''))
  if (!names.includes(name)) {
    const said = name ? `There is no command "${name}".` : 'Which command?'
    throw Object.assign(new Error(`${said} There are: ${names.join(', ')}.`), { name: 'Stop' })
  }
  install(root)
  if (!process.env.PATH?.startsWith(bin)) process.env.PATH = `${bin}${delimiter}${process.env.PATH ?? ''}`
  if (Number.parseInt(process.versions.node, 10) >= 24) {
    const { run } = await import(`./commands/${name}.mts`)
    process.exitCode = (await run(args)) ?? 0
  } else {
    const node = ownNode(root)
    if (!existsSync(node)) throw new Error(`${node} is missing`)
    const child = spawn(node, [fileURLToPath(import.meta.url), name, ...args], { stdio: 'inherit' })
    // Ctrl-C reaches the child by itself; a signal sent to this process alone has to be passed on.
    process.on('SIGINT', () => {})
    for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal))
    child.on('exit', (code, signal) => process.exit(code ?? (signal === 'SIGINT' ? 130 : 143)))
  }
} catch (error) {
  fail(error)
}
