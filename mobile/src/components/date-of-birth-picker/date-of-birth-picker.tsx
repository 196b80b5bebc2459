import { colours } from '../../tokens/colours'
import { Stack } from '../stack/stack'
import { ValidationState } from '../text-input/validation-state'
import { Text } from '../text/text'
import { View } from '../view/view'
import { DatePress } from './parts/date-press'
import { fieldDate } from './parts/format-date'
import type { DateOfBirthPickerProps } from './types'

/** A field for a date that opens the platform's date picker. */
export function DateOfBirthPicker({ error, translationStrings, ...dates }: DateOfBirthPickerProps) {
  const colour = error ? colours.error.base.value : colours.neutral.silver.value
  return (
    <Stack spacing="sm">
      <DatePress {...dates} label={translationStrings.accessibilityLabel} invalid={Boolean(error)}>
        <View
          testID="date-of-birth-container"
          fullWidth
          height={50}
          justifyContent="center"
          borderWidth={1}
          borderRadius={4}
          borderColor={colour}
          paddingHorizontal="md"
          paddingVertical="xxs"
        >
          <Text color={colour}>{fieldDate(dates.date)}</Text>
        </View>
      </DatePress>
      {error ? (
        <View paddingHorizontal="lg" aria-live="polite">
          <ValidationState error={error} />
        </View>
      ) : null}
    </Stack>
  )
}
