import type { ReactNode, Ref } from 'react'
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native'

export type KeyboardScrollViewProps = Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'> & {
  ref?: Ref<ScrollViewInstance>
  /** The room kept free between the focused field and the keyboard. */
  verticalOffset?: number | undefined
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string | undefined
  children?: ReactNode
}
