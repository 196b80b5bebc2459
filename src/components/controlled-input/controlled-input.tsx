import type { ComponentType } from 'react'
import {
  useController,
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
} from 'react-hook-form'

import { colours, TextInput, type TextInputProps } from '@/components/design-system'

import { useCursor } from './use-cursor'

type ControlledInputProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  TextInputProps,
  'onChangeText'
> & {
  control: Control<Values>
  fieldName: Name
  /** Turns what was typed into what is stored. It also sees to the length: `maxLength` would cut a pasted text first. */
  updateValue?: ((text: string) => FieldPathValue<Values, Name>) | undefined
  onChangeText?: TextInputProps['onChangeText']
  Input?: ComponentType<TextInputProps>
}

const countDigits = (text: string) => text.replace(/\D/g, '').length

/** The text field of a form: it shows the form's value and message for one field, and tells it of each edit. */
export function ControlledInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  fieldName,
  updateValue,
  Input = TextInput,
  ref,
  ...props
}: ControlledInputProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name: fieldName })
  const { input: ownRef, noteEdit, keepCursor } = useCursor()
  const value: unknown = field.value
  const shown = typeof value === 'string' || typeof value === 'number' ? String(value) : ''

  const change = (text: string) => {
    if (!updateValue) return field.onChange(text)
    const updated = updateValue(text)
    // A digit typed into a full field would push out the last one.
    const isFull = text.length === shown.length + 1 && countDigits(String(updated)) < countDigits(text)
    field.onChange(isFull ? value : updated)
    return keepCursor(text, isFull ? shown : String(updated))
  }

  return (
    <Input
      ref={(input) => {
        ownRef.current = input
        field.ref(input)
        if (typeof ref === 'function') return ref(input)
        if (ref) ref.current = input
        return undefined
      }}
      onBlur={field.onBlur}
      onChange={noteEdit}
      onChangeText={change}
      value={shown}
      error={fieldState.error?.message}
      inputContainerStyle={{ backgroundColor: colours.neutral.white.value }}
      {...props}
    />
  )
}
