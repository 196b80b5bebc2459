import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'
import { Stack } from '../../stack/stack'
import type { TextInputProps } from '../types'
import { ClearIcon } from './clear-icon'

type RightIconsProps = {
  input: RefObject<TextInputInstance | null>
  actionName: TextInputProps['rightIconName']
  actionColour: string | undefined
  actionProps: TextInputProps['rightIconProps']
  onActionPress: (() => void) | undefined
  onClear: (() => void) | undefined
  state: 'error' | 'success' | undefined
}

/** The icons at the end of a field: its own action, the clearing cross and the mark of its state. */
export function RightIcons({
  input,
  actionName,
  actionColour,
  actionProps,
  onActionPress,
  onClear,
  state,
}: RightIconsProps) {
  return (
    <Stack horizontal spacing="sm" centerV>
      {actionName ? (
        <Icon
          name={actionName}
          color={actionColour}
          onPress={onActionPress}
          testID="text-input-right-icon"
          {...actionProps}
        />
      ) : null}
      {onClear ? (
        <ClearIcon
          input={input}
          width={16}
          height={16}
          hitSlop={10}
          onPress={onClear}
          accessibilityLabel="Clear input"
          testID="text-input-clear-icon"
        />
      ) : null}
      {state ? (
        <Icon
          name={state === 'error' ? 'WarningOutline' : 'TickCircleOutline'}
          width={16}
          height={16}
          color={state === 'error' ? colours.error.base.value : colours.brand.base.value}
          testID="text-input-state-icon"
        />
      ) : null}
    </Stack>
  )
}
