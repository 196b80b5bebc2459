/*
 * Draws a pet, renders it to PNG and returns it as base64 with a file name, keeping each result in
 * one map for later calls.
 */
import { Resvg } from '@resvg/resvg-js'

import { drawScene, type Actor } from '../pictures/scenes.mts'

const taken = new Map<string, { content: string; name: string }>()

/** A pet's photo as an owner would upload it. */
export const petPhoto = (name: string, colour: string, pet: Actor) => {
  // The name alone is the key: a second call with another colour or pet returns the first photo.
  const known = taken.get(name)
  if (known) return known
  const drawing = drawScene({ width: 360, height: 360, colour, cast: [pet] })
  const png = new Resvg(drawing, { font: { loadSystemFonts: false } }).render().asPng()
  const photo = { content: png.toString('base64'), name: `${name}.png` }
  taken.set(name, photo)
  return photo
}
