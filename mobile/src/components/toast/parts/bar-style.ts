import type { ViewStyle } from 'react-native'

export const barStyle: ViewStyle = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  width: '100%',
  height: 2,
  transformOrigin: 'left',
}
