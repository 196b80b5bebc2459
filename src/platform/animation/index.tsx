import LottieView from 'lottie-react-native'
import type { AnimationObject } from 'lottie-react-native'

import type { AnimationProps } from './types'

/** Plays an animation document. Heavy: load it with `lazy`. */
export const Animation = ({ source, speed = 1, loop = false, style, testID }: AnimationProps) => (
  <LottieView autoPlay source={source as AnimationObject} speed={speed} loop={loop} style={style} testID={testID} />
)

export default Animation
