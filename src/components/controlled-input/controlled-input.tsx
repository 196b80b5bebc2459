import {
  useController,
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
} from 'react-hook-form'

import { colours, TextInput, type TextInputProps } from '@/components/design-system'

type ControlledInputProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  TextInputProps,
  'onChangeText'
> & {
  control: Control<Values>
  fieldName: Name
  /** Turns what was typed into what is stored. */
  updateValue?: ((text: string) => FieldPathValue<Values, Name>) | undefined
  onChangeText?: TextInputProps['onChangeText']
}

/** The text field of a form: it shows the form's value and message for one field, and tells it of each edit. */
export function ControlledInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  fieldName,
  updateValue,
  ref,
  ...props
}: ControlledInputProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name: fieldName })
  const value: unknown = field.value
  return (
    <TextInput
      ref={(input) => {
        field.ref(input)
        if (typeof ref === 'function') return ref(input)
        if (ref) ref.current = input
        return undefined
      }}
      onBlur={field.onBlur}
      onChangeText={(text) => field.onChange(updateValue ? updateValue(text) : text)}
      value={typeof value === 'string' || typeof value === 'number' ? String(value) : ''}
      error={fieldState.error?.message}
      inputContainerStyle={{ backgroundColor: colours.neutral.white.value }}
      {...props}
    />
  )
}
