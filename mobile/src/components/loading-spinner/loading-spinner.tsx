import { ActivityIndicator, Dimensions } from 'react-native'
import { colours } from '../../tokens/colours'
import { View } from '../view/view'

// Measured once: the overlay keeps its size when the phone is turned.
const { width, height } = Dimensions.get('screen')

/** A see-through cover with a spinner, for a screen that is busy. */
export const LoadingSpinner = () => (
  <View
    absolute
    top={0}
    left={0}
    width={width}
    height={height}
    zIndex={9999999}
    overflow="visible"
    center
    bgColor={colours.neutral.silver.value}
    accessibilityState={{ busy: true }}
    style={{ opacity: 0.8 }}
  >
    <ActivityIndicator size="large" color={colours.neutral.white.value} testID="loading-spinner" />
  </View>
)
