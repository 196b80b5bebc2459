import { spawn, type ChildProcess } from 'node:child_process'

const running = new Set<ChildProcess>()

/** Ends a program with everything that it started: each leads a process group of its own. */
export function stop(child: ChildProcess) {
  running.delete(child)
  if (!child.pid || child.exitCode !== null) return
  try {
    process.kill(process.platform === 'win32' ? child.pid : -child.pid, 'SIGTERM')
  } catch {
    // It ended by itself just now.
  }
}

process.on('exit', () => running.forEach(stop))
for (const [signal, code] of [
  ['SIGINT', 130],
  ['SIGTERM', 143],
  ['SIGHUP', 129],
] as const) {
  process.on(signal, () => process.exit(code))
}

export type Environment = Record<string, string | undefined>

interface Settings {
  env?: Environment
  cwd?: string
  /** Receives what the program prints; without it, that goes to the screen. */
  onText?: (text: string) => void
}

export function start([program = '', ...args]: string[], { env, cwd, onText }: Settings = {}) {
  const child = spawn(program, args, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', onText ? 'pipe' : 'inherit', onText ? 'pipe' : 'inherit'],
    detached: process.platform !== 'win32',
  })
  running.add(child)
  child.stdout?.setEncoding('utf8').on('data', onText ?? (() => {}))
  child.stderr?.setEncoding('utf8').on('data', onText ?? (() => {}))
  const ended = new Promise<number>((resolve) => {
    child.on('error', (error) => {
      onText?.(`${error.message}\n`)
      resolve(1)
    })
    child.on('close', (code) => {
      running.delete(child)
      resolve(code ?? 1)
    })
  })
  return { child, ended }
}
