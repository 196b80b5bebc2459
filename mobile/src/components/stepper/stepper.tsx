/*
 * Shows a number between a minus and a plus button. It keeps no state: a press hands the next
 * value to `onChange`, and the owner has to pass it back. The bounds disable a button and don't
 * clamp, so a `value` outside them is shown as it is.
 */
import { IconButton } from '../icon-button/icon-button'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'

export type StepperProps = {
  value: number
  onChange: (value: number) => void
  /**
   * Both bounds can be reached: with `max` 9, plus works at 8 and is disabled at 9.
   */
  min?: number | undefined
  max?: number | undefined
  /** What is counted, for screen readers. */
  accessibilityLabel: string
}

/** Changes a small number by one at a time. */
export const Stepper = ({ value, onChange, min = 0, max = 99, accessibilityLabel }: StepperProps) => (
  <Stack horizontal spacing="md" centerV>
    <IconButton
      iconName="MinusOutline"
      size="small"
      disabled={value <= min}
      accessibilityLabel={`Decrease ${accessibilityLabel}`}
      onPress={() => onChange(value - 1)}
    />
    <Text bold textAlign="center" aria-live="polite" style={{ minWidth: 24 }}>
      {value}
    </Text>
    <IconButton
      iconName="PlusOutline"
      size="small"
      disabled={value >= max}
      accessibilityLabel={`Increase ${accessibilityLabel}`}
      onPress={() => onChange(value + 1)}
    />
  </Stack>
)
