import { colours } from '../../tokens/colours'
import { busyCover } from '../../utilities/busy-cover'
import { hexToRGBA } from '../../utilities/hex-to-rgba'
import { lateExtra } from '../../utilities/late-code'
import { View } from '../view/view'
import { StillSpinner } from './parts/still-spinner'

const SpinnerAnimation = lateExtra(
  async () => (await import('./parts/spinner-animation')).SpinnerAnimation,
  () => <StillSpinner />,
)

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
    <SpinnerAnimation />
  </View>
)
