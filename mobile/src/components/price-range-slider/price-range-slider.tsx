import { useState } from 'react'

import { Stack } from '../stack/stack'
import { TextInput } from '../text-input/text-input'
import { View } from '../view/view'
import { Slider } from './slider'
import type { PriceRange, SliderProps } from './types'

export type PriceRangeSliderProps = SliderProps & {
  /** Leaves the range to the slider alone. */
  inputsDisabled?: boolean | undefined
}

/** Two price fields over a slider with two thumbs. */
export function PriceRangeSlider({ inputsDisabled = false, ...slider }: PriceRangeSliderProps) {
  const { values, min, max, onChange } = slider
  const [from, to] = values

  const enter = (text: string, makeRange: (price: number) => PriceRange) => {
    const price = Number(text)
    if (inputsDisabled || !Number.isFinite(price) || price < min || price > max) return
    const range = makeRange(price)
    if (range[0] <= range[1]) onChange(range)
  }

  return (
    <Stack spacing="lg" testID="price-range-slider">
      <View row center flexG paddingHorizontal={10} gap="md">
        <PriceField
          label="From:"
          value={from}
          editable={!inputsDisabled}
          onEnter={(text) => enter(text, (price) => [price, to])}
        />
        <PriceField
          label="To:"
          value={to}
          editable={!inputsDisabled}
          onEnter={(text) => enter(text, (price) => [from, price])}
        />
      </View>
      <View paddingHorizontal={10}>
        <Slider {...slider} />
      </View>
    </Stack>
  )
}

type PriceFieldProps = {
  label: string
  value: number
  editable: boolean
  onEnter: (text: string) => void
}

/** A price counts when its field is left: half a number may lie outside the range. */
function PriceField({ label, value, editable, onEnter }: PriceFieldProps) {
  const [typed, setTyped] = useState<string>()
  return (
    <View flex>
      <TextInput
        label={label}
        value={typed ?? String(value)}
        editable={editable}
        onChangeText={setTyped}
        onBlur={() => {
          if (typed !== undefined) onEnter(typed)
          setTyped(undefined)
        }}
        leftIconName="PoundSignOutline"
        keyboardType="number-pad"
        required
      />
    </View>
  )
}
