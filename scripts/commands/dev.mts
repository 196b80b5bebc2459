import sandboxSettings from '../../sandbox/settings.json' with { type: 'json' }
import { openPort, wantedPort } from '../lib/ports.mts'
import { start } from '../lib/processes.mts'
import { startSandbox } from '../lib/sandbox.mts'
import { flags, say } from '../lib/say.mts'

export async function run(args: string[]) {
  const { port } = flags(args, { port: { type: 'string' } }, 'npm run dev [-- --port 4000]').values
  const chosen = await openPort(wantedPort(port, 4000))
  const sandbox = await startSandbox(0)
  const address = `http://localhost:${chosen}`
  say(`Tovenwick opens at ${address} and follows each saved file; its components are at ${address}/gallery`)
  say(`The sandbox is at ${sandbox.address}. Ctrl-C closes both.\n`)
  const expo = start(['expo', 'start', '--web', '--localhost', '--port', String(chosen)], {
    env: {
      ...sandboxSettings,
      ...process.env,
      EXPO_PUBLIC_SERVER: sandbox.address,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      BROWSER: 'none',
    },
  })
  return Promise.race([expo.ended, sandbox.ended.then((code) => (say(sandbox.log()), code))])
}
