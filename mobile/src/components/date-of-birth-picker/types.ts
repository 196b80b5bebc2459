export type DateOfBirthPickerProps = {
  /** Lets a form lead to the field. */
  ref?: ((field: { focus: () => void } | null) => void) | undefined
  date?: Date | null | undefined
  onChange: (date: Date) => void
  error?: string | undefined
  minimumDate?: Date | undefined
  maximumDate?: Date | undefined
  translationStrings: { accessibilityLabel: string }
}
