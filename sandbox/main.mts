/*
 * Starts the sandbox server: PORT and DIST are checked before anything is built, then the outside
 * pages are opened, and only after that does the app listen on the local machine and print its
 * address.
 */
import { existsSync } from 'node:fs'
import { join } from 'node:path'

import { openOutsidePages } from './checkout/outside-pages.mts'
import { makeServer } from './core/server.mts'

const fail = (message: string): never => {
  process.stderr.write(`${message}\n`)
  process.exit(1)
}

const { PORT = '4000', DIST } = process.env
const port = Number(PORT)
if (!Number.isInteger(port) || port < 0 || port > 65_535)
  fail(`PORT must be a number up to 65535, not "${PORT}".`)
if (DIST && !existsSync(join(DIST, 'index.html'))) fail(`DIST names no built app: ${DIST} has no index.html.`)

const app = await makeServer({ dist: DIST })
try {
  await openOutsidePages(app)
  await app.listen({ port, host: '127.0.0.1' })
} catch (error) {
  const taken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE'
  fail(taken ? `Port ${port} is taken. Choose another with PORT, or 0 for any free one.` : String(error))
}
/**
 * With PORT 0 the system picks the port, so the printed number comes from the listening socket.
 */
const address = app.server.address()
process.stdout.write(`http://localhost:${typeof address === 'object' ? address?.port : port}\n`)

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void app.close())
