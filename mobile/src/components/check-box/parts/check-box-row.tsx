import type { ReactNode } from 'react'
import { colours } from '../../../tokens/colours'
import { ChoicePressable } from '../../choice/parts/choice-pressable'
import { Stack } from '../../stack/stack'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { CheckBoxProps } from '../types'

type CheckBoxRowProps = CheckBoxProps & { box: ReactNode; paddingRight?: 'lg' | undefined }

/** A tick box of any look, with its label: the whole row is pressed. */
export function CheckBoxRow({
  box,
  checked = false,
  onPress,
  label,
  accessibilityLabel,
  variant = 'legal',
  disabled = false,
  paddingRight,
  testID,
}: CheckBoxRowProps) {
  return (
    <ChoicePressable
      role="checkbox"
      checked={checked}
      disabled={disabled}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      hitSlop={10}
    >
      <Stack horizontal spacing="md" centerV flexS paddingRight={paddingRight}>
        {box}
        {label ? (
          <View centerV>
            {typeof label === 'string' ? (
              <Text
                variant={variant}
                color={disabled ? colours.neutral.silver.value : colours.brand.dark.value}
              >
                {label}
              </Text>
            ) : (
              label
            )}
          </View>
        ) : null}
      </Stack>
    </ChoicePressable>
  )
}
