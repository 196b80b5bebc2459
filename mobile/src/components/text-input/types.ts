import type { ComponentProps, Ref } from 'react'
import type {
  TextInputProps as NativeTextInputProps,
  StyleProp,
  TextInputInstance,
  TextStyle,
  ViewStyle,
} from 'react-native'

import type { Icon } from '../icon/icon'

type IconProps = Partial<ComponentProps<typeof Icon>>

export type TextInputProps = Omit<NativeTextInputProps, 'onChangeText' | 'style' | 'value'> & {
  ref?: Ref<TextInputInstance> | undefined
  label?: string | undefined
  value?: string | undefined
  onChangeText: (text: string) => void
  required?: boolean | undefined
  error?: string | undefined
  success?: string | undefined
  disabled?: boolean | undefined
  /** Runs before the field is emptied. */
  onClearPress?: (() => void) | undefined
  leftIconName?: IconProps['name'] | undefined
  leftIconColor?: string | undefined
  leftIconProps?: IconProps | undefined
  rightIconName?: IconProps['name'] | undefined
  rightIconColor?: string | undefined
  rightIconProps?: IconProps | undefined
  onRightIconPress?: (() => void) | undefined
  supportingText?: string | undefined
  loading?: boolean | undefined
  inputContainerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<ViewStyle>
  containerTestID?: string | undefined
  errorTestId?: string | undefined
  style?: StyleProp<TextStyle>
}
