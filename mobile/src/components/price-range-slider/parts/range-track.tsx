import { RangeSlider } from '@react-native-assets/slider'
import { colours } from '../../../tokens/colours'
import type { SliderProps } from '../types'
import { lastStop, placeThumbs } from './stops'

/** The two-thumb slider itself. It is heavy, so it is loaded when first drawn. */
export default function RangeTrack({ onChange, ...scale }: SliderProps) {
  const { min, increment = 1 } = scale
  return (
    <RangeSlider
      range={placeThumbs(scale)}
      minimumValue={min}
      maximumValue={lastStop(scale)}
      step={increment}
      onValueChange={(range) => onChange(range)}
      thumbSize={20}
      thumbTintColor="white"
      thumbStyle={{ borderWidth: 3, borderRadius: 10, borderColor: colours.brand.base.value }}
      trackHeight={2}
      outboundColor={colours.flavours['warm-grey'].value}
      inboundColor={colours.brand.base.value}
      style={{ height: 44 }}
    />
  )
}
