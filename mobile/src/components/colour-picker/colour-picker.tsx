/*
 * Draws colours as a wrapping group of radio buttons. The owner holds the choice: a press reports
 * the hex, and the swatch is marked once that hex comes back as `selectedColour`. The chosen one
 * gets a raised frame and a tick.
 */
import { StyleSheet } from 'react-native'

import { colours as tokens } from '../../tokens/colours'
import { ChoicePressable } from '../choice/parts/choice-pressable'
import { View } from '../view/view'
import { GrowingTick } from './parts/growing-tick'

export type ColourPickerProps = {
  /**
   * The hex serves as the key and as the identity of a choice, so it must be unique in the list;
   * the label is what a screen reader says.
   */
  colours: { hex: string; label: string }[]
  selectedColour?: string | undefined
  onPress: (hex: string) => void
}

/** A row of swatches of which one is chosen. */
export function ColourPicker({ colours, selectedColour, onPress }: ColourPickerProps) {
  return (
    <View row wrap center padding={10} accessibilityRole="radiogroup" accessibilityLabel="Colour picker">
      {colours.map(({ hex, label }) => {
        // Compares the texts exactly, so '#d92a21' doesn't select '#D92A21'.
        const selected = hex === selectedColour
        return (
          <ChoicePressable
            key={hex}
            role="radio"
            checked={selected}
            accessibilityLabel={label}
            onPress={() => onPress(hex)}
            style={[styles.frame, selected && styles.raised]}
          >
            <View center width={32} height={32} borderRadius={16} bgColor={hex}>
              {selected ? <GrowingTick /> : null}
            </View>
          </ChoicePressable>
        )
      })}
    </View>
  )
}

/**
 * The frame is 48 wide around a swatch of 32, which leaves a ring of 8. `raised` comes later in
 * the style list, so its background replaces the frame's.
 */
const styles = StyleSheet.create({
  frame: {
    width: 48,
    height: 48,
    borderRadius: 24,
    margin: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens.neutral.snow.value,
  },
  raised: {
    backgroundColor: tokens.neutral.white.value,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 5,
    elevation: 5,
  },
})
