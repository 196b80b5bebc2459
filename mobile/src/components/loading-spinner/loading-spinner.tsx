import { ActivityIndicator } from 'react-native'

import { colours } from '../../tokens/colours'
import { busyCover } from '../../utilities/busy-cover'
import { View } from '../view/view'

const cover = busyCover('screen')

/** A see-through cover with a spinner, for a screen that is busy. */
export const LoadingSpinner = () => (
  <View
    top={0}
    left={0}
    zIndex={9999999}
    overflow="visible"
    center
    bgColor={colours.neutral.silver.value}
    accessibilityState={{ busy: true }}
    style={[cover, { opacity: 0.8 }]}
  >
    <ActivityIndicator
      size="large"
      color={colours.neutral.white.value}
      accessibilityLabel="Loading"
      testID="loading-spinner"
    />
  </View>
)
