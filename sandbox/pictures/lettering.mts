/*
 * Turns text into SVG markup made of glyph outlines, so a picture shows its words without an
 * installed font. letterBlock breaks the text with wrap and hands each line to letter; both rely
 * on measure, which counts widths in ems, so a width times a size gives drawing units. Fonts are
 * read from disk on first use and kept in one map shared by all calls.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

import { readFont, type Font } from './font-outlines.mts'

const faces = {
  semibold: '600SemiBold/Nunito_600SemiBold.ttf',
  bold: '800ExtraBold/Nunito_800ExtraBold.ttf',
  black: '900Black/Nunito_900Black.ttf',
  italic: '800ExtraBold_Italic/Nunito_800ExtraBold_Italic.ttf',
}
export type Face = keyof typeof faces

const fonts = new Map<Face, Font>()
const fontOf = (face: Face): Font => {
  const known = fonts.get(face)
  if (known) return known
  const path = createRequire(import.meta.url).resolve(`@expo-google-fonts/nunito/${faces[face]}`)
  const font = readFont(readFileSync(path))
  fonts.set(face, font)
  return font
}

export type Lettering = {
  x: number
  y: number
  size: number
  fill: string
  face?: Face
  anchor?: 'start' | 'middle' | 'end'
  /** Wider text is drawn smaller until it fits. */
  maxWidth?: number
  /** Extra room between letters, in shares of the size. */
  tracking?: number
  opacity?: number
}

/**
 * The sum starts at minus one tracking because the extra room belongs between letters only: three
 * letters get two gaps.
 */
const measure = (text: string, face: Face, tracking: number): number => {
  const font = fontOf(face)
  return Array.from(text).reduce(
    (sum, character) => sum + font.glyph(character).advance / font.unitsPerEm + tracking,
    -tracking,
  )
}

/** One line of words as outlines; `y` is the base line. */
export const letter = (text: string, options: Lettering): string => {
  const {
    face = 'black',
    anchor = 'middle',
    tracking = 0,
    maxWidth = Infinity,
    x,
    y,
    fill,
    opacity,
  } = options
  const font = fontOf(face)
  const width = measure(text, face, tracking)
  // Text 5 ems wide at size 100 with a maxWidth of 400 comes out at size 80; the floor of 0.01
  // keeps empty text from dividing by zero.
  const size = Math.min(options.size, maxWidth / Math.max(width, 0.01))
  const start = anchor === 'start' ? x : x - (width * size) / (anchor === 'middle' ? 2 : 1)
  const scale = size / font.unitsPerEm
  let cursor = 0
  const shapes = Array.from(text).map((character) => {
    const { path, advance } = font.glyph(character)
    // Positions are rounded only when written, so errors do not add up along the line; a glyph
    // without a path still moves the cursor.
    const at = cursor
    cursor += advance + tracking * font.unitsPerEm
    return path ? `<path transform="translate(${Math.round(at)})" d="${path}"/>` : ''
  })
  // Font outlines count y upwards and SVG counts it downwards, hence the negative vertical scale.
  const transform = `translate(${start.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(5)} ${(-scale).toFixed(5)})`
  return `<g fill="${fill}"${opacity ? ` opacity="${opacity}"` : ''} transform="${transform}">${shapes.join('')}</g>`
}

const wrap = (text: string, face: Face, size: number, maxWidth: number): string[] => {
  const lines: string[] = []
  for (const word of text.split(' ')) {
    const longer = lines.length > 0 ? `${lines.at(-1)} ${word}` : word
    // A word too wide for any line still gets a line of its own, which letter then shrinks to
    // maxWidth.
    if (lines.length > 0 && measure(longer, face, 0) * size <= maxWidth) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines
}

/** Words over as many lines as they need, at most `maxLines`; the text shrinks rather than being cut. */
export const letterBlock = (
  text: string,
  options: Lettering & { maxWidth: number; maxLines?: number; leading?: number },
): string => {
  const { face = 'black', maxWidth, maxLines = 2, leading = 1.08 } = options
  let size = options.size
  let lines = wrap(text, face, size, maxWidth)
  while (lines.length > maxLines && size > 8) {
    size *= 0.92
    lines = wrap(text, face, size, maxWidth)
  }
  // `y` is the middle of the block's base lines: two lines at size 50 with leading 1.08 land 27
  // above and 27 below it.
  const top = options.y - ((lines.length - 1) * size * leading) / 2
  return lines
    .map((line, index) => letter(line, { ...options, size, y: top + index * size * leading }))
    .join('')
}
