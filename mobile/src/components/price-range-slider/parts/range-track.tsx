import { RangeSlider } from '@react-native-assets/slider'
import { useRef } from 'react'
import { View, type ViewInstance } from 'react-native'

import { colours } from '../../../tokens/colours'
import type { SliderProps } from '../types'
import { lastStop, placeThumbs } from './stops'
import { useNamedThumbs } from './use-named-thumbs'

/** The two-thumb slider itself. It is heavy, so it is loaded when first drawn. */
export default function RangeTrack({ onChange, ...scale }: SliderProps) {
  const { min, increment = 1 } = scale
  const range = placeThumbs(scale)
  const slider = useRef<ViewInstance>(null)
  useNamedThumbs(slider, range, [min, lastStop(scale)])
  return (
    <View ref={slider}>
      <RangeSlider
        range={range}
        minimumValue={min}
        maximumValue={lastStop(scale)}
        step={increment}
        onValueChange={(chosen) => onChange(chosen)}
        thumbSize={20}
        thumbTintColor="white"
        thumbStyle={{ borderWidth: 3, borderRadius: 10, borderColor: colours.brand.base.value }}
        trackHeight={2}
        outboundColor={colours.flavours['warm-grey'].value}
        inboundColor={colours.brand.base.value}
        style={{ height: 44 }}
      />
    </View>
  )
}
