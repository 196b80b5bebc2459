/*
 * Draws the white tick of a chosen swatch, scaled by a tween. ColourPicker mounts it only while
 * the swatch is selected, so each new choice starts the hook afresh.
 */
import { Animated } from 'react-native'

import { useTween } from '../../../hooks/use-tween'
import { colours } from '../../../tokens/colours'
import { Icon } from '../../icon/icon'

export function GrowingTick() {
  const scale = useTween(1, 180, 0)
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Icon name="TickFill" width={12} height={12} color={colours.neutral.white.value} />
    </Animated.View>
  )
}
