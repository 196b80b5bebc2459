import { useEffect, useRef } from 'react'
import { StyleSheet, TextInput, type TextInputInstance } from 'react-native'

import { Stack } from '../stack/stack'
import { usePinNumber } from './hooks/use-pin-number'
import { PinCell } from './parts/pin-cell'

export type PinNumberProps = {
  onPinChange: (pin: string) => void
  onSubmitEditing: (pin: string) => void
}

/** Four-digit entry: each digit shows until the next one is typed. Mount a new one to start again. */
export function PinNumber({ onPinChange, onSubmitEditing }: PinNumberProps) {
  const input = useRef<TextInputInstance>(null)
  const { digits, complete, pressKey, changeText } = usePinNumber(onPinChange)

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), 100)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Stack spacing="lg" center>
      <TextInput
        ref={input}
        testID="hidden-input"
        accessibilityLabel="Enter your pin"
        value={digits}
        secureTextEntry
        keyboardType="number-pad"
        autoComplete="off"
        caretHidden
        submitBehavior={complete ? 'blurAndSubmit' : 'submit'}
        // The same for a browser.
        blurOnSubmit={complete}
        onKeyPress={(event) => pressKey(event.nativeEvent.key)}
        onChangeText={changeText}
        onSubmitEditing={() => {
          if (complete) onSubmitEditing(digits)
        }}
        style={styles.hidden}
      />
      <Stack horizontal spacing="xxl" center height={30}>
        {[0, 1, 2, 3].map((place) => (
          <PinCell
            key={place}
            digit={digits[place]}
            // The fourth digit is covered at once: nothing follows it.
            shown={place === digits.length - 1 && place < 3}
          />
        ))}
      </Stack>
    </Stack>
  )
}

const styles = StyleSheet.create({ hidden: { opacity: 0, height: 1, padding: 0, pointerEvents: 'none' } })
