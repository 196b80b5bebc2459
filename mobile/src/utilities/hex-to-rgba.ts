/** A colour token at the given opacity; black when `hex` is no colour of three or six digits. */
export function hexToRGBA(hex: string, alpha: number): string {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(hex)?.[1] ?? '000000'
  const wide = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
  const channels = [0, 2, 4].map((start) => parseInt(wide.slice(start, start + 2), 16))
  return `rgba(${channels.join(', ')}, ${alpha})`
}
