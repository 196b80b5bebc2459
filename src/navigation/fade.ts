import type { Animated } from 'react-native'

/** A screen is as visible as its transition has come. */
export const forFade = ({ current }: { current: { progress: Animated.Value | number } }) => ({
  cardStyle: { opacity: current.progress },
})
