/*
 * Joins a ready-made box to its label and makes them pressable, for the square and the round look
 * alike. The kind of label chooses between two layouts: with plain text or no label, one press
 * target holds everything; with other content, the box and the label are two targets side by side
 * that call the same handler.
 */
import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

import { colours } from '../../../tokens/colours'
import { ChoicePressable } from '../../choice/parts/choice-pressable'
import { Stack } from '../../stack/stack'
import { Text } from '../../text/text'
import { View } from '../../view/view'
import type { CheckBoxProps } from '../types'

type CheckBoxRowProps = CheckBoxProps & { box: ReactNode; paddingRight?: 'lg' | undefined }

/**
 * A tick box of any look, with its label: the whole row is pressed. A label that isn't plain text may hold links,
 * which a keyboard reaches only beside the box.
 */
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
  // Shared by both layouts, so the role, state and spoken label stay the same whichever is drawn.
  const choice = {
    role: 'checkbox',
    checked,
    disabled,
    onPress,
    accessibilityLabel,
    testID,
    hitSlop: 10,
  } as const
  const row = { horizontal: true, spacing: 'md', centerV: true, flexS: true, paddingRight } as const
  // The label's own target is kept out of the tab order and isn't an accessible element, so the
  // box is the one control that is announced, and links inside the label stay reachable. An empty
  // label falls through to the single target.
  if (label && typeof label !== 'string')
    return (
      <Stack {...row}>
        <ChoicePressable {...choice}>{box}</ChoicePressable>
        <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={() => onPress?.()}>
          {label}
        </Pressable>
      </Stack>
    )
  return (
    <ChoicePressable {...choice}>
      <Stack {...row}>
        {box}
        {label ? (
          <View centerV>
            <Text
              variant={variant}
              color={disabled ? colours.neutral.silver.value : colours.brand.dark.value}
            >
              {label}
            </Text>
          </View>
        ) : null}
      </Stack>
    </ChoicePressable>
  )
}
