import { Dimensions, type ViewStyle } from 'react-native'

/** Places a cover over the whole screen or window, as large as it was when the app started. */
export function busyCover(over: 'screen' | 'window'): ViewStyle {
  const { width, height } = Dimensions.get(over)
  return { position: 'absolute', width, height }
}
