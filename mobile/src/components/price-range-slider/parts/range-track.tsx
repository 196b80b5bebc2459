import { RangeSlider } from '@react-native-assets/slider'
import { useRef } from 'react'
import { View, type ViewInstance } from 'react-native'

import { colours } from '../../../tokens/colours'
import type { SliderProps } from '../types'
import { DragArea } from './drag-area'
import { dragThumb, lastStop, placeThumbs } from './stops'
import { useNamedThumbs } from './use-named-thumbs'

/** The two-thumb slider itself. It is heavy, so it is loaded when first drawn. */
export default function RangeTrack({ onChange, ...scale }: SliderProps) {
  const { min, increment = 1 } = scale
  const range = placeThumbs(scale)
  const slider = useRef<ViewInstance>(null)
  useNamedThumbs(slider, range, [min, lastStop(scale)])

  // The slider's own touches would move a thumb to wherever a finger begins to scroll.
  const width = useRef(1)
  const grip = useRef({ range, place: 0 })
  const drag = (distance: number) => {
    const next = dragThumb(scale, grip.current, distance / width.current)
    if (next[0] !== range[0] || next[1] !== range[1]) onChange(next)
  }
  return (
    <View
      ref={slider}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
    >
      <DragArea
        onTake={(x) => {
          grip.current = { range, place: x / width.current }
        }}
        onMove={drag}
      >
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
      </DragArea>
    </View>
  )
}
