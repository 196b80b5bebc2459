import { createServer } from 'node:net'

import { say, Stop } from './say.mts'

const isFree = (port: number, host: string) =>
  new Promise<boolean>((resolve) => {
    const server = createServer()
    server.once('error', (error: NodeJS.ErrnoException) => resolve(error.code === 'EADDRNOTAVAIL'))
    server.listen({ port, host }, () => server.close(() => resolve(true)))
  })

/** The wanted port, or the next one that nobody listens on under either address of `localhost`. */
async function freePort(wanted: number) {
  for (let port = wanted; port < Math.min(wanted + 100, 65536); port++) {
    if ((await isFree(port, '127.0.0.1')) && (await isFree(port, '::1'))) return port
  }
  throw new Stop(`The ports from ${wanted} on are all taken. Choose another with --port.`)
}

/** The port that a person asks for, by `--port` or PORT, or else the usual one. */
export function wantedPort(flag: string | undefined, usual: number) {
  const asked = flag ?? process.env.PORT ?? String(usual)
  const wanted = /^\d+$/.test(asked) ? Number(asked) : 0
  if (wanted < 1 || wanted > 65535) throw new Stop(`"${asked}" is not a port: give a number from 1 to 65535.`)
  return wanted
}

export async function openPort(wanted: number) {
  const port = await freePort(wanted)
  if (port !== wanted) say(`Port ${wanted} is taken, so this is ${port}.`)
  return port
}
