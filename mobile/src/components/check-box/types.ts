/*
 * Holds the props that the tick boxes and their row share. The value is controlled from outside:
 * `checked` comes in and `onPress` asks for a change.
 */
import type { ComponentProps, ReactNode } from 'react'

import type { Text } from '../text/text'

export type CheckBoxProps = {
  checked?: boolean | undefined
  /** The owner flips its own value. */
  onPress?: (() => void) | undefined
  label?: ReactNode
  accessibilityLabel?: string | undefined
  variant?: ComponentProps<typeof Text>['variant']
  disabled?: boolean | undefined
  /**
   * Only CheckBox reads the size, `checkedColor` and `solidBorder`; the swatch has fixed measures.
   */
  size?: 'sm' | 'lg' | undefined
  checkedColor?: string | undefined
  solidBorder?: boolean | undefined
  testID?: string | undefined
}
