export type DateOfBirthPickerProps = {
  /** Lets a form lead to the field. */
  ref?: ((field: { focus: () => void } | null) => void) | undefined
  date?: Date | null | undefined
  /** Gets none when what was typed in a browser is no date of the range, or was cleared. */
  onChange: (date: Date | undefined) => void
  error?: string | undefined
  minimumDate?: Date | undefined
  maximumDate?: Date | undefined
  translationStrings: { accessibilityLabel: string }
}
