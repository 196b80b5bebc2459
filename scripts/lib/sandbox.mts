import { Stop } from './say.mts'
import { start } from './processes.mts'

/** Starts the sandbox with the built app in `dist` on it. It stays silent until it listens. */
export async function startSandbox(port: number, dist: string) {
  let log = ''
  const listening = Promise.withResolvers<void>()
  const { child, ended } = start([process.execPath, 'sandbox/main.mts'], {
    env: { PORT: String(port), DIST: dist },
    onText: (text) => {
      log = `${log}${text}`.slice(-20_000)
      if (!/warning/i.test(text)) listening.resolve()
    },
  })
  void ended.then(() => listening.resolve())
  await listening.promise
  if (child.exitCode !== null) throw new Stop(`The sandbox could not start.\n${log.trim()}`)
  return { address: `http://localhost:${port}`, child, ended, log: () => log }
}
