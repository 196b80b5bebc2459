/*
 * Answers requests under /cdn/images by the extension of the path: .json gives an animation, .mp4
 * a stored WebM video, .pdf a generated document, and the rest a drawing. A drawing is made on
 * first request and then kept in a map that all requests share. The two other routes only redirect
 * to another path.
 */
import { existsSync } from 'node:fs'
import { readFile } from 'node:fs/promises'

import { brands } from '../catalogue/brands.mts'
import { slugOf } from '../catalogue/categories.mts'
import { animations } from '../content/animations.mts'
import { drawIcon } from '../content/icons.mts'
import { pdf } from '../content/pdf.mts'
import { pictures } from '../content/pictures.mts'
import { drawScene } from '../content/scenes.mts'
import { notFound } from '../core/refusal.mts'
import { defineRouter } from '../core/router.mts'
import { drawNamedPicture } from '../pictures/named-pictures.mts'
import { drawBrandLogo } from '../pictures/scenes.mts'
import { sendPicture } from '../pictures/send-picture.mts'

/**
 * Keyed by the path without its extension, so paw.png and paw.webp share one drawing.
 */
const drawn = new Map<string, string>()

/** Every name has a picture: the one made for it, or one that suits its words. */
function draw(name: string) {
  // A name outside both folders makes exec return null; the empty array then leaves folder
  // undefined and rest empty.
  const [, folder, rest = ''] = /^(icons|brands)\/(.+)$/.exec(name) ?? []
  const brand = folder === 'brands' && brands.find((known) => slugOf(known.name) === rest)
  if (brand) return drawBrandLogo(brand.name, brand.colours)
  const icon = folder === 'icons' && drawIcon(rest)
  if (icon) return icon
  const scene = pictures[name]
  return scene ? drawScene(scene) : drawNamedPicture(name)
}

export default defineRouter((app) => {
  app.get<{ Params: { '*': string } }>('/cdn/images/*', async (request, reply) => {
    const path = request.params['*']
    void reply.header('cache-control', 'public, max-age=86400')
    if (path.endsWith('.json')) {
      const make = animations[path]
      if (!make) throw notFound('The animation')
      return make()
    }
    if (path.endsWith('.mp4')) {
      // Each character other than a letter, digit or underscore becomes a dash, so dogs/first
      // walk.mp4 looks for dogs-first-walk.webm and no slash from the request reaches the file
      // path.
      const file = new URL(
        `../content/videos/${path.replace(/\.mp4$/, '').replace(/\W/g, '-')}.webm`,
        import.meta.url,
      )
      if (!existsSync(file)) throw notFound('The video')
      return reply.type('video/webm').send(await readFile(file))
    }
    if (path.endsWith('.pdf'))
      return reply.type('application/pdf').send(pdf(path.replace(/^.*\/|\.pdf$/g, '')))
    // Only the drawing is looked up without the extension; sendPicture still gets the full path.
    const name = path.replace(/\.\w+$/, '')
    const picture = drawn.get(name) ?? draw(name)
    drawn.set(name, picture)
    return sendPicture(reply, path, picture)
  })
  app.get<{ Params: { name: string } }>('/cdn/Content/generic-media/:name', (request, reply) =>
    reply.redirect(`/cdn/images/${request.params.name}`),
  )
  // The network's resized copies of a picture: a drawing has no pixels to save.
  app.get<{ Params: { '*': string } }>('/cdn-cgi/image/:size/*', (request, reply) =>
    reply.redirect(`/${request.params['*']}`),
  )
})
