import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type KeyboardScrollViewProps = {
  /** The room kept free between the focused field and the keyboard. */
  verticalOffset?: number | undefined
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string | undefined
  children?: ReactNode
}
