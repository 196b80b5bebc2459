/*
 * Serves the pages, the icon and the PDF documents that the app links to, and the two-step content
 * service. Legal texts are found by their path, and other paths get a plain page titled after
 * their last part. The content routes share one numbering, taken from the order of the keys in
 * legacyPages.
 */
import { legacyPages } from '../content/legacy-pages.mts'
import { legalDocuments } from '../content/legal.mts'
import { pdf } from '../content/pdf.mts'
import { chatPage, legalPage, plainPage } from '../content/web-pages.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { drawProp } from '../pictures/scenes.mts'

const titleOf = (path: string) => {
  // "help/delivery-costs" becomes "Delivery costs".
  const words = path.split('/').at(-1)?.replaceAll('-', ' ') ?? ''
  return words.charAt(0).toUpperCase() + words.slice(1)
}

export default defineRouter((app) => {
  app.get<{ Params: { '*': string }; Querystring: { fromApp?: string } }>('/web/*', (request, reply) => {
    // One closing slash is dropped, so "support/live-chat/" still reaches the chat page.
    const path = request.params['*'].replace(/\/$/, '')
    const document = legalDocuments[path]
    void reply.type('text/html')
    if (document) return reply.send(legalPage(document, request.query.fromApp === 'true'))
    return reply.send(path === 'support/live-chat' ? chatPage() : plainPage(titleOf(path)))
  })

  app.get('/favicon.ico', (_request, reply) => reply.type('image/svg+xml').send(drawProp('paw')))
  app.get<{ Params: { name: string } }>('/cdn/documents/:name', (request, reply) =>
    reply.type('application/pdf').send(pdf(titleOf(request.params.name.replace(/\.pdf$/, '')))),
  )

  // The older content service finds a page's number by its slug, then lists the blocks of that number.
  app.get<{ Querystring: { contentUrl?: string } }>('/cms/content', (request) => {
    const slug = request.query.contentUrl?.replace(/^\/content\//, '') ?? ''
    // An unknown slug gives -1 here and an empty list below, not an error.
    const index = Object.keys(legacyPages(request.host)).indexOf(slug)
    return index < 0 ? [] : [{ contentLink: { id: index + 1 }, name: slug }]
  })
  app.get<{ Params: { id: string } }>('/cms/content/:id/children', (request) => {
    // Undoes the + 1 of the lookup: id 1 is the first page. An id of 0 or one that isn't a number
    // finds nothing and is refused.
    const page = Object.values(legacyPages(request.host))[Number(request.params.id) - 1]
    if (!page) throw notFound('The page')
    return Object.entries(page).map(([contentName, block]) => ({ contentName, ...block }))
  })
})
