/**
 * Reads letter shapes out of a TrueType font. A picture shown as an image can't use the page's fonts, so
 * the words on the packs are drawn as outlines.
 */

type Point = { x: number; y: number; onCurve: boolean }
/**
 * A closed loop: the last point joins the first, which is not repeated here.
 */
type Contour = Point[]

/**
 * To draw at a given size, multiply path and advance by size / unitsPerEm: with 1000 units and
 * size 50, an advance of 600 moves on by 30. SVG counts y downwards, so the path has to be flipped
 * as well.
 */
export type Font = {
  unitsPerEm: number
  /** The outline of a character in font units, y upwards, and how far to move on. */
  glyph: (character: string) => { path: string; advance: number }
}

/**
 * Collects where each table starts, as offsets from the start of the file. A table is only missed
 * when it is asked for, and the error then names it.
 */
const readTables = (data: DataView) => {
  const tables = new Map<string, number>()
  for (let index = 0; index < data.getUint16(4); index += 1) {
    // The records follow a 12-byte header and take 16 bytes each, with the offset 8 bytes in; the
    // third record starts at 44.
    const record = 12 + index * 16
    const tag = String.fromCharCode(...[0, 1, 2, 3].map((offset) => data.getUint8(record + offset)))
    tables.set(tag, data.getUint32(record + 8))
  }
  return (tag: string) => {
    const offset = tables.get(tag)
    if (offset === undefined) throw new Error(`The font has no table "${tag}"`)
    return offset
  }
}

/** Character code to glyph number, from the format 4 table that every such font carries. */
const readCharacterMap = (data: DataView, cmap: number) => {
  // The offsets in these 8-byte records count from the start of cmap, not from the start of the
  // file.
  const starts = Array.from(
    { length: data.getUint16(cmap + 2) },
    (_, index) => cmap + data.getUint32(cmap + 8 + index * 8),
  )
  const table = starts.find((start) => data.getUint16(start) === 4)
  if (table === undefined) throw new Error('The font has no format 4 character map')
  // The segment count is stored doubled, which is also the length in bytes of each of the four
  // arrays that follow. With 8, they start at 14, 24, 32 and 40; the extra 2 after the first is
  // padding.
  const doubledCount = data.getUint16(table + 6)
  const [ends, begins] = [table + 14, table + 16 + doubledCount]
  const [deltas, ranges] = [begins + doubledCount, begins + doubledCount * 2]
  return (code: number) => {
    for (let segment = 0; segment < doubledCount; segment += 2) {
      // Segments are sorted by their last code, so the first one that ends at or after the code is
      // the only candidate. If it begins later, the code falls in a gap and gets glyph 0, the
      // font's sign for a missing character.
      if (code > data.getUint16(ends + segment)) continue
      const begin = data.getUint16(begins + segment)
      if (code < begin) return 0
      const delta = data.getUint16(deltas + segment)
      const range = data.getUint16(ranges + segment)
      // The sum wraps at 65536, which lets a delta act as a negative number: code 65 with delta
      // 65500 gives glyph 29.
      if (range === 0) return (code + delta) & 0xffff
      // The range offset counts bytes from its own place in the array, so that address is part of
      // the sum.
      const glyph = data.getUint16(ranges + segment + range + (code - begin) * 2)
      return glyph === 0 ? 0 : (glyph + delta) & 0xffff
    }
    // Reached by codes beyond the last segment, such as emoji above 65535.
    return 0
  }
}

/**
 * Reads the parts in the order in which they are stored: contour ends, instructions, flags, all x
 * values, all y values. One cursor runs through them, since the length of each part is known only
 * after the one before it has been read.
 */
const readSimpleGlyph = (data: DataView, start: number, contourCount: number): Contour[] => {
  const ends = Array.from({ length: contourCount }, (_, index) => data.getUint16(start + 10 + index * 2))
  const pointCount = (ends.at(-1) ?? -1) + 1
  let cursor = start + 10 + contourCount * 2
  // Skips the hinting instructions: two bytes for their length, then the instructions themselves.
  cursor += 2 + data.getUint16(cursor)
  const flags: number[] = []
  while (flags.length < pointCount) {
    const flag = data.getUint8(cursor++)
    // Bit 8 means that the next byte says how many more points share this flag, so a 3 there makes
    // four points in all.
    const repeats = flag & 8 ? data.getUint8(cursor++) : 0
    for (let copy = 0; copy <= repeats; copy += 1) flags.push(flag)
  }
  // Each value is a step from the previous point. With the short bit the step is one byte and the
  // other bit gives its sign; without it, the other bit means no change and its absence a signed
  // 16-bit step. Steps of 10, none and -4 give 10, 10, 6.
  const readAxis = (shortBit: number, sameBit: number) => {
    let value = 0
    return flags.map((flag) => {
      if (flag & shortBit) value += flag & sameBit ? data.getUint8(cursor++) : -data.getUint8(cursor++)
      else if (!(flag & sameBit)) {
        value += data.getInt16(cursor)
        cursor += 2
      }
      return value
    })
  }
  // The x values have to be read before the y values, because both calls move the shared cursor.
  const xs = readAxis(2, 16)
  const ys = readAxis(4, 32)
  const points = flags.map((flag, index) => ({
    x: xs[index] ?? 0,
    y: ys[index] ?? 0,
    onCurve: (flag & 1) === 1,
  }))
  // Ends are the indexes of last points, so ends 3 and 7 give points 0 to 3 and 4 to 7.
  return ends.map((end, index) => points.slice((ends[index - 1] ?? -1) + 1, end + 1))
}

