import { existsSync, statSync } from 'node:fs'
import { join, resolve } from 'node:path'
import files from '@fastify/static'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'

/** Where the built app's files lie. Elsewhere a dot belongs to an address, as in a search for "1.5kg". */
const builtFiles = /^\/((_expo|assets)\/.*|[^/]+\.\w+)$/
const services = /^\/(api|bank|cms|cdn|3ds|idp|paypal|web|telemetry|sandbox)(\/|$)/

/** As strict as a careful host is: no script stands in a page, and none comes from elsewhere. */
const policy = "script-src 'self' 'wasm-unsafe-eval'; object-src 'none'; base-uri 'none'"

/** Serves the built browser app: its files, and its one page for every other address. */
export async function serveApp(app: FastifyInstance, folder?: string) {
  const root = resolve(folder ?? 'dist')
  await app.register(files, { root, serve: false, preCompressed: true })

  return (request: FastifyRequest, reply: FastifyReply) => {
    const path = decodeURI(request.url.split('?')[0] ?? '')
    if (!folder || request.method !== 'GET' || services.test(path)) return undefined
    void reply.header('content-security-policy', policy)
    const file = join(root, path)
    if (file.startsWith(root) && existsSync(file) && statSync(file).isFile())
      // Names below that folder change with their content.
      return path.startsWith('/_expo/static/')
        ? reply.sendFile(path.slice(1), { maxAge: '365d', immutable: true })
        : reply.sendFile(path.slice(1))
    return builtFiles.test(path) ? undefined : reply.sendFile('index.html')
  }
}
