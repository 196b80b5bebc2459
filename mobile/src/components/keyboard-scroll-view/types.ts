import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance, StyleProp, ViewStyle } from 'react-native'

export type KeyboardScrollViewProps = {
  ref?: Ref<ScrollViewInstance>
  /** The room kept free between the focused field and the keyboard. */
  verticalOffset?: number | undefined
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string | undefined
  children?: ReactNode
}
