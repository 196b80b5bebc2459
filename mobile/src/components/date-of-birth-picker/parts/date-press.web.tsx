import { useEffect, useImperativeHandle, useRef, type CSSProperties, type FocusEvent } from 'react'

import { colours } from '../../../tokens/colours'
import { fieldFocusRing } from '../../text-input/parts/styles'
import { View } from '../../view/view'
import { inputDate, readInputDate, withCentury } from './format-date'
import type { DatePressProps } from './types'

const readField = ({ value, validity }: HTMLInputElement) =>
  validity.valid ? readInputDate(value) : undefined

/** Lays the browser's date field over the box. It shows itself while it has the focus, for typing. */
export function DatePress(props: DatePressProps) {
  const { ref, date, onChange, minimumDate, maximumDate, label, invalid, children } = props
  const field = useRef<HTMLInputElement>(null)
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), [])

  const chosen = inputDate(date) ?? ''
  useEffect(() => {
    const input = field.current
    // What is no date stays there to be corrected, though it chooses none.
    if (input && input.value !== chosen && (chosen || input.validity.valid)) input.value = chosen
  }, [chosen])

  const leave = ({ target }: FocusEvent<HTMLInputElement>) => {
    const text = withCentury(target.value)
    if (text !== target.value) target.value = text
    if (text !== chosen) onChange(readField(target))
  }
  return (
    <View testID="date-of-birth-picker">
      {children}
      <style href="date-press" precedence="low">
        {looks}
      </style>
      <input
        ref={field}
        className="date-press"
        type="date"
        data-testid="native-date-picker"
        aria-label={label}
        aria-invalid={invalid || undefined}
        min={inputDate(minimumDate) ?? '1900-01-01'}
        max={inputDate(maximumDate)}
        onBlur={leave}
        // An open calendar takes all keys, and whoever has a mouse may type the date.
        onClick={({ nativeEvent, currentTarget }) => {
          if ((nativeEvent as PointerEvent).pointerType !== 'mouse') currentTarget.showPicker?.()
        }}
        onChange={({ target }) => {
          const typed = readField(target)
          if (typed) onChange(typed)
        }}
        style={style}
      />
    </View>
  )
}

// Safari doesn't tell the page when such a field takes the focus, but its styles know.
const looks = `
  .date-press { opacity: 0 }
  .date-press:focus, .date-press:invalid { opacity: 1 }
  .date-press:focus { box-shadow: ${fieldFocusRing.boxShadow} }
`

const style: CSSProperties = {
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
