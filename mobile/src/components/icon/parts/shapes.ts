export type Shape = {
  d: string
  /** The shape's own colour. Without it the shape takes the icon's colour, or `standard` when the icon has none. */
  fill?: string
  standard?: string
  transform?: string
}

/** A word outlined at a size of 100, put in place at another. */
export const word = (d: string, x: number, y: number, size: number) => ({
  d,
  transform: `translate(${x} ${y}) scale(${size / 100})`,
})
