/*
 * Builds a whole PNG in memory: one row of grey bytes is filled column by column, repeated for the
 * full height, compressed and wrapped in chunks that each carry length, type, data and checksum.
 */
import { crc32, deflateSync } from 'node:zlib'

const chunk = (type: string, data: Buffer) => {
  // The checksum covers type and data together, while the length counts the data alone.
  const body = Buffer.concat([Buffer.from(type), data])
  const length = Buffer.alloc(4)
  const check = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  check.writeUInt32BE(crc32(body))
  return Buffer.concat([length, body, check])
}

/** A black and white picture; `isBlack` is asked for each column. */
export function stripedPng(width: number, height: number, isBlack: (x: number) => boolean) {
  const header = Buffer.alloc(13)
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  header[8] = 8 // bits for each grey value
  const row = Buffer.alloc(width + 1, 255)
  row[0] = 0 // no filter
  for (let x = 0; x < width; x++) if (isBlack(x)) row[x + 1] = 0
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(Array.from({ length: height }, () => row)))),
    chunk('IEND', Buffer.alloc(0)),
  ])
}
