import type { ComponentProps, ReactNode } from 'react'

import { colours } from '../../tokens/colours'
import { ChoicePressable } from '../choice/parts/choice-pressable'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { RadioMark } from './parts/radio-mark'

export type RadioButtonProps = Omit<
  ComponentProps<typeof ChoicePressable>,
  'role' | 'checked' | 'onPress' | 'children'
> & {
  /** The option's value, its caption and its spoken name at once. */
  value: string
  selected?: boolean | undefined
  onChange?: ((value: string) => void) | undefined
  hideLabel?: boolean | undefined
  labelColor?: string | undefined
  selectionColor?: string | undefined
  children?: ReactNode
}

/** A small radio circle; only the circle itself is pressed. */
export function RadioButton({
  value,
  selected = false,
  onChange,
  hideLabel = false,
  labelColor,
  selectionColor = colours.brand.base.value,
  disabled = false,
  children,
  ...props
}: RadioButtonProps) {
  return (
    <Stack horizontal spacing="md" centerV flexS={!hideLabel}>
      <ChoicePressable
        role="radio"
        checked={selected}
        disabled={disabled}
        onPress={() => onChange?.(value)}
        accessibilityLabel={value}
        hitSlop={10}
        testID="radioButtonOuter"
        {...props}
      >
        <RadioMark selected={selected} disabled={disabled} selectionColor={selectionColor} />
      </ChoicePressable>
      {children}
      {hideLabel ? null : (
        <Text variant="caption" color={labelColor} aria-hidden importantForAccessibility="no">
          {value}
        </Text>
      )}
    </Stack>
  )
}
