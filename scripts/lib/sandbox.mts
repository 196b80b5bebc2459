import { start } from './processes.mts'
import { Stop } from './say.mts'

/** Starts the sandbox with the built app in `dist` on it; port 0 is any free one. It prints its address when it listens. */
export async function startSandbox(port: number, dist?: string) {
  let log = ''
  const listening = Promise.withResolvers<string | undefined>()
  const { child, ended } = start([process.execPath, 'sandbox/main.mts'], {
    env: { PORT: String(port), DIST: dist },
    onText: (text) => {
      log = `${log}${text}`.slice(-20_000)
      const address = /^http:\/\/localhost:\d+$/m.exec(log)?.[0]
      if (address) listening.resolve(address)
    },
  })
  void ended.then(() => listening.resolve(undefined))
  const address = await listening.promise
  if (!address) throw new Stop(`The sandbox could not start.\n${log.trim()}`)
  return { address, child, ended, log: () => log }
}
