import { useState, type CSSProperties } from 'react'

import { colours } from '../../../tokens/colours'
import { fieldFocusRing } from '../../text-input/parts/styles'
import { View } from '../../view/view'
import { inputDate, readInputDate } from './format-date'
import type { DatePressProps } from './types'

/** Lays the browser's date field over the box. It shows itself while it has the focus, for typing. */
export function DatePress(props: DatePressProps) {
  const { ref, date, onChange, minimumDate, maximumDate, label, invalid, children } = props
  const [focused, setFocused] = useState(false)
  // A date from elsewhere makes a new field; while it has the focus it stays, with what is being typed.
  const [start, setStart] = useState(inputDate(date))
  if (!focused && start !== inputDate(date)) setStart(inputDate(date))
  return (
    <View testID="date-of-birth-picker" style={focused && { borderRadius: 4, ...fieldFocusRing }}>
      {children}
      <input
        ref={ref}
        key={start}
        type="date"
        data-testid="native-date-picker"
        aria-label={label}
        aria-invalid={invalid || undefined}
        defaultValue={start}
        min={inputDate(minimumDate)}
        max={inputDate(maximumDate)}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onClick={(event) => event.currentTarget.showPicker()}
        onChange={({ target }) => {
          const typed = readInputDate(target.value)
          if (typed && target.validity.valid) onChange(typed)
        }}
        style={{ ...field, opacity: focused ? 1 : 0 }}
      />
    </View>
  )
}

const field: CSSProperties = {
  position: 'absolute',
  inset: 1,
  boxSizing: 'border-box',
  width: 'calc(100% - 2px)',
  padding: '0 12px',
  border: 0,
  borderRadius: 4,
  outline: 'none',
  backgroundColor: colours.neutral.white.value,
  color: colours.brand.dark.value,
  fontFamily: 'Nunito_400Regular',
  fontSize: 16,
}
