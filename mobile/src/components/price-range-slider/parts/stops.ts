import type { PriceRange, SliderProps } from '../types'

type Scale = Pick<SliderProps, 'min' | 'max' | 'increment'>

/** The highest value that the slider reaches from `min` in whole increments. */
export const lastStop = ({ min, max, increment = 1 }: Scale) =>
  min + Math.floor((max - min) / increment + 1e-9) * increment

/** Where the thumbs stand: a value on no stop puts its thumb at the end. */
export function placeThumbs({
  values: [from, to],
  min,
  max,
  increment = 1,
}: Omit<SliderProps, 'onChange'>): PriceRange {
  const last = lastStop({ min, max, increment })
  const isStop = (value: number) => {
    const steps = (value - min) / increment
    return value >= min && value <= last && Math.abs(steps - Math.round(steps)) < 1e-9
  }
  if (!isStop(from)) return [min, last]
  return [from, isStop(to) && to > from ? to : last]
}

/** The range before a finger took the nearest thumb, at a place between 0, the track's left end, and 1. */
export type Grip = { range: PriceRange; place: number }

/** The range once that finger has moved by a part of the track. The thumbs stay one stop apart. */
export function dragThumb(scale: Scale, { range: [from, to], place }: Grip, distance: number): PriceRange {
  const { min, increment = 1 } = scale
  const last = lastStop(scale)
  const length = last - min
  const follow = (price: number) => {
    const steps = Math.round((price + distance * length - min) / increment)
    return Number((min + steps * increment).toFixed(2))
  }
  return min + place * length < (from + to) / 2
    ? [Math.max(min, Math.min(follow(from), to - increment)), to]
    : [from, Math.min(last, Math.max(follow(to), from + increment))]
}
