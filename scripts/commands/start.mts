import { openPort, wantedPort } from '../lib/ports.mts'
import { startSandbox } from '../lib/sandbox.mts'
import { flags, say } from '../lib/say.mts'
import { webBuild } from '../lib/web-build.mts'

export async function run(args: string[]) {
  const { port } = flags(args, { port: { type: 'string' } }, 'npm start [-- --port 4000]').values
  const wanted = wantedPort(port, 4000)
  const dist = await webBuild()
  const sandbox = await startSandbox(await openPort(wanted), dist)
  say(`\nTovenwick is open at ${sandbox.address}\nCtrl-C closes it.`)
  const code = await sandbox.ended
  say(`The sandbox ended.\n${sandbox.log().trim()}`)
  return code
}
