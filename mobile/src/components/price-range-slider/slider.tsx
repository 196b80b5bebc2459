import { latePart } from '../late-part/late-part'
import { View } from '../view/view'
import type { SliderProps } from './types'

const RangeTrack = latePart(async () => (await import('./parts/range-track')).default)

/** A slider with two thumbs that chooses a range. */
export const Slider = (props: SliderProps) => (
  <View minHeight={44}>
    <RangeTrack {...props} />
  </View>
)
