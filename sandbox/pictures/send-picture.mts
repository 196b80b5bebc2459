import { renderAsync } from '@resvg/resvg-js'
import type { FastifyReply } from 'fastify'

const photographs = new Map<string, Promise<Buffer>>()

const photograph = async (drawing: string) =>
  (await renderAsync(drawing, { font: { loadSystemFonts: false } })).asPng()

/**
 * Answers with a drawing, as pixels unless the name asks for a drawing: phones show no others, and a page pays for
 * each drawing what it pays for a document.
 */
export async function sendPicture(reply: FastifyReply, name: string, drawing: string) {
  if (name.endsWith('.svg')) return reply.type('image/svg+xml').send(drawing)
  const made = photographs.get(drawing) ?? photograph(drawing)
  photographs.set(drawing, made)
  return reply.type('image/png').send(await made)
}
