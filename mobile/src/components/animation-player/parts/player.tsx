import LottieView, { type AnimationObject } from 'lottie-react-native'

import type { PlayerProps } from './player-props'

const Player = ({ source, speed = 1, loop = false, style, testID }: PlayerProps) => (
  <LottieView
    autoPlay
    source={source as AnimationObject}
    speed={speed}
    loop={loop}
    style={style}
    testID={testID}
  />
)

export default Player
