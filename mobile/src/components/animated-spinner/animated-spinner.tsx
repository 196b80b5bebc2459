import { ActivityIndicator } from 'react-native'
import { colours } from '../../tokens/colours'
import { busyCover } from '../../utilities/busy-cover'
import { hexToRGBA } from '../../utilities/hex-to-rgba'
import { AnimationPlayer } from '../animation-player/animation-player'
import { View } from '../view/view'
import animation from './parts/loading-spinner-animation.json'

const cover = busyCover('window')

/** A dark cover over the whole window, with the app's own spinner. */
export const AnimatedSpinner = () => (
  <View
    zIndex={9999999}
    overflow="visible"
    center
    bgColor={hexToRGBA(colours.neutral.black.value, 0.8)}
    accessibilityState={{ busy: true }}
    style={cover}
  >
    <AnimationPlayer
      source={animation}
      loop
      fallback={<ActivityIndicator size="large" color={colours.neutral.white.value} />}
      speed={1.5}
      style={{ width: 75, height: 75 }}
      testID="loading-spinner-animation"
    />
  </View>
)
