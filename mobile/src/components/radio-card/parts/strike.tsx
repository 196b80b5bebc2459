import { StyleSheet } from 'react-native'
import Svg, { Line } from 'react-native-svg'

import { colours } from '../../../tokens/colours'
import { View } from '../../view/view'

/** A line from corner to corner of the box it lies in. */
export const Strike = () => (
  <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
    <Svg width="100%" height="100%">
      <Line x1="0" y1="100%" x2="100%" y2="0" stroke={colours.neutral.smoke.value} strokeWidth={1.5} />
    </Svg>
  </View>
)
