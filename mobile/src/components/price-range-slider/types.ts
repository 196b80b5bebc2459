export type PriceRange = [from: number, to: number]

export type SliderProps = {
  values: PriceRange
  min: number
  max: number
  /** The distance between neighbouring stops. */
  increment?: number | undefined
  onChange: (range: PriceRange) => void
}
