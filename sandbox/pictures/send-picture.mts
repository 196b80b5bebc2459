import { renderAsync } from '@resvg/resvg-js'
import type { FastifyReply } from 'fastify'
import sharp from 'sharp'

const photographs = new Map<string, Promise<Buffer>>()

async function photograph(drawing: string, isWebp: boolean) {
  const photo = await renderAsync(drawing, { font: { loadSystemFonts: false } })
  if (!isWebp) return photo.asPng()
  const { width, height, pixels } = photo
  const raw = { width, height, channels: 4 } as const
  return sharp(pixels, { raw }).webp({ quality: 80, effort: 2 }).toBuffer()
}

/**
 * Answers with a drawing, as pixels unless the name asks for a drawing: phones show no others, and a page pays for
 * each drawing what it pays for a document. Whoever can read WebP gets a fifth of the bytes.
 */
export async function sendPicture(reply: FastifyReply, name: string, drawing: string) {
  if (name.endsWith('.svg')) return reply.type('image/svg+xml').send(drawing)
  const type = reply.request.headers.accept?.includes('image/webp') ? 'image/webp' : 'image/png'
  const key = type + drawing
  const made = photographs.get(key) ?? photograph(drawing, type === 'image/webp')
  photographs.set(key, made)
  return reply
    .type(type)
    .header('vary', 'Origin, Accept')
    .send(await made)
}
