import { AnimationPlayer } from '../../animation-player/animation-player'
import animation from './loading-spinner-animation.json'
import { StillSpinner } from './still-spinner'

export const SpinnerAnimation = () => (
  <AnimationPlayer
    source={animation}
    loop
    fallback={<StillSpinner />}
    speed={1.5}
    style={{ width: 75, height: 75 }}
    testID="loading-spinner-animation"
  />
)