/** TrueType leaves out the on-curve point half-way between two control points. */
const contourPath = (contour: Contour): string => {
  // Puts the missing point back, also between the last point and the first. Control points at 0, 0
  // and 10, 20 get 5, 10 between them, so each curve has exactly one control point.
  const full = contour.flatMap((point, index) => {
    const next = contour[(index + 1) % contour.length] ?? point
    if (point.onCurve || next.onCurve) return [point]
    return [point, { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2, onCurve: true }]
  })
  // A path has to start on the curve. Even a contour made of control points alone has such a point
  // by now, thanks to the midpoints.
  const first = full.findIndex((point) => point.onCurve)
  // The starting point is repeated at the end, so a control point in last place still has an end
  // point for its curve.
  const ring = [...full.slice(first), ...full.slice(0, first + 1)]
  const number = (value: number) => String(Math.round(value))
  return ring
    .map((point, index) => {
      const text = `${number(point.x)} ${number(point.y)}`
      if (index === 0) return `M${text}`
      if (!point.onCurve) return `Q${text}`
      // A point after a control point completes the Q already written. Points 0 0, a control at 5
      // 10, and 10 0 become M0 0Q5 10 10 0L0 0Z.
      return ring[index - 1]?.onCurve ? `L${text}` : ` ${text}`
    })
    .join('')
    .concat('Z')
}

export const readFont = (file: Uint8Array): Font => {
  // The array may be a window on a larger buffer, as small Node buffers are, so its offset and
  // length have to be passed on.
  const data = new DataView(file.buffer, file.byteOffset, file.byteLength)
  const table = readTables(data)
  // These tables are looked up at once, so a font without glyf outlines fails here and not at its
  // first letter.
  const [head, glyf, loca, hmtx] = [table('head'), table('glyf'), table('loca'), table('hmtx')]
  const longOffsets = data.getInt16(head + 50) === 1
  const metricCount = data.getUint16(table('hhea') + 34)
  const glyphOf = readCharacterMap(data, table('cmap'))
  // The short form stores half the offset: 150 stands for byte 300.
  const offsetOf = (glyph: number) =>
    longOffsets ? data.getUint32(loca + glyph * 4) : data.getUint16(loca + glyph * 2) * 2

  const contoursOf = (glyph: number): Contour[] => {
    // Equal neighbouring offsets mark a glyph without an outline, such as a space. The table has
    // one entry more than there are glyphs, so the last glyph has a neighbour too.
    if (offsetOf(glyph) === offsetOf(glyph + 1)) return []
    const start = glyf + offsetOf(glyph)
    const contourCount = data.getInt16(start)
    // A negative count marks a glyph put together from other glyphs, as an accented letter often
    // is.
    if (contourCount >= 0) return readSimpleGlyph(data, start, contourCount)
    const parts: Contour[] = []
    let cursor = start + 10
    for (let more = true; more;) {
      const flags = data.getUint16(cursor)
      const part = data.getUint16(cursor + 2)
      // Wide offsets take two bytes each and make the record 8 bytes long; narrow ones make it 6.
      const wide = (flags & 1) === 1
      const dx = wide ? data.getInt16(cursor + 4) : data.getInt8(cursor + 4)
      const dy = wide ? data.getInt16(cursor + 6) : data.getInt8(cursor + 5)
      cursor += wide ? 8 : 6
      if (flags & 8) cursor += 2
      else if (flags & 64) cursor += 4
      else if (flags & 128) cursor += 8
      // A part may itself be composed, hence the recursion. The points are copied with their shift
      // added.
      parts.push(
        ...contoursOf(part).map((contour) =>
          contour.map((point) => ({ ...point, x: point.x + dx, y: point.y + dy })),
        ),
      )
      more = (flags & 32) !== 0
    }
    return parts
  }

  // Each character is worked out once for each font read, and later calls return the same object.
  const glyphs = new Map<string, { path: string; advance: number }>()
  return {
    unitsPerEm: data.getUint16(head + 18),
    glyph: (character) => {
      const known = glyphs.get(character)
      if (known) return known
      // Only the first code point counts, and an empty string is treated as a space.
      const glyph = glyphOf(character.codePointAt(0) ?? 32)
      // Glyphs past the last metric share its advance, so a fixed-width font can store just one.
      const advance = data.getUint16(hmtx + Math.min(glyph, metricCount - 1) * 4)
      const result = { path: contoursOf(glyph).map(contourPath).join(''), advance }
      glyphs.set(character, result)
      return result
    },
  }
}
