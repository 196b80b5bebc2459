import type { ReactNode } from 'react'
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native'

export type PickerValue = string | number | boolean | null | undefined

export type PickerSelectItem = {
  label: string
  value: PickerValue
  /** Finds the chosen item when the field has an `id` too. */
  id?: PickerValue
  testID?: string | undefined
}

export type PickerSelectProps = {
  items?: PickerSelectItem[] | undefined
  value?: PickerValue
  id?: PickerValue
  /** On iOS it runs when the panel closes, elsewhere at each choice. */
  onValueChange?(this: void, value: PickerValue, idOrIndex?: PickerValue): void
  placeholder?: string | undefined
  onOpen?: (() => void) | undefined
  disabled?: boolean | undefined
  isDarkTheme?: boolean | undefined
  Icon?: (() => ReactNode) | undefined
  testID?: string | undefined
  touchableWrapperProps?: Omit<PressableProps, 'style' | 'children'> | undefined
  style?:
    | {
        viewContainer?: StyleProp<ViewStyle>
        inputIOS?: StyleProp<TextStyle>
        inputAndroid?: StyleProp<TextStyle>
        inputIOSContainer?: StyleProp<ViewStyle>
        inputAndroidContainer?: StyleProp<ViewStyle>
        iconContainer?: StyleProp<ViewStyle>
      }
    | undefined
}
