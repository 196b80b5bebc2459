import { freePort } from '../../scripts/lib/ports.mts'
import { startSandbox } from '../../scripts/lib/sandbox.mts'
import { stop } from '../../scripts/lib/processes.mts'
import { webBuild } from '../../scripts/lib/web-build.mts'

/** One sandbox with the built app serves the whole run; each test has a session of its own on it. */
export default async function serve() {
  const sandbox = await startSandbox(await freePort(4300), await webBuild())
  process.env.JOURNEYS_URL = sandbox.address
  return () => stop(sandbox.child)
}
