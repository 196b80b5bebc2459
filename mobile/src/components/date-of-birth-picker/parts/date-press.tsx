import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'
import { Platform, Pressable } from 'react-native'

import { WheelPanel } from '../../picker-select/parts/wheel-panel'
import type { DatePressProps } from './types'

const ios = Platform.OS === 'ios'

/** Opens the platform's date picker when its box is pressed. */
export function DatePress({
  ref,
  date,
  onChange,
  minimumDate,
  maximumDate,
  label,
  children,
}: DatePressProps) {
  const [visible, setVisible] = useState(false)
  const [turnedTo, setTurnedTo] = useState<Date>()
  const [today] = useState(() => new Date())
  const shown = turnedTo ?? date ?? today

  const cancel = () => {
    setVisible(false)
    setTurnedTo(undefined)
  }
  const confirm = (chosen: Date) => {
    cancel()
    onChange(chosen)
  }
  const picker = (
    <DateTimePicker
      testID="native-date-picker"
      mode="date"
      display="spinner"
      value={shown}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onValueChange={(_, chosen) => (ios ? setTurnedTo(chosen) : confirm(chosen))}
      onDismiss={cancel}
    />
  )
  return (
    <>
      <Pressable
        ref={ref}
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityValue={date ? { text: date.toLocaleDateString('en-GB') } : undefined}
        testID="date-of-birth-picker"
        onPress={() => setVisible(!visible)}
      >
        {children}
      </Pressable>
      {ios ? (
        <WheelPanel visible={visible} onTopPress={cancel} onDone={() => confirm(shown)}>
          {picker}
        </WheelPanel>
      ) : visible ? (
        picker
      ) : null}
    </>
  )
}
