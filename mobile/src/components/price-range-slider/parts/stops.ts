import type { PriceRange, SliderProps } from '../types'

/** The highest value that the slider reaches from `min` in whole increments. */
export const lastStop = ({ min, max, increment = 1 }: Pick<SliderProps, 'min' | 'max' | 'increment'>) =>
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
