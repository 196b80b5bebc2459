export type DateOfBirthPickerProps = {
  date?: Date | null | undefined
  onChange: (date: Date) => void
  error?: string | undefined
  minimumDate?: Date | undefined
  maximumDate?: Date | undefined
  translationStrings: { accessibilityLabel: string }
}
