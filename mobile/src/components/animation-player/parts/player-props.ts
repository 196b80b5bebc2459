import type { ViewStyle } from 'react-native'

export type PlayerProps = {
  /** A vector animation document. */
  source: object
  speed?: number
  loop?: boolean
  style?: ViewStyle
  testID?: string
}
