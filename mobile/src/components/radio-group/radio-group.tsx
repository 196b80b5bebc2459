import { RadioButton } from '../radio-button/radio-button'
import { Stack } from '../stack/stack'

export type RadioGroupProps = {
  options: string[]
  value?: string | undefined
  onChange: (value: string) => void
  accessibilityLabel?: string | undefined
  disabled?: boolean | undefined
}

/** Radio buttons of which one is chosen. */
export function RadioGroup({ options, value, onChange, accessibilityLabel, disabled }: RadioGroupProps) {
  return (
    <Stack spacing="lg" accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel}>
      {options.map((option) => (
        <RadioButton
          key={option}
          value={option}
          selected={option === value}
          onChange={onChange}
          disabled={disabled}
        />
      ))}
    </Stack>
  )
}
